/*
 * Shows the users the reader follows through PeopleList's "following" kind, and dispatches the
 * clearing action for them on leaving.
 */
import { clearConcernDataRecord } from '@/features/square/state/followListActions';
import { PeopleList } from './PeopleList';
import { useLeaveFollowList } from './useLeaveFollowList';

declare global {
  interface RouteParams {
    ConcernList: undefined;
  }
}

export default function ConcernList() {
  useLeaveFollowList(clearConcernDataRecord);
  return <PeopleList kind="following" title="关注列表" />;
}
