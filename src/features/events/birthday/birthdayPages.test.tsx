/*
 * Runs the birthday pages against a scripted server, with the store, routes, toasts and messages
 * to the host open to inspection. Each test opens a page through `openPage`, which picks an answer
 * by the request's `action`, then taps as a user would and checks what was shown or sent. Time is
 * faked, so countdowns and closing animations move only through `pass`. Held answers keep a
 * request pending while the test acts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { popRoute } from '@/core/routing/navigation';
import { type HttpReply, ok } from '@/testing/http';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { openSignedIn, type Scene } from '@/testing/signedIn';
import { pull, reachEnd } from '@/testing/touches';
import { DatePicker } from '@/ui/dialog/DatePicker';
import { setBlessConfigSuccess, updateCountdownStr } from '../state/birthdayActions';

beforeEach(() => jest.useFakeTimers());

const OPERATOR = '/activity/operator';
type Answers = Record<string, HttpReply | (() => HttpReply | Promise<HttpReply>)>;
/**
 * Reads the fields from the body, or from the query string when there is none. Values from a query
 * are strings, which is why offsets are compared as '0' and '5' below.
 */
const fieldsOf = ({ url, body }: { url: string; body?: any }) =>
  body ?? Object.fromEntries(new URL(url).searchParams);

/** `answers` go by the operation's action. */
async function openPage(route: Scene['route'], answers: Answers, prepare?: Scene['prepare']) {
  const page = await openSignedIn({
    route,
    prepare,
    answers: {
      [OPERATOR]: (call) => {
        // Looked up anew for each call, so a test may change `answers` midway. An action without
        // an entry gets a plain `ok()`.
        const answer = answers[fieldsOf(call).action] ?? ok();
        return typeof answer === 'function' ? answer() : answer;
      },
    },
  });
  const askedFor = (action: string) =>
    page
      .asked(OPERATOR)
      .map(fieldsOf)
      .filter((fields) => fields.action === action);
  return { ...page, askedFor };
}

describe('the shop', () => {
  const EXPIRED = '生日惊喜已过期';
  // Used as an answer itself, it is called per request, and `expire_time` then counts from that
  // request.
  const offer = (fields: object = {}) =>
    ok({
      good_list: [{ good_type: 'a+b', name: '皇冠', had_buy: false }],
      expire_time: Date.now() + 90_000,
      max_buy_count: 2,
      can_buy_count: 2,
      status: 'on_going',
      ...fields,
    });

  test('neither an earlier offer nor a failed load ends this one; its own countdown does', async () => {
    // The first load fails. Replacing this entry later lets the pull to refresh succeed.
    const answers: Answers = { discount_info: 'offline' };
    const { routes } = await openPage('BirthdayShop', answers, (store) =>
      store.dispatch(updateCountdownStr()),
    );
    await pass(180_000);
    expect(screen.queryByText(EXPIRED)).toBeNull();

    answers.discount_info = offer();
    await pull();
    // The 90 seconds left read as one whole minute.
    screen.getByText('倒计时：0天0时1分');
    await pass(120_000);
    screen.getByText('倒计时：0天0时0分');
    // A countdown that reads zero does not yet bring the notice; it is there a minute later.
    expect(screen.queryByText(EXPIRED)).toBeNull();
    await pass(60_000);
    screen.getByText(EXPIRED);
    await tap('好的');
    expect(routes()).toEqual(['BottomTabScreen']);
  });

  test('an ended offer still hands over its gift first', async () => {
    await openPage('BirthdayShop', {
      discount_info: offer({ status: 'expired', free_gift: { sended: false } }),
    });
    // The notice has to wait until the gift is accepted and its dialog has had time to close.
    expect(screen.queryByText(EXPIRED)).toBeNull();
    await tap('收下礼物');
    await pass(400);
    screen.getByText(EXPIRED);
  });

  test('a purchase goes out once, survives a low balance, and uses up the selection', async () => {
    const buys = heldAnswers();
    const { askedFor, host, toasts } = await openPage('BirthdayShop', {
      discount_info: offer,
      discount_buy: buys.answer,
    });
    // The second "购买" falls while the first purchase is still unanswered and must not send
    // another.
    for (const text of ['皇冠', '购买', '购买']) await tap(text);
    await buys.give(0, { json: { code: 1008, message: '钻石不足' } });
    expect(host.sent('SHOW_QUICK_RECHARGE')).toHaveLength(1);
    // "皇冠" is not tapped again: the selection has outlived the refusal for a low balance.
    await tap('购买');
    await buys.give(1);
    screen.getByText('以下商品可以折扣价格任选2款购买（1/2）');
    // The product is bought by now, so tapping it selects nothing and "购买" only brings the toast
    // that asks for a selection.
    for (const text of ['皇冠', '购买']) await tap(text);
    expect(toasts()).toEqual(['钻石不足', '购买成功', '请选中要购买的商品']);
    expect(askedFor('discount_buy').map(({ good_type }) => good_type)).toEqual(['a+b', 'a+b']);
  });
});

describe('greeting cards', () => {
  // A card without a price, one for diamonds, and one whose name is an object instead of a text.
  const themes = ok({
    themes: [
      { type: 'cake', name: '蛋糕' },
      { type: 'moon', name: '星月', price: { type: 'dim', count: 30 } },
      { type: 'odd', name: { zh: '奇' } },
    ],
  });

  test('the chosen card goes to the host once the sheet has closed, and its answer marks the friend', async () => {
    // "小红" has her birthday today in another year; 2000 is a leap year, so this holds on 29
    // February too. Her status 'error' counts as not sent. "小刚" has no time, just a text to show.
    const docs = () => [
      { event_id: 'e1', name: '小红', status: 'error', birthday_time: new Date().setFullYear(2000) },
      { event_id: 'e2', name: '小刚', birthday_str: '不详' },
    ];
    const { host, store, askedFor } = await openPage('BirthdayWishes', {
      paging_events: () => ok({ docs: docs(), total: 2 }),
      bless_config: themes,
    });
    screen.getByText('今日生日');
    screen.getByText('不详');
    expect(askedFor('unread_event_count')).toHaveLength(1);
    expect(screen.getByText('送上祝福')).toBeDisabled();

    fireEvent.press(screen.getByLabelText('小红'));
    // "放弃" closes the sheet without sending. The card picked before it is still the one sent after
    // reopening.
    for (const text of ['送上祝福', '30 钻', '放弃', '送上祝福', '赠送']) await tap(text);
    expect(host.sent('ACTION_SET_BLESS_CONFIG')).toEqual([]);
    await pass(400);
    expect(host.sent('ACTION_SET_BLESS_CONFIG')).toMatchObject([
      { user: { event_id: 'e1', words: '' }, bless_config: { type: 'moon' } },
    ]);

    // Stands for the host's answer, which reaches the page through the store.
    act(
      () =>
        void store.dispatch(
          setBlessConfigSuccess({ event_id: 'e1', theme_type: 'moon', send_time_str: '明天' }),
        ),
    );
    await tap('确定');
    await pass(400);
    screen.getByText('已送');
    await tap('查看赠送时间');
    screen.getByText('生日贺卡-星月赠送成功，会在明天给朋友准时送达，在此之前好友不会收到礼物消息');
    act(popRoute);
    await pass(500);
    // Leaving the page must clear the chosen friend, or the next visit would start with them.
    expect(store.getState().birthday.checkedBirthdayUser).toBeNull();
  });

  test('the history waits for its first page, bears rows without a date, and keeps the sent cards', async () => {
    const received = heldAnswers();
    const { askedFor, open } = await openPage('BirthdayWishesHistory', {
      bless_config: themes,
      bless_recv_list: received.answer,
      bless_send_list: ok({
        docs: [
          { event_id: 's', theme_type: 'gone', send_time_str: '2024-5-03 09:00' },
          { event_id: 't', theme_type: 'odd' },
        ],
        total: 2,
      }),
    });
    // The first page is still pending here, so reaching the end must not ask for a second one. The
    // offsets below would show it.
    await reachEnd('cards-received');
    await received.give(
      0,
      ok({
        docs: [{ event_id: 'r', theme_type: 'cake', send_time_str: null }],
        total: 9,
        offset: 0,
        limit: 5,
      }),
    );
    screen.getByText('赠送了我蛋糕');
    await reachEnd('cards-received');
    expect(askedFor('bless_recv_list').map(({ offset }) => offset)).toEqual(['0', '5']);

    await tap('赠送贺卡');
    // Neither an unknown theme nor a name that is an object yields a text, so both rows end after
    // the verb.
    expect(screen.getAllByText('您赠送')).toHaveLength(2);
    screen.getByText('2024-5-03');
    act(popRoute);
    await open('BirthdayWishesHistory');
    await tap('赠送贺卡');
    // On the second visit the sent cards come from the store, without a new request.
    expect(askedFor('bless_send_list')).toHaveLength(1);
  });
});

describe('the birthday room', () => {
  test('unmet conditions bar the way', async () => {
    await openPage('BirthdayRoomApply', {
      info: ok({
        check_list: [
          { text: '等级', check_value: 3, value: 10 },
          { text: '人气', check_value: null, value: 5 },
        ],
      }),
    });
    screen.getByText('1.等级（3/10）');
    // A null `check_value` is shown as 0.
    screen.getByText('2.人气（0/5）');
    expect(screen.getAllByLabelText('未满足')).toHaveLength(2);
    expect(screen.getByText('立即申请')).toBeDisabled();
  });

  test('a slow application goes out once and closes only its own page', async () => {
    const application = heldAnswers();
    const { askedFor, open, routes, toasts } = await openPage('BirthdayRoomApply', {
      info: ok({ can_application: true }),
      application: application.answer,
    });
    await tap('立即申请');
    // Calls the picker's handler directly. Months count from 0, so this is 5 March and becomes
    // room 19990305.
    act(() => screen.UNSAFE_getByType(DatePicker).props.onPressSure(new Date(1999, 2, 5)));
    await tap('申请提交');
    await tap('申请提交');
    // Another page now covers the application. The answer must remove the page beneath and leave
    // this one open.
    await open('Setting');
    await application.give(0, { json: { code: 1000 } });
    expect(askedFor('application')).toEqual([
      { type: 'special_room', action: 'application', room_id: '19990305' },
    ]);
    expect(toasts()).toEqual(['申請成功']);
    expect(routes()).toEqual(['BottomTabScreen', 'Setting']);
  });
});
