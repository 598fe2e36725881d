import { addFriend, friendRecord, friendsOf, removeFriend } from '../../data/friends.mjs';
import { users } from '../../data/users.mjs';
import { codes, envelope, fail } from '../../lib/answers.mjs';
import { byPage } from '../../lib/paging.mjs';

const idsOf = (text) =>
  String(text ?? '')
    .split(',')
    .filter(Boolean);

const statusOf = (friends, id) => Number(friends.byId.get(id).status.split(':')[0]);

/** The friends who are doing one of the things that the path names, such as "3,2,1". */
function present({ state, user, params }) {
  const friends = friendsOf(state, user);
  const wanted = new Set(idsOf(params.types).map(Number));
  return [...friends.byId.keys()]
    .filter((id) => wanted.has(statusOf(friends, id)))
    .sort((a, b) => statusOf(friends, b) - statusOf(friends, a))
    .map((id) => friendRecord(state, friends, id));
}

function accept({ state, user, body }) {
  const friends = friendsOf(state, user);
  for (const id of idsOf(body.friend_ids ?? body.friend_id)) {
    if (!users(state).get(id)) return fail(codes.notFound, '用户不存在');
    const request = friends.requests.find((other) => other.id === id);
    if (request) request.status = 'accept';
    addFriend(friends, id);
  }
  return envelope({ message: '已添加为好友', data: {} });
}

function reject({ state, user, body }) {
  const friends = friendsOf(state, user);
  const ids = idsOf(body.friend_ids ?? body.friend_id);
  friends.requests = friends.requests.filter(({ id }) => !ids.includes(id));
  return envelope({ message: '已拒绝', data: {} });
}

/** Changes what the user noted about a friend. */
const note = (change) => (request) => {
  const { state, user, body } = request;
  const friend = friendsOf(state, user).byId.get(body.friend_id);
  if (!friend) return fail(codes.notFound, '你们还不是好友');
  Object.assign(friend, change(body));
  return {};
};

export default {
  'GET /friend/pageList': ({ state, user, query }) => {
    const friends = friendsOf(state, user);
    const { list, ...rest } = byPage([...friends.byId.keys()], query, { size: 50, first: 0 });
    return { ...rest, list: list.map((id) => friendRecord(state, friends, id)) };
  },
  'GET /friend/list_v2/:types': ({ query, ...request }) => {
    const { state, user } = request;
    const online = present(request);
    const friends = friendsOf(state, user);
    const seen = new Set(online.map(({ id }) => id));
    const limit = Number(query.limit) || 80;
    const rest = [...friends.byId.keys()]
      .filter((id) => !seen.has(id))
      .slice(0, Math.max(limit - online.length, 0));
    return { list: [...online, ...rest.map((id) => friendRecord(state, friends, id))].slice(0, limit) };
  },
  'GET /friend/statuslist/:types': (request) => ({ data: present(request) }),
  'POST /friend/all_status': ({ state, user, body }) => {
    const friends = friendsOf(state, user);
    const active = [...friends.byId.keys()].filter((id) => statusOf(friends, id) > 0);
    const from = Number(body.q) || 0;
    const to = from + 200;
    return {
      list: active.slice(from, to).map((id) => friendRecord(state, friends, id)),
      q: String(to),
      has_more: to < active.length,
    };
  },
  'GET /friend/version': ({ state, user }) => ({ version: friendsOf(state, user).version }),
  'GET /friend/getTags': ({ state, user }) => ({
    tagMap: Object.fromEntries(
      [...friendsOf(state, user).byId]
        .filter(([, { tags }]) => tags.length > 0)
        .map(([id, { tags }]) => [id, tags]),
    ),
    tagConfig: {
      1: { tag_name: '常一起玩', tag_colors: ['#8F86FF', '#C4A9FF'] },
      2: { tag_name: '送过礼物', tag_colors: ['#FF8FAB', '#FFB3C6'] },
      3: { tag_name: '同城', tag_colors: ['#5BC0BE', '#8BE0C8'] },
      4: { tag_name: '同族', tag_colors: ['#FFB454', '#FFD98A'] },
    },
  }),
  'GET /user/get_last_time': ({ state, user, query }) => {
    const friends = friendsOf(state, user);
    const datas = idsOf(query.user_ids)
      .filter((id) => friends.byId.has(id))
      .map((id) => ({ id, last_time: Number(friends.byId.get(id).status.split(':')[1]) }));
    return { datas };
  },

  'GET /friend/requestList': ({ state, user, query }) => {
    const { requests } = friendsOf(state, user);
    const { list, page, total_page } = byPage(requests, query, { size: 10, first: 0 });
    const since = Number(query.server_time) || 0;
    return {
      list: list.map(({ id, status }) => {
        const { uid, image, name, sex, signature } = users(state).get(id);
        return { id, uid: String(uid), image, name, sex, signature, status };
      }),
      page,
      total_page,
      update_count: requests.filter(({ at, status }) => status === 'pending' && at > since).length,
      server_time: Date.now(),
    };
  },
  'GET /friend/add': ({ state, user, query }) => {
    const id = query.friend_id;
    const friends = friendsOf(state, user);
    if (!users(state).get(id)) return fail(codes.notFound, '用户不存在');
    if (id === user.id) return fail(codes.badRequest, '不能添加自己为好友');
    if (friends.byId.has(id)) return fail(1005, '你们已经是好友了');
    friends.sent.add(id);
    return {};
  },
  'POST /friend/accept': accept,
  'POST /friend/accepts': accept,
  'POST /friend/reject': reject,
  'POST /friend/rejects': reject,
  '/friend/clearReceives': ({ state, user }) => {
    friendsOf(state, user).requests = [];
    return {};
  },
  '/friend/delete': ({ state, user, query, body }) => {
    for (const id of idsOf(query.friend_id ?? body.friend_id)) removeFriend(friendsOf(state, user), id);
    return envelope({ message: '删除成功', data: {} });
  },
  'POST /friend/in_top/set': note(({ val }) => ({ in_top: Number(val) === 1 })),
  'POST /friend/remark/set': note(({ remark }) => ({ remark: String(remark ?? '') })),
  'POST /friend/remark/unset': note(() => ({ remark: '' })),

  'GET /block/add/:id': ({ state, user, params }) => {
    const friends = friendsOf(state, user);
    if (!users(state).get(params.id)) return fail(codes.notFound, '用户不存在');
    friends.blocked.add(params.id);
    removeFriend(friends, params.id);
    return {};
  },
};
