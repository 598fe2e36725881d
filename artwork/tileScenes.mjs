/** The illustrations of the homes' tiles: one scene for each module, fitted to any size. */
import { circle, clip, dice, down, emoji, glint, linear, path, radial, rect, shadow } from './kit.mjs';
import { wolf } from './wolf.mjs';

const white = (opacity) => `opacity="${opacity}"`;

export function glow(x, y, r, opacity = 0.6, tint = '#fff') {
  const light = radial([
    [0, tint, opacity],
    [1, tint, 0],
  ]);
  return `${light.defs}<circle cx="${x}" cy="${y}" r="${r}" fill="${light.fill}"/>`;
}

export function stars(w, h, count, seed = 3) {
  const roll = dice(seed);
  let out = '';
  for (let i = 0; i < count; i++) {
    const [x, y, size] = [roll() * w, roll() * h, roll()];
    out +=
      i % 5
        ? circle(x, y, 0.8 + size * 1.2, '#fff', white(0.3 + size * 0.5))
        : glint(x, y, 3 + size * 4, '#fff', white(0.8));
  }
  return out;
}

const hill = (w, h, top, swing, paint, opacity) =>
  path(
    `M0 ${top}C${w * 0.25} ${top - swing} ${w * 0.45} ${top + swing} ${w * 0.7} ${top}S${w * 0.92} ${top - swing} ${w} ${top - swing * 0.6}V${h}H0Z`,
    paint,
    white(opacity),
  );

const fir = (x, foot, size, paint, opacity = 1) =>
  path(
    `M${x} ${foot - size}l${size * 0.2} ${size * 0.4}h${-size * 0.08}l${size * 0.2} ${size * 0.6}h${-size * 0.64}l${size * 0.2} ${-size * 0.6}h${-size * 0.08}Z`,
    paint,
    white(opacity),
  );

const cottage = (x, foot, size, paint) =>
  path(
    `M${x - size * 0.4} ${foot}v${-size * 0.55}h${-size * 0.12}L${x} ${foot - size}l${size * 0.52} ${size * 0.45}h${-size * 0.12}V${foot}Z`,
    paint,
  ) +
  glow(x, foot - size * 0.42, size * 0.5, 0.5, '#FFD976') +
  rect(x - size * 0.11, foot - size * 0.54, size * 0.22, size * 0.24, 1.5, '#FFE39A');

export const cloud = (x, y, size, opacity = 0.5, paint = '#fff') =>
  `<g opacity="${opacity}">${rect(x - size, y, size * 2, size * 0.56, size * 0.28, paint)}${circle(x - size * 0.3, y + size * 0.06, size * 0.42, paint)}${circle(x + size * 0.32, y + size * 0.14, size * 0.32, paint)}</g>`;

/** Stars that keep clear of the words at the left. */
const besideWords = (w, h, seed) =>
  `<g transform="translate(${w * 0.5} 0)">${stars(w * 0.5, h, Math.round(w / 22), seed)}</g>`;

/** Each draws behind the figure, which stands at x, y and is `size` large. */
const backdrops = {
  village({ w, h, x, y, size }) {
    const unit = Math.min(h, 240);
    const moon = [x + size * (w < h ? -0.2 : 0.26), y - size * 0.18];
    const roll = dice(11);
    let firs = '';
    for (let at = 8; at < w; at += 22 + roll() * 30)
      firs += fir(at, h - unit * 0.16, unit * (0.14 + roll() * 0.14), '#3A2794', 0.75);
    return (
      stars(w, h * 0.6, Math.round(w / 12)) +
      glow(...moon, size * 0.85, 0.55, '#FFE9B8') +
      circle(...moon, size * 0.4, ['#FFFBE6', '#FFD98A']) +
      hill(w, h, h - unit * 0.3, unit * 0.09, '#5A3FC4', 0.6) +
      firs +
      cottage(w * 0.92, h - unit * 0.15, unit * 0.2, '#2A1B6B') +
      cottage(w * 0.92 - unit * 0.2, h - unit * 0.13, unit * 0.15, '#2A1B6B') +
      hill(w, h, h - unit * 0.16, unit * 0.05, '#2A1B6B', 1)
    );
  },
  rays({ h, x, y }) {
    const fade = linear(
      [
        [0, '#fff', 0.38],
        [1, '#fff', 0],
      ],
      { x2: 1, y2: 0 },
    );
    // The renderer fails on shapes that reach much further than this beyond the picture.
    const reach = h * 1.3;
    const ray = (turn) =>
      `<path d="M0 0L${reach} ${-reach * 0.12}V${reach * 0.12}Z" transform="translate(${x} ${y}) rotate(${turn * 30 + 8})" fill="${fade.fill}"/>`;
    return fade.defs + Array.from({ length: 12 }, (_, turn) => ray(turn)).join('');
  },
  rings: ({ x, y, size }) =>
    [0.62, 0.92, 1.25].map((r) => circle(x, y, size * r, '#fff', white(0.1))).join(''),
  space: ({ w, h, x, y, size }) =>
    besideWords(w, h, 5) + circle(x + size * 0.3, y + size * 1.15, size * 0.85, '#fff', white(0.14)),
  woods({ w, h }) {
    const unit = Math.min(h, 170);
    const firs = [0.5, 0.58, 0.67, 0.9, 0.97].map((at, i) =>
      fir(w * at, h, unit * (0.34 + (i % 3) * 0.13), '#141B5C', 0.5),
    );
    return (
      besideWords(w, h * 0.7, 9) + firs.join('') + hill(w, h, h - unit * 0.1, unit * 0.06, '#141B5C', 0.5)
    );
  },
  meadow: ({ w, h }) =>
    cloud(w * 0.56, h * 0.16, 22, 0.45) +
    hill(w, h, h * 0.8, h * 0.1, '#fff', 0.16) +
    hill(w, h, h * 0.9, -h * 0.07, '#0E8F6B', 0.25),
  peaks: ({ w, h }) =>
    path(
      `M${w * 0.25} ${h}L${w * 0.5} ${h * 0.45}l${w * 0.08} ${h * 0.2}L${w * 0.76} ${h * 0.12}l${w * 0.13} ${h * 0.4}L${w} ${h * 0.3}V${h}Z`,
      [
        [0, '#fff', 0.5],
        [1, '#fff', 0],
      ],
      '',
      down,
    ) +
    cloud(w * 0.56, h * 0.88, 40, 0.35) +
    cloud(w * 0.92, h * 0.84, 34, 0.55),
  clouds: ({ w, h }) =>
    cloud(w * 0.55, h * 0.84, 36, 0.3) +
    cloud(w * 0.95, h * 0.76, 34, 0.45) +
    cloud(w * 0.6, h * 0.14, 18, 0.3),
  beats({ w, h }) {
    const roll = dice(4);
    let bars = '';
    for (let at = 6; at < w; at += 16) {
      const high = Math.min(h, 170) * (0.08 + roll() * 0.42 * (at / w));
      bars += rect(at, h - high, 9, high + 6, 4.5, '#fff', white(0.2));
    }
    return bars;
  },
};

/** ground, backdrop, the figure with its turn, and up to two small things around it */
const scenes = {
  zuvovere: [['#4630C2', '#9B66F2'], 'village', 'wolf', -6],
  funGames: [['#FF8A4C', '#FFC25C'], 'rings', 'video-game', -12, 'game-die', 'pool-8-ball'],
  vexor: [['#3340B8', '#4FA8E8'], 'woods', 'ghost', 8, 'jack-o-lantern', 'crescent-moon'],
  championship: [['#F2547D', '#FFA36B'], 'rays', 'trophy', 8, '1st-place-medal', 'star'],
  petHome: [['#1FB592', '#8FE3A0'], 'meadow', 'house-with-garden', 0, 'cat-face', 'sun'],
  pet: [['#1FB592', '#8FE3A0'], 'meadow', 'dog-face', 8, 'cat-face', 'bone'],
  ktv: [['#D944D0', '#FF8FC0'], 'beats', 'microphone', 0, '', 'sparkles'],
  soloSing: [['#7A4FF0', '#D98BFF'], 'beats', 'studio-microphone', 10, 'headphone', 'high-voltage'],
  cultivation: [['#1E9AB0', '#86DCCB'], 'peaks', 'dragon', 0, '', 'sparkles'],
  miniGame: [['#3D7EF5', '#7FCBFF'], 'rings', 'joystick', 8, '', 'alien-monster'],
  rocket: [['#3B2FA8', '#8A6BF5'], 'space', 'rocket', 0, 'ringed-planet', 'star'],
  elf: [['#22B07D', '#A5E06B'], 'rings', 'woman-fairy', 0, 'ice', 'gem-stone'],
  ludo: [['#2F8DF2', '#8FDBFF'], 'clouds', 'small-airplane', -6, 'game-die', 'star'],
  undercover: [
    ['#5B58D8', '#8FB8FF'],
    'rings',
    'detective',
    0,
    'magnifying-glass-tilted-right',
    'speech-balloon',
  ],
  activity: [['#A24BF0', '#FF8AC8'], 'rays', 'party-popper', 0, 'tear-off-calendar', 'balloon'],
  treasures: [['#F5803A', '#FFD066'], 'rays', 'wrapped-gift', -8, 'coin', 'gem-stone'],
  giftGuard: [['#F5803A', '#FFC766'], 'rays', 'wrapped-gift', -8, 'gem-stone', 'crown'],
  constellation: [['#4A45C9', '#9A8BFF'], 'space', 'crystal-ball', 0, 'star', 'crescent-moon'],
  couple: [['#F55C98', '#FFABC4'], 'clouds', 'love-letter', -10, 'ring', 'sparkling-heart'],
  square: [['#7A62F5', '#E07BEA'], 'rings', 'ringed-planet', 0, '', 'speech-balloon'],
  pool: [['#0E7F72', '#3FCB9C'], 'rays', 'pool-8-ball', -10, 'trophy', 'coin'],
};

/** The ground of a module's tile, without its figure. */
function tileGround(name, w, h, figure) {
  const [ground, backdrop] = scenes[name];
  const direction =
    backdrop === 'village' ? { x1: 0, y1: 0, x2: 0.3, y2: 1 } : { x1: 0, y1: 0.2, x2: 1, y2: 0.8 };
  return rect(0, 0, w, h, 0, ground, '', direction) + backdrops[backdrop]({ w, h, ...figure });
}

export function tileFigure(name, { x, y, size }) {
  const [, , main, turn, lower, upper] = scenes[name];
  const lifted = (body) =>
    shadow(body, { dy: size * 0.04, by: size * 0.035, tint: '#24135E', opacity: 0.35 });
  return (
    (upper ? lifted(emoji(upper, x + size * 0.38, y - size * 0.48, size * 0.3, 12)) : '') +
    lifted(main === 'wolf' ? wolf(x, y, size) : emoji(main, x, y, size, turn)) +
    (lower ? lifted(emoji(lower, x - size * 0.44, y + size * 0.4, size * 0.38, -12)) : '') +
    glint(x - size * 0.52, y - size * 0.38, size * 0.07) +
    glint(x + size * 0.55, y + size * 0.36, size * 0.05, '#fff', white(0.85))
  );
}

/** Keeps a tile's drawing inside its rounded corners, under a fine light rim. */
export const framed = (w, h, r, body) =>
  clip(body, 0, 0, w, h, r) +
  `<rect x="1" y="1" width="${w - 2}" height="${h - 2}" rx="${r - 1}" fill="none" stroke="#fff" stroke-opacity="0.28" stroke-width="2"/>`;

/**
 * A whole tile. Its figure stands at the right unless `at` says where, so that the words have the left part.
 * `inset` leaves a clear margin for tiles that the screens lay edge to edge; `shade` darkens the foot for words there.
 */
export function moduleTile(
  name,
  width,
  height,
  { at, inset = 0, radius = 24, shade = false, bare = false } = {},
) {
  const [w, h] = [width - 2 * inset, height - 2 * inset];
  const size = at?.size ?? Math.min(h * 0.7, w * 0.3);
  const figure = { x: w - size * (w > 500 ? 1.05 : 0.7), y: h * 0.52, size, ...at };
  const foot = shade
    ? rect(
        0,
        h * 0.5,
        w,
        h * 0.5,
        0,
        [
          [0, '#24135E', 0],
          [1, '#24135E', 0.4],
        ],
        '',
        down,
      )
    : '';
  const body =
    tileGround(name, w, h, figure) +
    glow(figure.x, figure.y, size * 0.8, 0.35) +
    foot +
    (bare ? '' : tileFigure(name, figure));
  return `<g transform="translate(${inset} ${inset})">${framed(w, h, radius, body)}</g>`;
}

/** A small sign, a little above its ground. */
export const lifted = (body) => shadow(body, { dy: 2, by: 2, opacity: 0.3 });
