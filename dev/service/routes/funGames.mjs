/*
 * Serves the game pages: a championship with tickets and match records, rooms opened for play,
 * lists of battles, word categories, rankings and small statistics. A ticket is bought, waits with
 * status 1, and is spent when a championship match opens a room; every route that opens a room
 * goes through openRoom. Match lists share matchPage and battle lists share battlePage, which keep
 * the shape of the answers the same. Tickets are changed in place, so the counts depend on
 * championshipOf returning the same record each time.
 */
import { championshipOf, publicMatches, ticketPrice } from '../data/championship.mjs';
import { conversationsOf } from '../data/conversations.mjs';
import { rooms } from '../data/rooms.mjs';
import { users } from '../data/users.mjs';
import { codes, envelope, fail, page } from '../lib/answers.mjs';
import { pay } from '../lib/money.mjs';
import { byPage, bySkip } from '../lib/paging.mjs';
import { randomFrom } from '../lib/random.mjs';

const pool = 'ZHUOQIU2';

/** The championship's hours move with the clock, so that it is always open. */
const hourIn = (hours) => `${String((new Date().getUTCHours() + 8 + hours) % 24).padStart(2, '0')}:00`;

/**
 * Each inner array is one tier of rewards, so a tier can hold several items.
 */
const reward_map = [
  [{ url: '/img/thing/coins.svg', name: '金币礼包', type: 'coin', count: 500 }],
  [{ url: '/img/thing/diamond.svg', name: '', type: 'dim', count: 120 }],
  [{ url: '/img/thing/crownhat.svg', name: '冠军头像框', type: 'avatar_box', count: 1 }],
];

/**
 * Object.entries keeps the written order, and getSelfInfo picks its picture by index 2, which is
 * moon. Adding or moving a row before it changes that picture.
 */
const rank_map = Object.entries({
  shell: 0,
  bell: 20,
  moon: 60,
  sword: 120,
  diamond: 240,
  crownhat: 500,
}).map(([thing, score]) => ({ url: `/img/medal/${thing}.svg`, score }));

/** Opens a room for a game, in which the player waits for others or for a computer. */
const openRoom = (title) => (request) => {
  // openRoom takes the title first and returns the handler, so a route can use it directly, or
  // another handler can call it with its own request after some checks.
  const { state, user, body } = request;
  const room = rooms(state).add(user, { level: 'hig', child_type: '', title, game_type: body.game_type });
  return { room_id: room.room_id, level: room.level };
};

function matchPage(state, matches, body) {
  const docs = bySkip(matches, body);
  // Only the matches on this page supply ids, and the Set lists a player once however many of
  // those matches they were in. Each id must be known to users, since destructuring undefined
  // throws.
  const ids = new Set(docs.flatMap(({ info }) => info.result.ranks));
  return {
    docs,
    userInfos: [...ids].map((id) => {
      const { name, image, uid, sex } = users(state).get(id);
      return { _id: id, id, uid, name, image, sex };
    }),
    skip: Number(body.skip) || 0,
    limit: Number(body.limit) || 10,
  };
}

const modes = [
  {
    mode_name: '经典模式',
    title_color: '#B3A8FF',
    sub_mode: { title: '地图', text: '星港', color: '#FF6F91' },
  },
  {
    mode_name: '团队竞技',
    title_color: '#FF8A3C',
    sub_mode: { title: '地图', text: '沙丘', color: '#2EC4B6' },
  },
  {
    mode_name: '极速对决',
    title_color: '#2E9BF0',
    sub_mode: { title: '限时', text: '5 分钟', color: '#E056FD' },
  },
];

/**
 * The list is built under one key per type, so rooms and teams are kept apart: 23 teams or 34
 * rooms.
 */
const battles = (state, type) =>
  state.part(`battles ${type}`, () =>
    Array.from({ length: type === 'team' ? 23 : 34 }, (_, i) => {
      const random = randomFrom(`${type}${i}`);
      const max_members = random.pick([3, 4, 5]);
      // A team's upper bound is one below max_members, so it still has a free place. A room's
      // count is drawn between 4 and 10 without regard to max_members.
      const member_count = type === 'team' ? random.int(1, max_members - 1) : random.int(4, 10);
      // Only one kind of id is present: team1 to team23 for teams, 880100 to 880133 for rooms.
      return {
        type,
        members: Array.from({ length: member_count }, () => {
          const { id, image } = users(state).at(random.int(10, 500));
          return { userId: id, image };
        }),
        member_count,
        max_members,
        ...(type === 'team' ? { team_id: `team${i + 1}` } : { room_id: String(880100 + i) }),
        game_type: 'VEXOR',
        ...random.pick(modes),
      };
    }),
  );

function battlePage(list, query) {
  const size = Number(query.size) || 10;
  // The size goes to byPage under the name limit. An empty list is still reported as one page,
  // because pages has a floor of 1.
  const { list: items, page: number, total_page } = byPage(list, { page: query.page, limit: size });
  return { items, page: number, pages: Math.max(total_page, 1), size };
}

/**
 * The keys are the values that a request sends as type; a type not found here is answered with an
 * empty list.
 */
const categories = {
  undercover: ['美食饮料', '动物植物', '影视角色', '城市地标', '日常用品', '校园生活', '节日习俗'],
  draw: ['成语', '电影', '动物', '食物', '职业', '运动', '网络热词', '名胜古迹'],
};

/**
 * The first call fixes title and unit, the second returns the handler. Scores fall by 730 a place,
 * from 9800 to 6880.
 */
const ranking = (title, unit) => () =>
  page(
    title,
    ['小岛汽水', '满分栗子', '银河布丁', '深夜狐狸', '山顶的云朵']
      .map((name, i) => `<div class="card"><b>${i + 1}. ${name}</b><p>${9800 - i * 730} ${unit}</p></div>`)
      .join(''),
  );

export default {
  'GET /championships/config': () => ({
    [pool]: {
      start_time: hourIn(-1),
      end_time: hourIn(3),
      cost_count: ticketPrice,
      cost_type: 'dim',
      reward_map,
      rank_map,
    },
  }),
  'POST /championships/getSelfInfo': ({ state, user }) => {
    const { tickets, matches } = championshipOf(state, user);
    // Status 1 is what counts as a usable ticket, here and when a match starts. A user without
    // matches gets null instead of a rank.
    return {
      ticketCount: tickets.filter(({ status }) => status === 1).length,
      rankSelf: matches.length > 0 ? { rank_url: rank_map[2].url } : null,
    };
  },
  'POST /championships/buyTickets': ({ state, user, body }) => {
    // Payment comes first, so if it throws no ticket is added.
    pay(user, 'dim', ticketPrice);
    const { tickets } = championshipOf(state, user);
    // New tickets go to the front, and the id uses the length before the insertion: with three
    // tickets present the next is "bought3".
    tickets.unshift({
      _id: `bought${tickets.length}`,
      status: 1,
      use_time: -1,
      create_time: Date.now(),
      expires: -1,
      game_type: body.game_type,
      user_id: user.id,
    });
    return envelope({ message: '购买成功', data: { success: true } });
  },
  'POST /championships/getTicketList': ({ state, user, body }) => ({
    docs: bySkip(championshipOf(state, user).tickets, body),
    skip: Number(body.skip) || 0,
    limit: Number(body.limit) || 10,
  }),
  'POST /championships/getRecordList': ({ state, user, body }) =>
    matchPage(state, championshipOf(state, user).matches, body),
  'POST /championships/getServerRecordList': ({ state, body }) =>
    matchPage(state, publicMatches(state), body),
  'GET /room/sudMatchList': ({ state, query }) => {
    // For a room without higStatus the optional chain gives undefined, which matches no requested
    // game type, so game_status is not read there.
    const playing = rooms(state).list.filter(
      ({ higStatus }) => higStatus?.higGame.type === query.gameType && higStatus.game_status.is_playing,
    );
    const { list, page: number, total_page } = byPage(playing, query);
    return { rooms: list, page: number, pages: Math.max(total_page, 1) };
  },

  'POST /room/hig/quick_start': openRoom('快速开始'),
  'POST /room/hig/start_sud_train': openRoom('练习场'),
  'POST /room/hig/sud_match_start': (request) => {
    // The search takes the first usable ticket, which is the latest bought, since purchases go to
    // the front.
    const ticket = championshipOf(request.state, request.user).tickets.find(({ status }) => status === 1);
    if (!ticket) return fail(codes.badRequest, '没有可用的门票');
    // The ticket is marked as used before the room opens, so it cannot start a second match.
    Object.assign(ticket, { status: 2, use_time: Date.now() });
    return openRoom('赏金挑战赛')(request);
  },
  'GET /room/hig/sud_battle/room/list': ({ state, query }) => battlePage(battles(state, 'room'), query),
  'GET /room/hig/sud_battle/team/list': ({ state, query }) => battlePage(battles(state, 'team'), query),
  'GET /crowd_chat/crowd_info_v2': ({ state, user, query }) => {
    // The account with the most of everything is in the official group too.
    const joined =
      user.uid === 100003
        ? { unread_count: 5 }
        : conversationsOf(state, user).crowd.find(({ cov_id }) => cov_id === query.crowd_id);
    // A user who is not in the group leaves joined undefined, which gives is_member false and an
    // unread count of 0.
    return {
      conversation_id: query.crowd_id,
      name: 'Vexor 官方交流群',
      image: '/img/poster/VEXOR-480x480.svg',
      is_member: Boolean(joined),
      unread_count: joined?.unread_count ?? 0,
      member_count: 1688,
    };
  },

  'GET /hig_games/user_data/flying_chess': ({ user }) => {
    // The seed holds the uid, so the figures belong to the player and are not taken from games
    // played.
    const random = randomFrom(`chess${user.uid}`);
    return { win_count_week: random.int(0, 40), win_ratio: random.int(20, 80), rank: random.int(1, 900) };
  },

  'POST /vocabulary/class/list': ({ body }) =>
    (categories[body.type] ?? []).map((title, i) => ({
      _id: `${body.type}${i + 1}`,
      title,
      type: body.type,
    })),
  'POST /vocabulary/add': ({ body }) =>
    body.classId ? envelope({ message: '提交成功', data: {} }) : fail(codes.badRequest, '请选择词库'),

  'GET /hl/hig_game/zq_jb_rank': ranking('赏金排行', '金币'),
  'GET /hl/hig_game/block_hero_rank': ranking('方块精灵排行', '分'),
  'GET /hl/flying_chess/app_rank': ranking('飞行棋周榜', '胜'),
  'GET /hl/flying_chess/instruction': () =>
    page('飞行棋说明', '<div class="card"><p>掷到起飞点数就能出发，先让四架飞机到达终点的人获胜。</p></div>'),
};
