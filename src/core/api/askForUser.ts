import { watchSignIn } from '@/core/store/signIn';
import type { AppDispatch, AppThunk, RootState } from '@/core/store/types';
import type { AnyRequest } from './apiTypes';
import { type CallApiOptions, callAnyApi } from './callApi';
import { callAnyOnce } from './callOnce';
import { handTo } from './handTo';

/**
 * No request's answer outlives a sign-out. This one's `success` is also dropped when a user has been set without
 * one, as when a tourist signs in.
 */
export const askForUser =
  (options: CallApiOptions): AppThunk =>
  (dispatch, getState) => {
    dispatch(callAnyApi(forThisUser(options, dispatch, getState)));
  };

/** `askForUser` and `callOnce` together. */
export const askOnceForUser =
  (target: string, options: CallApiOptions): AppThunk<boolean> =>
  (dispatch, getState) =>
    dispatch(callAnyOnce(target, forThisUser(options, dispatch, getState)));

function forThisUser(options: AnyRequest, dispatch: AppDispatch, getState: () => RootState): AnyRequest {
  const isSameUser = watchSignIn(getState);
  return {
    ...options,
    success: (response, isInFront) => {
      if (isSameUser()) handTo(dispatch, options, options.success, 'response', response, isInFront);
    },
  };
}
