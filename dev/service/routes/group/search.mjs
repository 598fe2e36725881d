import { conversationsOf } from '../../data/conversations.mjs';
import { findFamily } from '../../data/families.mjs';
import { familiesAppliedTo } from '../../data/familyCards.mjs';
import { friendsOf } from '../../data/friends.mjs';
import { roomId, rooms } from '../../data/rooms.mjs';
import { briefUser, users } from '../../data/users.mjs';

/** Finds a room, a user and a family at once. */
const LUCKY_NUMBER = '8888';
const luckyUser = (state) => ({ ...users(state).at(7888), special_id_info: { sid: LUCKY_NUMBER } });

/** One number looked up among rooms, users, families and the user's group chats. */
export default {
  'POST /searchMerge': ({ state, user, body }) => {
    const isLucky = body.uid === LUCKY_NUMBER;
    const found = isLucky ? luckyUser(state) : users(state).byUid(body.uid);
    const family = isLucky ? { ...findFamily(20008), gid: LUCKY_NUMBER } : findFamily(Number(body.GID));
    const room = rooms(state).get(isLucky ? roomId(8) : body.room_id);
    return {
      searchRooms: room ? [room] : [],
      searchUser: found
        ? [{ ...briefUser(found), is_friend: friendsOf(state, user).byId.has(found.id) }]
        : [],
      searchGroup: family
        ? [{ ...family, sended_join_require: familiesAppliedTo(state, user).has(family._id) }]
        : [],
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
