/*
 * Holds the classic home's layout and a list of couples in one immutable record. It starts from
 * the built-in layout, so there are blocks to draw before the first answer. A usable answer
 * replaces its whole list and is never merged with the old one.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import { builtInLayout, type HomeLine } from './builtInLayout';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_HOME_UI_CONFIG]: { data: { details?: HomeLine[] } | null };
  }
  interface Actions {
    [actionType.GET_HOME_UI_DATA]: Answered<typeof apiPaths.API_GET_HOME_UI_CONFIG>;
    [newActionTypes.UPDATE_COUPLE_INFO_RANK_LIST_D]: { response?: { data?: { datas?: object[] } | null } };
  }
}

export interface HomeUIFields {
  UIList: List<HomeLine>;
  /** Kept as the server sends it; no screen shows it. */
  coupleDRankList: List<object>;
}

const HomeUIState = Record<HomeUIFields>({ UIList: builtInLayout, coupleDRankList: List() }, 'HomeUIState');

/** The layout of the classic home. An answer without one leaves the last, for tourists too. */
export const homeUIReducer = createReducer<RecordOf<HomeUIFields>>(HomeUIState(), {
  [actionType.GET_HOME_UI_DATA]: (state, { response }) => {
    // Stays undefined-proof at each step: a missing response, null data or missing details all end
    // in the unchanged state, and so does [], whose length of 0 is falsy.
    const lines = readRows(response?.data?.details);
    return lines?.length ? state.set('UIList', List(lines)) : state;
  },
  [newActionTypes.UPDATE_COUPLE_INFO_RANK_LIST_D]: (state, { response }) => {
    // Follows the same rule as the layout: an empty list can't clear couples received earlier.
    const couples = readRows(response?.data?.datas);
    return couples?.length ? state.set('coupleDRankList', List(couples)) : state;
  },
});
