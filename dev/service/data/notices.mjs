import { randomFrom } from '../lib/random.mjs';
import { beginsWithNothing, userCount, users } from './users.mjs';

/** Kinds of notices of the square. */
export const noticeTypes = { like: 1, comment: 2, follower: 3, at: 4 };

/** What others did with the user's posts, newest first: {type, user_id, at}. */
export function noticesOf(state, user) {
  return state.part(`notices ${user.id}`, () => {
    const n = user.uid - 100000;
    const random = randomFrom(`notices${n}`);
    const count = { 1: 24, 2: 0, 3: 900 }[n] ?? (beginsWithNothing(user) ? 0 : 5);
    let at = Date.now();
    return Array.from({ length: count }, () => {
      at -= random.int(5, 600) * 60_000;
      return {
        type: random.pick([1, 1, 1, 2, 2, 3, 4]),
        user_id: users(state).at(random.int(10, userCount)).id,
        at,
      };
    });
  });
}
