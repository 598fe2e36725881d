/*
 * Feeds answers and actions to a fresh store and reads the activity state back. It covers paging,
 * changes that must reach several lists, and what survives closing the applicants' dialog or
 * signing out. `take` stands for a successful request: the reducer sees both the body that was
 * asked and the data that came back.
 */
import { actionType } from '@/constants/actionTypes';
import { squareExtraActionTypes } from '@/features/square/state/records';
import { updateAppConfig, updateNotifyRecruitVisible } from '@/features/square/state/squareActions';
import { createTestStore } from '@/testing';
import { sendOddAnswers } from '@/testing/oddAnswers';
import { success } from '@/testing/posts';
import { activityReducer } from './activityReducer';

let store: ReturnType<typeof createTestStore>;
// Lists and paging gather in the store, so sharing one would let tests affect each other.
beforeEach(() => {
  store = createTestStore();
});
const now = () => store.getState().activity;
/**
 * Without `data` it acts as an answer that brought nothing.
 */
const take = (type: string, body: object, data?: unknown) => store.dispatch(success(type, data, { body }));
const docs = (...names: string[]) => names.map((_id) => ({ _id, join_total: 0 }));
/**
 * Joins the ids in list order, so "abc" checks content, order and repeats at once.
 */
const ids = (list: 'activityList' | 'myActivityList' | 'myParticipateList') =>
  now()
    [list].map(({ _id }) => _id)
    .join('');

test('the square collects its activities from all groups of the answer, page by page', () => {
  // Both forms that a start time can take. Each is in local time, so the expected texts hold in
  // any time zone.
  const begin_time = [new Date(2024, 2, 7, 20, 5).getTime(), '2024-03-08T21:00:00'];
  // Two groups beside four counts; the counts must not be taken for groups.
  const first = {
    top: [{ _id: 'a', begin_time, user_recruit: { status: 1, right: 0 }, recruit_info: { status: 1 } }],
    others: docs('b'),
    page: 1,
    pages: 2,
    total: 3,
    limit: 2,
  };
  take(actionType.UPDATE_NOTIFY_GET_ACTIVITY_LIST, { page: 1 }, first);
  const [a, b] = now().activityList;
  expect(a).toMatchObject({
    beginTimeDisplay: ['03月07日 20:05', '03月08日 21:00'],
    is_recruit: 1,
    manageable_recruit_status: 0,
    recruit_info: { status: 1, introduction: '' },
  });
  // Without `user_recruit` the right falls back to 1 and the status to 0.
  expect(b).toMatchObject({
    beginTimeDisplay: [],
    is_recruit: 0,
    manageable_recruit_status: 1,
    recruit_info: null,
  });

  take(actionType.UPDATE_NOTIFY_GET_ACTIVITY_LIST, { page: 2 }, { others: docs('c'), page: 2, pages: 2 });
  expect([ids('activityList'), now().activityPage]).toEqual(['abc', 2]);
  // An empty answer for page 1 keeps what is held, while the one below, with rows, replaces it and
  // drops "c".
  take(actionType.UPDATE_NOTIFY_GET_ACTIVITY_LIST, { page: 1 });
  expect(ids('activityList')).toBe('abc');
  take(actionType.UPDATE_NOTIFY_GET_ACTIVITY_LIST, { page: 1 }, first);
  expect(ids('activityList')).toBe('ab');
});

test('an activity whose count is null has nobody taking part', () => {
  const own = { docs: [{ _id: 'a', join_total: null }] };
  take(actionType.UPDATE_NOTIFY_FROM_USER_LIST, { get_type: 1, page: 1 }, own);
  expect(now().myActivityList.get(0)?.join_total).toBe(0);
});

test('what the user does to an activity shows in each list that has it, and nowhere else', () => {
  // `cur_type` "join" makes `is_join` true from the start, so the cancel below has something to
  // change.
  const load = (get_type: number, ...names: string[]) =>
    take(
      actionType.UPDATE_NOTIFY_FROM_USER_LIST,
      { get_type, page: 1 },
      { docs: docs(...names).map((doc) => ({ ...doc, cur_type: 'join' })), pages: 1 },
    );
  // "a" is in the square's list and among those taken part in, "d" only among the user's own.
  take(actionType.UPDATE_NOTIFY_GET_ACTIVITY_LIST, { page: 1 }, { list: docs('a', 'b') });
  load(2, 'a', 'c');
  load(1, 'd');
  expect([ids('myParticipateList'), ids('myActivityList')]).toEqual(['ac', 'd']);

  // Kept to check below that a list without "a" remains the very same object.
  const { myActivityList } = now();
  const join = (type: string) => take(actionType.UPDATE_NOTIFY_APPLY_STATUS, { activity_id: 'a', type });
  const look = () =>
    [now().activityList, now().myParticipateList].map((list) => [
      list.get(0)!.is_join,
      list.get(0)!.join_total,
    ]);
  // The count is already 0 and must not fall to -1.
  join('cancel');
  expect(look()).toEqual([
    [false, 0],
    [false, 0],
  ]);
  join('apply');
  expect(look()).toEqual([
    [true, 1],
    [true, 1],
  ]);
  take(actionType.UPDATE_NOTIFY_FROM_USER_IN_ROOM, { activity_id: 'a', in_room: 1 });
  store.dispatch({
    type: squareExtraActionTypes.UPDATE_SIGN_UP_RECRUIT,
    payload: { body: { activity_id: 'a' } },
  });
  expect(now().myParticipateList.get(0)).toMatchObject({ in_room: 1, is_recruit: 1 });
  expect(now().myActivityList).toBe(myActivityList);

  // Goes from both lists, while the page count of the last answer stays as it was.
  take(actionType.DELETE_NOTIFY_FROM_USER, { activity_id: 'a' });
  expect([ids('activityList'), ids('myParticipateList'), now().myParticipatePages]).toEqual(['b', 'c', 1]);
  // For an id that no list holds, deleting and joining return the same state object, so nothing
  // that depends on it sees a change.
  const before = now();
  take(actionType.DELETE_NOTIFY_FROM_USER, { activity_id: 'a' });
  join('apply');
  expect(now()).toBe(before);
});

test('applicants go when their dialog closes; the roles outlast the sign-out', () => {
  const type = squareExtraActionTypes.UPDATE_NOTIFY_FROM_USER_RECRUIT;
  take(type, { page: 1 }, { docs: [{ uid: 1 }], page: 1, pages: 1 });
  // Only `visible: false` clears; opening leaves the rows and their paging alone.
  store.dispatch(updateNotifyRecruitVisible({ visible: true }));
  expect(now()).toMatchObject({ recruitUserPage: 1, recruitUserPages: 1 });
  store.dispatch(updateNotifyRecruitVisible({ visible: false }));
  expect([now().recruitUserList.size, now().recruitUserPage]).toEqual([0, null]);

  // A config that says nothing about activities keeps the current value.
  store.dispatch(updateAppConfig({ feed: {} }));
  expect(now().showActivity).toBe(true);
  store.dispatch(updateAppConfig({ feed: { show_activity: false } }));
  expect(now().showActivity).toBe(false);
  // `showActivity` returns to its default, true, whereas the roles are carried over.
  store.dispatch({ type: actionType.USER_LOGOUT });
  expect([now().showActivity, [...now().recruitMap.keys()]]).toEqual([
    true,
    ['sponsor', 'partner', 'grapher', 'host'],
  ]);
});

test('whatever the server answers, nothing breaks', () => {
  // The second body asks for page 2 with `get_type` 2, which leads through the appending branch
  // and into `myParticipateList`.
  sendOddAnswers(activityReducer, ['data', 'docs', 'list'], [{}, { page: 2, get_type: 2, activity_id: 'a' }]);
});
