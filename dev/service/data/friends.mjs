import { randomFrom } from '../lib/random.mjs';
import { hour } from '../lib/time.mjs';
import { rooms } from './rooms.mjs';
import { beginsWithNothing, briefUser, userCount, users } from './users.mjs';

/** How many friends and requests the accounts start with, by user number; others have 20 and none. */
const starts = {
  1: { friends: 46, requests: 7 },
  2: { friends: 0, requests: 1 },
  3: { friends: 5000, requests: 260 },
};

/**
 * What a friend is doing, as one text: game status, time, room, room type, child type, seat and
 * scene, joined by colons. Game status 0 is offline, 1 online, 2 preparing, 3 in a game.
 */
function makeStatus(random, roomList, now) {
  const chance = random.next();
  if (chance < 0.62) return `0:${now - random.int(1, 400) * hour}`;
  const time = now - random.int(1, 3 * 60) * 60_000;
  if (chance < 0.785) return `1:${time}:::::`;
  if (chance < 0.8) return `3:${time}::game_tetris:::`;
  const room = random.pick(roomList);
  const playing = room.level === 'pre_simple' || room.level === 'undercover';
  const status = playing && random.chance(0.7) ? 3 : 2;
  return `${status}:${time}:${room.room_id}:${room.level}:${room.child_type}:${random.int(1, 14)}:`;
}

/**
 * A user's friends, friend requests and blocked users. `version` grows with every change of the
 * friend list, which tells the app to load it again.
 */
export function friendsOf(state, user) {
  return state.part(`friends ${user.id}`, () => {
    const directory = users(state);
    const n = user.uid - 100000;
    const { friends, requests } = starts[n] ?? { friends: beginsWithNothing(user) ? 0 : 20, requests: 0 };
    const random = randomFrom(`friends${n}`);
    const roomList = rooms(state).list;
    const now = Date.now();
    const first = friends > 1000 ? 10 : 10 + ((n * 37) % 3000);
    const byId = new Map();
    for (let i = 0; i < friends; i++) {
      const friend = directory.at(first + i);
      byId.set(friend.id, {
        remark: random.chance(0.08) ? `${random.pick(['老', '小', '阿'])}${friend.name.slice(0, 1)}` : '',
        in_top: i < 400 && random.chance(0.04),
        status: makeStatus(random, roomList, now),
        petHomeLv: random.chance(0.4) ? random.int(1, 30) : 0,
        tags: random.chance(0.2) ? [{ tag_type: random.int(1, 4) }] : [],
      });
    }
    const requested = Array.from({ length: requests }, (_, i) => ({
      id: directory.at(userCount - i).id,
      status: 'pending',
      at: now - (i + 1) * 5 * hour,
    }));
    return { byId, requests: requested, sent: new Set(), blocked: new Set(), version: 1 };
  });
}

/** A friend as the friend lists give it. */
export function friendRecord(state, friends, id) {
  const { tags, ...fields } = friends.byId.get(id);
  return { ...briefUser(users(state).get(id)), ...fields };
}

export function addFriend(friends, id) {
  if (friends.byId.has(id)) return;
  friends.byId.set(id, { remark: '', in_top: false, status: `1:${Date.now()}:::::`, petHomeLv: 0, tags: [] });
  friends.version += 1;
}

export function removeFriend(friends, id) {
  if (friends.byId.delete(id)) friends.version += 1;
}
