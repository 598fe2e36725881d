import { Image, type ImageErrorEventData, type ImageLoadEventData, type ImageSource } from 'expo-image';
import { useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { onAppEvent } from '@/core/platform/host';

export type ResizeMode = 'cover' | 'contain' | 'stretch' | 'repeat' | 'center';

/** A remote picture, the same one in several sizes, or a picture packaged with the app. */
export type PictureSource = number | ImageSource | ImageSource[];

export interface CachedImageProps {
  source?: PictureSource | null;
  /** Shown until the picture is there, also each time that the source changes. */
  placeholder?: PictureSource | null;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ResizeMode;
  tintColor?: string;
  blurRadius?: number;
  priority?: 'low' | 'normal' | 'high';
  onLoad?: (event: ImageLoadEventData) => void;
  onError?: (event: ImageErrorEventData) => void;
  testID?: string;
  accessibilityLabel?: string;
}

const fits = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  repeat: 'cover',
  center: 'scale-down',
} as const;

/** The address of a remote picture, "" for a packaged one or what is no address, null without a source. */
export function addressOf(source: PictureSource | null | undefined): string | null {
  if (source === null || source === undefined) return null;
  if (typeof source === 'number') return '';
  const address = Array.isArray(source) ? source[0]?.uri : source.uri;
  return typeof address === 'string' && /\D/.test(address) ? address : '';
}

/** An address that yields no picture: an empty one has to end as a failed load, not as an endless one. */
const NO_PICTURE = { uri: 'data:image/png;base64,' };

/** Runs `retry` for a picture that has failed once the network returns. */
export function retryOnReturn(address: string | null, retry: () => void): void {
  if (!address) return;
  const forget = onAppEvent('NETWORK_RETURN', () => {
    forget();
    retry();
  });
}

/** A picture from the memory or disk cache, else from its server. */
export function CachedImage({ source, placeholder, resizeMode = 'cover', ...rest }: CachedImageProps) {
  const fit = fits[resizeMode];
  const [retries, setRetries] = useState(0);
  return (
    <Image
      {...rest}
      key={retries}
      onError={(event) => {
        retryOnReturn(addressOf(source), () => setRetries((count) => count + 1));
        rest.onError?.(event);
      }}
      source={addressOf(source) === '' && typeof source !== 'number' ? NO_PICTURE : source}
      placeholder={placeholder}
      contentFit={fit}
      placeholderContentFit={fit}
      cachePolicy="memory-disk"
      // A browser would start to drag the picture away from under a swipe.
      draggable={false}
      // A recycled list row must not show the picture of the row that it was before.
      recyclingKey={addressOf(source)}
    />
  );
}
