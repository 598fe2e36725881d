import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { AtUser, Users } from './squareRemindReducer';

declare global {
  interface Actions {
    [actionType.UPDATE_SQUARE_FRIEND_LIST]: { payload: { params?: Users } };
    [actionType.UPDATE_SEARCH_REMIND_FRIEND_LIST]: { payload: { params?: Users } };
    [actionType.CLEAR_SEARCH_REMIND_FRIEND_LIST]: {};
    [actionType.UPDATE_SQUARE_REMIND_USER_SELECTED_LIST]: { payload: Row };
    [actionType.UPDATE_SQUARE_REMIND_USER_SELECTED_LIST_FROMSEARCH]: { payload: { item: AtUser } };
    [actionType.REMOVE_SQUARE_REMIND_SELECTED_USER]: { payload: { item: AtUser } };
    [actionType.INIT_SQUARE_REMIND_USER_SELECTED_LIST]: { payload: { params?: Users } };
    [actionType.UPDATE_MOMENT_REMIND_LIST]: { payload: { params?: Users } };
    [actionType.CLEAR_SQUARE_REMIND_SELECTED_USER]: {};
  }
}

type Row = { item?: AtUser; index: number };

/** The user's friends, for the picker of mentions. */
export const updateRemindFriendList = (params?: Users) =>
  actionCreator({ type: actionType.UPDATE_SQUARE_FRIEND_LIST, payload: { params } });

export const updateSearchRemindFriendList = (params?: Users) =>
  actionCreator({ type: actionType.UPDATE_SEARCH_REMIND_FRIEND_LIST, payload: { params } });

export const clearSearchRemindFriendList = () =>
  actionCreator({ type: actionType.CLEAR_SEARCH_REMIND_FRIEND_LIST });

/** A tap on the friend at `index`. */
export const updateRemindSelectedStatus = (payload: Row) =>
  actionCreator({ type: actionType.UPDATE_SQUARE_REMIND_USER_SELECTED_LIST, payload });

export const updateRemindSelectedStatusFromSearch = (payload: { item: AtUser }) =>
  actionCreator({ type: actionType.UPDATE_SQUARE_REMIND_USER_SELECTED_LIST_FROMSEARCH, payload });

export const removeRemindSelectedUser = (payload: { item: AtUser }) =>
  actionCreator({ type: actionType.REMOVE_SQUARE_REMIND_SELECTED_USER, payload });

/** Chooses the users whom a post mentions; a post without mentions leaves the choice as it is. */
export const initRemindSelectedList = (params?: Users) =>
  actionCreator({ type: actionType.INIT_SQUARE_REMIND_USER_SELECTED_LIST, payload: { params } });

/** `initRemindSelectedList`, but an empty list empties the choice: for a composer that opens for a new post. */
export const updateMomentRemindedList = (params?: Users) =>
  actionCreator({ type: actionType.UPDATE_MOMENT_REMIND_LIST, payload: { params } });

/** Has no effect while the friends are not loaded; `updateMomentRemindedList([])` always has. */
export const clearRemindSelectedUser = () =>
  actionCreator({ type: actionType.CLEAR_SQUARE_REMIND_SELECTED_USER });
