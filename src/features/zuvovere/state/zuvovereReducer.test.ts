/*
 * Checks the lobby's main state through a real test store: the catalogue of room types and roles,
 * the boards, the locks, the newbie guide and the sign-in prompt. Most cases dispatch a server
 * answer over the built-in or earlier data and look at what is replaced, what is kept and what is
 * emptied. The catalogue case also follows what the host app is told, and which names getWolfName
 * then finds.
 */
import { DB } from '@/core/storage';
import { getWolfName } from '@/core/utils/roomTypes';
import { createTestStore, installHost } from '@/testing';
import { success } from '@/testing/posts';
import { initZuvovereData, updateLoginZuvovereData, updateZuvovereGameNewbieGuide } from './zuvovereActions';

const roomType = (level: string, child_type: string, mode: string) => ({
  level,
  child_type,
  mode,
  name: level,
});

it('fills the catalogue from the app, then from the server, and tells the host each time', () => {
  const host = installHost();
  const store = createTestStore();
  const state = () => store.getState().zuvovereReducer;
  // The keys of the latest message to the host, which gets the whole table of types each time.
  const told = () => Object.keys(host.sent('UPDATE_ALL_ZUVOVERE_TYPES').at(-1));

  store.dispatch(initZuvovereData());
  expect(
    state()
      .zuvovereRoles.map(({ title, data }) => [title, data.length])
      .toArray(),
  ).toEqual([
    ['狼人阵营', 7],
    ['好人阵营', 12],
  ]);
  expect(state().allZuvovere.size).toBe(15);
  expect(
    state()
      .creatableFastList.map(({ level }) => level)
      .join(),
  ).toBe('pre_simple_new,simple_6,simple_7,simple_8,simple_9,hunters,simple_10');
  expect(
    state()
      .creatableRecreationList.map(({ name }) => name)
      .join(),
  ).toBe('午夜惊魂,熊王來襲,石像鬼守墓人,12人聖靈少女,12人爱神局,12人白狼王,血月猎杀');
  // One more than the 15 types of the catalogue; the server's table further down likewise has
  // pre_simple on top of its own three.
  expect(told()).toHaveLength(16);
  expect(getWolfName('high_king', 'idiot')).toBe('12人白痴局');

  // One type for each mode. The two creatable lists take one each, so one of the three is in
  // neither.
  const types = [
    roomType('simple_6', '', 'pair_6_10'),
    roomType('high_king', 'idiot', 'pair_ynlc'),
    roomType('normal', '', 'pair_12'),
  ];
  // Without zuvovere_list the answer is ignored as a whole: the 15 built-in types stay and the
  // success flag remains false.
  store.dispatch(success('UPDATE_ZUVOVERE_DATA', { zuvovere_room_types: types }));
  expect([state().allZuvovere.size, state().wolfDataUpdateSuccess]).toEqual([15, false]);

  // An empty zuvovere_list is enough for the same types to be accepted. They replace the built-in
  // ones, keyed by level, with the child type after an underscore if there is one: high_king and
  // idiot give high_king_idiot.
  store.dispatch(success('UPDATE_ZUVOVERE_DATA', { zuvovere_list: [], zuvovere_room_types: types }));
  expect([...state().allZuvovere.keys()]).toEqual(['simple_6', 'high_king_idiot', 'normal']);
  expect([state().creatableFastList.size, state().creatableRecreationList.size]).toEqual([1, 1]);
  expect(state().wolfDataUpdateSuccess).toBe(true);
  expect(told()).toEqual(['simple_6', 'high_king_idiot', 'normal', 'pre_simple']);
  // A built-in type that the server did not list, so its name is gone too.
  expect(getWolfName('hunters')).toBe('');

  const good = { type: 'seer', camp: 'good' };
  // A role with an unknown camp is left out, and a camp without roles gets no section.
  store.dispatch(success('UPDATE_ZUVOVERE_ROLES', { roles: [good, { type: 'ghost', camp: 'none' }] }));
  expect(state().zuvovereRoles.toArray()).toEqual([{ title: '好人阵营', data: [good] }]);
});

it('keeps what an answer leaves out, except for lists that may be empty', () => {
  const store = createTestStore();
  const state = () => store.getState().zuvovereReducer;
  const boards = ['novice', 'advanced', 'entertainment', 'arena', 'undercover'];
  expect([...state().wolfCreateBoard.keys()]).toEqual(boards);

  // An answer without data keeps the five built-in boards and does not count as an update.
  store.dispatch(success('ACTION_UPDATE_WOLF_DISPLAY_CONFIG'));
  expect([state().wolfCreateBoard.size, state().wolfCreateBoardUpdateSuccess]).toEqual([5, false]);
  // Replaces all the boards, and the keys keep the order of the answer.
  store.dispatch(success('ACTION_UPDATE_WOLF_DISPLAY_CONFIG', { arena: {}, novice: {} }));
  expect([...state().wolfCreateBoard.keys()]).toEqual(['arena', 'novice']);
  expect(state().wolfCreateBoardUpdateSuccess).toBe(true);

  store.dispatch(success('ZUVOVERE_LOCK_TYPE_CONFIG', { normal: { isOpen: false, message: '20:00' } }));
  // The empty answer must not undo the lock set just before.
  store.dispatch(success('ZUVOVERE_LOCK_TYPE_CONFIG'));
  expect(state().lockTypeConfig.get('normal')?.message).toBe('20:00');

  store.dispatch(success('ACTION_UPDATE_WOLF_RECOMMEND_CONFIG', [{ title: '热门' }]));
  store.dispatch(success('GET_ROCKET_HISTORY', { matchRecord: [{ gameId: 'a', unknown: 1 }] }));
  expect(state().rocketMatchList.first()?.toObject()).toMatchObject({
    gameId: 'a',
    event: {},
    userInfos: [],
  });
  // Unlike boards and locks, these two lists are emptied by an answer without data.
  store.dispatch(success('ACTION_UPDATE_WOLF_RECOMMEND_CONFIG'));
  store.dispatch(success('GET_ROCKET_HISTORY'));
  expect([state().wolfRecommendModes.size, state().rocketMatchList.size]).toEqual([0, 0]);
});

it('remembers on the device how often the newbie guide was closed, beyond the sign-out', async () => {
  const store = createTestStore();
  // Creating the action already writes to the device; the dispatch then updates the store.
  store.dispatch(updateZuvovereGameNewbieGuide({ visible: false, closeCount: 2 }));
  expect(store.getState().zuvovereReducer.zuvovereGameNewbieGuide.closeCount).toBe(2);
  // Sign-out resets the store's count to 0, while the device keeps the 2.
  store.dispatch({ type: 'USER_LOGOUT' });
  expect(store.getState().zuvovereReducer.zuvovereGameNewbieGuide).toEqual({ visible: false, closeCount: 0 });
  expect(await DB.get('ZUVOVERE_NEW_GUIDE')).toEqual({ visible: false, closeCount: 2 });
});

it('keeps the text of the sign-in prompt while it closes', () => {
  const store = createTestStore();
  const prompt = () => store.getState().zuvovereReducer.goLoginVisibleData;
  store.dispatch(updateLoginZuvovereData({ visible: true, message: '登录后一起玩' }));
  // The default payload has an empty message, yet hiding keeps the earlier text so that it does
  // not vanish while the prompt closes. An empty message does replace the text when the prompt is
  // shown.
  store.dispatch(updateLoginZuvovereData());
  expect(prompt()).toEqual({ visible: false, message: '登录后一起玩' });
  store.dispatch(updateLoginZuvovereData({ visible: true, message: '' }));
  expect(prompt()).toEqual({ visible: true, message: '' });
});
