import { watchSignIn } from '@/store/signIn';
import type { AppThunk } from '@/store/types';
import { type CallApiOptions, callApi } from './callApi';

/** A request whose answer is dropped when the user has signed out meanwhile. */
export const askForUser =
  <Data>(options: CallApiOptions<Data>): AppThunk =>
  (dispatch, getState) => {
    const isSameUser = watchSignIn(getState);
    const { success } = options;
    dispatch(
      callApi<Data>({
        ...options,
        success: (response) => {
          if (!isSameUser()) return;
          if (typeof success === 'string') dispatch({ type: success, payload: options, response });
          else success(response);
        },
      }),
    );
  };
