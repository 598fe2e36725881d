/*
 * Sends the reducer success actions shaped like server answers, through a real store, and reads
 * the `aiAvator` state after each. Small builders make numbered pictures, full page loads and
 * polls, so that an expected list can be written as ranges of numbers. Many checks use `toBe`,
 * because the reducer promises to keep the same objects while nothing has changed. The store is
 * new for each test, so no pictures carry over.
 */
import { actionType, newActionTypes as types } from '@/constants/actionTypes';
import { settings } from '@/constants/settings';
import {
  removeAiAvators,
  removeAiCpIAvatorInvite,
  updateAiCpAvatarHideStatus,
} from '@/socialData/state/userActions';
import { createTestStore } from '@/testing';
import { sendOddAnswers } from '@/testing/oddAnswers';
import { success } from '@/testing/posts';
import { aiAvatorReducer } from './aiAvatorReducer';

let store: ReturnType<typeof createTestStore>;
beforeEach(() => {
  store = createTestStore();
});
const now = () => store.getState().aiAvator;
const take = (type: string, data?: unknown, request: object = {}) =>
  store.dispatch(success(type, data, request));
/** Pictures numbered `from` to `to`. */
const rows = (from: number, to: number, fields: object = {}) =>
  Array.from({ length: to - from + 1 }, (_, i) => ({ _id: String(from + i), ...fields }));
/**
 * A page load as a list asks for it: the request's `skip` decides between replacing and appending,
 * and the pagination sets the paging fields.
 */
const load = (records: object[] | undefined, skip: number, total = 60) =>
  take(types.UPDATE_AI_AVATAR_LIST, { records, pagination: { skip, limit: 30, total } }, { body: { skip } });
/**
 * A poll carries the `refreshFirstPage` mark and no pagination, so it leaves the paging fields
 * alone.
 */
const poll = (records?: object[]) =>
  take(types.UPDATE_AI_AVATAR_LIST, { records }, { body: { skip: 0 }, others: { refreshFirstPage: true } });
const shown = () =>
  now()
    .aiAvatorList.map(({ _id }) => Number(_id))
    .toArray();
const numbers = (from: number, to: number) => rows(from, to).map(({ _id }) => Number(_id));

test('pictures are loaded page by page', () => {
  load(rows(1, 30), 0);
  // 59 pictures are held out of a total of 60, so the list is not yet at its end.
  load(rows(31, 59), 30);
  expect([now().aiAvatorList.size, now().noMoreAiAvator, now().aiAvatorListSkip]).toEqual([59, false, 30]);
  // Without records the list stays, while the pagination still counts: a total of 59 is now
  // reached.
  load(undefined, 0, 59);
  expect([now().aiAvatorList.size, now().noMoreAiAvator, now().aiAvatorListSkip]).toEqual([59, true, 0]);
  load([], 0, 0);
  expect([now().aiAvatorList.size, now().noMoreAiAvator]).toEqual([0, true]);
});

test('a poll renews the head of the list, and only pictures that changed are new objects', () => {
  // Nothing is held yet, so this poll is taken like a first load.
  poll(rows(1, 25));
  expect(shown()).toEqual(numbers(1, 25));
  const before = now();
  poll(rows(1, 25));
  poll();
  expect(now()).toBe(before);
  // Only picture 1 differs. The first `true` therefore stands at index 1: picture 1 is a new
  // object and picture 2 the old one.
  poll([{ _id: '1', generate_status: 'success' }, ...rows(2, 25)]);
  expect(
    now()
      .aiAvatorList.map((picture, i) => picture === before.aiAvatorList.get(i))
      .indexOf(true),
  ).toBe(1);

  load(rows(1, 30), 0);
  load(rows(31, 60), 30);
  // The poll ends with 31, so the held list goes on after 31, from 32. Pictures 29 and 30 stood
  // before that point and were not sent again, so they drop out.
  poll([{ _id: '99' }, ...rows(1, 28), { _id: '31' }]);
  expect(shown()).toEqual([99, ...numbers(1, 28), ...numbers(31, 60)]);
});

test.each([30, 60])(
  'with %i pictures held, a new order loses none and the next page repeats none',
  (held) => {
    for (let skip = 0; skip < held; skip += 30) load(rows(skip + 1, skip + 30), skip, 100);
    // The new order pushes picture 30 off the first page. The poll ends with 29, and what was held
    // after 29 is kept, so 30 survives even when just 30 were held.
    poll([{ _id: '999' }, ...rows(1, 29)]);
    expect(shown()).toEqual([999, ...numbers(1, held)]);
    // With the new order in front, the server's page at `skip` 30 starts with picture 30, which is
    // already held and must not appear twice.
    load(rows(held, held + 29), held, 101);
    expect(shown()).toEqual([999, ...numbers(1, held + 29)]);
  },
);

test('a deletion moves the next page up, and an empty page ends the list whatever its total', () => {
  load(rows(1, 30), 0);
  store.dispatch(removeAiAvators({ order_ids: ['1', '2', '77'] }));
  // Two of the three ids are held, so `skip` falls from 0 to -2, and -2 + 30 = 28 is where the
  // next page begins.
  expect(now().aiAvatorListSkip + now().aiAvatorListLimit).toBe(28);
  // The total still says 60 with 28 pictures held; the empty page alone ends the list.
  load([], 28);
  expect(now().noMoreAiAvator).toBe(true);
});

test('allowance and styles change apart, and stay the same objects while they say the same', () => {
  const stats = { total_generated: 3, free_usage_info: { month: 5 } };
  take(types.UPDATE_AI_AVATAR_CONFIG, { stats, supports: [{ type: 'anime', name: '动漫' }] });
  const before = now();
  expect(before.aiAvatorConfig).toMatchObject({ total_generated: 3, has_free: true });
  // `free_usage_info` is a new object with the same content, which must not count as a change.
  take(types.UPDATE_AI_AVATAR_CONFIG, { stats: { ...stats, free_usage_info: { month: 5 } } });
  take(types.UPDATE_AI_AVATAR_CONFIG, { supports: [{ type: 'anime', name: '动漫' }] });
  expect(now()).toBe(before);
  take(types.UPDATE_AI_CP_AVATAR_CONFIG, { stats: { has_free: false } });
  expect([now().aiCpAvatorConfig.has_free, now().aiAvatorConfig]).toEqual([false, before.aiAvatorConfig]);
});

test('couple photos and invitations come whole; pictures are hidden and removed', () => {
  const generated_image_url = `https://${settings.imageHostWords[0]}/a.png`;
  take(types.UPDATE_AI_CP_AVATAR_LIST, { records: [{ _id: '1', generated_image_url }, { _id: '2' }] });
  const [first, second] = now().aiCpAvatorList;
  expect([first!.url, second!.url, second!.defaultUrl]).toEqual([generated_image_url, '', '']);
  expect(first!.defaultUrl).toContain('400x400');
  store.dispatch(updateAiCpAvatarHideStatus({ order_id: '2', hide_status: true }));
  expect(
    now()
      .aiCpAvatorList.map(({ hide }) => hide)
      .toArray(),
  ).toEqual([false, true]);
  // For couple photos an answer without records means that there are none; for invitations, below,
  // an answer without orders changes nothing.
  take(types.UPDATE_AI_CP_AVATAR_LIST, {});
  expect(now().aiCpAvatorList.size).toBe(0);

  take(types.UPDATE_AI_CP_AVATOR_INVITE_LIST, { orders: rows(1, 2) });
  take(types.UPDATE_AI_CP_AVATOR_INVITE_LIST, {});
  store.dispatch(removeAiCpIAvatorInvite({ order_id: '1' }));
  expect(
    now()
      .aiCpAvatorInviteList.map(({ _id }) => _id)
      .toArray(),
  ).toEqual(['2']);

  load(rows(1, 5), 0);
  store.dispatch(removeAiAvators({ order_ids: ['2', '4', '9'] }));
  expect(shown()).toEqual([1, 3, 5]);
  const before = now();
  // No ids, or ids that are not held, must give back the very same state.
  for (const order_ids of [[], ['9']]) store.dispatch(removeAiAvators({ order_ids }));
  store.dispatch(updateAiCpAvatarHideStatus({ order_id: '9', hide_status: true }));
  expect(now()).toBe(before);
  store.dispatch({ type: actionType.USER_LOGOUT });
  expect(now()).toBe(aiAvatorReducer(undefined, { type: '' }));
});

test('whatever the server answers, nothing breaks', () => {
  sendOddAnswers(aiAvatorReducer, ['records', 'orders', 'supports'], [{}, { skip: 30 }]);
});
