import type { ImageStyle, StyleProp } from 'react-native';
import { hostView } from '@/core/platform/host';
import { CachedImage, type PictureSource } from '@/ui/pictures/CachedImage';

interface ReactGifImageViewProps {
  loadUrl?: string;
  /** The name of a resource of the Android app. */
  loadAssets?: string;
  /** The packaged picture that the two above mean, for a host without the view. */
  source?: PictureSource;
  style?: StyleProp<ImageStyle>;
}

/** An animated picture, played by the host. */
export function ReactGifImageView({ source, ...rest }: ReactGifImageViewProps) {
  const HostView = hostView('ReactGifImageView');
  if (HostView) return <HostView {...rest} />;
  return <CachedImage source={source ?? { uri: rest.loadUrl }} resizeMode="stretch" style={rest.style} />;
}
