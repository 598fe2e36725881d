import type { List } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { AtUser, GivenUser } from './squareRemindReducer';

declare global {
  interface Actions {
    [actionType.UPDATE_SQUARE_FRIEND_LIST]: { payload: { params: Users | undefined } };
    [actionType.UPDATE_SEARCH_REMIND_FRIEND_LIST]: { payload: { params: Users | undefined } };
    [actionType.CLEAR_SEARCH_REMIND_FRIEND_LIST]: { payload: { params: unknown } };
    [actionType.UPDATE_SQUARE_REMIND_USER_SELECTED_LIST]: { payload: { item?: AtUser; index: number } };
    [actionType.UPDATE_SQUARE_REMIND_USER_SELECTED_LIST_FROMSEARCH]: { payload: { item: AtUser } };
    [actionType.REMOVE_SQUARE_REMIND_SELECTED_USER]: { payload: { item: AtUser } };
    [actionType.INIT_SQUARE_REMIND_USER_SELECTED_LIST]: { payload: { params: Users | undefined } };
    [actionType.UPDATE_MOMENT_REMIND_LIST]: { payload: { params: Users | undefined } };
    [actionType.CLEAR_SQUARE_REMIND_SELECTED_USER]: { payload: object };
  }
}

type Users = readonly GivenUser[] | List<AtUser> | null;

/** The user's friends, for the picker of mentions. */
export const updateRemindFriendList = (params?: Users) =>
  actionCreator({ type: actionType.UPDATE_SQUARE_FRIEND_LIST, payload: { params } });

export const updateSearchRemindFriendList = (params?: Users) =>
  actionCreator({ type: actionType.UPDATE_SEARCH_REMIND_FRIEND_LIST, payload: { params } });

export const clearSearchRemindFriendList = (params?: unknown) =>
  actionCreator({ type: actionType.CLEAR_SEARCH_REMIND_FRIEND_LIST, payload: { params } });

/** A tap on the friend at `index`. */
export const updateRemindSelectedStatus = (payload: { item?: AtUser; index: number }) =>
  actionCreator({ type: actionType.UPDATE_SQUARE_REMIND_USER_SELECTED_LIST, payload });

export const updateRemindSelectedStatusFromSearch = (payload: { item: AtUser }) =>
  actionCreator({ type: actionType.UPDATE_SQUARE_REMIND_USER_SELECTED_LIST_FROMSEARCH, payload });

export const removeRemindSelectedUser = (payload: { item: AtUser }) =>
  actionCreator({ type: actionType.REMOVE_SQUARE_REMIND_SELECTED_USER, payload });

/** Chooses the users whom a post mentions; a post without mentions leaves the choice as it is. */
export const initRemindSelectedList = (params?: Users) =>
  actionCreator({ type: actionType.INIT_SQUARE_REMIND_USER_SELECTED_LIST, payload: { params } });

/** The same, and an empty list empties the choice: what a composer needs when it opens for a new post. */
export const updateMomentRemindedList = (params?: Users) =>
  actionCreator({ type: actionType.UPDATE_MOMENT_REMIND_LIST, payload: { params } });

/** Has no effect while the friends are not loaded; `updateMomentRemindedList([])` always has. */
export const clearRemindSelectedUser = (payload?: object) =>
  actionCreator({ type: actionType.CLEAR_SQUARE_REMIND_SELECTED_USER, payload });
