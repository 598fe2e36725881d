/*
 * Draws night pictures with rows of firs: a tile with a title and a wolf or a thing before the
 * moon, and a wider strip with a castle. Both seed a generator from their arguments and hand it on
 * to `firs`, so equal arguments give the same layout as long as the order of the random calls
 * stays the same.
 */
import { svgAnswer } from './answers.mjs';
import { escapeText, gradient, svg } from './drawing.mjs';
import { randomFrom } from './random.mjs';
import { things } from './things.mjs';

const skies = {
  violet: ['#4630b0', '#b866e8'],
  blue: ['#22409c', '#4fb4f0'],
  green: ['#14606e', '#52cfa4'],
  pink: ['#8a2f9c', '#ff8fb8'],
  amber: ['#93386a', '#ffab5e'],
  blood: ['#35103f', '#d2405f'],
};

/**
 * Its feet are at y 100, not 92, which matters to callers that place it with `put`.
 */
export const howling =
  '<path d="M24 2l5 9 5-8 9 13 12 1-5 6 10 5-5 4q6 14 15 26q9 12 9 28q9 0 13-12q7 20-10 26H40q0-5 7-6l-5-22-2 22v6H27q0-5 6-6l-3-32q-6-12-2-28l-6-12 5 1z" fill="#1b1150"/>';

/**
 * Strides from left of the picture to beyond its right edge by 0.3 to 0.6 of `size`, for `next()`
 * between 0 and 1. `size` must be above 0, or `x` never grows and the loop does not end.
 */
function firs(random, width, foot, size, opacity) {
  let trees = '';
  for (let x = -10; x < width + 20; x += size * (0.3 + random.next() * 0.3)) {
    const k = ((0.6 + random.next() * 0.6) * size) / 100;
    trees += `<path d="M0-100l20 38h-9l20 34H19L40 10h-80l21-38h-12l20-34h-9z" transform="translate(${x.toFixed()} ${foot}) scale(${k.toFixed(2)})"/>`;
  }
  return `<g fill="#1b1150" opacity="${opacity}">${trees}</g>`;
}

const words = (text, y, size, weight, opacity) =>
  `<text x="34" y="${y}" font-family="PingFang SC,Noto Sans CJK SC,sans-serif" font-weight="${weight}" font-size="${size}" fill="#fff" opacity="${opacity}">${escapeText(text)}</text>`;

/** `thing` is one of `things`; without it a wolf howls. */
export function nightTile({ width = 707, height = 194, sky = 'violet', thing, title = '', line = '' }) {
  const random = randomFrom(`${title}${sky}`);
  const isHalf = width < 400;
  const size = height * (isHalf ? 0.5 : 0.8);
  // The moon's centre, which also places the figure. The default 707 by 194 gives size 155.2 and
  // about (575, 101); a half tile of 340 gives size 97 and about (272, 120).
  const [x, y] = [width - size * (isHalf ? 0.7 : 0.85), height * (isHalf ? 0.62 : 0.52)];
  const stars = Array.from(
    { length: 26 },
    () =>
      `<circle cx="${random.int(0, width)}" cy="${random.int(0, height * 0.7)}" r="${(0.8 + random.next() * 1.4).toFixed(1)}"/>`,
  ).join('');
  // Without a second line the title moves down, from 101 to 120 at height 194.
  const titleY = height * (line ? 0.52 : 0.62);
  return svgAnswer(
    svg(
      width,
      height,
      `<defs>${gradient('s', skies[sky], 1)}<clipPath id="c"><rect width="${width}" height="${height}" rx="24"/></clipPath></defs>
<g clip-path="url(#c)"><rect width="${width}" height="${height}" fill="url(#s)"/><g fill="#fff" opacity=".6">${stars}</g>
<g fill="#fff3d0"><circle cx="${x}" cy="${y}" r="${size * 0.72}" opacity=".14"/><circle cx="${x}" cy="${y}" r="${size * 0.52}"/></g>
${firs(random, width, height, height * 0.36, 0.28)}
<g transform="translate(${x - size * 0.42} ${y - size * (thing ? 0.42 : 0.3)}) scale(${size / 119})">${things[thing] ?? howling}</g>
${firs(random, width, height + 6, height * 0.17, 0.9)}
${words(title, titleY, Math.min(isHalf ? 38 : 52, height * 0.36), 800, 1)}${words(line, titleY + 40, isHalf ? 20 : 24, 400, 0.85)}</g>
<rect x="1" y="1" width="${width - 2}" height="${height - 2}" rx="23" fill="none" stroke="#ffe9b0" stroke-opacity=".55" stroke-width="2"/>`,
    ),
  );
}

/** The ground of a room to watch: its players and texts lie over it. */
export function nightStrip(number) {
  const random = randomFrom(`strip${number}`);
  // The remainder reaches the first five skies, so `blood` is left to tiles that name it. `number`
  // must be a whole number from 0 up.
  const sky = Object.values(skies)[number % 5];
  return svgAnswer(
    svg(
      682,
      242,
      `<defs>${gradient('s', sky, 1)}</defs><rect width="682" height="242" fill="url(#s)"/>
<g opacity=".35" transform="translate(520 70) scale(1.600)">${things.castle}</g>${firs(random, 682, 242, 120, 0.3)}${firs(random, 682, 246, 70, 0.6)}`,
    ),
  );
}
