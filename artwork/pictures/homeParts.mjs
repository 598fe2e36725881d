import { circle, clip, disc, down, emoji, glint, icon, path, pill, rect, shadow, tile } from '../kit.mjs';
import { cloud, framed, glow, lifted, stars } from '../tileScenes.mjs';

/** Rows for buttons of one look; `list` maps file names to [sign, colours]. */
const buttons = (folder, where, draw, list) =>
  Object.entries(list).map(([file, [sign, paint]]) => [
    `home/${folder}${file}`,
    88,
    88,
    `${where}: ${sign}`,
    () => draw(sign, paint),
  ]);

const onTile = (sign, paint) => tile(2, 2, 84, 84, 28, paint) + lifted(emoji(sign, 44, 44, 58));
const onDisc = (sign, paint) => disc(44, 44, 42, paint) + icon(sign, 44, 44, 48);
const onWhite = (sign, tint) =>
  shadow(rect(5, 3, 78, 78, 27, ['#FFFFFF', tint], '', down), { dy: 2, by: 2, opacity: 0.18 }) +
  lifted(emoji(sign, 44, 42, 54));
const alone = (sign) => lifted(emoji(sign, 44, 42, 78));

export const header = [
  ['zuanshi', 40, 40, 'Diamonds', () => emoji('gem-stone', 20, 20, 40), { px: 3 }],
  ['jinbi', 40, 40, 'Coins', () => emoji('coin', 20, 20, 40), { px: 3 }],
  ...buttons('', 'Classic header', onTile, {
    home_search: ['magnifying-glass-tilted-left', 'sky'],
    home_store: ['magic-wand', 'party'],
    home_treasures: ['wrapped-gift', 'rose'],
    home_help: ['open-book', 'rose'],
    home_rank: ['trophy', 'violet'],
    home_leaderbord: ['megaphone', 'mint'],
    home_audio_online: ['headphone', 'pink'],
  }),
  ...buttons('', 'Classic and tabbed header', alone, {
    sy_e: ['ringed-planet'],
    home_icon_box: ['clipboard'],
    home_icon_group: ['castle'],
    home_item_store: ['shopping-bags'],
  }),
  ...buttons('styleV2/', 'Tabbed header', onDisc, {
    search_icon: ['magnifying-glass', 'sky'],
    creat_icon: ['magic-wand', 'party'],
    rank_icon: ['trophy', 'gold'],
    announcement_icon: ['megaphone', 'mint'],
    help_icon: ['lightbulb-filament', 'rose'],
  }),
  [
    'home/styleV2/me_icon',
    80,
    80,
    'Tabbed header and its guide: the own page',
    () => circle(40, 40, 30, '#fff') + icon('smiley', 40, 40, 56, 'party'),
  ],
  ...buttons('styleV3/', 'Menu header', onWhite, {
    search_icon: ['magnifying-glass-tilted-left', '#E4F2FF'],
    treasures_icon: ['wrapped-gift', '#FFEAF2'],
    rank_icon: ['trophy', '#FFF4D9'],
    task_info: ['clipboard', '#E3FAF2'],
    store_icon: ['shopping-bags', '#F0E9FF'],
  }),
  [
    'home/sy_zuanshi_ban',
    170,
    44,
    'Classic header: ground of the diamonds',
    () => pill(0, 0, 170, 44, ['#E3F3FF', '#D3E6FF']),
  ],
  [
    'home/sy_jinbi_ban',
    170,
    44,
    'Classic header: ground of the coins',
    () => pill(0, 0, 170, 44, ['#FFF5D9', '#FFE9BD']),
  ],
  [
    'home/sy_jia',
    30,
    30,
    'Classic header: get more',
    () => disc(15, 15, 15, 'violet') + icon('plus', 15, 15, 19, '#fff', 'bold'),
  ],
  [
    'home/ic_home_new',
    44,
    26,
    'Header: there are new announcements',
    () =>
      pill(0, 0, 44, 26, 'red') +
      '<path d="M7 18V8l7 10V8M24 8h-6v10h6M18 13h5M27 8l2.500 10 3-8 3 8L38 8" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>',
    { px: 3 },
  ],
  [
    'home/vip_expired_text',
    56,
    28,
    'Header: the VIP has run out',
    () => pill(0, 0, 56, 28, 'grey') + icon('crown-simple', 18, 14, 20) + icon('hourglass-low', 39, 14, 18),
  ],
  [
    'home/repair_feedback',
    36,
    36,
    "Tourist's header: feedback",
    () => icon('chat-teardrop-dots', 18, 18, 36, 'violet'),
  ],
  [
    'home/repair_network',
    36,
    36,
    "Tourist's header: network check",
    () => icon('wifi-high', 18, 18, 36, 'violet', 'bold'),
  ],
  [
    'home/new_home_userInfo_bg',
    750,
    340,
    'Classic home: behind the header card',
    () =>
      clip(
        rect(0, 0, 750, 340, 0, ['#7B6BFA', '#D96BF2']) + glow(620, 20, 220, 0.35) + stars(750, 200, 40),
        0,
        0,
        750,
        340,
        0,
      ) + path('M0 280Q375 380 750 280V341H0Z', '#F6F5FB'),
    { px: 1 },
  ],
  [
    'home/styleV3/home_background',
    750,
    1624,
    'Menu home: behind both pages',
    () =>
      rect(
        0,
        0,
        750,
        1624,
        0,
        [
          [0, '#DCD3FF'],
          [0.3, '#F1EDFF'],
          [0.6, '#F6F5FB'],
        ],
        '',
        down,
      ) +
      glow(700, 40, 380, 0.75, '#FFD3F0') +
      glow(20, 120, 340, 0.6, '#C5DCFF') +
      stars(750, 330, 26, 8),
    { jpeg: 88 },
  ],
];

const announcementGround = () =>
  rect(0, 0, 510, 627, 0, ['#7B6BFA', '#DD78EA']) + glow(255, 60, 260, 0.3) + stars(510, 220, 26);

export const sections = [
  [
    'home/title_marker',
    24,
    32,
    'Menu home: before the title of a section',
    () => glint(11, 18, 11, 'party') + glint(19, 6, 5, 'gold'),
    { px: 3 },
  ],
  ['home/hot_icon', 40, 43, 'Before the title of the hot rooms', () => emoji('fire', 20, 21, 42)],
  [
    'home/room_people',
    24,
    24,
    'Menu home: people in a room',
    () => icon('users', 12, 12, 24, 'violet'),
    { px: 3 },
  ],
  [
    'home/no_more_friends',
    140,
    140,
    'Online friends: there are no more',
    () => cloud(70, 92, 56, 1, '#E9E4FF') + emoji('sleeping-face', 70, 64, 84),
  ],
  [
    'home/banner_default',
    720,
    160,
    'A banner that has no picture, or not yet',
    () =>
      rect(0, 0, 720, 160, 0, ['#8271FA', '#D98BF2']) +
      [60, 110, 170].map((r) => circle(660, 130, r, '#fff', 'opacity="0.1"')).join('') +
      glow(84, 80, 90, 0.4) +
      lifted(emoji('megaphone', 84, 80, 96)),
  ],
  [
    'home/announcement_loading',
    510,
    627,
    'An announcement whose picture loads',
    () => rect(0, 0, 510, 627, 0, 'mist') + icon('megaphone', 255, 313, 180, '#D9D1FA'),
    { px: 0.5 },
  ],
  [
    'home/announcement_bg',
    510,
    627,
    'Ground of an announcement in words',
    () =>
      framed(
        510,
        627,
        32,
        announcementGround() +
          lifted(emoji('megaphone', 66, 200, 84, -10)) +
          lifted(emoji('bell', 452, 206, 60, 16)) +
          rect(26, 224, 458, 377, 24, ['#FFFFFF', '#F6F0FF'], '', down),
      ),
  ],
  [
    'home/announcement_close',
    72,
    45,
    'Closes the announcements',
    () =>
      path('M0 0H72V14Q72 45 41 45H31Q0 45 0 14Z', '#24135E', 'opacity="0.55"') +
      icon('x', 36, 21, 26, '#fff', 'bold'),
  ],
];
