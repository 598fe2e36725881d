/*
 * Looks up several numbers from one request body, each in its own collection, and answers with
 * four lists. A number that finds nothing leaves its list empty instead of failing the request, so
 * the lists are independent of one another.
 */
import { conversationsOf } from '../data/conversations.mjs';
import { findFamily } from '../data/families.mjs';
import { friendsOf } from '../data/friends.mjs';
import { rooms } from '../data/rooms.mjs';
import { briefUser, users } from '../data/users.mjs';

/** One number looked up among rooms, users, families and the user's group chats. */
export default {
  'POST /searchMerge': ({ state, user, body }) => {
    const found = users(state).byUid(body.uid);
    // The id is converted to a number before the family lookup; a missing one becomes NaN.
    const family = findFamily(Number(body.GID));
    const room = rooms(state).get(body.room_id);
    // Group chats get their `cid` from their position, 60001 for the first and 60002 for the
    // second, before the filter runs. Filtering first would give whichever chat was left the
    // number 60001.
    return {
      searchRooms: room ? [room] : [],
      searchUser: found
        ? [{ ...briefUser(found), is_friend: friendsOf(state, user).byId.has(found.id) }]
        : [],
      searchGroup: family ? [{ ...family, sended_join_require: false }] : [],
      searchCrowd: conversationsOf(state, user)
        .crowd.map(({ cov_id, crowd_ui }, i) => ({
          crowd_id: cov_id,
          cid: 60001 + i,
          ...crowd_ui,
          is_member: true,
        }))
        .filter(({ cid }) => String(cid) === String(body.cid)),
    };
  },
};
