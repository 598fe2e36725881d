import { scaleSizeW } from '@/core/utils/screen';
import type { AvatarCircleProps } from './AvatarCircle';
import { RadiusImage } from './RadiusImage';

interface AvatarProps extends Partial<AvatarCircleProps> {
  image: string | null | undefined;
  /** In design units. */
  diameter: number;
}

/** A user's round picture, with a sign while it loads. */
export function Avatar({ image, diameter, ...rest }: AvatarProps) {
  return (
    <RadiusImage
      source={image ? { uri: image } : require('@assets/img/ic_default_user.png')}
      imageWidth={scaleSizeW(diameter)}
      radiusWidth={0}
      disabled={!rest.clickFunc}
      {...rest}
    />
  );
}
