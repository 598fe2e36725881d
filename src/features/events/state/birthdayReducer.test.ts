import { actionType, newActionTypes as types } from '@/constants/actionTypes';
import { Constant } from '@/constants/constant';
import { MINUTE } from '@/constants/time';
import { updateUserPrivacy } from '@/socialData/state/userActions';
import { createTestStore } from '@/testing';
import { sendOddAnswers } from '@/testing/oddAnswers';
import { success } from '@/testing/posts';
import {
  buyProductSuccess,
  setBirthdayFreeGift,
  setBlessConfigSuccess,
  setCheckedBirthdayUser,
  updateCountdownStr,
} from './birthdayActions';
import { birthdayReducer } from './birthdayReducer';

const NOW = new Date(2024, 4, 3, 12).getTime();
let store: ReturnType<typeof createTestStore>;
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  store = createTestStore();
});
afterEach(() => {
  jest.useRealTimers();
});
const now = () => store.getState().birthday;
const take = (type: string, data?: unknown, body: object = {}) =>
  store.dispatch(success(type, data, { body }));
const rows = (first: number, count: number) =>
  Array.from({ length: count }, (_, i) => ({ event_id: `e${first + i}` }));

test('reminders and both histories page on by offset, and end at the total or at an empty page', () => {
  const load = (type: string, offset: number, count: number) =>
    take(type, { docs: rows(offset, count), total: 25, offset, limit: 10 }, { offset });
  const type = types.GET_BIRTHDAY_REMINDER_LIST;
  const look = () => [now().reminderList.size, now().offset, now().noMoreData];
  load(type, 0, 10);
  load(type, 10, 10);
  expect(look()).toEqual([20, 10, false]);
  load(type, 20, 5);
  expect(look()).toEqual([25, 20, true]);
  load(type, 30, 0);
  expect(look()).toEqual([25, 20, true]);
  take(type);
  expect(look()).toEqual([0, 20, true]);

  load(types.GET_BIRTHDAY_SEND_LIST, 0, 1);
  load(types.GET_BIRTHDAY_RECV_LIST, 0, 2);
  expect([now().sendList, now().recvList].map((list) => [list.size, list.get(0)!.action_type])).toEqual([
    [1, 'send'],
    [2, 'recv'],
  ]);
});

test('the offer counts down, sells what may be bought, and ends', () => {
  const day = 1440 * MINUTE;
  const offer = {
    good_list: [{ good_type: 'frame', had_buy: false }, { good_type: 'ring' }],
    free_gift: { name: '蛋糕', sended: false },
    expire_time: NOW + day + 123.5 * MINUTE,
    can_buy_count: 2,
    status: 'on_going',
  };
  const look = () => [now().countdownStr, now().specialDiscountStatus];
  take(types.GET_BIRTHDAY_PRODUCT_LIST, offer);
  expect(look()).toEqual(['1天2时3分', 'on_going']);
  expect(
    now()
      .birthdayProducts.map(({ had_buy }) => had_buy)
      .toArray(),
  ).toEqual([false, true]);

  const product = now().birthdayProducts.get(0)!;
  store.dispatch(buyProductSuccess(product));
  expect([now().hadBuyCount, now().canBuyCount, look()[1]]).toEqual([1, 1, 'on_going']);
  expect(now().birthdayProducts.get(0)!.had_buy).toBe(true);
  store.dispatch(buyProductSuccess(product.set('good_type', 'unknown')));
  expect(now().canBuyCount).toBe(1);
  store.dispatch(buyProductSuccess(product));
  expect([now().canBuyCount, look()[1]]).toEqual([0, 'finish']);

  jest.setSystemTime(offer.expire_time + 1);
  store.dispatch(updateCountdownStr());
  expect(look()).toEqual(['0天0时0分', 'expired']);
  take(types.GET_BIRTHDAY_PRODUCT_LIST, offer);
  expect(look()).toEqual(['0天0时0分', 'on_going']);
  store.dispatch(setBirthdayFreeGift(null));
  expect(now().birthdayFreeGift).toBeNull();
});

test('a card that the host has sent marks its friend and opens the dialog', () => {
  take(types.GET_BIRTHDAY_REMINDER_LIST, { docs: rows(0, 2), total: 2 });
  const before = now();
  store.dispatch(setBlessConfigSuccess({ event_id: 'unknown' }));
  expect(now()).toBe(before);
  store.dispatch(setBlessConfigSuccess({ event_id: 'e1', theme_type: 'cake', send_time_str: '5月4日' }));
  expect(now().reminderList.get(1)).toMatchObject({ status: 'sended', theme_type: 'cake' });
  expect(now().checkedBirthdayUser).toBe(now().reminderList.get(1));
  expect(now().sendSuccessVisible).toBe(true);
  store.dispatch(setCheckedBirthdayUser(null));
  expect(now().checkedBirthdayUser).toBeNull();
});

test('a user who hides birthday events has none unread', () => {
  const count = (data?: object) => {
    take(types.GET_BIRTHDAY_UNREAD_EVENT_COUNT, data);
    return now().unreadEventCount;
  };
  expect([count({ count: 3 }), count(), count({ count: 4 })]).toEqual([3, 0, 4]);
  store.dispatch(updateUserPrivacy({ state: Constant.DISABLE_BIRTHDAY_EVENT_COUNT | 1 }));
  expect([now().unreadEventCount, count({ count: 5 })]).toEqual([0, 0]);
  store.dispatch(updateUserPrivacy({ state: 1 }));
  expect([now().unreadEventCount, count({ count: 5 })]).toEqual([0, 5]);
  store.dispatch({ type: actionType.USER_LOGOUT });
  expect(now()).toBe(birthdayReducer(undefined, { type: '' }));
});

test('whatever the server answers, nothing breaks', () => {
  sendOddAnswers(birthdayReducer, ['docs', 'themes', 'good_list'], [{}, { offset: 10 }]);
});
