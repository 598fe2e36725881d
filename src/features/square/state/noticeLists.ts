/*
 * Declares the endpoint for notices and turns one of its answers into a list with its paging.
 * Nothing is stored here: the caller passes in the list it holds and puts the result into its own
 * state.
 */
import { List } from 'immutable';
import type { apiPaths } from '@/constants/apiPaths';
import { isLastPage, readAnswer, readRows } from '@/core/store/answers';
import { append } from '@/core/store/listIndex';
import type { Answered } from '@/core/store/types';
import type { PageAsked, PageCounts } from './countedPages';
import { SquareNotice, type SquareNoticeFields } from './records';

declare global {
  interface Endpoints {
    [apiPaths.API_FEED_NOTI_LIST]: {
      body: PageAsked & { noti_type: number };
      data: (PageCounts & { datas?: Partial<SquareNoticeFields>[]; userId?: string }) | null;
    };
  }
}

export type NoticesArrived = Answered<typeof apiPaths.API_FEED_NOTI_LIST>;

export interface NoticePaging {
  skip: number | null;
  limit: number | null;
  total: number | null;
  /** whose notices they are */
  userId: string | null;
  noMoreData: boolean;
}

export const noPaging: NoticePaging = {
  skip: null,
  limit: null,
  total: null,
  userId: null,
  noMoreData: false,
};

/** Puts an answer's notices after those held, or in their place for a first page. Null without a list. */
export function takeNotices(
  held: List<SquareNotice>,
  action: NoticesArrived,
  build: (notice: Partial<SquareNoticeFields>) => SquareNotice = (notice) => SquareNotice(notice),
): { list: List<SquareNotice>; paging: NoticePaging; isEmptyPage: boolean } | null {
  const { body, data } = readAnswer(action);
  const rows = readRows(data?.datas);
  if (!data || !rows) return null;
  // Number turns a missing skip into NaN, which is not above 0, so undefined, null and 0 each
  // start a new list. With a skip of 20 the rows go after those held.
  const list = append(Number(body.skip) > 0 ? held : List<SquareNotice>(), rows.map(build));
  // Fields that the answer leaves out become null, so the paging is complete and no value of an
  // earlier page survives a merge.
  const { skip = null, limit = null, total = null, userId = null } = data;
  const noMoreData = isLastPage(total, list.size, rows);
  // isEmptyPage is about this answer alone: it is true for an empty second page although the list
  // still holds the first.
  return { list, paging: { skip, limit, total, userId, noMoreData }, isEmptyPage: rows.length === 0 };
}
