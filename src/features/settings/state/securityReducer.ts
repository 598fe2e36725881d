import { List, Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import { createReducer, type Handler } from '@/core/store/createReducer';
import { recordList } from '@/core/store/recordList';
import type { Answered } from '@/core/store/types';

declare global {
  interface Endpoints {
    '/gesture/white_list/get': { data: { did_list?: Partial<DeviceInfoFields>[] } | null };
  }
  interface Actions {
    [newActionTypes.UPDATE_TRUSTED_DEVICE_LIST]: Answered<'/gesture/white_list/get'>;
  }
}

export interface DeviceInfoFields {
  did: string;
  did_name: string;
  /** milliseconds; 0 when it isn't known */
  add_time: number;
}

/** A device that needs no gesture password. */
export const DeviceInfo = Record<DeviceInfoFields>({ did: '', did_name: '', add_time: 0 }, 'DeviceInfo');
export type DeviceInfo = RecordOf<DeviceInfoFields>;

export interface SecurityFields {
  /** The account has a gesture password. */
  gesturePsdVisible: boolean;
  trustedList: List<DeviceInfo>;
  /** the ids of `trustedList`, in its order */
  didList: List<string>;
  gestureErrorCount: number;
  /** so many wrong patterns lock the gesture password */
  gestureTotalCount: number;
}

const SecurityState = Record<SecurityFields>(
  {
    gesturePsdVisible: false,
    trustedList: List(),
    didList: List(),
    gestureErrorCount: 0,
    gestureTotalCount: 5,
  },
  'SecurityState',
);
type SecurityState = RecordOf<SecurityFields>;
const start = SecurityState();

const setDevices = (state: SecurityState, trustedList: List<DeviceInfo>): SecurityState =>
  state.merge({ trustedList, didList: trustedList.map(({ did }) => did) });

const followUser: Handler<
  SecurityState,
  typeof legacyActionTypes.USER_INFO | typeof legacyActionTypes.UPDATE_USER_INFO
> = (state, { data }) => state.set('gesturePsdVisible', Boolean(data?.isGesture));

export const securityReducer = createReducer<SecurityState>(start, {
  [legacyActionTypes.USER_INFO]: followUser,
  [legacyActionTypes.UPDATE_USER_INFO]: followUser,
  [newActionTypes.UPDATE_GESTURE_PASSWORD_STATUS]: (state, { payload }) =>
    state.set('gesturePsdVisible', payload?.visible ?? false),
  [newActionTypes.UPDATE_TRUSTED_DEVICE_LIST]: (state, { response }) =>
    setDevices(state, recordList(response?.data?.did_list, DeviceInfo)),
  [newActionTypes.ADD_TRUSTED_DEVICE]: (state, { payload }) =>
    setDevices(state, state.trustedList.push(DeviceInfo(payload))),
  [newActionTypes.REMOVE_TRUSTED_DEVICE]: (state, { payload }) => {
    const index = state.didList.indexOf(payload?.did);
    return index < 0 ? state : setDevices(state, state.trustedList.delete(index));
  },
  [newActionTypes.UPDATE_GESTURE_ERROE_COUNT]: (state, { payload }) =>
    state.merge({ gestureErrorCount: payload?.count ?? 0, gestureTotalCount: payload?.total || 5 }),
  [actionType.USER_LOGOUT]: () => start,
});
