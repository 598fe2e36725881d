/*
 * Draws the tall picture behind a theme as SVG text. A theme is a pair: the two colours of its
 * sky, and a function that takes a random source and returns shapes. themeScene lays the sky first
 * and joins the shapes after it, so their order in the array is the order of painting and a later
 * shape covers an earlier one.
 */
import { gradient, svg } from './drawing.mjs';
import { randomFrom } from './random.mjs';

const [WIDTH, HEIGHT] = [750, 1624];

/** So many shapes at random places above `lowest`. */
const strewn = (random, count, lowest, shape) =>
  Array.from({ length: count }, () => shape(random.int(0, WIDTH), random.int(0, lowest))).join('');

/**
 * With a positive bend the left half rises and the right half, mirrored by t, sinks; a negative
 * bend swaps them. A curve reaches half its bend: top 1300 with bend 130 goes up to 1235, down to
 * 1365 and ends at 1300. The two steps of 375 must add up to WIDTH. The fill runs to the bottom
 * and hides what was painted there before.
 */
const slope = (top, bend, colour) =>
  `<path d="M0 ${top}q190 ${-bend} 375 0t375 0V${HEIGHT}H0z" fill="${colour}"/>`;

/**
 * The point is the left end of the flat base, which z closes from 128 further right.
 */
const cloud = (x, y, colour) =>
  `<path d="M${x} ${y}a34 34 0 0 1 8-66a52 52 0 0 1 98-12a40 40 0 0 1 22 78z" fill="${colour}" opacity=".8"/>`;

const bird = (x, y, colour) =>
  `<path d="M${x} ${y}q16-18 30 0q14-18 30 0" fill="none" stroke="${colour}" stroke-width="5" stroke-linecap="round"/>`;

/**
 * The petals are turned about the origin, 72 degrees apart, before the flower is moved; x and y
 * stay unscaled because translate stands before scale.
 */
function blossom(x, y, size) {
  const petals = [0, 72, 144, 216, 288].map((turn) => `<circle cy="-9" r="7" transform="rotate(${turn})"/>`);
  return `<g transform="translate(${x} ${y}) scale(${size})" fill="#ff9fba">${petals.join('')}<circle r="4" fill="#fff3c4"/></g>`;
}

/** The sky's two colours and what stands before it, by the theme's type. */
const themes = {
  starry: [
    ['#2a2170', '#8f86ff'],
    (random) => [
      strewn(random, 90, 1200, (x, y) => `<circle cx="${x}" cy="${y}" r="${random.int(1, 4)}" fill="#fff"/>`),
      '<path d="M560 260a100 100 0 1 0 96 150a84 84 0 0 1-96-150z" fill="#ffe9a8"/>',
      '<path d="M290 470L130 580" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".7"/>',
      slope(1300, 130, '#5547b8'),
      slope(1440, -110, '#382f6e'),
    ],
  ],
  spring: [
    ['#ffd9e4', '#f4ffe9'],
    (random) => [
      cloud(90, 760, '#fff'),
      slope(1300, 120, '#bfe8a8'),
      slope(1440, -100, '#93d68c'),
      '<path d="M750 200Q560 250 330 420M560 275Q520 400 440 520" fill="none" stroke="#9a6a5a" stroke-width="12" stroke-linecap="round"/>',
      ...[
        [680, 220],
        [560, 270],
        [440, 340],
        [335, 420],
        [515, 400],
        [445, 515],
      ].map(([x, y]) => blossom(x, y, 2.8)),
      strewn(random, 26, HEIGHT, (x, y) => blossom(x, y, 0.6 + random.next())),
    ],
  ],
  seaside: [
    ['#6cc4f7', '#eef8ff'],
    () => [
      cloud(70, 380, '#fff'),
      cloud(500, 620, '#fff'),
      bird(420, 330, '#fff'),
      bird(510, 390, '#fff'),
      slope(1080, 20, '#4db1ec'),
      '<path d="M300 1090V850l130 240zM285 1090V910l-80 180z" fill="#fff"/><path d="M190 1105h250l-40 50H225z" fill="#ff8f7a"/>',
      slope(1170, -50, '#2f9be0'),
      slope(1400, 60, '#e6f7ff'),
      slope(1440, 70, '#ffe9b8'),
    ],
  ],
  dusk: [
    ['#e9799b', '#ffd98a'],
    () => [
      cloud(60, 460, '#ffc3a6'),
      cloud(520, 700, '#ffd9b0'),
      bird(400, 420, '#8a3f62'),
      bird(480, 480, '#8a3f62'),
      '<circle cx="400" cy="1230" r="240" fill="#fff3c4" opacity=".35"/><circle cx="400" cy="1230" r="170" fill="#fff3c4"/>',
      slope(1290, 110, '#d9665f'),
      slope(1440, -110, '#8a3f62'),
    ],
  ],
};

/** The ground of a theme of the app, as tall as a phone. */
export function themeScene(type) {
  // An unknown type gets the starry sky and shapes, though its random source is still named after
  // the type itself.
  const [sky, shapes] = themes[type] ?? themes.starry;
  const ground = `<defs>${gradient('b', sky, 0)}</defs><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#b)"/>`;
  return svg(WIDTH, HEIGHT, ground + shapes(randomFrom(`theme${type}`)).join(''));
}
