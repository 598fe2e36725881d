import {
  blur,
  circle,
  confetti,
  disc,
  down,
  emoji,
  glint,
  icon,
  linear,
  path,
  radial,
  rect,
  shadow,
} from '../kit.mjs';

const PAGE = '#F6F5FB';

const glints = (places, paint = '#fff') => places.map(([x, y, r]) => glint(x, y, r, paint)).join('');

function backdrop(top, [left, right], sign) {
  const fade = linear(
    [
      [0.45, PAGE, 0],
      [1, PAGE, 1],
    ],
    down,
  );
  return (
    rect(0, 0, 750, 640, 0, [top, PAGE], '', down) +
    blur(circle(40, 120, 200, left, 'opacity="0.6"') + circle(720, 200, 220, right, 'opacity="0.55"'), 50) +
    [
      [110, 330, 96],
      [640, 270, 130],
      [200, 50, 54],
    ]
      .map(([x, y, size]) => icon(sign, x, y, size, '#FFFFFF66'))
      .join('') +
    glints([
      [560, 60, 14],
      [60, 220, 12],
      [690, 420, 16],
      [170, 430, 9],
      [520, 170, 8],
    ]) +
    `${fade.defs}<rect width="750" height="640" fill="${fade.fill}"/>`
  );
}

/** Stands above the band that captions it. */
const state = (paint, sign) => () =>
  rect(0, 0, 200, 200, 0, paint) +
  circle(100, 80, 66, '#fff', 'opacity="0.5"') +
  shadow(emoji(sign, 100, 80, 96)) +
  glints([
    [168, 34, 10],
    [28, 118, 7],
  ]);

function emptyFigure() {
  const paint = ['#FFFFFF', '#CFC6FF'];
  const limb = (x, y, w, h, turn = 0) =>
    rect(x, y, w, h, w / 2, paint, `transform="rotate(${turn} ${x + w / 2} ${y})"`);
  return (
    shadow(
      limb(74, 450, 58, 284) +
        limb(138, 450, 58, 284) +
        limb(46, 284, 42, 220, 8) +
        limb(182, 284, 42, 220, -8) +
        rect(68, 262, 134, 250, 56, paint) +
        circle(135, 160, 98, paint),
      { by: 6, opacity: 0.22 },
    ) +
    icon('question-mark', 135, 160, 104, 'violet', 'bold') +
    icon('heart', 135, 350, 56, 'rose') +
    glints(
      [
        [236, 60, 22],
        [26, 240, 14],
        [240, 600, 14],
      ],
      '#FFD66B',
    )
  );
}

function stage() {
  const light = radial([
    [0, '#fff', 1],
    [0.6, '#fff', 0.75],
    [1, '#fff', 0],
  ]);
  return (
    `${light.defs}<ellipse cx="210" cy="125" rx="205" ry="124" fill="${light.fill}"/>` +
    blur('<ellipse cx="210" cy="228" rx="110" ry="9" fill="#8F86FF" opacity="0.35"/>', 4) +
    glints(
      [
        [52, 80, 12],
        [372, 150, 10],
      ],
      '#B79CFF',
    ) +
    glints(
      [
        [352, 56, 8],
        [74, 180, 7],
      ],
      '#FFC94D',
    )
  );
}

export const avatars = [
  [
    'avatar/header',
    750,
    640,
    'AI avatars and the palette: behind the top of the page',
    () => backdrop('#DDD6FF', ['#B9ADFF', '#FFC4F0'], 'sparkle'),
    { jpeg: 88 },
  ],
  [
    'avatar/header_cp',
    750,
    640,
    'Couple photos: behind the top of the page',
    () => backdrop('#FFDCEB', ['#FFB3D1', '#D5C6FF'], 'heart'),
    { jpeg: 88 },
  ],
  [
    'avatar/add_picture',
    160,
    160,
    'AI pictures: no photo yet',
    () =>
      shadow(emoji('framed-picture', 76, 78, 116, -6)) +
      circle(122, 120, 26, '#fff') +
      disc(122, 120, 22) +
      icon('plus', 122, 120, 28, '#fff', 'bold') +
      glint(142, 24, 11, '#FFC94D'),
  ],
  [
    'avatar/free_use',
    64,
    64,
    'AI pictures: between the price and the free use',
    () =>
      emoji('crown', 32, 20, 40) +
      path(
        'M10 46H42V39L56 50L42 61V54H10Z',
        'warm',
        'stroke="#FFB36B" stroke-width="2" stroke-linejoin="round"',
      ),
  ],
  [
    'avatar/heart',
    220,
    130,
    'Couple photos: between the two partners',
    () =>
      '<path d="M4 70H36L46 50L58 88L66 70H154L162 52L174 88L184 70H216" fill="none" stroke="#FFA3C0" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>' +
      shadow(emoji('sparkling-heart', 110, 62, 112), { tint: '#FF6D9E' }),
  ],
  [
    'avatar/no_partner',
    160,
    160,
    'Couple photos: in the place of a partner',
    () =>
      rect(0, 0, 160, 160, 0, ['#FFEAF3', '#FFCFE2']) +
      circle(80, 66, 32, '#fff') +
      circle(80, 164, 58, '#fff') +
      icon('question-mark', 80, 66, 38, 'rose', 'bold'),
  ],
  [
    'avatar/failed',
    200,
    200,
    'AI avatars: an order that failed',
    state(['#F1EEFF', '#D3CCF7'], 'crying-face'),
  ],
  [
    'avatar/failed_cp',
    200,
    200,
    'Couple photos: an order that failed',
    state(['#FFEFF5', '#F5CFE0'], 'broken-heart'),
  ],
  [
    'avatar/waiting',
    200,
    200,
    'Couple photos: waits for the partner',
    state(['#FFF4E4', '#FFD3DF'], 'hourglass-not-done'),
  ],
  [
    'avatar/error_mark',
    28,
    28,
    'Order that failed: its reason can be read',
    () => icon('warning-circle', 14, 14, 30, '#FF7158'),
  ],
  [
    'avatar/tick',
    48,
    48,
    'A chosen picture or text colour',
    () => circle(24, 24, 24, '#fff') + disc(24, 24, 20.5) + icon('check', 24, 24, 27, '#fff', 'bold'),
  ],
  [
    'avatar/delete',
    44,
    44,
    'AI pictures: open the deletion',
    () => icon('trash', 22, 22, 42, '#26243A', 'regular'),
  ],
  ['avatar/palette_card', 40, 40, 'Palette cards', () => emoji('artist-palette', 20, 20, 40)],
  [
    'avatar/palette_help',
    28,
    28,
    'Palette: open the instructions',
    () => icon('question', 14, 14, 30, '#8F86FF', 'bold'),
  ],
  [
    'avatar/palette_add',
    126,
    126,
    'Palette: a slot without a colour',
    () =>
      circle(
        63,
        63,
        50,
        '#FAF9FF',
        'stroke="#C9C2F7" stroke-width="3" stroke-dasharray="8 7.700" stroke-linecap="round"',
      ) + icon('plus', 63, 63, 44, 'violet', 'bold'),
  ],
  ['avatar/palette_stage', 420, 250, 'Palette: behind the preview; stretched for wide decorations', stage],
  ['avatar/palette_tab', 260, 72, 'Palette: a tab; dark text', () => rect(1, 1, 258, 70, 35, PAGE)],
  [
    'avatar/palette_tab_selected',
    260,
    72,
    'Palette: the selected tab; violet text',
    () => rect(2, 2, 256, 68, 34, 'mist', 'stroke="#9C78FF" stroke-width="3"') + glint(228, 24, 8, '#9C78FF'),
  ],
  [
    'avatar/palette_dialog',
    640,
    200,
    'Palette: head of its dialogs',
    () =>
      rect(0, 0, 640, 200, 0, ['#E2DBFF', '#FFFFFF'], '', down) +
      confetti(40, 16, 560, 130, 22, 5, 0.8) +
      shadow(emoji('artist-palette', 312, 106, 140, -8)) +
      emoji('paintbrush', 392, 112, 84),
  ],
  ['avatar/noru_empty', 270, 750, 'Companion app: the user has no avatar yet', emptyFigure],
  [
    'avatar/noru_shadow',
    480,
    100,
    'Companion app: under the avatar',
    () =>
      '<ellipse cx="240" cy="50" rx="236" ry="46" fill="#fff" opacity="0.6"/>' +
      blur('<ellipse cx="240" cy="50" rx="130" ry="22" fill="#6F5BF2" opacity="0.35"/>', 6),
  ],
  [
    'avatar/noru_new',
    26,
    26,
    'Companion app: a new dress item',
    () => circle(13, 13, 13, '#fff') + disc(13, 13, 11, 'red') + glint(13, 13, 8),
  ],
];
