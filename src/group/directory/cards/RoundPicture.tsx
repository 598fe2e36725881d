/*
 * Draws a picture cropped to a circle, with a default for users or families.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { FastImage } from '@/components/FastImage';
import { scaleSizeW } from '@/utils/screen';

interface RoundPictureProps {
  image?: string;
  /** In design units. */
  across: number;
  /** Decides the picture that stands in for a missing one. */
  isFamily?: boolean;
  style?: StyleProp<ImageStyle>;
}

export function RoundPicture({ image, across, isFamily = false, style }: RoundPictureProps) {
  // Half of the scaled size as radius makes the circle. `style` is applied last, so a caller who
  // changes width or height must change the radius too.
  const size = scaleSizeW(across);
  return (
    <FastImage
      source={image ? { uri: image } : null}
      defaultSource={
        isFamily ? require('@assets/img/ico_family_default.png') : require('@assets/img/ic_default_user.png')
      }
      showLoading={Boolean(image)}
      style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
    />
  );
}
