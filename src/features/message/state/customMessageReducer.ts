/*
 * Keeps the rows configured for the conversation list. An answer with data replaces them as a
 * whole.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_CONFIG_CHAT_LIST]: { data: { details?: object[] } | null };
  }
  interface Actions {
    [actionType.GET_MESSAGE_UI_DATA]: Answered<typeof apiPaths.API_GET_CONFIG_CHAT_LIST>;
  }
}

export interface CustomMessageFields {
  /** The rows that the server configures for the conversation list, as it sends them. Nothing reads their fields. */
  customMessageList: List<object>;
}

const CustomMessageState = Record<CustomMessageFields>({ customMessageList: List() }, 'CustomMessageState');

export const customMessageReducer = createReducer<RecordOf<CustomMessageFields>>(CustomMessageState(), {
  // Without `data` the old state is returned unchanged, so the rows stay. Data whose `details`
  // give no rows empties the list: `{}` leads to an empty `List`, not to the former rows.
  [actionType.GET_MESSAGE_UI_DATA]: (state, { response }) =>
    response?.data ? state.set('customMessageList', List(readRows(response.data.details) ?? [])) : state,
});
