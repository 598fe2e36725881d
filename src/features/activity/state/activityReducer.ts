/*
 * Keeps the activity lists, the applicants, the poster templates and the helper roles. Paged
 * answers go through `takePage`, which replaces or extends a list according to the page that was
 * asked. Joining, signing up, deleting and the room switch are worked out from the request body
 * and applied to each of the three activity lists that holds the id. Where nothing matches, the
 * state object stays the same.
 */
import { Map as ImmutableMap, List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import { changeAt, indexBy } from '@/core/store/listIndex';
import { recordList } from '@/core/store/recordList';
import { squareExtraActionTypes } from '@/features/square/state/records';
import { type Activity, ActivityModel, RecruitUserModel, toOwnActivity, toSquareActivity } from './Activity';
import type { PageCounts } from './activityAnswers';
import { makeRecruitMap, type RecruitRole } from './recruitRoles';

/**
 * `Paging<'activity'>` gives `activityTotal`, `activityPage`, `activityPages` and `activityLimit`.
 * `takePage` builds the same names from strings, so the prefix has to match that of the list.
 */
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
  /**
   * Templates for posters; an answer without any does not empty it.
   */
  activityModelList: List<ActivityModel>;
  /** whether the square has a tab for activities */
  showActivity: boolean;
  /** who offered to help with the activity that is looked at */
  recruitUserList: List<RecruitUserModel>;
  /** the roles in which people can help */
  recruitMap: ImmutableMap<string, RecruitRole>;
}
type ActivityState = RecordOf<ActivityStateFields>;

/**
 * Prefixes of the state's fields: each has a `List` and the four paging fields.
 */
type PagedList = 'activity' | 'myActivity' | 'myParticipate' | 'recruitUser';

/**
 * Used both at the start and when the applicants are cleared, so the two states agree.
 */
const noRecruitPaging: Paging<'recruitUser'> = {
  recruitUserTotal: null,
  recruitUserPage: null,
  recruitUserPages: null,
  recruitUserLimit: null,
};

/**
 * The empty `recruitMap` is only the record's default; the reducer passes one in at the start and
 * at sign-out.
 */
const makeStart = Record<ActivityStateFields>(
  {
    activityList: List(),
    activityTotal: null,
    activityPage: null,
    activityPages: null,
    activityLimit: null,
    myActivityList: List(),
    myActivityTotal: null,
    myActivityPage: null,
    myActivityPages: null,
    myActivityLimit: null,
    myParticipateList: List(),
    myParticipateTotal: null,
    myParticipatePage: null,
    myParticipatePages: null,
    myParticipateLimit: null,
    activityModelList: List(),
    showActivity: true,
    recruitUserList: List(),
    ...noRecruitPaging,
    recruitMap: ImmutableMap(),
  },
  'ActivityState',
);

/**
 * `page` is the page that was asked, not the one the answer names. A missing page counts as the
 * first and replaces the list.
 */
function takePage<Entry>(
  state: ActivityState,
  name: PagedList,
  page: number | undefined,
  data: PageCounts,
  entries: List<Entry>,
): ActivityState {
  // Widened because the four lists hold different entries; the caller has to pair `name` with the
  // right kind.
  const held: List<unknown> = state[`${name}List`];
  // One merge, so the list and its paging never come from different answers. A count that the
  // answer lacks falls back to the default, null.
  return state.merge({
    [`${name}List`]: page && page > 1 ? held.concat(entries) : entries,
    [`${name}Total`]: data.total,
    [`${name}Page`]: data.page,
    [`${name}Pages`]: data.pages,
    [`${name}Limit`]: data.limit,
  });
}

/**
 * Gives the positions of an id in a list, none when the list lacks it.
 */
const positionsById = indexBy<Activity>(({ _id }) => _id);
/**
 * The lists that can share an activity. A change or deletion reaches only those named here.
 */
const lists = ['activityList', 'myActivityList', 'myParticipateList'] as const;

/** A later page repeats activities when one before it was deleted. */
function takeActivities(
  state: ActivityState,
  name: 'activity' | 'myActivity' | 'myParticipate',
  page: number | undefined,
  data: PageCounts,
  activities: List<Activity>,
): ActivityState {
  const isNew = ({ _id }: Activity) => positionsById(state[`${name}List`], _id).length === 0;
  // With "a" and "b" held, a second page of "b" and "c" adds only "c". The first page must not be
  // filtered: it replaces the list, so a reload would lose each activity already held.
  return takePage(state, name, page, data, page && page > 1 ? activities.filter(isNew) : activities);
}

/** An activity can stand in several lists. */
const changeActivity = (
  state: ActivityState,
  id: string | null | undefined,
  change: (activity: Activity) => Activity,
): ActivityState =>
  lists.reduce(
    (next, name) => next.update(name, (list) => changeAt(list, positionsById(list, id).slice(0, 1), change)),
    state,
  );

/**
 * The start state comes from a function, which also fills in the roles.
 */
export const activityReducer = createReducer<ActivityState>(
  () => makeStart({ recruitMap: makeRecruitMap() }),
  {
    [actionType.UPDATE_NOTIFY_GET_ACTIVITY_LIST]: (state, action) => {
      const { body, data } = readAnswer(action);
      if (!data) return state;
      // Flattens the groups in the order of the answer's keys. With `{ top: [a], others: [b],
      // page: 1 }` it yields a and b; `page` is not an array and adds nothing.
      const rows = Object.values(data).flatMap((group) => (Array.isArray(group) && readRows(group)) || []);
      return takeActivities(state, 'activity', body.page, data, recordList(rows, toSquareActivity));
    },
    [actionType.UPDATE_NOTIFY_FROM_USER_LIST]: (state, action) => {
      const { body, data } = readAnswer(action);
      // Without `docs` the held pages and their paging stay.
      if (!data?.docs) return state;
      // Everything except 2 lands among the user's own activities.
      const name = body.get_type === 2 ? 'myParticipate' : 'myActivity';
      return takeActivities(state, name, body.page, data, recordList(data.docs, toOwnActivity));
    },
    [squareExtraActionTypes.UPDATE_NOTIFY_FROM_USER_RECRUIT]: (state, action) => {
      const { body, data } = readAnswer(action);
      if (!data?.docs) return state;
      return takePage(state, 'recruitUser', body.page, data, recordList(data.docs, RecruitUserModel));
    },
    [squareExtraActionTypes.UPDATE_NOTIFY_FROM_USER_RECRUIT_VISIBLE]: (state, { payload }) =>
      payload?.visible === false ? state.merge({ recruitUserList: List(), ...noRecruitPaging }) : state,
    [actionType.UPDATE_NOTIFY_APPLY_STATUS]: (state, action) => {
      const { activity_id, type } = readAnswer(action).body;
      // The new count is not read from the answer but worked out here: "apply" adds one, anything
      // else takes one off, and it stops at 0.
      const joins = type === 'apply';
      return changeActivity(state, activity_id, (activity) =>
        activity.merge({
          is_join: joins,
          join_total: Math.max((activity.join_total || 0) + (joins ? 1 : -1), 0),
        }),
      );
    },
    [squareExtraActionTypes.UPDATE_SIGN_UP_RECRUIT]: (state, { payload }) =>
      changeActivity(state, payload?.body?.activity_id, (activity) => activity.set('is_recruit', 1)),
    [actionType.DELETE_NOTIFY_FROM_USER]: (state, action) => {
      // Each list is searched by itself, as the activity can stand at a different position in
      // each.
      const { activity_id } = readAnswer(action).body;
      return lists.reduce((next, name) => {
        const position = positionsById(next[name], activity_id)[0];
        // Compared with undefined because 0 is a valid position: a plain truth test would never
        // delete the first entry.
        return position === undefined ? next : next.set(name, next[name].delete(position));
      }, state);
    },
    [actionType.UPDATE_NOTIFY_MODEL_LIST]: (state, action) => {
      const models = recordList(readAnswer(action).data, ActivityModel);
      // An empty or unusable answer keeps the templates already there.
      return models.size > 0 ? state.set('activityModelList', models) : state;
    },
    [actionType.UPDATE_NOTIFY_FROM_USER_IN_ROOM]: (state, action) => {
      // A request that does not name `in_room` counts as 0.
      const { activity_id, in_room = 0 } = readAnswer(action).body;
      return changeActivity(state, activity_id, (activity) => activity.set('in_room', in_room));
    },
    // `??` lets an explicit false through and falls back to the current value only when the config
    // has none.
    [actionType.UPDATE_APP_CONFIG]: (state, { payload }) =>
      state.set('showActivity', payload?.feed?.show_activity ?? state.showActivity),
    // Everything tied to the user starts afresh; the roles are the same for whoever signs in next.
    [actionType.USER_LOGOUT]: ({ recruitMap }) => makeStart({ recruitMap }),
  },
);
