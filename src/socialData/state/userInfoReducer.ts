/*
 * Keeps the signed-in user's account in one immutable Record that changes through the actions
 * handled below. A completed sign-in is the one action that turns `isLoginIn` on, and a logout
 * puts every field back to its default. A new profile also renews `birthDayInfo`, and a new group
 * goes both to `detailGroupInfo` and into `data`.
 */
import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes, newActionTypes } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import type { BirthdayInfo, Membership, SignedInUser } from '../serverUser';

declare global {
  interface Endpoints {
    [apiPaths.API_FLYING_CHESS_DATA]: { data: FlyingChessFigures | null };
  }
  interface Actions {
    [actionType.UPDATE_FLYING_CHESS_DATA]: Answered<typeof apiPaths.API_FLYING_CHESS_DATA>;
  }
}

/** The user's figures of this week. */
interface FlyingChessFigures {
  rank?: number;
  win_count_week?: number;
  /** in percent */
  win_ratio?: number;
}

export interface UserInfoFields {
  code: number;
  message: string;
  /** Set by a completed sign-in, and before it while a second login step waits. */
  data: SignedInUser | null;
  token: string;
  isLoginIn: boolean;
  isTourist: boolean;
  tabName: string;
  /** The user registered with this sign-in. */
  isNewUser: boolean;
  detailGroupInfo: Membership | null;
  birthDayInfo: BirthdayInfo | null;
  flyingChess: FlyingChessFigures | null;
}

const UserInfoState = Record<UserInfoFields>(
  {
    code: 0,
    message: '',
    data: null,
    token: '',
    isLoginIn: false,
    isTourist: false,
    tabName: legacyActionTypes.ACTION_HOME,
    isNewUser: false,
    detailGroupInfo: null,
    birthDayInfo: null,
    flyingChess: null,
  },
  'UserInfoState',
);

export type UserInfoState = RecordOf<UserInfoFields>;

export const userInfoReducer = createReducer<UserInfoState>(UserInfoState(), {
  // A missing `isNewUser` becomes false and a missing birthday null, so no undefined gets into
  // these two fields.
  [legacyActionTypes.USER_INFO]: (state, { code, message, data, token, isNewUser }) =>
    state.merge({
      code,
      message,
      data,
      token,
      isNewUser: !!isNewUser,
      isLoginIn: true,
      birthDayInfo: data?.birthday_info ?? null,
    }),
  // "/user/info" never answers the token.
  [legacyActionTypes.UPDATE_USER_INFO]: (state, { code, message, data }) =>
    state.merge({
      code,
      message,
      data: { ...data, token: state.data?.token },
      birthDayInfo: data?.birthday_info ?? null,
    }),
  // Leaves `isLoginIn` alone: `data` being set does not yet mean that the user is signed in.
  [legacyActionTypes.TEMP_USER_INFO]: (state, { data, token }) => state.merge({ data, token }),
  // An error touches neither `data` nor `token`, so a user who is signed in stays so.
  [legacyActionTypes.USER_INFO_ACTION_ERRO]: (state, { code, message }) => state.merge({ code, message }),
  // The tab goes back to home both when tourist mode starts and when it ends.
  [legacyActionTypes.IS_TOURIST]: (state, { Tourist }) =>
    state.merge({ isTourist: !!Tourist, tabName: legacyActionTypes.ACTION_HOME }),
  // With no user, `state.data &&` keeps `data` null instead of making an object that holds nothing
  // but a group.
  [legacyActionTypes.UPDATE_GROUP_INFO]: (state, { data }) =>
    state.merge({
      detailGroupInfo: data ?? null,
      data: state.data && { ...state.data, group: data ?? null },
    }),
  [actionType.UPDATE_BIRTH_INFO]: (state, { payload }) => state.set('birthDayInfo', payload ?? null),
  // Without a user the same state object comes back, so subscribers see no change.
  [newActionTypes.UPDATE_USERINFO_VOICE_INTRODUCE]: (state, { payload }) =>
    state.data ? state.set('data', { ...state.data, voice_introduce: payload?.data ?? null }) : state,
  [actionType.UPDATE_FLYING_CHESS_DATA]: (state, { response }) =>
    state.set('flyingChess', response?.data ?? null),
  [actionType.USER_LOGOUT]: () => UserInfoState(),
});
