import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';

export const sexPicture = (male: boolean): number =>
  male ? require('@assets/img/ic_male.png') : require('@assets/img/ic_female.png');

/** A blue or pink disc in a white ring. Who counts as male where the sex is not known is the caller's rule. */
export function SexIcon({ male, style }: { male: boolean; style?: StyleProp<ImageStyle> }) {
  return <Image source={sexPicture(male)} style={[styles.icon, style]} />;
}

const styles = StyleSheet.create({ icon: { width: scaleSizeW(28), height: scaleSizeW(28) } });
