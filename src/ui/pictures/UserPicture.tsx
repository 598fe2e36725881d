import { sized } from '@/core/utils/screen';
import { radii } from '@/ui/theme/theme';
import { FastImage, type FastImageProps } from './FastImage';

interface UserPictureProps extends Omit<FastImageProps, 'source'> {
  uri: string | null | undefined;
  /** In design units; makes the picture round. Without it `style` gives size and shape. */
  size?: number;
}

/** A user's picture. The default one stands in while it loads, when it can't be loaded and when there is none. */
export function UserPicture({ uri, size, defaultSource, showLoading, style, ...picture }: UserPictureProps) {
  return (
    <FastImage
      {...picture}
      source={uri ? { uri } : null}
      defaultSource={defaultSource ?? require('@assets/img/ic_default_user.png')}
      showLoading={showLoading && Boolean(uri)}
      style={size ? [sized(size), { borderRadius: radii.round }, style] : style}
    />
  );
}
