import { things } from '../things.mjs';
import { animals, pet } from './animals.mjs';
import { cloud, clouds, firs, glow, hills, moon, petals, ripples, stars } from './backdrops.mjs';
import { bright, day, deepBlue, dusk, evening, night, rosy } from './colours.mjs';
import { props } from './props.mjs';
import { across, box, dot, faint, line, mirrored, oval, put, shape, strew, times } from './shapes.mjs';

const birds = line('M18 26q3-3 5 1q2-4 5-1M30 18q2-2 4 1q2-3 4-1', '#4a2f66', 0.8);

/** Out in the open. */
export const nature = {
  beach: {
    skies: [day, day, evening],
    floor: '#f0c487',
    draw: (view) => [
      clouds(view),
      moon(72, 22, 8),
      box(view.left, 52, view.right - view.left, 18, '#2fb4d6'),
      across(view, 16, (x) => oval(x, 70, 10, 2.2, '#fff')),
      put(props.boat, 54, 57, 15),
      put(props.palm, 20, 78, 58),
      box(56, 78, 30, 5, '#8f86ff', 2),
      put(props.parasol, 76, 80, 36, -10),
      put(things.shell, 40, 84, 9),
    ],
  },
  sunset: {
    skies: [evening, dusk],
    floor: '#8f4f9e',
    draw: (view) => [
      clouds(view, '#ffd9d0aa'),
      faint(0.2, shape('M18 70a32 32 0 0 1 64 0z', '#fff3d0')),
      shape('M28 70a22 22 0 0 1 44 0z', '#ffe9a8'),
      times(5, (i) => box(32 + i * 3.5, 72 + i * 4, 36 - i * 7, 1.5, '#ffd98acc', 1)),
      ripples(view),
      birds,
      put(props.boat, view.random.int(70, 82), 77, 26),
    ],
  },
  camp: {
    skies: [night, deepBlue],
    floor: '#1f5a5f',
    draw: (view) => [
      stars(view),
      put(things.moon, 76, 28, 18),
      firs(view, 70, '#173f5a'),
      shape('M8 77L36 36l28 41z', '#ff9f5a'),
      shape('M25 77l11-28 11 28z', '#ffe9a8'),
      glow(77, 70, 16, '#ffb454'),
      line('M69 81l16-4M69 77l16 4', '#8f5a3f', 2.6),
      shape('M77 58q14 17 0 20q-12-2-4-13q3 1 4-7z', '#ff7f4d'),
      oval(77, 74, 2.6, 4, '#ffe28a'),
    ],
  },
  summit: {
    skies: [day, evening, dusk],
    floor: '#2f8f7a',
    draw: (view) => [
      moon(76, 30, 9),
      clouds(view),
      hills(view, '#8f86e0'),
      shape('M2 70L44 20l44 50z', '#5f55b8'),
      shape('M44 20l13 15-8-3-5 7-5-7-8 3z', '#fff'),
      line('M44 20V9', '#fff', 0.8),
      shape('M44 9l9 3-9 3z', '#ff5f7f'),
      cloud(20, 54, '#fffd'),
      firs(view, 82, '#1f6a66'),
    ],
  },
  rainbow: {
    skies: [day, rosy],
    floor: '#4fae7f',
    draw: (view) => [
      times(5, (i) =>
        line(`M${10 + i * 4} 66a${40 - i * 4} ${44 - i * 4} 0 0 1 ${80 - i * 8} 0`, bright(i), 4.2),
      ),
      hills(view, '#7fd39f'),
      cloud(16, 54, '#fff'),
      cloud(86, 50, '#fff'),
      put(props.house, 50, 72, 28),
      across(view, 13, (x) => put(props.flower, x, view.random.int(78, 86), 12)),
    ],
  },
  garden: {
    skies: [rosy, day],
    floor: '#4fa07f',
    draw: (view) => [
      hills(view, '#8fd3a9'),
      line('M34 76V44M34 58l14-16M34 52L22 40', '#7a4a4a', 4),
      times(7, (i) => dot(12 + i * 8, i % 2 ? 24 : 36, 12, i % 3 ? '#ffb3d0' : '#ff94bd')),
      petals(view),
      put(pet(`dog-${view.random.int(0, 4)}`), 56, 80, 32),
      put(props.flower, 14, 82, 15),
      put(props.flower, 90, 80, 13),
    ],
  },
  swans: {
    skies: [dusk, ['#8f3f9e', '#ff9fc0'], night],
    floor: '#5a4aa8',
    draw: (view) => [
      stars(view),
      glow(50, 46, 34, '#ffd3e8'),
      hills(view, '#4a3a8c66'),
      ripples(view),
      put(animals.swan, 29, 77, 43),
      mirrored(put(animals.swan, 29, 77, 43)),
      put(props.heart, 50, 36, 22),
      put(props.heart, 68, 24, 9, 16),
    ],
  },
  snow: {
    skies: [deepBlue, night],
    floor: '#c9d6f5',
    draw: (view) => [
      line(`M${view.left} 34Q20 8 50 24T${view.right} 12`, '#6fffc844', 13),
      line(`M${view.left} 38Q20 12 50 28T${view.right} 16`, '#9fffe066', 3),
      firs(view, 70, '#24507a'),
      strew(view, 30, (x, y) => dot(x, y, 0.8, '#fff'), 70),
      dot(50, 68, 14, '#fff'),
      dot(50, 47, 10, '#fff'),
      dot(46, 45, 1.2, '#43364c'),
      dot(54, 45, 1.2, '#43364c'),
      shape('M49 47l8 2-8 2z', '#ff9a3c'),
      put(things.scarf, 50, 69, 26),
    ],
  },
  space: {
    skies: [night, deepBlue],
    floor: '#6a55b8',
    draw: (view) => [
      stars(view),
      dot(24, 30, 12, '#ffb37a'),
      line('M11 30q-16 12 14 5t12-11', '#ffe9d2', 2),
      dot(86, 54, 4, '#6fe0c8'),
      across(view, 26, (x, i) => oval(x + 8, 77 + (i % 2) * 8, 8, 2.2, '#3f3284')),
      put(things.rocket, 50, 62, 52, 28),
    ],
  },
  deepSea: {
    skies: [['#4fc4e8', '#2447a0']],
    floor: '#2a3a8c',
    draw: (view) => [
      strew(view, 14, (x, y, i) => dot(x, y, 0.8 + (i % 3) * 0.6, '#fff4')),
      across(view, 17, (x, i) =>
        line(`M${x} 78q-5-6 0-11t0-${view.random.int(6, 14)}`, i % 2 ? '#4fd3a9' : '#ff8fab', 2.4),
      ),
      put(things.whale.replace('#6a8cf9', '#2f3f9e'), 52, 62, 58),
      put(animals.fish, 15, 28, 13),
      put(animals.fish, 84, 20, 10),
      put(things.shell, 60, 84, 13),
    ],
  },
  nightSky: {
    skies: [night, deepBlue],
    floor: '#2a2a6e',
    draw: (view) => [
      stars(view),
      line('M14 16l16 8', '#fffa', 0.7),
      moon(62, 32, 17),
      faint(0.12, dot(56, 27, 4, '#4f4499') + dot(68, 38, 3, '#4f4499')),
      cloud(76, 48, '#c9c4ffcc'),
      hills(view, '#33308a'),
      ripples(view),
      put(props.house, 22, 68, 22),
      put(props.boat, 62, 81, 18),
    ],
  },
};
