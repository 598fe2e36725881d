import type { ReactNode } from 'react';
import { Image, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { sized } from '@/core/utils/screen';
import { centred, pictureGround } from '@/ui/theme/theme';

interface PlateProps {
  source: number;
  /** Width and height in design units. */
  size: readonly [width: number, height?: number];
  style?: StyleProp<ViewStyle>;
  /** Makes the plate a button. */
  onPress?: () => void;
  /** For a button without words; the Chinese source text. */
  label?: string;
  children?: ReactNode;
}

/** A packaged picture with its content centred on it. */
export function Plate({ source, size, style, onPress, label, children }: PlateProps) {
  const frame = [centred, sized(...size), style];
  const picture = <Image source={source} resizeMode="stretch" style={pictureGround} />;
  return onPress ? (
    <Pressable role="button" aria-label={label && tranlationText(label)} onPress={onPress} style={frame}>
      {picture}
      {children}
    </Pressable>
  ) : (
    <View style={frame}>
      {picture}
      {children}
    </View>
  );
}
