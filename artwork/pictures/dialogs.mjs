import {
  blend,
  blur,
  circle,
  clip,
  color,
  confetti,
  disc,
  emoji,
  glint,
  icon,
  linear,
  mark,
  path,
  pill,
  radial,
  rect,
  shadow,
  star,
  tile,
} from '../kit.mjs';

const down = { x1: 0, y1: 0, x2: 0, y2: 1 };

/** Rays of light from a point, fading out. */
function rays(cx, cy, r, n, paint = '#FFFFFF', opacity = 0.35) {
  const fade = radial([
    [0, paint, opacity],
    [0.55, paint, opacity * 0.55],
    [1, paint, 0],
  ]);
  let d = '';
  for (let i = 0; i < n; i++) {
    const a = (2 * Math.PI * i) / n;
    const b = a + Math.PI / n;
    d += `M${cx} ${cy}L${(cx + r * Math.cos(a)).toFixed(1)} ${(cy + r * Math.sin(a)).toFixed(1)}L${(cx + r * Math.cos(b)).toFixed(1)} ${(cy + r * Math.sin(b)).toFixed(1)}Z`;
  }
  return `${fade.defs}<path d="${d}" fill="${fade.fill}"/>`;
}

function pageError() {
  return (
    `<ellipse cx="150" cy="236" rx="96" ry="12" fill="#D9D3F2"/>` +
    circle(150, 130, 104, 'mist') +
    shadow(rect(62, 62, 176, 132, 20, ['#FFFFFF', '#EFEAFF'], '', down), { dy: 6, by: 8, opacity: 0.25 }) +
    path('M62 94V82A20 20 0 0 1 82 62H218A20 20 0 0 1 238 82V94Z', 'violet') +
    circle(82, 78, 5, '#FFFFFF') +
    circle(98, 78, 5, '#FFFFFF', 'opacity="0.7"') +
    circle(114, 78, 5, '#FFFFFF', 'opacity="0.45"') +
    `<path d="M118 128l14 14m0 -14l-14 14M168 128l14 14m0 -14l-14 14" stroke="#8F86FF" stroke-width="6" stroke-linecap="round"/><path d="M130 172q20 -18 40 0" fill="none" stroke="#8F86FF" stroke-width="6" stroke-linecap="round"/>` +
    glint(250, 50, 12, color.lilac) +
    glint(44, 72, 8, color.pink) +
    circle(256, 176, 7, color.warm)
  );
}

function vipExpired() {
  return (
    blur(circle(300, 110, 70, '#FFE08A'), 18) +
    shadow(rect(20, 120, 560, 504, 40, ['#FFFFFF', '#FFF6EA'], '', down), { dy: 8, by: 10, opacity: 0.25 }) +
    path('M20 250V160A40 40 0 0 1 60 120H540A40 40 0 0 1 580 160V250C460 290 140 290 20 250Z', [
      '#FFE3A8',
      '#FFB76B',
    ]) +
    emoji('crown', 300, 122, 226) +
    confetti(50, 140, 120, 90, 9, 3) +
    confetti(430, 140, 120, 90, 9, 11) +
    glint(150, 60, 16, '#FFD25E') +
    glint(456, 44, 20, '#FFD25E')
  );
}

function birthdayCard() {
  return (
    blur(circle(300, 150, 96, '#FFE9B0'), 20) +
    shadow(rect(20, 150, 560, 590, 44, ['#FFFFFF', '#FFF1F8'], '', down), {
      dy: 10,
      by: 12,
      tint: '#7A2A6B',
      opacity: 0.35,
    }) +
    path('M20 330V194A44 44 0 0 1 64 150H536A44 44 0 0 1 580 194V330C460 376 140 376 20 330Z', [
      '#FFA9D2',
      '#F26BE0',
      '#9C7BFF',
    ]) +
    emoji('balloon', 92, 128, 130, -12) +
    emoji('balloon', 512, 118, 116, 12) +
    emoji('birthday-cake', 300, 178, 250) +
    confetti(50, 190, 500, 110, 30, 29) +
    glint(176, 60, 16, '#FFE28A') +
    glint(420, 40, 20, '#FFE28A')
  );
}

const corner = (mirror) => () =>
  `<g ${mirror ? 'transform="translate(120 0) scale(-1 1)"' : ''}>${path('M0 0H100C70 12 60 30 52 52C30 60 12 70 0 100Z', ['#C9B4FF', '#8F86FF'])}${path('M0 0H64C44 8 38 20 34 34C20 38 8 44 0 64Z', ['#FFC0F0', '#EF58FF'])}${star(20, 20, 9, '#FFE28A')}${glint(92, 40, 9, '#FFE28A')}${glint(38, 94, 7, '#FFE28A')}</g>`;

function friendHeader() {
  return (
    path('M0 36A36 36 0 0 1 36 0H454A36 36 0 0 1 490 36V406H0Z', ['#8F86FF', '#B26DFF', '#EE7BEA']) +
    clip(
      `<circle cx="430" cy="40" r="130" fill="#fff" opacity="0.1"/><circle cx="30" cy="330" r="110" fill="#fff" opacity="0.1"/>`,
      0,
      0,
      490,
      406,
      36,
    ) +
    rays(245, 203, 200, 12, '#FFFFFF', 0.28) +
    confetti(20, 70, 450, 120, 18, 5, 0.9) +
    glint(420, 130, 14) +
    glint(64, 200, 10)
  );
}

/** A ring for a round avatar; the free middle takes 72 in 100 of the width. */
function avatarFrame() {
  const rim = linear(['#FFE9A8', '#FFB36B', '#FF7FD0']);
  return (
    shadow(
      `${rim.defs}<circle cx="100" cy="100" r="80" fill="none" stroke="${rim.fill}" stroke-width="14"/>`,
      { dy: 3, by: 4, opacity: 0.35 },
    ) +
    `<circle cx="100" cy="100" r="74" fill="none" stroke="#fff" stroke-width="4"/>` +
    emoji('crown', 100, 18, 50) +
    star(28, 150, 9, '#FFE28A') +
    star(172, 150, 9, '#FFE28A') +
    star(100, 184, 12, '#FFE28A')
  );
}

function rewardPanel() {
  return (
    blur(circle(370, 90, 62, '#FFE9B0'), 14) +
    shadow(rect(48, 120, 643, 1012, 56, ['#9C8CFF', '#6D4FE8', '#8B4FE6'], '', down), {
      dy: 12,
      by: 14,
      tint: '#2A1768',
      opacity: 0.4,
    }) +
    `<rect x="62" y="134" width="615" height="984" rx="46" fill="none" stroke="#FFDF9A" stroke-width="5"/>` +
    rect(104, 366, 531, 590, 36, ['#FBF8FF', '#E9E0FF'], '', down) +
    clip(
      `<circle cx="640" cy="190" r="120" fill="#fff" opacity="0.07"/><circle cx="90" cy="1040" r="120" fill="#fff" opacity="0.07"/>`,
      48,
      120,
      643,
      1012,
      56,
    ) +
    emoji('crown', 370, 92, 170) +
    confetti(80, 160, 580, 190, 26, 17) +
    glint(120, 90, 18, '#FFE28A') +
    glint(620, 76, 22, '#FFE28A') +
    glint(600, 1010, 14) +
    glint(140, 1000, 10)
  );
}

function sheet() {
  const light = radial(
    [
      [0, '#E3D8FF', 1],
      [1, '#FFFFFF', 0],
    ],
    { cx: 0.8, cy: 0, r: 0.7 },
  );
  return `<path d="M0 40A40 40 0 0 1 40 0H710A40 40 0 0 1 750 40V860H0Z" fill="#fff"/>${light.defs}<path d="M0 40A40 40 0 0 1 40 0H710A40 40 0 0 1 750 40V500H0Z" fill="${light.fill}"/>`;
}

function giftCard() {
  return (
    shadow(rect(20, 60, 580, 690, 48, ['#A993FF', '#7B57F0', '#5D3FD6'], '', down), {
      dy: 10,
      by: 12,
      tint: '#2A1768',
      opacity: 0.45,
    }) +
    `<rect x="34" y="74" width="552" height="662" rx="38" fill="none" stroke="#FFE0A0" stroke-width="5"/>` +
    rect(60, 290, 500, 300, 32, ['#FFFFFF', '#F0E8FF'], '', down) +
    confetti(60, 90, 500, 180, 26, 23) +
    emoji('balloon', 70, 90, 110, -14) +
    emoji('balloon', 556, 84, 96, 14)
  );
}

function giftTitle() {
  return (
    blur(circle(260, 90, 62, '#FFE9B0'), 14) +
    path('M40 128L4 190H90ZM480 128L516 190H430Z', ['#C93AD6', '#A52CC0']) +
    path('M36 112Q260 70 484 112V176Q260 134 36 176Z', ['#FF9BE0', '#EF58FF'], '', down) +
    shadow(emoji('wrapped-gift', 260, 80, 150), { dy: 5, by: 5, opacity: 0.35 }) +
    emoji('coin', 142, 108, 66, -12) +
    emoji('gem-stone', 378, 106, 72, 10) +
    glint(96, 40, 14, '#FFE28A') +
    glint(430, 36, 17, '#FFE28A')
  );
}

function receiveButton() {
  return (
    shadow(pill(12, 8, 356, 92, ['#FFC65C', '#FF7A6B']), { dy: 6, by: 6, tint: '#B03A2E', opacity: 0.4 }) +
    icon('gift', 160, 54, 60) +
    icon('hand-pointing', 222, 58, 54) +
    glint(316, 34, 11)
  );
}

const card = (w, h, paint, light) => () =>
  shadow(rect(14, 10, w - 28, h - 30, 34, paint), { dy: 7, by: 6, tint: '#2A1768', opacity: 0.35 }) +
  `<rect x="22" y="18" width="${w - 44}" height="${h - 46}" rx="27" fill="none" stroke="#fff" stroke-opacity="0.55" stroke-width="3"/>` +
  clip(
    `<circle cx="${w * light}" cy="${h * 0.2}" r="${h * 0.36}" fill="#fff" opacity="0.1"/>`,
    14,
    10,
    w - 28,
    h - 30,
    34,
  ) +
  confetti(w * 0.1, 20, w * 0.8, h * 0.18, 12, Math.round(light * 100), 0.8) +
  glint(w * 0.93, 40, 13, '#FFE28A');

export const dialogs = [
  ['icon_webview_error', 300, 256, 'A web page that did not load; tap to try again', pageError],
  [
    'ic_check_box',
    40,
    40,
    'Check box, ticked',
    () => disc(20, 20, 18, 'violet') + icon('check', 20, 20, 26, '#FFFFFF', 'bold'),
  ],
  [
    'ic_check_box_outline_blank.png',
    40,
    40,
    'Check box, empty',
    () => `<circle cx="20" cy="20" r="16.500" fill="#fff" stroke="#C3BEDC" stroke-width="3"/>`,
  ],
  [
    'pop_close',
    60,
    60,
    'Close button under a pop-up',
    () =>
      `<circle cx="30" cy="30" r="26" fill="#fff" fill-opacity="0.16" stroke="#fff" stroke-width="3"/>${icon('x', 30, 30, 34, '#FFFFFF', 'bold')}`,
  ],
  ['vip_expired', 600, 634, 'VIP has ended: card; dark text from 290 down, button at 468', vipExpired],
  [
    'birthday_surprise',
    600,
    760,
    'Birthday gifts: card; dark text from 380 down, button at 590',
    birthdayCard,
  ],
  ['lable_left', 120, 120, 'Sign-in prompt: ornament of the upper left corner', corner(false)],
  ['lable_right', 120, 120, 'Sign-in prompt: ornament of the upper right corner', corner(true)],
  ['addFriendBg', 490, 406, 'Friend request: head of the card; white text', friendHeader],
  ['headerBg', 200, 200, 'Friend request: ring around a round avatar of 144', avatarFrame],
  [
    'me_photo_default',
    160,
    160,
    'Placeholder of a photo',
    () => rect(0, 0, 160, 160, 0, 'mist') + icon('image', 80, 80, 76, '#B7ABEA'),
  ],
  [
    'decoration_update_bg',
    739,
    1161,
    'Role reward: panel; title from 160, light field from 366 to 956',
    rewardPanel,
  ],
  [
    'decoration_item_bg',
    178,
    178,
    'Role reward: tile behind an award',
    () =>
      tile(4, 4, 170, 170, 28, ['#DCD2FF', '#B9A6FF']) +
      `<rect x="8" y="8" width="162" height="162" rx="25" fill="none" stroke="#fff" stroke-width="4"/>`,
  ],
  [
    'decoration_item_bt',
    140,
    40,
    'Role reward: ground of the word for a preview; white text',
    () => pill(2, 2, 136, 36, 'party'),
  ],
  [
    'decoration_bt',
    272,
    78,
    'Role reward: button; dark or white text',
    () => pill(2, 2, 268, 74, ['#FFD35E', '#FF9A5A']),
  ],
  ['search_modal_bg', 750, 860, 'Search by number: white sheet with round upper corners', sheet],
  [
    'search_request_item',
    690,
    140,
    'Search by number: ground of a result',
    () =>
      rect(4, 4, 682, 132, 28, ['#F7F4FF', '#EFEAFF']) +
      clip(`<circle cx="640" cy="20" r="60" fill="#B79CFF" opacity="0.14"/>`, 4, 4, 682, 132, 28),
  ],
  [
    'search_request_item_bt',
    160,
    60,
    'Search by number: button of a result; white text',
    () => pill(2, 2, 156, 56, 'violet'),
  ],
  [
    'aperture0',
    750,
    750,
    'Guest gifts: halo behind the card',
    () =>
      rays(375, 375, 375, 22, '#FFE9B0', 0.85) + blur(circle(375, 375, 150, '#FFE9B0', 'opacity="0.5"'), 50),
    { px: 1 },
  ],
  ['gift_background', 620, 770, 'Guest gifts: card; light field from 290 to 590', giftCard],
  ['gift_title_text', 520, 200, 'Guest gifts: ornament over the head of the card', giftTitle],
  ['receive_button0', 380, 116, 'Guest gifts: button to receive them', receiveButton],

  ['launcher_top_icon', 228, 100, 'Launch template: lamps in the upper right corner', () => lamps()],
  [
    'launcher_top_title',
    560,
    180,
    'Launch template: plate for two lines of white text',
    () =>
      shadow(pill(20, 14, 520, 140, ['#8F86FF', '#D25CF5'], 44), { dy: 6, by: 6, opacity: 0.35 }) +
      glint(506, 26, 18, '#FFE28A') +
      glint(48, 132, 13, '#FFE28A') +
      star(62, 30, 12, '#FFE28A'),
  ],
  ['launcher_bottom_icon', 441, 139, 'Launch template: the mark between clouds', () => bottomMark()],
  [
    'content1_bg',
    694,
    856,
    'Launch template 1: frame; its picture of 640 by 840 lies on it',
    () =>
      shadow(rect(12, 4, 670, 838, 44, ['#FFE9B0', '#FFB7E6', '#A794FF']), { dy: 6, by: 5, opacity: 0.35 }),
    { px: 0.8 },
  ],
  [
    'enter_bt',
    374,
    102,
    'Launch template 1: button; white text',
    () => shadow(pill(10, 4, 354, 86, 'party'), { dy: 4, by: 4, opacity: 0.4 }),
  ],
  ['content2_1bg', 708, 300, 'Launch template 2: first card', card(708, 300, blend.violet, 0.8)],
  ['content2_2bg', 700, 266, 'Launch template 2: second card', card(700, 266, ['#FF9BD8', '#D25CF5'], 0.2)],
  ['content2_3bg', 714, 272, 'Launch template 2: third card', card(714, 272, ['#FFC07A', '#FF7FA8'], 0.7)],
];

function lamps() {
  let out = '<path d="M0 6Q120 74 228 20" fill="none" stroke="#fff" stroke-opacity="0.7" stroke-width="3"/>';
  for (const [x, y, c] of [
    [38, 28, '#FFE28A'],
    [84, 44, '#FF9BD0'],
    [130, 47, '#9FE8FF'],
    [176, 38, '#FFE28A'],
  ]) {
    out += blur(circle(x, y + 14, 18, c, 'opacity="0.6"'), 6) + circle(x, y + 14, 11, c);
  }
  return out;
}

function bottomMark() {
  const puff = 'M20 130C0 130 -2 100 22 98C22 70 62 62 76 84C92 60 130 68 132 96C158 94 160 130 138 130Z';
  return (
    path(puff, ['#FFFFFF', '#D9CCFF'], 'opacity="0.85"', down) +
    path(puff, ['#FFFFFF', '#D9CCFF'], 'opacity="0.85" transform="translate(441 0) scale(-1 1)"', down) +
    mark(220, 66, 128, { mask: ['#FFFFFF', '#EBDFFF'] })
  );
}
