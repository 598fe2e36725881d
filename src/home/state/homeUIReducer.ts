import { List, Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { readRows } from '@/store/answers';
import { createReducer } from '@/store/createReducer';
import { builtInLayout, type HomeLine } from './builtInLayout';

export interface HomeUIFields {
  UIList: List<HomeLine>;
  /** Kept as the server sends it; no screen shows it. */
  coupleDRankList: List<object>;
}

const HomeUIState = Record<HomeUIFields>({ UIList: builtInLayout, coupleDRankList: List() }, 'HomeUIState');

/** The layout of the classic home. An answer without one leaves the last, for tourists too. */
export const homeUIReducer = createReducer<RecordOf<HomeUIFields>>(HomeUIState(), {
  [actionType.GET_HOME_UI_DATA]: (state, { response }) => {
    const lines = readRows(response?.data?.details);
    return lines?.length ? state.set('UIList', List(lines)) : state;
  },
  [newActionTypes.UPDATE_COUPLE_INFO_RANK_LIST_D]: (state, { response }) => {
    const couples = readRows(response?.data?.datas);
    return couples?.length ? state.set('coupleDRankList', List(couples)) : state;
  },
});
