/*
 * Draws a picture of a wished size as SVG from a seed. `scene` hands seeds that name a motif to
 * `motifScene`; for others it picks a ground function, paints a sky and lays the ground and the
 * title over it. The ground functions share one generator with the sky, so the order of the random
 * calls is part of the result: moving or adding one changes the pictures of existing seeds.
 */
import { escapeText, gradient, skies, svg } from './drawing.mjs';
import { motifShapes, motifs } from './motifs/motifs.mjs';
import { randomFrom } from './random.mjs';

/**
 * Paints from back to front: each layer starts lower, rises less and is darker and more opaque.
 * `T` mirrors the control point of the curve before it, so a crest on the left runs smoothly into
 * a dip on the right.
 */
function hills(random, width, height) {
  const layers = [];
  for (let layer = 0; layer < 3; layer++) {
    const base = height * (0.58 + layer * 0.14);
    const rise = height * (0.2 - layer * 0.04);
    const [a, b, c] = [random.next(), random.next(), random.next()].map((n) => base - rise * n);
    layers.push(
      `<path d="M0 ${a.toFixed()}Q${width * 0.2} ${(b - rise).toFixed()} ${width * 0.45} ${b.toFixed()}T${width} ${c.toFixed()}V${height}H0z" fill="#${['6a5acd', '4f4499', '382f6e'][layer]}" opacity="${0.34 + layer * 0.16}"/>`,
    );
  }
  return layers.join('');
}

/**
 * Sets houses side by side until they pass the right edge; the first begins at -8 and is cut off
 * by the left one. Rounding the width up keeps it at 1 or more, so the loop moves on even in a
 * tiny picture.
 */
function city(random, width, height) {
  let x = -8;
  let houses = '';
  while (x < width) {
    const w = random.int(Math.ceil(width * 0.05), Math.ceil(width * 0.11));
    const h = height * (0.2 + random.next() * 0.34);
    houses += `<rect x="${x}" y="${(height - h).toFixed()}" width="${w}" height="${h.toFixed()}" rx="4" fill="#3c3372" opacity="${(0.4 + random.next() * 0.3).toFixed(2)}"/>`;
    // Windows 0 and 2 share the left column and 1 stands in the right one, each a fifth of the
    // house lower than the last.
    for (let i = 0; i < 3; i++) {
      houses += `<rect x="${x + w * 0.2 + (i % 2) * w * 0.35}" y="${(height - h * (0.85 - i * 0.2)).toFixed()}" width="${(w * 0.16).toFixed(1)}" height="${(w * 0.2).toFixed(1)}" rx="1" fill="#ffe9a8" opacity=".85"/>`;
    }
    x += w + random.int(0, 6);
  }
  return houses;
}

/**
 * The water begins at 62% of the height. Each wave has a row of its own, a ninth of the water
 * apart, and only its length and sideways place are random.
 */
function sea(random, width, height) {
  const line = height * 0.62;
  let waves = `<rect y="${line}" width="${width}" height="${height - line}" fill="#4d6fd6" opacity=".42"/>`;
  for (let i = 0; i < 9; i++) {
    const w = width * (0.08 + random.next() * 0.2);
    waves += `<rect x="${(random.next() * width).toFixed()}" y="${(line + (i + 0.6) * ((height - line) / 9)).toFixed()}" width="${w.toFixed()}" height="3" rx="1.5" fill="#fff" opacity=".45"/>`;
  }
  return waves;
}

/** Shapes of a ground that is drawn 100 wide and 60 high, standing on the lower edge. */
const standing = (width, height, shapes) => {
  // Dividing by 80 rather than 60 leaves at least a quarter of the height free above the shapes.
  // For 300 by 160 the scale is 2 and the shift (50, 40).
  const scale = Math.min(width / 100, height / 80);
  return `<g transform="translate(${(width - 100 * scale) / 2} ${height - 60 * scale}) scale(${scale})">${shapes}</g>`;
};

const meadow = (width, height) =>
  `<path d="M0 ${height * 0.86}Q${width * 0.4} ${height * 0.76} ${width} ${height * 0.88}V${height}H0z" fill="#382f6e" opacity=".7"/>`;

/**
 * Three rows from back to front, each taller, lower and more opaque. A row is a single path, so
 * its opacity applies once and overlapping firs do not show through each other.
 */
function forest(random, width, height) {
  const rows = ['#6a5acd', '#4f4499', '#2f2762'].map((colour, row) => {
    const tall = Math.min(height, width) * (0.2 + row * 0.05);
    const foot = height * (0.72 + row * 0.11);
    // The soil starts one unit above the feet of the firs, which hides a seam between them.
    let firs = `M0 ${foot - 1}H${width}V${height}H0z`;
    for (let x = 0; x < width + tall; x += tall * (0.3 + random.next() * 0.25)) {
      const h = tall * (0.7 + random.next() * 0.5);
      for (const part of [1, 0.68])
        firs += `M${x.toFixed()} ${(foot - h).toFixed()}l${h * part * 0.3} ${h * part}h${-h * part * 0.6}z`;
    }
    return `<path d="${firs}" fill="${colour}" opacity="${0.5 + row * 0.22}"/>`;
  });
  return rows.join('');
}

/**
 * A peak is a triangle twice as wide as it is high, standing on the lower edge. Its snow is
 * measured in sixteenths of the height: 4 down along the slopes, 5 in the middle. The peak called
 * last lies in front, and the meadow covers the feet of all three.
 */
function peaks(random, width, height) {
  const peak = (place, share, colour) => {
    const h = height * share * (0.85 + random.next() * 0.3);
    const top = `M${(width * (place + random.next() * 0.1)).toFixed()} ${(height - h).toFixed()}`;
    const u = h / 16;
    return `<path d="${top}l${h} ${h}h${-2 * h}z" fill="${colour}"/><path d="${top}l${4 * u} ${4 * u}l${-2.5 * u} ${-u}l${-1.5 * u} ${2 * u}l${-1.5 * u} ${-2 * u}l${-2.5 * u} ${u}z" fill="#fff" opacity=".9"/>`;
  };
  return `${peak(0.75, 0.46, '#9486e4')}${peak(0.1, 0.42, '#7d6ed6')}${peak(0.42, 0.54, '#6557bd')}${meadow(width, height)}`;
}

function fair(random, width, height) {
  const cabins = ['#ffd76a', '#ff8fab', '#7fe8c8', '#8fd0ff'];
  const turn = random.next();
  // Eight spokes stand 45 degrees apart, turned by up to one radian. The four colours repeat, so
  // opposite cabins match.
  const spokes = Array.from({ length: 8 }, (_, i) => {
    const [x, y] = [Math.cos, Math.sin].map((side) => (21 * side(turn + (i * Math.PI) / 4)).toFixed(1));
    return `<path d="M0 0L${x} ${y}"/><circle cx="${x}" cy="${y}" r="3" fill="${cabins[i % 4]}" stroke="none"/>`;
  });
  const wheel = `<g transform="translate(68 20)" fill="none" stroke="#fff" stroke-opacity=".6" stroke-width=".8"><circle r="21"/><circle r="12"/><path d="M-11 34L0 0l11 34" stroke-width="1.8"/>${spokes.join('')}</g>`;
  const tent =
    '<path d="M11 36h32l2 18H9z" fill="#b565c9"/><path d="M27 40l6 14H21z" fill="#4f4499"/><path d="M27 18q6 13 20 19H7q14-6 20-19z" fill="#ff7eb6"/><path d="M27 18q2 12 7 19H20q5-7 7-19z" fill="#fff3f7"/><path d="M27 19v-8l7 2.500l-6 2.500z" fill="#ffd76a"/>';
  return `${hills(random, width, height)}${standing(width, height, wheel + tent)}`;
}

/**
 * Only the sideways place of a balloon varies, by up to 6 units; these numbers are drawn before
 * those of the hills.
 */
function balloons(random, width, height) {
  const balloon = (x, y, scale, colour) =>
    `<g transform="translate(${x + random.int(-6, 6)} ${y}) scale(${scale})"><path d="M-3 14l1 5h4l1-5" fill="none" stroke="#fff" stroke-width=".6"/><rect x="-2.500" y="18" width="5" height="4" rx="1" fill="#b9793f"/><path d="M-3 14C-20-4-10-14 0-14S20-4 3 14z" fill="${colour}"/><path d="M-1 14C-8-4-4-14 0-14S8-4 1 14z" fill="#fff" opacity=".8"/></g>`;
  const flight = balloon(30, 8, 1.1, '#ff6f91') + balloon(68, 20, 0.65, '#ffb454');
  return `${hills(random, width, height)}${standing(width, height, flight)}`;
}

/** These leave room for a title. */
const plainGrounds = [hills, city, sea, forest];
const grounds = [...plainGrounds, peaks, fair, balloons];

/** The title stands beside the motif of a wide picture, and above that of any other. */
function motifScene(name, seed, width, height, title) {
  if (!title) return svg(width, height, motifShapes(name, seed, width, height));
  const isWide = width > height * 1.5;
  // A 600 by 300 picture counts as wide: a title of ten characters gets min(60, 300 / 10) = 30.
  // The length cannot be zero, as an empty title has returned above.
  const size = Math.min(height * 0.2, (width * (isWide ? 0.5 : 0.84)) / [...title].length);
  const [x, y] = isWide ? [width * 0.3, height * 0.5] : [width / 2, height * 0.2];
  return svg(
    width,
    height,
    `${motifShapes(name, seed, width, height, isWide ? 0.76 : 0.5)}<text x="${x}" y="${y}" text-anchor="middle" font-family="PingFang SC,Noto Sans CJK SC,sans-serif" font-weight="900" font-size="${size}" fill="#fff" stroke="#352a7a" stroke-width="${size * 0.16}" stroke-linejoin="round" paint-order="stroke">${escapeText(title)}</text>`,
  );
}

/** The motif that the seed begins with ("photo/beach-12"), or else a quiet landscape. */
export function scene(seed, width, height, title = '') {
  // Takes the word right before a hyphen: "photo/beach-12" gives "beach". `hasOwn` keeps inherited
  // names such as "constructor" from passing as motifs.
  const name = /(\w+)-/.exec(seed)?.[1];
  if (Object.hasOwn(motifs, name)) return motifScene(name, seed, width, height, title);
  const random = randomFrom(`scene${seed}`);
  const size = Math.min(width, height);
  const ground = random.pick(title ? plainGrounds : grounds);
  // With a title the disc stands at 84% of the width and no random number is drawn for it, so a
  // title also changes the stars and what follows.
  let sky = `<circle cx="${(width * (title ? 0.84 : 0.2 + random.next() * 0.6)).toFixed()}" cy="${(height * (0.2 + random.next() * 0.2)).toFixed()}" r="${(size * 0.12).toFixed()}" fill="#fff" opacity=".75"/>`;
  for (let i = 0; i < 14; i++) {
    sky += `<circle cx="${(random.next() * width).toFixed()}" cy="${(random.next() * height * 0.55).toFixed()}" r="${(1 + random.next() * size * 0.008).toFixed(1)}" fill="#fff" opacity="${(0.35 + random.next() * 0.5).toFixed(2)}"/>`;
  }
  const words = title
    ? `<text x="${width * 0.06}" y="${height * 0.54}" font-family="PingFang SC,Noto Sans CJK SC,sans-serif" font-weight="700" font-size="${Math.min(height * 0.24, (width * 0.84) / [...title].length)}" fill="#fff" stroke="#4f4499" stroke-opacity=".35" stroke-width="${height * 0.012}" paint-order="stroke">${escapeText(title)}</text>`
    : '';
  return svg(
    width,
    height,
    `<defs>${gradient('b', random.pick(skies), 0.3)}</defs><rect width="${width}" height="${height}" fill="url(#b)"/>${sky}${ground(random, width, height)}${words}`,
  );
}
