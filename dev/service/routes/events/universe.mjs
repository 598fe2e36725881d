/*
 * Runs a map of planets that users can own, join and explore, along with gift rankings and user
 * look-ups. Routes about one planet go through withPlanet, which finds it by galaxy_id and hands
 * it over with the user's own record, so those handlers can count on both. They change the planet
 * and the record in place, and later answers read the same objects. An application moves a
 * planet's join status, and an approval adds a resident.
 */
import { occupations, planetRecord, planets, universeOf } from '../../data/universe.mjs';
import { users } from '../../data/users.mjs';
import { cardsPage, closablePage, codes, fail } from '../../lib/answers.mjs';
import { earn } from '../../lib/money.mjs';
import { bySkip, skipCounts } from '../../lib/paging.mjs';
import { randomFrom } from '../../lib/random.mjs';

/**
 * Hour 24 rolls over to 00:00 of the next local day, and setHours returns that moment in
 * milliseconds.
 */
const nextMidnight = () => new Date().setHours(24, 0, 0, 0);

/**
 * Wraps a handler so that an unknown galaxy_id ends in notFound before the handler runs. The
 * handler receives only the five fields listed here, so one that needs the body must have it
 * added.
 */
const withPlanet = (handler) => (request) => {
  const { state, user, query } = request;
  const planet = planets(state).find(({ _id }) => _id === query.galaxy_id);
  const mine = universeOf(state, user);
  return planet ? handler({ state, user, query, planet, mine }) : fail(codes.notFound, '星球不存在');
};

const recordPage = (list, query) => ({
  list: bySkip(list, query),
  ...skipCounts(list.length, query),
});

const joinStatus = ({ planet, mine, user }) => {
  // The order of the checks matters: an unowned planet, the user's own planet and one they already
  // live on give -1 even after an application. Otherwise an application gives 4 and none gives 0.
  // The includes test compares objects, so mine.own has to hold the same planet objects that
  // planets returns.
  if (planet.owners.length === 0 || mine.own.includes(planet)) return -1;
  if (planet.residents.includes(user.id)) return -1;
  return mine.applied.has(planet._id) ? 4 : 0;
};

/**
 * Each row starts with the group's key and name; the rest pattern gathers whatever follows as
 * gifts, so a gift is added by appending a pair.
 */
const groups = [
  [
    'group_1',
    '永恒守护',
    ['rocket', '幸福火箭'],
    ['helicopter', '直升机'],
    ['whale', '鲸梦星河'],
    ['shell', '梦幻海底'],
    ['castle', '彩虹城堡'],
  ],
  ['group_2', '甜蜜时光', ['cake', '蛋糕'], ['rose', '玫瑰'], ['diamond', '钻石之心']],
  ['group_3', '节日限定', ['firework', '花火'], ['moon', '月夜'], ['balloons', '气球'], ['giftbox', '礼盒']],
].map(([group, name, ...gifts]) => ({
  group,
  name,
  gifts: gifts.map(([gift_type, title]) => ({ gift_type, name: title })),
}));

/**
 * The counts come from the position, not from the users: 9000, 8360 and so on down to 3240, which
 * keeps the list in falling order.
 */
function collectorsOf(state, giftType) {
  const random = randomFrom(`collectors${giftType}`);
  return Array.from({ length: 10 }, (_, i) => {
    const { id, name, image } = users(state).at(random.int(10, 900));
    return { id, name, image, count: 9000 - i * 640 };
  });
}

export default {
  'GET /galaxy/info': ({ state, user }) => {
    const mine = universeOf(state, user);
    return {
      list: planets(state).map(planetRecord),
      galaxy_ids: mine.own.map(({ _id }) => _id),
      remainder_explore_count: mine.treasures,
      refresh_time: nextMidnight(),
    };
  },
  'GET /galaxy/star': withPlanet((request) => {
    const { planet, mine } = request;
    return {
      info: planetRecord(planet),
      is_explore: mine.explored.has(planet._id),
      refresh_time: nextMidnight(),
      system_time: Date.now(),
      remainder_explore_count: mine.treasures,
      can_join_status: joinStatus(request),
    };
  }),
  'GET /galaxy/star_join_list': withPlanet(({ planet }) => ({
    list: planet.residents.map((user_id, i) => ({
      _id: `${planet._id}r${i}`,
      galaxy_id: planet._id,
      user_id,
      join_time: planet.owner_time,
      status: 1,
    })),
  })),
  'GET /galaxy/explore': withPlanet(({ planet, mine, user }) => {
    if (mine.treasures === 0) return fail(codes.badRequest, '今天的宝藏已经探索完了');
    // An exploration is spent and the planet marked before the draw, so an empty-handed result
    // uses one up as well.
    mine.treasures -= 1;
    mine.explored.add(planet._id);
    // The seed text names the planet alone, not the user or the day. The draws below share this
    // one generator, so their order is part of the result.
    const random = randomFrom(`treasure${planet._id}`);
    const { type, thing, name, day } = random.pick([
      { type: 'gold', thing: 'coins', name: '金币' },
      { thing: 'frame', name: '星际头像框', day: 7 },
      { type: 'dim', thing: 'diamond', name: '钻石' },
      { thing: 'wings', name: '星光翅膀', day: 3 },
    ]);
    const lv = random.chance(0.3) ? 2 : 1;
    // A prize with a number of days is a single item; the others give 50 at level 1 and 100 at
    // level 2.
    const count = day ? 1 : lv * 50;
    const has_prop = random.chance(0.8);
    if (has_prop) earn(user, [{ type, count }]);
    // gift_info is filled in even when has_prop is false, so has_prop alone tells whether
    // something was won.
    return {
      has_prop,
      lv,
      gift_info: { url: `/img/thing/${thing}.svg`, name, day: day ?? 0, count },
      remainder_explore_count: mine.treasures,
    };
  }),
  'GET /galaxy/join': withPlanet(({ planet, mine }) => {
    mine.applied.add(planet._id);
    return {};
  }),
  'GET /galaxy/join_request_list': ({ state, user }) => ({ list: universeOf(state, user).requests }),
  'GET /galaxy/approval': withPlanet(({ query, planet, mine }) => {
    // The request leaves the list whatever the decision; only approval_type "1" makes its sender a
    // resident.
    mine.requests = mine.requests.filter(({ user_id }) => user_id !== query.join_user_id);
    if (query.approval_type === '1') planet.residents.unshift(query.join_user_id);
    return {};
  }),
  'GET /galaxy/record_all': ({ state, query }) => recordPage(occupations(state), query),
  'GET /galaxy/record_self': ({ state, user, query }) => recordPage(occupations(state, user), query),
  'POST /user_info/light': ({ state, body }) => ({
    users: (body.user_ids ?? [])
      .map((id) => users(state).get(id))
      .filter(Boolean)
      .map(({ id, uid, name, image, sex, signature }) => ({ _id: id, uid, name, image, sex, signature })),
  }),

  'GET /rank_1/gift/group/info_list': () => groups,
  'GET /rank_1/gift/group/a': ({ state, query }) =>
    (groups.find(({ group }) => group === query.group)?.gifts ?? []).map(({ gift_type }) => ({
      _id: gift_type,
      image: `/img/thing/${gift_type}.svg`,
      users: collectorsOf(state, gift_type),
    })),

  'GET /hl/activity/gift_rank': ({ state, query }) =>
    cardsPage(
      '礼物守护榜',
      collectorsOf(state, query.gift_type).map(({ name, count }, i) => [
        `${i + 1}. ${name}`,
        `收到 ${count} 个`,
      ]),
    ),
  'GET /hl/app/universe_rule': () =>
    closablePage('E宇宙规则', [
      ['占领', '占领无人的星球，成为星主。'],
      ['入驻', '向星主申请，同意后即可入驻。'],
      ['探索', '每天可以探索五次宝藏。'],
    ]),
};
