import { type List, Record, type RecordOf } from 'immutable';
import type { RecommendUser } from './people';
import type { Subject } from './subjects';

declare global {
  interface Endpoints {
    '/feed/list/recommend_list': { body: Todo; data: Todo; others: Todo };
  }
}

export interface SquareTabFields {
  title: string;
  /** The tab's list, cursor and sort type are stored under names that begin with it. */
  type: string;
  /** path of the tab's list */
  api: string;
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
    api: '/feed/list/recommend_list',
    cellType: 'default',
    showToTourist: false,
    showSetTop: true,
    extraParams: {},
  },
  'SquareTab',
);
export type SquareTab = RecordOf<SquareTabFields>;

export interface SquareRecommendFields {
  _id: string | null;
  title: string | null;
  recommend_user_list: unknown;
  /** 2 people, 3 topics */
  feed_data_type: number | null;
  data: List<RecommendUser> | List<Subject> | null;
}

/** A card with people or topics between the posts of the square. */
export const SquareRecommend = Record<SquareRecommendFields>(
  { _id: null, title: null, recommend_user_list: [], feed_data_type: null, data: null },
  'SquareRecommend',
);
export type SquareRecommend = RecordOf<SquareRecommendFields>;
