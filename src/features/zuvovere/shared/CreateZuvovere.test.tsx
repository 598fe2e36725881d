/*
 * Plays through the dialog that creates a room, from the lobby's button to the host's call for
 * entering. The server's answer to a creation is held back until a test calls `give`, so presses
 * can be made before, during and after the request. `bodies` lists what was sent, `entries` the
 * rooms entered and `toasts` the messages shown. Timers are faked, so the closing of the dialog
 * passes only when a test lets time go by.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ok, refusal } from '@/testing';
import { heldReply, type LobbyStart, openAsPlayer } from '@/testing/lobby';
import { pass, tap, type } from '@/testing/screens';
import { backOutOfDialog } from '@/testing/touches';

const CREATE = '/room/create_v2';

/**
 * Opens the lobby and taps its create button. The replies are merged after `start` is spread, so a
 * test can add its own without losing the held one for CREATE.
 */
async function openDialog(start: LobbyStart = {}) {
  const held = heldReply();
  const app = await openAsPlayer('ZuvovereHome', {
    ...start,
    replies: { [CREATE]: held.reply, ...start.replies },
  });
  await tap('创建');
  return { ...app, ...held, bodies: () => app.asked(CREATE).map(({ body }) => body) };
}

/**
 * Choosing an option folds the list again, so each pick has to unfold it first.
 */
function pick(list: string, name: string) {
  fireEvent.press(screen.getByLabelText(list));
  fireEvent.press(screen.getByRole('menuitem', { name }));
}

/**
 * The lobby's own button has the same text, so the last match is the confirm button of the dialog.
 */
async function create() {
  await pass(1001);
  fireEvent.press(screen.getAllByText('创建').at(-1)!);
  await pass();
}

const switchPasswordOn = () => fireEvent(screen.getByLabelText('设置房间密码'), 'valueChange', true);

beforeEach(() => jest.useFakeTimers());

// Five presses make two requests: the bad password and level 10 stop the first two, the third is
// sent and refused, the fourth is sent, and the fifth is dropped while the fourth waits.
test('it checks password and level, asks once, and enters after it has closed', async () => {
  const { bodies, entries, give, toasts } = await openDialog();
  switchPasswordOn();
  type('设置密码（4位数字）', '12a');
  await create();
  type('设置密码（4位数字）', '1234');
  pick('等级限制', '10级');
  await create();
  pick('等级限制', '3级');
  await create();
  give(refusal(1001, '房间太多了'));
  await create();
  await create();
  expect(toasts()).toEqual(['密码为4位数字', '用户等级不能低于该房间的等级要求', '房间太多了']);
  expect(bodies()).toEqual(
    Array(2).fill({ type: 'simple_6', password: '1234', lc: '', child_type: '', limit_level: 3 }),
  );

  give(ok({ room_id: '9' }));
  await pass();
  // The room is there but not entered yet, because entering waits for the end of the closing
  // animation, which falls within the next 400 ms.
  expect(entries()).toEqual([]);
  await pass(400);
  expect(entries()).toEqual([{ room_id: '9', room_password: '1234', room_type: 'simple_6', child_type: '' }]);
});

// The answer has arrived and the request is over, but the button can still be pressed until the
// dialog has gone.
test('a tap while it slides away after a slow answer creates no second room', async () => {
  const { bodies, entries, give } = await openDialog();
  await create();
  await pass(1001);
  give(ok({ room_id: '9' }));
  await pass();
  fireEvent.press(screen.getAllByText('创建').at(-1)!);
  await pass(400);
  expect([bodies().length, entries().length]).toEqual([1, 1]);
});

// Neither the cancel button nor the back key may lose a room that the server is already making.
test('a creation cannot be called off, and its room is entered', async () => {
  const { entries, give } = await openDialog();
  await create();
  await tap('取消');
  backOutOfDialog();
  give(ok({ room_id: '9' }));
  await pass();
  await pass(400);
  expect(entries()).toHaveLength(1);
});

test('an answer without a room closes it and enters nothing', async () => {
  const { entries, give } = await openDialog();
  await create();
  give(ok({}));
  await pass();
  await pass(400);
  expect([entries(), screen.queryByText('创建房间')]).toEqual([[], null]);
});

test('a variant has its own levels, and the beginners’ mode drops the password', async () => {
  const play = (name: string, option_levels: number[]) => ({
    type: 'high_king',
    name,
    creatable: true,
    option_levels,
  });
  // One board is null, and the dialog must still open and offer the others.
  const boards = {
    broken: null,
    arena: { title: '竞技场', wolf_types: [play('白狼王', [2, 4]), play('白痴局', [50])] },
    novice: { title: '新手场', wolf_types: [play('入门', [])] },
  };
  const { bodies } = await openDialog({
    config: { open_create_pre_simple: true },
    replies: { '/zuvovere_display_config': () => ok(boards) },
  });
  // Password and limit are both set in the arena, where the password row exists. Going to the
  // novice board then has to clear the two: its play has no levels, so `limit_level` is missing
  // from the body.
  pick('设置游戏模式', '竞技场');
  pick('等级限制', '4级');
  switchPasswordOn();
  pick('设置游戏模式', '新手场');
  await create();
  expect(bodies()).toEqual([{ type: 'high_king', password: '', lc: '', child_type: '' }]);
});
