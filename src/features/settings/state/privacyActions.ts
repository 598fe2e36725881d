import { apiPaths } from '@/constants/apiPaths';
import { type CallApiOptions, callApi } from '@/core/api/callApi';
import type { AppThunk, RootState } from '@/core/store/types';

declare global {
  interface Endpoints {
    [apiPaths.API_UPDATE_PRIVACY]: { body: { state: number } };
  }
}

export const privacyMaskOf = ({ userInfoReducer }: RootState): number =>
  userInfoReducer.data?.privacy?.state ?? 0;

/** The server takes the mask only whole: the bits that aren't named go back as the store holds them. */
export const changePrivacy =
  (
    bits: { set?: number; clear?: number },
    options: Omit<CallApiOptions<typeof apiPaths.API_UPDATE_PRIVACY>, 'api' | 'method' | 'body'>,
  ): AppThunk =>
  (dispatch, getState) => {
    // Not destructured: the bytecode compiler takes `{ set = 0 }` for a setter and fails.
    const state = (privacyMaskOf(getState()) & ~(bits.clear ?? 0)) | (bits.set ?? 0);
    dispatch(callApi({ ...options, api: apiPaths.API_UPDATE_PRIVACY, method: 'GET', body: { state } }));
  };
