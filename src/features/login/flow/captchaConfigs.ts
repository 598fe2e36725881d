import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import type { ApiFailure, ResponseOf } from '@/core/api/callApi';
import { callApi } from '@/core/api/callApi';
import { tellFailure } from '@/core/api/tellFailure';
import type { AppThunk } from '@/core/store/types';
import type { CaptchaConfig } from '../state/loginRecords';

declare global {
  interface Endpoints {
    [apiPaths.API_CAPTCHA_API]: { body: { api: string }; data: CaptchaConfig | null };
  }
  interface Actions {
    [actionType.UPDATE_LOGIN_CAPTCHA_CONFIG]: {
      response: ResponseOf<typeof apiPaths.API_CAPTCHA_API>;
      others: { type: string };
    };
  }
}

/** The kits whose login may need a captcha first, with the path that the server knows it by. */
const paths: { [loginType: string]: string } = {
  [Constant.FACEBOOK_LOGIN]: '/auth/facebook',
  [Constant.LINE_LOGIN]: '/auth/line',
  [Constant.GOOGLE_LOGIN]: '/auth/google/callback',
};

export const mayNeedCaptcha = (type: string): boolean => type in paths;

const ask = (
  type: string,
  options: {
    loading?: boolean;
    fail?: (failure: ApiFailure) => void;
    onAnswer?: (data: CaptchaConfig | null) => void;
  },
) =>
  ((dispatch) => {
    dispatch(
      callApi({
        api: apiPaths.API_CAPTCHA_API,
        method: 'GET',
        body: { api: paths[type] ?? '' },
        loading: options.loading,
        fail: options.fail,
        success: (response) => {
          dispatch({ type: actionType.UPDATE_LOGIN_CAPTCHA_CONFIG, response, others: { type } });
          options.onAnswer?.(response.data);
        },
      }),
    );
  }) satisfies AppThunk;

/** For a login that waits for the answer. */
export const loadCaptchaConfig = (type: string, onLoaded: () => void) =>
  ask(type, { loading: true, onAnswer: (data) => (data ? onLoaded() : tellFailure()) });

/** Asks ahead for what is not known yet, so that a tap on a kit need not wait. Of several failures one is told. */
export const loadCaptchaConfigs =
  ({ isQuiet = true } = {}): AppThunk =>
  (dispatch, getState) => {
    const known = getState().login.captchaConfig;
    const unknown = Object.keys(paths).filter((type) => !known.has(type));
    let isTold = isQuiet;
    const fail = (failure: ApiFailure) => {
      if (!isTold) tellFailure(failure);
      isTold = true;
    };
    for (const type of unknown) dispatch(ask(type, { fail }));
  };
