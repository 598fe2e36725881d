import { watchSignIn } from '@/core/store/signIn';
import type { AppDispatch, AppThunk } from '@/core/store/types';
import type { AnyRequest, OnAnyResponse } from './apiTypes';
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
    dispatch(callAnyApi(answeredWhile(watchSignIn(getState), options, dispatch)));
  };

/** `askForUser` and `callOnce` together. */
export const askOnceForUser =
  (target: string, options: CallApiOptions): AppThunk<boolean> =>
  (dispatch, getState) =>
    dispatch(callAnyOnce(target, answeredWhile(watchSignIn(getState), options, dispatch)));

/** The request without its `success` for an answer that nobody wants any more. */
export const answeredWhile = (
  isWanted: () => boolean,
  options: AnyRequest,
  dispatch: AppDispatch,
): AnyRequest & { success: OnAnyResponse } => ({
  written: options,
  ...options,
  success: (response, isInFront) => {
    if (isWanted()) handTo(dispatch, options, options.success, 'response', response, isInFront);
  },
});
