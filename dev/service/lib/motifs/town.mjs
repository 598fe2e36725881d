/*
 * Holds recipes for scenes: some skies to choose from, a floor colour and a `draw` that returns
 * SVG fragments listed from back to front. Main subjects sit at fixed places between 0 and 100,
 * while skylines, walls and repeated pieces run from `view.left` to `view.right`, so that a wide
 * picture has no bare sides. Random choices come from `view.random` in the order of the list, so a
 * call put in earlier can change what the later ones receive.
 */
import { howling } from '../nightTiles.mjs';
import { things } from '../things.mjs';
import { animals, pet } from './animals.mjs';
import { clouds, fairyLights, firs, glow, hills, moon, petals, skyline, stars } from './backdrops.mjs';
import { day, deepBlue, dusk, evening, night, rosy } from './colours.mjs';
import { props } from './props.mjs';
import { across, box, dot, faint, line, oval, put, shape, strew, times } from './shapes.mjs';

/**
 * Draws a roof centred on 50 with its tips at height `y`. For `y` 26 and `half` 27 it starts at
 * (23, 26), rises to (39, 15), runs 2 * 27 - 32 = 22 along the ridge and comes down to (77, 26).
 * `half` must be over 16, or the ridge has no length or runs backwards.
 */
const roof = (y, half) =>
  shape(
    `M${50 - half} ${y}q10 1 16-11h${2 * half - 32}q6 12 16 11q-3 4-9 4H${59 - half}q-6 0-9-4z`,
    '#ffc14f',
  );
/**
 * A stall 36 wide from `x`: six awning strips of 6 make up the width, so `x` 11 ends at 47. The
 * counter, from 63 down, is painted after the wares and hides their foot at 64.
 */
const stall = (x, colour, wares) =>
  `${box(x + 2, 44, 32, 28, '#ffd98a')}${put(wares, x + 18, 64, 17)}${box(x, 63, 36, 12, '#8f4a3f', 1)}${times(6, (i) => box(x + i * 6, 35, 6, 12, i % 2 ? '#fff3f7' : colour, 2.5))}`;

/** Streets and buildings. */
export const town = {
  rooftops: {
    skies: [dusk, deepBlue, evening],
    floor: '#3a2a6e',
    // The far skyline and the band below it share one group, so the opacity applies to them
    // together and no darker overlap shows.
    draw: (view) => [
      clouds(view, '#ffd9e066'),
      moon(view.random.int(24, 76), 28, 10),
      faint(0.45, skyline(view, 60, '#5a4aa8') + box(view.left, 60, view.right - view.left, 10, '#5a4aa8')),
      skyline(view, 70, '#3f3284'),
      across(view, 7, (x) => line(`M${x} 80V68h7`, '#1f1650', 1)),
      put(pet(`cat-${view.random.int(0, 4)}`), 70, 82, 26),
      put(props.plant, 22, 82, 17),
    ],
  },
  train: {
    skies: [day, evening],
    floor: '#6fbf6a',
    // A viaduct piece is 18.3 wide at a step of 18, so neighbours overlap and leave no seam. Its
    // top at 61 is also the train's lower edge; move both together.
    draw: (view) => [
      clouds(view),
      hills(view, '#5fb59a'),
      across(view, 18, (x) => shape(`M${x} 61h18.300v19h-2.300v-7a7 7 0 0 0-14 0v7h-2z`, '#ffe9d2')),
      shape(`M${view.left} 46H62q16 2 26 15H${view.left}z`, '#fff'),
      box(view.left, 56, 79 - view.left, 2, '#ff6f91'),
      across({ left: view.left, right: 54 }, 9, (x) => box(x, 49, 6, 4.5, '#3f5fb0', 1)),
      shape('M65 49q7 1 12 5H65z', '#3f5fb0'),
    ],
  },
  rain: {
    skies: [deepBlue, ['#4f5a9e', '#a9c4e8']],
    floor: '#33407a',
    // The frog comes after the parasol and covers its pole. The turn of -8 brings the parasol's
    // top about 7 to the left, over the frog.
    draw: (view) => [
      faint(0.6, skyline(view, 70, '#2f3a7a')),
      strew(view, 36, (x, y) => line(`M${x} ${y}l-1.500 5`, '#fff7', 0.5), 76),
      oval(50, 80, 30, 4, '#8fc4ff66'),
      put(props.parasol, 56, 76, 62, -8),
      put(animals.frog, 42, 80, 26),
    ],
  },
  market: {
    skies: [night, dusk],
    floor: '#5a2f5a',
    // A lantern of size 16 with its foot at 26 has its top at 26 - 92 * 0.16 = 11.28, right under
    // the cord at 11, and its middle at 18, where the glow lies.
    draw: (view) => [
      stars(view),
      faint(0.5, skyline(view, 70, '#2f2762')),
      line(`M${view.left} 11H${view.right}`, '#fff6', 0.5),
      across(view, 20, (x) => glow(x + 10, 18, 9, '#ffb454') + put(props.lantern, x + 10, 26, 16)),
      stall(11, '#ff5f6f', props.noodles),
      stall(53, '#3fb5a9', props.milkTea),
    ],
  },
  park: {
    skies: [evening, day],
    floor: '#6f66a8',
    // The dog's 73 is the upper edge of the skateboard's deck, so a change to the board's place or
    // size must move the dog too.
    draw: (view) => [
      clouds(view),
      faint(0.35, skyline(view, 70, '#5a4aa8')),
      across(view, 34, (x) => box(x + 9, 54, 2, 16, '#7a4a4a') + dot(x + 10, 48, 10, '#4fb98b')),
      line('M14 66h14M8 72h16', '#fffa', 1),
      put(props.skateboard, 54, 82, 46),
      put(pet(`dog-${view.random.int(0, 4)}`), 54, 73, 42, 6),
    ],
  },
  wedding: {
    skies: [rosy, evening],
    floor: '#9e5f9e',
    draw: (view) => [
      petals(view),
      shape('M36 70h28l22 60H14z', '#e2496f'),
      line('M22 74V44a28 28 0 0 1 56 0v30', '#fff', 4),
      times(11, (i) => {
        // Steps of 0.314, a tenth of a half turn, set 11 flowers on the arch: `i` 0 gives (22,
        // 44), 5 about (50, 16) and 10 about (78, 44). Centre and radius repeat those of the
        // arch's path.
        const [x, y] = [50 - 28 * Math.cos(i * 0.314), 44 - 28 * Math.sin(i * 0.314)];
        return dot(x, y, 4.4, i % 2 ? '#ff7b9c' : '#fff0f6') + dot(x, y, 1.4, '#ffd76a');
      }),
      put(props.ring, 43, 66, 30, -12),
      put(props.ring, 57, 66, 30, 12),
      put(things.rose, 11, 78, 20),
      put(things.rose, 89, 78, 20),
    ],
  },
  mailbox: {
    skies: [night, dusk, deepBlue],
    floor: '#2f5a6a',
    draw: (view) => [
      stars(view),
      firs(view, 70, '#24306a'),
      box(33, 50, 5, 28, '#a8663a'),
      box(18, 32, 35, 24, '#f25f6f', 9),
      box(25, 41, 21, 3.5, '#5a2040', 2),
      glow(70, 38, 20),
      put(props.letter, 68, 47, 26, 14),
      put(props.letter, 80, 22, 13, -10),
      put(props.flower, 50, 81, 15),
      put(props.flower, 22, 80, 12),
    ],
  },
  village: {
    skies: [night, deepBlue, ['#35103f', '#c2456a']],
    floor: '#241a52',
    // The wolf's feet are at 100 in its own drawing, so `put` sinks them 3.2 below the hilltop at
    // 58. Hill and wolf have the same fill and merge into one outline.
    draw: (view) => [
      stars(view),
      moon(58, 36, 23),
      firs(view, 70, '#2a1f66'),
      shape('M34 71l12-13h30l14 13z', '#1b1150'),
      put(howling, 58, 58, 40),
      put(props.house, 18, 76, 26),
      put(props.house, 88, 79, 20),
    ],
  },
  palace: {
    skies: [dusk, evening, deepBlue],
    floor: '#7a3f5a',
    draw: (view) => [
      clouds(view, '#fff6'),
      moon(80, 20, 8),
      box(view.left, 58, view.right - view.left, 12, '#a82f45'),
      box(34, 28, 32, 12, '#d9443f'),
      box(22, 48, 56, 24, '#d9443f'),
      roof(26, 27),
      roof(46, 39),
      shape('M43 72V61a7 7 0 0 1 14 0v11z', '#5a2040'),
      put(props.lantern, 31, 64, 14),
      put(props.lantern, 69, 64, 14),
      box(18, 72, 64, 3, '#ffe9d2'),
    ],
  },
  school: {
    skies: [day],
    floor: '#4fa07f',
    // The four window places leave out the tower between 39 and 61. The count must match that
    // list, as a further index would write `undefined` into the SVG.
    draw: (view) => [
      clouds(view),
      across(view, 24, (x) => dot(x, 62, 10, '#4fb98b')),
      box(14, 44, 72, 28, '#ffe9d2'),
      box(11, 40, 78, 5, '#f2707f', 2),
      box(39, 26, 22, 46, '#fff6ea'),
      shape('M35 28l15-15 15 15z', '#f2707f'),
      dot(50, 37, 6, '#ffd76a'),
      line('M50 33v4h3', '#43364c', 1),
      times(4, (i) => box([18, 28, 65, 75][i], 51, 7, 10, '#6aa9ff', 1)),
      box(45, 56, 10, 16, '#a8663a', 3),
    ],
  },
  castle: {
    skies: [dusk, night],
    floor: '#4a3a8c',
    draw: (view) => [
      stars(view),
      hills(view, '#6a55b8'),
      put(things.firework, 18, 36, 26),
      put(things.firework, 82, 28, 20),
      glow(50, 48, 30),
      put(things.castle, 50, 74, 56),
    ],
  },
  terrace: {
    skies: [dusk, evening],
    floor: '#5a3a6e',
    // Cup and cake have their feet at 62, the middle of the table top, and must follow it if it
    // moves.
    draw: (view) => [
      faint(0.55, skyline(view, 70, '#4a3a8c')),
      fairyLights(view),
      line('M50 62v20M40 83h20', '#ffe9d2', 2.4),
      oval(50, 62, 32, 4, '#ffe9d2'),
      put(props.cup, 34, 62, 23),
      put(things.cake, 60, 62, 24),
      put(props.plant, 88, 82, 26),
    ],
  },
};
