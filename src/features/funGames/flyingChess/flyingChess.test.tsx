/*
 * Drives the flying chess lobby and its room list as whole screens against prepared answers. The
 * tests then compare what was asked of the server, which rooms were entered and which toasts
 * appeared. Timers are faked, so time moves only when a test or its helpers advance it; that is
 * how the tests look at both sides of the delay before a quick match enters.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ming, ok, queryOf } from '@/testing';
import { openGameScreen } from '@/testing/funGames';
import { heldAnswers, pass, tap, type } from '@/testing/screens';
import { reachEnd } from '@/testing/touches';
import { PagedList } from '@/ui/list/PagedList';

// Jest lifts this call above the imports, so the screens receive the wrapped list too. The wrapper
// calls the real one, which keeps the drawing intact while its renders can be counted. PagedList
// is the only export here; an importer of anything else from that module would get undefined.
jest.mock('@/ui/list/PagedList', () => {
  const actual = jest.requireActual('@/ui/list/PagedList');
  return { PagedList: jest.fn(actual.PagedList) };
});

beforeEach(() => jest.useFakeTimers());

const CONFIRM = '确  定';

test('a room is created only with a whole password, and entered with it', async () => {
  const { asked, toasts, entries } = await openGameScreen('FlyingChess', {
    answers: { '/room/create_v2': ok({ room_id: '5' }) },
  });
  for (const text of ['创建房间', '四人局', '5、6']) await tap(text);
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  // The empty password and the short one each end in a toast with the dialog still open, so only
  // '1234' reaches the server and a single request is expected.
  for (const digits of ['', '1a2', '1234']) {
    type('请输入设置的密码', digits);
    await tap(CONFIRM);
  }
  expect(toasts()).toEqual(['请输入设置的密码', '密码为4位数字']);
  // The choices are sent as values, not labels: '5、6' goes out as '5,6' and 四人局 as 4.
  expect(asked('/room/create_v2').map(({ body }) => body)).toEqual([
    { password: '1234', start_dices: '5,6', active_count: 4, type: 'hig_ludo' },
  ]);
  expect(entries()).toEqual([
    { room_id: '5', room_password: '1234', room_type: 'hig_ludo', active_count: 4 },
  ]);
});

test('two quick confirmations of a quick match are one entry', async () => {
  const { entries } = await openGameScreen('FlyingChess');
  await tap('快速匹配');
  await tap(CONFIRM);
  fireEvent.press(screen.getByText(CONFIRM));
  // Nothing has entered yet, because the second press falls within the 200 ms that the lobby
  // waits.
  expect(entries()).toEqual([]);
  await pass(600);
  expect(entries()).toEqual([{ room_id: '', room_password: '', room_type: 'hig_ludo', active_count: 2 }]);
});

test.each(['快速匹配', '创建房间', '搜索房间'])(
  'the closing dialog %s takes no second confirmation after the first has entered',
  async (dialog) => {
    const room = ok({ room_id: '5' });
    const { entries } = await openGameScreen('FlyingChess', {
      answers: { '/room/create_v2': room, '/server/get': room },
    });
    await tap(dialog);
    if (dialog === '搜索房间') type('请输入房间号', '5');
    await tap(CONFIRM);
    // Just past the delay of 200 ms, so the quick match has entered as well. The button must still
    // be there for the next press, since `getByText` throws when it finds nothing.
    await pass(220);
    expect(entries()).toHaveLength(1);
    fireEvent.press(screen.getByText(CONFIRM));
    await pass(600);
    expect(entries()).toHaveLength(1);
  },
);

// An answer with an empty `room_id` means no room was found, and nothing is entered.
test.each([
  [{ room_id: '88', level: 'audio' }, [{ room_id: '88', room_type: 'audio' }]],
  [{ room_id: '', level: 'hig_ludo' }, []],
])('typing a number draws no list, and the answer %j enters %j', async (found, expected) => {
  const { asked, entries } = await openGameScreen('FlyingChessList', {
    answers: { '/server/get': ok(found) },
  });
  // Opening the screen has already drawn the list; clearing the count makes the check below speak
  // of the typing alone.
  jest.mocked(PagedList).mockClear();
  type('输入房间ID', '8x8');
  expect(PagedList).not.toHaveBeenCalled();
  await tap('进入房间');
  // The letter typed in '8x8' is dropped, which leaves 88.
  expect(asked('/server/get')[0]?.body).toEqual({ room_id: '88', user_id: ming.id });
  expect(entries()).toEqual(expected);
});

// Request 0 is the opening load for both states, request 1 the one after 已开始 is unticked. Request
// 1 is answered first, so the late answer with room 1 must not replace room 2. Unticking the last
// box then gives a toast and no third request.
test('a filter that is changed during a load wins over it, and one box stays ticked', async () => {
  const lists = heldAnswers();
  const { queries, toasts } = await openGameScreen('FlyingChessList', {
    answers: { '/room/ludoList': lists.answer },
  });
  const page = (room_id: string) =>
    ok({ rooms: [{ room_id, child_type: '6', users: [{ name: '小岛' }] }], page: 1, pages: 1 });
  await tap('已开始');
  await lists.give(1, page('2'));
  await lists.give(0, page('1'));
  await tap('准备中');
  expect(queries('/room/ludoList')).toEqual(
    ['all', 'ready'].map((status) => `page=1&limit=6&maxUser=4&statusType=${status}&childType=`),
  );
  expect(screen.getAllByText(/^ID：/).map(({ props }) => props.children)).toEqual(['ID：2']);
  // One user in a room for four leaves three seats.
  expect(screen.getAllByTestId('free-seat')).toHaveLength(3);
  expect(toasts()).toEqual(['至少需要选择一个状态']);
});

test('the rooms are paged to their last page', async () => {
  const { asked } = await openGameScreen('FlyingChessList', {
    answers: {
      '/room/ludoList': (call) => {
        const page = Number(queryOf(call).page);
        return ok({ rooms: [{ room_id: String(page) }], page, pages: 3 });
      },
    },
  });
  // Two of the three tries load pages 2 and 3; the last must ask for nothing, as page 3 of 3 is
  // reached.
  for (let tries = 0; tries < 3; tries++) await reachEnd('flying-chess-rooms');
  expect(asked('/room/ludoList').map((call) => queryOf(call).page)).toEqual(['1', '2', '3']);
});
