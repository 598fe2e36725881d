import type { AppThunk } from '@/core/store/types';
import { searchFriends } from '@/socialData/localDatabase';
import { getLocalFriends, searchLocalFriends } from '@/socialData/state/friendActions';

const limit = 15;

/** While typing: one Chinese character says enough, other text takes three. */
export const isWorthSearching = (text: string): boolean => /[\u4e00-\u9fa5]/.test(text) || text.length > 2;

/** Only the latest search may show its matches. */
let latest = { text: '' };

/** Reads one friend more than it shows, which tells whether there are more: all 5,000 would take a fifth of a second. */
const showMatches =
  (page: number): AppThunk<Promise<number | null>> =>
  async (dispatch) => {
    const search = latest;
    const list = await searchFriends(search.text, ['name', 'remark', 'uid', 'sid'], true, page * limit + 1);
    if (search !== latest) return null;
    dispatch(searchLocalFriends({ page: 1, limit, list }));
    if (page > 1) dispatch(getLocalFriends({ page, limit }));
    return list.length;
  };

/** Answers 0 when nobody matches, and null when another search has overtaken this one. */
export const findFriends =
  (text: string): AppThunk<Promise<number | null>> =>
  (dispatch) => {
    latest = { text };
    return dispatch(showMatches(1));
  };

export const clearMatches = (): AppThunk => (dispatch) => {
  latest = { text: '' };
  dispatch(searchLocalFriends({ page: 1, limit, list: [] }));
};

/** What became of the shown friends on other screens. */
export const refreshMatches = (): AppThunk => (dispatch, getState) => {
  if (latest.text) void dispatch(showMatches(getState().searchLocalFriend.page));
};

export const showMoreMatches = (): AppThunk => (dispatch, getState) => {
  void dispatch(showMatches(getState().searchLocalFriend.page + 1));
};
