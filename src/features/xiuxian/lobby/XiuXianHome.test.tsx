import { act, fireEvent, screen } from '@testing-library/react-native';
import { newActionTypes } from '@/constants/actionTypes';
import { pop } from '@/core/routing/navigationService';
import { updateChatList } from '@/socialData/conversationStore';
import { type HttpCall, type HttpReply, ok, onEmptyPhone, queryOf, refusal } from '@/testing';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { chatWith, openSignedIn, type Scene } from '@/testing/signedIn';
import { doubleTap, leavePage, tapLabel } from '@/testing/touches';
import * as frame from '../parts/XiuXianFrame';

onEmptyPhone();

const GAME_ACCOUNT = { id: 'u1', role_type: 'xiuxian' };
const battle = {
  joined: true,
  zongmen_id: 's',
  is_master: true,
  notice: '旧公告',
  open_time: 1,
  server_time: 1000,
  battle_end_time: 91_000,
};
const tapped = (name: string) => ({ name, clickable: true });
const news = {
  event_time: 1,
  text: '{constructor}{save_notice}{xianyou}',
  data: { constructor: tapped('甲'), save_notice: tapped('乙'), xianyou: tapped('丙') },
};

async function openLobby({ answers, chats }: Scene = {}, era: object = {}) {
  const player = { game_info: {}, app_config: { v: 1 }, era_info: { era: 3, is_era_ended: 0, ...era } };
  const replies: Record<string, HttpReply | Promise<HttpReply>> = {
    xx_lobby_user_info: ok(player),
    xx_lobby_infos: ok({ infos: [news] }),
    xx_lobby_friend_list: ok({ list: [{ game_info: { id: 'fellow', name: '道友' } }] }),
    world_battle_info: ok(battle),
    world_battle_get_video_url: ok({ video_url: 'clip.mp4' }),
  };
  const actions: string[] = [];
  const byAction = ({ url }: HttpCall) => {
    const action = new URL(url).searchParams.get('action') ?? '';
    actions.push(action);
    return replies[action] ?? ok();
  };
  const lobby = await openSignedIn({
    route: 'XiuXianHome',
    answers: {
      '/xx/activity/operator': byAction,
      '/activity/operator': byAction,
      '/user/info': ok({ id: 'fellow', room_status: { room_id: '77' } }),
      ...answers,
    },
    chats,
    prepare: (store) => {
      store.dispatch({ type: 'check_open_register', data: { system_message_roles: [GAME_ACCOUNT] } });
      store.dispatch({ type: newActionTypes.UPDATE_XIUXIAN_INFO, response: { data: player } });
    },
  });
  await pass(10);
  return { ...lobby, replies, count: (action: string) => actions.filter((asked) => asked === action).length };
}

test('a covered lobby rests; back in it the countdown goes on without an answer, and ends once', async () => {
  const lobby = await openLobby();
  await lobby.open('About');
  await pass(70_000);
  expect(lobby.count('xx_lobby_infos')).toBe(1);

  lobby.replies.world_battle_info = refusal(500, '忙');
  act(pop);
  await pass();
  expect(lobby.count('xx_lobby_infos')).toBe(2);
  expect(screen.getByText(/zuzo结束：00m:(19|20)s/)).toBeTruthy();
  await pass(30_000);
  expect(lobby.count('world_battle_info')).toBe(3);
});

test('a refused notice stays in the editor; ticks and letters leave the lobby undrawn', async () => {
  const drawn = jest.spyOn(frame, 'XiuXianFrame');
  const lobby = await openLobby();
  expect(drawn).toHaveBeenCalled();
  drawn.mockClear();
  await tap('旧公告');
  fireEvent.changeText(screen.getByLabelText('宗门公告'), '攻&守');
  lobby.replies.world_battle_update_notice = refusal(500, '含敏感词');
  await tap('保存');
  await pass(7000);
  expect(screen.getByDisplayValue('攻&守')).toBeTruthy();
  expect(drawn).not.toHaveBeenCalled();

  lobby.replies.world_battle_update_notice = ok();
  await tap('保存');
  await pass(10);
  expect(screen.getByText('攻&守')).toBeTruthy();
  drawn.mockRestore();
});

test('a double tap on the notice saves nothing', async () => {
  const lobby = await openLobby();
  await doubleTap(() => screen.queryByText('保存') ?? screen.getByText('旧公告'));
  expect(lobby.count('world_battle_update_notice')).toBe(0);
});

test('news can name only real commands, and those need their data', async () => {
  const lobby = await openLobby();
  for (const name of ['甲', '乙', '丙']) fireEvent.press(screen.getAllByText(name)[0]!);
  await pass(500);
  expect(lobby.toasts()).toEqual([]);
  expect(lobby.asked('/user/info')).toEqual([]);
});

test("a fellow's room is entered only when the card has gone", async () => {
  const { host } = await openLobby();
  await tap('道友');
  await pass(500);
  fireEvent.press(screen.getByLabelText('关闭'));
  // The card still takes taps on its way out.
  fireEvent.press(screen.getByText('加入对方房间'));
  await pass(1100);
  expect(host.sent('enterRoom')).toEqual([]);
  await tap('道友');
  await pass(500);
  fireEvent.press(screen.getByText('加入对方房间'));
  expect(host.sent('enterRoom')).toEqual([]);
  await pass(500);
  expect(host.sent('enterRoom')).toEqual([{ room_id: '77', room_password: '', entry_from: '' }]);
});

test('a notice is sent as it was typed, once at a time', async () => {
  const lobby = await openLobby();
  lobby.replies.world_battle_update_notice = heldAnswers().answer();
  await tap('旧公告');
  fireEvent.changeText(screen.getByLabelText('宗门公告'), '攻+守');
  await tap('保存');
  await tap('保存');
  expect(lobby.asked('/activity/operator').flatMap((call) => queryOf(call).notice ?? [])).toEqual(['攻+守']);
});

test.each([
  [ok(), '好友申请已发送'],
  [refusal(1001, '对方拒绝添加'), '对方拒绝添加'],
])('a fellow is asked to be a friend: %j', async (answer, toast) => {
  const lobby = await openLobby({ answers: { '/friend/add': answer } });
  await tap('道友');
  await tap('加好友');
  await pass(500);
  expect(lobby.asked('/friend/add').map(queryOf)).toMatchObject([{ friend_id: 'fellow' }]);
  expect(lobby.toasts()).toEqual([toast]);
});

describe("the game's messages", () => {
  const CLEAR_UNREAD = '/chat_system/clear_unread/target_user';
  const button = () => screen.getByLabelText('修仙消息');
  const serverRow = (id: string, unread_count: number) => ({ ui: { id }, cov_id: `of ${id}`, unread_count });

  test("the badge follows the device's conversation, and a tap reads it", async () => {
    const unread = (n: number) => chatWith(n, { READ: false, CHAT_TIME: Date.now() });
    const { store, host, asked } = await openLobby({ chats: [unread(2), chatWith(1)] });
    expect(button()).toHaveTextContent('');
    act(() => void store.dispatch(updateChatList([unread(1)])));
    expect(button()).toHaveTextContent('1');
    await tapLabel('修仙消息');
    expect(button()).toHaveTextContent('');
    expect(asked(CLEAR_UNREAD)).toMatchObject([{ body: { target_user_id: 'u1' } }]);
    expect(host.sent('ACTION_START_CHAT')).toMatchObject([{ id: 'u1', conversation_id: 'c1' }]);
  });

  test('a conversation that only the server has is found there, and is read once', async () => {
    const list = ok({ datas: [serverRow('u2', 3), serverRow('u1', 100)] });
    const { host, asked } = await openLobby({ answers: { '/chat_system/chat/list_v2': list } });
    expect(button()).toHaveTextContent('99+');
    await tapLabel('修仙消息');
    expect(button()).toHaveTextContent('');
    await tapLabel('修仙消息');
    expect(asked(CLEAR_UNREAD)).toHaveLength(1);
    expect(host.sent('ACTION_START_CHAT')).toMatchObject(Array(2).fill({ conversation_id: 'of u1' }));
  });
});

test('the guide opens by itself until it has been closed once; after that only its button opens it', async () => {
  const lobby = await openLobby({}, { has_video: true });
  const isGuideUp = () => screen.queryByLabelText('关闭') !== null;
  await pass(500);
  expect(isGuideUp()).toBe(true);
  await tapLabel('关闭');
  await pass(500);
  await leavePage();

  await lobby.open('XiuXianHome');
  await pass(500);
  expect(isGuideUp()).toBe(false);
  await tap('介绍');
  expect(isGuideUp()).toBe(true);
});
