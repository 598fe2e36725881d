// @ts-nocheck: its actions and answers have no types yet

import { List } from 'immutable';
import { isLastPage, readAnswer, readRows } from '@/core/store/answers';
import { append, changeAt, indexBy } from '@/core/store/listIndex';
import type { StoreAction } from '@/core/store/types';
import { takeFollow } from './postChanges';
import { Fans, type FansFields } from './records';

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
  action: StoreAction,
  isNextPage: (skip: Skip) => boolean,
  computed: (user: Partial<FansFields> & { ol_status?: string }) => Partial<FansFields>,
): { list: List<Fans>; paging: Partial<FollowPaging> } | null {
  const { body, data } = readAnswer(action);
  if (!data) return null;
  const users = readRows(data.datas) ?? [];
  const list = append(
    isNextPage(body.skip) ? held : List<Fans>(),
    users.map((user) => Fans({ ...user, ...computed(user) })),
  );
  if (users.length === 0) return { list, paging: { noMoreData: true } };
  const { skip = null, limit = null, total } = data;
  return { list, paging: { skip, limit, noMoreData: isLastPage(total, list.size, users) } };
}

/** Sets the follow button of every row of this user. */
export const toggleFollowed = (list: List<Fans>, { payload }: StoreAction): List<Fans> =>
  changeAt(list, positionsByUser(list, payload?.followId), takeFollow(payload));
