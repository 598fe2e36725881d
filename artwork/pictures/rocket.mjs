import { circle, disc, down, emoji, glint, icon, path, pill, rect, star } from '../kit.mjs';
import { glow, jpeg, stars, within } from '../scenes/funGames.mjs';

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
