import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet, Text, View } from 'react-native';
import { replaceWrap } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { rowAndWords } from '@/ui/controls/rowAndWords';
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
  /** On the right, as part of the row. */
  mark?: ReactNode;
  /** On the right, in place of a mark. */
  button?: ReactNode;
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
  mark,
  button,
  height,
  onPress,
  ...spoken
}: PersonRowProps) {
  const { row, words } = rowAndWords(Boolean(button), spoken);
  return (
    <Pressable
      {...row}
      onPress={onPress}
      style={({ pressed }) => [styles.row, { height }, pressed && styles.pressed]}
    >
      <Avatar image={image} diameter={diameter} />
      <View {...words} style={styles.lines}>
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
      {button ?? mark}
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
