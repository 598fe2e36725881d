import type { Animated } from 'react-native';

/** What a paged tab view hands to its tab bar. */
export interface PagedTabs {
  /** The labels, in page order. */
  tabs: readonly string[];
  activeTab?: number;
  goToPage?: (index: number) => void;
  /** The page position: 0 on the first page, 1 on the second, between them while the pages move. */
  scrollValue?: PagePosition;
}

export type PagePosition = Animated.Value | Animated.AnimatedInterpolation<number>;

/** Place and size of a label inside its bar. */
export interface LabelFrame {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
}
