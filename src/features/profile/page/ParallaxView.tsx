import { type ReactNode, useMemo, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW } from '@/core/utils/screen';
import { USE_NATIVE_DRIVER, WINDOW_WIDTH } from '@/core/utils/sizes';
import { useEvent } from '@/ui/hooks/useEvent';
import type { ScrollEvent } from '@/ui/list/types';
import { CachedImage, type PictureSource } from '@/ui/pictures/CachedImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { lookOf } from '../parts/look';
import { useFlingEnd } from './useFlingEnd';

interface ParallaxViewProps {
  /** Of the area above the content, in points. */
  windowHeight: number;
  backgroundSource: PictureSource;
  mode: string;
  /** Follows the scrolling; the owner may hang more on it. */
  scrollY: Animated.Value;
  /** Lies in front of the picture. */
  header?: ReactNode;
  scrollableViewStyle?: StyleProp<ViewStyle>;
  /** Each time that a picture has loaded, with the layer that shows it. */
  onLoadEndHeader?: (layer: View | null) => void;
  /** A fling has come to rest at the bottom. */
  onEndReached?: () => void;
  children?: ReactNode;
}

/** Scrolls its content over a picture that follows more slowly, and grows when the content is pulled down. */
export function ParallaxView(props: ParallaxViewProps) {
  const { windowHeight: height, scrollY } = props;
  const layer = useRef<View>(null);
  const [pictureOpacity] = useState(() => new Animated.Value(0));

  const onRest = useEvent(({ layoutMeasurement, contentOffset, contentSize }: ScrollEvent['nativeEvent']) => {
    const seen = Math.ceil(layoutMeasurement.height) + Math.ceil(contentOffset.y);
    if (seen >= Math.ceil(contentSize.height)) props.onEndReached?.();
  });
  const { listener, onMomentumScrollEnd } = useFlingEnd(onRest);

  const motion = useMemo(() => {
    const follow = (end: number, outputRange: number[]) =>
      scrollY.interpolate({ inputRange: [-height, 0, end], outputRange });
    return {
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        listener,
        useNativeDriver: USE_NATIVE_DRIVER,
      }),
      layer: {
        height,
        transform: [
          { translateY: follow(height, [height / 2, 0, -height / 3]) },
          { scale: follow(height, [2, 1, 1]) },
        ],
      },
      slot: { height, opacity: follow(height / 1.2, [1, 1, 0]) },
    };
  }, [scrollY, height, listener]);

  const fadeIn = () => {
    props.onLoadEndHeader?.(layer.current);
    const duration = isIOS() ? 1000 : 500;
    Animated.timing(pictureOpacity, { toValue: 1, duration, useNativeDriver: USE_NATIVE_DRIVER }).start();
  };

  return (
    <View style={styles.container}>
      <Animated.View ref={layer} style={[styles.layer, motion.layer]}>
        <Animated.View style={{ opacity: pictureOpacity }}>
          <CachedImage
            testID="profile-cover"
            source={props.backgroundSource}
            onLoad={fadeIn}
            style={{ height }}
          />
        </Animated.View>
        <GradientView
          gradientDirection="column"
          colorsArray={lookOf(props.mode).isDark ? shades.dark : shades.light}
          style={styles.shade}
        />
      </Animated.View>
      <Animated.ScrollView
        testID="profile-scroll"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.grown}
        onScroll={motion.onScroll}
        onMomentumScrollEnd={onMomentumScrollEnd}
      >
        <Animated.View style={motion.slot}>{props.header}</Animated.View>
        <View style={[styles.grown, styles.content, props.scrollableViewStyle]}>{props.children}</View>
      </Animated.ScrollView>
    </View>
  );
}

const shades = {
  dark: ['rgba(30, 25, 53, 0.6)', 'rgba(30, 25, 53, 0)'],
  light: ['rgba(74, 63, 158, 0.4)', 'rgba(74, 63, 158, 0)'],
};

const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  layer: { position: 'absolute', width: WINDOW_WIDTH, backgroundColor: '#D2D6E6' },
  shade: { position: 'absolute', width: WINDOW_WIDTH, height: scaleSizeW(220) },
  grown: { flexGrow: 1 },
  content: { backgroundColor: '#FFFFFF' },
});
