/*
 * Runs lobbyRule and checkCanEnterGame as a pair: each row gives a rule table, a tile key and a
 * player's level, and expects the resulting gate. Both bounds let the player in when met exactly,
 * and maxLevel is in the gate just when the ceiling is what refuses.
 */
import type { TypeConfig } from '@/core/store/state/appConfig';
import { checkCanEnterGame, lobbyRule } from './levelGate';

/**
 * A ceiling that is left out, null or -1 means there is none.
 */
const from = (min_level: number, max_level?: number | null) => ({ min_level, max_level });
/**
 * The lowest floor here is the 4 of simple_9. Its ceiling of 5 must not carry over to the whole
 * board, so level 50 still gets in with minLevel 4.
 */
const advanced = { simple_6: from(6, 7), simple_9: from(4, 5), simple_10: from(9), normal: from(9) };

test.each<[string, TypeConfig, string, number, object]>([
  ['no rule', {}, 'simple_6', 0, { canEnterRoom: true, minLevel: 0 }],
  ['below', { simple_6: from(3, -1) }, 'simple_6', 2, { canEnterRoom: false, minLevel: 3 }],
  ['at the floor', { simple_6: from(3, -1) }, 'simple_6', 3, { canEnterRoom: true, minLevel: 3 }],
  ['at the ceiling', { a: from(0, 10) }, 'a', 10, { canEnterRoom: true, minLevel: 0 }],
  ['above', { a: from(0, 10) }, 'a', 12, { canEnterRoom: false, minLevel: 0, maxLevel: 10 }],
  ['a null ceiling', { a: from(1, null) }, 'a', 12, { canEnterRoom: true, minLevel: 1 }],
  ['undercover is exempt', { undercover: from(9) }, 'undercover', 0, { canEnterRoom: true, minLevel: 0 }],
  ['arena', { high_king: from(8) }, 'arena', 7, { canEnterRoom: false, minLevel: 8 }],
  [
    'a board with a rule of its own',
    { arena: from(2), high_king: from(8) },
    'arena',
    7,
    { canEnterRoom: true, minLevel: 2 },
  ],
  ['advanced: lowest floor, no ceiling', advanced, 'advanced', 50, { canEnterRoom: true, minLevel: 4 }],
  ['advanced, incomplete', { simple_6: from(6) }, 'advanced', 0, { canEnterRoom: true, minLevel: 0 }],
  [
    'entertainment: the first on a tie, with its ceiling',
    { simple_7: from(3, 5), simple_8: from(3, -1) },
    'entertainment',
    6,
    { canEnterRoom: false, minLevel: 3, maxLevel: 5 },
  ],
])('the gate of a lobby tile: %s', (_name, rules, key, level, gate) => {
  expect(checkCanEnterGame(lobbyRule(rules, key), level)).toEqual(gate);
});
