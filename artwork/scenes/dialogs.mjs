/** The larger drawings of dialogs and of the web page that failed. */
import {
  blur,
  circle,
  clip,
  color,
  confetti,
  down,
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
} from '../kit.mjs';

/** Rays of light from a point, fading out. */
export function rays(cx, cy, r, n, paint = '#FFFFFF', opacity = 0.35) {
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

export function pageError() {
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

export function vipExpired() {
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

export function birthdayCard() {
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

export function friendHeader() {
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
export function avatarFrame() {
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

export function rewardPanel() {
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

export function sheet() {
  const light = radial(
    [
      [0, '#E3D8FF', 1],
      [1, '#FFFFFF', 0],
    ],
    { cx: 0.8, cy: 0, r: 0.7 },
  );
  return `<path d="M0 40A40 40 0 0 1 40 0H710A40 40 0 0 1 750 40V860H0Z" fill="#fff"/>${light.defs}<path d="M0 40A40 40 0 0 1 40 0H710A40 40 0 0 1 750 40V500H0Z" fill="${light.fill}"/>`;
}

export function giftCard() {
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

export function giftTitle() {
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

export function receiveButton() {
  return (
    shadow(pill(12, 8, 356, 92, ['#FFC65C', '#FF7A6B']), { dy: 6, by: 6, tint: '#B03A2E', opacity: 0.4 }) +
    icon('gift', 160, 54, 60) +
    icon('hand-pointing', 222, 58, 54) +
    glint(316, 34, 11)
  );
}

export function lamps() {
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

export function bottomMark() {
  const puff = 'M20 130C0 130 -2 100 22 98C22 70 62 62 76 84C92 60 130 68 132 96C158 94 160 130 138 130Z';
  return (
    path(puff, ['#FFFFFF', '#D9CCFF'], 'opacity="0.85"', down) +
    path(puff, ['#FFFFFF', '#D9CCFF'], 'opacity="0.85" transform="translate(441 0) scale(-1 1)"', down) +
    mark(220, 66, 128, { mask: ['#FFFFFF', '#EBDFFF'] })
  );
}
