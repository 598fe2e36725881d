import { type ReactElement, useCallback, useMemo, useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import {
  type CarouselPanGesture,
  type CarouselRenderItem,
  Carousel as Slides,
} from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';
import { ownSwipes } from '@/core/platform/ownSwipes';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { clamp } from '@/core/utils/values';
import { useEvent } from '@/ui/hooks/useEvent';
import { pageOfRestingSwipe } from './restingSwipe';

export interface CarouselDots {
  /** The row; it lies over the bottom edge of the carousel unless this says otherwise. */
  style?: StyleProp<ViewStyle>;
  dot: StyleProp<ViewStyle>;
  /** Laid over `dot` for the page in front. */
  activeDot: StyleProp<ViewStyle>;
}

export interface CarouselProps<Item> {
  /** With another number of items the carousel starts again at `initialIndex`. */
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement;
  width?: number;
  height: number;
  /** When less than `width`, the page in front is centred and its neighbours show at the sides. */
  itemWidth?: number;
  /** The size of the neighbours. */
  sideScale?: number;
  initialIndex?: number;
  /** The first page follows the last. */
  loop?: boolean;
  autoplay?: boolean;
  /** In milliseconds. */
  interval?: number;
  dots?: CarouselDots;
  /** It has settled on a page. */
  onChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Points that a finger moves sideways before it swipes: fewer than a pager around the carousel waits for. */
const SWIPE = 8;
const SLIDE = { type: 'timing', duration: 400 } as const;

/** Pages side by side that snap into place. Turning a page draws nothing but the dots. */
export function Carousel<Item>(props: CarouselProps<Item>) {
  return props.data.length > 0 ? <Pages key={props.data.length} {...props} /> : null;
}

function Pages<Item>(props: CarouselProps<Item>) {
  const { data, renderItem, width = WINDOW_WIDTH, height, itemWidth = width, sideScale = 1 } = props;
  const { loop = false, autoplay = false, interval = 5000, dots, style, testID } = props;
  const [first] = useState(clamp(props.initialIndex ?? 0, 0, data.length - 1));
  const [active, setActive] = useState(first);
  const canTurn = data.length > 1;

  const scrolled = useSharedValue(-first * itemWidth);
  /** `Slides` pauses its autoplay at a swipe, and hears nothing of the end of one that is finished here. */
  const [isFinishing, setFinishing] = useState(false);
  const plays = autoplay && canTurn && !isFinishing;
  const arrive = useEvent((index: number) => {
    setFinishing(false);
    setActive(index);
    props.onChange?.(index);
  });

  const count = data.length;
  const configureSwipe = useCallback(
    (gesture: CarouselPanGesture) => {
      leaveVerticalMoves(gesture);
      // `Slides` falls back from every swipe that ends without speed, however far it went.
      gesture.onEnd((swipe) => {
        'worklet';
        const page = pageOfRestingSwipe(swipe, -scrolled.value / itemWidth, count, loop);
        if (page === null) return;
        scheduleOnRN(setFinishing, true);
        scrolled.value = withTiming(-page * itemWidth, { duration: SLIDE.duration }, (finished) => {
          'worklet';
          if (finished) scheduleOnRN(arrive, ((page % count) + count) % count);
        });
      });
    },
    [scrolled, itemWidth, count, loop],
  );

  const drawItem = useCallback<CarouselRenderItem<Item>>(
    ({ item, index }) => renderItem(item, index),
    [renderItem],
  );
  const place = useCallback(
    (offset: number): ViewStyle => {
      'worklet';
      const scale = 1 - (1 - sideScale) * Math.min(1, Math.abs(offset));
      return { transform: [{ translateX: (width - itemWidth) / 2 + offset * itemWidth }, { scale }] };
    },
    [width, itemWidth, sideScale],
  );

  const slides = useMemo(
    () => (
      <Slides
        data={data as Item[]}
        renderItem={drawItem}
        style={{ width, height }}
        itemSize={itemWidth}
        itemAnimation={place}
        defaultIndex={first}
        loop={loop && canTurn}
        scrollEnabled={canTurn}
        autoplay={plays}
        autoplayInterval={interval}
        animation={SLIDE}
        scrollOffsetValue={scrolled}
        onConfigurePanGesture={configureSwipe}
        onSnapToItem={arrive}
      />
    ),
    [
      data,
      drawItem,
      width,
      height,
      itemWidth,
      place,
      first,
      loop,
      canTurn,
      plays,
      interval,
      scrolled,
      configureSwipe,
    ],
  );

  const [swipeProps] = useState(ownSwipes);
  const start = useRef({ x: 0, y: 0 });
  const noteStart = ({ nativeEvent }: GestureResponderEvent) => {
    start.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
    return false;
  };
  const isSwipe = ({ nativeEvent }: GestureResponderEvent) => {
    const sideways = Math.abs(nativeEvent.pageX - start.current.x);
    return canTurn && sideways > SWIPE && sideways > Math.abs(nativeEvent.pageY - start.current.y);
  };

  return (
    <View
      testID={testID}
      style={[{ width, height }, style]}
      // Holding on to the swipe keeps a pager around the carousel from turning with it.
      onStartShouldSetResponderCapture={noteStart}
      onMoveShouldSetResponderCapture={isSwipe}
      onResponderTerminationRequest={() => false}
      {...(canTurn && swipeProps)}
    >
      {slides}
      {dots ? (
        <View pointerEvents="none" style={[styles.dots, dots.style]}>
          {data.map((_item, index) => (
            <View
              key={index}
              testID={index === active ? `carousel-at-${index}` : undefined}
              style={[styles.dot, dots.dot, index === active && dots.activeDot]}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

/** The page that the carousel stands in still scrolls up and down. */
function leaveVerticalMoves(gesture: CarouselPanGesture): void {
  gesture.activeOffsetX([-SWIPE, SWIPE]).failOffsetY([-2 * SWIPE, 2 * SWIPE]);
  gesture.config.touchAction = 'pan-y';
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 4,
  },
  dot: { borderRadius: 999 },
});
