import { type List, Record, type RecordOf } from 'immutable';
import { apiPaths } from '@/constants/apiPaths';
import type { RecommendUser } from './people';
import type { Subject } from './subjects';

/** The built-in tabs' lists. Any other path that the server names for a tab is asked and answers like these. */
export type TabFeedPath =
  | typeof apiPaths.API_MOMENT_LIST_RECOMMEND
  | typeof apiPaths.API_MOMENT_LIST_PUBLIC
  | typeof apiPaths.API_MOMENT_LIST_FOLLOWS;

export interface SquareTabFields {
  title: string;
  /** The tab's list, cursor and sort type are stored under names that begin with it. */
  type: string;
  api: TabFeedPath;
  cellType: string;
  showToTourist: boolean;
  showSetTop: boolean;
  /** go into the request for the list */
  extraParams: { readonly [name: string]: unknown };
}

export const SquareTab = Record<SquareTabFields>(
  {
    title: '',
    type: 'recommend',
    api: apiPaths.API_MOMENT_LIST_RECOMMEND,
    cellType: 'default',
    showToTourist: false,
    showSetTop: true,
    extraParams: {},
  },
  'SquareTab',
);
export type SquareTab = RecordOf<SquareTabFields>;

export type CardEntry = RecommendUser | Subject;

export interface SquareRecommendFields {
  _id: string | null;
  title: string | null;
  recommend_user_list: unknown;
  /** 2 people, 3 topics */
  feed_data_type: number | null;
  data: List<CardEntry> | null;
}

/** A card with people or topics between the posts of the square. */
export const SquareRecommend = Record<SquareRecommendFields>(
  { _id: null, title: null, recommend_user_list: [], feed_data_type: null, data: null },
  'SquareRecommend',
);
export type SquareRecommend = RecordOf<SquareRecommendFields>;
