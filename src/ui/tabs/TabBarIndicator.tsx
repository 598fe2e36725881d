/*
 * Turns the measured label frames into one horizontal offset per tab and lets the page position
 * interpolate between them, so the underline is centred under a label and slides evenly to the
 * next.
 */
import { Animated, I18nManager, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import type { LabelFrame, PagePosition } from './types';

interface TabBarIndicatorProps {
  tabs: readonly string[];
  scrollValue: PagePosition;
  measures: readonly LabelFrame[];
  /** Its width replaces the usual one. */
  indicatorContainer?: StyleProp<ViewStyle>;
}

const WIDTH = scaleSizeW(37);

/** The underline that slides to the label of the current page. */
export function TabBarIndicator(props: TabBarIndicatorProps) {
  const { tabs, scrollValue, measures, indicatorContainer } = props;
  // Unmeasured labels are left out of the frames, which shifts the later ones; with unequal counts
  // an offset could belong to another tab.
  if (measures.length === 0 || measures.length !== tabs.length) return null;

  // A missing, zero or non-numeric width, such as a percentage, falls back to `WIDTH`.
  const width = Number(StyleSheet.flatten(indicatorContainer)?.width) || WIDTH;
  const direction = I18nManager.isRTL ? -1 : 1;
  // A label at 10 with width 50 and an underline of 20 give 10 + (50 - 20) / 2 = 25. Right-to-left
  // layout negates the offset.
  const places = measures.map((label) => direction * ((label.x ?? 0) + ((label.width ?? width) - width) / 2));
  // An interpolation needs at least two points, so a single tab takes its offset as a plain
  // number. Clamping keeps the underline under the outer labels when the pages are pulled past
  // either end.
  const translateX =
    places.length === 1
      ? places[0]!
      : scrollValue.interpolate({
          inputRange: [...places.keys()],
          outputRange: places,
          extrapolate: 'clamp',
        });
  return (
    <Animated.View
      testID="tab-underline"
      pointerEvents="none"
      style={[styles.line, { width, transform: [{ translateX }] }, indicatorContainer]}
    />
  );
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: 0,
    bottom: 6,
    height: scaleSizeW(11),
    borderRadius: scaleSizeW(5),
    backgroundColor: 'rgba(132,100,255,0.49)',
  },
});
