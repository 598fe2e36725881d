import type { AppThunk, RootState } from '@/core/store/types';
import {
  clearRemindSelectedUser,
  updateMomentRemindedList,
} from '@/features/square/state/squareRemindActions';

/** Makes exactly these users the mentioned ones, whatever an earlier post has left chosen. */
export const startMentions =
  (users?: unknown): AppThunk =>
  (dispatch) => {
    dispatch(clearRemindSelectedUser());
    dispatch(updateMomentRemindedList(Array.isArray(users) ? users : []));
  };

export const mentionsOf = ({ squareRemind }: RootState) => squareRemind.selectedRemindUserList;

export const mentionedIds = (state: RootState) =>
  mentionsOf(state)
    .map(({ id }) => id)
    .join(',');
