/*
 * Holds the gift groups, the top collectors of each gift and the position of the gift slider.
 * Group rankings arrive one group at a time and are merged into one map by gift type, so going
 * back to a group finds its entries still there. The file also ties both paths to their bodies and
 * data, and the actions to those paths.
 */
import { Map as ImmutableMap, List, Record, type RecordOf } from 'immutable';
import { newActionTypes } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';

declare global {
  interface Endpoints {
    [apiPaths.API_GIFT_GROUP_LIST]: { body: { rtime: number }; data: GiftGroup[] | null };
    [apiPaths.API_GIFT_GROUP_RANK]: { body: { rtime: number; group: string }; data: GiftRankEntry[] | null };
  }
  interface Actions {
    [newActionTypes.ACTION_UPDATE_GIFT_GROUPS]: Answered<typeof apiPaths.API_GIFT_GROUP_LIST>;
    [newActionTypes.ACTION_UPDATE_GIFT_GROUP_INFO]: Answered<typeof apiPaths.API_GIFT_GROUP_RANK>;
  }
}

export interface RankedGift {
  gift_type: string;
  name?: string;
}

export interface GiftGroup {
  /** such as "group_1" */
  group: string;
  name: string;
  gifts?: readonly RankedGift[];
}

export interface GiftRankEntry {
  /** the gift's type */
  _id: string;
  image?: string;
  /** who collected most of it, the first one first */
  users?: ReadonlyArray<{ image?: string; name?: string }>;
}

export interface RankFields {
  giftGroups: List<GiftGroup>;
  /** by gift type, for the groups looked at so far */
  rankGiftInfo: ImmutableMap<string, GiftRankEntry>;
  giftSliderActiveIndex: number;
}

const RankState = Record<RankFields>(
  { giftGroups: List(), rankGiftInfo: ImmutableMap(), giftSliderActiveIndex: 0 },
  'RankState',
);

/** Who collected most of each gift: the same for everybody, so it outlasts the sign-out. */
export const rankReducer = createReducer<RecordOf<RankFields>>(RankState(), {
  [newActionTypes.ACTION_UPDATE_GIFT_GROUPS]: (state, action) => {
    const groups = readRows(readAnswer(action).data);
    // An answer without rows keeps the groups already held.
    return groups ? state.set('giftGroups', List(groups)) : state;
  },
  [newActionTypes.ACTION_UPDATE_GIFT_GROUP_INFO]: (state, action) => {
    const entries = readRows(readAnswer(action).data) ?? [];
    // Merging replaces the whole entry of a gift that comes again and keeps the others. Without
    // rows nothing is merged, and the state remains the same object.
    return state.update('rankGiftInfo', (held) =>
      held.merge(entries.map((entry): [string, GiftRankEntry] => [entry._id, entry])),
    );
  },
  [newActionTypes.ACTION_UPDATE_GIFT_SLIDER_ACTIVE_INDEX]: (state, { payload }) =>
    payload ? state.set('giftSliderActiveIndex', payload.index || 0) : state,
});
