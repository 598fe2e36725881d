import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { CachedImage } from '@/ui/pictures/CachedImage';

interface GroundProps {
  picture: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A whole screen on a picture; `color` shows until that is there. */
export function Backdrop({ picture, color, style, children }: GroundProps & { color: string }) {
  return (
    <View style={[styles.screen, { backgroundColor: color }, style]}>
      <CachedImage source={picture} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const stretched = (picture: number) => (
  <CachedImage source={picture} resizeMode="stretch" style={StyleSheet.absoluteFill} />
);

/** A box that a picture fills, whatever its padding. */
export function Plate({ picture, style, children }: GroundProps) {
  return (
    <View style={style}>
      {stretched(picture)}
      {children}
    </View>
  );
}

interface PictureButtonProps extends GroundProps {
  /** For a button without a text; translated here. */
  label?: string;
  /** It holds buttons of its own, which a screen reader must reach. */
  holdsButtons?: boolean;
  disabled?: boolean;
  testID?: string;
  onPress: () => void;
}

export function PictureButton({
  picture,
  label,
  holdsButtons,
  onPress,
  children,
  ...button
}: PictureButtonProps) {
  return (
    <TouchableOpacity
      {...button}
      accessible={!holdsButtons}
      accessibilityRole={holdsButtons ? undefined : 'button'}
      accessibilityLabel={label && tranlationText(label)}
      activeOpacity={0.8}
      onPress={() => onPress()}
    >
      {stretched(picture)}
      {children}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden' } });
