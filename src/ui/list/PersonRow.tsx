import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, Text, View } from 'react-native';
import { replaceWrap } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { Avatar } from '@/ui/pictures/Avatar';
import { colors, textStyles } from '@/ui/theme/theme';

interface PersonRowProps extends Pick<PressableProps, 'onPress' | 'accessibilityRole' | 'aria-checked'> {
  image: string | null | undefined;
  /** Of the avatar, in design units. */
  diameter: number;
  name: string | null | undefined;
  signature?: string | null;
  /** A third line. */
  children?: ReactNode;
  right?: ReactNode;
  /** In points, for lists that don't measure their rows. */
  height?: number;
}

/** The frame of every row that shows a user. */
export function PersonRow({
  image,
  diameter,
  name,
  signature,
  children,
  right,
  height,
  ...press
}: PersonRowProps) {
  return (
    <Pressable {...press} style={({ pressed }) => [styles.row, { height }, pressed && styles.pressed]}>
      <Avatar image={image} diameter={diameter} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={textStyles.name}>
          {name}
        </Text>
        {signature ? (
          <Text numberOfLines={1} style={styles.signature}>
            {replaceWrap(signature)}
          </Text>
        ) : null}
        {children}
      </View>
      {right}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(22),
    paddingHorizontal: scaleSizeW(30),
    paddingVertical: scaleSizeW(20),
  },
  pressed: { backgroundColor: colors.softer },
  lines: { flex: 1, gap: scaleSizeW(4) },
  signature: { ...textStyles.note, color: colors.secondary },
});
