import type { AppThunk } from '@/core/store/types';
import { realmUpdateInTopList, realmUpdateRemarksList } from '../localDatabase';
import { updateUserInTopList, updateUserRemarkList } from './friendActions';

/** Shows who is pinned, and the user's own names for friends, as the device holds them now. */
export const showFriendMarks = (): AppThunk => (dispatch) => {
  realmUpdateInTopList((inTops) => dispatch(updateUserInTopList(inTops)));
  realmUpdateRemarksList((remarks) => dispatch(updateUserRemarkList(remarks)));
};
