import { Children, type ReactNode } from 'react';
import {
  type ActivityIndicatorProps,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { setSpText } from '@/core/utils/screen';
import { Spinner } from '@/ui/controls/Spinner';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { contentLayoutOf } from '@/ui/theme/styleParts';
import { CachedImage, type CachedImageProps, type PictureSource } from './CachedImage';
import { useLoadStatus } from './useLoadStatus';

export interface ImageBackgroundCacheProps
  extends Omit<CachedImageProps, 'placeholder' | 'onLoad' | 'onError'> {
  /** Of the frame; without it, `style`. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Shown while the picture loads, and after a failure. */
  defaultSource?: PictureSource;
  /** Replaces `defaultSource` after a failure. */
  defaultSource2?: PictureSource;
  showError?: boolean;
  errorStyle?: StyleProp<TextStyle>;
  indicatorProps?: ActivityIndicatorProps;
  disabled?: boolean;
  clickFunc?: () => void;
  /** Over the loaded picture, laid out by `style`. After a failure only the first of several stays. */
  children?: ReactNode;
}

/** A picture with views over it. One that has failed is not tried again until its address changes. */
export function ImageBackgroundCache({
  containerStyle,
  defaultSource,
  defaultSource2 = defaultSource,
  showError = true,
  errorStyle,
  indicatorProps,
  disabled = true,
  clickFunc,
  children,
  resizeMode = 'stretch',
  ...picture
}: ImageBackgroundCacheProps) {
  const { source, style } = picture;
  const [status, setStatus] = useLoadStatus(source);
  const hasFailed = status === 'failed';
  const Frame = disabled ? View : TouchableOpacity;

  return (
    <Frame
      {...(!disabled && { onPress: clickFunc })}
      style={[styles.frame, containerStyle ?? (style as ViewStyle)]}
    >
      {source && !hasFailed ? (
        <CachedImage
          {...picture}
          resizeMode={resizeMode}
          style={containerStyle ? style : fill}
          onLoad={() => setStatus('loaded')}
          onError={() => setStatus('failed')}
        />
      ) : null}
      {status === 'loaded' ? (
        <View style={[styles.over, contentLayoutOf(style)]}>{children}</View>
      ) : (
        <View style={[styles.over, styles.centred]}>
          {defaultSource ? (
            <CachedImage
              source={hasFailed ? defaultSource2 : defaultSource}
              resizeMode={resizeMode}
              style={fill}
            />
          ) : null}
          {hasFailed ? null : <Spinner {...indicatorProps} />}
          {hasFailed && showError ? (
            <Text style={[styles.error, errorStyle]}>{iconGlyphs.pictureError}</Text>
          ) : null}
          {hasFailed && Children.count(children) > 1 ? Children.toArray(children)[0] : null}
        </View>
      )}
    </Frame>
  );
}

const fill = StyleSheet.absoluteFill as ImageStyle;

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: 'transparent' },
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  error: { fontFamily: 'iconfont', fontSize: setSpText(48), color: '#999', zIndex: 3 },
});
