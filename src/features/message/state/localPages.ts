/*
 * Reads the shown pages of conversations and friends from the store, and asks for the next page of
 * either. The page number lives in the store beside the rows.
 */
import { legacyActionTypes } from '@/constants/actionTypes';
import type { AppThunk, RootState } from '@/core/store/types';
import { getChatMessageForPage } from '@/socialData/conversationStore';
import { getFriendList } from '@/socialData/state/friendActions';
import type { ConversationRow, FriendRow } from '@/socialData/types';

/**
 * One shared array, so that the selectors return the same reference while there is no data.
 */
const none: readonly never[] = [];

export const shownChats = (state: RootState): readonly ConversationRow[] =>
  state.chatReducer.data?.list ?? none;

export const shownFriends = (state: RootState): readonly FriendRow[] =>
  state.friendReducer.data?.list ?? none;

export const showFirstChats = (page = 1): AppThunk =>
  getChatMessageForPage(page, legacyActionTypes.REFRESH_CHAT_DATA);

export const showMoreChats = (): AppThunk => (dispatch, getState) => {
  const { data } = getState().chatReducer;
  // Before a first page there is nothing to continue. After page 2, page 3 is asked for.
  if (data) dispatch(getChatMessageForPage(data.page + 1, legacyActionTypes.GET_MORE_CHAT_DATA));
};

export const showMoreFriends = (): AppThunk => (dispatch, getState) => {
  const { data } = getState().friendReducer;
  if (data) dispatch(getFriendList(data.page + 1));
};
