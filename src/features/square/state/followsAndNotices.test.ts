/*
 * Runs the follow and notice reducers through a test store and checks the state they leave behind.
 * Answers are built with success and taps with the action creators. Each test has its own store,
 * but inside a test the order counts, as later expectations rest on earlier dispatches. The skip
 * in the request's body matters as much as the rows, since it decides between a first and a
 * further page.
 */
import { actionType } from '@/constants/actionTypes';
import { createTestStore } from '@/testing';
import { success } from '@/testing/posts';
import { clearFansDataRecord, updateNewUserRecommendSelectStatus } from './followListActions';
import { readMessageCount, updateMessageCount } from './messageCountActions';
import { updateMomentConcernOneStatus } from './momentActions';

/**
 * Ids run on from first, so users(10, {}, 10) gives u10 to u19; fields come last and would
 * override id or name.
 */
const users = (count: number, fields: object = {}, first = 0) =>
  Array.from({ length: count }, (_, i) => ({ id: `u${first + i}`, name: '小岛', ...fields }));

test('a follow turns the button in every list of people but that of live hosts', () => {
  const store = createTestStore();
  const load = (type: string, datas: object[], extra: object = {}) =>
    store.dispatch(
      success(type, { datas, total: 25, skip: 0, limit: 10, ...extra }, { body: { skip: null } }),
    );
  load(actionType.UPDATE_FANS_LIST, [...users(9), ...users(1, { is_followed: true }, 9)]);
  load(actionType.UPDATE_CONCERNS_LIST, users(2));
  load(actionType.UPDATE_RECOMMEND_USER_LIST, users(2));
  load(
    actionType.UPDATE_FOLLOW_FM_HOST_LIST,
    [
      { id: 'u0', ol_status: '2:170:880001:audio:ktv:1:' },
      { id: 'u1', ol_status: '0:170:880001:audio:ktv' },
      { id: 'u2', ol_status: '3:170:880002:undercover:' },
      { id: 'u3' },
    ],
    { follow_count: 7 },
  );
  const look = () => {
    const { fansList, concernList, moreFollow } = store.getState();
    const lists = [
      fansList.fansList,
      concernList.concernList,
      moreFollow.recommendUserList,
      concernList.fmConcernList,
    ];
    return lists.map((list) => list.get(0)!.concerned);
  };
  // u0 came without is_followed, so each list's own default shows: null for fans, true for
  // followed users and live hosts, false for suggested ones.
  expect(look()).toEqual([null, true, false, true]);
  expect(store.getState().fansList.fansList.get(9)!.concerned).toBe(true);
  const { fmConcernList, fmFollowCount } = store.getState().concernList;
  // A status beginning with 0 gives no room although it names 880001, and neither does a missing
  // status.
  expect([fmFollowCount, fmConcernList.map(({ roomInfo }) => roomInfo).toArray()]).toEqual([
    7,
    [{ type: 'ktv', id: '880001' }, null, { type: 'undercover', id: '880002' }, null],
  ]);

  // No follows value is sent, so each copy flips from its own state: null to true, true to false,
  // false to true. The host's row keeps its true.
  store.dispatch(updateMomentConcernOneStatus({ followId: 'u0' }));
  expect(look()).toEqual([true, false, true, true]);
});

test('fans page on, keep their place at an empty page, and page again after the screen was closed', () => {
  const store = createTestStore();
  const load = (datas: object[], skip: number | null) =>
    store.dispatch(
      success(
        actionType.UPDATE_FANS_LIST,
        { datas, total: 25, skip: skip ?? 0, limit: 10 },
        { body: { skip } },
      ),
    );
  load(users(10), null);
  load(users(10, {}, 10), 10);
  expect(store.getState().fansList).toMatchObject({ skip: 10, limit: 10, noMoreData: false });
  // The answer says skip 20 but brings no rows, so skip stays at 10 and noMoreData turns true.
  load([], 20);
  expect(store.getState().fansList).toMatchObject({ skip: 10, noMoreData: true });
  store.dispatch(clearFansDataRecord());
  expect([store.getState().fansList.noMoreData, store.getState().fansList.fansList.size]).toEqual([
    false,
    20,
  ]);
  // A skip of 0 counts as a first page here, so the 20 held rows give way to these 3.
  load(users(3), 0);
  expect(store.getState().fansList.fansList.size).toBe(3);
});

test('new users start with everybody ticked', () => {
  const store = createTestStore();
  // No rows are held yet; this early tap must not leave row 2 unticked once the list arrives.
  store.dispatch(updateNewUserRecommendSelectStatus({ index: 2 }));
  store.dispatch(
    success(actionType.UPDATE_NEW_USER_RECOMMEND_LIST, { datas: users(3) }, { body: { limit: 10 } }),
  );
  store.dispatch(updateNewUserRecommendSelectStatus({ index: 2 }));
  const ticks = store.getState().newUserRecommend.recommendUserList.map(({ selected }) => selected);
  expect(ticks.toArray()).toEqual([true, true, false]);
});

test('counters of notices: counted, read, counted again', () => {
  const store = createTestStore();
  const counts = () => {
    const { likeCount, replyCount, followCount, atCount } = store.getState().squareMessage;
    return [likeCount, replyCount, followCount, atCount].map((counter) => counter?.unreadNumber);
  };
  const empty = store.getState();
  // With no counter to reset, reading must return the very same state object, hence toBe.
  store.dispatch(readMessageCount({ id: 'square_message_commented_id' }));
  expect(store.getState()).toBe(empty);
  store.dispatch(
    updateMessageCount({
      data: [
        { type: 1, count: 3, last_time: 9 },
        { type: 4, count: 0 },
        { type: 5, count: 8 },
      ],
    }),
  );
  // Type 5 matches none of the four counters and is dropped. A count of 0 still creates its
  // counter, whereas kinds missing from the answer stay undefined.
  expect(counts()).toEqual([3, undefined, undefined, 0]);
  expect(store.getState().squareMessage.likeCount!.toJS()).toEqual({
    unreadNumber: 3,
    time: 9,
    message_type: 1,
    id: 'square_message_like_id',
  });
  store.dispatch(readMessageCount({ id: 'square_message_like_id' }));
  store.dispatch(updateMessageCount({ data: [{ type: 2, count: 1 }] }));
  expect(counts()).toEqual([0, 1, undefined, 0]);
});

test('notices page on; the list of new followers ends only with an empty page', () => {
  const store = createTestStore();
  const load = (type: string, count: number, skip: number | null) =>
    store.dispatch(
      success(
        type,
        { datas: users(count, { posters: ['A', 'B', 'C'] }), total: 12, skip, limit: 10, userId: 'me' },
        { body: { skip } },
      ),
    );
  const likes = () => store.getState().squareMessageLike;
  load(actionType.UPDATA_MESSAGE_LIKE_LIST, 10, null);
  expect(likes().noMoreData).toBe(false);
  // The second page repeats the ids u0 and u1, yet 10 + 2 rows make 12: notices aren't merged by
  // id. 12 also equals the total, which ends the list.
  load(actionType.UPDATA_MESSAGE_LIKE_LIST, 2, 10);
  expect(likes()).toMatchObject({ noMoreData: true, total: 12, skip: 10, userId: 'me' });
  expect([likes().likeMessageList.size, likes().likeMessageList.get(0)!.posters]).toEqual([
    12,
    ['C', 'B', 'A'],
  ]);
  load(actionType.UPDATA_MESSAGE_LIKE_LIST, 1, 0);
  expect(likes().likeMessageList.size).toBe(1);

  const follows = () => store.getState().squareMessageFollow;
  // All 12 of 12 are held, yet this list stays open; the empty answer closes it and leaves the
  // rows.
  load(actionType.UPDATA_MESSAGE_FOLLOW_LIST, 12, null);
  expect(follows().noMoreData).toBe(false);
  load(actionType.UPDATA_MESSAGE_FOLLOW_LIST, 0, 12);
  expect([follows().noMoreData, follows().followMessageList.size]).toEqual([true, 12]);
});
