/** The larger drawings of birthdays, the gift ranking and the universe. */
import {
  blur,
  circle,
  clip,
  confetti,
  dice,
  down,
  emoji,
  glint,
  glow,
  linear,
  path,
  pill,
  radial,
  rect,
  shadow,
  star,
} from '../kit.mjs';

export const jpeg = { jpeg: 82 };
export const line = (paint, width, opacity = 1) =>
  `stroke="${paint}" stroke-width="${width}" stroke-opacity="${opacity}"`;

export function beams(cx, cy, r, paint, opacity) {
  const fade = radial([
    [0, paint, opacity],
    [1, paint, 0],
  ]);
  const rim = (turn) =>
    `${(cx + r * Math.cos(turn * Math.PI)).toFixed(1)} ${(cy + r * Math.sin(turn * Math.PI)).toFixed(1)}`;
  const wedges = Array.from(
    { length: 16 },
    (_, i) => `M${cx} ${cy}L${rim((i - 0.25) / 8)}L${rim((i + 0.25) / 8)}Z`,
  );
  return `${fade.defs}<path d="${wedges.join('')}" fill="${fade.fill}"/>`;
}

export function stars(x, y, w, h, count, seed) {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const [cx, cy, shine] = [x + roll() * w, y + roll() * h, `opacity="${(0.3 + roll() * 0.6).toFixed(2)}"`];
    return i % 14
      ? circle(cx, cy, 0.8 + roll() * 1.6, '#fff', shine)
      : glint(cx, cy, 6 + roll() * 6, '#fff', shine);
  }).join('');
}

/** Flags on a string that sags across the picture. */
function bunting(width, top, sag) {
  const paints = ['#FFE28A', '#8FE8FF', '#FFFFFF', '#B79CFF'];
  const flags = Array.from({ length: 11 }, (_, i) => {
    const along = (i + 0.5) / 11;
    const place = `translate(${along * width} ${top + 4 * sag * along * (1 - along)}) rotate(${(0.5 - along) * sag * 0.6})`;
    return path('M-22 0H22L0 46Z', paints[i % 4], `transform="${place}" opacity="0.9"`);
  });
  return (
    path(`M0 ${top}Q${width / 2} ${top + 2 * sag} ${width} ${top}`, 'none', line('#fff', 3, 0.8)) +
    flags.join('')
  );
}

const lifted = (body) => shadow(body, { dy: 8, by: 9, tint: '#5A1A5B', opacity: 0.3 });

export const shopCover = () =>
  rect(0, 0, 750, 640, 0, ['#A67BFF', '#FF86BD', '#FFC0A0'], '', down) +
  beams(375, 430, 480, '#fff', 0.5) +
  bunting(750, 150, 50) +
  confetti(20, 230, 710, 300, 44, 5) +
  lifted(emoji('balloon', 78, 350, 160, -12) + emoji('balloon', 676, 340, 150, 14)) +
  lifted(emoji('wrapped-gift', 180, 515, 150, -10) + emoji('party-popper', 580, 505, 150)) +
  lifted(emoji('birthday-cake', 375, 425, 300));

export const partyBackground = () =>
  rect(
    0,
    0,
    750,
    1624,
    0,
    [
      [0, '#FF6FA6'],
      [0.2, '#FFA9C6'],
      [0.42, '#FFE9F0'],
      [1, '#FFF3EC'],
    ],
    '',
    down,
  ) +
  glow(660, 120, 320, '#B58CFF') +
  glow(40, 380, 280, '#FFD9A0') +
  confetti(0, 230, 750, 260, 26, 9, 0.7) +
  confetti(0, 1300, 750, 320, 20, 4, 0.35);

export const cake = () =>
  confetti(20, 20, 360, 130, 18, 12) +
  emoji('balloon', 88, 104, 110, -16) +
  emoji('wrapped-gift', 312, 144, 90, 10) +
  shadow(emoji('birthday-cake', 200, 100, 180), { tint: '#B03A72' });

export const giftCard = () =>
  rect(20, 90, 560, 670, 44, ['#FFC2DC', '#FFF6FA', '#FFFFFF'], '', down) +
  clip(beams(300, 280, 300, '#fff', 1) + bunting(600, 96, 22), 20, 90, 560, 670, 44) +
  circle(300, 280, 138, '#fff', 'opacity="0.75"') +
  confetti(40, 190, 110, 220, 9, 3) +
  confetti(450, 190, 110, 220, 9, 8) +
  emoji('balloon', 66, 90, 130, -14) +
  emoji('balloon', 536, 84, 120, 14) +
  emoji('ribbon', 300, 84, 130);

export const roomHeader = () =>
  rect(
    0,
    0,
    750,
    860,
    0,
    [
      [0, '#4B36B8'],
      [0.55, '#A17BF5'],
      [1, '#DDD3FF'],
    ],
    '',
    down,
  ) +
  stars(0, 0, 750, 460, 70, 3) +
  beams(375, 400, 420, '#FFE9B0', 0.5) +
  emoji('crescent-moon', 640, 150, 100) +
  blur(circle(110, 620, 120, '#fff') + circle(640, 610, 130, '#fff') + circle(375, 660, 150, '#fff'), 26) +
  lifted(emoji('castle', 375, 385, 400)) +
  lifted(
    emoji('balloon', 96, 320, 140, -12) +
      emoji('birthday-cake', 150, 510, 160) +
      emoji('old-key', 620, 490, 150, 10),
  ) +
  confetti(30, 170, 690, 300, 26, 21);

export const rankBackground = () =>
  rect(0, 0, 750, 1624, 0, ['#4A2499', '#26145F', '#170D40'], '', down) +
  beams(375, 180, 760, '#D9A8FF', 0.34) +
  glow(375, 880, 520, '#A24BE8', 0.45) +
  stars(0, 0, 750, 1624, 110, 8) +
  confetti(0, 120, 750, 300, 22, 6, 0.6);

export function laurel(mirrored) {
  const leaves = Array.from({ length: 6 }, (_, i) => {
    const place = `translate(${110 - 52 * Math.sin(0.25 + i * 0.36)} ${180 - i * 17}) rotate(${-70 + i * 19})`;
    return `<g transform="${place}">${path('M0 0Q-24 -10 -20 -34Q0 -24 0 0ZM0 0Q22 -12 16 -34Q-2 -22 0 0Z', 'gold')}</g>`;
  });
  return `<g${mirrored ? ' transform="translate(620 0) scale(-1 1)"' : ''}>${leaves.join('')}</g>`;
}

export const rankCard = (paints, rim) => () =>
  rect(14, 56, 467, 676, 44, paints, line(rim, 5), down) +
  clip(beams(247, 520, 300, '#fff', 0.42) + stars(14, 56, 467, 676, 30, 5), 14, 56, 467, 676, 44) +
  rect(28, 70, 439, 648, 34, 'none', line(rim, 1.5, 0.55)) +
  glow(247, 520, 150, '#fff', 0.5) +
  `<ellipse cx="247" cy="620" rx="130" ry="18" fill="#fff" opacity="0.25"/>` +
  circle(247.5, 170, 83, '#fff', `fill-opacity="0.25" ${line(rim, 9)}`) +
  emoji('crown', 247, 54, 104) +
  glint(110, 160, 16, rim) +
  glint(388, 200, 13, rim);

export const band = () =>
  path('M0 14H70V66H0L20 40Z', 'warm') +
  path('M380 14H310V66H380L360 40Z', 'warm') +
  pill(36, 6, 308, 64, 'gold', 18) +
  star(56, 38, 8, '#fff') +
  star(324, 38, 8, '#fff');

/** Its stars leave the titles of the screens free. */
export const sky = () =>
  rect(0, 0, 750, 1624, 0, ['#0F0A33', '#1E1257', '#140D38'], '', down) +
  glow(90, 380, 460, '#5B3FE0', 0.45) +
  glow(700, 1150, 480, '#B23FD6', 0.32) +
  glow(120, 1500, 380, '#2F7BE8', 0.28) +
  stars(0, 0, 750, 1624, 190, 364);

export function barePlanet() {
  const ground = radial(['#E3DEFF', '#8D84E0', '#3F3596'], { cx: 0.32, cy: 0.28, r: 0.8 });
  const craters = [
    [112, 118, 17],
    [188, 168, 24],
    [128, 196, 12],
    [180, 98, 9],
  ];
  return (
    glow(150, 150, 150, '#9C8CFF', 1) +
    `${ground.defs}<circle cx="150" cy="150" r="114" fill="${ground.fill}"/>` +
    craters
      .map(([x, y, r]) => circle(x, y, r, '#3F3596', `fill-opacity="0.25" ${line('#fff', 2, 0.2)}`))
      .join('')
  );
}

export const neon = ['#8FE8FF', '#A98BFF', '#FF9BE0'];

export function neonEdge(d, paints, opacity) {
  const edge = linear(neon);
  return (
    edge.defs + path(d, paints, `fill-opacity="${opacity}" stroke="${edge.fill}" stroke-width="3"`, down)
  );
}

export const boxCard = () =>
  glow(345, 190, 200, '#B58CFF', 0.8) +
  neonEdge(
    'M105 230H585A50 50 0 0 1 635 280V930A50 50 0 0 1 585 980H105A50 50 0 0 1 55 930V280A50 50 0 0 1 105 230Z',
    ['#3A2596', '#1B1152'],
    1,
  ) +
  stars(70, 250, 550, 720, 50, 4) +
  emoji('ringed-planet', 345, 170, 250) +
  emoji('rocket', 130, 215, 120) +
  emoji('gem-stone', 560, 225, 96, 14) +
  pill(135, 300, 420, 72, ['#6A8BFF', '#D060F0']);

export const cardGrounds = [
  ['1', ['#FF9A5A', '#E0457F', '#7A2BB8'], '#FFE9A8', 'first'],
  ['2', ['#5CB8FF', '#5566E8', '#4A2BB0'], '#E3F1FF', 'second'],
  ['3', ['#FF8AC8', '#B855E8', '#5A2BB8'], '#FFD3B0', 'third'],
  ['other', ['#9C8CFF', '#6D4FE8', '#3F2A9E'], '#D9D0FF', 'any later'],
];
