/*
 * Puts together what one user sees of another's profile, along with gifts, badges and lists of
 * people. `profileOf` starts from the user's record and lays computed parts over it: the partner,
 * previews of posts, gifts, game ranks and, for somebody else's profile, the relation between the
 * two. Invented parts are seeded or calculated from the user's `uid`, so they stay the same from
 * one request to the next; friendships, follows, blocks and likes are read from the shared state.
 */
import { idOf, randomFrom } from '../lib/random.mjs';
import { followsOf } from './follows.mjs';
import { friendRecord, friendsOf } from './friends.mjs';
import { posts } from './posts.mjs';
import { canSee } from './postView.mjs';
import { rooms } from './rooms.mjs';
import { users } from './users.mjs';

/** Users whose profile shows something out of the ordinary, by ID. */
const banned = 100006;
const blocksEverybody = 100007;

/** The gifts that the stand-in host knows: each of these in eight colours, and the signs of the zodiac. */
const giftShapes = ['flower', 'heart', 'cake', 'star', 'rocket', 'crown', 'ring', 'castle'];
/**
 * Eight shapes in eight shades make 64 types, sorted by shade; shade 0 keeps the bare name. The
 * order counts, as `giftsReceivedBy` cuts from the front: 28 kinds are three whole shades and
 * `flower_3` to `star_3`.
 */
const classicGifts = [0, 1, 2, 3, 4, 5, 6, 7].flatMap((shade) =>
  giftShapes.map((shape) => (shade ? `${shape}_${shade}` : shape)),
);

const giftCategories = [
  { cat_type: 1, name: '经典礼物', enabled: true },
  { cat_type: 11, name: '星座', enabled: true },
  { cat_type: 2, name: '装饰品', enabled: true },
  { cat_type: 4, name: '勋章', enabled: true },
];

/** The users whom somebody has liked today. */
export const likedBy = (state, user) => state.part(`likes ${user.id}`, () => new Set());

export function giftsReceivedBy(user) {
  const random = randomFrom(`gifts${user.uid}`);
  const kinds = user.is_new_user ? 0 : random.int(28, classicGifts.length);
  // The fifth power keeps most counts small: a draw of 0.5 gives 63, one of 0.9 gives 1181.
  const classic = classicGifts
    .slice(0, kinds)
    .map((type) => ({ type, cat_type: 1, count: Math.ceil(random.next() ** 5 * 2000) }));
  const signs = Array.from({ length: kinds ? random.int(2, 12) : 0 }, (_, i) => ({
    type: `zodiac_${i}`,
    cat_type: 11,
    sort: 12 - i,
    count: random.int(1, 30),
  }));
  return { gift: [...classic, ...signs], gift_cat_meta: giftCategories };
}

/** So many other users who have to do with this one, always the same for a seed. */
export function peopleAround(state, user, seed, most) {
  const random = randomFrom(`${seed}${user.uid}`);
  // New users and every fifth `uid` get nobody, which provides empty lists to look at. `Math.min`
  // keeps the lower bound from passing `most` when fewer than three are asked for.
  const count = user.is_new_user ? 0 : user.uid % 5 === 0 ? 0 : random.int(Math.min(3, most), most);
  const first = random.int(60, 3000);
  return Array.from({ length: count }, (_, i) => users(state).at(first + i * 7));
}

function postPreviews(state, viewer, user) {
  // Anonymous posts stay out even when the authors look at their own profile; `canSee` then drops
  // what this viewer may not see.
  const own = posts(state)
    .list.filter((entry) => entry.post.poster.user_id === user.id && !entry.post.anonymous)
    .filter((entry) => canSee(state, viewer, entry))
    .map(({ post }) => post);
  return {
    feed_newest: {
      texts: own.slice(0, 3).map(({ text }) => text),
      images: own.flatMap(({ pictures }) => pictures.map(({ url }) => url)).slice(0, 6),
    },
    last_audio_feeds: { feeds: own.filter(({ audios }) => audios.length > 0).slice(0, 1) },
  };
}

/** The room that a friend's status names. */
function roomOf(state, status) {
  // The room number is the third part of a status such as `2:0:880649`. Without a status the
  // lookup finds nothing and the answer is null.
  const room = rooms(state).get(status?.split(':')[2]);
  if (!room) return null;
  const { room_id, level, child_type, title, cover, userCount } = room;
  return { room_id, level, child_type, title, cover, userCount };
}

function withRanks({ mini_game_datas: games, uid }) {
  // A place in `pop` picks the base rank, so the row needs a number for each game there. A `uid`
  // ending in 3 gives 3, 17, 62 and 123.
  const all = games.pop.map(({ gameType }, i) => ({ gameType, rank: [0, 14, 59, 120][i] + (uid % 5) }));
  return { ...games, rank: { all } };
}

function partnerOf(state, { couple }) {
  const partner = couple.has_couple && users(state).get(couple.couple_user_id);
  if (!partner) return couple;
  const { name, image, sex, avatar_box } = partner;
  return { ...couple, name, image, sex, avatar_box };
}

/** What the viewer and another user are to each other. */
function relation(state, viewer, user, query) {
  const friends = friendsOf(state, viewer);
  const is_friend = friends.byId.has(user.id);
  // For strangers these four stay undefined, and `room_status` falls back on `strangerStatus`, as
  // it does for a friend without a status.
  const { status, remark, in_top, petHomeLv } = is_friend ? friendRecord(state, friends, user.id) : {};
  return {
    is_friend,
    isBlock: friends.blocked.has(user.id),
    isBeBlock: user.uid === blocksEverybody || friendsOf(state, user).blocked.has(viewer.id),
    is_followed: followsOf(state, viewer).following.has(user.id),
    has_be_friend_req: friends.requests.some(({ id, status }) => id === user.id && status === 'pending'),
    is_liked_today: likedBy(state, viewer).has(user.id),
    ...(is_friend && { status, remark, in_top, petHomeLv }),
    ...(query.room_status && { room_status: roomOf(state, status ?? strangerStatus(state, user)) }),
  };
}

/** One in four of those who are not friends is in a room. */
function strangerStatus(state, user) {
  const { list } = rooms(state);
  // With the 690 initial rooms, `uid` 100008 lands on index 648, room 880649. The index goes by
  // position, so opening a room moves such users to another one.
  return user.uid % 4 === 0 ? `2:0:${list[user.uid % list.length].room_id}` : undefined;
}

/** A user as the viewer gets them from "/user/info". */
export function profileOf(state, viewer, user, query) {
  // Later spreads win over the user's own fields, so the order matters. `viewer` must not be null,
  // since its `id` is read here.
  return {
    ...user,
    couple: partnerOf(state, user),
    ...postPreviews(state, viewer, user),
    ...(!user.use_new_gift && giftsReceivedBy(user)),
    ...(query.with_mg_ranks && { mini_game_datas: withRanks(user) }),
    ...(user.uid === banned && { block_info: { blocked: true, message: '' } }),
    ...(user.id !== viewer.id && relation(state, viewer, user, query)),
  };
}

export const badgesOf = (user, count) =>
  [
    ['moon', '夜猫子'],
    ['diamond', '闪耀之星'],
    ['rose', '万人迷'],
    ['sword', '常胜将军'],
    ['rocket', '一飞冲天'],
  ]
    .slice(0, user.badge_info.is_badge_owned ? count : 0)
    .map(([thing, name], i) => ({ id: idOf('badge', i), name, img: `/img/medal/${thing}.svg` }));
