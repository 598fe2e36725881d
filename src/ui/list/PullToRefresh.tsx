import { RefreshControl } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { colors } from '@/ui/theme/theme';
import type { PullToRefreshProps } from './types';

/** Android's disc takes no tint and casts a shadow: to hide it, it is put above the window. */
const outOfSight = { progressViewOffset: -1000 };

/** The `refreshControl` of any vertical scroll view; unlike `RefreshControl` it also works in a browser. */
export function PullToRefresh({ tintColor = colors.main, ...props }: PullToRefreshProps) {
  const isHidden = tintColor === 'transparent' && !isIOS();
  return (
    <RefreshControl tintColor={tintColor} colors={[colors.main]} {...props} {...(isHidden && outOfSight)} />
  );
}
