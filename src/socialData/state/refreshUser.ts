import type { AppThunk } from '@/core/store/types';
import { userIdOf } from './selectors';
import { getUserInfo } from './userActions';

/** Asks for the record of the signed-in user again, when there is one. */
export const refreshUser = (): AppThunk => (dispatch, getState) => {
  const id = userIdOf(getState());
  if (id) dispatch(getUserInfo(id));
};
