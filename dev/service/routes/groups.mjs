import { familiesAppliedTo, familyDirectory } from '../data/familyCards.mjs';
import { users } from '../data/users.mjs';
import { codes, envelope, fail } from '../lib/answers.mjs';
import { bySkip } from '../lib/paging.mjs';

const pageOf = (list, query) => ({
  groups: bySkip(list, query),
  total: list.length,
  skip: Number(query.skip) || 0,
  limit: Number(query.limit) || 10,
});

const byActivity = (state) => familyDirectory(state).list.toSorted((a, b) => b.active_point - a.active_point);

function stars(state, title, from) {
  const datas = [0, 1, 2].map((i) => {
    const { id, name, image } = users(state).at(from + i * 7);
    return { id, name, image };
  });
  return { type: 'star_users', title, datas };
}

/** The family directory. */
export default {
  'GET /group/list/broadcast': ({ state, query }) => pageOf(familyDirectory(state).list, query),
  'GET /group/list/random': ({ state, query }) => pageOf(byActivity(state), query),
  'GET /star/group/datas': ({ state }) => [
    { type: 'star_groups', title: '明星家族', datas: byActivity(state).slice(0, 12) },
    stars(state, '魅力之星', 120),
    stars(state, '守护之星', 260),
    stars(state, '歌唱之星', 410),
  ],
  'POST /group/create_v2': ({ state, user, body }) => {
    if (user.group) return fail(codes.badRequest, '你已经有家族了');
    if (!String(body.name ?? '').trim()) return fail(codes.badRequest, '请输入家族名称');
    const { _id, group_id, gid, lc_id, name, image, level } = familyDirectory(state).found(user, body);
    user.group = { _id, group_id, gid, lc_id, name, image, level };
    return envelope({ message: '家族创建成功', data: { group: user.group } });
  },
  'POST /group/member/join_v2': ({ state, user, body }) => {
    if (user.group) return fail(codes.badRequest, '你已经有家族了');
    if (!familyDirectory(state).get(body.group_id)) return fail(codes.notFound, '家族已解散');
    familiesAppliedTo(state, user).add(body.group_id);
    return {};
  },
};
