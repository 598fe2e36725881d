import { newActionTypes } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { PayloadOf } from '@/core/store/types';
import type { DeviceInfoFields } from './securityReducer';

declare global {
  interface Actions {
    [newActionTypes.ADD_TRUSTED_DEVICE]: { payload: DeviceInfoFields };
    [newActionTypes.REMOVE_TRUSTED_DEVICE]: { payload: { did: string } };
    [newActionTypes.UPDATE_GESTURE_ERROE_COUNT]: { payload: { count: number; total?: number } };
    [newActionTypes.UPDATE_GESTURE_PASSWORD_STATUS]: { payload: { visible: boolean } };
  }
}

/** What the server has confirmed about the account's gesture password and its trusted devices. */

export const addTrustedDevice = (payload: DeviceInfoFields) =>
  actionCreator({ type: newActionTypes.ADD_TRUSTED_DEVICE, payload });

export const removeTrustedDevice = (payload: PayloadOf<typeof newActionTypes.REMOVE_TRUSTED_DEVICE>) =>
  actionCreator({ type: newActionTypes.REMOVE_TRUSTED_DEVICE, payload });

/** Without a `total`, five wrong patterns are allowed. */
export const updateGestureErrorCount = (
  payload: PayloadOf<typeof newActionTypes.UPDATE_GESTURE_ERROE_COUNT>,
) => actionCreator({ type: newActionTypes.UPDATE_GESTURE_ERROE_COUNT, payload });

export const updateGesturePasswordStatus = (
  payload: PayloadOf<typeof newActionTypes.UPDATE_GESTURE_PASSWORD_STATUS>,
) => actionCreator({ type: newActionTypes.UPDATE_GESTURE_PASSWORD_STATUS, payload });
