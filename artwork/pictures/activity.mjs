import {
  circle,
  clip,
  dice,
  disc,
  down,
  emoji,
  glint,
  glow,
  icon,
  mirrored,
  path,
  rect,
  star,
  tile,
} from '../kit.mjs';

const ring = (c, r, colour, width, more = '') =>
  circle(c, c, r, 'none', `stroke="${colour}" stroke-width="${width}" ${more}`);

/** The screen writes the word on its band. */
const stamp = (colour) => () =>
  ring(68, 58, colour, 4) +
  ring(68, 50, colour, 2, 'stroke-dasharray="4 5"') +
  [-20, 0, 20]
    .map((x) => star(68 + x, x ? 37 : 32, x ? 5 : 7, colour) + star(68 + x, x ? 99 : 104, x ? 5 : 7, colour))
    .join('') +
  rect(4, 49, 128, 38, 8, colour);

const knob = (sign, paint) => () =>
  circle(20, 20, 20, '#fff') + circle(20, 20, 17.5, paint) + icon(sign, 20, 20, 22, '#fff', 'bold');
const sign =
  (name, size, paint, weight = 'bold') =>
  () =>
    icon(name, size / 2, size / 2, size, paint, weight);

export const activity = [
  ...[
    ['timeout', '#DAD8E8', 'over'],
    ['pending', '#FFD66B', 'under review'],
    ['pass', '#8CF0CC', 'passed'],
    ['reject', '#FFB0BC', 'rejected'],
    ['waiting_online', '#A5DCFF', 'waiting to go online'],
  ].map(([name, colour, meaning]) => [
    `activity/${name}`,
    136,
    136,
    `Stamp on an activity: ${meaning}`,
    stamp(colour),
  ]),
  ['activity/move', 40, 40, "Poster: move a text's box", knob('arrows-out-cardinal', 'violet')],
  ['activity/delete', 40, 40, 'Poster: take a box or the own picture away', knob('x', 'red')],
  ['activity/add', 40, 40, 'Poster: another box', knob('plus', 'mint')],
  [
    'activity/scale',
    40,
    40,
    'Poster: resize a box',
    () => `<g transform="rotate(90 20 20)">${knob('arrows-out-simple', 'violet')()}</g>`,
  ],
  ['activity/chosen', 40, 40, 'Poster: the chosen background', knob('check', 'violet')],
  ['activity/template', 30, 30, 'Poster: choose a background', sign('images', 30, 'violet')],
  ['activity/preview', 30, 30, 'Poster: preview', sign('eye', 30, 'violet')],
  ['activity/edit', 30, 30, 'Poster: edit', sign('pencil-simple', 30, 'violet')],
];

function evening() {
  const roll = dice(31);
  const floating = Array.from({ length: 44 }, (_, i) => {
    const [x, y] = [roll() * 750, 110 + roll() * 1500];
    const drawn = i % 3 ? glint(x, y, 4 + roll() * 8) : icon('heart', x, y, 24 + roll() * 44);
    return `<g opacity="${i % 3 ? 0.55 : 0.14}">${drawn}</g>`;
  });
  return (
    rect(0, 0, 750, 1624, 0, ['#7566F2', '#9C7DF7', '#DD92E4'], '', down) +
    glow(700, 220, 420, '#FF9BE0', 0.45) +
    glow(40, 1350, 520, '#FFC9B0', 0.45) +
    floating.join('')
  );
}

const wing = () =>
  path(
    'M44 122C20 120 8 108 12 98C2 90 0 78 6 70C-1 60 0 48 4 40C14 58 34 60 50 68Z',
    ['#E4DCFF', '#B79CFF'],
    '',
    down,
  ) +
  '<path d="M6 70Q18 82 36 84M12 98Q22 103 36 102" fill="none" stroke="#fff" stroke-width="2.5" stroke-linecap="round"/>';

const verdict = (name, ground, paint, weight) => () =>
  circle(42, 42, 42, ground) + icon(name, 42, 43, 44, paint, weight);

const entry = (paint, picture) => () =>
  tile(0, 0, 320, 160, 28, paint) +
  clip(circle(280, 130, 92, '#fff', 'opacity="0.18"'), 0, 0, 320, 160, 28) +
  emoji(picture, 254, 82, 104, 8) +
  glint(196, 30, 9);

const waves = [8, 16, 26, 14, 22, 28, 12, 20, 26, 14, 8];

export const discovery = [
  ['recommend/background', 750, 1624, 'Discovery: the evening sky', evening, { jpeg: 88 }],
  [
    'recommend/wings',
    190,
    190,
    'Discovery: wings around an avatar of 120',
    () =>
      `${mirrored(wing(), 190)}${circle(95, 95, 66, 'party')}${circle(95, 95, 62, '#fff')}${icon('heart', 95, 18, 26, 'rose')}${glint(150, 28, 7, '#FFC94D')}${glint(38, 158, 6, '#B79CFF')}`,
  ],
  [
    'recommend/no_recommend',
    510,
    510,
    'Discovery: nobody more for today',
    () =>
      circle(255, 255, 214, ['#F7F3FF', '#E2D9FF']) +
      emoji('crescent-moon', 366, 136, 120) +
      emoji('cloud', 130, 370, 190) +
      emoji('love-letter', 246, 256, 230, -10) +
      emoji('cloud', 372, 384, 170) +
      emoji('zzz', 130, 140, 76) +
      glint(262, 84, 14, '#FFC94D') +
      glint(440, 260, 11, '#B79CFF'),
  ],
  ['recommend/like', 84, 84, 'Discovery: like', verdict('heart', '#FFEAF2', 'rose')],
  ['recommend/like_on', 84, 84, 'Discovery: like, lit', verdict('heart', 'rose', '#fff')],
  ['recommend/dislike', 84, 84, 'Discovery: pass', verdict('x', '#F1F0F7', '#A6A7B3', 'bold')],
  ['recommend/dislike_on', 84, 84, 'Discovery: pass, lit', verdict('x', 'night', '#fff', 'bold')],
  ['recommend/liked', 40, 40, 'Discovery: withdraw a like', sign('heart', 40, 'red', 'fill')],
  ['recommend/report', 34, 34, 'Discovery: report', sign('warning-circle', 34, '#A6A7B3', 'regular')],
  ['recommend/edit', 40, 40, "Discovery: edit one's own card", sign('note-pencil', 40, '#fff')],
  ['recommend/like_list', 40, 40, 'Discovery: the liked people', sign('list-heart', 40, '#fff')],
  [
    'recommend/edit_badge',
    44,
    44,
    'Discovery: edit the photo wall',
    () => disc(22, 22, 22) + icon('pencil-simple', 22, 22, 24),
  ],
  [
    'recommend/sound_wave',
    101,
    28,
    'Discovery: a voice at rest',
    () => waves.map((h, i) => rect(1 + i * 9.4, 14 - h / 2, 5, h, 2.5, '#fff')).join(''),
  ],
  [
    'recommend/privacy_double',
    320,
    160,
    'Discovery: the room for two; white text at the left',
    entry(['#FF86B4', '#F2548E'], 'two-hearts'),
  ],
  [
    'recommend/anonymous',
    320,
    160,
    'Discovery: anonymous rooms; white text at the left',
    entry(['#7C8CFF', '#5A48DC'], 'performing-arts'),
  ],
];
