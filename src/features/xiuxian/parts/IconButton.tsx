import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { colors } from '@/ui/theme/theme';
import { inks, signSize, writing } from './look';
import { Plate } from './Plate';

/** The size of the sign, and how far its caption is raised into it. */
const kinds = { small: [88, 14], normal: [112, 20], large: [136, 50] } as const;

interface IconButtonProps {
  icon: number;
  /** The Chinese source text. */
  label: string;
  kind?: keyof typeof kinds;
  onPress: () => void;
  children?: ReactNode;
}

/** A round sign with its caption raised into it. */
export function IconButton({ icon, label, kind = 'normal', onPress, children }: IconButtonProps) {
  const [size, raised] = kinds[kind];
  return (
    <Pressable role="button" onPress={onPress} style={styles.button}>
      <Image source={icon} style={[sized(signSize(size)), { marginBottom: -scaleSizeW(signSize(raised)) }]} />
      <Plate source={require('@assets/img/xiuxian/caption_bg.png')} size={[104, 36]}>
        <Text numberOfLines={1} style={writing(20, inks.light, '600')}>
          {tranlationText(label)}
        </Text>
      </Plate>
      {children}
    </Pressable>
  );
}

export const RedDot = ({ style }: { style?: ViewStyle }) => (
  <View testID="red-dot" style={[styles.dot, style]} />
);

const styles = StyleSheet.create({
  button: { width: scaleSizeW(136), alignItems: 'center' },
  dot: {
    ...sized(22),
    position: 'absolute',
    top: scaleSizeW(6),
    right: scaleSizeW(14),
    borderRadius: scaleSizeW(11),
    borderWidth: 1,
    borderColor: inks.light,
    backgroundColor: colors.danger,
  },
});
