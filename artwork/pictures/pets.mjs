import {
  blur,
  circle,
  color,
  confetti,
  disc,
  down,
  emoji,
  glint,
  icon,
  path,
  pill,
  radial,
  rect,
  shadow,
  star,
} from '../kit.mjs';

const faint = (opacity) => `opacity="${opacity}"`;
const paw = (x, y, size, turn, opacity, paint = '#fff') =>
  `<g ${faint(opacity)} transform="rotate(${turn} ${x} ${y})">${icon('paw-print', x, y, size, paint)}</g>`;
const cloud = (x, y, k, opacity) =>
  `<g ${faint(opacity)} transform="translate(${x} ${y}) scale(${k})">${rect(-60, 0, 130, 34, 17, '#fff')}${circle(-18, 2, 26, '#fff')}${circle(22, -4, 32, '#fff')}</g>`;

/** A treasure chest on a field of 96 by 96. */
function chest({ isOpen = false, wood = ['#B79CFF', '#6F5BF2'], metal = 'gold' }) {
  const lid = isOpen
    ? path('M16 48L22 14Q23 9 29 9H67Q73 9 74 14L80 48Z', wood) +
      path('M23 46L27 17H69L73 46Z', color.night, faint(0.55))
    : path('M11 50V40Q11 18 33 18H63Q85 18 85 40V50Z', wood) +
      rect(22, 19, 9, 31, 2, metal) +
      rect(65, 19, 9, 31, 2, metal) +
      rect(36, 23, 24, 5, 2.5, '#fff', faint(0.4));
  const body =
    rect(13, 48, 70, 36, 8, wood) +
    rect(22, 48, 9, 36, 1, metal) +
    rect(65, 48, 9, 36, 1, metal) +
    rect(9, 45, 78, 9, 4, metal) +
    rect(39, 43, 18, 22, 6, metal) +
    circle(48, 54, 3.5, color.night, faint(0.7));
  return shadow(lid + body, { dy: 2, by: 2 });
}

/** A small theatre: curtains, a cone of light and a round platform whose middle is at `floor`. */
function stage(w, h, floor) {
  const curtain = (flip) =>
    `<g transform="${flip ? `translate(${w} 0) scale(-1 1)` : ''}">${path(`M0 0H${w * 0.2}Q${w * 0.17} ${floor * 0.55} ${w * 0.05} ${floor * 0.72}Q${w * 0.09} ${floor * 0.9} ${w * 0.08} ${h}H0Z`, ['#7B6BFA', '#C57BFF'], faint(0.55), down)}${path(`M0 0H${w * 0.1}Q${w * 0.09} ${floor * 0.5} 0 ${floor * 0.72}Z`, color.deep, faint(0.3))}</g>`;
  const oval = (y, rx, paint) =>
    `<ellipse cx="${w / 2}" cy="${y}" rx="${rx}" ry="${rx * 0.16}" fill="${paint}"/>`;
  return (
    rect(0, 0, w, h, 0, ['#8F86FF', '#C9B5FF', '#FFD9F0'], '', down) +
    rect(0, floor - 44, w, h, 0, ['#F1E4FF', '#D9CCFF'], '', down) +
    blur(path(`M${w * 0.44} 0H${w * 0.56}L${w * 0.76} ${floor}H${w * 0.24}Z`, '#fff', faint(0.28)), 12) +
    oval(floor + 14, w * 0.27, '#B79CFF') +
    oval(floor, w * 0.27, '#FFF4FB') +
    curtain(false) +
    curtain(true) +
    star(w * 0.77, floor * 0.36, 13, 'gold') +
    glint(w * 0.25, floor * 0.42, 14) +
    glint(w * 0.82, floor * 0.56, 9) +
    glint(w * 0.29, floor * 0.27, 7)
  );
}

function rays(cx, cy, r) {
  const light = radial([
    [0, '#FFE9A8', 0.95],
    [1, '#FFE9A8', 0],
  ]);
  const beams = Array.from({ length: 12 }, (_, i) =>
    path(
      `M${cx} ${cy}l-34 ${-r}h68z`,
      ['#FFF6D0', '#FFF6D0'].map((c, end) => [end, c, end * 0.9]),
      `transform="rotate(${i * 30} ${cx} ${cy})"`,
      down,
    ),
  );
  return `${light.defs}<circle cx="${cx}" cy="${cy}" r="375" fill="${light.fill}"/>${beams.join('')}`;
}

const sign = (name, size, meaning, picture) => [
  `pet/${name}`,
  size,
  size,
  meaning,
  () => emoji(picture, size / 2, size / 2, size * 0.96),
];

export const pets = [
  sign('ranking', 48, 'Pet list: the ranking', 'trophy'),
  sign('gift', 30, 'Gifts that a pet got', 'wrapped-gift'),
  sign('popular', 30, 'Popularity of a pet', 'fire'),
  sign('meat', 96, 'Feeding: meat', 'meat-on-bone'),
  sign('log_grow', 30, 'Date in the growth diary', 'seedling'),
  sign('not_active', 64, 'A dress card that is not activated', 'locked'),
  ['pet/log_action', 30, 30, 'Date in the action list', () => icon('paw-print', 15, 15, 30, 'violet')],
  ['pet/edit', 44, 44, 'Pet detail: edit', () => icon('note-pencil', 22, 22, 44, '#fff', 'bold')],
  [
    'pet/close',
    56,
    56,
    'Closes a list dialog of the pets',
    () => circle(28, 28, 27, color.mist) + icon('x', 28, 28, 28, color.deep, 'bold'),
  ],
  [
    'pet/store',
    96,
    96,
    'Opens the pet store',
    () =>
      shadow(circle(48, 46, 42, '#fff'), { dy: 2, by: 2 }) +
      disc(48, 46, 38, 'rose') +
      icon('storefront', 48, 46, 48),
  ],
  [
    'pet/play_gift_icon',
    56,
    56,
    'A friend in a voice room, where gifts are played',
    () => disc(28, 28, 27, 'mist') + emoji('wrapped-gift', 28, 27, 36),
  ],
  [
    'pet/food',
    96,
    96,
    'Feeding: pet food',
    () =>
      [
        [26, 42],
        [70, 42],
        [37, 33],
        [59, 33],
        [48, 26],
        [40, 44],
        [56, 44],
        [48, 37],
      ]
        .map(([x, y]) => circle(x, y, 9.5, ['#F2BE78', '#C9833C']))
        .join('') +
      path('M16 46H80L90 76Q91 82 84 82H12Q5 82 6 76Z', 'violet') +
      rect(12, 42, 72, 10, 5, color.lilac) +
      icon('paw-print', 48, 67, 22),
  ],
  [
    'pet/double_exp',
    76,
    46,
    'A pet whose experience is doubled',
    () =>
      pill(1, 6, 74, 34, ['#FFB52E', '#FA742B']) +
      star(20, 23, 10) +
      '<path d="M36 19l9 10m0-10l-9 10M52 19q1-5 6-5t5 6q-1 3-11 11h12" fill="none" stroke="#fff" stroke-width="3.6" stroke-linecap="round" stroke-linejoin="round"/>',
  ],
  [
    'pet/new_chest',
    100,
    46,
    'Pet card: a level gift waits; white text in the upper 37',
    () => path('M16 34H34L17 45Z', '#FF9A3D') + rect(0, 0, 100, 37, 18, ['#FFB52E', '#FA742B']),
  ],
  [
    'pet/list_cell_bg',
    375,
    160,
    'Glow behind a pet card, stretched',
    () => blur(rect(14, 12, 347, 140, 14, color.violet, faint(0.2)), 4),
  ],
  [
    'pet/box_closed',
    96,
    96,
    'Level gifts: some can be claimed',
    () => chest({}) + glint(84, 16, 10, color.gold) + glint(10, 22, 6, color.gold),
  ],
  ['pet/box_open', 96, 96, 'Level gifts: claimed', () => chest({ isOpen: true })],
  [
    'pet/box_ahead',
    96,
    96,
    'Level gifts: none earned yet',
    () => chest({ wood: 'grey', metal: ['#F1EEFF', '#D6D5E3'] }),
  ],
  [
    'pet/no_pet',
    320,
    260,
    'No pets, cards or items',
    () =>
      circle(160, 128, 112, color.violet, faint(0.12)) +
      '<ellipse cx="160" cy="228" rx="104" ry="12" fill="#8F86FF" opacity=".2"/>' +
      path('M88 122L160 60L232 122V218Q232 226 224 226H96Q88 226 88 218Z', ['#FFE9C4', '#FFC58A']) +
      '<path d="M72 128L160 52L248 128" fill="none" stroke="#8F86FF" stroke-width="22" stroke-linecap="round" stroke-linejoin="round"/>' +
      path('M128 226V180a32 32 0 0 1 64 0V226Z', 'night') +
      icon('paw-print', 160, 116, 34, '#fff') +
      emoji('bone', 248, 216, 52, 20) +
      paw(52, 206, 28, -30, 0.6, color.lilac) +
      paw(30, 168, 22, -10, 0.4, color.lilac) +
      glint(268, 62, 13, color.gold),
  ],
  [
    'pet/no_dress',
    320,
    260,
    'An empty wardrobe',
    () =>
      circle(160, 128, 112, color.violet, faint(0.12)) +
      rect(100, 214, 14, 22, 5, color.deep) +
      rect(206, 214, 14, 22, 5, color.deep) +
      rect(88, 36, 144, 186, 16, 'violet') +
      rect(100, 50, 120, 158, 8, 'mist') +
      rect(100, 76, 120, 5, 2, color.lilac) +
      icon('coat-hanger', 160, 104, 76, color.rose, 'bold') +
      path('M100 50L56 34V226L100 208Z', 'rose') +
      path('M220 50L264 34V226L220 208Z', 'rose') +
      circle(68, 132, 5, '#fff') +
      circle(252, 132, 5, '#fff') +
      glint(290, 60, 13, color.gold) +
      glint(32, 90, 9, color.lilac),
  ],
  [
    'pet/header_cover',
    750,
    440,
    'Behind the top of the pet detail',
    () =>
      path('M0 0H750V390Q375 490 0 390Z', ['#8F86FF', '#B79CFF', '#F3C4F5'], '', down) +
      cloud(110, 128, 0.8, 0.25) +
      cloud(640, 124, 1, 0.22) +
      paw(200, 60, 44, -24, 0.2) +
      paw(530, 100, 38, 20, 0.22) +
      paw(590, 44, 30, 30, 0.16) +
      glint(250, 108, 9) +
      glint(490, 30, 6),
  ],
  ['pet/dress_bg', 750, 686, 'Behind the pet of the dress-up screen', () => stage(750, 686, 505)],
  ['pet/dress_bg_small', 670, 314, 'Behind the pet that tries a product on', () => stage(670, 314, 290)],
  [
    'pet/reward_bg',
    750,
    914,
    'Behind claimed level gifts; the panel covers 235 to 680',
    () =>
      rays(375, 400, 400) +
      confetti(30, 20, 690, 860, 46) +
      emoji('wrapped-gift', 250, 170, 130, -16) +
      emoji('wrapped-gift', 505, 172, 120, 14) +
      shadow(emoji('wrapped-gift', 375, 122, 200)),
  ],
  [
    'pet/reward_ribbon',
    480,
    110,
    'Title of claimed level gifts; white text in the upper 86',
    () =>
      path('M0 30H90V104H0L26 67Z', '#E2496F') +
      path('M480 30H390V104H480L454 67Z', '#E2496F') +
      path('M54 82H90V104ZM426 82H390V104Z', '#A82B50') +
      pill(54, 2, 372, 82, ['#FF7FB5', '#FF5468'], 12),
  ],
];
