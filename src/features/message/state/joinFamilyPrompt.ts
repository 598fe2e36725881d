import { storageKeys } from '@/constants/storageKeys';
import { DB } from '@/core/storage';
import { watchSignIn } from '@/core/store/signIn';
import { updateCloseUserJoinFamily } from '@/core/store/state/configActions';
import type { AppThunk, RootState } from '@/core/store/types';
import { userIdOf } from '@/socialData/state/selectors';

const keyOf = (state: RootState) => `${storageKeys.PROMPT_USER_JOIN_FAMILY}_${userIdOf(state)}`;

/** The store's flag outlasts a sign-out, so it is set either way. */
export const restoreJoinFamilyPrompt = (): AppThunk => async (dispatch, getState) => {
  const isSameUser = watchSignIn(getState);
  const stored = await DB.get<{ close?: boolean }>(keyOf(getState())).catch(() => null);
  if (isSameUser()) dispatch(updateCloseUserJoinFamily(Boolean(stored?.close)));
};

/** For good, for this user on this device. */
export const closeJoinFamilyPrompt = (): AppThunk => (dispatch, getState) => {
  DB.put(keyOf(getState()), { close: true }).catch(() => {});
  dispatch(updateCloseUserJoinFamily(true));
};
