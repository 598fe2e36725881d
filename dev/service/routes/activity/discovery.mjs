/*
 * Deals a daily deck of user cards, keeps the list of liked users and the user's settings, and
 * draws an animated sound wave. discoveryOf builds one record per user, and the handlers change it
 * in place without storing it back, so they depend on state.part returning the same object for the
 * same key. The deck and the liked list hold ids alone; cardOf looks up the user when an answer is
 * built.
 */
import { pictureFor } from '../../data/pictureFor.mjs';
import { themes } from '../../data/rooms.mjs';
import { users } from '../../data/users.mjs';
import { codes, fail, svgAnswer } from '../../lib/answers.mjs';
import { bySkip } from '../../lib/paging.mjs';
import { idOf } from '../../lib/random.mjs';

const path = (action) => `POST /recommend/operator/${action}`;

/** The day's cards, which of them were swiped, who was liked, and the user's own settings. */
const discoveryOf = (state, user) =>
  state.part(`discovery ${user.id}`, () => {
    // The day of the month and the uid pick the start of the deck, from 100 to 3099. On the 5th,
    // uid 100001 gives 305 + 100001 = 100306, whose remainder by 3000 is 1306, so the 20 cards run
    // from 1406 in steps of 7 to 1539.
    const from = 100 + ((new Date().getDate() * 61 + user.uid) % 3000);
    const isMember = user.uid === 100001 || user.uid === 100003;
    return {
      deck: Array.from({ length: 20 }, (_, i) => users(state).at(from + i * 7).id),
      iter: 0,
      liked: isMember ? Array.from({ length: 26 }, (_, i) => users(state).at(40 + i * 11).id) : [],
      settings: { status: isMember ? 1 : 2, public: true, userId: user.id, createTime: Date.now() },
    };
  });

/** A card shows a user's photos and voice. */
function cardOf(state, id, place) {
  const { uid, name, image, sex, signature, photos, voice_introduce, game } = users(state).get(id);
  // The day's first card always has a voice to try.
  const voice =
    place === 0
      ? { url: `/audio/voice${uid}-8.wav`, voice_id: `${id}v`, time: 8, status: 1 }
      : voice_introduce;
  return { _id: id, id, uid, name, image, sex, signature, gallery: { photos }, voice_introduce: voice, game };
}

/**
 * Bar i stands at 3.5 + 9.4i, so the eleventh is at 97.5 and its 5-wide stroke ends at 100, inside
 * the 101-wide view. The negative begin starts the bars at different points of their cycle.
 */
const waveBar = (i) =>
  `<path d="M${3.5 + i * 9.4} 4V24" stroke="#fff" stroke-width="5" stroke-linecap="round"><animate attributeName="d" values="M${3.5 + i * 9.4} 4V24;M${3.5 + i * 9.4} 12V16;M${3.5 + i * 9.4} 4V24" dur="0.8s" begin="-${(i * 0.27).toFixed(2)}s" repeatCount="indefinite"/></path>`;

export default {
  'GET /default/sound_waves.gif': () =>
    svgAnswer(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 101 28">${Array.from({ length: 11 }, (_, i) => waveBar(i)).join('')}</svg>`,
    ),
  [path('getTodayRecommendList')]: ({ state, user }) => {
    // The place passed to cardOf counts from the start of the deck: after one swipe the first card
    // returned has place 1 and keeps its own voice_introduce.
    const { deck, iter } = discoveryOf(state, user);
    return {
      userInfoList: deck.slice(iter, iter + 10).map((id, i) => cardOf(state, id, iter + i)),
      count: deck.length,
      iter,
    };
  },
  [path('slippageTodayRecommendUser')]: ({ state, user }) => {
    const mine = discoveryOf(state, user);
    // The cap stops iter at 20, where the slice is empty while count stays 20.
    mine.iter = Math.min(mine.iter + 1, mine.deck.length);
    return {};
  },
  [path('getLikeRecommendUserList')]: ({ state, user, body }) => {
    const { liked } = discoveryOf(state, user);
    const rows = bySkip(liked, { skip: body.start, limit: body.limit }, 20);
    return { userInfoList: rows.map((id) => cardOf(state, id)), total: liked.length };
  },
  [path('setLikeRecommendUser')]: ({ state, user, body }) => {
    const mine = discoveryOf(state, user);
    if (!users(state).get(body.likeId)) return fail(codes.notFound, '用户不存在');
    // Taking the id out first moves a repeated like to the front instead of doubling it: liking c
    // in [a, b, c] gives [c, a, b].
    mine.liked = [body.likeId, ...mine.liked.filter((id) => id !== body.likeId)];
    return {};
  },
  [path('removeLikeRecommendUser')]: ({ state, user, body }) => {
    const mine = discoveryOf(state, user);
    mine.liked = mine.liked.filter((id) => id !== body.likeId);
    return {};
  },
  [path('getRecommendUserInfo')]: ({ state, user }) => discoveryOf(state, user).settings,
  [path('openRecommendUserInfo')]: ({ state, user }) =>
    Object.assign(discoveryOf(state, user).settings, { status: 1 }),
  [path('setRecommendUserInfoPublic')]: ({ state, user, body }) =>
    Object.assign(discoveryOf(state, user).settings, { public: Boolean(body.value) }),

  'GET /anonymous/list': () => ({
    anonymouses: Object.entries(themes).map(([child_type, { name, cover }], i) => ({
      _id: idOf('anonymous', i + 1),
      child_type,
      name,
      cover: `/img/photo/${pictureFor(name, child_type)}-750x210.svg?text=${name}`,
      list_cover: cover,
    })),
  }),
  'GET /account/updateGender': ({ user, query }) => {
    user.sex = Number(query.gender);
    return {};
  },
};
