import { userIdOf } from '@/socialdata/state/selectors';
import { getUserInfo } from '@/socialdata/state/userActions';
import type { AppThunk } from '@/store/types';

/** Asks for the record of the signed-in user again, when there is one. */
export const refreshUser = (): AppThunk => (dispatch, getState) => {
  const id = userIdOf(getState());
  if (id) dispatch(getUserInfo(id));
};
