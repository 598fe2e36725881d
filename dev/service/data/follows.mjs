/*
 * Keeps who follows whom and the counts shown on the users. Both maps are made at first use from
 * the user's counts, and from then on a follow or unfollow changes the map first and then writes
 * its size back to the user. Maps iterate in the order of insertion, and that order is the newest
 * first.
 */
import { idOf, randomFrom } from '../lib/random.mjs';
import { hour } from '../lib/time.mjs';
import { users } from './users.mjs';

/** Authors of the square's posts have these numbers in the directory. */
export const authors = { first: 10, count: 240 };

/** Whom a user follows and who follows back: user id → since when. */
export function followsOf(state, user) {
  return state.part(`follows ${user.id}`, () => {
    const random = randomFrom(`follows${user.uid}`);
    const { follow_count = 0, follower_count = 0 } = user.feed_datas ?? {};
    const offset = random.int(0, authors.count - 1);
    const since = (i) => Date.now() - (i + 1) * 7 * hour;
    const idAt = (n) => idOf('user', n);
    // Entry 0 is 7 hours old, entry 1 is 14. The user's own id is dropped, so a map can be smaller
    // than `count`.
    const byTime = (count, numberAt) =>
      new Map(
        Array.from({ length: count }, (_, i) => [idAt(numberAt(i)), since(i)]).filter(
          ([id]) => id !== user.id,
        ),
      );
    // With an offset of 5, those followed are numbers 15, 16, 17 and so on, and the fans 4015, 18,
    // 4016, 24.
    return {
      following: byTime(follow_count, (i) => authors.first + ((offset + i) % 7900)),
      fans: byTime(follower_count, (i) => authors.first + ((offset + (i % 2 ? i * 3 : 4000 + i)) % 7900)),
    };
  });
}

export function follow(state, user, id) {
  if (!users(state).get(id) || id === user.id) return false;
  const { following } = followsOf(state, user);
  // Checked before the map changes, so following someone again renews the time without counting a
  // second fan.
  if (!following.has(id)) countFan(state, id, 1);
  // Copied before `clear`, because a map cannot insert at the front: the new entry goes in first
  // and the others after it.
  const before = [...following].filter(([other]) => other !== id);
  following.clear();
  following.set(id, Date.now());
  for (const [other, since] of before) following.set(other, since);
  countFollows(state, user);
  return true;
}

export function unfollow(state, user, id) {
  // `delete` returns false for someone not followed, so a repeated unfollow takes no fan away.
  if (followsOf(state, user).following.delete(id)) countFan(state, id, -1);
  countFollows(state, user);
}

function countFan(state, id, change) {
  const followed = users(state).get(id);
  const follower_count = Math.max(followed.feed_datas.follower_count + change, 0);
  followed.feed_datas = { ...followed.feed_datas, follower_count };
}

function countFollows(state, user) {
  user.feed_datas = { ...user.feed_datas, follow_count: followsOf(state, user).following.size };
}
