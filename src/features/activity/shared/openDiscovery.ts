import { analyticsEvents } from '@/constants/analyticsEvents';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { push } from '@/core/routing/navigation';
import type { RootState } from '@/core/store/types';

const JOINED = 1;

/** Opens the deck of people, or the form that a user has to fill in to join it. */
export function openDiscovery({ recommendUser }: RootState): void {
  if (recommendUser.recommendUserConfig.status === JOINED) {
    push('RecommendFriends', {});
    shushuReport(analyticsEvents.EVENT_ENTER_RECOMMEND);
  } else {
    push('EditRecommendInfo', { isFirst: true });
    shushuReport(analyticsEvents.EVENT_ENTER_RECOMMEND_EDIT);
  }
}
