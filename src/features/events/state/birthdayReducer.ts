import { List, Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { Constant } from '@/constants/constant';
import { MINUTE } from '@/constants/time';
import { isLastPage, readAnswer, readRows } from '@/core/store/answers';
import { createReducer, type Handler } from '@/core/store/createReducer';
import { recordList } from '@/core/store/recordList';
import type { Answered } from '@/core/store/types';
import type { BirthdayFreeGift } from './birthdayAnswers';
import { BirthdayProduct, BirthdayTheme, BirthdayUser } from './birthdayRecords';

export interface BirthdayPopData {
  visible?: boolean;
  discount_id?: string;
  tag?: string;
  needCallback?: boolean;
  callback_url?: string;
}

export interface BirthdayFields {
  /** Friends to greet, as fetched so far. */
  reminderList: List<BirthdayUser>;
  /** of the last page that had rows, as with the other lists */
  limit: number;
  offset: number;
  noMoreData: boolean;
  birthdayThemes: List<BirthdayTheme>;
  birthdayProducts: List<BirthdayProduct>;
  /** the signed-in user's bit mask of `Constant` */
  privacyState: number;
  unreadEventCount: number;
  /** when the offer ends, in milliseconds */
  expireTime: number;
  /** as the server tells it, or "finish" once all is bought, or "expired" */
  specialDiscountStatus: string;
  /** time left, such as "1天2时3分" */
  countdownStr: string;
  maxBuyCount: number;
  hadBuyCount: number;
  canBuyCount: number;
  birthdayPopData: BirthdayPopData | null;
  birthdayFreeGift: BirthdayFreeGift | null;
  /** the friend chosen for a card */
  checkedBirthdayUser: BirthdayUser | null;
  sendSuccessVisible: boolean;
  sendList: List<BirthdayUser>;
  sendListLimit: number;
  sendListOffset: number;
  sendListNoMore: boolean;
  recvList: List<BirthdayUser>;
  recvListLimit: number;
  recvListOffset: number;
  recvListNoMore: boolean;
}

const BirthdayState = Record<BirthdayFields>(
  {
    reminderList: List(),
    limit: 10,
    offset: 0,
    noMoreData: false,
    birthdayThemes: List(),
    birthdayProducts: List(),
    privacyState: 0,
    unreadEventCount: 0,
    expireTime: 0,
    specialDiscountStatus: 'pending',
    countdownStr: '',
    maxBuyCount: 0,
    hadBuyCount: 0,
    canBuyCount: 0,
    birthdayPopData: {},
    birthdayFreeGift: null,
    checkedBirthdayUser: null,
    sendSuccessVisible: false,
    sendList: List(),
    sendListLimit: 10,
    sendListOffset: 0,
    sendListNoMore: false,
    recvList: List(),
    recvListLimit: 10,
    recvListOffset: 0,
    recvListNoMore: false,
  },
  'BirthdayState',
);
type BirthdayState = RecordOf<BirthdayFields>;
const start = BirthdayState();

type FieldOf<Value> = {
  [Field in keyof BirthdayFields]: BirthdayFields[Field] extends Value ? Field : never;
}[keyof BirthdayFields];

interface ListNames {
  list: FieldOf<List<BirthdayUser>>;
  noMore: FieldOf<boolean>;
  offset: FieldOf<number>;
  limit: FieldOf<number>;
}

const takePage =
  ({ list, noMore, offset, limit }: ListNames, fields: { action_type?: string } = {}) =>
  (state: BirthdayState, action: Answered<'/activity/operator#birthday_list'>) => {
    const { body, data } = readAnswer(action);
    const held = body.offset ? state[list] : List<BirthdayUser>();
    const rows = readRows(data?.docs) ?? [];
    if (!data || rows.length === 0) return state.set(list, held).set(noMore, true);
    const users = held.concat(rows.map((row) => BirthdayUser({ ...row, ...fields })));
    return state.merge({
      [list]: users,
      [noMore]: isLastPage(data.total, users.size, rows),
      [offset]: data.offset,
      [limit]: data.limit,
    });
  };

function timeLeft(expireTime: number): string {
  const minutes = Math.floor(Math.max(expireTime - Date.now(), 0) / MINUTE);
  return `${Math.floor(minutes / 1440)}天${Math.floor(minutes / 60) % 24}时${minutes % 60}分`;
}

const hidesCount = (privacyState: number) => (privacyState & Constant.DISABLE_BIRTHDAY_EVENT_COUNT) !== 0;

const takeOffer: Handler<BirthdayState, typeof newActionTypes.GET_BIRTHDAY_PRODUCT_LIST> = (
  state,
  action,
) => {
  const data = readAnswer(action).data ?? {};
  const expireTime = data.expire_time || 0;
  return state.merge({
    birthdayProducts: recordList(data.good_list, BirthdayProduct),
    birthdayFreeGift: data.free_gift ?? null,
    expireTime,
    maxBuyCount: data.max_buy_count || 0,
    hadBuyCount: data.had_buy_count || 0,
    canBuyCount: data.can_buy_count || 0,
    specialDiscountStatus: data.status,
    countdownStr: timeLeft(expireTime),
  });
};

const buy: Handler<BirthdayState, typeof newActionTypes.BUY_BIRTHDAY_PRODUCT_SUCCESS> = (
  state,
  { payload },
) => {
  const products = state.birthdayProducts;
  const bought = payload ? products.findIndex(({ good_type }) => good_type === payload.good_type) : -1;
  if (bought < 0) return state;
  const canBuyCount = state.canBuyCount - 1;
  return state.merge({
    birthdayProducts: products.update(bought, (product) => product!.set('had_buy', true)),
    hadBuyCount: state.hadBuyCount + 1,
    canBuyCount,
    specialDiscountStatus: canBuyCount === 0 ? 'finish' : state.specialDiscountStatus,
  });
};

const markSent: Handler<BirthdayState, typeof newActionTypes.SET_BLESS_CONFIG_SUCCESS> = (
  state,
  { payload },
) => {
  const reminders = state.reminderList;
  const greeted = payload ? reminders.findIndex(({ event_id }) => event_id === payload.event_id) : -1;
  if (greeted < 0) return state;
  const { theme_type, send_time_str } = payload;
  const user = reminders.get(greeted)!.merge({ status: 'sended', theme_type, send_time_str });
  return state.merge({
    reminderList: reminders.set(greeted, user),
    checkedBirthdayUser: user,
    sendSuccessVisible: true,
  });
};

/** Friends' birthdays, the cards for them, and the offers around the user's own. */
export const birthdayReducer = createReducer<BirthdayState>(start, {
  [newActionTypes.GET_BIRTHDAY_REMINDER_LIST]: takePage({
    list: 'reminderList',
    noMore: 'noMoreData',
    offset: 'offset',
    limit: 'limit',
  }),
  [newActionTypes.GET_BIRTHDAY_SEND_LIST]: takePage(
    { list: 'sendList', noMore: 'sendListNoMore', offset: 'sendListOffset', limit: 'sendListLimit' },
    { action_type: 'send' },
  ),
  [newActionTypes.GET_BIRTHDAY_RECV_LIST]: takePage(
    { list: 'recvList', noMore: 'recvListNoMore', offset: 'recvListOffset', limit: 'recvListLimit' },
    { action_type: 'recv' },
  ),
  [newActionTypes.GET_BIRTHDAY_THEME_LIST]: (state, action) =>
    state.set('birthdayThemes', recordList(readAnswer(action).data?.themes, BirthdayTheme)),
  [newActionTypes.GET_BIRTHDAY_PRODUCT_LIST]: takeOffer,
  [newActionTypes.SET_BIRTHDAY_FREE_GIFT]: (state, { payload }) => state.set('birthdayFreeGift', payload),
  [newActionTypes.BUY_BIRTHDAY_PRODUCT_SUCCESS]: buy,
  [newActionTypes.UPDATE_USER_PRIVACY_STATE]: (state, { payload }) => {
    const privacyState = payload?.state || 0;
    const next = state.set('privacyState', privacyState);
    return hidesCount(privacyState) ? next.set('unreadEventCount', 0) : next;
  },
  [newActionTypes.GET_BIRTHDAY_UNREAD_EVENT_COUNT]: (state, action) =>
    state.set('unreadEventCount', hidesCount(state.privacyState) ? 0 : readAnswer(action).data?.count || 0),
  [newActionTypes.UPDATE_COUNTDOWN_STR]: (state) => {
    const next = state.set('countdownStr', timeLeft(state.expireTime));
    return state.expireTime < Date.now() ? next.set('specialDiscountStatus', 'expired') : next;
  },
  [newActionTypes.SET_BIRTHDAY_SURPRISE_VISIBLE_STATUS]: (state, { payload }) =>
    state.set('birthdayPopData', payload),
  [newActionTypes.SET_BLESS_CONFIG_SUCCESS]: markSent,
  [newActionTypes.SET_CHECKED_BIRTHDAY_USER]: (state, { payload }) =>
    state.set('checkedBirthdayUser', payload),
  [newActionTypes.SET_SEND_WISHES_SUCCESS_VISIBLE]: (state, { payload }) =>
    state.set('sendSuccessVisible', payload?.visible ?? false),
  [actionType.USER_LOGOUT]: () => start,
});
