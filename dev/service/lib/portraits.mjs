/*
 * Builds a portrait as SVG from a name that gives a style and one or more people. `portrait` looks
 * the style up, draws each person in a scaled group and stacks ground, people and overlay in that
 * order. Clothes use the person's own 200 by 200 and scale with them, while overlays use the 600
 * by 600 of the picture.
 */
import { svg } from './drawing.mjs';
import { bright } from './motifs/colours.mjs';
import { motifShapes } from './motifs/motifs.mjs';
import { props } from './motifs/props.mjs';
import { box, dot, faint, line, oval, put, shape, times } from './motifs/shapes.mjs';
import { person } from './people.mjs';
import { randomFrom } from './random.mjs';
import { things } from './things.mjs';

// What people wear is drawn over their 200 by 200.
const coat = (colour) => shape('M47 200q2-49 53-49t53 49z', colour);
/**
 * The ears mirror each other about x = 100: the outer tips are at 54 and 146.
 */
const catEars =
  shape('M58 72l-4-42 34 20zM142 72l4-42-34 20z', '#fff') +
  shape('M63 60l-2-19 15 9zM137 60l2-19-15 9z', '#ff9fb5');
const beret =
  coat('#2f5a8c') + put(oval(50, 70, 50, 20, '#c9384f') + box(47, 42, 6, 12, '#c9384f', 3), 98, 70, 100, -10);
const robe = `${coat('#d9443f')}${line('M86 152l26 46M114 152l-14 22', '#fff1dc', 7)}${dot(100, 38, 17, '#3b2f3f')}${line('M70 30l62 14v22', '#ffd76a', 4)}`;
const visor = `${coat('#1b1150')}${line('M62 196l18-32h40l18 32', '#4ff0e0', 3)}${box(60, 92, 80, 22, '#4ff0e0bb', 9)}${box(50, 88, 13, 32, '#ff4fc8', 6)}${box(137, 88, 13, 32, '#ff4fc8', 6)}`;
/**
 * The flowers lie on a parabola: i = 3 gives the top at (100, 52), i = 0 the left end at (61,
 * 71.8).
 */
const wreath = times(
  7,
  (i) =>
    dot(61 + i * 13, 52 + (i - 3) ** 2 * 2.2, 8, bright(i)) +
    dot(61 + i * 13, 52 + (i - 3) ** 2 * 2.2, 3, '#fff'),
);
const bowTie = coat('#2f2a5a') + shape('M84 152l16 40 16-40z', '#fff') + put(things.bow, 100, 174, 30);
const uniform =
  coat('#fff') + line('M76 158l24 26 24-26', '#3f6fd0', 10) + shape('M100 180l-11 18h22z', '#ff6f6f');
const woollens = `${put(things.scarf, 100, 204, 104)}${shape('M56 74q4-40 44-40t44 40z', '#ff7b7b')}${box(52, 64, 96, 15, '#fff', 7)}${dot(100, 32, 10, '#fff')}`;

// These lie over the whole picture, 600 by 600.
const border = (colour, width) => line('M0 0h600v600H0z', colour, width);
/**
 * Each line runs along the picture's edge, so only its inner half shows: 38, 26 and 10 units. The
 * widest must come first, or it would cover the others.
 */
const giltFrame = border('#b9792f', 76) + border('#ffd76a', 52) + border('#d9a03f', 20);
const sepia = box(0, 0, 600, 600, '#b9793f55');
const film =
  sepia +
  [0, 540]
    .map(
      (x) => box(x, 0, 60, 600, '#241a2a') + times(10, (i) => box(x + 16, 14 + i * 60, 28, 32, '#ffe9d2', 6)),
    )
    .join('');
/**
 * The remainders scatter the dots without random numbers, so they lie alike in each picture: i = 3
 * gives (99, 453).
 */
const washes =
  faint(
    0.2,
    times(10, (i) => dot((i * 233) % 600, (i * 151) % 600, 90, bright(i))),
  ) + border('#fffd', 44);

/** The styles in the order in which the service offers them. `men` is what they wear instead. */
const styles = {
  single1: { ground: 'garden', wear: uniform + catEars },
  single2: { ground: 'nightSky', wear: beret, over: giltFrame },
  single3: { ground: 'market', wear: robe },
  single4: { ground: 'disco', wear: visor },
  single5: { ground: 'castle', wear: coat('#c48bff') + put(things.crownhat, 100, 66, 58) },
  single6: { ground: 'summit', inPixels: true },
  single7: { ground: 'sunset', over: film },
  single8: { ground: 'rainbow', wear: wreath, over: washes },
  couple1: { ground: 'wedding', wear: coat('#fff') + wreath + put(props.heart, 100, 196, 26), men: bowTie },
  couple2: { ground: 'school', wear: uniform },
  couple3: { ground: 'palace', wear: robe },
  couple4: { ground: 'beach', wear: put(things.strawhat, 100, 100, 130) },
  couple5: { ground: 'snow', wear: woollens },
  couple6: { ground: 'radio', wear: beret, men: bowTie, over: sepia + border('#fff1dc', 44) },
};

/**
 * Each row holds the left half only and is mirrored, which makes 12 by 12 squares of 13 units.
 * They span 22 to 178 across and end at 200, the lower edge. A new row must keep to six letters.
 */
function pixelPerson(seed) {
  const side = seed.startsWith('m') ? '.' : 'h';
  const halves = [
    '...hhh',
    '..hhhh',
    '.hhhhh',
    '.hhshs',
    '.hssss',
    '.hsess',
    '.xcsss',
    '.xsssm',
    '.xxsss',
    '.xxtts',
    '.ttttt',
    '.ttttt',
  ];
  const colours = { h: '#5a3b2e', s: '#ffd7ba', e: '#43364c', c: '#ffa9ae', m: '#e2596f', t: '#ff6f91' };
  // "x" becomes hair, or a gap for seeds that begin with "m". "." has no colour, so its square is
  // left out.
  const rows = halves.map((half) =>
    [...half, ...[...half].reverse()].map((letter) => colours[letter === 'x' ? side : letter]),
  );
  const pixels = rows.flatMap((row, y) =>
    row.map((fill, x) => (fill ? box(22 + x * 13, 44 + y * 13, 13, 13, fill) : '')),
  );
  return `<g shape-rendering="crispEdges">${pixels.join('')}</g>`;
}

/** A person as a picture generator paints them, 600 by 600: "single3_f12", or two as "couple1_f12+m7". */
export function portrait(name) {
  const [style, people = ''] = name.split('_');
  // `men` takes its default from `wear`, so it has to stand after it. An unknown style falls back
  // to single1.
  const { ground, wear = '', men = wear, over = '', inPixels } = styles[style] ?? styles.single1;
  const seeds = people.split('+');
  const drawn = seeds.map((seed, i) => {
    // Both scales put the feet of the 200 units at 600: 140 + 200 * 2.3 and 40 + 200 * 2.8. A pair
    // overlaps, spanning -45 to 415 and 185 to 645.
    const place =
      seeds.length > 1 ? `translate(${i * 230 - 45} 140) scale(2.3)` : 'translate(20 40) scale(2.8)';
    // The generator is seeded by the person alone, so a seed starts the same row of numbers in
    // each style.
    const painted = person(randomFrom(`avatar${seed}`), seed) + (seed.startsWith('m') ? men : wear);
    return `<g transform="${place}">${inPixels ? pixelPerson(seed) : painted}</g>`;
  });
  return svg(600, 600, motifShapes(ground, name, 600, 600) + drawn.join('') + over);
}
