import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { OnAnyResponse } from '@/core/api/apiTypes';
import { type CallApiOptions, callApi, type RequestOptions } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { refresh } from '@/core/api/refresh';
import { updateBindedEmail } from '@/core/store/state/appActions';
import { deviceIdentity } from '@/core/store/state/deviceIdentity';
import type { AppThunk } from '@/core/store/types';
import { addTrustedDevice, removeTrustedDevice, updateGestureErrorCount } from './securityActions';

declare global {
  interface Endpoints {
    '/gesture/setPassword': { body: { password: string } & ThisDevice };
    '/gesture/updatePassword': { body: Proof & { input_password: string } };
    '/gesture/checkPassword': { body: { password: string; type: 'update' } };
    '/gesture/loginPassword/check': { body: { password: string } };
    '/gesture/close': { body: Proof };
    '/gesture/checkInfo/get': { body: { type: 'update' }; data: WrongPatterns | null };
    '/gesture/white_list/add': { body: ThisDevice };
    '/gesture/white_list/delete': { body: { did: string } };
  }
}

/** What the user has proved to know: the old pattern, or the login password. */
export interface Proof {
  type: 'gesture' | 'login';
  password: string;
}

/** How many the server has counted, and how many it allows. */
export interface WrongPatterns {
  times?: number;
  total?: number;
}

type ThisDevice = { did: string; did_name: string };

interface Outcomes extends Pick<RequestOptions, 'fail' | 'done'> {
  success: OnAnyResponse;
}

export const setGesturePassword =
  (password: string, outcomes: Outcomes): AppThunk =>
  (dispatch, getState) => {
    const body = { password, ...deviceIdentity(getState()) };
    dispatch(callApi({ api: '/gesture/setPassword', body, ...outcomes }));
  };

export const gesturePasswordUpdate = (proof: Proof, input_password: string, outcomes: Outcomes) =>
  callApi({ api: '/gesture/updatePassword', body: { ...proof, input_password }, ...outcomes });

export const checkGesturePassword = (password: string, outcomes: Outcomes) =>
  callApi({ api: '/gesture/checkPassword', body: { password, type: 'update' }, ...outcomes });

export const checkGestureLoginPassword = (password: string, outcomes: Outcomes) =>
  callApi({ api: '/gesture/loginPassword/check', body: { password }, ...outcomes });

export const closeGesturePassword = (proof: Proof, outcomes: Outcomes) =>
  callApi({ api: '/gesture/close', body: proof, ...outcomes });

export const gestureCheckInfo = (): AppThunk => (dispatch) => {
  dispatch(
    callApi({
      api: '/gesture/checkInfo/get',
      body: { type: 'update' },
      success: ({ data }) =>
        dispatch(updateGestureErrorCount({ count: data?.times ?? 0, total: data?.total })),
    }),
  );
};

export const getGestureWhiteList = () =>
  refresh('trusted devices', {
    api: '/gesture/white_list/get',
    body: {},
    success: newActionTypes.UPDATE_TRUSTED_DEVICE_LIST,
  });

export const gestureWhiteListAdd = (): AppThunk => (dispatch, getState) => {
  const device = deviceIdentity(getState());
  dispatch(
    callOnce('trust this device', {
      api: '/gesture/white_list/add',
      body: device,
      success: () => dispatch(addTrustedDevice({ ...device, add_time: Date.now() })),
    }),
  );
};

export const gestureWhiteListRemove =
  (did: string): AppThunk =>
  (dispatch) => {
    dispatch(
      callOnce(`distrust:${did}`, {
        api: '/gesture/white_list/delete',
        body: { did },
        success: () => dispatch(removeTrustedDevice({ did })),
      }),
    );
  };

export const getBindEmailInfo = (): AppThunk => (dispatch) => {
  dispatch(
    callApi({
      api: '/bind_email/get_bind_email',
      method: 'GET',
      success: ({ data }) => data && dispatch(updateBindedEmail(data)),
    }),
  );
};

export const getDeviceLoginList = (user_id: string): CallApiOptions => ({
  api: apiPaths.API_GET_DEVICE_LOGIN_LIST,
  method: 'GET',
  body: { user_id },
  success: newActionTypes.GET_DEVICE_LOGIN_LIST,
});
