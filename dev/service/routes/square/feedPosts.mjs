/*
 * Reads, publishes and changes single posts, and lists who liked, viewed or gave gifts to one.
 * Handlers are wrapped in layers: `withPost` finds the entry, `signedIn` first turns tourists
 * away, and `ownPost` also checks the author. They change the stored entry directly, so the lists
 * of posts show the change at once. The lists of people join what users did here with a made-up
 * `crowd` that fills up the base numbers.
 */
import { crowd, posterOf, posts } from '../../data/posts.mjs';
import { giftsOf, postView } from '../../data/postView.mjs';
import { subjects } from '../../data/subjects.mjs';
import { users } from '../../data/users.mjs';
import { codes, fail } from '../../lib/answers.mjs';
import { pay } from '../../lib/money.mjs';
import { bySkip, skipCounts } from '../../lib/paging.mjs';

const gone = () => fail(codes.notFound, '动态已被删除');

/** A handler for one post, which the request names in its body or query. */
const withPost = (handle) => (request) => {
  const { body, query, state } = request;
  // The body goes before the query, and `post_id` before `content_id` as a whole. `body` must be
  // an object even for a GET, since it is read first.
  const entry = posts(state).get(body.post_id ?? query.post_id ?? body.content_id ?? query.content_id);
  if (!entry) return gone();
  // A copy would read `user`, which refuses visitors.
  return handle(Object.assign(Object.create(request), { entry, post: entry.post })) ?? {};
};

/**
 * The check for tourists comes before the lookup, so a tourist is asked to sign in even when the
 * post is gone.
 */
const signedIn = (handle) => (request) =>
  request.user.isTourist ? fail(codes.badRequest, '请先登录') : withPost(handle)(request);

const ownPost = (handle) =>
  signedIn((parts) =>
    parts.post.poster.user_id === parts.user.id
      ? handle(parts)
      : fail(codes.badRequest, '只能修改自己的动态'),
  );

/**
 * As in all these handlers, `void` keeps the collection that `add` returns out of the answer, so
 * that `withPost` can put `{}` there.
 */
const like = signedIn(({ entry, user }) => void entry.likedBy.add(user.id));
/**
 * Expects the parts that `withPost` adds, so a route must wrap it before use.
 */
const remove = ({ state, post }) => void posts(state).remove(post._id);
const applied = signedIn(() => ({ success: true }));
const seen = withPost(({ entry }) => {
  // Goes through `withPost` alone, so views without an account count too.
  entry.base.views += 1;
});

/** A place as the composer sends it. */
function placeOf(place) {
  if (!place || place.unshow) return null;
  const { city, county, state } = place.location?.address ?? {};
  // Joins the city and the finer place: 杭州 with 西湖 gives "杭州·西湖". What the user typed replaces the
  // county, and an empty part is dropped together with its dot.
  const l = [city ?? state, place.input || county].filter(Boolean).join('·');
  return l ? { l } : null;
}

/** The fields of a post from what a composer sends; only what is there changes an older post. */
function written(state, body) {
  const { text, pictures, showed_to, lc_data, at_user_ids, addon_data, outsideInfo, video } = body;
  // `text` is set on each call, so an update that comes without it leaves the post with an empty
  // text.
  const fields = { text: text ?? '' };
  if (pictures) fields.pictures = pictures;
  if (showed_to) fields.showed = { showed_to: Number(showed_to) };
  // A place marked `unshow` makes this null, which takes the location off an older post; leaving
  // out `lc_data` keeps it.
  if (lc_data) fields.location = placeOf(lc_data);
  if (addon_data) fields.addon_data = addon_data;
  if (outsideInfo) fields.outsideInfo = outsideInfo;
  if (video) Object.assign(fields, { feed_type: 3, video });
  // Tests for undefined and not for a truthy value, so that an empty string still counts as sent
  // and can clear the mentions. `String` lets an array of ids through as well as a list with
  // commas, and ids without a user are dropped.
  if (at_user_ids !== undefined) {
    fields.at_users = String(at_user_ids)
      .split(',')
      .map((id) => users(state).get(id))
      .filter(Boolean)
      .map(({ id, name, image, sex, uid }) => ({ id, name, image, sex, uid }));
  }
  if (body.subjects) {
    fields.subjects = body.subjects.map(({ name }) => {
      // An unknown name is kept with an empty id. That is enough for the lists of a topic, which
      // match posts by name.
      const topic = subjects(state).find((other) => other.name === name);
      return { id: topic?._id ?? '', _id: topic?._id ?? '', name, status: 1 };
    });
  }
  return fields;
}

const publish =
  (extra = {}) =>
  ({ state, user, body }) => {
    if (user.isTourist) return fail(codes.badRequest, '请先登录');
    // `extra` is spread last, so what the route fixes, such as `anonymous`, wins over the fields
    // from the body.
    const entry = posts(state).add(user, { ...written(state, body), ...extra });
    return { post: postView(state, user, entry), now: Date.now() };
  };

const giveToPost = withPost(({ user, body, entry }) => {
  const created_at = new Date().toISOString();
  // The newest gift goes first, and the totals are read after it is in, so they can take it into
  // account.
  entry.giftsSent.unshift({ gift_type: body.gift_type, cost_count: 1, poster: posterOf(user), created_at });
  return giftsOf(entry);
});

export default {
  'GET /feed/post/get': withPost(({ state, visitor, entry, query }) => ({
    post: postView(state, visitor, entry, Number(query.comment_limit ?? 3)),
    now: Date.now(),
  })),

  'POST /feed/like/add': like,
  'POST /feed/tree_hole/like_post': like,
  'POST /feed/like/remove': signedIn(({ entry, user }) => void entry.likedBy.delete(user.id)),
  'POST /feed/favorite/add': signedIn(({ entry, user }) => void entry.favoriteOf.set(user.id, Date.now())),
  'POST /feed/favorite/remove': signedIn(({ entry, user }) => void entry.favoriteOf.delete(user.id)),

  'POST /feed/post/add': publish(),
  'POST /feed/tree_hole/add': publish({ anonymous: true }),
  'POST /feed/post/video_add': publish(),
  'POST /feed/post/update': ownPost(({ state, user, entry, post, body }) => {
    // Writes into the stored post, so fields that `written` left out keep their old values, and
    // the view made next already shows the new ones.
    Object.assign(post, written(state, body));
    if (body.newSongName && post.audios[0]) post.audios[0].song_name = body.newSongName;
    return { new_post: postView(state, user, entry), now: Date.now() };
  }),
  'POST /feed/post/remove': ownPost(remove),
  'POST /feed/post/change/showed_to': ownPost(({ post, body }) => {
    post.showed = { showed_to: Number(body.showed_to) };
  }),
  'GET /feed/set/set_top_self_post': ownPost(({ post }) => {
    // This flag puts a post first on its author's page, while `set_top` does so in the recommended
    // list; the two don't affect each other.
    post.self_top = 1;
  }),
  'GET /feed/set/un_set_top_self_post': ownPost(({ post }) => {
    post.self_top = 0;
  }),

  'POST /feed/post/admin_remove': signedIn(remove),
  'POST /feed/post/admin_set_top': signedIn(({ post, body }) => {
    post.set_top = body.intop === '1' ? 1 : 0;
    // Puts the post ahead of the present by the given minutes: 30 of them add 1,800,000 ms.
    post.sort = Date.now() + Number(body.minutes) * 60_000;
  }),
  'POST /feed/post/admin_recommend_set_top': signedIn(() => ({})),
  'POST /feed/post/admin_clear_top': signedIn(({ post }) => {
    post.set_top = 0;
    // Undoes the lead that pinning gave, by going back to the time of creation.
    post.sort = Date.parse(post.created_at);
  }),
  'POST /feed/post/admin_recommend_cancel_top': signedIn(() => ({})),
  'POST /feed/post/admin_set_qc': signedIn(({ post }) => {
    post.qc = { status: 1 };
  }),
  'POST /feed/post/admin_clear_qc': signedIn(({ post }) => {
    // Clearing leaves a status of -1 here, whereas a comment gets null.
    post.qc = { status: -1 };
  }),
  'GET /feed/m/permissions': ({ visitor }) =>
    visitor && !visitor.isTourist ? ['post_set_qc', 'comment_set_qc', 'delete_comment', 'delete_post'] : [],
  'POST /feed/m/requite_item/post_set_qc': applied,
  'POST /feed/m/requite_item/delete_post': applied,

  'POST /feed/post/record_ignore_set_top': signedIn(() => ({})),
  'POST /feed/report/post/add': signedIn(() => ({})),
  'POST /feed/post/views/add/post': seen,
  'POST /feed/post/views/add/pic': seen,
  'POST /feed/post/views/add/video': seen,
  'POST /feed/post/views/add/audio': seen,

  'GET /feed/userlist/postlike': withPost(({ state, query, entry }) => {
    // `likedBy` keeps the order in which people liked, so reversing it puts the latest first. Each
    // id is wrapped in a function to match what `crowd` gives, and users are looked up just for
    // the rows of the page.
    const likers = [...entry.likedBy].reverse().map((id) => () => users(state).get(id));
    const all = [...likers, ...crowd(state, `likes${entry.post._id}`, entry.base.likes)];
    const datas = bySkip(all, query).map((person, i) => {
      const { id, name, image, sex, signature, game } = person();
      return {
        id,
        name,
        image,
        sex,
        signature,
        game,
        like_at: new Date(Date.now() - i * 600_000).toISOString(),
      };
    });
    return { datas, total: all.length, skip: Number(query.skip) || 0, limit: Number(query.limit) || 10 };
  }),
  'GET /feed/post/views/list': withPost(({ state, query, entry, post }) => {
    // Asks for at most 80 viewers, however high the view count is.
    const all = crowd(state, `views${post._id}`, Math.min(entry.base.views, 80));
    const datas = bySkip(all, query).map((person, i) => ({
      content_id: post._id,
      poster: posterOf(person()),
      views: { count: 1 + ((i * 7) % 5) },
      is_guest: i % 9 === 8,
      updated_at: new Date(Date.now() - (i + 1) * 1_300_000).toISOString(),
    }));
    return { datas, total: all.length, skip: Number(query.skip) || 0, limit: Number(query.limit) || 10 };
  }),
  'GET /feed/post/gift/list': withPost(({ state, query, entry, post }) => {
    const given = ['flower', 'heart', 'cake', 'star', 'rocket'];
    const { giftsSent } = entry;
    // The gifts sent here are already part of the count, so they are subtracted first: a count of
    // 12 with 2 sent leaves 10 to make up.
    const earlier = crowd(state, `gifts${post._id}`, giftsOf(entry).count - giftsSent.length).map(
      (person, i) => ({
        gift_type: given[i % given.length],
        cost_count: 1 + (i % 3),
        poster: posterOf(person()),
        created_at: new Date(Date.now() - (i + 1) * 5_400_000).toISOString(),
      }),
    );
    // Numbers run down from the length: five gifts are g5 to g1. A new gift at the front becomes
    // g6, and the older ones keep their ids.
    const all = [...giftsSent, ...earlier].map((gift, i, { length }) => ({
      _id: `${post._id}g${length - i}`,
      content_id: post._id,
      popular: 10,
      ...gift,
    }));
    return {
      datas: bySkip(all, query),
      ...skipCounts(all.length, query),
    };
  }),
  /** Asked by the stand-in host, which sends the gifts. Answers the new totals of a post that got one. */
  'POST /host/gift': (request) => {
    // The price is 1 `dim` for any `gift_type`, in line with the `cost_count` that `giveToPost`
    // records. A gift without a post ends with the payment.
    pay(request.user, 'dim', 1);
    return request.body.post_id ? giveToPost(request) : {};
  },
};
