import { Animated } from 'react-native';
import type { PagePosition } from './types';

/** For bars that stand in no paged tab view. */
export const restingPosition = new Animated.Value(0);

const SMALL = 0.9;

/** A label is full and opaque on its own page; on the way between two pages it changes with the swipe. */
export function labelMotion(position: PagePosition, index: number, count: number, otherOpacity: number) {
  // A single page has no way to move along.
  if (count < 2) return {};
  const inputRange = [...Array(count).keys()];
  const follow = (elsewhere: number) =>
    position.interpolate({ inputRange, outputRange: inputRange.map((k) => (k === index ? 1 : elsewhere)) });
  return { opacity: follow(otherOpacity), transform: [{ scale: follow(SMALL) }] };
}
