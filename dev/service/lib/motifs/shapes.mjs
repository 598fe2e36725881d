/** Short ways to write shapes. Motifs are drawn 100 by 100, with the floor beginning at 70. */
export const box = (x, y, width, height, fill, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
export const dot = (x, y, r, fill) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
export const oval = (x, y, rx, ry, fill) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;
export const shape = (d, fill) => `<path d="${d}" fill="${fill}"/>`;
export const line = (d, colour, width) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
export const faint = (opacity, shapes) => `<g opacity="${opacity}">${shapes}</g>`;
export const mirrored = (shapes) => `<g transform="matrix(-1 0 0 1 100 0)">${shapes}</g>`;

/** Stands a drawing of 100 by 100 on the point, `size` wide. */
export const put = (shapes, x, y, size, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 100}) translate(-50 -92)">${shapes}</g>`;

export const times = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');

/** Repeats a drawing every `step` from one side of the view to the other. */
export function across({ left, right }, step, draw) {
  const first = Math.floor(left / step);
  return times(Math.ceil(right / step) - first + 1, (i) => draw((first + i) * step, i));
}

/** Strews a drawing over the view above `lowest`: `count` of them to a square picture. */
export function strew({ left, right, top, random }, count, draw, lowest = 60) {
  const share = ((right - left) * (lowest - top)) / (100 * lowest);
  return times(Math.round(count * share), (i) => draw(random.int(left, right), random.int(top, lowest), i));
}
