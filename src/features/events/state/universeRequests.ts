// @ts-nocheck: its actions and answers have no types yet

import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { askForUser, askOnceForUser } from '@/core/api/askForUser';
import type { ApiResponse, CallApiOptions } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { failureText } from '@/core/api/failureText';
import { toast } from '@/core/host/toast';
import { readRows } from '@/core/store/answers';
import type { AppDispatch, AppThunk, RootState } from '@/core/store/types';
import type { PlanetUser, PlanetUserFields } from './Planet';
import { joinStatus, updateCanJoinStatus } from './universeActions';

declare global {
  interface Endpoints {
    [apiPaths.API_GALAXY_INFO]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_GALAXY_JOIN_REQUEST_LIST]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_GALAXY_APPROVAL]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_GALAXY_STAR_JOIN_LIST]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_GALAXY_STAR]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_GALAXY_JOIN]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_GALAXY_EXPLORE]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_GALAXY_RECORD_ALL]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_GALAXY_RECORD_SELF]: { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [newActionTypes.ACTION_UPDATE_UNIVERSE_PLANETS]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.ACTION_GET_PLANET_INFO]: { response: ApiResponse<unknown, unknown> };
    [newActionTypes.ACTION_GET_PLANET_BOX]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.ACTION_GET_PLANET_JOIN_LIST]: {
      payload: { body: { galaxy_id: string } };
      response: ApiResponse<unknown, unknown>;
    };
    [newActionTypes.ACTION_GET_PLANET_JOIN_REQUEST_LIST]: { response: Todo };
    [newActionTypes.ACTION_REMOVE_PLANET_JOIN_REQUEST]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.ACTION_GET_UNIVERSE_RECORD]: { payload?: Todo; response?: Todo; data?: Todo };
    [newActionTypes.ACTION_GET_MY_RECORD]: { payload?: Todo; response?: Todo; data?: Todo };
  }
}

const RECORD_PAGE = 10;

const get = (api: string, body: object, success: CallApiOptions['success']): CallApiOptions => ({
  api,
  method: 'GET',
  body,
  success,
});

/** Residents and applicants come as ids; this asks for their names and pictures. */
const getPlanetJoinUsers =
  ({ data }: ApiResponse): AppThunk =>
  (dispatch) => {
    const rows: PlanetUserFields[] = readRows(data?.list) ?? [];
    if (rows.length === 0) return;
    dispatch(
      askForUser({
        api: apiPaths.API_USER_INFO_LIGHT,
        body: { user_ids: rows.map(({ user_id }) => user_id) },
        success: newActionTypes.ACTION_GET_PLANET_JOIN_USER_LIST,
      }),
    );
  };

export const getUniversePoints = {
  first: () => get(apiPaths.API_GALAXY_INFO, {}, newActionTypes.ACTION_UPDATE_UNIVERSE_PLANETS),
};

/** Enough for counting them. */
export const getJoinRequestList = (): AppThunk =>
  askForUser(
    get(apiPaths.API_GALAXY_JOIN_REQUEST_LIST, {}, newActionTypes.ACTION_GET_PLANET_JOIN_REQUEST_LIST),
  );

/** The one page of join requests, followed by the applicants. */
export const getJoinRequestsWithUsers = (dispatch: AppDispatch) => ({
  first: () =>
    get(apiPaths.API_GALAXY_JOIN_REQUEST_LIST, {}, (response) => {
      dispatch({ type: newActionTypes.ACTION_GET_PLANET_JOIN_REQUEST_LIST, response });
      dispatch(getPlanetJoinUsers(response));
    }),
});

export const approvalJoinRequest = ({ _id, galaxy_id, user_id }: PlanetUser, accepts: boolean) =>
  callOnce(`planet approval:${_id}`, {
    ...get(
      apiPaths.API_GALAXY_APPROVAL,
      { approval_type: accepts ? 1 : 0, galaxy_id, join_user_id: user_id },
      newActionTypes.ACTION_REMOVE_PLANET_JOIN_REQUEST,
    ),
    others: { remove_id: _id },
    loading: true,
  });

export const getPlanetJoinList =
  (galaxy_id: string): AppThunk =>
  (dispatch) => {
    const body = { galaxy_id };
    const takeResidents = (response: ApiResponse) => {
      dispatch({ type: newActionTypes.ACTION_GET_PLANET_JOIN_LIST, payload: { body }, response });
      dispatch(getPlanetJoinUsers(response));
    };
    dispatch(askForUser(get(apiPaths.API_GALAXY_STAR_JOIN_LIST, body, takeResidents)));
  };

/** The slice holds the state of one planet only: `isShown` tells whether it is still this one's turn. */
export const getPlanetInfo =
  (galaxy_id: string, isShown: () => boolean): AppThunk =>
  (dispatch) => {
    const takeInfo = (response: ApiResponse) => {
      if (isShown()) dispatch({ type: newActionTypes.ACTION_GET_PLANET_INFO, response });
    };
    dispatch(askForUser(get(apiPaths.API_GALAXY_STAR, { galaxy_id }, takeInfo)));
  };

export const forgetPlanetInfo = (): AppThunk => (dispatch) => {
  dispatch({ type: newActionTypes.ACTION_GET_PLANET_INFO, response: {} });
  dispatch(updateCanJoinStatus({ can_join_status: joinStatus.unknown }));
};

export const applyJoin =
  (galaxy_id: string, isShown: () => boolean): AppThunk =>
  (dispatch) => {
    const applied = () => {
      if (isShown()) dispatch(updateCanJoinStatus({ can_join_status: joinStatus.applied }));
      toast('已申请');
    };
    dispatch(callOnce(`planet join:${galaxy_id}`, get(apiPaths.API_GALAXY_JOIN, { galaxy_id }, applied)));
  };

export const getPlanetBox = (galaxy_id: string) =>
  askOnceForUser(`planet explore:${galaxy_id}`, {
    ...get(apiPaths.API_GALAXY_EXPLORE, { galaxy_id }, newActionTypes.ACTION_GET_PLANET_BOX),
    fail: (failure) => toast(failureText(failure)),
  });

export type RecordListName = 'universeRecord' | 'myRecord';

function recordPages(name: RecordListName, api: string, success: string) {
  const page = (skip: number) => get(api, { limit: RECORD_PAGE, skip }, success);
  return {
    first: () => page(0),
    next: ({ eUniverse }: RootState) =>
      eUniverse[`${name}NoMore`] ? null : page(eUniverse[`${name}Skip`] + eUniverse[`${name}Limit`]),
  };
}

export const getUniverseRecordList = recordPages(
  'universeRecord',
  apiPaths.API_GALAXY_RECORD_ALL,
  newActionTypes.ACTION_GET_UNIVERSE_RECORD,
);

export const getMyRecordList = recordPages(
  'myRecord',
  apiPaths.API_GALAXY_RECORD_SELF,
  newActionTypes.ACTION_GET_MY_RECORD,
);
