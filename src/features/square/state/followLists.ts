import { List } from 'immutable';
import type { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { isLastPage, readAnswer, readRows } from '@/core/store/answers';
import { append, changeAt, indexBy } from '@/core/store/listIndex';
import type { ActionOf, Answered } from '@/core/store/types';
import type { PageCounts } from './countedPages';
import { takeFollow } from './postChanges';
import { Fans, type FansFields } from './records';

/** `ol_status` is a live host's online-status text. */
type ListedUser = Partial<FansFields> & { ol_status?: string };

export interface UserPage extends PageCounts {
  datas?: ListedUser[];
}

type UserList =
  | typeof apiPaths.API_MOMENT_USERLIST_CONCERN
  | typeof apiPaths.API_MOMENT_USERLIST_FOLLOWER
  | typeof apiPaths.API_GET_FOLLOW_FM_HOST
  | typeof apiPaths.API_FEED_USERLIST_RECOMMENDS;

export interface FollowPaging {
  skip: number | null;
  limit: number | null;
  noMoreData: boolean;
}

export const noPaging: FollowPaging = { skip: null, limit: null, noMoreData: false };

type Skip = number | null | undefined;

const positionsByUser = indexBy<Fans>(({ id }) => id);

/** Which requests ask for a further page: the lists of fans and follows count 0 as the first one. */
export const isSkipping = (skip: Skip): boolean => Number(skip) > 0;
export const isSkipGiven = (skip: Skip): boolean => skip != null;

/** Puts an answer's users after those held, or in their place for a first page. Null without an answer. */
export function takeUsers(
  held: List<Fans>,
  action: Answered<UserList>,
  isNextPage: (skip: Skip) => boolean,
  computed: (user: ListedUser) => Partial<FansFields>,
): { list: List<Fans>; paging: Partial<FollowPaging> } | null {
  const { body, data } = readAnswer(action);
  if (!data) return null;
  const users = readRows<ListedUser>(data.datas) ?? [];
  const list = append(
    isNextPage(body.skip) ? held : List<Fans>(),
    users.map((user) => Fans({ ...user, ...computed(user) })),
  );
  if (users.length === 0) return { list, paging: { noMoreData: true } };
  const { skip = null, limit = null, total } = data;
  return { list, paging: { skip, limit, noMoreData: isLastPage(total, list.size, users) } };
}

/** Sets the follow button of every row of this user. */
export const toggleFollowed = (
  list: List<Fans>,
  { payload }: ActionOf<typeof actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS>,
): List<Fans> => changeAt(list, positionsByUser(list, payload?.followId), takeFollow(payload));
