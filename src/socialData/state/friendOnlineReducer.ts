import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';

declare global {
  interface Actions {
    [legacyActionTypes.ONLINE_FRIEND_LIST]: OnlinePage;
    [legacyActionTypes.REFRESH_ONLINE_FRIEND_LIST]: OnlinePage;
    [legacyActionTypes.FETCH_MORE_ONLINE_FRIEND_LIST]: OnlinePage;
    [legacyActionTypes.ONLINE_FRIEND_LIST_ERROR]: Omit<OnlinePage, 'data'>;
  }
}

type OnlinePage = Pick<FriendOnlineFields, 'code' | 'message' | 'data'>;

export interface FriendOnlineFields {
  code: number;
  message: string;
  data: { page: number; total_page: number; [field: string]: unknown } | null;
  isRefreshing: boolean;
  isNoMore: boolean;
  updateTime: number | null;
}

const FriendOnlineState = Record<FriendOnlineFields>(
  { code: 0, message: '', data: null, isRefreshing: false, isNoMore: false, updateTime: null },
  'FriendOnlineState',
);

/** Pages of online friends. Nothing in the app fills it today. */
export const friendOnlineReducer = createReducer<RecordOf<FriendOnlineFields>>(FriendOnlineState(), {
  [legacyActionTypes.ONLINE_FRIEND_LIST]: (state, { code, message, data }) =>
    state.merge({ code, message, data }),
  [legacyActionTypes.REFRESH_ONLINE_FRIEND_LIST]: (state, { code, message, data }) =>
    state.merge({ code, message, data, isRefreshing: false, isNoMore: false }),
  [legacyActionTypes.FETCH_MORE_ONLINE_FRIEND_LIST]: (state, { code, message, data }) =>
    state.merge({ code, message, data, isNoMore: data?.total_page === data?.page }),
  [legacyActionTypes.ONLINE_FRIEND_LIST_ERROR]: (state, { code, message }) => state.merge({ code, message }),
  [actionType.USER_LOGOUT]: () => FriendOnlineState(),
});
