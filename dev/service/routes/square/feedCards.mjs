import { findFamily } from '../../data/families.mjs';
import { rooms } from '../../data/rooms.mjs';
import { users } from '../../data/users.mjs';
import { codes, fail } from '../../lib/answers.mjs';

/** What a post's card shows when it is unfolded. */
export default {
  'GET /group/member/join/:id': ({ user }) => (user.group ? fail(codes.badRequest, '你已经有家族了') : {}),
  'GET /room/info': ({ state, query }) =>
    rooms(state).get(query.room_id) ?? fail(codes.notFound, '房间已失效'),
  /** Lets the readers of a post into the room that it invites to. */
  'GET /share/code': ({ query }) => ({ code: `share${query.room_id}` }),
  'GET /group/find/gid/:gid': ({ state, params }) => {
    const family = findFamily(Number(params.gid));
    if (!family) return fail(codes.notFound, '家族已解散');
    const members = [0, 1, 2].map((i) => {
      const { id, name, image } = users(state).at(300 + family.gid - 20000 + i * 60);
      return { id, name, image };
    });
    return { group: { ...family, members } };
  },
};
