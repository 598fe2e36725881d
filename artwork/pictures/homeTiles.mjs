import { circle, down, emoji, glint, icon, mark, pill, rect, shadow, tile } from '../kit.mjs';
import { framed, glow, moduleTile, stars, tileFigure } from '../tileScenes.mjs';
import { wolf } from '../wolf.mjs';

/** Rows for tiles of one size; `list` maps file names to scenes. */
const tiles = (folder, where, w, h, list, options) =>
  Object.entries(list).map(([file, scene]) => [
    `home/${folder}${file}`,
    w,
    h,
    `${where}: tile "${scene}"`,
    () => moduleTile(scene, w, h, options),
  ]);

/** The right end is the way to the square; the screen writes its word on the button. */
const squareCard = (w, h, signY, signSize) => () =>
  framed(
    w,
    h,
    24,
    rect(0, 0, w, h, 0, ['#7A62F5', '#DD78EA'], '', { x1: 0, y1: 0, x2: 1, y2: 0.6 }) +
      [70, 115, 165].map((r) => circle(w - 85, signY, r, '#fff', 'opacity="0.09"')).join('') +
      tileFigure('square', { x: w - 88, y: signY, size: signSize }) +
      shadow(pill(w - 135, h - 80, 100, 40, ['#FFFFFF', '#FFEFFB']), { dy: 2, by: 3 }),
  );

const logo = (w, h) => () =>
  shadow(mark(w / 2, h * 0.46, h * 0.95, { mask: ['#FFFFFF', '#E3D9FF'] }), {
    dy: 2,
    by: 2,
    tint: '#1B0F52',
    opacity: 0.5,
  }) + glint(w * 0.86, h * 0.24, h * 0.08, '#FFE28A');

export const classicTiles = [
  ...tiles(
    '',
    'Classic home',
    718,
    214,
    { home_zuvovere_king: 'zuvovere' },
    { at: { x: 570, y: 112, size: 184 } },
  ),
  ...tiles('', 'Classic home', 718, 146, { home_hig: 'funGames' }),
  ...tiles('', 'Classic home', 718, 145, { home_solo_sing: 'soloSing', home_hig_rocket: 'rocket' }),
  ...tiles(
    '',
    'Classic home',
    344,
    144,
    {
      home_vexor: 'vexor',
      home_sud_hig: 'championship',
      home_mini_game: 'miniGame',
      home_xiuxian: 'cultivation',
      home_solo_sing_small: 'soloSing',
      home_hig_rocket_small: 'rocket',
      home_petHome: 'petHome',
      home_undercover: 'undercover',
      home_elf_game: 'elf',
      home_activity_report_small: 'activity',
      home_flying: 'ludo',
      home_audio_game: 'ktv',
    },
    { at: { x: 292, size: 80 } },
  ),
  [
    'home/home_activity_report_big',
    718,
    144,
    'Classic home: the coming activities, without words',
    () =>
      moduleTile('activity', 718, 144, { at: { x: 359, size: 104 } }) +
      [
        ['admission-tickets', 80],
        ['microphone', 190],
        ['birthday-cake', 530],
        ['wrapped-gift', 640],
      ]
        .map(([sign, x], i) => shadow(emoji(sign, x, 74, 70, i % 2 ? 10 : -10)))
        .join(''),
  ],
  ['home/home_square', 718, 214, 'Classic home: ground of the square card', squareCard(718, 214, 72, 104)],
  ['home/zellop_logo_v2', 164, 122, 'Classic and menu home: the logo on the zuvovere tile', logo(164, 122)],
  ['home/zellop_logo_v1', 88, 64, 'Tabbed home: the logo on the zuvovere tile', logo(88, 64)],
  ...Object.entries({
    apply: ['scroll', 'mint'],
    declare: ['triangular-flag', 'gold'],
    rally: ['drum', 'sky'],
    battle: ['crossed-swords', 'red'],
  }).map(([phase, [sign, paint]]) => [
    `home/era_${phase}_icon`,
    102,
    109,
    `Cultivation tile: the world battle is at "${phase}"`,
    () =>
      shadow(circle(51, 52, 46, '#fff') + tile(10, 11, 82, 82, 41, paint), { dy: 3, by: 2 }) +
      emoji(sign, 51, 52, 58),
  ]),
];

const tall = { at: { x: 113, y: 108, size: 136 }, shade: true };

export const tabbedTiles = [
  ...tiles('styleV2/', 'Tabbed home', 226, 270, { home_zuvovere: 'zuvovere' }, { ...tall, bare: true }),
  [
    'home/styleV2/wolfframe',
    226,
    270,
    'Tabbed home: the still frame of the wolf',
    () => tileFigure('zuvovere', { x: 100, y: 166, size: 144 }),
  ],
  ...tiles('styleV2/', 'Tabbed home', 226, 270, { home_vexor: 'vexor', home_treasures: 'treasures' }, tall),
  ...tiles('styleV2/', 'Tabbed home', 710, 154, {
    home_hig: 'funGames',
    home_sud_hig: 'championship',
    home_square_activity: 'activity',
  }),
  ...tiles('styleV2/', 'Tabbed home', 345, 154, {
    home_xiuxian: 'cultivation',
    home_sud_hig_small: 'championship',
    home_gifts_rank_small: 'giftGuard',
    home_pet: 'pet',
    home_constellation: 'constellation',
    home_cp: 'couple',
  }),
  [
    'home/styleV2/home_square',
    710,
    154,
    'Tabbed home: ground of the square card',
    squareCard(710, 154, 44, 66),
  ],
  ...tiles(
    'games/',
    'Games tab',
    690,
    340,
    { zuvovere: 'zuvovere' },
    { inset: 5, at: { x: 480, y: 180, size: 270 } },
  ),
  ...tiles(
    'games/',
    'Games tab',
    345,
    200,
    {
      mini_game: 'miniGame',
      pet_home: 'petHome',
      hig_rocket: 'rocket',
      solo_sing: 'soloSing',
      ludo: 'ludo',
      block_elf: 'elf',
    },
    { inset: 5, shade: true, at: { x: 252, y: 80, size: 116 } },
  ),
];

/** The games that the guide shows flying out of the games tab. */
export const guideIcons = Object.entries({
  game_pet_home_small: ['house-with-garden', 'mint'],
  zuri_ravozeri_small: ['wolf', 'party'],
  game_clocket_small: ['mantelpiece-clock', 'red'],
  game_solo_small: ['microphone', 'pink'],
  game_ludo_small: ['small-airplane', 'sky'],
  game_rocket_small: ['rocket', 'violet'],
}).map(([file, [sign, paint]]) => [
  `home/guide/${file}`,
  124,
  124,
  'Guide of the tabbed home: a game',
  () =>
    rect(2, 2, 120, 120, 34, '#fff') +
    tile(6, 6, 112, 112, 30, paint) +
    shadow(sign === 'wolf' ? wolf(62, 62, 96) : emoji(sign, 62, 62, 82)),
]);

const features = {
  e_universe: [['#6E8BFF', '#4A55DB'], 'ringed-planet', 14],
  gifts_rank: [['#FFBC66', '#FF8A4C'], 'wrapped-gift'],
  constellation: [['#B78CFF', '#8459EE'], 'crystal-ball'],
  cp: [['#FF9FC4', '#F5609B'], 'love-letter'],
};

export const menuTiles = [
  ...tiles(
    'styleV3/',
    'Menu home',
    355,
    355,
    { zuvovere: 'zuvovere' },
    { inset: 3, bare: true, radius: 28, at: { x: 196, y: 132, size: 210 } },
  ),
  [
    'home/styleV3/wolf',
    302,
    343,
    'Menu home: the wolf over the zuvovere tile',
    () => tileFigure('zuvovere', { x: 140, y: 140, size: 236 }),
  ],
  ...tiles(
    'styleV3/',
    'Menu home',
    355,
    172,
    {
      hig_game: 'funGames',
      vexor: 'vexor',
      sud_hig: 'championship',
      pet_home: 'petHome',
      solo_sing: 'soloSing',
      ktv_wide: 'ktv',
      hig_rocket: 'rocket',
      block_elf: 'elf',
      ludo: 'ludo',
    },
    { inset: 3, radius: 28, at: { x: 276, y: 90, size: 108 } },
  ),
  ...tiles(
    'styleV3/',
    'Menu home',
    236,
    155,
    { ktv: 'ktv', xiu_xian: 'cultivation', mini_game: 'miniGame' },
    { inset: 3, radius: 28, at: { x: 180, y: 94, size: 78 } },
  ),
  ...tiles(
    'styleV3/',
    'Game centre',
    690,
    320,
    { pool_banner: 'pool' },
    { radius: 20, at: { x: 500, y: 118, size: 170 } },
  ),
  ...tiles(
    'styleV3/',
    'Game centre',
    690,
    320,
    { hall_banner: 'championship' },
    { radius: 20, at: { x: 345, size: 190 } },
  ),
  ...Object.entries(features).flatMap(([id, [ground, sign, seed = sign.length]]) => [
    [
      `home/styleV3/feature_${id}`,
      153,
      116,
      `Menu home: ground of the feature tile "${id}"`,
      () =>
        framed(
          153,
          116,
          26,
          rect(0, 0, 153, 116, 0, ground, '', down) + glow(76, 20, 70, 0.5) + stars(153, 70, 8, seed),
        ),
    ],
    [
      `home/styleV3/feature_${id}_icon`,
      92,
      92,
      `Menu home: sign of the feature tile "${id}"`,
      () => shadow(emoji(sign, 46, 44, 80), { dy: 3, by: 2 }),
    ],
  ]),
  [
    'home/styleV3/game_placeholder',
    102,
    102,
    'Game centre: a game without its icon',
    () => tile(0, 0, 102, 102, 20, 'mist') + icon('game-controller', 51, 51, 60, 'violet'),
  ],
];
