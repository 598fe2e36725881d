/*
 * Builds two requests: the anonymous themes go to the store through UPDATE_ANONYMOUS_SOURCE, while
 * the answer to a gender change goes to the caller's own callback.
 */
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { OnAnyResponse } from '@/core/api/apiTypes';
import type { CallApiOptions } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';

declare global {
  interface Endpoints {
    [apiPaths.API_UPDATE_GENDER]: { body: { gender: number } };
  }
}

export const updateAnoymousSource = (): CallApiOptions => ({
  api: apiPaths.API_ANONYMOUS_LIST,
  method: 'GET',
  noRepeat: true,
  success: actionType.UPDATE_ANONYMOUS_SOURCE,
});

/**
 * The key holds no gender, so changes to different values share it.
 */
export const GENDER_CHANGE = 'gender';

export const updateUserGender = (gender: number, success: OnAnyResponse) =>
  callOnce(GENDER_CHANGE, {
    api: apiPaths.API_UPDATE_GENDER,
    method: 'GET',
    body: { gender },
    noRepeat: true,
    success,
  });
