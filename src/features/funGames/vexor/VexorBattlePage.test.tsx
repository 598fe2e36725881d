/*
 * Opens the lobby screen with prepared answers, works it by touch, and checks the requests sent,
 * the messages to the host and the store. Timers are fake, so animations and delays move on only
 * when a test passes time.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ok } from '@/testing';
import { type GameScene, openGameScreen } from '@/testing/funGames';
import { heldAnswers, pass, type } from '@/testing/screens';
import { pull, reachEnd } from '@/testing/touches';

beforeEach(() => jest.useFakeTimers());

const [ROOMS, TEAMS, CLEAR] = [
  '/room/hig/sud_battle/room/list',
  '/room/hig/sud_battle/team/list',
  '/chat_system/crowd/clear_single_unread',
] as const;
const open = (answers: GameScene['answers']) =>
  openGameScreen('VexorBattlePage', { config: { sud_battle_crowd_id: '6' }, answers });
/**
 * The first `pass` lets the press itself be handled, and the second runs the clock on for whatever
 * it started, such as an animation.
 */
const press = async (text: string, thenWait = 0) => {
  fireEvent.press(screen.getByText(text));
  await pass();
  await pass(thenWait);
};

test('a page that a refresh has overtaken is dropped', async () => {
  // Requests are numbered as they are sent: 0 is the first page, 1 the next page, 2 the refresh
  // and 3 the next page after it. Number 1 is answered after number 2.
  const lists = heldAnswers();
  const page = (number: number) => ok({ items: [{ room_id: `r${number}` }], page: number, pages: 3 });
  const { store, queries } = await open({ [ROOMS]: lists.answer });
  await lists.give(0, page(1));
  await reachEnd('vexorBattleList');
  await pull('vexorBattleList');
  await lists.give(2, page(1));
  await reachEnd('vexorBattleList');
  // This page belongs to the list from before the refresh. The `r2` expected at the end comes
  // once, from request 3.
  await lists.give(1, page(2));
  await lists.give(3, page(2));
  expect(queries(ROOMS)[0]).toBe('page=1&size=10&game_type=VEXOR');
  expect(store.getState().higGame.vexorBattleList.toArray()).toEqual([{ room_id: 'r1' }, { room_id: 'r2' }]);
});

test('teams are loaded when their tab first shows, and joined once', async () => {
  const { asked, host } = await open({
    [TEAMS]: ok({ items: [{ type: 'team', team_id: 't' }], page: 1, pages: 1 }),
  });
  // The page opens on the battles, so no teams have been asked for yet.
  expect(asked(TEAMS)).toEqual([]);
  await press('组队召集', 100);
  await press('加入队伍');
  // The second press follows at once, and the click's guard swallows it.
  await press('加入队伍');
  expect(host.sent('ACTION_OPEN_HIG_GAME_TEAM')).toEqual([{ team_id: 't', game_type: '', name: 'Vexor' }]);
});

test('a typed number is entered without a look-up, and leaves no mark', async () => {
  const { entries, store } = await open({});
  await press('查找房间', 600);
  expect(store.getState().app.currentModal).toBe('SearchVexorBattle');
  // Only the digits are kept, so `12a3` becomes `123`.
  type('请输入房间号', '12a3');
  await press('确定', 600);
  expect(entries()).toEqual([{ room_id: '123', room_password: '' }]);
  expect(store.getState().app.currentModal).toBe('');
});

test('a member enters the group at once, with its messages read', async () => {
  const crowd = { conversation_id: 'c', is_member: true, unread_count: 120 };
  const { asked, host } = await open({ '/crowd_chat/crowd_info_v2': ok(crowd) });
  // The 120 unread messages are drawn as `99+`, and pressing that text presses the whole entry.
  await press('99+');
  expect(asked(CLEAR)[0]?.body).toEqual({ crowd_id: 'c' });
  expect(host.sent('ACTION_ENTER_CROWD')).toEqual([crowd]);
});

test('anybody else enters it only after confirming, when the dialog has gone', async () => {
  const { asked, host } = await open({
    '/crowd_chat/crowd_info_v2': ok({ conversation_id: 'c', unread_count: 3 }),
  });
  await press('点击加入', 600);
  // Cancelling first shows that a dropped dialog leaves no action behind: the confirm later on
  // sends exactly one message.
  await press('取消', 600);
  await press('点击加入', 600);
  await press('确定');
  expect(host.sent('ACTION_ENTER_CROWD')).toEqual([]);
  await pass(600);
  expect(host.sent('ACTION_ENTER_CROWD')).toHaveLength(1);
  // The 3 unread messages are not counted for somebody who is not a member, so there is nothing to
  // clear.
  expect(asked(CLEAR)).toEqual([]);
});
