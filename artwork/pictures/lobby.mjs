import {
  blur,
  circle,
  clip,
  dice,
  disc,
  emoji,
  glint,
  icon,
  path,
  pill,
  radial,
  rect,
  shadow,
  star,
} from '../kit.mjs';

const down = { x1: 0, y1: 0, x2: 0, y2: 1 };
const gold = ['#FFEDB8', '#E9A93F'];
const parchment = ['#FFF8E4', '#F6DBA4'];
const dusk = ['#5B46C9', '#33227F'];
const wine = ['#6A2456', '#2E1040'];

const outline = (x, y, w, h, r, colour, width = 2, opacity = 1) =>
  rect(x, y, w, h, r, 'none', `stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}"`);

/** A plate with a rim of gold. */
const framed = (x, y, w, h, r, paint, rim = 3) =>
  rect(x, y, w, h, r, gold, '', down) +
  rect(x + rim, y + rim, w - 2 * rim, h - 2 * rim, r - rim, paint, '', down);

function glow(cx, cy, r, colour, opacity) {
  const light = radial([
    [0, colour, opacity],
    [1, colour, 0],
  ]);
  return `${light.defs}<circle cx="${cx}" cy="${cy}" r="${r}" fill="${light.fill}"/>`;
}

function stars(w, h, count, seed) {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) =>
    i % 9
      ? circle(roll() * w, roll() * h, 0.8 + roll() * 1.6, '#fff', `opacity="${0.3 + roll() * 0.5}"`)
      : glint(roll() * w, roll() * h, 4 + roll() * 5, '#FFF3D6', 'opacity="0.8"'),
  ).join('');
}

const moon = (cx, cy, r) =>
  glow(cx, cy, r * 2.8, '#FFE9B8', 0.4) +
  circle(cx, cy, r, ['#FFFBE8', '#FFDF9A']) +
  [
    [-0.35, -0.2, 0.2],
    [0.3, 0.3, 0.26],
    [0.25, -0.45, 0.11],
  ]
    .map(([x, y, k]) => circle(cx + x * r, cy + y * r, k * r, '#E9BE74', 'opacity="0.35"'))
    .join('');

const fir = (x, y, k, paint) =>
  path(
    'M0 -100L20 -62H11L31 -28H19L40 6H5V20H-5V6H-40L-19 -28H-31L-11 -62H-20Z',
    paint,
    `transform="translate(${x} ${y}) scale(${k})"`,
  );

function forest(w, y, k, paint, seed) {
  const roll = dice(seed);
  let trees = '';
  for (let x = -10; x < w + 30; x += (34 + roll() * 34) * k)
    trees += fir(x, y, k * (0.7 + roll() * 0.6), paint);
  return trees + rect(0, y, w, 600, 0, paint);
}

const house = (x, y, k, paint) =>
  `<g transform="translate(${x} ${y}) scale(${k})">${
    path('M-40 0V-52H-52L0 -100L20 -82V-98H32V-70L52 -52H40V0Z', paint) +
    glow(0, -32, 52, '#FFC96B', 0.35) +
    rect(-24, -44, 17, 21, 4, '#FFD98A') +
    rect(7, -44, 17, 21, 4, '#FFD98A') +
    circle(0, -68, 6, '#FFD98A')
  }</g>`;

/** A village at the forest's edge. Its sky stays dark, for the texts that scroll over it. */
const nightVillage = (w, h) =>
  rect(0, 0, w, h, 0, ['#1F1458', '#2C1C7A', '#40289A', '#7A48BC', '#B067C8'], '', down) +
  stars(w, h * 0.7, Math.round(h / 12), 11) +
  forest(w, h * 0.8, 1.1, '#4A3399', 5) +
  house(w * 0.2, h * 0.89, 1.1, '#2C1D70') +
  house(w * 0.42, h * 0.88, 0.8, '#2C1D70') +
  house(w * 0.76, h * 0.9, 1.3, '#2C1D70') +
  path(`M0 ${h * 0.88}Q${w * 0.4} ${h * 0.85} ${w} ${h * 0.895}V${h}H0Z`, '#2C1D70') +
  forest(w, h, 0.9, '#1B1150', 9);

const band = () =>
  rect(0, 0, 620, 110, 0, ['#6F5BF2', '#4A34B8', '#9A55E0']) +
  stars(620, 80, 28, 4) +
  moon(548, 40, 20) +
  `<g opacity="0.55">${forest(620, 110, 0.36, '#2A1B6B', 3)}</g>`;

const paw = (turn) => () => `<g transform="rotate(${turn} 20 20)">${icon('paw-print', 20, 20, 38, gold)}</g>`;

const tab = (paint, rim) => () =>
  shadow(rect(3, 2, 210, 54, 27, rim, '', down), { dy: 2, by: 1.5, tint: '#140B40', opacity: 0.5 }) +
  pill(6, 5, 204, 48, paint);

const typeBadge = () =>
  shadow(path('M8 4H132V132L70 156L8 132Z', gold, '', down), {
    dy: 2,
    by: 2,
    tint: '#140B40',
    opacity: 0.5,
  }) +
  path('M12 4H128V129L70 151.500L12 129Z', ['#8A5CF0', '#43269E'], '', down) +
  glow(70, 44, 46, '#fff', 0.4) +
  rect(2, 0, 136, 9, 4.5, gold, '', down);

const roomCard = () =>
  clip(
    rect(0, 0, 348, 305, 0, dusk, '', down) +
      glow(300, 30, 190, '#C77DFF', 0.45) +
      stars(348, 120, 14, 6) +
      `<g opacity="0.6">${forest(348, 262, 0.62, '#241663', 8)}</g>`,
    0,
    0,
    348,
    305,
    26,
  ) + outline(1, 1, 346, 303, 25, '#C9B8FF', 2, 0.55);

const darkPill = (w, h) => () => rect(0, 0, w, h, h / 2, '#140B40', 'opacity="0.5"');

const kingPanel = () =>
  framed(0, 0, 620, 490, 36, wine, 5) +
  clip(
    glow(310, 40, 280, '#FF7F6B', 0.4) +
      stars(620, 200, 26, 2) +
      `<g opacity="0.6">${forest(620, 470, 0.9, '#1F0A30', 4)}</g>`,
    5,
    5,
    610,
    480,
    31,
  ) +
  outline(16, 16, 588, 458, 24, '#F6D173', 1.5, 0.4) +
  emoji('crown', 130, 72, 64, -14) +
  emoji('crown', 490, 72, 64, 14);

const kingChoice = (w, h, r, isOn) => () =>
  isOn
    ? framed(0, 0, w, h, r, ['#D8485F', '#8A1F4A'], 4) + glint(w - 26, 20, 9, '#FFF3D6')
    : rect(1, 1, w - 2, h - 2, r, ['#3D1740', '#260C33'], '', down) +
      outline(1, 1, w - 2, h - 2, r, '#CD8B59', 2, 0.6);

const gatePanel = () =>
  framed(0, 70, 560, 430, 36, dusk, 4) +
  clip(stars(560, 320, 30, 8) + forest(560, 490, 0.7, '#2A1B6B', 2), 4, 74, 552, 422, 32) +
  glow(280, 76, 76, '#FFE28A', 0.6) +
  shadow(emoji('locked', 280, 70, 120), { tint: '#140B40' });

const tag = (w, h, paint) => () =>
  path(`M0 0H${w}L${w - 14} ${h}H0Z`, paint) +
  path(`M0 0H${w}L${w - 6} ${h * 0.42}H0Z`, '#fff', 'opacity="0.16"');

const sky = (paint, sign) => () =>
  clip(
    rect(0, 0, 130, 130, 0, paint, '', down) + emoji(sign, 65, 52, 72) + forest(130, 120, 0.34, '#2A1B6B', 3),
    0,
    0,
    130,
    130,
    26,
  );

const rows = (folder, list) => list.map(([name, ...row]) => [`${folder}/${name}`, ...row]);

export const lobby = rows('zuvovere', [
  [
    'zuvovereBg',
    750,
    1624,
    'Lobby, board and game help: a village at night',
    () => nightVillage(750, 1624),
    { jpeg: 84 },
  ],
  [
    'video_placeholder',
    750,
    375,
    'Video guide, while its page loads',
    () => nightVillage(750, 375) + moon(600, 90, 46) + emoji('clapper-board', 375, 170, 150),
    { jpeg: 82 },
  ],
  ['search_bg', 620, 110, 'Lobby dialogs: band under the white title', band],
  ['paw_l', 40, 40, 'Lobby dialogs: left of the title', paw(-20)],
  ['paw_r', 40, 40, 'Lobby dialogs: right of the title', paw(20)],
  [
    'back',
    60,
    60,
    'Lobby and board: back',
    () => framed(1, 1, 58, 58, 29, dusk) + icon('caret-left', 29, 30, 32, '#FFEDB8', 'bold'),
  ],
  [
    'name_plate',
    550,
    141,
    'Lobby: plate of the player; dark text',
    () => framed(0, 4, 550, 133, 30, parchment, 4) + outline(9, 13, 532, 115, 22, '#C98A3A', 1.5, 0.35),
  ],
  ['avatar_disc', 146, 146, 'Lobby: ring around the avatar of 134', () => circle(73, 73, 73, gold)],
  [
    'icon_level',
    28,
    28,
    'Lobby: before the level of the player',
    () => star(14, 15, 12, ['#FFC94D', '#F0802A']),
  ],
  [
    'icon_id',
    28,
    28,
    'Lobby: before the ID of the player',
    () => icon('identification-card', 14, 14, 28, 'violet'),
  ],
  [
    'honour_badge',
    125,
    83,
    'Lobby: place in the honour ranking; white number from 44 down',
    () =>
      emoji('herb', 26, 34, 42, -62) +
      `<g transform="matrix(-1 0 0 1 125 0)">${emoji('herb', 26, 34, 42, -62)}</g>` +
      emoji('crown', 62.5, 24, 54) +
      framed(12, 46, 101, 36, 18, dusk),
  ],
  ['watch_tab_containerV3', 704, 26, 'Lobby: beam behind the tabs', () => framed(0, 2, 704, 22, 11, dusk, 2)],
  [
    'watch_tab_activity',
    216,
    62,
    'Lobby: chosen tab; dark text',
    tab(['#FFE28A', '#FFB52E'], ['#FFF8DC', '#E58F12']),
  ],
  [
    'watch_tab_normal',
    216,
    62,
    'Lobby: other tabs; dark text',
    tab(['#D9CFFF', '#B3A2F5'], ['#EFE9FF', '#7B66D8']),
  ],
  ['icon_wolf_type_bg', 140, 160, 'Lobby: pennant for the sign and the name of a room type', typeBadge],
  ['wolf_recommend_bg0', 348, 305, 'Lobby: card of a recommended room', roomCard],
  [
    'houseLeftBg',
    170,
    242,
    'Lobby: left column of a room to watch',
    () => rect(0, 0, 170, 242, 0, '#241663', 'opacity="0.72"'),
  ],
  ['houseLeftTimeBg', 146, 36, 'Lobby: ground of the time of a room', darkPill(146, 36)],
  ['houseLeftPeopleBg', 146, 36, 'Lobby: ground of the head count of a room', darkPill(146, 36)],
  ['houseLeftPeopleBg_v2', 170, 40, 'Lobby: ground of the state of a recommended room', darkPill(170, 40)],
  ['time', 24, 24, 'Lobby: since when a game runs', () => icon('clock', 12, 12, 24, gold)],
  ['people', 24, 24, 'Lobby: head count', () => icon('users', 12, 12, 24, gold)],
  [
    'levelBg',
    130,
    34,
    'Lobby: ground of the lowest level of a room; dark text',
    () => pill(0, 0, 130, 34, gold),
  ],
  [
    'levelStar',
    40,
    40,
    'Lobby: star before the lowest level of a room',
    () => shadow(emoji('star', 20, 19, 36), { dy: 1, by: 1, tint: '#7A3A00', opacity: 0.6 }),
  ],
  ['roomLock', 40, 40, 'Lobby: room with a password', () => emoji('locked', 20, 20, 38)],
  [
    'ic_voice_room_purchased',
    36,
    36,
    'Lobby: a bought room',
    () => disc(18, 18, 17, 'warm') + icon('house', 18, 17.5, 22),
  ],
  [
    'unoccupied',
    84,
    84,
    'Lobby: a free seat',
    () =>
      circle(
        42,
        42,
        40.5,
        '#1B1150',
        'fill-opacity="0.5" stroke="#C9B8FF" stroke-width="2" stroke-dasharray="6 5"',
      ) + icon('armchair', 42, 42, 42, '#B7A8F0'),
  ],
  [
    'lock_badge',
    150,
    48,
    'Lobby: corner of a tile that a level locks; white text',
    tag(150, 48, ['#FF8A6B', '#E0407E']),
  ],
  ['combat_bg', 560, 500, 'Level gate: panel; white text from 150 down', gatePanel],
  [
    'shimmer',
    228,
    103,
    "Newcomers' button: halo until the moving one is there",
    () => blur(rect(24, 22, 180, 59, 30, '#FFD75E'), 8) + glint(22, 22, 11) + glint(196, 88, 9),
  ],
  [
    'newbie_label',
    175,
    53,
    "Newcomers' button: ground; white text",
    () => framed(0, 0, 175, 53, 26.5, ['#FF8A6B', '#E0407E']),
  ],
  [
    'finger',
    36,
    44,
    "Newcomers' button: pointing finger",
    () => emoji('backhand-index-pointing-up', 18, 22, 40, -20),
  ],
  [
    'wolf_king_item_bt',
    200,
    64,
    'Wolf-king card: button; dark text',
    () => rect(0, 0, 200, 64, 32, '#FFF3D6') + pill(3, 3, 194, 58, 'gold'),
  ],
  ['wolf_king_modal_bg', 620, 490, 'Wolf-king dialog: panel; golden text', kingPanel],
  [
    'wolf_king_modal_close',
    60,
    60,
    'Wolf-king dialog: close',
    () => framed(1, 1, 58, 58, 29, wine) + icon('x', 30, 30, 28, '#F6D173', 'bold'),
  ],
  ['wolf_king_type_s', 230, 110, 'Wolf-king dialog: chosen table size', kingChoice(230, 110, 22, true)],
  ['wolf_king_type_n', 230, 110, 'Wolf-king dialog: another table size', kingChoice(230, 110, 22, false)],
  ['wolf_king_modal_match_s', 340, 84, 'Wolf-king dialog: start', kingChoice(340, 84, 42, true)],
  [
    'wolf_king_modal_match_n',
    340,
    84,
    'Wolf-king dialog: start, before a choice',
    kingChoice(340, 84, 42, false),
  ],
]);

const cast = [
  ['farmer', 96, 186, 104],
  ['woman-mage', 222, 168, 138],
  ['cowboy-hat-face', 528, 172, 116],
  ['crystal-ball', 654, 186, 98],
  ['wolf', 375, 142, 190],
];

export const gameHelp = rows('zuvovere/zuvovereHelp', [
  [
    'titleCover',
    750,
    245,
    'Game help: the roles under the moon, above the tiles',
    () =>
      rect(0, 0, 750, 245, 0, ['#4A34B8', '#B067C8', '#FABE4B'], '', down) +
      stars(750, 130, 40, 3) +
      moon(375, 120, 104) +
      forest(750, 226, 0.9, '#3A2894', 7) +
      cast.map((role) => shadow(emoji(...role), { tint: '#140B40', opacity: 0.5 })).join(''),
    { jpeg: 88 },
  ],
  [
    'line_border',
    690,
    400,
    'Game help: frame of a card, stretched',
    () => outline(1, 1, 688, 398, 12, '#F6D173', 2, 0.55),
  ],
  ['night', 130, 130, 'Rules: the night', sky(dusk, 'crescent-moon')],
  ['day', 130, 130, 'Rules: the day', sky(['#8AD4FF', '#FFE9B8'], 'sun')],
  [
    'police',
    120,
    120,
    'Game help: badge of the sheriff',
    () =>
      glow(60, 60, 60, '#FFE28A', 0.5) +
      emoji('shield', 60, 61, 104) +
      shadow(star(60, 57, 24, gold), { dy: 1, by: 1 }),
  ],
  ['lable_icon', 14, 10, 'Game help: fold of a label', () => path('M0 10L14 0V10Z', '#5A34B0')],
  [
    'lable_room_type',
    147,
    42,
    'Rules: label of a kind of room; white text',
    () => pill(0, 0, 147, 42, ['#FF9A5A', '#E0407E']),
  ],
  ['lable_roles', 157, 34, 'Game help: label of a role; white text', tag(157, 34, ['#8F6BFF', '#D158F0'])],
  ['lable_room', 114, 38, 'Game help: label of a term; white text', tag(114, 38, ['#8F6BFF', '#D158F0'])],
  [
    'game_name',
    240,
    54,
    'Game help: banner of a room type; white text',
    tag(240, 54, ['#8F6BFF', '#D158F0']),
  ],
  [
    'lable_xuan',
    116,
    38,
    'Game help: the room elects a sheriff; white text',
    () => pill(0, 0, 116, 38, ['#4DA5FF', '#5B62E8']),
  ],
  [
    'lable_tubian',
    116,
    38,
    'Game help: the kind of room; white text',
    () => pill(0, 0, 116, 38, ['#FF9A5A', '#E0407E']),
  ],
  [
    'role_number',
    110,
    33,
    'Game help: strip under the number of a role',
    () => rect(0, 0, 110, 33, 0, '#140B40', 'opacity="0.72"'),
  ],
]);
