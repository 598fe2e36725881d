import { idOf, randomFrom } from '../lib/random.mjs';
import { day } from '../lib/time.mjs';
import { users } from './users.mjs';

export const ticketPrice = 60;

/** Eight players: who came first gets most. */
function makeMatch(state, n, own) {
  const random = randomFrom(`match${own?.id ?? ''}${n}`);
  const directory = users(state);
  const players = Array.from({ length: 8 }, () => directory.at(random.int(10, 300)).id);
  if (own) players[random.int(0, 5)] = own.id;
  const [champion, second, ...others] = players;
  return {
    _id: idOf(`match${own?.uid ?? 0}`, n + 1),
    create_time: Date.now() - n * 0.7 * day - random.int(1, 900) * 60_000,
    game_type: 'ZHUOQIU2',
    room_id: String(880010 + random.int(0, 90)),
    info: {
      table_info: players.map((user_id, seat) => ({ user_id, seat, score: 100 - seat * random.int(6, 12) })),
      result: { ranks: players, reward_user: [others.slice(0, 2), [second], [champion]] },
    },
  };
}

/** Everybody's matches, the newest first. */
export const publicMatches = (state) =>
  state.part('matches', () => Array.from({ length: 46 }, (_, n) => makeMatch(state, n)));

/** A user's tickets and matches. */
export function championshipOf(state, user) {
  return state.part(`championship ${user.id}`, () => {
    const [ticketCount, matchCount] = { 1: [14, 12], 3: [63, 58] }[user.uid - 100000] ?? [0, 0];
    const now = Date.now();
    const tickets = Array.from({ length: ticketCount }, (_, i) => {
      const status = i < 3 ? 1 : 2 + (i % 2);
      return {
        _id: idOf(`ticket${user.uid}`, i + 1),
        status,
        use_time: status === 2 ? now - i * day : -1,
        create_time: now - (i + 2) * day,
        expires: i === 0 ? -1 : now + (status === 1 ? (i + 1) * day : -i * day),
        game_type: 'ZHUOQIU2',
        user_id: user.id,
      };
    });
    return { tickets, matches: Array.from({ length: matchCount }, (_, n) => makeMatch(state, n, user)) };
  });
}
