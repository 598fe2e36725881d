/*
 * Lists families in several orders, renders a weekly ranking page, and lets a user found a family
 * or apply to one. Listings read the shared directory, either in its own order or through
 * byActivity. Founding adds to that directory and sets user.group, which then blocks both founding
 * again and applying elsewhere.
 */
import { familiesAppliedTo, familyDirectory } from '../../data/familyCards.mjs';
import { users } from '../../data/users.mjs';
import { codes, envelope, fail, page } from '../../lib/answers.mjs';
import { escapeText } from '../../lib/drawing.mjs';
import { pay } from '../../lib/money.mjs';
import { bySkip, skipCounts } from '../../lib/paging.mjs';

/** As the configuration's "create_family" tells. */
const foundingPrice = 1000;

const pageOf = (list, query) => ({
  groups: bySkip(list, query),
  ...skipCounts(list.length, query),
});

/**
 * toSorted returns a new array, so the directory keeps the order that the broadcast list pages
 * through.
 */
const byActivity = (state) => familyDirectory(state).list.toSorted((a, b) => b.active_point - a.active_point);

function stars(state, title, from) {
  // Three users, seven places apart: from 120 these are 120, 127 and 134.
  const datas = [0, 1, 2].map((i) => {
    const { id, name, image } = users(state).at(from + i * 7);
    return { id, name, image };
  });
  return { type: 'star_users', title, datas };
}

function rankingPage({ state }) {
  // Names and image paths are escaped because they go straight into markup, and a family's name
  // can come from a user's request.
  const rows = byActivity(state)
    .slice(0, 20)
    .map(
      ({ name, image, active_point }, place) =>
        `<div class="card"><b>${place + 1}</b><img src="${escapeText(image)}" alt=""><span>${escapeText(name)}</span><i>${active_point}</i></div>`,
    );
  const style = `<style>body{background:#2f1f7a;color:#fff;padding:16px 15px}h1{font-size:18px}
.card{display:flex;align-items:center;gap:12px;padding:10px 14px;margin:8px 0;background:#ffffff14;box-shadow:none}
img{width:44px;border-radius:50%}span{flex:1}b{width:20px;text-align:center}b,i{color:#ffdf8a;font-style:normal}</style>`;
  return page('家族周榜', style + rows.join(''));
}

/** The family directory. */
export default {
  'GET /rank?channel=group_v3': rankingPage,
  'GET /group/list/broadcast': ({ state, query }) => pageOf(familyDirectory(state).list, query),
  'GET /group/list/random': ({ state, query }) => pageOf(byActivity(state), query),
  'GET /star/group/datas': ({ state }) => [
    { type: 'star_groups', title: '明星家族', datas: byActivity(state).slice(0, 12) },
    stars(state, '魅力之星', 120),
    stars(state, '守护之星', 260),
    stars(state, '歌唱之星', 410),
  ],
  'POST /group/create_v2': ({ state, user, body }) => {
    // Both refusals come before the payment, so a user who already has a family or sends a blank
    // name is not charged. A name made only of spaces counts as blank.
    if (user.group) return fail(codes.badRequest, '你已经有家族了');
    if (!String(body.name ?? '').trim()) return fail(codes.badRequest, '请输入家族名称');
    pay(user, 'dim', foundingPrice);
    const { _id, group_id, gid, lc_id, name, image, level } = familyDirectory(state).found(user, body);
    // The user keeps a copy of these seven fields rather than the directory's own entry.
    user.group = { _id, group_id, gid, lc_id, name, image, level };
    return envelope({ message: '家族创建成功', data: { group: user.group } });
  },
  'POST /group/member/join_v2': ({ state, user, body }) => {
    if (user.group) return fail(codes.badRequest, '你已经有家族了');
    if (!familyDirectory(state).get(body.group_id)) return fail(codes.notFound, '家族已解散');
    // Applying only records the id and leaves user.group unset, so the user can apply to several
    // families.
    familiesAppliedTo(state, user).add(body.group_id);
    return {};
  },
};
