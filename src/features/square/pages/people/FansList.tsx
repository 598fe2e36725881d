/*
 * Shows the fans through PeopleList, titled by the route or, when its title is missing or empty,
 * by a default, and dispatches the clearing action for fans on leaving.
 */
import type { ScreenProps } from '@/core/routing/routes';
import { clearFansDataRecord } from '@/features/square/state/followListActions';
import { PeopleList } from './PeopleList';
import { useLeaveFollowList } from './useLeaveFollowList';

declare global {
  interface RouteParams {
    FansList: { title?: string } | undefined;
  }
}

export default function FansList({ route }: ScreenProps<'FansList'>) {
  useLeaveFollowList(clearFansDataRecord);
  return <PeopleList kind="fans" title={route.params?.title || '粉丝列表'} />;
}
