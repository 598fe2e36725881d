/*
 * Table tests for the lobby's pure rules: rates, honour places, seats on a room card and the
 * contents of a board.
 */
import { readBoard } from '../board/readBoard';
import { builtInCreateBoard } from '../state/builtInCreateBoard';
import { honourPlace, rateOf } from './header/gameRates';
import { seatsOf } from './rooms/RecommendHouseItem';

// The third record lacks `escape`, so its total is NaN, which is not above 0, and both rates
// become 0.
test.each([
  [{ win: 3, lose: 0, escape: 1 }, 0.75, 0.25],
  [{ win: 0, lose: 0, escape: 0 }, 0, 0],
  [{ win: 3, lose: 1 }, 0, 0],
  [null, 0, 0],
])('the rates of %j', (game, win, escaped) => {
  expect([rateOf(game, 'win'), rateOf(game, 'escape')]).toEqual([win, escaped]);
});

test('places in the honour ranking end at 999', () => {
  expect([999, 1000, 0, undefined].map(honourPlace)).toEqual(['999', '1000+', '1000+', '1000+']);
});

// Four users are listed, yet a full room shows three; 8 of 12 gives two, as 8 / 12 * 3 = 2.
test.each([
  [8, 2],
  [12, 3],
])('a card of %i of 12 players shows %i of them', (user_count, shown) => {
  const room = { room_id: '1', level: 'normal', users: [{}, {}, {}, {}], user_count, player_count: 12 };
  expect(seatsOf(room).filter(Boolean)).toHaveLength(shown);
});

/**
 * Of these rows 'a' alone may survive: 'b' is hidden and null is no row.
 */
const given = [{ type: 'a', show: true }, { type: 'b', show: false }, null];

test.each<[any, string[], string]>([
  [{ type: 'novice', wolf_types: given }, ['pre_simple_new', 'pre_simple'], '新手场'],
  [{ type: 'unknown', wolf_types: given, title: '精选' }, ['a'], '精选'],
  [{ wolf_types: 'a link', title: '精选' }, [], ''],
  [undefined, [], ''],
])('the board for %j', (params, types, title) => {
  const board = readBoard(params, builtInCreateBoard);
  expect([board.plays.map(({ type }) => type), board.title]).toEqual([types, title]);
});
