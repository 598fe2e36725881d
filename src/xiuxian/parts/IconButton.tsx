/*
 * Draws a pressable icon with a translated caption on a plate beneath it, plus a red dot that can
 * be laid over it. The chosen kind decides the icon's size and how far the caption is pulled up,
 * and children come last, after the caption.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/theme';
import { scaleSizeW, sized } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { inks, writing } from './look';
import { Plate } from './Plate';

/**
 * Icon size and overlap, before scaling: `large` is 136 high with a bottom margin of -50, so its
 * caption starts 86 below the icon's top.
 */
const kinds = { small: [88, 20], normal: [112, 20], large: [136, 50] } as const;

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
      <Image source={icon} style={[sized(size), { marginBottom: -scaleSizeW(raised) }]} />
      <Plate source={require('@assets/img/xiuxian/caption_bg.png')} size={[116, 32]}>
        <Text numberOfLines={1} style={writing(22, inks.light, '600')}>
          {tranlationText(label)}
        </Text>
      </Plate>
      {children}
    </Pressable>
  );
}

/**
 * The caller's `style` comes last in the array, so it can override the default corner position.
 */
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
