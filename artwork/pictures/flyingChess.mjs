import { circle, clip, down, emoji, glint, icon, path, pill, rect, tile } from '../kit.mjs';
import { card, glow, jpeg, lifted, outline, within } from '../scenes/funGames.mjs';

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
      `<g transform="rotate(${i * 90})">${path('M0 0L-34 -34H34Z', paint)}${[60, 94, 128, 162].map((y, step) => circle(0, -y, 14, paint) + (step ? circle(-46, -y, 14, teams[(i + step + 1) % 4]) + circle(46, -y, 14, teams[(i + step + 2) % 4]) : circle(50, -50, 14, teams[(i + 2) % 4]))).join('')}</g>`,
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
