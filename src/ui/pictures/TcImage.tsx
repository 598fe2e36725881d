import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import {
  type ActivityIndicatorProps,
  type ImageStyle,
  Pressable,
  Image as RNImage,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { setSpText } from '@/core/utils/screen';
import { Spinner } from '@/ui/controls/Spinner';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { addressOf, CachedImage, type CachedImageProps, type PictureSource } from './CachedImage';
import { useLoadStatus } from './useLoadStatus';

export interface TcImageHandle {
  /** Loads a picture again that had failed; otherwise does nothing. */
  reload: () => void;
}

export interface TcImageProps extends Omit<CachedImageProps, 'placeholder' | 'onLoad'> {
  ref?: Ref<TcImageHandle>;
  /** Shown while the picture loads and, under the error sign, after a failure. */
  defaultSource?: PictureSource | null;
  containerStyle?: StyleProp<ViewStyle>;
  /** Take the picture's own size once it is known. */
  autoLayout?: boolean;
  disabled?: boolean;
  activeOpacity?: number;
  clickFunc?: () => void;
  /** A tap on a failed picture loads it again. */
  mutableLoad?: boolean;
  displayError?: boolean;
  onLoad?: () => void;
  indicatorProps?: ActivityIndicatorProps;
  size?: string;
}

/** A picture that can be tapped, with a spinner while it loads and a sign when it can't be loaded. */
export function TcImage(props: TcImageProps) {
  const { source, defaultSource, style, containerStyle, autoLayout = false, disabled = true } = props;
  const { activeOpacity = 0.7, mutableLoad = true, displayError = true, resizeMode = 'stretch' } = props;
  const { tintColor, blurRadius, priority, accessibilityLabel } = props;
  const [status, setStatus] = useLoadStatus(source);
  const natural = useNaturalSize(autoLayout ? source : null);

  const reload = () => {
    if (status === 'failed') setStatus('loading');
  };
  useImperativeHandle(props.ref, () => ({ reload }));

  const flat = StyleSheet.flatten(style) ?? {};
  const size = { width: natural?.width ?? flat.width, height: natural?.height ?? flat.height };

  return (
    <Pressable
      testID={props.testID}
      accessible={!disabled}
      disabled={disabled}
      onPress={() => {
        if (mutableLoad) reload();
        props.clickFunc?.();
      }}
      style={({ pressed }) => [
        styles.box,
        containerStyle ?? [flat as ViewStyle, natural],
        pressed && { opacity: activeOpacity },
      ]}
    >
      {source && status !== 'failed' ? (
        <CachedImage
          {...{ source, resizeMode, tintColor, blurRadius, priority, accessibilityLabel }}
          placeholder={defaultSource}
          style={size}
          onLoad={() => {
            setStatus('loaded');
            props.onLoad?.();
          }}
          onError={(event) => {
            props.onError?.(event);
            setStatus('failed');
          }}
        />
      ) : defaultSource ? (
        <CachedImage source={defaultSource} resizeMode={resizeMode} style={size} />
      ) : null}
      {status === 'loading' ? <Spinner {...props.indicatorProps} /> : null}
      {status === 'failed' && displayError ? <ErrorSign style={size} /> : null}
    </Pressable>
  );
}

function useNaturalSize(source: PictureSource | null | undefined) {
  const address = addressOf(source);
  const [size, setSize] = useState<{ width: number; height: number }>();
  useEffect(() => {
    if (!address) return;
    let current = true;
    RNImage.getSize(
      address,
      (width, height) => {
        if (current && width && height) setSize({ width, height });
      },
      () => {},
    );
    return () => {
      current = false;
    };
  }, [address]);
  return size;
}

function ErrorSign({ style: { width, height } }: { style: Pick<ImageStyle, 'width' | 'height'> }) {
  const smaller = Math.min(Number(width), Number(height));
  return (
    <View style={styles.error} pointerEvents="none">
      <Text style={[styles.glyph, { fontSize: smaller > 0 ? smaller / 2 : setSpText(40) }]}>
        {iconGlyphs.pictureError}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: 'transparent' },
  error: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  glyph: { fontFamily: 'iconfont', color: '#FFB233' },
});
