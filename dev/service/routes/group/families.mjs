import { familyCount, findFamily, makeFamily } from '../../data/families.mjs';
import { users } from '../../data/users.mjs';

/** Requests to join the family that the user leads; -1 tells that the user leads none. */
const joinRequests = (state, user) =>
  state.part(`join requests ${user.id}`, () =>
    user.group && !user.isTourist
      ? { count: user.uid === 100003 ? 48 : 2, lastReqTime: Date.now() - 50 * 60_000 }
      : { count: -1 },
  );

export default {
  /** For the stand-in host's page of a family. */
  'GET /host/family': ({ query }) =>
    Array.from({ length: familyCount }, (_, n) => makeFamily(n + 1)).find(({ _id }) => _id === query.id) ??
    {},
  'GET /user/group/info': ({ state, user }) => {
    if (!user.group) return {};
    const own_name =
      user.group.title === 'owner' ? user.name : users(state).at(300 + user.group.gid - 20000)?.name;
    return { group: { desc: findFamily(user.group.gid)?.desc, own_name, ...user.group } };
  },
  'GET /group/member/require_count_by_admin_v2': ({ state, user }) => joinRequests(state, user),
  'POST /group/member/require_count_readed_by_admin': ({ state, user }) => {
    const requests = joinRequests(state, user);
    if (requests.count > 0) requests.count = 0;
    return {};
  },
};
