/*
 * Draws an advertisement as SVG from a name with a kind and a size, plus an optional text. The
 * shape of the picture decides the layout first: a wide one has its words on the left and the
 * thing on the right, any other has the thing above the words. That place and size then steer the
 * rays, glints and fonts, and a clip path cuts off whatever runs past the edge.
 */
import { escapeText, gradient, svg } from './drawing.mjs';
import { gameThings } from './gameThings.mjs';
import { randomFrom } from './random.mjs';
import { things } from './things.mjs';

/** Grounds by thing; the first one serves all others. */
const grounds = {
  castle: ['#5b46e0', '#c86bf5'],
  whale: ['#2b2f9e', '#45b4f5'],
  rocket: ['#33208c', '#ff7bb0'],
  rose: ['#ff5f95', '#ffb199'],
  crownhat: ['#e2456f', '#ffa04d'],
  car: ['#1fa9b8', '#8fe3b4'],
  ZHUOQIU2: ['#0e9f82', '#7fe3b4'],
  VEXOR: ['#3340b8', '#6fb4f5'],
  MONKEY_ROB: ['#3fb56b', '#c8ea6b'],
  LUDO: ['#2f8df2', '#8fdbff'],
  DRAW: ['#ff7f4d', '#ffc266'],
  DOMINO: ['#7a4ff0', '#c9a0ff'],
  UMO: ['#f2547d', '#ffa3a0'],
  cake: ['#f25fb8', '#a98bff'],
};

/**
 * The curves between the four tips bend towards the centre, which makes a star with hollow sides.
 */
const glint = (x, y, r, opacity) =>
  `<path d="M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}z" fill="#fff" opacity="${opacity}"/>`;

/** An advertisement: "castle-720x160" with "title|second line"; "-round" after it rounds the corners. */
export function poster(name, text = '') {
  // A name that does not match gets all the defaults: a castle, 720 by 160, with square corners.
  const [, kind = 'castle', w = 720, h = 160, round] =
    /^(\w+)-(\d{2,4})x(\d{2,4})(-round)?$/.exec(name) ?? [];
  const [width, height] = [Number(w), Number(h)];
  const [title = '', line = ''] = text.split('|');
  // The text is not part of the seed, so new words alone do not reshuffle the random numbers.
  const random = randomFrom(`poster${name}`);
  const isWide = width > height * 1.4;
  // For 720 by 160 this is min(137.6, 244.8) = 137.6, centred at (576, 83.2).
  const size = isWide ? Math.min(height * 0.86, width * 0.34) : width * (text ? 0.56 : 0.76);
  const [x, y] = isWide
    ? [width * 0.8, height * 0.52]
    : [width / 2, height * (width === height && !text ? 0.5 : 0.4)];

  let lights = '';
  for (let ray = 0; ray < 12; ray++) {
    lights += `<path d="M0 0L${width} -${width * 0.12}V${width * 0.12}z" transform="translate(${x} ${y}) rotate(${ray * 30})" fill="url(#r)"/>`;
  }
  for (let i = 0; i < 12; i++) {
    // Glints keep to the right part of a wide picture and to the upper two thirds of others,
    // mostly clear of the words.
    const place = [
      width * (isWide ? 0.52 + random.next() * 0.46 : random.next()),
      height * random.next() * (isWide ? 1 : 0.66),
    ];
    lights += glint(...place.map(Math.round), Math.round(3 + random.next() * size * 0.06), 0.85);
  }

  // Counts each character as one font size wide. At 720 by 160, six characters get 48, ten get
  // 40.32. The 1 avoids a division by zero for an empty title.
  const titleSize = Math.min(
    isWide ? height * 0.3 : width * 0.12,
    (width * (isWide ? 0.56 : 0.86)) / Math.max(1, [...title].length),
  );
  const lineSize = Math.min(
    titleSize * 0.55,
    (width * (isWide ? 0.56 : 0.76)) / Math.max(1, [...line].length),
  );
  const [left, base] = isWide ? [width * 0.055, height * (line ? 0.48 : 0.6)] : [width / 2, height * 0.8];
  const words = `<g font-family="PingFang SC,Noto Sans CJK SC,sans-serif" text-anchor="${isWide ? 'start' : 'middle'}">
<g font-weight="900" font-size="${titleSize}"><text x="${left}" y="${base + titleSize * 0.06}" fill="#2a1b6b" opacity=".3">${escapeText(title)}</text><text x="${left}" y="${base}" fill="url(#t)">${escapeText(title)}</text></g>
<text x="${left}" y="${base + lineSize * 1.9}" font-size="${lineSize}" font-weight="500" fill="#fff" opacity=".92">${escapeText(line)}</text></g>`;

  return svg(
    width,
    height,
    `<defs>${gradient('b', grounds[kind] ?? grounds.castle)}${gradient('t', ['#ffffff', '#ffeab0'], 0)}
<linearGradient id="r"><stop stop-color="#fff" stop-opacity=".26"/><stop offset=".45" stop-color="#fff" stop-opacity="0"/></linearGradient>
<radialGradient id="g"><stop stop-color="#fff" stop-opacity=".75"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
<clipPath id="c"><rect width="${width}" height="${height}" rx="${round ? 24 : 0}"/></clipPath></defs><g clip-path="url(#c)">
<rect width="${width}" height="${height}" fill="url(#b)"/><circle cx="${x}" cy="${y}" r="${size * 0.85}" fill="url(#g)"/>${lights}
<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 100})" style="filter:drop-shadow(0 3px 3px #2a1b6b55)">${things[kind] ?? gameThings[kind] ?? things.giftbox}</g>${words}</g>`,
  );
}
