/** Shapes that the pictures are made of. Every function returns SVG text. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

const require = createRequire(import.meta.url);

export const color = {
  violet: '#8F86FF',
  deep: '#6F5BF2',
  night: '#2A1B6B',
  lilac: '#B79CFF',
  pink: '#EF58FF',
  rose: '#FF7FB5',
  warm: '#FFB36B',
  gold: '#FFC94D',
  mint: '#4FD8C0',
  sky: '#5CB8FF',
  red: '#FF5D73',
  quiet: '#A6A7B3',
  text: '#333333',
  mist: '#F1EEFF',
  white: '#FFFFFF',
};

export const { white } = color;

/** The direction of a gradient from top to bottom. */
export const down = { x1: 0, y1: 0, x2: 0, y2: 1 };

/** Named pairs of colours for soft gradients, from the top left to the bottom right. */
export const blend = {
  violet: ['#A79BFF', '#7B6BFA'],
  party: ['#8F86FF', '#EF58FF'],
  pink: ['#FF9BE0', '#EF58FF'],
  rose: ['#FFA3C0', '#FF6D9E'],
  warm: ['#FFD08A', '#FF9A5A'],
  gold: ['#FFE28A', '#FFB52E'],
  mint: ['#7FEBD0', '#2FC3B4'],
  sky: ['#8AD4FF', '#4D95FF'],
  red: ['#FF9A9A', '#FF5468'],
  grey: ['#D6D5E3', '#ABA9BF'],
  night: ['#5B46C9', '#2A1B6B'],
  mist: ['#FAF8FF', '#E6E0FF'],
  green: ['#9FEB8F', '#3FC276'],
};

let count = 0;
/** Names must be unique inside one picture only; starting again keeps the files the same. */
export const startPicture = () => {
  count = 0;
};
const nextId = () => `i${count++}`;

/** A gradient as {defs, fill}; `stops` are colours or [offset, colour, opacity]. */
export function linear(stops, { x1 = 0, y1 = 0, x2 = 1, y2 = 1, units } = {}) {
  const id = nextId();
  const list = stops.map((s, i) => (Array.isArray(s) ? s : [i / (stops.length - 1 || 1), s]));
  const space = units ? ' gradientUnits="userSpaceOnUse"' : '';
  return {
    fill: `url(#${id})`,
    defs: `<defs><linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"${space}>${stopTags(list)}</linearGradient></defs>`,
  };
}

export function radial(stops, { cx = 0.5, cy = 0.5, r = 0.5 } = {}) {
  const id = nextId();
  const list = stops.map((s, i) => (Array.isArray(s) ? s : [i / (stops.length - 1 || 1), s]));
  return {
    fill: `url(#${id})`,
    defs: `<defs><radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${stopTags(list)}</radialGradient></defs>`,
  };
}

const stopTags = (list) =>
  list
    .map(([at, c, o]) => `<stop offset="${at}" stop-color="${c}"${o == null ? '' : ` stop-opacity="${o}"`}/>`)
    .join('');

/** `paint` is a colour, a name in `blend`, or a list of colours for a gradient. */
function paintOf(paint, direction) {
  if (Array.isArray(paint)) return linear(paint, direction);
  if (blend[paint]) return linear(blend[paint], direction);
  return { fill: paint, defs: '' };
}

export function rect(x, y, w, h, r, paint, more = '', direction) {
  const p = paintOf(paint, direction);
  return `${p.defs}<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${p.fill}" ${more}/>`;
}

export function circle(cx, cy, r, paint, more = '') {
  const p = paintOf(paint);
  return `${p.defs}<circle cx="${cx}" cy="${cy}" r="${r}" fill="${p.fill}" ${more}/>`;
}

export function path(d, paint, more = '', direction) {
  const p = paintOf(paint, direction);
  return `${p.defs}<path d="${d}" fill="${p.fill}" ${more}/>`;
}

/** A round light that fades towards its edge. */
export function glow(cx, cy, r, paint, opacity = 0.6) {
  const light = radial([
    [0, paint, opacity],
    [1, paint, 0],
  ]);
  return `${light.defs}<circle cx="${cx}" cy="${cy}" r="${r}" fill="${light.fill}"/>`;
}

/** Soft blur of whatever `body` draws. */
export function blur(body, by) {
  const id = nextId();
  return `<defs><filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${by}"/></filter></defs><g filter="url(#${id})">${body}</g>`;
}

export function shadow(body, { dy = 3, by = 4, tint = '#5A46C8', opacity = 0.3 } = {}) {
  const id = nextId();
  return `<defs><filter id="${id}" x="-40%" y="-40%" width="180%" height="190%"><feDropShadow dx="0" dy="${dy}" stdDeviation="${by}" flood-color="${tint}" flood-opacity="${opacity}"/></filter></defs><g filter="url(#${id})">${body}</g>`;
}

const phosphor = new Map();
/** The paths of a Phosphor icon, drawn on a field of 256 by 256. */
export function iconPaths(name, weight = 'fill') {
  const file = weight === 'regular' ? `${name}.svg` : `${name}-${weight}.svg`;
  const key = `${weight}/${file}`;
  if (!phosphor.has(key)) {
    const svg = readFileSync(require.resolve(`@phosphor-icons/core/assets/${key}`), 'utf8');
    phosphor.set(key, svg.replace(/^<svg[^>]*>/, '').replace('</svg>', ''));
  }
  return phosphor.get(key);
}

/** An icon of one colour (or gradient) centred on cx, cy. */
export function icon(name, cx, cy, size, paint = color.white, weight = 'fill') {
  const p = paintOf(paint, { x1: 30, y1: 20, x2: 226, y2: 236, units: true });
  const k = size / 256;
  return `${p.defs}<g transform="translate(${cx - size / 2} ${cy - size / 2}) scale(${k})" fill="${p.fill}">${iconPaths(name, weight)}</g>`;
}

let emojiSet;
/** A picture of the colourful set centred on cx, cy. */
export function emoji(name, cx, cy, size, turn = 0) {
  emojiSet ??= JSON.parse(readFileSync(require.resolve('@iconify-json/fluent-emoji/icons.json'), 'utf8'));
  const found = emojiSet.icons[name] ?? emojiSet.icons[emojiSet.aliases?.[name]?.parent];
  if (!found) throw new Error(`There is no colourful picture "${name}"`);
  const id = nextId();
  const body = found.body
    .replace(/\bid="([^"]+)"/g, `id="${id}$1"`)
    .replace(/url\(#/g, `url(#${id}`)
    .replace(/href="#/g, `href="#${id}`);
  const k = size / 32;
  return `<g transform="translate(${cx} ${cy}) rotate(${turn}) scale(${k}) translate(-16 -16)">${body}</g>`;
}

/** The sign of another service, for its sign-in and share buttons. */
export function brand(name, cx, cy, size, paint) {
  const drawn = readFileSync(join(dirname(require.resolve('simple-icons')), 'icons', `${name}.svg`), 'utf8');
  return path(
    drawn.match(/ d="([^"]+)"/)[1],
    paint,
    `transform="translate(${cx - size / 2} ${cy - size / 2}) scale(${size / 24})"`,
  );
}

/** A square picture with a large sign on a coloured ground, for covers and entries. */
export function cover(w, h, paint, sign, { size = 0.62, turn = 0, bits = true } = {}) {
  const s = Math.min(w, h);
  const light = radial(
    [
      [0, '#fff', 0.55],
      [1, '#fff', 0],
    ],
    { cx: 0.5, cy: 0.42, r: 0.55 },
  );
  return (
    rect(0, 0, w, h, 0, paint) +
    `<circle cx="${w * 0.92}" cy="${h * 0.08}" r="${s * 0.3}" fill="#fff" opacity="0.13"/><circle cx="${w * 0.05}" cy="${h * 0.95}" r="${s * 0.36}" fill="#fff" opacity="0.12"/>` +
    `${light.defs}<rect width="${w}" height="${h}" fill="${light.fill}"/>` +
    shadow(emoji(sign, w / 2, h * 0.51, s * size, turn), { dy: s * 0.02, by: s * 0.025, opacity: 0.35 }) +
    (bits
      ? glint(w * 0.83, h * 0.24, s * 0.055, '#fff') +
        glint(w * 0.17, h * 0.33, s * 0.035, '#fff', 'opacity="0.85"') +
        glint(w * 0.8, h * 0.8, s * 0.03, '#fff', 'opacity="0.8"')
      : '')
  );
}

/** Small coloured papers, the same at every drawing. */
export function confetti(x, y, w, h, n, seed = 7, opacity = 1) {
  const roll = dice(seed);
  let out = '';
  for (let i = 0; i < n; i++) {
    const px = (x + roll() * w).toFixed(1);
    const py = (y + roll() * h).toFixed(1);
    const c = ['#FFB36B', '#EF58FF', '#8FE8FF', '#FFE28A', '#FF8AB8', '#B79CFF'][i % 6];
    const turn = (roll() * 180).toFixed(0);
    out +=
      i % 3
        ? `<rect x="${px}" y="${py}" width="${(7 + roll() * 7).toFixed(1)}" height="5" rx="2.5" fill="${c}" transform="rotate(${turn} ${px} ${py})"/>`
        : `<circle cx="${px}" cy="${py}" r="${(2 + roll() * 2.5).toFixed(1)}" fill="${c}"/>`;
  }
  return `<g opacity="${opacity}">${out}</g>`;
}

/** Numbers from 0 to 1 that look random and come in the same order at every run. */
export function dice(seed) {
  let s = seed;
  for (let i = 0; i < 3; i++) s = (s * 16807) % 2147483647;
  return () => {
    s = (s * 16807) % 2147483647;
    return s / 2147483647;
  };
}

/** A button's ground: a pill with a light upper edge. */
export function pill(x, y, w, h, paint = 'party', r = h / 2) {
  const light = linear(
    [
      [0, '#fff', 0.45],
      [0.5, '#fff', 0],
    ],
    { x1: 0, y1: 0, x2: 0, y2: 1 },
  );
  return `${rect(x, y, w, h, r, paint, '', { x1: 0, y1: 0, x2: 1, y2: 0.3 })}${light.defs}<rect x="${x + h * 0.06}" y="${y + h * 0.06}" width="${w - h * 0.12}" height="${h * 0.88}" rx="${r * 0.92}" fill="${light.fill}"/>`;
}

/** A star with rounded corners, centred on cx, cy. */
export function star(cx, cy, r, paint = color.white, more = '') {
  const points = [];
  for (let i = 0; i < 10; i++) {
    const a = (Math.PI / 5) * i - Math.PI / 2;
    const d = i % 2 ? r * 0.5 : r;
    points.push(`${(cx + d * Math.cos(a)).toFixed(2)} ${(cy + d * Math.sin(a)).toFixed(2)}`);
  }
  const p = paintOf(paint);
  return `${p.defs}<path d="M${points.join('L')}Z" fill="${p.fill}" stroke="${p.fill}" stroke-width="${r * 0.22}" stroke-linejoin="round" ${more}/>`;
}

/** A four-pointed glint. */
export function glint(cx, cy, r, paint = color.white, more = '') {
  const q = r * 0.16;
  return path(
    `M${cx} ${cy - r}Q${cx + q} ${cy - q} ${cx + r} ${cy}Q${cx + q} ${cy + q} ${cx} ${cy + r}Q${cx - q} ${cy + q} ${cx - r} ${cy}Q${cx - q} ${cy - q} ${cx} ${cy - r}Z`,
    paint,
    more,
  );
}

/** A rounded tile with a soft light on its upper half. */
export function tile(x, y, w, h, r, paint = 'violet') {
  const light = linear(
    [
      [0, '#fff', 0.34],
      [0.55, '#fff', 0],
    ],
    { x1: 0, y1: 0, x2: 0, y2: 1 },
  );
  return `${rect(x, y, w, h, r, paint)}${light.defs}<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${light.fill}"/>`;
}

export function disc(cx, cy, r, paint = 'violet') {
  return tile(cx - r, cy - r, 2 * r, 2 * r, r, paint);
}

/** Keeps what `body` draws inside a rounded box. */
export function clip(body, x, y, w, h, r) {
  const id = nextId();
  return `<defs><clipPath id="${id}"><rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}"/></clipPath></defs><g clip-path="url(#${id})">${body}</g>`;
}

/** What `body` draws, and its mirror image in a picture of this width. */
export function mirrored(body, width) {
  const id = nextId();
  return `<g id="${id}">${body}</g><use href="#${id}" transform="translate(${width} 0) scale(-1 1)"/>`;
}

/** The app's mark: a party mask with laughing eyes under a small moon. 100 by 100, centred. */
export function mark(cx, cy, size, { mask = color.white, eyes = color.deep, moon = color.gold } = {}) {
  const k = size / 100;
  const m = paintOf(mask, { x1: 0, y1: 0, x2: 0, y2: 1 });
  const moonPaint = paintOf(moon);
  return `${m.defs}${moonPaint.defs}<g transform="translate(${cx - size / 2} ${cy - size / 2}) scale(${k})">
<path d="M50 46C42 37 29 33 16 35C9 36 5 41 6 49C8 70 20 83 34 83C42 83 46 77 50 77C54 77 58 83 66 83C80 83 92 70 94 49C95 41 91 36 84 35C71 33 58 37 50 46Z" fill="${m.fill}"/>
<path d="M21 61Q31 47 41 61M59 61Q69 47 79 61" fill="none" stroke="${eyes}" stroke-width="7" stroke-linecap="round"/>
<path d="M57 10A11.5 11.5 0 1 0 61.500 25.500A10 10 0 0 1 57 10Z" fill="${moonPaint.fill}"/>
</g>`;
}

export function svg(w, h, body) {
  return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 ${w} ${h}">${body}</svg>`;
}
