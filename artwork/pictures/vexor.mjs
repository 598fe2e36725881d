/*
 * Describes the pictures of the Vexor game as rows of name, size, meaning and drawing, with a
 * sixth value for the background that is to be a JPEG. Names are bare here, and the folder is
 * passed once to `within`. Drawings are sums of SVG strings, painted from first to last.
 */
import { circle, disc, down, emoji, icon, path, pill, rect } from '../kit.mjs';
import { card, glow, jpeg, outline, stars, within } from '../scenes/funGames.mjs';

/**
 * Shared by the title, the hall card, the group sign and the join button, so a change recolours
 * all four.
 */
const blood = ['#F0424F', '#9E1230'];
const graves = () =>
  path('M0 1480Q190 1410 380 1470T750 1440V1624H0Z', '#07050D') +
  `<g opacity="0.35">${emoji('headstone', 130, 1420, 110, -6)}${emoji('derelict-house', 590, 1370, 220)}</g>`;

/**
 * The results of `card` stand directly in the drawing slot, while the other drawings are wrapped
 * in a function. Shapes with a stroke keep a margin for it: the dialog starts at 2 because half of
 * its 3 wide stroke lies outside the rectangle. The red stroke of the title tapers from 8 at the
 * left to a point at 372.
 */
export const vexor = within('vexor/', [
  [
    'background',
    750,
    1624,
    'Vexor: a haunted night',
    // The stars leave the page's titles free.
    () =>
      rect(0, 0, 750, 1624, 0, ['#3A1236', '#170F2B', '#120B20'], '', down) +
      glow(520, 110, 170, '#FF4D5E', 0.45) +
      circle(520, 110, 76, ['#FFD9B0', '#FF7A6B'], 'opacity="0.85"') +
      stars(750, 900, 40, 12) +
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
