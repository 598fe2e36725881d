import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { readRows } from '@/store/answers';
import { createReducer } from '@/store/createReducer';

export interface CustomMessageFields {
  /** The rows that the server configures for the conversation list, as it sends them. Nothing reads their fields. */
  customMessageList: List<object>;
}

const CustomMessageState = Record<CustomMessageFields>({ customMessageList: List() }, 'CustomMessageState');

export const customMessageReducer = createReducer<RecordOf<CustomMessageFields>>(CustomMessageState(), {
  [actionType.GET_MESSAGE_UI_DATA]: (state, { response }) =>
    response?.data ? state.set('customMessageList', List(readRows(response.data.details) ?? [])) : state,
});
