// @ts-nocheck: its actions and answers have no types yet

import { type Map as ImmutableMap, List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import { changeAt, indexBy } from '@/core/store/listIndex';
import { recordList } from '@/core/store/recordList';
import type { Answered } from '@/core/store/types';
import { squareExtraActionTypes } from '@/features/square/state/records';
import { type Activity, ActivityModel, RecruitUserModel, toOwnActivity, toSquareActivity } from './Activity';
import { makeRecruitMap, type RecruitRole } from './recruitRoles';

declare global {
  interface Endpoints {
    [apiPaths.API_NOTIFY_FROM_USER_LIST]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_NOTIFY_MODEL_LIST]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_NOTIFY_FROM_USER_DELETE]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_NOTIFY_FROM_USER_UPDATE_IN_ROOM]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_NOTIFY_GET_ACTIVITY_LIST]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_NOTIFY_FROM_USER_RECRUIT]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_NOTIFY_FROM_USER_APPLY_OR_CANCEL]: { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [actionType.UPDATE_NOTIFY_GET_ACTIVITY_LIST]: Answered<typeof apiPaths.API_NOTIFY_GET_ACTIVITY_LIST>;
    [actionType.UPDATE_NOTIFY_FROM_USER_LIST]: Answered<typeof apiPaths.API_NOTIFY_FROM_USER_LIST>;
    [squareExtraActionTypes.UPDATE_NOTIFY_FROM_USER_RECRUIT]: Answered<
      typeof apiPaths.API_NOTIFY_FROM_USER_RECRUIT
    >;
    [actionType.UPDATE_NOTIFY_APPLY_STATUS]: Answered<typeof apiPaths.API_NOTIFY_FROM_USER_APPLY_OR_CANCEL>;
    [actionType.DELETE_NOTIFY_FROM_USER]: Answered<typeof apiPaths.API_NOTIFY_FROM_USER_DELETE>;
    [actionType.UPDATE_NOTIFY_MODEL_LIST]: Answered<typeof apiPaths.API_NOTIFY_MODEL_LIST>;
    [actionType.UPDATE_NOTIFY_FROM_USER_IN_ROOM]: Answered<
      typeof apiPaths.API_NOTIFY_FROM_USER_UPDATE_IN_ROOM
    >;
  }
}

type Paging<Name extends string> = {
  [Field in `${Name}${'Total' | 'Page' | 'Pages' | 'Limit'}`]: number | null;
};

/** Each list holds the pages fetched so far; the paging fields beside it are those of the last answer. */
export interface ActivityStateFields
  extends Paging<'activity'>,
    Paging<'myActivity'>,
    Paging<'myParticipate'>,
    Paging<'recruitUser'> {
  /** the square's */
  activityList: List<Activity>;
  /** those that the user created */
  myActivityList: List<Activity>;
  /** those that the user takes part in */
  myParticipateList: List<Activity>;
  activityModelList: List<ActivityModel>;
  /** whether the square has a tab for activities */
  showActivity: boolean;
  /** who offered to help with the activity that is looked at */
  recruitUserList: List<RecruitUserModel>;
  /** the roles in which people can help */
  recruitMap: ImmutableMap<string, RecruitRole>;
}
type ActivityState = RecordOf<ActivityStateFields>;

type PagedList = 'activity' | 'myActivity' | 'myParticipate' | 'recruitUser';

const noPaging = <Name extends PagedList>(name: Name) =>
  ({
    [`${name}Total`]: null,
    [`${name}Page`]: null,
    [`${name}Pages`]: null,
    [`${name}Limit`]: null,
  }) as Paging<Name>;

const makeStart = Record<ActivityStateFields>(
  {
    activityList: List(),
    ...noPaging('activity'),
    myActivityList: List(),
    ...noPaging('myActivity'),
    myParticipateList: List(),
    ...noPaging('myParticipate'),
    activityModelList: List(),
    showActivity: true,
    recruitUserList: List(),
    ...noPaging('recruitUser'),
    recruitMap: undefined as unknown as ActivityStateFields['recruitMap'],
  },
  'ActivityState',
);

function takePage<Entry>(
  state: ActivityState,
  name: PagedList,
  page: number,
  data: { total?: number; page?: number; pages?: number; limit?: number },
  entries: List<Entry>,
): ActivityState {
  const held = state[`${name}List`] as List<unknown>;
  return state.merge({
    [`${name}List`]: page > 1 ? held.concat(entries) : entries,
    [`${name}Total`]: data.total,
    [`${name}Page`]: data.page,
    [`${name}Pages`]: data.pages,
    [`${name}Limit`]: data.limit,
  });
}

const positionsById = indexBy<Activity>(({ _id }) => _id);
const lists = ['activityList', 'myActivityList', 'myParticipateList'] as const;

/** An activity can stand in several lists. */
const changeActivity = (
  state: ActivityState,
  id: string | undefined,
  change: (activity: Activity) => Activity,
): ActivityState =>
  lists.reduce(
    (next, name) => next.update(name, (list) => changeAt(list, positionsById(list, id).slice(0, 1), change)),
    state,
  );

export const activityReducer = createReducer<ActivityState>(
  () => makeStart({ recruitMap: makeRecruitMap() }),
  {
    [actionType.UPDATE_NOTIFY_GET_ACTIVITY_LIST]: (state, action) => {
      const { body, data } = readAnswer(action);
      if (!data) return state;
      // The server groups the activities, each group under a name of its own.
      const rows = Object.values(data).flatMap((group) => readRows(group) ?? []);
      return takePage(state, 'activity', body.page, data, recordList(rows, toSquareActivity));
    },
    [actionType.UPDATE_NOTIFY_FROM_USER_LIST]: (state, action) => {
      const { body, data } = readAnswer(action);
      if (!data?.docs) return state;
      const name = body.get_type === 2 ? 'myParticipate' : 'myActivity';
      return takePage(state, name, body.page, data, recordList(data.docs, toOwnActivity));
    },
    [squareExtraActionTypes.UPDATE_NOTIFY_FROM_USER_RECRUIT]: (state, action) => {
      const { body, data } = readAnswer(action);
      if (!data?.docs) return state;
      return takePage(state, 'recruitUser', body.page, data, recordList(data.docs, RecruitUserModel));
    },
    [squareExtraActionTypes.UPDATE_NOTIFY_FROM_USER_RECRUIT_VISIBLE]: (state, { payload }) =>
      payload?.visible === false
        ? state.merge({ recruitUserList: List(), ...noPaging('recruitUser') })
        : state,
    [actionType.UPDATE_NOTIFY_APPLY_STATUS]: (state, action) => {
      const { activity_id, type } = readAnswer(action).body;
      const joins = type === 'apply';
      return changeActivity(state, activity_id, (activity) =>
        activity.merge({
          is_join: joins,
          join_total: Math.max((activity.join_total || 0) + (joins ? 1 : -1), 0),
        }),
      );
    },
    [squareExtraActionTypes.UPDATE_SIGN_UP_RECRUIT]: (state, action) =>
      changeActivity(state, readAnswer(action).body.activity_id, (activity) => activity.set('is_recruit', 1)),
    [actionType.DELETE_NOTIFY_FROM_USER]: (state, action) => {
      const { activity_id } = readAnswer(action).body;
      return lists.reduce((next, name) => {
        const position = positionsById(next[name], activity_id)[0];
        return position === undefined ? next : next.set(name, next[name].delete(position));
      }, state);
    },
    [actionType.UPDATE_NOTIFY_MODEL_LIST]: (state, action) => {
      const models = recordList(readAnswer(action).data, ActivityModel);
      return models.size > 0 ? state.set('activityModelList', models) : state;
    },
    [actionType.UPDATE_NOTIFY_FROM_USER_IN_ROOM]: (state, action) => {
      const { activity_id, in_room } = readAnswer(action).body;
      return changeActivity(state, activity_id, (activity) => activity.set('in_room', in_room));
    },
    [actionType.UPDATE_APP_CONFIG]: (state, { payload }) =>
      state.set('showActivity', payload?.feed?.show_activity ?? state.showActivity),
    [actionType.USER_LOGOUT]: ({ recruitMap }) => makeStart({ recruitMap }),
  },
);
