/*
 * Answers requests about a user's profile: their details, likes, badges, gifts, relationships,
 * photos and reports. Routes that may concern somebody else go through `about`, which turns the id
 * in the request into a user before the handler runs, or answers with a failure. Routes that edit
 * the asker's own profile take `user` straight from the request and change that object in place,
 * so a later read of the same user sees the change. Much of the rest is derived from the user's
 * numbers, such as `uid` or `game.win`, and so stays the same from one request to the next.
 */
import { avatarsOf } from '../data/avatars.mjs';
import { badgesOf, giftsReceivedBy, likedBy, peopleAround, profileOf } from '../data/profiles.mjs';
import { briefUser, users } from '../data/users.mjs';
import { cardsPage, codes, envelope, fail } from '../lib/answers.mjs';
import { bySkip } from '../lib/paging.mjs';

/**
 * Photos beyond this number are dropped without an error.
 */
const photoLimit = 9;

/** A handler for requests about the user that a parameter names. */
const about =
  (answer, parameter = 'user_id') =>
  (request) => {
    // The query wins over the body. An empty string in the query still counts as given, so the
    // body is not consulted and the next line falls back to the asker.
    const id = request.query[parameter] ?? request.body?.[parameter];
    // No id means the asker. The asker's own id also yields `request.user` itself, without a
    // lookup among the users.
    const shown = id ? (id === request.user.id ? request.user : users(request.state).get(id)) : request.user;
    return shown ? answer(shown, request) : fail(codes.notFound, '用户不存在');
  };

/**
 * Labels and levels follow the position in the list: the first friend is 闺蜜 at level 9, and the
 * fifth (i = 4) is 闺蜜 again, at level 5.
 */
const relationships = about((shown, { state, query }) => {
  const all = peopleAround(state, shown, 'nexus', 6).map((friend, i) => ({
    user: briefUser(friend),
    relation_name: ['闺蜜', '死党', '师徒', '知己'][i % 4],
    lv: 9 - i,
  }));
  // The count is taken before paging, so it stays the full total whichever page is asked for.
  return { datas: bySkip(all, query), base_relation_count: all.length };
});

/**
 * Rows are "picture name" pairs split at the space, so a name must not contain one. The count
 * decides how many are shown: 61 wins give ceil(61 / 60) = 2 honors, and uid 100001 gives (100001
 * + 4) % 7 = 3 decorations. A count of 0 gives an empty list.
 */
const things = (rows, count) => rows.slice(0, count).map((row) => row.split(' '));

export default {
  'GET /user/info': about((shown, { state, user, query }) => profileOf(state, user, shown, query)),
  'POST /user/like': about((shown, { state, user }) => {
    // The check must come before the add, or the first like would be refused as a repeat.
    if (likedBy(state, user).has(shown.id)) return fail(codes.badRequest, '今天已经点过赞了');
    likedBy(state, user).add(shown.id);
    shown.be_liked += 1;
    return {};
  }),
  'POST /user/profile/change_bg_img': ({ user, body }) => {
    if (!body.url) return fail(codes.badRequest, '没有收到图片');
    user.extra_data = { profiles: { bg_img: { url: body.url, image_id: body.image_id } } };
    return {};
  },
  'POST /user/profile/birthday_info': ({ user, body }) => {
    // A missing birthday is tested as the text "undefined" and fails the pattern.
    if (!/^\d{4}-\d\d-\d\d$/.test(body.birthday_str)) return fail(codes.badRequest, '日期格式不正确');
    // Only an explicit false blocks the change, so a user without birthday information may set it.
    // The next line stores that false, which makes a second attempt fail.
    if (user.birthday_info?.can_update === false) return fail(codes.badRequest, '生日不可频繁修改');
    user.birthday_info = { birthday: body.birthday_str, can_update: false, modify_left_days: 30, is_show: 0 };
    return envelope({ message: '生日设置成功', data: {} });
  },

  'GET /props/badge/get_show_data': about((shown) => badgesOf(shown, 3)),
  'GET /props/badge/get_data': about((shown) => ({ badges: badgesOf(shown, 5) })),
  'GET /honor/info': about(({ game }) => ({
    honors: things(
      ['sword 首胜', 'moon 夜行者', 'crownhat 连胜王', 'scroll 推理家', 'diamond 千场老将'],
      Math.ceil(game.win / 60),
    ).map(([thing, name]) => ({ name, image: `/img/medal/${thing}.svg` })),
  })),
  'GET /rank_1/guard_gift/list': about(
    (shown, { state, query }) => ({
      ranks: bySkip(peopleAround(state, shown, 'guards', 8), query).map(briefUser),
    }),
    'rank_user_id',
  ),
  'GET /nexus/list': relationships,
  'GET /nexus/list_v2': relationships,
  'GET /couple/info/profile_config': () => ({
    achievement: { url: '/img/medal/rose-7.svg', lv: 3, value: 5200 },
    propose_gift_type_view: 'cp_ring_2',
  }),

  'GET /gift_map/received_gift_list': about((shown) => {
    const received = giftsReceivedBy(shown);
    const count = received.gift.length;
    // The number in the picture's name grows by one for every 20 gifts in the list: 45 gifts give
    // floor(45 / 20) = 2.
    const ribbon = (size) => `/img/ribbon/${Math.floor(count / 20)}-${size}.svg?text=礼物收藏家`;
    // Stars run from 1 to 4.5 in half steps and start over after every eight gifts: 45 gifts give
    // 1 + (45 % 8) / 2 = 3.5.
    const cur_level = { level: ribbon('670x100'), level_small: ribbon('153x44'), star: 1 + (count % 8) / 2 };
    // Without gifts the level is null rather than a ribbon of level 0.
    return { ...received, received_count: count, cur_level: count ? cur_level : null };
  }),
  'GET /gifts/decor_card/list': about(({ uid }) => ({
    decors: things(
      [
        'frame 星光头像框',
        'wings 天使之翼',
        'car 粉色跑车',
        'crownhat 小王冠',
        'whale 深海之梦',
        'bow 蝴蝶结',
      ],
      (uid + 4) % 7,
    ).map(([thing, name]) => ({ name, image: `/img/thing/${thing}.svg` })),
  })),
  'GET /special_record/birthday_card/receive_list': about(({ uid }) => ({
    list: things(['cake 甜蜜蛋糕', 'balloons 气球派对'], uid % 3).map(([thing, name], i) => ({
      name,
      icon: `/img/thing/${thing}.svg`,
      count: 3 - i,
    })),
  })),

  'GET /report/info': () => ({
    report_types: [
      { type: 'advertising', content: '广告骚扰' },
      { type: 'abuse', content: '辱骂他人' },
      { type: 'fraud', content: '欺诈骗钱' },
      { type: 'escape', content: '恶意逃跑' },
      { type: 'detail', content: '资料违规' },
      { type: 'operation', content: '其他原因' },
    ],
  }),
  'POST /account/report': about((_shown, { body }) =>
    body.type ? {} : fail(codes.badRequest, '请选择举报原因'),
  ),

  'GET /rank_instruction': () =>
    cardsPage('段位说明', [
      ['战力', '每赢一局都会增加战力，逃跑会扣除战力。'],
      ['星级', '战力累积到一定数量即可升星，满五星晋升下一段位。'],
    ]),
  'GET /constellation/list': () =>
    cardsPage('星座守护', [['十二星座', '集齐星座礼物，点亮属于你的守护星。']]),
  'GET /hl/activity/gift_map': () =>
    cardsPage('装扮图鉴', [['我的收藏', '头像框、座驾和名牌都收录在这里。']]),

  'GET /user/avatar/history': ({ state, user }) => ({ avatars: avatarsOf(state, user) }),
  'POST /account/updatePhotos': ({ user, body }) => {
    // The steps below need an array; an empty one passes and clears the photos.
    if (!Array.isArray(body.photos)) return fail(codes.badRequest, '没有收到照片');
    // The list sent replaces the stored one whole, in the order given. The full picture serves as
    // its own thumbnail.
    user.photos = body.photos
      .slice(0, photoLimit)
      .map(({ id, url }) => ({ _id: `photo${id}`, id, url, thumbnail_url: url }));
    return {};
  },
  'GET /noru/dress/info': () => ({
    version: 3,
    icons: ['strawhat', 'skirt', 'bow'].map((thing) => `/img/thing/${thing}.svg`),
  }),
};
