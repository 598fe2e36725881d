import { searchFriends } from '@/socialdata/localDatabase';
import { getLocalFriends, searchLocalFriends } from '@/socialdata/state/friendActions';
import type { AppThunk } from '@/store/types';

const limit = 15;

/** While typing: one Chinese character says enough, other text takes three. */
export const isWorthSearching = (text: string): boolean => /[\u4e00-\u9fa5]/.test(text) || text.length > 2;

/** Only the latest search may show its matches. */
let searches = 0;

/** Answers how many friends match; null when another search has overtaken this one. */
export const findFriends =
  (text: string): AppThunk<Promise<number | null>> =>
  async (dispatch) => {
    searches += 1;
    const search = searches;
    const list = await searchFriends(text, ['name', 'remark', 'uid', 'sid'], true);
    if (search !== searches) return null;
    dispatch(searchLocalFriends({ page: 1, limit, list }));
    return list.length;
  };

export const clearMatches = (): AppThunk => (dispatch) => {
  searches += 1;
  dispatch(searchLocalFriends({ page: 1, limit, list: [] }));
};

export const showMoreMatches = (): AppThunk => (dispatch, getState) => {
  dispatch(getLocalFriends({ page: getState().searchLocalFriend.page + 1, limit }));
};
