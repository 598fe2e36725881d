import { type ReactNode, useEffect, useMemo, useReducer } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Sections } from '@/ui/page/SectionGuard';
import type { CollapsingState } from './useCollapsingHeader';
import type { HeaderDrag } from './useHeaderDrag';

interface OverListsProps {
  header: CollapsingState;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Moves from `from` upwards by as much as the header has gone. */
function useSlide({ scrollY, pages: { height, lists } }: CollapsingState, from: number) {
  // A phone checks taps against the place where a view was last drawn, and draws it again by itself only after
  // a drag on the list: not after one on the header, or a jump.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => lists.onRest(redraw), [lists]);

  return useMemo(() => {
    const translateY = scrollY.interpolate({
      inputRange: [0, Math.max(height, 1)],
      outputRange: [from, from - height],
      extrapolate: 'clamp',
    });
    return { transform: [{ translateY }] };
  }, [scrollY, height, from]);
}

/** Lies over the top of the pages and measures itself; draw it after them, in a box that clips. */
export function CollapsingHeader({ header, drag, style, children }: OverListsProps & { drag?: HeaderDrag }) {
  const slide = useSlide(header, 0);
  return (
    <Animated.View
      {...drag?.panHandlers}
      pointerEvents={drag ? 'auto' : 'box-none'}
      // A browser lays a covered screen out with no size.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && header.setHeight(layout.height)}
      style={[styles.over, style, slide]}
    >
      <Sections>{children}</Sections>
    </Animated.View>
  );
}

/**
 * Keeps a tab bar under the header until it rests at the top. With a `tabBarHeight` it lies over the lists;
 * without one it keeps its row above them.
 */
export function StickyTabBar({ header, style, children }: OverListsProps) {
  const { height, tabBarHeight } = header.pages;
  const slide = useSlide(header, height);
  return (
    <Animated.View style={[styles.bar, tabBarHeight > 0 && styles.over, style, slide]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
  bar: { zIndex: 1 },
});
