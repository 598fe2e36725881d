import { blur, circle, emoji, glint, icon, path, shadow } from '../kit.mjs';

const cloud = (x, y, k) =>
  `<g transform="translate(${x} ${y}) scale(${k})">${path('M14 34a14 14 0 0 1 2-28a20 20 0 0 1 38 4a12 12 0 0 1 0 24Z', ['#FFFFFF', '#E9E4FF'])}</g>`;

/** A thing that floats between clouds on a pale violet disc. */
const scene = (thing) =>
  circle(160, 126, 108, ['#F1EDFF', '#E2DBFF']) +
  blur('<ellipse cx="160" cy="228" rx="84" ry="9" fill="#8F86FF" opacity="0.3"/>', 5) +
  shadow(cloud(18, 150, 1.1) + cloud(232, 62, 0.9), { opacity: 0.15 }) +
  shadow(thing, { dy: 6, by: 6, opacity: 0.25 }) +
  glint(62, 58, 11, '#B79CFF') +
  glint(268, 176, 9, '#FFC94D') +
  glint(88, 30, 6, '#FF9BE0');

export default [
  ['list/clouds', 320, 260, 'Behind the glyph of an empty list', () => scene('')],
  [
    'list/empty',
    320,
    260,
    'A list with nothing in it; the shape of the glyph `empty`',
    () => scene(icon('mailbox', 160, 130, 125, 'violet', 'duotone')),
  ],
  [
    'list/failed',
    320,
    260,
    'A list or page that did not load',
    () => scene(emoji('satellite-antenna', 160, 130, 144)),
  ],
];
