import { circle, clip, dice, emoji, glint, icon, linear, path, pill, radial, rect, shadow } from '../kit.mjs';

const down = { x1: 0, y1: 0, x2: 0, y2: 1 };
const gold = ['#FFF0C2', '#E2B25C'];
const indigo = ['#5D53BE', '#2E2878'];
const paper = ['#FAF9FF', '#DFE0F7'];
const stroke = (d, colour, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" ${more}/>`;

const rimmed = (w, h, r, paint, rim = 3) =>
  rect(0, 0, w, h, r, gold, '', down) + rect(rim, rim, w - 2 * rim, h - 2 * rim, r - rim, paint, '', down);

function glow(cx, cy, r, colour, opacity) {
  const light = radial([
    [0, colour, opacity],
    [1, colour, 0],
  ]);
  return `${light.defs}<circle cx="${cx}" cy="${cy}" r="${r}" fill="${light.fill}"/>`;
}

function faded(d, stops, direction = down) {
  const fade = linear(stops, direction);
  return `${fade.defs}<path d="${d}" fill="${fade.fill}"/>`;
}

/** A karst peak whose foot is lost in mist. */
const peak = (x, top, w, h, colour) =>
  faded(
    `M${x - w} ${top + h}C${x - w * 0.55} ${top + h * 0.7} ${x - w * 0.62} ${top + h * 0.3} ${x - w * 0.32} ${top + h * 0.22}C${x - w * 0.25} ${top - h * 0.05} ${x + w * 0.18} ${top - h * 0.08} ${x + w * 0.3} ${top + h * 0.18}C${x + w * 0.45} ${top + h * 0.45} ${x + w * 0.7} ${top + h * 0.4} ${x + w} ${top + h}Z`,
    [
      [0, colour, 1],
      [0.55, colour, 0.7],
      [1, colour, 0],
    ],
  );

const cloud = (x, y, k, opacity = 0.85) =>
  `<g transform="translate(${x} ${y}) scale(${k})" opacity="${opacity}" fill="#fff"><rect x="-95" y="0" width="190" height="30" rx="15"/><circle cx="-42" cy="2" r="26"/><circle cx="2" cy="-8" r="36"/><circle cx="46" cy="4" r="23"/>${stroke('M-14 4a17 17 0 1 1 22 6a9 9 0 0 1 -4 -15', '#CFC8F5', 3)}</g>`;

const pagoda = (x, y, k) =>
  `<g transform="translate(${x} ${y}) scale(${k})">${[0, 1, 2]
    .map((i) => {
      const w = 44 - i * 9;
      const top = -26 - i * 30;
      return `${rect(-w * 0.55, top, w * 1.1, 28, 0, '#3A3488')}${rect(-5, top + 8, 10, 13, 4, '#FFDF9A')}${path(`M${-w - 8} ${top - 6}Q${-w * 0.5} ${top} 0 ${top - 20}Q${w * 0.5} ${top} ${w + 8} ${top - 6}Q${w} ${top + 5} ${w * 0.6} ${top + 4}H${-w * 0.6}Q${-w} ${top + 5} ${-w - 8} ${top - 6}Z`, '#27226A')}`;
    })
    .join('')}</g>`;

function mountains() {
  const roll = dice(12);
  return (
    rect(0, 0, 750, 1624, 0, ['#2C2678', '#5A55B8', '#A9A2E6', '#EBD9F2', '#DCE6F5'], '', down) +
    Array.from({ length: 60 }, () =>
      circle(roll() * 750, roll() * 620, 0.8 + roll() * 1.5, '#fff', `opacity="${0.3 + roll() * 0.5}"`),
    ).join('') +
    glow(400, 640, 420, '#FFF1D0', 0.55) +
    peak(250, 640, 170, 380, '#8C86D8') +
    peak(520, 600, 190, 420, '#8C86D8') +
    peak(700, 520, 170, 520, '#6660BE') +
    peak(70, 700, 190, 480, '#5A54B2') +
    pagoda(66, 716, 0.9) +
    cloud(600, 470, 0.7, 0.4) +
    cloud(120, 930, 0.9, 0.6) +
    peak(660, 930, 220, 430, '#7A7CC8') +
    peak(20, 1010, 210, 380, '#7A7CC8') +
    [
      [120, 1290],
      [420, 1280],
      [700, 1330],
    ]
      .map(([x, y]) => glow(x, y, 280, '#fff', 0.6))
      .join('')
  );
}

/** A small immortal who meditates on a cloud, a sword behind. */
function figure({ robe, trim, long }) {
  const hair = ['#4A4078', '#241E4A'];
  const skin = ['#FFEBDC', '#FFD5BD'];
  return (
    glow(236, 250, 236, '#FFF6DA', 0.9) +
    circle(236, 215, 168, 'none', 'stroke="#FFE9B0" stroke-width="4"') +
    circle(
      236,
      215,
      184,
      'none',
      'stroke="#fff" stroke-width="3" stroke-dasharray="2 14" stroke-linecap="round"',
    ) +
    (long
      ? stroke(
          'M70 400C10 300 130 300 96 220C70 130 170 60 236 66C302 60 402 130 376 220C342 300 462 300 402 400',
          '#FFC2E0',
          13,
          'opacity="0.85"',
        ) + path('M146 190C120 280 132 330 118 372H354C340 330 352 280 326 190Z', hair, '', down)
      : `<g transform="rotate(32 236 300)">${rect(227, 130, 18, 290, 6, ['#fff', '#BFD4F2'])}${rect(229, 62, 14, 62, 6, indigo)}${rect(206, 118, 60, 14, 7, gold)}${circle(236, 60, 11, gold)}</g>`) +
    path('M108 432C104 388 170 378 236 378S368 388 364 432C330 462 142 462 108 432Z', robe, '', down) +
    path(
      'M196 272H276C312 290 338 350 348 402C310 424 270 408 236 392C202 408 162 424 124 402C134 350 160 290 196 272Z',
      robe,
      `stroke="${trim}" stroke-width="3"`,
      down,
    ) +
    path('M208 272L236 318L264 272Z', '#fff') +
    stroke('M204 276L244 338M268 276L236 324', trim, 10) +
    rect(194, 342, 84, 18, 8, trim) +
    stroke('M184 330Q176 372 214 388M288 330Q296 372 258 388', trim, 4) +
    `<ellipse cx="236" cy="390" rx="28" ry="13" fill="#FFDFC9"/>` +
    glow(236, 366, 46, '#FFF3B0', 1) +
    circle(236, 366, 14, ['#fff', '#FFD66B']) +
    (long
      ? circle(170, 118, 34, hair) + circle(302, 118, 34, hair)
      : circle(236, 92, 31, hair) +
        rect(210, 100, 52, 18, 8, gold) +
        stroke('M188 100L286 90', '#FFE9B0', 6)) +
    circle(236, 196, 90, hair) +
    path('M160 200C160 150 312 150 312 200C314 256 278 282 236 282S158 256 160 200Z', skin, '', down) +
    path(
      'M150 226C136 120 210 112 236 124C262 112 336 120 322 226C300 206 258 196 236 150C214 196 172 206 150 226Z',
      hair,
      '',
      down,
    ) +
    stroke('M188 226Q201 238 215 226M257 226Q271 238 284 226', '#3A2F5C', 5) +
    stroke('M227 254Q236 262 245 254', '#D9707A', 4) +
    circle(186, 248, 11, '#FF9FAE', 'opacity="0.5"') +
    circle(286, 248, 11, '#FF9FAE', 'opacity="0.5"') +
    glint(236, 192, 10, '#F2607E') +
    (long ? emoji('cherry-blossom', 306, 142, 48) + emoji('cherry-blossom', 166, 142, 34) : '') +
    shadow(cloud(140, 456, 1, 1) + cloud(332, 456, 1, 1) + cloud(236, 474, 1.1, 1), { opacity: 0.25 }) +
    glint(62, 130, 14) +
    glint(418, 250, 12) +
    glint(392, 84, 9)
  );
}

const medal = (sign, paint) => () =>
  shadow(circle(68, 66, 58, gold) + circle(68, 66, 53, paint), {
    dy: 3,
    by: 3,
    tint: '#221C5C',
    opacity: 0.45,
  }) +
  glow(68, 54, 48, '#fff', 0.45) +
  (sign ? emoji(sign, 68, 56, 70) : pagoda(68, 98, 0.76));
const fire = ['#FF9A7A', '#C2386A'];
const jade = ['#7FDCCB', '#2F7FA8'];
const medals = [
  ['clan', null, ['#FFE9B8', '#B79CFF'], "the sect's hall"],
  ['rank', 'trophy', indigo, 'the ranking'],
  ['room', 'yin-yang', indigo, 'a game room'],
  ['video', 'clapper-board', jade, "the era's clip"],
  ['rules', 'scroll', jade, 'rules of the world battle'],
  ['reward', 'wrapped-gift', jade, 'rewards'],
  ['watch', 'eyes', jade, 'watch'],
  ['apply', 'writing-hand', fire, 'sign up'],
  ['power', 'flexed-biceps', fire, 'ranking of combat power'],
  ['declare', 'triangular-flag', fire, 'declare war'],
  ['rally', 'long-drum', fire, 'rally'],
  ['battle', 'crossed-swords', fire, 'battle'],
];

/** A light card with a dark head of that height. */
const card = (w, h, head) =>
  rimmed(w, h, 28, paper) +
  clip(
    peak(w * 0.12, h - 130, 120, 170, '#CFCFF0') +
      peak(w * 0.86, h - 170, 140, 210, '#CFCFF0') +
      (head
        ? rect(0, 0, w, head, 0, indigo, '', down) +
          cloud(w - 110, head - 22, 0.9, 0.14) +
          cloud(60, head - 12, 0.6, 0.1) +
          rect(0, head, w, 3, 0, gold)
        : ''),
    3,
    3,
    w - 6,
    h - 6,
    25,
  );

const across = { x1: 0, y1: 0, x2: 1, y2: 0 };
const band = (w, h, colour, opacity) =>
  faded(
    `M0 0H${w}V${h}H0Z`,
    [
      [0, colour, 0],
      [0.2, colour, opacity],
      [0.8, colour, opacity],
      [1, colour, 0],
    ],
    across,
  );
const plaque = (w, h) => {
  const shape = (i) =>
    `M${i} ${h / 2}L${h * 0.4 + i / 2} ${i}H${w - h * 0.4 - i / 2}L${w - i} ${h / 2}L${w - h * 0.4 - i / 2} ${h - i}H${h * 0.4 + i / 2}Z`;
  return (
    path(shape(0), gold, '', down) +
    path(shape(3), indigo, '', down) +
    glint(h * 0.42, h / 2, h * 0.14, gold) +
    glint(w - h * 0.42, h / 2, h * 0.14, gold)
  );
};
const tile = (w, h, paint = '#fff', line = '#D3CFF2') =>
  rect(1, 1, w - 2, h - 2, 16, paint, `stroke="${line}" stroke-width="2"`, down);
const round = (size, sign) =>
  circle(size / 2, size / 2, size / 2, gold) +
  circle(size / 2, size / 2, size * 0.46, indigo) +
  icon(sign, size / 2, size / 2, size * 0.52, '#FFEDB8', 'bold');

/** name, width, height, meaning, drawing of that size */
const plates = [
  [
    'title_bg',
    380,
    92,
    'plate of the title',
    (w) =>
      `${stroke(`M90 0V16M${w - 90} 0V16`, '#E2B25C', 4)}<g transform="translate(0 12)">${plaque(w, 68)}</g>`,
  ],
  ['back', 60, 60, 'back', (w) => round(w, 'caret-left')],
  ['message', 60, 60, "the game's messages", (w) => round(w, 'envelope-simple')],
  ['close', 49, 49, 'close a card', (w) => round(w, 'x')],
  ['guide_close', 100, 100, 'close the guide', () => `<g transform="translate(20 20)">${round(60, 'x')}</g>`],
  ['edit', 44, 44, 'edit the notice', (w) => round(w, 'pencil-simple')],
  ['refresh', 28, 28, 'other fellows', () => icon('arrows-clockwise', 14, 14, 28, '#FFE39A', 'bold')],
  ['magnifier', 26, 26, 'rules of the reward', () => icon('magnifying-glass', 13, 13, 26, '#FFE39A', 'bold')],
  [
    'avatar_frame',
    108,
    108,
    'ring behind an avatar',
    () => circle(54, 54, 54, gold) + circle(54, 54, 49, indigo),
  ],
  ['caption_bg', 116, 32, 'under the caption of a sign', (w, h) => rimmed(w, h, 16, indigo, 1.5)],
  ['xiuwei_bg', 150, 34, 'badge of a realm', (w, h) => rimmed(w, h, 17, ['#332B80', '#1D1852'], 1.5)],
  ['name_bg', 380, 88, "plate of the user's name", (w, h) => rimmed(w, h, 44, indigo)],
  ['zongmen_bg', 340, 46, 'band of the sect, and of the fellows', (w, h) => band(w, h, '#2A2470', 0.88)],
  [
    'battle_bg',
    320,
    140,
    'the sect in the world battle',
    (w, h) => `<g opacity="0.92">${rimmed(w, h, 24, indigo, 2)}</g>`,
  ],
  [
    'tips_bg',
    460,
    118,
    'hint beside the sign-up',
    () =>
      path(
        'M26 4H410Q432 4 432 26V44L456 59L432 74V92Q432 114 410 114H26Q4 114 4 92V26Q4 4 26 4Z',
        ['#FFFDF4', '#FFF0CC'],
        'stroke="#E2B25C" stroke-width="3"',
        down,
      ),
  ],
  [
    'notice_bg',
    314,
    233,
    "scroll of the sect's notice",
    () =>
      rect(20, 22, 274, 189, 4, ['#FFF9E6', '#F3DDAE'], 'stroke="#D9A95A" stroke-width="3"', down) +
      [8, 290]
        .map((x) => rect(x + 3, 4, 10, 225, 5, gold) + rect(x, 16, 16, 201, 6, ['#B8683A', '#7A3E22']))
        .join(''),
  ],
  [
    'news_shade',
    750,
    397,
    'mist under the news',
    (w, h) =>
      faded(`M0 0H${w}V${h}H0Z`, [
        [0, '#EEF1FB', 0],
        [0.16, '#EEF1FB', 0.08],
        [0.32, '#EEF1FB', 0.9],
        [1, '#D6E0F0', 1],
      ]),
  ],
  [
    'news_arrow',
    60,
    36,
    'expand the news; turned, collapse them',
    () => stroke('M14 19L30 7L46 19M14 30L30 18L46 30', '#5D53BE', 4),
  ],
  [
    'news_label',
    120,
    24,
    'beside the title of the news',
    () =>
      faded(
        'M0 11H96V14H0Z',
        [
          [0, '#453C9A', 0],
          [1, '#453C9A', 1],
        ],
        across,
      ) + glint(107, 12, 12, '#453C9A'),
  ],
  ['enter_bg', 150, 55, 'button of a news item', (w, h) => pill(0, 2, w, h - 4, ['#8F86FF', '#5D53BE'])],
  ['room_item_bg', 660, 74, 'row of a room', tile],
  [
    'room_self_bg',
    660,
    74,
    "row of the user's own room",
    (w, h) => tile(w, h, ['#FFF8E0', '#FFE7AE'], '#E2B25C'),
  ],
  ['heat', 28, 28, 'heat of a room', () => emoji('fire', 14, 14, 28)],
  ['zhanli', 26, 26, 'combat power', () => emoji('crossed-swords', 13, 13, 26)],
  ['paiming', 26, 26, 'place in the ranking', () => emoji('trophy', 13, 13, 26)],
  ...[
    ['held', '#00fbe8'],
    ['defended', '#FF8A45'],
    ['attacked', '#fff159'],
  ].map(([what, colour], i) => [
    `city_${i + 1}`,
    38,
    38,
    `cities ${what}`,
    () => icon('castle-turret', 19, 19, 36, colour),
  ]),
  ['chengjiu_bg', 700, 609, 'card of achievements', (w, h) => card(w, h, 136)],
  ['xianyou_bg', 516, 396, 'card of a fellow', (w, h) => card(w, h, 134)],
  [
    'gongfa_bg',
    516,
    709,
    'card of a technique',
    (w, h) => card(w, h, 218) + glow(258, 142, 76, '#FFE9B0', 0.6),
  ],
  ['faqi_bg', 516, 625, 'card of an artifact, and of the rules', (w, h) => card(w, h, 0)],
  ['city_bg', 416, 196, 'card of the cities', (w, h) => rimmed(w, h, 24, ['#3A3288', '#1D1852'])],
  ['chenjiu_item_bg', 200, 128, 'tile of an achievement', tile],
  ['xianyou_zhanli_bg', 220, 92, "box of a fellow's figure", tile],
  ['xianyou_zongmen_bg', 454, 48, "bar of a fellow's sect", tile],
  ['jon_room_bg', 210, 60, 'golden button', (w, h) => pill(0, 0, w, h, 'gold')],
  ['add_friend_bg', 210, 60, 'jade button', (w, h) => pill(0, 0, w, h, 'mint')],
  ['gongfa_shuxing', 450, 52, "bar of a technique's effect", (w, h) => band(w, h, '#FFE3A0', 0.9)],
  [
    'gongfa_line',
    440,
    14,
    'divider',
    (w) => `<g transform="translate(0 6)">${band(w, 2, '#8C86D8', 1)}</g>${glint(w / 2, 7, 7, '#5D53BE')}`,
  ],
  ['gongfa_title', 240, 46, "heading of a technique's source", plaque],
  ['shuxing_bg', 450, 50, "heading of an artifact's values", (w, h) => band(w, h, '#5D53BE', 1)],
  ['rule_title', 340, 68, "title of the reward's rules", plaque],
];

export const xiuxian = [
  ['xiuxian/home_bg', 750, 1624, 'Cultivation: peaks above the clouds', mountains, { jpeg: 88 }],
  [
    'xiuxian/male',
    472,
    540,
    "Cultivation: a man's figure",
    () => figure({ robe: ['#FFFFFF', '#BCD2FA'], trim: '#5D6FD0' }),
  ],
  [
    'xiuxian/female',
    472,
    540,
    "Cultivation: a woman's figure",
    () => figure({ robe: ['#FFFFFF', '#FFC9E2'], trim: '#D9679F', long: true }),
  ],
  ...medals.map(([name, sign, paint, meaning]) => [
    `xiuxian/${name}`,
    136,
    136,
    `Cultivation: ${meaning}`,
    medal(sign, paint),
  ]),
  ...plates.map(([name, w, h, meaning, draw]) => [
    `xiuxian/${name}`,
    w,
    h,
    `Cultivation: ${meaning}`,
    () => draw(w, h),
  ]),
];
