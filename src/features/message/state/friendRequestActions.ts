import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { ActionOf, PayloadOf } from '@/core/store/types';

declare global {
  interface Actions {
    [actionType.ACCEPT_FRIEND_REQUEST]: { payload: { id: string } };
    [actionType.ACCEPT_FRIEND_LIST_REQUEST]: { payload: { ids: readonly string[] } };
    [actionType.REFUSE_FRIEND_REQUEST]: { payload: { id: string } };
    [actionType.REFUSE_FRIENDS_REQUEST]: { payload: { ids: readonly string[] } };
    [actionType.RESET_FRIEND_REQUEST]: {};
    [actionType.OPEN_CHECKBOX_CONFIG]: { payload: { openCheck: boolean } };
    [actionType.UPDATE_FRIEND_REQUEST_SERVER_TIME]: { payload: { serverTime: number; resetCount?: boolean } };
  }
}

type RequestPage = ActionOf<typeof actionType.UPDATE_FRIEND_REQUEST>;

/** Keeps a page of requests that a screen asked for itself. Page 0 replaces the list. */
export const getFriendRequest = (payload: RequestPage['payload'], response: RequestPage['response']) => ({
  type: actionType.UPDATE_FRIEND_REQUEST,
  payload,
  response,
});

export const acceptFriendRequest = (payload: PayloadOf<typeof actionType.ACCEPT_FRIEND_REQUEST>) =>
  actionCreator({ type: actionType.ACCEPT_FRIEND_REQUEST, payload });

export const acceptFriendListRequest = (payload: PayloadOf<typeof actionType.ACCEPT_FRIEND_LIST_REQUEST>) =>
  actionCreator({ type: actionType.ACCEPT_FRIEND_LIST_REQUEST, payload });

export const refuseFriendRequest = (payload: PayloadOf<typeof actionType.REFUSE_FRIEND_REQUEST>) =>
  actionCreator({ type: actionType.REFUSE_FRIEND_REQUEST, payload });

export const refuseFriendListRequest = (payload: PayloadOf<typeof actionType.REFUSE_FRIENDS_REQUEST>) =>
  actionCreator({ type: actionType.REFUSE_FRIENDS_REQUEST, payload });

/** The server's time mark and the count of new requests stay. */
export const resetFriendRequest = () => actionCreator({ type: actionType.RESET_FRIEND_REQUEST });

/** Whether several requests can be ticked at once. */
export const openCheck = (payload: PayloadOf<typeof actionType.OPEN_CHECKBOX_CONFIG>) =>
  actionCreator({ type: actionType.OPEN_CHECKBOX_CONFIG, payload });

/** Requests after this time, in milliseconds, count as new. With `resetCount` the user has seen those so far. */
export const updateriendRequestServerTime = (
  payload: PayloadOf<typeof actionType.UPDATE_FRIEND_REQUEST_SERVER_TIME>,
) => actionCreator({ type: actionType.UPDATE_FRIEND_REQUEST_SERVER_TIME, payload });
