/** The casual games: pool hall, flying chess, word games, the rocket game and the team battles. */
import {
  blur,
  circle,
  clip,
  confetti,
  dice,
  disc,
  emoji,
  glint,
  icon,
  path,
  pill,
  rect,
  shadow,
  star,
  tile,
} from '../kit.mjs';

const down = { x2: 0, y2: 1 };
const jpeg = { jpeg: 80 };
const within = (folder, rows) => rows.map(([name, ...rest]) => [`fun_games/${folder}${name}`, ...rest]);
const lifted = (body) => shadow(body, { dy: 5, by: 5, tint: '#140A46', opacity: 0.35 });
const glow = (x, y, r, paint, opacity) => blur(circle(x, y, r, paint, `opacity="${opacity}"`), r / 3);
const outline = (x, y, w, h, r, stroke, more = '') =>
  rect(x, y, w, h, r, 'none', `stroke="${stroke}" stroke-width="2.5" ${more}`);

function stars(w, h, n, seed) {
  const roll = dice(seed);
  return Array.from({ length: n }, (_, i) => {
    const [x, y, opacity] = [roll() * w, roll() * h, `opacity="${(0.25 + roll() * 0.6).toFixed(2)}"`];
    return i % 6
      ? circle(x, y, 1 + roll() * 1.8, '#fff', opacity)
      : glint(x, y, 5 + roll() * 6, '#fff', opacity);
  }).join('');
}

/** A glossy card with its signs at the right; the screen writes at the left. */
const card = (w, h, paint, signs) => () =>
  clip(
    tile(0, 0, w, h, 32, paint) +
      circle(w - h * 0.55, h * 0.55, h * 0.75, '#fff', 'opacity="0.12"') +
      circle(w - h * 0.55, h * 0.55, h * 0.48, '#fff', 'opacity="0.14"') +
      circle(10, h + 10, h * 0.4, '#fff', 'opacity="0.1"') +
      lifted(signs()) +
      glint(w - 26, 30, 11) +
      glint(w - h * 1.05, h * 0.18, 8, '#fff', 'opacity="0.8"'),
    0,
    0,
    w,
    h,
    32,
  ) + outline(1.5, 1.5, w - 3, h - 3, 31, '#fff', 'opacity="0.45"');

const roundButton = (sign) => () =>
  circle(32, 32, 30, '#1B1460', 'opacity="0.35"') +
  outline(2, 2, 60, 60, 30, '#fff', 'opacity="0.7"') +
  icon(sign, 32, 32, 36, '#fff', 'bold');

export const common = within('', [
  ['back', 64, 64, 'Games: back, on a picture', roundButton('caret-left')],
  ['help', 64, 64, 'Games: rules and help, on a picture', roundButton('question-mark')],
  ['filter', 28, 28, 'Fun games: the filter of the rooms', () => icon('funnel', 14, 14, 28, 'violet')],
]);

const ball = (x, y, r, paint) =>
  circle(x, y, r, paint) +
  circle(x + r * 0.1, y - r * 0.05, r * 0.42, '#fff') +
  `<ellipse cx="${x - r * 0.45}" cy="${y - r * 0.55}" rx="${r * 0.22}" ry="${r * 0.12}" fill="#fff" opacity="0.7" transform="rotate(-38 ${x - r * 0.45} ${y - r * 0.55})"/>`;
const cue = (x, y, length, turn) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${path(`M0 -3L${length} -8V8L0 3Z`, ['#FFE9BD', '#A9602B'], '', { y2: 0 })}${rect(-8, -3, 9, 6, 2, '#6FD0FF')}</g>`;
const [red, yellow, blue] = [
  ['#FF8A8A', '#DB2743'],
  ['#FFE680', '#F5A614'],
  ['#7FC0FF', '#2B5BE8'],
];

const ticket = () =>
  `<g transform="rotate(-10 60 45)">${path('M16 16H104Q112 16 112 24V35A10 10 0 0 0 112 55V66Q112 74 104 74H16Q8 74 8 66V55A10 10 0 0 0 8 35V24Q8 16 16 16Z', ['#FFD45E', '#FF8A2B'])}<path d="M84 20V70" stroke="#fff" stroke-width="3" stroke-dasharray="5 5"/>${star(50, 46, 17)}</g>`;

const award = (paint) => () =>
  tile(0, 0, 218, 290, 26, paint) +
  circle(109, 146, 74, '#fff', 'opacity="0.5"') +
  outline(6, 6, 206, 278, 21, '#fff', 'opacity="0.7"') +
  glint(186, 84, 11) +
  glint(32, 196, 8);

export const pool = within('pool/', [
  [
    'background',
    750,
    1624,
    'Pool: the hall, behind all its screens',
    () =>
      rect(0, 0, 750, 1624, 0, ['#3A2BB0', '#1D1870', '#120F45'], '', down) +
      glow(620, 60, 240, '#B45CFF', 0.45) +
      glow(40, 760, 220, '#2F7BFF', 0.3) +
      stars(750, 1300, 60, 3) +
      `<g opacity="0.3">${path('M110 1430H640L820 1640H-70Z', '#0E9F82', 'stroke="#7A4A2B" stroke-width="26" stroke-linejoin="round"')}${ball(250, 1540, 34, red)}${ball(500, 1505, 28, yellow)}${emoji('pool-8-ball', 390, 1570, 84)}</g>`,
    jpeg,
  ],
  [
    'training',
    690,
    220,
    'Pool: the card of the training ground',
    card(690, 220, ['#3FD9AE', '#0E9488'], () => emoji('bullseye', 575, 105, 160) + ball(465, 160, 32, red)),
  ],
  [
    'championship',
    690,
    330,
    'Pool: the card of the championship',
    card(
      690,
      330,
      ['#FFB03D', '#F2456F'],
      () =>
        confetti(380, 20, 290, 200, 22) +
        emoji('trophy', 540, 155, 240) +
        emoji('pool-8-ball', 440, 262, 92) +
        emoji('money-bag', 632, 262, 96, 10),
    ),
  ],
  [
    'quick_start',
    690,
    220,
    'Pool: the card of the quick start',
    card(
      690,
      220,
      ['#5CB8FF', '#4A55EE'],
      () =>
        ball(618, 150, 38, yellow) +
        emoji('pool-8-ball', 535, 125, 130) +
        ball(440, 165, 30, red) +
        cue(596, 76, 150, -38),
    ),
  ],
  [
    'record',
    333,
    180,
    'Pool: the card of the records',
    card(333, 180, ['#B58CFF', '#7450EE'], () => emoji('clipboard', 255, 94, 120, 8)),
  ],
  [
    'rank',
    333,
    180,
    'Pool: the card of the ranking',
    card(333, 180, ['#FF9CC8', '#E8489B'], () => emoji('crown', 255, 88, 120, 8)),
  ],
  [
    'watch',
    170,
    64,
    'Pool: watch, in the corner of the championship card',
    () => path('M32 0H170V32Q170 64 138 64H0V32Q0 0 32 0Z', ['#7A5CFF', '#4A2FD0']) + icon('eye', 44, 33, 36),
  ],
  ['ticket', 120, 90, 'Pool: an entry ticket', ticket],
  [
    'coupon',
    136,
    52,
    'Pool: ground of the number of tickets',
    () =>
      rect(0, 2, 136, 48, 24, '#120F45', 'opacity="0.6"') +
      outline(1, 3, 134, 46, 23, '#FFD65A', 'opacity="0.7"') +
      `<g transform="translate(8 6) scale(0.45)">${ticket()}</g>`,
  ],
  ['rule', 52, 52, 'Pool: the rules, in the apply dialog', () => icon('question', 26, 26, 48, 'violet')],
  [
    'rules_title',
    750,
    480,
    'Pool rules: head; the title stands at its foot',
    () =>
      glow(375, 220, 130, '#FFC94D', 0.55) +
      confetti(90, 70, 570, 260, 36) +
      cue(170, 110, 440, 30) +
      cue(580, 110, 440, 150) +
      lifted(
        emoji('trophy', 375, 220, 270) +
          emoji('pool-8-ball', 245, 310, 100) +
          ball(505, 315, 40, red) +
          ball(570, 335, 26, yellow) +
          ball(172, 338, 24, blue),
      ),
    { px: 1.2 },
  ],
  [
    'section',
    460,
    72,
    'Pool rules: ground of a section title',
    () =>
      pill(90, 4, 280, 64, ['#FFE878', '#FFB52E']) +
      glint(56, 36, 18, 'gold') +
      glint(404, 36, 18, 'gold') +
      glint(18, 36, 10, 'gold') +
      glint(442, 36, 10, 'gold'),
  ],
  [
    'connector',
    620,
    52,
    'Pool rules: joins two cards',
    () =>
      [20, 600]
        .map(
          (x) => circle(x, 9, 9, '#1D1870') + circle(x, 43, 9, '#1D1870') + rect(x - 5, 6, 10, 40, 5, 'gold'),
        )
        .join(''),
  ],
  ['award_third', 218, 290, 'Pool rules: the award of the third and fourth', award(['#D6ECFF', '#86B4FF'])],
  ['award_second', 218, 290, 'Pool rules: the award of the runner-up', award(['#F5DDFF', '#C493FF'])],
  ['award_first', 218, 290, 'Pool rules: the award of the champion', award(['#FFF4C2', '#FFC13D'])],
  [
    'button',
    460,
    96,
    'Pool rules: the button',
    () => shadow(pill(8, 6, 444, 80, ['#FFE878', '#FFB52E']), { tint: '#000', dy: 3, by: 3 }),
  ],
  [
    'ticket_row',
    690,
    160,
    'Tickets: ground of a row',
    () =>
      `${path(
        'M24 0H148A14 14 0 0 0 176 0H666Q690 0 690 24V136Q690 160 666 160H176A14 14 0 0 0 148 160H24Q0 160 0 136V24Q0 0 24 0Z',
        ['#FFF3D6', '#FFFFFF'],
      )}<path d="M162 24V136" stroke="#E8CF9A" stroke-width="2" stroke-dasharray="7 7"/>`,
  ],
  [
    'record_tabs',
    690,
    88,
    'Pool records: ground of the tabs',
    () =>
      rect(0, 0, 690, 88, 44, '#120F45', 'opacity="0.5"') +
      outline(1, 1, 688, 86, 43, '#8F86FF', 'opacity="0.5"'),
  ],
  [
    'record_row',
    690,
    200,
    'Pool records: ground of a row',
    () =>
      clip(
        rect(0, 0, 690, 200, 0, ['#433BBA', '#2E2892']) + rect(0, 0, 690, 70, 0, '#fff', 'opacity="0.09"'),
        0,
        0,
        690,
        200,
        24,
      ),
  ],
  [
    'number_one',
    84,
    108,
    "Pool records: the frame of the champion's avatar",
    () => circle(42, 66, 36, 'none', 'stroke="#FFC94D" stroke-width="6"') + emoji('crown', 42, 19, 42),
  ],
]);

const cloud = (x, y, s, opacity) =>
  `<g transform="translate(${x} ${y}) scale(${s})" opacity="${opacity}">${rect(-100, 0, 200, 50, 25, '#fff')}${circle(-34, 2, 40, '#fff')}${circle(26, -6, 52, '#fff')}</g>`;
const teams = ['#FF5D73', '#FFC83D', '#3FC276', '#4D95FF'];

function board() {
  const corners = [
    [-1, -1],
    [1, -1],
    [1, 1],
    [-1, 1],
  ];
  const homes = corners.map(
    ([x, y], i) =>
      rect(x * 130 - 50, y * 130 - 50, 100, 100, 22, teams[i]) + icon('airplane-tilt', x * 130, y * 130, 64),
  );
  const lanes = teams.map(
    (paint, i) =>
      `<g transform="rotate(${i * 90})">${path('M0 0L-34 -34H34Z', paint)}${[60, 94, 128, 162].map((y, step) => circle(0, -y, 14, paint) + circle(-46, -y, 14, teams[(i + step + 1) % 4]) + circle(46, -y, 14, teams[(i + step + 2) % 4])).join('')}</g>`,
  );
  const slab = (y, body) => `<g transform="translate(345 ${y}) scale(1.15 0.66) rotate(32)">${body}</g>`;
  return (
    slab(232, rect(-196, -196, 392, 392, 40, '#2F6FDB')) +
    slab(214, rect(-196, -196, 392, 392, 40, '#FFFBEF') + homes.join('') + lanes.join('')) +
    lifted(emoji('airplane', 560, 80, 150) + emoji('game-die', 120, 300, 120, -12)) +
    glint(90, 90, 18) +
    glint(640, 330, 14)
  );
}

const chessButton = (paint) => () => pill(0, 0, 240, 84, paint);

export const chess = within('chess/', [
  [
    'background',
    750,
    1624,
    'Flying chess: the sky of the lobby',
    () =>
      rect(0, 0, 750, 1624, 0, ['#3F8CFF', '#6CC4FF', '#C9EFFF'], '', down) +
      glow(375, 600, 260, '#fff', 0.4) +
      cloud(90, 430, 1.1, 0.7) +
      cloud(690, 700, 1.2, 0.7) +
      cloud(430, 170, 0.8, 0.3) +
      cloud(110, 1560, 2.2, 0.9) +
      cloud(620, 1580, 2.4, 0.9),
    jpeg,
  ],
  [
    'list_background',
    750,
    1624,
    'Flying chess: the sky of the room list',
    () =>
      rect(0, 0, 750, 1624, 0, ['#3F8CFF', '#2F55D4', '#26349E'], '', down) +
      cloud(330, 200, 0.9, 0.14) +
      cloud(690, 620, 1.4, 0.1) +
      cloud(120, 1540, 2.2, 0.1) +
      cloud(640, 1580, 2.2, 0.1),
    jpeg,
  ],
  ['board', 690, 420, 'Flying chess: the board, in the lobby', board, { px: 1.4 }],
  [
    'rank',
    134,
    164,
    'Flying chess: the weekly ranking',
    () => tile(0, 0, 134, 164, 34, ['#B58CFF', '#7450EE']) + lifted(emoji('trophy', 67, 62, 92)),
  ],
  [
    'enter',
    690,
    200,
    'Flying chess: quick match',
    card(
      690,
      200,
      ['#FFC53D', '#FF7A2E'],
      () => emoji('airplane', 570, 100, 170) + emoji('high-voltage', 455, 125, 84),
    ),
  ],
  [
    'create',
    690,
    200,
    'Flying chess: create a room',
    card(
      690,
      200,
      ['#5EE0A0', '#17A884'],
      () => emoji('house-with-garden', 580, 98, 160) + emoji('game-die', 465, 135, 84, -14),
    ),
  ],
  [
    'room',
    333,
    160,
    'Flying chess: the room list',
    card(333, 160, ['#7A9BFF', '#4A55EE'], () => emoji('door', 262, 82, 112)),
  ],
  [
    'search',
    333,
    160,
    'Flying chess: search a room',
    card(333, 160, ['#FF9CC8', '#EE4F96'], () => emoji('magnifying-glass-tilted-left', 262, 82, 104)),
  ],
  [
    'dialog_head',
    620,
    120,
    'Flying chess: head of a dialog',
    () =>
      rect(0, 0, 620, 120, 0, ['#6FC4FF', '#4A7BFF'], '', down) +
      cloud(70, 96, 0.7, 0.4) +
      cloud(560, 100, 0.8, 0.4) +
      emoji('airplane', 535, 54, 74) +
      emoji('game-die', 88, 58, 60, -14),
  ],
  ['button_blue', 240, 84, 'Flying chess: second button', chessButton(['#62C0FF', '#3D86FF'])],
  ['button_orange', 240, 84, 'Flying chess: main button', chessButton(['#FFC53D', '#FF7F2E'])],
  [
    'card',
    711,
    271,
    "Flying chess: ground of a room's card",
    () =>
      clip(
        rect(0, 0, 711, 271, 0, ['#FFFFFF', '#E9F4FF']) +
          rect(0, 0, 711, 74, 0, ['#FFB13D', '#FF7F5C'], '', { y2: 0 }) +
          cloud(540, 58, 0.5, 0.25) +
          icon('airplane-tilt', 620, 130, 90, '#DCEBFF'),
        10,
        8,
        691,
        251,
        28,
      ),
  ],
  ['lock', 40, 40, 'Flying chess: a room with a password', () => icon('lock', 20, 20, 38)],
  [
    'free_seat',
    102,
    102,
    'Flying chess: a free seat',
    () =>
      circle(51, 51, 45, '#E3EEFF', 'stroke="#9DBDF5" stroke-width="2.5" stroke-dasharray="7 6"') +
      icon('plus', 51, 51, 38, '#8FB1F0', 'bold'),
  ],
  ['arrow', 26, 26, 'Flying chess: arrow of the drop-down', () => icon('caret-down', 13, 13, 26)],
  [
    'box_on',
    38,
    38,
    'Flying chess: ticked box',
    () => tile(1, 1, 36, 36, 10, ['#FFC53D', '#FF7F2E']) + icon('check', 19, 19, 26, '#fff', 'bold'),
  ],
  [
    'box_off',
    38,
    38,
    'Flying chess: empty box',
    () => rect(2, 2, 34, 34, 9, '#fff', 'opacity="0.2"') + outline(2, 2, 34, 34, 9, '#fff'),
  ],
]);

const wordScene =
  (paint, [main, left, right]) =>
  () =>
    rect(
      0,
      0,
      750,
      420,
      0,
      [
        [0, paint[0]],
        [0.7, paint[1]],
        [1, '#F6F5FB'],
      ],
      '',
      down,
    ) +
    glow(375, 170, 130, '#fff', 0.5) +
    confetti(30, 20, 690, 250, 30) +
    lifted(emoji(main, 375, 170, 240) + emoji(left, 160, 190, 130, -12) + emoji(right, 595, 170, 130, 12));

export const words = within('words/', [
  [
    'undercover',
    750,
    420,
    'Word form: the undercover game',
    wordScene(['#8F86FF', '#C9B8FF'], ['detective', 'magnifying-glass-tilted-right', 'speech-balloon']),
    { jpeg: 90 },
  ],
  [
    'draw',
    750,
    420,
    'Word form: draw and guess',
    wordScene(['#68D459', '#C4F2A8'], ['artist-palette', 'crayon', 'light-bulb']),
    { jpeg: 90 },
  ],
]);

const numbers = ['one', 'two', 'three', 'four', 'five'];
const result = (paint, sign) => () =>
  glow(68, 56, 34, paint[0], 0.7) + emoji(sign, 68, 50, 88) + pill(8, 86, 120, 46, paint);

export const rocket = within('rocket/', [
  [
    'background',
    750,
    1624,
    'Rocket game: space',
    () =>
      rect(0, 0, 750, 1624, 0, ['#0E0C3A', '#251A78', '#4A1F8F'], '', down) +
      glow(80, 420, 240, '#2F7BFF', 0.35) +
      glow(700, 1150, 260, '#EF58FF', 0.3) +
      stars(750, 1624, 150, 11) +
      `<g opacity="0.55">${emoji('ringed-planet', 620, 1380, 260)}${emoji('rocket', 150, 1180, 170)}</g>`,
    jpeg,
  ],
  [
    'band',
    750,
    110,
    'Rocket game: the header band',
    () =>
      path(
        'M190 14H560L530 96H220Z',
        ['#4FA8FF', '#4A45E0'],
        'stroke="#9FE4FF" stroke-width="3" stroke-linejoin="round"',
        down,
      ) + path('M150 34H172L192 86H170ZM600 34H578L558 86H580Z', '#6FD0FF', 'opacity="0.7"'),
  ],
  [
    'line',
    200,
    14,
    "Rocket game: left of a divider's label",
    () =>
      rect(
        0,
        5.5,
        186,
        3,
        1.5,
        [
          [0, '#8FDBFF', 0],
          [1, '#8FDBFF'],
        ],
        '',
        { y2: 0 },
      ) + glint(192, 7, 7, '#8FDBFF'),
  ],
  ['rank1', 56, 56, 'Rocket game: first place', () => emoji('crown', 28, 28, 54)],
  ...[
    ['grey', 2],
    ['warm', 3],
    ['sky', 4],
  ].map(([paint, rank]) => [
    `rank${rank}`,
    56,
    42,
    `Rocket game: place ${rank}`,
    () => disc(28, 20, 18, paint) + icon(`number-${numbers[rank - 1]}`, 28, 20, 26, '#2A1B6B', 'bold'),
  ]),
  ...numbers.map((name, i) => [
    `level${i + 1}`,
    56,
    32,
    `Rocket game: sub-level ${i + 1}`,
    () => pill(1, 1, 54, 30, 'gold') + icon(`number-${name}`, 28, 16, 24, '#7A3C00', 'bold'),
  ]),
  [
    'avatar_frame',
    100,
    100,
    "Rocket game: behind a player's avatar",
    () => circle(50, 50, 49, ['#9FE4FF', '#7A5CFF']),
  ],
  ['victory', 136, 136, 'Rocket game: victory', result(['#FFC53D', '#FF7A2E'], 'trophy')],
  ['defeat', 136, 136, 'Rocket game: defeat', result(['#8E9AD0', '#5A62A0'], 'comet')],
  ['shield', 44, 44, 'Rocket game: a shield', () => emoji('shield', 22, 22, 42)],
  ['star', 44, 44, 'Rocket game: a star', () => star(22, 23, 18, 'gold')],
  [
    'arrow',
    44,
    44,
    'Rocket game: from the old tier to the new',
    () => icon('caret-double-right', 24, 22, 36, 'sky', 'bold'),
  ],
  [
    'streak',
    120,
    44,
    'Rocket game: a winning streak',
    () => pill(0, 4, 120, 38, ['#FF8A3C', '#F2456F']) + emoji('fire', 24, 20, 36),
  ],
]);

const blood = ['#F0424F', '#9E1230'];
const graves = () =>
  path('M0 1480Q190 1410 380 1470T750 1440V1624H0Z', '#07050D') +
  `<g opacity="0.35">${emoji('headstone', 130, 1420, 110, -6)}${emoji('derelict-house', 590, 1370, 220)}</g>`;

export const vexor = within('vexor/', [
  [
    'background',
    750,
    1624,
    'Vexor: a haunted night',
    () =>
      rect(0, 0, 750, 1624, 0, ['#3A1236', '#170F2B', '#120B20'], '', down) +
      glow(520, 110, 170, '#FF4D5E', 0.45) +
      circle(520, 110, 76, ['#FFD9B0', '#FF7A6B'], 'opacity="0.85"') +
      stars(750, 900, 40, 5) +
      emoji('bat', 440, 84, 70, -14) +
      emoji('bat', 640, 130, 48, 16) +
      glow(100, 1350, 220, '#6F5BF2', 0.25) +
      graves(),
    jpeg,
  ],
  [
    'title',
    380,
    130,
    "Vexor: the ghost beside the game's name",
    () =>
      glow(64, 66, 34, '#B79CFF', 0.7) +
      emoji('ghost', 64, 65, 118, -8) +
      path('M130 112Q250 98 372 106Q250 110 130 120Z', blood),
  ],
  ['hall', 335, 170, 'Vexor: the game hall', card(335, 170, blood, () => emoji('castle', 256, 86, 124))],
  [
    'search',
    335,
    170,
    'Vexor: search a room',
    card(335, 170, ['#7A5CF0', '#35208F'], () => emoji('flashlight', 258, 86, 112)),
  ],
  [
    'group',
    60,
    60,
    'Vexor: the official group',
    () => disc(30, 30, 30, blood) + icon('users-three', 30, 30, 38),
  ],
  [
    'row',
    710,
    212,
    'Vexor: ground of a row',
    () =>
      rect(10, 8, 690, 196, 22, ['#35223F', '#201A33'], 'opacity="0.94"') +
      outline(10, 8, 690, 196, 22, '#6B3550', 'opacity="0.7"'),
  ],
  ['join', 210, 72, 'Vexor: join, and the buttons of dialogs', () => pill(0, 0, 210, 72, blood, 16)],
  ['watch', 210, 72, 'Vexor: watch', () => pill(0, 0, 210, 72, ['#8A6CFF', '#4A2FC0'], 16)],
  ['badge', 206, 46, 'Vexor: ground of a mode', () => path('M12 0H206L194 46H0Z', '#000', 'opacity="0.45"')],
  [
    'dialog',
    600,
    420,
    'Vexor: ground of the search',
    () =>
      rect(2, 2, 596, 416, 26, ['#43203F', '#1B152C'], 'stroke="#B0304A" stroke-width="3"', down) +
      `<g opacity="0.5">${emoji('spider-web', 64, 64, 110)}</g>`,
  ],
  ['close', 52, 52, 'Vexor: close', () => icon('x', 26, 26, 36, '#E8DFF5', 'bold')],
]);
