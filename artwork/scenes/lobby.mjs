/** The night village, and the frames and bands of the game's lobby. */
import { circle, clip, dice, down, emoji, glint, glow, icon, path, pill, rect, shadow } from '../kit.mjs';

export const gold = ['#FFEDB8', '#E9A93F'];
export const parchment = ['#FFF8E4', '#F6DBA4'];
export const dusk = ['#5B46C9', '#33227F'];
export const wine = ['#6A2456', '#2E1040'];

export const outline = (x, y, w, h, r, colour, width = 2, opacity = 1) =>
  rect(x, y, w, h, r, 'none', `stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}"`);

/** A plate with a rim of gold. */
export const framed = (x, y, w, h, r, paint, rim = 3) =>
  rect(x, y, w, h, r, gold, '', down) +
  rect(x + rim, y + rim, w - 2 * rim, h - 2 * rim, r - rim, paint, '', down);

export function stars(w, h, count, seed) {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) =>
    i % 9
      ? circle(roll() * w, roll() * h, 0.8 + roll() * 1.6, '#fff', `opacity="${0.3 + roll() * 0.5}"`)
      : glint(roll() * w, roll() * h, 4 + roll() * 5, '#FFF3D6', 'opacity="0.8"'),
  ).join('');
}

export const moon = (cx, cy, r) =>
  glow(cx, cy, r * 2.8, '#FFE9B8', 0.4) +
  circle(cx, cy, r, ['#FFFBE8', '#FFDF9A']) +
  [
    [-0.35, -0.2, 0.2],
    [0.3, 0.3, 0.26],
    [0.25, -0.45, 0.11],
  ]
    .map(([x, y, k]) => circle(cx + x * r, cy + y * r, k * r, '#E9BE74', 'opacity="0.35"'))
    .join('');

const fir = (x, y, k, paint) =>
  path(
    'M0 -100L20 -62H11L31 -28H19L40 6H5V20H-5V6H-40L-19 -28H-31L-11 -62H-20Z',
    paint,
    `transform="translate(${x} ${y}) scale(${k})"`,
  );

export function forest(w, y, k, paint, seed) {
  const roll = dice(seed);
  let trees = '';
  for (let x = -10; x < w + 30; x += (34 + roll() * 34) * k)
    trees += fir(x, y, k * (0.7 + roll() * 0.6), paint);
  return trees + rect(0, y, w, 600, 0, paint);
}

const house = (x, y, k, paint) =>
  `<g transform="translate(${x} ${y}) scale(${k})">${
    path('M-40 0V-52H-52L0 -100L20 -82V-98H32V-70L52 -52H40V0Z', paint) +
    glow(0, -32, 52, '#FFC96B', 0.35) +
    rect(-24, -44, 17, 21, 4, '#FFD98A') +
    rect(7, -44, 17, 21, 4, '#FFD98A') +
    circle(0, -68, 6, '#FFD98A')
  }</g>`;

/** A village at the forest's edge. Its sky stays dark, for the texts that scroll over it. */
export const nightVillage = (w, h) =>
  rect(0, 0, w, h, 0, ['#1F1458', '#2C1C7A', '#40289A', '#7A48BC', '#B067C8'], '', down) +
  stars(w, h * 0.7, Math.round(h / 12), 11) +
  forest(w, h * 0.8, 1.1, '#4A3399', 5) +
  house(w * 0.2, h * 0.89, 1.1, '#2C1D70') +
  house(w * 0.42, h * 0.88, 0.8, '#2C1D70') +
  house(w * 0.76, h * 0.9, 1.3, '#2C1D70') +
  path(`M0 ${h * 0.88}Q${w * 0.4} ${h * 0.85} ${w} ${h * 0.895}V${h}H0Z`, '#2C1D70') +
  forest(w, h, 0.9, '#1B1150', 9);

export const band = () =>
  rect(0, 0, 620, 110, 0, ['#6F5BF2', '#4A34B8', '#9A55E0']) +
  stars(620, 80, 28, 4) +
  moon(548, 40, 20) +
  `<g opacity="0.55">${forest(620, 110, 0.36, '#2A1B6B', 3)}</g>`;

export const paw = (turn) => () =>
  `<g transform="rotate(${turn} 20 20)">${icon('paw-print', 20, 20, 38, gold)}</g>`;

export const tab = (paint, rim) => () =>
  shadow(rect(3, 2, 210, 54, 27, rim, '', down), { dy: 2, by: 1.5, tint: '#140B40', opacity: 0.5 }) +
  pill(6, 5, 204, 48, paint);

export const typeBadge = () =>
  shadow(path('M8 4H132V132L70 156L8 132Z', gold, '', down), {
    dy: 2,
    by: 2,
    tint: '#140B40',
    opacity: 0.5,
  }) +
  path('M12 4H128V129L70 151.500L12 129Z', ['#8A5CF0', '#43269E'], '', down) +
  glow(70, 44, 46, '#fff', 0.4) +
  rect(2, 0, 136, 9, 4.5, gold, '', down);

export const roomCard = () =>
  clip(
    rect(0, 0, 348, 305, 0, dusk, '', down) +
      glow(300, 30, 190, '#C77DFF', 0.45) +
      stars(348, 120, 14, 6) +
      `<g opacity="0.6">${forest(348, 262, 0.62, '#241663', 8)}</g>`,
    0,
    0,
    348,
    305,
    26,
  ) + outline(1, 1, 346, 303, 25, '#C9B8FF', 2, 0.55);

export const darkPill = (w, h) => () => rect(0, 0, w, h, h / 2, '#140B40', 'opacity="0.5"');

export const kingPanel = () =>
  framed(0, 0, 620, 490, 36, wine, 5) +
  clip(
    glow(310, 40, 280, '#FF7F6B', 0.4) +
      stars(620, 200, 26, 2) +
      `<g opacity="0.6">${forest(620, 470, 0.9, '#1F0A30', 4)}</g>`,
    5,
    5,
    610,
    480,
    31,
  ) +
  outline(16, 16, 588, 458, 24, '#F6D173', 1.5, 0.4) +
  emoji('crown', 130, 72, 64, -14) +
  emoji('crown', 490, 72, 64, 14);

export const kingChoice = (w, h, r, isOn) => () =>
  isOn
    ? framed(0, 0, w, h, r, ['#D8485F', '#8A1F4A'], 4) + glint(w - 26, 20, 9, '#FFF3D6')
    : rect(1, 1, w - 2, h - 2, r, ['#3D1740', '#260C33'], '', down) +
      outline(1, 1, w - 2, h - 2, r, '#CD8B59', 2, 0.6);

export const gatePanel = () =>
  framed(0, 70, 560, 430, 36, dusk, 4) +
  clip(stars(560, 320, 30, 8) + forest(560, 490, 0.7, '#2A1B6B', 2), 4, 74, 552, 422, 32) +
  glow(280, 76, 76, '#FFE28A', 0.6) +
  shadow(emoji('locked', 280, 70, 120), { tint: '#140B40' });

export const tag = (w, h, paint) => () =>
  path(`M0 0H${w}L${w - 14} ${h}H0Z`, paint) +
  path(`M0 0H${w}L${w - 6} ${h * 0.42}H0Z`, '#fff', 'opacity="0.16"');

export const sky = (paint, sign) => () =>
  clip(
    rect(0, 0, 130, 130, 0, paint, '', down) + emoji(sign, 65, 52, 72) + forest(130, 120, 0.34, '#2A1B6B', 3),
    0,
    0,
    130,
    130,
    26,
  );

export const rows = (folder, list) => list.map(([name, ...row]) => [`${folder}/${name}`, ...row]);
