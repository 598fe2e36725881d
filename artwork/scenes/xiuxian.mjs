/** The cultivation game's mountains, figures and medals. */
import { circle, clip, dice, down, emoji, glint, glow, linear, path, rect, shadow } from '../kit.mjs';

export const gold = ['#FFF0C2', '#E2B25C'];
export const indigo = ['#5D53BE', '#2E2878'];
const paper = ['#FAF9FF', '#DFE0F7'];
export const stroke = (d, colour, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" ${more}/>`;

export const rimmed = (w, h, r, paint, rim = 3) =>
  rect(0, 0, w, h, r, gold, '', down) + rect(rim, rim, w - 2 * rim, h - 2 * rim, r - rim, paint, '', down);

export function faded(d, stops, direction = down) {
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

export function mountains() {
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
export function figure({ robe, trim, long }) {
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

export const medal = (sign, paint) => () =>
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
export const medals = [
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
export const card = (w, h, head) =>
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
