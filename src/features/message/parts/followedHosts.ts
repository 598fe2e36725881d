import { analyticsEvents } from '@/constants/analyticsEvents';
import { onStatistics } from '@/core/host/rnToNativeUtils';
import { push } from '@/core/routing/navigation';
import type { RootState } from '@/core/store/types';

/** Those who are on the air, of all whom the user follows: "3/12". */
export const followedHostsText = ({ concernList }: RootState): string =>
  `${concernList.fmConcernList.size}/${concernList.fmFollowCount ?? 0}`;

export function openFollowedHosts(): void {
  push('FMFollowList');
  onStatistics(analyticsEvents.EVENT_FM_FOLLOW_LIST);
}
