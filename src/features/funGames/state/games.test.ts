/*
 * Tests the reducers of the fun games, the small games and the word games through a real store.
 * Server answers are played in as success actions made of a request body and its data, so no
 * network takes part. The expectations then read the store's state, and most tests build up one
 * state over several answers, which makes the order of their steps matter. The last test feeds odd
 * answers straight to the reducers.
 */
import { actionType, newActionTypes as types } from '@/constants/actionTypes';
import { createTestStore } from '@/testing';
import { sendOddAnswers } from '@/testing/oddAnswers';
import { success } from '@/testing/posts';
import { higGameReducer } from './higGameReducer';
import { myFightReducer } from './myFightReducer';
import { checkWordDraw, checkWordUndercover } from './wordActions';
import { wordsReducer } from './wordsReducer';

let store: ReturnType<typeof createTestStore>;
// A fresh store for each test keeps the lists and choices of one from leaking into the next.
beforeEach(() => {
  store = createTestStore();
});
/**
 * Plays in an answer: body is what was asked, data what came back. Leaving data out stands for an
 * answer without any.
 */
const take = (type: string, body: object, data?: unknown) => store.dispatch(success(type, data, { body }));
/**
 * A function, because each dispatch may put a new state in place of the one read before.
 */
const hig = () => store.getState().higGame;

test('the lobby has a tab of its own before those of the server, and covers for its games', () => {
  expect([hig().higTypes.size, [...hig().higCover.keys()]]).toEqual([0, ['MONKEY_ROB']]);
  const before = hig();
  take(types.ACTION_UPDATE_NEW_HIG_GAME_TYPES, {});
  // toBe compares identity: an answer without data must return the very same state, so that
  // nothing renders anew.
  expect(hig()).toBe(before);
  const type_list = [{ type: 'LUDO', cover: 'l.png' }, { type: 'VEXOR' }];
  take(types.ACTION_UPDATE_NEW_HIG_GAME_TYPES, {}, { type_list });
  expect(
    hig()
      .higTypes.map(({ type }) => type)
      .toArray(),
  ).toEqual(['allHig', 'LUDO', 'VEXOR']);
  // The quick start list holds the server's games alone, without the built-in tab.
  expect(hig().quickStartTypes.toArray()).toEqual(type_list);
  // The server's covers replace the built-in ones, so MONKEY_ROB is gone, and a game without a
  // cover gets an empty text.
  expect(hig().higCover.toObject()).toEqual({ LUDO: 'l.png', VEXOR: '' });
});

test('tickets and matches go on page by page; at sign-out the own ones go', () => {
  // Makes the body and the data of one answer, to be spread into take; the answer repeats the skip
  // that was asked for.
  const page = (skip: number, docs?: object[], rest: object = {}) =>
    [{ skip }, { docs, skip, limit: 2, ...rest }] as const;
  const tickets = () =>
    hig()
      .ticketsList.map(({ _id, status }) => `${_id}${status}`)
      .join(' ');
  take(types.ACTION_UPDATE_CHAMPIONSHIPS_TICKETS_LIST, ...page(0, [{ _id: 'a', status: 1 }, { _id: 'b' }]));
  take(types.ACTION_UPDATE_CHAMPIONSHIPS_TICKETS_LIST, ...page(2, [{ _id: 'c' }]));
  // A ticket sent without a status reads as 3. The second page asked for skip 2, so its row is
  // added behind the first two.
  expect([tickets(), hig().ticketsListSkip, hig().noMoreTickets]).toEqual(['a1 b3 c3', 2, false]);
  take(types.ACTION_UPDATE_CHAMPIONSHIPS_TICKETS_LIST, ...page(4, []));
  // Only an empty page ends the list; the short page with one row before it did not.
  expect([tickets(), hig().noMoreTickets]).toEqual(['a1 b3 c3', true]);
  take(types.ACTION_UPDATE_CHAMPIONSHIPS_TICKETS_LIST, { skip: 0 });
  // No data came, so even a request for the start of the list leaves the held rows alone.
  expect(tickets()).toBe('a1 b3 c3');
  take(types.ACTION_UPDATE_CHAMPIONSHIPS_TICKETS_LIST, ...page(0));
  // Data without docs at skip 0 is another case: the list starts over empty, but as no empty page
  // was sent, it does not count as ended.
  expect([tickets(), hig().noMoreTickets]).toEqual(['', false]);

  const player = (_id: number, name: string) => ({ _id, name });
  for (const type of [
    types.ACTION_UPDATE_CHAMPIONSHIPS_RECORD,
    types.ACTION_UPDATE_CHAMPIONSHIPS_PUBLIC_RECORD,
  ]) {
    take(type, ...page(0, [{ _id: 'm' }], { userInfos: [player(7, '小明')] }));
    take(type, ...page(2, [{ _id: 'n' }], { userInfos: [player(7, '明明')] }));
  }
  // Player 7 comes with both pages: the list of players keeps both entries, while the map by id
  // holds one, with the later name.
  expect([hig().recordList.size, hig().recordUserInfos.size]).toEqual([2, 2]);
  expect(hig().recordUserInfoMaps.get('7')).toEqual(player(7, '明明'));

  const ownInfo = { ticketCount: 3, rankSelf: { rank_url: 'gold.png' } };
  take(types.ACTION_UPDATE_CHAMPIONSHIPS_SELF_INFO, { game_type: 'LUDO' }, ownInfo);
  take(types.ACTION_UPDATE_CHAMPIONSHIPS_SELF_INFO, { game_type: 'ZHUOQIU2' }, { ticketCount: 1 });
  // The answer for the second game replaces that for LUDO, as only the game asked for last is
  // held. A missing rank gives an empty picture.
  expect(hig().championshipSelfInfoMap.toObject()).toEqual({ ZHUOQIU2: { count: 1, rank_url: '' } });

  store.dispatch({ type: actionType.USER_LOGOUT });
  const { championshipSelfInfoMap, recordList, recordUserInfoMaps, publicRecordList } = hig();
  // The user's own data is emptied, and the two public matches stay.
  expect(
    [championshipSelfInfoMap, recordList, recordUserInfoMaps, publicRecordList].map(({ size }) => size),
  ).toEqual([0, 0, 0, 2]);
});

test('running matches stand once in their list and end at the last page; team battles also after it', () => {
  const rooms = (...numbers: number[]) => numbers.map((room_id) => ({ room_id }));
  const watch = (page: number, data?: object) =>
    take(types.ACTION_UPDATE_CHAMPIONSHIPS_WATCHOTHERS, { page }, data);
  watch(1, { rooms: rooms(1, 2), page: 1, pages: 2 });
  watch(2, { rooms: rooms(2, 3, 3), page: 2, pages: 2 });
  // Five rows came but three rooms stand: 2 was already held and 3 came twice. Page 2 of 2 is the
  // last.
  expect([hig().watchOthers.size, hig().noMoreWatchOthers]).toEqual([3, true]);
  watch(1, { rooms: rooms(1), page: 1, pages: 2 });
  watch(2, { rooms: [], page: 2, pages: 3 });
  // An empty page ends the list too, although by its numbers a third page would follow.
  expect(hig().noMoreWatchOthers).toBe(true);
  watch(1);
  expect([hig().watchOthers.size, hig().watchOthersPage]).toEqual([0, 1]);

  // Page 3 of 2 lies past the end, which must count as the end as well. The battle list shares the
  // handler and has to stay empty.
  take(types.ACTION_UPDATE_VEXOR_TEAM_LIST, { page: 3 }, { items: [{}, {}], page: 3, pages: 2, size: 20 });
  expect(hig()).toMatchObject({ noMoreVexorTeamList: true, vexorTeamListSize: 20, vexorTeamListPage: 3 });
  expect([hig().vexorTeamList.size, hig().vexorBattleList.size]).toEqual([2, 0]);
});

test('the catalogue of small games is built in until the server tells its own', () => {
  const games = () => store.getState().myFight.miniGame;
  // Before any answer the catalogue already holds its 17 built-in games.
  expect([games().size, games().get('game_basketball')?.name]).toEqual([17, 'Corvelle']);
  const tetris = (name: string) => ({ type: 'game_tetris', name, extra: 1 });
  take(actionType.UPDATE_MINIGAME_INFO, {}, { games: [tetris('old'), tetris('new')] });
  store.dispatch({ type: actionType.USER_LOGOUT });
  // Of two entries with one type the later wins, unknown fields such as extra are kept, and
  // signing out does not bring the built-in games back.
  expect(games().toObject()).toEqual({ game_tetris: tetris('new') });
  take(actionType.UPDATE_MINIGAME_INFO, {}, {});
  // An answer without games empties the catalogue.
  expect(games().size).toBe(0);
});

test('one category of words is chosen for each game', () => {
  const words = [
    { _id: 'a', title: '美食' },
    { _id: 'b', title: '动物' },
  ];
  take(actionType.UPDATE_WORDS, { type: 'undercover' }, words);
  take(actionType.UPDATE_WORDS, { type: 'draw' }, words);
  take(actionType.UPDATE_WORDS, { type: 'draw' }, []);
  // This body names no game, so the list for undercover must still have both words in the steps
  // below.
  take(actionType.UPDATE_WORDS, {}, words.slice(1));
  // Gives one digit per word, 1 for checked, and the id of the chosen category.
  const look = () => {
    const { wordsUndercover, selectUndercoverType } = store.getState().words;
    return [wordsUndercover.map(({ checked }) => Number(checked)).join(''), selectUndercoverType._id];
  };
  // Each row holds the choice, the expected checks and the expected chosen id. The steps build on
  // one another: choosing 'a' twice does not toggle it, an unknown id clears the checks but leaves
  // 'b' chosen, and resetCheck clears both.
  const steps = [
    [{ classId: 'a' }, '10', 'a'],
    [{ classId: 'a' }, '10', 'a'],
    [{ classId: 'b' }, '01', 'b'],
    [{ classId: 'unknown' }, '00', 'b'],
    [{ classId: 'a' }, '10', 'a'],
    [{ classId: 'b', resetCheck: true }, '00', ''],
  ] as const;
  for (const [choice, checks, chosen] of steps) {
    store.dispatch(checkWordUndercover(choice));
    expect(look()).toEqual([checks, chosen]);
  }
  store.dispatch(checkWordDraw({ classId: 'b' }));
  expect(store.getState().words.selectDrawType).toMatchObject({ title: '动物', checked: true });
  // A choice for the drawing game leaves that for undercover as it was.
  expect(look()).toEqual(['00', '']);
});

test('whatever the server answers, nothing breaks', () => {
  // The bodies stand for a request without fields, one further down a list and one for its start,
  // because the reducers take different paths for them.
  const bodies = [{}, { page: 2, skip: 10, game_type: 'LUDO', type: 'draw' }, { skip: 0, page: 1 }];
  sendOddAnswers(higGameReducer, ['type_list', 'docs', 'userInfos', 'rooms', 'items', 'rankSelf'], bodies);
  sendOddAnswers(myFightReducer, ['games']);
  sendOddAnswers(wordsReducer, ['data'], bodies);
});
