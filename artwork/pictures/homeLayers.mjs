import { circle, confetti, disc, down, emoji, glint, rect, shadow, tile } from '../kit.mjs';
import { framed, glow, lifted } from '../tileScenes.mjs';
import { wolf } from '../wolf.mjs';

export const taskButtons = [
  [
    'home/task/circular',
    200,
    210,
    'Newbie tasks: the base of the button',
    () =>
      glow(100, 110, 100, 0.55, '#B79CFF') +
      shadow(circle(100, 108, 68, '#fff') + disc(100, 108, 63, 'party')),
  ],
  [
    'home/task/fashiqiu_00001',
    227,
    176,
    'Newbie tasks: the ball at rest',
    () => lifted(emoji('crystal-ball', 127, 114, 96)) + glint(172, 66, 11, '#FFE28A') + glint(80, 84, 7),
  ],
  [
    'home/task/background',
    147,
    166,
    "Returning user's tasks: the ground of the button",
    () =>
      shadow(rect(8, 4, 131, 150, 26, '#FFD976') + tile(11, 7, 125, 144, 23, 'night'), { dy: 2, by: 2 }) +
      glow(73, 92, 56, 0.55, '#FFD976'),
  ],
  [
    'home/task/box0',
    110,
    80,
    "Returning user's tasks: the box at rest",
    () => emoji('wrapped-gift', 55, 40, 76) + glint(98, 16, 8, '#FFE28A') + glint(12, 50, 6),
  ],
];

const dotted = (d) =>
  `<path d="${d}" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-dasharray="1 8"/>`;

export const guide = [
  [
    'home/guide/guide_wolf',
    202,
    233,
    'Guide of the tabbed home: its mascot',
    () => lifted(wolf(101, 116, 196)),
  ],
  [
    'home/guide/line1',
    22,
    92,
    'Guide: from the button down to the bubble',
    () => circle(11, 11, 10, '#fff', 'opacity="0.35"') + circle(11, 11, 5, '#fff') + dotted('M11 26V92'),
  ],
  [
    'home/guide/line2',
    180,
    60,
    'Guide: from the button right to the tab',
    () =>
      dotted('M4 6Q60 54 156 48') +
      circle(168, 47, 10, '#fff', 'opacity="0.35"') +
      circle(168, 47, 5, '#fff'),
  ],
];

/** The lowest quarter is free for the word that the dialog writes. */
const choice = (paint, sign) => () =>
  framed(
    240,
    260,
    32,
    rect(0, 0, 240, 260, 0, paint, '', down) +
      [64, 96, 130].map((r) => circle(120, 104, r, '#fff', 'opacity="0.13"')).join('') +
      shadow(emoji(sign, 120, 102, 132)) +
      glint(198, 44, 12) +
      glint(40, 150, 8),
  );

export const gameDialogs = [
  [
    'fun_games/dialog/background',
    600,
    500,
    'Ground of the dialogs that start a game',
    () =>
      framed(
        600,
        500,
        44,
        rect(0, 0, 600, 500, 0, ['#6D7BFF', '#9A6BF5'], '', down) +
          glow(300, 0, 300, 0.4) +
          confetti(20, 14, 130, 80, 7) +
          confetti(450, 14, 130, 80, 7, 3) +
          rect(20, 130, 560, 350, 32, ['#FFFFFF', '#EFEBFF'], '', down),
      ),
  ],
  [
    'fun_games/dialog/training',
    240,
    260,
    'Start of a game: the training ground',
    choice(['#62DDB8', '#1FAE9C'], 'bullseye'),
  ],
  [
    'fun_games/dialog/quick_start',
    240,
    260,
    'Start of a game: quick start',
    choice(['#FFC266', '#FF7F4D'], 'rocket'),
  ],
  [
    'fun_games/dialog/elf_start',
    240,
    260,
    'Block elf: start',
    choice(['#7FC8FF', '#4D7FF5'], 'puzzle-piece'),
  ],
  ['fun_games/dialog/elf_rank', 240, 260, 'Block elf: ranking', choice(['#FF9FC4', '#F5609B'], 'trophy')],
];

export const livePets = [
  ...Object.entries({ cat: 'cat', dog: 'dog', tree: 'potted-plant', bowl: 'steaming-bowl' }).map(
    ([kind, sign]) => [
      `pet/live/${kind}`,
      200,
      200,
      `A pet without a picture, where the host draws none: ${kind}`,
      () => emoji(sign, 100, 102, 190),
    ],
  ),
  [
    'pet/live/cloud',
    200,
    72,
    'What a pet sits on, where the host draws none',
    () =>
      shadow(
        [
          [40, 38, 20],
          [72, 42, 22],
          [104, 43, 22],
          [134, 41, 22],
          [162, 37, 19],
          [100, 28, 24],
          [66, 28, 18],
          [136, 28, 18],
        ]
          .map(([x, y, r]) => circle(x, y, r, '#fff'))
          .join(''),
        { dy: 2, by: 3, opacity: 0.35 },
      ),
  ],
];
