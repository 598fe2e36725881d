import { push } from '@/actions/navigation';
import { analyticsEvents } from '@/constants/analyticsEvents';
import type { RootState } from '@/store/types';
import { shushuReport } from '@/support/common/rnToNativeUtils';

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
