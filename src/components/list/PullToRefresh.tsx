import { RefreshControl } from 'react-native';
import { colors } from '../theme';
import type { PullToRefreshProps } from './types';

/** The `refreshControl` of any vertical scroll view; unlike `RefreshControl` it also works in a browser. */
export function PullToRefresh({ tintColor = colors.main, ...props }: PullToRefreshProps) {
  return <RefreshControl tintColor={tintColor} colors={[colors.main]} {...props} />;
}
