/*
 * Supplies the app's configuration: feature switches, level gates, themes, launch picture and the
 * lists of games. Most of it is constant tables at the top, which the handlers spread or map into
 * the shape of the answer. `GET /config` alone layers stored changes and values that depend on the
 * visitor over the fixed switches. The telemetry settings are one shared object, so `/config` and
 * `/api/perf/config` start from the same values.
 */
import { unpublishedSong } from '../../data/posts.mjs';
import { squareTabs } from '../../data/squareTabs.mjs';
import { voiceTabs } from '../../data/voiceTabs.mjs';
import { idOf } from '../../lib/random.mjs';
import { changedConfig } from '../../lib/state.mjs';
import { day } from '../../lib/time.mjs';

/** Telemetry: on, with a share of one in ten, sent to this service. */
const perfReporting = {
  enabled: true,
  sample_rate: 0.1,
  direct_submit_enabled: true,
  analytics_submit_enabled: false,
  config_version: 1,
  ttl_seconds: 600,
};

/** Every switch that the screens know is on, so that there is something to look at. */
const config = {
  display: { theme: 'normal', theme_lv: 0 },
  perf_reporting: perfReporting,
  feedback_type: 'own',
  guest_mode: true,
  huawei_mode: 'large',
  first_tab: 0,
  cnw_upgrade: true,
  pet: true,
  pet_home: true,
  hig_ludo: true,
  solo_sing: true,
  five_minutes_sing_music_ids: idOf('song', unpublishedSong),
  hig_rocket: true,
  open_quick_enter_hig: true,
  home_giftsrank: true,
  zellop_display: true,
  galaxy: true,
  treasures: true,
  treasures_route: '/hl/activity/treasures',
  open_rank_new: true,
  open_birth_event: true,
  open_sud_match: true,
  sud_high_enter_image: {
    zh: '/img/poster/crownhat-690x320.svg?text=全民锦标赛|全民竞赛赢好礼，今晚开赛',
    zh_tw: '/img/poster/crownhat-690x320.svg?text=全民錦標賽|全民競賽贏好禮，今晚開賽',
  },
  sud_battle_crowd_id: '60001',
  open_examination: true,
  open_create_pre_simple: true,
  open_wolf_king: true,
  wolf_king_time_text: '每晚 20:00 - 22:00',
  wolf_king_types: [
    { type: 'simple_9', title: '9人局' },
    { type: 'high_king', child_type: 'idiot', title: '12人局' },
  ],
  type_config: {
    pre_simple_new: { min_level: 0, max_level: -1, video: true },
    simple_6: { min_level: 3, max_level: -1 },
    simple_7: { min_level: 3, max_level: -1 },
    simple_8: { min_level: 3, max_level: -1 },
    simple_9: { min_level: 5, max_level: -1 },
    simple_10: { min_level: 5, max_level: -1 },
    // Above every account's level, so that each of them meets a gate.
    normal: { min_level: 80, max_level: -1 },
    high_king: { min_level: 8, max_level: -1 },
  },
  open_ktv_chorus: true,
  open_report_watch_video: true,
  system_message_roles: [
    { id: '000000000000000000000d01' },
    { id: '000000000000000000000d02' },
    { id: '000000000000000000000d03', role_type: 'xiuxian' },
  ],
  open_nexus: true,
  open_guard_gift: true,
  open_guard_gift_white_list: [],
  gift_map: true,
  support_vip: true,
  noru_display: true,
  open_constellation: true,
  share_new_modal: true,
  birthday_change_limit_days: 30,
  wechat_qr: '/img/qr/community.svg',
  create_family: { limitation: { level: 20, message: '等级达到 20 级，并支付 1000 钻石' } },
  native_settings: true,
  debug: { img_count: 1 },
};

/**
 * Builds one theme from a single drawing. `type` is both the theme's key and the name of its
 * picture file, and the dusk, dawn and mist queries ask for variants of that same file, so
 * "spring" needs just `/img/theme/spring.svg` to be served. `color` marks the active tab and
 * `pale` fills the bar behind the tabs, while the treasures background and the inactive tab color
 * are the same for all themes.
 */
const theme = (type, title, color, pale) => ({
  type,
  title,
  image: `/img/theme/${type}.svg`,
  preview_image: `/img/theme/${type}.svg`,
  home_v3_bg: `/img/theme/${type}.svg?dusk=1`,
  home_v2_bg: `/img/theme/${type}.svg?dawn=1`,
  game_bg: `/img/theme/${type}.svg?mist=1`,
  home_v2_treasures_bg: '/img/poster/whale-226x270-round.svg',
  decor_type: type,
  me_bg: `/img/theme/${type}.svg?mist=1`,
  bottom_tab_bar_bg_color: pale,
  tabColor: '#A6A7B3',
  tabActivityColor: color,
});

/**
 * Each row is type, name and an optional true for games that can also be played alone. Where the
 * third entry is left out it defaults to false, and the game gets just the 1v1 label; 连连看 has it
 * and gets 单机挑战 as well. The type also goes into the icon's path and the help link, so renaming
 * one changes both addresses.
 */
const games = [
  ['game_animal_pagoda', '动物塔'],
  ['game_animal_fight', '斗兽棋'],
  ['game_golden_miner', '黄金矿工'],
  ['game_link_double', '连连看', true],
  ['game_octopus_fly', '进击的章鱼'],
  ['game_fire_open', '火力全开'],
  ['game_flip_chess', '翻转棋'],
  ['game_tetris', '俄罗斯方块'],
  ['game_link_five', '五子棋', true],
  ['game_jumps', '跳一跳'],
  ['game_hit_bricks', '打砖块', true],
  ['game_rabbit', '疯狂兔子'],
  ['game_basketball', 'Corvelle'],
  ['game_cat_dog_fight', '猫狗大战'],
];

/**
 * Each row is type, name and an optional picture name, which defaults to the type: WHALE uses
 * `whale-120x120.svg`, while LUDO uses `LUDO-120x120.svg`. The order matters beyond display,
 * because the first two rows are marked trainable by their index, on top of DRAW, DOMINO and RACE,
 * which are matched by type. A row inserted at the head would push VEXOR out of the trainable
 * ones.
 */
const higTypes = [
  ['ZHUOQIU2', '桌球'],
  ['VEXOR', 'Vexor'],
  ['MONKEY_ROB', '抢香蕉'],
  ['LUDO', '飞行棋'],
  ['DRAW', '你画我猜'],
  ['DOMINO', '多米诺'],
  ['UMO', '纸牌派对'],
  ['XIAOXIAOLE', '消消乐'],
  ['WHALE', '深海寻宝', 'whale'],
  ['CAKE', '叠蛋糕', 'cake'],
  ['RACE', '欢乐赛车', 'car'],
];

/**
 * In `/config` later spreads win: stored changes override the fixed switches, the voice tabs
 * override both, and `open_sud_high` comes last, so a stored change cannot alter it. A request
 * without a visitor still gets it as true, since undefined differs from 100009. The launch
 * picture's period is computed at each request, from one day back to thirty days ahead, so it does
 * not run out however long the service is up. Posted performance events are counted for the answer
 * and not kept; a body without events counts as 0.
 */
export default {
  'GET /config': ({ state, visitor }) => ({
    ...config,
    ...changedConfig(state),
    ...voiceTabs(visitor),
    // The hall's banner takes the place of the pool's, which one account is to see.
    open_sud_high: visitor?.uid !== 100009,
  }),
  'GET /config/audio': () => ({ room_price: 5000, room_reset_duration: '30 天' }),
  'GET /config/square': ({ visitor }) => ({
    voravu_open: true,
    open_youtube_video: true,
    squareTabs,
    isNewUser: Boolean(visitor?.is_new_user),
  }),
  'GET /config/chat_list': () => ({ details: [] }),
  'GET /config/launcherImg': () => ({
    launcher_id: 'spring',
    templet_type: 0,
    is_jump: true,
    show_at: 1500,
    urls: [
      {
        url: '/img/photo/launch-750x1624.svg?text=今晚一起玩',
        begin_at: Date.now() - day,
        expire_at: Date.now() + 30 * day,
        jump_to: '',
        jump_txt: '立即进入',
        child_desc: '',
      },
    ],
    defaultUrl: '/img/photo/launchdefault-750x1624.svg',
  }),
  'GET /app/theme/config': () => ({
    version: 1,
    list: [
      theme('starry', '星夜', '#6A5AF9', '#F1EEFF'),
      theme('spring', '春日', '#FF6F91', '#FFF3F6'),
      theme('seaside', '海风', '#2F9BE0', '#EEF8FF'),
      theme('dusk', '晚霞', '#F58A4B', '#FFF5EC'),
    ],
    style_v2: [
      {
        replaceable: 'replaceable_13',
        type: 'DRAW',
        name: '你画我猜',
        background: '/img/poster/DRAW-345x154-round.svg?text=你画我猜|灵魂画手集合啦',
      },
    ],
    style_v3: [],
  }),

  'GET /api/perf/config': () => ({ perf_reporting: perfReporting }),
  'POST /api/perf/events': ({ body }) => ({ accepted: body.events?.length ?? 0 }),

  'GET /game/list': () => ({
    games: games.map(([type, name, single = false]) => ({
      type,
      name,
      single,
      icon: `/img/game/${type}.svg`,
      help: `/gamehelp?id=${type}`,
      label: single ? ['1v1对战', '单机挑战'] : ['1v1对战'],
    })),
  }),
  'GET /hig/typeList': () => ({
    type_list: higTypes.map(([type, name, picture = type], i) => ({
      type,
      name,
      icon: `/img/poster/${picture}-120x120.svg`,
      cover: `/img/poster/${picture}-220x220.svg`,
      show_tab: ['ZHUOQIU2', 'MONKEY_ROB', 'DRAW', 'DOMINO'].includes(type),
      trainable: i < 2 || ['DRAW', 'DOMINO', 'RACE'].includes(type),
    })),
  }),
};
