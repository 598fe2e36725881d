/*
 * Holds a slice that two actions reset to fixed objects, whatever it held before. Repeating an
 * action returns the same object, so the store sees no change.
 */
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';

export interface RecreationState {
  readonly code: number;
  readonly data: unknown;
  readonly isRefreshing: boolean;
  readonly isNoMore: boolean;
  readonly filterFlag: number;
  readonly types: string;
}

const start: RecreationState = {
  code: 0,
  data: null,
  isRefreshing: false,
  isNoMore: false,
  filterFlag: 0,
  types: '',
};
/**
 * Differs from `start` in `types` alone.
 */
const cleared: RecreationState = { ...start, types: legacyActionTypes.RECREATION_DATA_FILTER };

/** No screen reads this slice. */
export const recreationReducer = createReducer<RecreationState>(start, {
  [legacyActionTypes.CLEAR_FRIEND_DATA]: () => cleared,
  [actionType.USER_LOGOUT]: () => start,
});
