import { actionType, legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import type { SqliteDatabase } from '@/core/platform/sqlite';
import { actionCreator } from '@/core/store/actionCreator';
import type { AppThunk, PayloadOf } from '@/core/store/types';
import { firstFriends, orderedFriends, orderFriends } from '../database/friendWindow';
import { friendChanges } from '../database/localChanges';
import { friends } from '../database/tables';
import { sendRemarksToHost } from '../remarks';
import type { FriendRow, ListPage } from '../types';

declare global {
  interface Actions {
    [legacyActionTypes.FRIEND_DATA]: FriendWindow;
    [legacyActionTypes.FRIEND_MORE_DATA]: FriendWindow;
    [legacyActionTypes.SYNCHRONIZATION_FRIEND_DATA]: FriendWindow;
    [legacyActionTypes.CLEAR_FRIEND_DATA]: {};
    [legacyActionTypes.IS_REFRESHING_FRIEND]: { refreshing: boolean };
    [legacyActionTypes.ACTION_UPDATE_REMARK]: { payload: { id: string; remark: string } };
    [legacyActionTypes.ACTION_UPDATE_INTOP]: { payload: { id: string; inTop: number } };
    [legacyActionTypes.ACTION_UPDATE_REMARK_LIST]: { payload: { readonly [friendId: string]: string } };
    [legacyActionTypes.ACTION_UPDATE_INTOP_LIST]: { payload: { readonly [friendId: string]: number } };
    [legacyActionTypes.ACTION_REMARK_REMOVE]: { payload: readonly string[] };
    [legacyActionTypes.ACTION_INTOP_REMOVE]: { payload: readonly string[] };
    [legacyActionTypes.ACTION_UPDATE_SYNFRIENDCOUNT]: {};
    [newActionTypes.RESET_SYN_FRIEND_COUNT]: {};
    [newActionTypes.IS_SYNCING_FRIENDS]: { payload: { syncing: boolean } };
    [newActionTypes.SET_FRIEND_API_UPDATE_TIME]: { payload: { data?: number } };
    [actionType.SEARCH_LOCAL_FRIENDS]: {
      payload: { page?: number; limit?: number; list?: readonly FriendRow[] };
    };
    [actionType.GET_LOCAL_FRIENDS]: { payload: { page?: number; limit?: number } };
  }
}

/** The friends on display. */
interface FriendWindow {
  code?: number;
  message?: string;
  data: ListPage<FriendRow>;
}

export type FriendListType =
  typeof legacyActionTypes.FRIEND_DATA | typeof legacyActionTypes.SYNCHRONIZATION_FRIEND_DATA;

const PAGE = 10;

/** Which part of the list to show, where it has so many pages: `rows` pages of it, as page `page`. */
type Choice = (totalPage: number) => { rows: number; page: number };

const firstPage: Choice = () => ({ rows: 1, page: 1 });

/** The window on the list, or nothing while no user is signed in. */
function windowOf(countFriends: () => number | undefined, choose: Choice): ListPage<FriendRow> | undefined {
  try {
    const total = countFriends();
    if (total === undefined) return undefined;
    const total_page = Math.ceil(total / PAGE);
    const { rows, page } = choose(total_page);
    return { list: firstFriends(rows * PAGE), page, total_page };
  } catch {
    return undefined;
  }
}

/** Puts the friends in order anew and shows a part of them. */
function publish(type: FriendListType, message: string, choose: Choice): AppThunk {
  return (dispatch) => {
    const data = windowOf(orderFriends, choose);
    if (data) dispatch({ type, code: 1000, message, data });
  };
}

/** The database of the last sign-in; closed after a sign-out. */
let bound: SqliteDatabase | undefined;

/** Binds the friend list to the database of the user who signs in, and shows its first page. */
export function initFriendRealm(database: SqliteDatabase): AppThunk {
  return (dispatch) => {
    bound = database;
    dispatch(publish(legacyActionTypes.FRIEND_DATA, 'ok', firstPage));
  };
}

/** Shows the list up to the end of a page; without a page, all of it. */
export const insertData = (page?: number): AppThunk =>
  publish(legacyActionTypes.FRIEND_DATA, 'ok', (totalPage) => ({
    rows: Math.min(page ?? totalPage, totalPage) || 1,
    page: page || 1,
  }));

/** Page 1 puts the friends in order anew; later pages go on in that order, whatever has changed since. */
export function getFriendList(page: number): AppThunk {
  return (dispatch) => {
    const data =
      page === 1 ? windowOf(orderFriends, firstPage) : windowOf(orderedFriends, () => ({ rows: page, page }));
    dispatch({
      type: legacyActionTypes.FRIEND_MORE_DATA,
      data: data ?? { list: [], page: 1, total_page: 1 },
    });
  };
}

/** After a change of who is online. */
export const updateGameStatus = (): AppThunk => publish(legacyActionTypes.FRIEND_DATA, 'success', firstPage);

/** After a complete download. */
export const synchronizationFriendList = (): AppThunk =>
  publish(legacyActionTypes.SYNCHRONIZATION_FRIEND_DATA, 'success', firstPage);

export const deleteFriendData = (id: string, page: number): AppThunk =>
  id ? deleteAllFriendData([id], page) : () => {};

/** Deletes friends and shows the list up to the same page, or up to the last one that is left. */
export function deleteAllFriendData(ids: readonly string[], page: number): AppThunk {
  return (dispatch) => {
    const database = bound;
    if (!database || database.isClosed) return;
    try {
      database.transaction(() => {
        for (const id of ids) {
          friends.delete(database, id);
          friendChanges.noteDeletion(id);
        }
      });
    } catch {
      // the list shows who is left
    }
    dispatch(
      publish(legacyActionTypes.FRIEND_DATA, 'ok', (totalPage) => {
        const last = Math.min(page, totalPage) || 1;
        return { rows: last, page: last };
      }),
    );
  };
}

export function clearFriendList(): AppThunk {
  return (dispatch) => {
    dispatch({ type: legacyActionTypes.CLEAR_FRIEND_DATA });
  };
}

export function isRefreshFriend(refreshing = true): AppThunk {
  return (dispatch) => {
    dispatch({ type: legacyActionTypes.IS_REFRESHING_FRIEND, refreshing });
  };
}

export const updateUserRemark = (payload: PayloadOf<typeof legacyActionTypes.ACTION_UPDATE_REMARK>) =>
  actionCreator({ type: legacyActionTypes.ACTION_UPDATE_REMARK, payload });

export const updateUserInTop = (payload: PayloadOf<typeof legacyActionTypes.ACTION_UPDATE_INTOP>) =>
  actionCreator({ type: legacyActionTypes.ACTION_UPDATE_INTOP, payload });

export const updateUserRemarkList = (
  payload: PayloadOf<typeof legacyActionTypes.ACTION_UPDATE_REMARK_LIST>,
) => actionCreator({ type: legacyActionTypes.ACTION_UPDATE_REMARK_LIST, payload });

export const updateUserInTopList = (payload: PayloadOf<typeof legacyActionTypes.ACTION_UPDATE_INTOP_LIST>) =>
  actionCreator({ type: legacyActionTypes.ACTION_UPDATE_INTOP_LIST, payload });

export function removeRemarks(ids: readonly string[]): AppThunk {
  return (dispatch, getState) => {
    dispatch({ type: legacyActionTypes.ACTION_REMARK_REMOVE, payload: ids });
    sendRemarksToHost(getState().friendReducer.remarks);
  };
}

export const removeInTops = (ids: readonly string[]) =>
  actionCreator({ type: legacyActionTypes.ACTION_INTOP_REMOVE, payload: ids });

/** One more complete friend download since the sign-in. */
export const updateSynFriendCount = () =>
  actionCreator({ type: legacyActionTypes.ACTION_UPDATE_SYNFRIENDCOUNT });

export const resetSynFriendCount = () => actionCreator({ type: newActionTypes.RESET_SYN_FRIEND_COUNT });

export const setIsSyncingFriends = (syncing = false) =>
  actionCreator({ type: newActionTypes.IS_SYNCING_FRIENDS, payload: { syncing } });

/** `data` is a time in milliseconds. */
export const setFriendApiUpdateTime = (
  payload: PayloadOf<typeof newActionTypes.SET_FRIEND_API_UPDATE_TIME> = {},
) => actionCreator({ type: newActionTypes.SET_FRIEND_API_UPDATE_TIME, payload });

export const searchLocalFriends = (payload: PayloadOf<typeof actionType.SEARCH_LOCAL_FRIENDS>) =>
  actionCreator({ type: actionType.SEARCH_LOCAL_FRIENDS, payload });

export const getLocalFriends = (payload: PayloadOf<typeof actionType.GET_LOCAL_FRIENDS>) =>
  actionCreator({ type: actionType.GET_LOCAL_FRIENDS, payload });
