import { watchSignIn } from '@/store/signIn';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { type CallApiOptions, callApi } from './callApi';
import { callOnce } from './callOnce';

/**
 * No request's answer outlives a sign-out. This one's `success` is also dropped when a user has been set without
 * one, as when a tourist signs in.
 */
export const askForUser =
  <Data>(options: CallApiOptions<Data>): AppThunk =>
  (dispatch, getState) => {
    dispatch(callApi(forThisUser(options, dispatch, getState)));
  };

/** `askForUser` and `callOnce` together. */
export const askOnceForUser =
  <Data>(target: string, options: CallApiOptions<Data>): AppThunk<boolean> =>
  (dispatch, getState) =>
    dispatch(callOnce(target, forThisUser(options, dispatch, getState)));

function forThisUser<Data>(
  options: CallApiOptions<Data>,
  dispatch: AppDispatch,
  getState: () => RootState,
): CallApiOptions<Data> {
  const isSameUser = watchSignIn(getState);
  const { success } = options;
  return {
    ...options,
    success: (response) => {
      if (!isSameUser()) return;
      if (typeof success === 'string') dispatch({ type: success, payload: options, response });
      else success(response);
    },
  };
}
