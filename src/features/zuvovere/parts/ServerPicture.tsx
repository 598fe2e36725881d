import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { CachedImage, type ResizeMode } from '@/ui/pictures/CachedImage';
import { useLoadStatus } from '@/ui/pictures/useLoadStatus';

interface ServerPictureProps {
  uri?: string;
  resizeMode?: ResizeMode;
  /** Stands in while the picture is missing, on its way or has failed. */
  fallback?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A picture of the catalogue, in a box that keeps its size without it. */
export function ServerPicture({ uri, resizeMode = 'stretch', fallback, style }: ServerPictureProps) {
  const [status, setStatus] = useLoadStatus({ uri });
  return (
    <View pointerEvents="none" style={style}>
      {status === 'loaded' ? null : fallback}
      {uri && status !== 'failed' ? (
        <CachedImage
          source={{ uri }}
          resizeMode={resizeMode}
          onLoad={() => setStatus('loaded')}
          onError={() => setStatus('failed')}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </View>
  );
}

/** The heading of a section or a board; the built-in boards have none. */
export function TitlePicture({ uri, style }: Pick<ServerPictureProps, 'uri' | 'style'>) {
  return uri ? <ServerPicture uri={uri} resizeMode="contain" style={[styles.title, style]} /> : null;
}

const styles = StyleSheet.create({
  title: { alignSelf: 'center', width: scaleSizeW(478), height: scaleSizeW(46) },
});
