/*
 * Keeps the login part of the store: the sign-in buttons, captcha settings, histories and
 * remembered accounts. Handlers build a new immutable state from the old one, and several hand
 * back the very object they got when there is nothing to do, so that comparing by reference shows
 * no change. History changes go through `changeHistory`, whose result the handler cuts to length.
 * A sign-out clears only the device list; the rest outlives the session.
 */
import { Map as ImmutableMap, List, Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { createReducer } from '@/core/store/createReducer';
import { recordList } from '@/core/store/recordList';
import type { LoginRecord } from '@/core/store/state/appActions';
import type { Answered, PayloadOf } from '@/core/store/types';
import { defaultLoginButtons } from './loginButtons';
import {
  type CaptchaConfig,
  Device,
  type DeviceFields,
  type LoginButtonEntry,
  LoginNumber,
} from './loginRecords';

/**
 * Adds to the shared interfaces by declaration merging, so the handler below gets its `response`
 * typed from the endpoint.
 */
declare global {
  interface Endpoints {
    [apiPaths.API_GET_DEVICE_LOGIN_LIST]: {
      body: { user_id: string };
      data: { device?: Partial<DeviceFields>[] } | null;
    };
  }
  interface Actions {
    [newActionTypes.GET_DEVICE_LOGIN_LIST]: Answered<typeof apiPaths.API_GET_DEVICE_LOGIN_LIST>;
  }
}

export interface LoginFields {
  /**
   * Filled when the state is first built; after that only the `visible` of a button changes, so
   * the order stays.
   */
  thirdPartyLogin: List<LoginButtonEntry>;
  /** By login type; only those that a login screen has asked for so far. */
  captchaConfig: ImmutableMap<string, CaptchaConfig>;
  /** How the last login was made, "" before the first. */
  loginType: string;
  /** Account ids and phone numbers that signed in on this device: newest first, at most 10. */
  idHistory: List<LoginNumber>;
  phoneHistory: List<LoginNumber>;
  /** The user agreement is accepted. */
  userAggrement: boolean;
  /** The devices on which the account is signed in, as last asked for. */
  loginDevice: List<Device>;
  /** The account offered for one-tap login; with nothing but `loginType` and `account` there is none. */
  historyAccount: LoginRecord | null;
  /** The account that last signed in on this device, never a tourist. */
  signedId: string | null;
}

/**
 * The buttons are empty here because they depend on the platform; the initial state of the reducer
 * puts them in.
 */
const LoginState = Record<LoginFields>(
  {
    thirdPartyLogin: List(),
    captchaConfig: ImmutableMap(),
    loginType: '',
    idHistory: List(),
    phoneHistory: List(),
    userAggrement: false,
    loginDevice: List(),
    historyAccount: null,
    signedId: null,
  },
  'LoginState',
);

export type LoginState = RecordOf<LoginFields>;

/**
 * Holds for each of the two lists separately.
 */
const HISTORY_LENGTH = 10;

/**
 * Leads from the type in the payload to the field; any other type finds nothing and leaves the
 * state as it is.
 */
const histories = { id: 'idHistory', phone: 'phoneHistory' } as const;

/**
 * The initial state is a function so that the buttons are worked out when it is needed, not on
 * import.
 */
export const loginReducer = createReducer<LoginState>(
  () => LoginState({ thirdPartyLogin: defaultLoginButtons() }),
  {
    // The entry is replaced, not merged: after { need_verify: true, captcha_id: 'a' }, an answer {
    // need_verify: false } leaves no `captcha_id`.
    [actionType.UPDATE_LOGIN_CAPTCHA_CONFIG]: (state, { response, others }) =>
      response?.data && others?.type
        ? state.setIn(['captchaConfig', others.type], { ...response.data })
        : state,

    // A missing id becomes "", so null remains only until the first such action.
    [newActionTypes.SET_SIGNED_ON_DEVICE_ID]: (state, { payload }) =>
      state.set('signedId', payload?.id || ''),

    [actionType.UPDATE_THIRDPARTY_STATUS]: (state, { payload }) => {
      const at = state.thirdPartyLogin.findIndex(({ type }) => type === payload?.type);
      const button = state.thirdPartyLogin.get(at);
      // `get(-1)` of an immutable list gives its last item, so a type that is not found must be
      // caught by `at`, not by a missing button.
      if (at < 0 || !button || button.visible === payload.visible) return state;
      return state.setIn(['thirdPartyLogin', at], { ...button, visible: payload.visible });
    },

    [actionType.UPDATE_LOGIN_TYPE]: (state, { payload }) => {
      if (!payload) return state;
      const typed = state.set('loginType', payload.loginType || '');
      // Only a payload marked `account` replaces the remembered one; a later login of another kind
      // changes the type alone.
      return payload.account ? typed.set('historyAccount', payload) : typed;
    },

    [actionType.UPDATE_USER_AGGREMENT]: (state, { payload }) =>
      state.set('userAggrement', !!payload?.aggrement),

    [actionType.UPDATE_LOGIN_NUMBER_HISTORY]: (state, { payload }) => {
      const history = histories[payload?.type];
      if (!history) return state;
      // Cutting comes after sorting: an eleventh account pushes out the one with the oldest time.
      return state.set(history, changeHistory(state[history], payload).take(HISTORY_LENGTH));
    },

    [newActionTypes.GET_DEVICE_LOGIN_LIST]: (state, { response }) =>
      state.set('loginDevice', recordList(response?.data?.device, Device)),

    [actionType.USER_LOGOUT]: (state) =>
      state.loginDevice.isEmpty() ? state : state.set('loginDevice', List()),
  },
);

function changeHistory(
  numbers: List<LoginNumber>,
  { action, id, list }: PayloadOf<typeof actionType.UPDATE_LOGIN_NUMBER_HISTORY>,
): List<LoginNumber> {
  // -1 when the id is absent; both 'update' and 'delete' depend on that.
  const at = numbers.findIndex((number) => number.id === id);
  switch (action) {
    case 'all':
      return recordList(list, LoginNumber);
    case 'update': {
      // An empty id is never added as a new entry.
      if (at < 0 && !id) return numbers;
      const used = LoginNumber({ id, time: Date.now() });
      // A known id is replaced in place, so it cannot appear twice. The sort is stable: with equal
      // times a new entry stays behind the older one.
      return (at < 0 ? numbers.push(used) : numbers.set(at, used)).sortBy(({ time }) => -time);
    }
    case 'delete':
      // `delete(-1)` would remove the last entry, hence the check.
      return at < 0 ? numbers : numbers.delete(at);
    default:
      return numbers;
  }
}
