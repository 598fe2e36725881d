import { shushuReport } from '@/core/host/rnToNativeUtils';
import { closeRoute, jumpToTab } from '@/core/routing/navigation';
import { dangerouslyGetState } from '@/core/routing/navigationService';
import type { RootState } from '@/core/store/types';
import { momentListType } from '@/features/square/state/records';

/** What the host shares into the square. Any field may be missing, or be something else. */
export interface ShareParams {
  share_from?: unknown;
  images?: unknown;
  text?: unknown;
  subjects?: unknown;
  at_users?: unknown;
}

export function reportShare(event: string, { share_from }: ShareParams): void {
  shushuReport(event, { share_from: share_from ?? '' });
}

/** Shows the square's newest posts, with nothing over the tabs. */
export function showNewestPosts({ square }: RootState): void {
  const initialPage = square.get('squareTabs').findIndex(({ type }) => type === momentListType.newest);
  jumpToTab('Square', { initialPage, forcedSwitch: true });
  for (const { name, key } of (dangerouslyGetState()?.routes ?? []).slice(1).reverse()) {
    if (name !== 'BottomTabScreen') closeRoute(key);
  }
}
