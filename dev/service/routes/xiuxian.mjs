import { battleOf, newsOf, playerOf } from '../data/cultivation.mjs';
import { users } from '../data/users.mjs';
import { page } from '../lib/answers.mjs';
import { idOf, randomFrom } from '../lib/random.mjs';

const lobby = (action) => `GET /xx/activity/operator?type=cultivation&action=${action}`;
const battle = (action) => `GET /activity/operator?type=zongmen_battle&action=${action}`;

const rules = (who) => () =>
  page(
    '仙域争锋规则',
    `<div class="card"><h2>${who}</h2><p>报名后可在宣战阶段选择城池，战斗阶段占领城池获得奖励。</p></div>`,
  );

export default {
  [lobby('xx_lobby_user_info')]: ({ user }) => ({
    game_info: playerOf(user),
    app_config: { version: 3, entrance: 'stand-in' },
    era_info: { era: 12, is_era_ended: false, has_video: true },
  }),
  /** Others on each request: the list has a button for that. */
  [lobby('xx_lobby_friend_list')]: ({ state }) => {
    const from = Math.floor(Math.random() * 400) + 10;
    return {
      list: Array.from({ length: 12 }, (_, i) => ({ game_info: playerOf(users(state).at(from + i * 3)) })),
    };
  },
  [lobby('xx_lobby_achievements')]: ({ user }) => {
    const random = randomFrom(`achievements${user.uid}`);
    return {
      achievements: {
        participate_era: random.int(1, 12),
        po_jing_success: 17,
        po_jing_total: 24,
        refine_count: random.int(3, 90),
        lianzhi_count: random.int(3, 200),
        challenge_count: random.int(5, 80),
        be_challenged_count: random.int(5, 80),
        wending_top3_count: random.int(0, 4),
        kill_monster_total: random.int(30, 900),
        max_realm_name: playerOf(user).realmName,
      },
    };
  },
  [lobby('xx_lobby_infos')]: ({ state }) => ({ infos: newsOf(state) }),
  [lobby('xx_lobby_activity_room')]: () => ({
    room_info: { room_id: '880023', entry_from: 'xiuxian_lobby' },
  }),

  [battle('world_battle_info')]: ({ state, user }) => battleOf(state, user).record,
  [battle('world_battle_red_dots')]: ({ state, user }) => {
    const { red_dot_apply, red_dot_declare, red_dot_battle, red_dot_rally } = battleOf(state, user).record;
    return { apply: red_dot_apply, declare: red_dot_declare, battle: red_dot_battle, rally: red_dot_rally };
  },
  [battle('world_battle_update_notice')]: ({ state, user, query }) => {
    const { sect } = battleOf(state, user);
    sect.notice = query.notice;
    return { notice: sect.notice };
  },
  [battle('world_battle_get_video_url')]: () => ({
    video_url: '/img/photo/era12-750x420.svg?text=第十二纪元',
  }),
  [battle('world_battle_rooms')]: () => ({
    rooms: Array.from({ length: 16 }, (_, i) => {
      const random = randomFrom(`battle${i}`);
      return {
        _id: idOf('battle', i + 1),
        is_self: i === 0,
        average_combat_power: random.int(20_000, 900_000),
        awards_rate: 1 + random.int(0, 10) / 10,
        count: random.int(4, 30),
        heat_value: random.int(100, 99_000),
      };
    }),
  }),

  /** Shows the era's clip, here a picture. */
  'GET /hl/html/xiuxian_video_guide/index.html': ({ query }) =>
    page(
      '新纪元',
      `<img src="${encodeURI(query.video_url ?? '')}" alt="" style="width:100%;border-radius:16px">`,
    ),
  'GET /hl/activity/xianyuzhengfeng_rule_chengyuan': rules('宗门成员'),
  'GET /hl/activity/xianyuzhengfeng_rule_zongzhu': rules('宗主'),
};
