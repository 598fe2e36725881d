import { type ReactNode, useMemo, useRef, useState } from 'react';
import { type ActivityIndicatorProps, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { Spinner } from '@/ui/controls/Spinner';
import { contentLayoutOf, cornersOf } from '@/ui/theme/styleParts';
import { CachedImage, type CachedImageProps, type PictureSource, type ResizeMode } from './CachedImage';

export interface FastImageProps extends Omit<CachedImageProps, 'placeholder'> {
  /** Shown while the picture loads, and in its place when it can't be loaded. */
  defaultSource?: PictureSource | null;
  showLoading?: boolean;
  indicatorProps?: ActivityIndicatorProps;
  showErrorImage?: boolean;
  /** Drawn over the picture, laid out by `style`. */
  children?: ReactNode;
  /** How large the picture is shown; the cache needs no such hint. */
  level?: number;
  resizeMethod?: 'auto' | 'resize' | 'scale';
}

export function FastImage(props: FastImageProps) {
  const { source, defaultSource, style, showLoading = false, showErrorImage = true, indicatorProps } = props;
  const { children, tintColor, blurRadius, priority, testID, accessibilityLabel } = props;
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const placeholder = useRef(defaultSource);
  if (defaultSource) placeholder.current = defaultSource;

  const { box, layer, content } = useMemo(() => partsOf(style), [style]);
  const resizeMode = props.resizeMode ?? box.resizeMode;

  return (
    <View style={box.style}>
      {status === 'failed' && showErrorImage ? (
        <ErrorPicture placeholder={placeholder.current} resizeMode={resizeMode} style={layer} />
      ) : null}
      {source ? (
        <CachedImage
          {...{ tintColor, blurRadius, priority, testID, accessibilityLabel }}
          source={source}
          placeholder={placeholder.current}
          resizeMode={resizeMode}
          style={layer}
          onLoad={(event) => {
            // Without a spinner or an error to take away, a list row need not draw again.
            if (showLoading || status === 'failed') setStatus('loaded');
            props.onLoad?.(event);
          }}
          onError={(event) => {
            setStatus('failed');
            props.onError?.(event);
          }}
        />
      ) : placeholder.current ? (
        <CachedImage source={placeholder.current} resizeMode={resizeMode} style={layer} />
      ) : null}
      {showLoading && status === 'loading' ? <Spinner {...indicatorProps} /> : null}
      {children ? (
        <View pointerEvents="box-none" style={[layer, content]}>
          {children}
        </View>
      ) : null}
    </View>
  );
}

interface ErrorPictureProps {
  placeholder?: PictureSource | null;
  resizeMode?: ResizeMode;
  style: StyleProp<ImageStyle>;
}

function ErrorPicture({ placeholder, resizeMode, style }: ErrorPictureProps) {
  if (placeholder) return <CachedImage source={placeholder} resizeMode={resizeMode} style={style} />;
  return (
    <CachedImage
      source={require('@assets/img/ic_loading_imge_error.png')}
      resizeMode="contain"
      style={[style, styles.error]}
    />
  );
}

/** The caller's style is one box; the pictures fill it and share its corners, its inner spacing is for the children. */
function partsOf(style: StyleProp<ImageStyle>) {
  const { resizeMode, tintColor: _tint, ...box } = StyleSheet.flatten(style) ?? {};
  return {
    box: { style: box, resizeMode: resizeMode as ResizeMode | undefined },
    layer: { ...StyleSheet.absoluteFill, ...cornersOf(box) } as ImageStyle,
    content: contentLayoutOf(box),
  };
}

const styles = StyleSheet.create({ error: { backgroundColor: '#fff' } });
