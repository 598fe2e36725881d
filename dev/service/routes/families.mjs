/** Requests to join the family that the user leads; -1 tells that the user leads none. */
const joinRequests = (state, user) =>
  state.part(`join requests ${user.id}`, () =>
    user.group && !user.isTourist
      ? { count: user.uid === 100003 ? 48 : 2, lastReqTime: Date.now() - 50 * 60_000 }
      : { count: -1 },
  );

export default {
  'GET /user/group/info': ({ user }) => (user.group ? { group: user.group } : {}),
  'GET /group/member/require_count_by_admin_v2': ({ state, user }) => joinRequests(state, user),
  'POST /group/member/require_count_readed_by_admin': ({ state, user }) => {
    const requests = joinRequests(state, user);
    if (requests.count > 0) requests.count = 0;
    return {};
  },
};
