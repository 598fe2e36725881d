// @ts-nocheck: its actions and answers have no types yet

import { List } from 'immutable';
import { isLastPage, readAnswer, readRows } from '@/core/store/answers';
import { append } from '@/core/store/listIndex';
import type { StoreAction } from '@/core/store/types';
import { SquareNotice, type SquareNoticeFields } from './records';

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
  action: StoreAction,
  build: (notice: Partial<SquareNoticeFields>) => SquareNotice = (notice) => SquareNotice(notice),
): { list: List<SquareNotice>; paging: NoticePaging; isEmptyPage: boolean } | null {
  const { body, data } = readAnswer(action);
  const rows = readRows(data?.datas);
  if (!rows) return null;
  const list = append(body.skip > 0 ? held : List<SquareNotice>(), rows.map(build));
  const { skip = null, limit = null, total = null, userId = null } = data;
  const noMoreData = isLastPage(total, list.size, rows);
  return { list, paging: { skip, limit, total, userId, noMoreData }, isEmptyPage: rows.length === 0 };
}
