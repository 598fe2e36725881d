/*
 * Answers the requests for lists of posts. A route picks and orders entries, in many cases through
 * `visible`, then has a page cut out by `feedPage`, which works with a cursor, or by `skipPage`,
 * which works with a count. Filtering and sorting thus work on whole stored entries, and the form
 * that readers get is made by `postView` at the end, for the entries that are sent. The two routes
 * for background images write instead, into the covers that `pageOf` reads.
 */
import { followsOf } from '../../data/follows.mjs';
import { coversOf } from '../../data/pageCovers.mjs';
import { posts } from '../../data/posts.mjs';
import { canSee, postView } from '../../data/postView.mjs';
import { recommendationCards } from '../../data/recommendations.mjs';
import { subjects, subjectView } from '../../data/subjects.mjs';
import { users } from '../../data/users.mjs';
import { codes, envelope, fail } from '../../lib/answers.mjs';
import { byCursor, bySkip } from '../../lib/paging.mjs';

/** Most liked first. */
const byFame = (list) => [...list].sort((a, b) => b.base.likes - a.base.likes);

/** What this request may show of a list, of one kind of post when it asks for one. */
const visible = ({ state, visitor, query }, list = posts(state).list) =>
  list.filter(
    (entry) =>
      !entry.post.anonymous &&
      (!query.feed_type || entry.post.feed_type === Number(query.feed_type)) &&
      canSee(state, visitor, entry),
  );

/** A page by cursor, with the server's time; a cursor of 0 ends the list. */
export function feedPage({ state, visitor, query }, list) {
  // The cursor is the `_id` of a post, so whoever calls must build the list in the same order for
  // each page.
  const page = byCursor(list, query, { idOf: ({ post }) => post._id });
  // The `??` gives 3 comments to a request that names no limit, while an explicit 0 stays 0.
  const datas = page.list.map((entry) => postView(state, visitor, entry, Number(query.comment_limit ?? 3)));
  return { datas, to: page.to || 0, now: Date.now() };
}

/** These lists are asked for the next page with the `skip` of the last one, as it came. */
function skipPage({ state, visitor, query }, list) {
  const rows = bySkip(list, query);
  // The next `skip` grows by the rows really found: a skip of 20 with 7 rows left gives 27, and an
  // empty page hands back the skip it came with.
  return {
    rows: rows.map((entry) => postView(state, visitor, entry)),
    skip: (Number(query.skip) || 0) + rows.length,
    total: list.length,
    now: Date.now(),
  };
}

function recommended(request) {
  const list = visible(request);
  // Both halves come from the same list, so a pinned post moves to the front without showing
  // twice, and each half keeps its order.
  const pinned = list.filter(({ post }) => post.set_top === 1);
  const page = feedPage(request, [...pinned, ...list.filter(({ post }) => post.set_top !== 1)]);
  const { state, visitor, query } = request;
  const [people, topics] = recommendationCards(state, visitor, query.from);
  // The cards go in after the page is cut, so they don't affect its cursor. People must come
  // before topics: index 8 counts the people card, which puts seven posts ahead of the topics, or
  // eight when there is no people card. On a shorter page `splice` adds the card at the end.
  if (people) page.datas.splice(3, 0, people);
  if (topics) page.datas.splice(8, 0, topics);
  // Without `recommend` the page is the whole answer; with it the page moves under `data`, next to
  // the hot subjects.
  if (!query.recommend) return page;
  const featured = subjects(state).filter(({ mark }) => mark.is_hot);
  return envelope({
    data: page,
    subjects: { datas: featured.map((topic) => subjectView(state, visitor, topic)) },
  });
}

const isPinnedByAuthor = ({ post }) => post.self_top === 1;

/** One user's posts, those pinned by the author first. */
function pageOf(request, owner) {
  const { state, visitor } = request;
  // This narrows what `visible` lets through, so the `feed_type` of the query applies here too and
  // anonymous posts stay out, even on the owner's own page.
  const own = visible(request).filter(({ post }) => post.poster.user_id === owner.id);
  const { id: _id, name, image, sex, game } = owner;
  // Leads to a null `is_followed` below, as does a missing visitor; true or false is kept for a
  // visitor who looks at somebody else.
  const isOwn = owner.id === visitor?.id;
  return {
    ...feedPage(request, [
      ...own.filter(isPinnedByAuthor),
      ...own.filter((entry) => !isPinnedByAuthor(entry)),
    ]),
    poster: { _id, user_id: _id, name, image, sex, game },
    is_followed: isOwn || !visitor ? null : followsOf(state, visitor).following.has(_id),
    bgImgs: coversOf(state, owner),
  };
}

export default {
  'GET /feed/list/recommend_list': recommended,
  'GET /feed/list/main_page': recommended,
  'GET /feed/list/public': (request) => {
    const list = visible(request);
    // Query values are strings, hence the '2'; any other value keeps the stored order.
    const page = feedPage(request, request.query.use_sort === '2' ? byFame(list) : list);
    return request.query.feed_type === '3' ? { ...page, list_sort_type: 1 } : page;
  },
  'GET /feed/list/follows': (request) => {
    const { following } = followsOf(request.state, request.user);
    return feedPage(
      request,
      visible(request).filter(({ post }) => following.has(post.poster.user_id)),
    );
  },
  'GET /feed/list/self': (request) => pageOf(request, request.user),
  'GET /feed/list/user': (request) => {
    const owner = users(request.state).get(request.query.user_id);
    return owner ? pageOf(request, owner) : fail(codes.notFound, '用户不存在');
  },
  'GET /feed/list/recommend': (request) => {
    const all = byFame(visible(request));
    // Posts that mention nobody fill up to 60 places. The best liked one with a mention then goes
    // in at index 2, which makes at most 61; if there is none, the empty spread inserts nothing.
    const hot = all.filter(({ post }) => post.at_users.length === 0).slice(0, 60);
    // One that mentions people, near the top.
    hot.splice(2, 0, ...all.filter(({ post }) => post.at_users.length > 0).slice(0, 1));
    // Takes `rows` out to send it under another name; `skip`, `total` and `now` pass through
    // unchanged.
    const { rows, ...page } = skipPage(request, hot);
    return { datas: rows, ...page };
  },
  'GET /feed/favorite/list': (request) => {
    const { state, user } = request;
    const favorites = posts(state).list.filter(({ favoriteOf }) => favoriteOf.has(user.id));
    // `favoriteOf` holds the time at which each user saved the post, so the latest saved comes
    // first. Sorting in place leaves the stored list alone, since `filter` made a new array.
    favorites.sort((a, b) => b.favoriteOf.get(user.id) - a.favoriteOf.get(user.id));
    const { rows, ...page } = skipPage(request, favorites);
    return { posts: rows, ...page };
  },
  'GET /feed/list/newest_with_pic_or_audio': (request) => ({
    datas: visible(request)
      .filter(({ post }) => post.pictures.length > 0 || post.audios.length > 0)
      .slice(0, 6)
      .map((entry) => postView(request.state, request.visitor, entry, 0)),
  }),
  /** The anonymous board. */
  'GET /feed/tree_hole/list': (request) =>
    feedPage(
      request,
      posts(request.state).list.filter(({ post }) => post.anonymous),
    ),

  'POST /feed/post/update_bg_img': ({ state, user, body }) => {
    const { feed_type, use_sys, image_id, url } = body;
    // A `feed_type` of 2 has its own slot and all others share `default`. The slot is replaced as
    // a whole, so a field that wasn't sent doesn't survive from before.
    coversOf(state, user).userBgImgs[Number(feed_type) === 2 ? 'feed_type_2' : 'default'] = {
      use_sys: use_sys === '1',
      image_id,
      url,
    };
    return {};
  },
  'POST /feed/post/update_bg_img_use_sys': ({ state, user, body }) => {
    const { userBgImgs } = coversOf(state, user);
    // Changes just the flag and keeps the slot's image, so the slot must already hold an object.
    userBgImgs[Number(body.feed_type) === 2 ? 'feed_type_2' : 'default'].use_sys = body.use_sys === '1';
    return {};
  },
};
