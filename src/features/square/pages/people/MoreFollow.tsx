/*
 * Shows recommended users through PeopleList, with no clearing on leaving.
 */
import { PeopleList } from './PeopleList';

declare global {
  interface RouteParams {
    MoreFollow: undefined;
  }
}

export default function MoreFollow() {
  return <PeopleList kind="recommended" title="推荐关注" />;
}
