import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '../createReducer';

declare global {
  interface Actions {
    [actionType.SHOW_LOADING]: { disabledTouch?: boolean };
    [actionType.HIDE_LOADING]: {};
  }
}

export interface LoadingFields {
  /** Operations that now want the loading overlay. */
  count: number;
  /** The overlay ignores taps. */
  disabledTouch: boolean;
}

const LoadingState = Record<LoadingFields>({ count: 0, disabledTouch: false }, 'LoadingState');

export const loadingReducer = createReducer<RecordOf<LoadingFields>>(LoadingState(), {
  [actionType.SHOW_LOADING]: (state, action) =>
    state.merge({
      count: state.count + 1,
      disabledTouch: action.disabledTouch === true || state.disabledTouch,
    }),
  [actionType.HIDE_LOADING]: (state) =>
    state.count > 0 ? state.merge({ count: state.count - 1, disabledTouch: false }) : state,
});
