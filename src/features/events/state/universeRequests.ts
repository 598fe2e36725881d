/*
 * Builds and sends the planet requests: the sphere, one planet, its residents, join requests,
 * exploration and the two histories. Simple answers go to the reducer by action type; where more
 * has to happen, `success` is a function that dispatches by itself. Lists of residents and
 * applicants are stored first and then lead to a second request for the users behind the ids.
 * Answers about a single open planet are checked with `isShown` on arrival, because the user may
 * have moved on.
 */
import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { askForUser } from '@/core/api/askForUser';
import type { CallApiOptions, ResponseOf } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { failureText } from '@/core/api/failureText';
import { toast } from '@/core/host/toast';
import { readRows } from '@/core/store/answers';
import type { AppDispatch, AppThunk, RootState } from '@/core/store/types';
import { moveMoney } from '@/socialData/state/moveMoney';
import type { PlanetUser } from './Planet';
import { joinStatus, updateCanJoinStatus } from './universeActions';
import type { PageAsked, PlanetUsers } from './universeAnswers';

const RECORD_PAGE = 10;

/**
 * `method` comes after the spread, so it wins over one given in the request.
 */
const get = (request: CallApiOptions): CallApiOptions => ({ ...request, method: 'GET' });

/** Residents and applicants come as ids; this asks for their names and pictures. */
const getPlanetJoinUsers =
  (users: PlanetUsers | null): AppThunk =>
  (dispatch) => {
    const rows = readRows(users?.list) ?? [];
    // With nobody to look up, no request is sent.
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
  first: () =>
    get({ api: apiPaths.API_GALAXY_INFO, body: {}, success: newActionTypes.ACTION_UPDATE_UNIVERSE_PLANETS }),
};

/** Enough for counting them. */
export const getJoinRequestList = (): AppThunk =>
  askForUser(
    get({
      api: apiPaths.API_GALAXY_JOIN_REQUEST_LIST,
      body: {},
      success: newActionTypes.ACTION_GET_PLANET_JOIN_REQUEST_LIST,
    }),
  );

/** The one page of join requests, followed by the applicants. */
export const getJoinRequestsWithUsers = (dispatch: AppDispatch) => ({
  first: () =>
    get({
      api: apiPaths.API_GALAXY_JOIN_REQUEST_LIST,
      body: {},
      // A function replaces the plain action type because the answer is needed twice: it is
      // stored, and its user ids start the lookup of names.
      success(response) {
        dispatch({ type: newActionTypes.ACTION_GET_PLANET_JOIN_REQUEST_LIST, response });
        dispatch(getPlanetJoinUsers(response.data));
      },
    }),
});

/**
 * The request's own id is part of the key, so decisions on different requests have different keys.
 * The id also travels in `others`, from where the reducer takes it to remove the entry.
 */
export const approvalJoinRequest = ({ _id, galaxy_id, user_id }: PlanetUser, accepts: boolean) =>
  callOnce(`planet approval:${_id}`, {
    api: apiPaths.API_GALAXY_APPROVAL,
    method: 'GET',
    body: { approval_type: accepts ? 1 : 0, galaxy_id, join_user_id: user_id },
    success: newActionTypes.ACTION_REMOVE_PLANET_JOIN_REQUEST,
    others: { remove_id: _id },
    loading: true,
  });

export const getPlanetJoinList =
  (galaxy_id: string): AppThunk =>
  (dispatch) => {
    const body = { galaxy_id };
    const takeResidents = (response: ResponseOf<typeof apiPaths.API_GALAXY_STAR_JOIN_LIST>) => {
      // The body is passed on by hand: the reducer files the residents under `body.galaxy_id` and
      // ignores an answer without it.
      dispatch({ type: newActionTypes.ACTION_GET_PLANET_JOIN_LIST, payload: { body }, response });
      dispatch(getPlanetJoinUsers(response.data));
    };
    dispatch(askForUser(get({ api: apiPaths.API_GALAXY_STAR_JOIN_LIST, body, success: takeResidents })));
  };

/** The slice holds the state of one planet only: `isShown` tells whether it is still this one's turn. */
export const getPlanetInfo =
  (galaxy_id: string, isShown: () => boolean): AppThunk =>
  (dispatch) => {
    const takeInfo = (response: ResponseOf<typeof apiPaths.API_GALAXY_STAR>) => {
      // Asked when the answer arrives, not when the request is sent. A late answer for a planet
      // already left would otherwise overwrite the one now open.
      if (isShown()) dispatch({ type: newActionTypes.ACTION_GET_PLANET_INFO, response });
    };
    dispatch(askForUser(get({ api: apiPaths.API_GALAXY_STAR, body: { galaxy_id }, success: takeInfo })));
  };

/**
 * Takes two steps, since an answer without data clears the open planet but leaves the join status.
 * Without the second dispatch, the next planet would start with the status of the last.
 */
export const forgetPlanetInfo = (): AppThunk => (dispatch) => {
  dispatch({ type: newActionTypes.ACTION_GET_PLANET_INFO, response: {} });
  dispatch(updateCanJoinStatus({ can_join_status: joinStatus.unknown }));
};

export const applyJoin =
  (galaxy_id: string, isShown: () => boolean): AppThunk =>
  (dispatch) => {
    const applied = () => {
      // The toast appears even if the user has moved on, but the status is set only while this
      // planet is shown, as the slice has room for just one.
      if (isShown()) dispatch(updateCanJoinStatus({ can_join_status: joinStatus.applied }));
      toast('已申请');
    };
    dispatch(
      callOnce(
        `planet join:${galaxy_id}`,
        get({ api: apiPaths.API_GALAXY_JOIN, body: { galaxy_id }, success: applied }),
      ),
    );
  };

/**
 * The planet id in the body has a second use: the reducer remembers it as the source of the box.
 */
export const getPlanetBox = (galaxy_id: string) =>
  moveMoney(`planet explore:${galaxy_id}`, {
    api: apiPaths.API_GALAXY_EXPLORE,
    method: 'GET',
    body: { galaxy_id },
    success: newActionTypes.ACTION_GET_PLANET_BOX,
    fail: (failure) => toast(failureText(failure)),
  });

export type RecordListName = 'universeRecord' | 'myRecord';

/**
 * Makes the pager of one history. `first` asks from 0, which makes the reducer start the list
 * anew. `next` adds the limit and skip held in the slice: after a page with skip 10 and limit 10
 * it asks from 20. Since that limit is the one the server reported, a page size other than
 * `RECORD_PAGE` leaves no gap.
 */
function recordPages(name: RecordListName, request: (body: PageAsked) => CallApiOptions) {
  const page = (skip: number) => get(request({ limit: RECORD_PAGE, skip }));
  return {
    first: () => page(0),
    next: ({ eUniverse }: RootState) =>
      eUniverse[`${name}NoMore`] ? null : page(eUniverse[`${name}Skip`] + eUniverse[`${name}Limit`]),
  };
}

export const getUniverseRecordList = recordPages('universeRecord', (body) => ({
  api: apiPaths.API_GALAXY_RECORD_ALL,
  body,
  success: newActionTypes.ACTION_GET_UNIVERSE_RECORD,
}));

export const getMyRecordList = recordPages('myRecord', (body) => ({
  api: apiPaths.API_GALAXY_RECORD_SELF,
  body,
  success: newActionTypes.ACTION_GET_MY_RECORD,
}));
