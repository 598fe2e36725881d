import { legacyActionTypes } from '@/constants/actionTypes';
import type { AppThunk, RootState } from '@/core/store/types';
import { getChatMessageForPage } from '@/socialData/conversationStore';
import { getFriendList } from '@/socialData/state/friendActions';
import type { ConversationRow, FriendRow, ListPage } from '@/socialData/types';

const none: readonly never[] = [];

export const shownChats = (state: RootState): readonly ConversationRow[] =>
  state.chatReducer.data?.list ?? none;

export const shownFriends = (state: RootState): readonly FriendRow[] =>
  state.friendReducer.data?.list ?? none;

/** The last page is asked for once more: that marks the end of the list. */
const pageAfter = ({ page, total_page }: ListPage<unknown>) => (page < total_page ? page + 1 : page);

export const showFirstChats = (page = 1): AppThunk =>
  getChatMessageForPage(page, legacyActionTypes.REFRESH_CHAT_DATA);

export const showMoreChats = (): AppThunk => (dispatch, getState) => {
  const { data } = getState().chatReducer;
  if (data) dispatch(getChatMessageForPage(pageAfter(data), legacyActionTypes.GET_MORE_CHAT_DATA));
};

export const showMoreFriends = (): AppThunk => (dispatch, getState) => {
  const { data } = getState().friendReducer;
  if (data) dispatch(getFriendList(pageAfter(data)));
};
