import { circle, confetti, down, emoji, icon, rect } from '../kit.mjs';
import { glow, lifted, outline, within } from '../scenes/funGames.mjs';

const roundButton = (sign) => () =>
  circle(32, 32, 30, '#1B1460', 'opacity="0.35"') +
  outline(2, 2, 60, 60, 30, '#fff', 'opacity="0.7"') +
  icon(sign, 32, 32, 36, '#fff', 'bold');

export const common = within('', [
  ['back', 64, 64, 'Games: back, on a picture', roundButton('caret-left')],
  ['help', 64, 64, 'Games: rules and help, on a picture', roundButton('question-mark')],
  ['filter', 28, 28, 'Fun games: the filter of the rooms', () => icon('funnel', 14, 14, 28, 'violet')],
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
