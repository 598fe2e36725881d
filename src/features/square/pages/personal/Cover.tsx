import { memo, useRef } from 'react';
import { Animated, findNodeHandle, Platform, StyleSheet, View } from 'react-native';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_PADDING, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { TcImage } from '@/ui/pictures/TcImage';
import { colors } from '@/ui/theme/theme';

export const coverHeight = () => scaleSizeW(334) + NAV_PADDING;

export const COVER_GREY = '#B9B7C9';

/** What the title bar blurs; a browser blurs what is behind the bar and has no handles. */
export interface LoadedCover {
  handle: number | null;
  address: string;
}

interface CoverProps {
  address: string | null;
  scrollY: Animated.Value;
  onLoad: (cover: LoadedCover) => void;
}

/** Lies behind the list: it stretches with a pull, and leaves at a third of the list's speed. */
export const Cover = memo(function Cover({ address, scrollY, onLoad }: CoverProps) {
  const view = useRef<View>(null);
  const height = coverHeight();
  const follow = (outputRange: number[], extrapolate?: 'clamp') =>
    scrollY.interpolate({ inputRange: [-height, 0, height], outputRange, extrapolateRight: extrapolate });
  const transform = [{ translateY: follow([height / 2, 0, -height / 3]) }, { scale: follow([2, 1, 1]) }];
  return (
    <>
      <Animated.View style={[styles.cover, { transform }]}>
        <View ref={view} collapsable={false} style={{ height }}>
          {address ? (
            <TcImage
              source={{ uri: updateImageWithLimit(address, 750, 334) }}
              displayError={false}
              resizeMode="cover"
              style={{ width: WINDOW_WIDTH, height }}
              onLoad={() =>
                onLoad({ address, handle: Platform.OS === 'web' ? null : findNodeHandle(view.current) })
              }
            />
          ) : null}
          <View style={styles.shade} />
        </View>
      </Animated.View>
      {/* Goes with the posts, so that the slower cover doesn't show between them. */}
      <Animated.View
        style={[
          styles.ground,
          { top: height, transform: [{ translateY: follow([height, 0, -height], 'clamp') }] },
        ]}
      />
    </>
  );
});

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, width: WINDOW_WIDTH, backgroundColor: COVER_GREY },
  // Keeps white text readable on a light photo.
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(38, 36, 58, 0.32)' },
  ground: { position: 'absolute', width: WINDOW_WIDTH, height: WINDOW_HEIGHT, backgroundColor: colors.card },
});
