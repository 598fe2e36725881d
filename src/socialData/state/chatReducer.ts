/*
 * Holds the window of conversations on display together with the unread total and the loading
 * flags. Handlers that receive a window replace the list, the total and the end-of-list flag in
 * one step, so the three always describe the same moment. Some of them also end the refreshing
 * state.
 */
import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import type { ConversationWindow } from '../conversationWindow';
import { reachesEnd } from '../listPage';
import type { ConversationRow, ListPage } from '../types';

export interface ChatFields {
  /** The conversations on display; none before the device's list was read. */
  data: ListPage<ConversationRow> | null;
  /** Unread messages of all conversations that are not muted, shown or not. */
  messageNumber: number;
  isRefreshing: boolean;
  isNoMore: boolean;
  /** The server's whole list is still to be downloaded since the sign-in. */
  needGetFromServer: boolean;
}

const ChatState = Record<ChatFields>(
  { data: null, messageNumber: 0, isRefreshing: false, isNoMore: false, needGetFromServer: true },
  'ChatState',
);

export type ChatState = RecordOf<ChatFields>;

/**
 * The total comes from the window's own count and is not summed from the rows, since unread
 * messages may lie outside the shown page.
 */
const show = (state: ChatState, { data, count }: ConversationWindow) =>
  state.merge({ data, messageNumber: count, isNoMore: reachesEnd(data) });

const showRefreshed = (state: ChatState, window: ConversationWindow) =>
  show(state, window).set('isRefreshing', false);

export const chatReducer = createReducer<ChatState>(ChatState(), {
  [legacyActionTypes.GET_CHAT_DATA]: show,
  [legacyActionTypes.DELETE_CHAT_DATA]: show,
  [legacyActionTypes.READ_CHAT_DATA]: show,
  [legacyActionTypes.UPDATE_CHAT_DATA]: showRefreshed,
  [legacyActionTypes.GET_MORE_CHAT_DATA]: showRefreshed,
  [legacyActionTypes.REFRESH_CHAT_DATA]: showRefreshed,
  // Only the list and the total go; needGetFromServer keeps its value.
  [legacyActionTypes.REMOVE_CHAT_DATA]: (state) => state.merge({ data: null, messageNumber: 0 }),
  // An action without data counts as false.
  [legacyActionTypes.NEED_GET_FROM_SERVER]: (state, { data }) => state.set('needGetFromServer', !!data),
  [newActionTypes.UPDATE_CHAT_REFRESHING_STATUS]: (state, { payload }) =>
    state.set('isRefreshing', payload?.isRefreshing ?? false),
  // This also sets needGetFromServer back to true, so the next sign-in counts as not yet
  // downloaded.
  [actionType.USER_LOGOUT]: () => ChatState(),
});
