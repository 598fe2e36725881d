import { things } from '../things.mjs';
import { animals, pet, somePet } from './animals.mjs';
import { bunting, confetti, fairyLights, glow, wallpaper } from './backdrops.mjs';
import { amber, blue, bright, pink, plum, teal, violet, wood } from './colours.mjs';
import { props } from './props.mjs';
import { across, box, dot, line, oval, put, shape, times } from './shapes.mjs';

const nightWindow = `${box(20, 10, 60, 56, '#ffe9d2', 4)}${box(23, 13, 54, 50, '#2b2a7a', 2)}${put(things.moon, 66, 31, 16)}${times(6, (i) => dot(27 + i * 6, 18 + ((i * 7) % 17), 0.6, '#fff'))}${line('M50 13v50M23 38h54', '#ffe9d2', 1.6)}`;

/** At home and at table. */
export const home = {
  tea: {
    skies: [amber, plum, blue],
    floor: wood,
    draw: (view) => [
      wallpaper(view),
      fairyLights(view),
      glow(50, 50, 30),
      oval(50, 76, 44, 6, '#fff3'),
      put(props.teapot, 38, 75, 48),
      put(props.cup, 76, 78, 30),
    ],
  },
  drinks: {
    skies: [pink, teal],
    floor: '#8f4f7a',
    draw: (view) => [
      across(view, 12, (x, i) => box(x, view.top - 6, 12, 20 - view.top, i % 2 ? '#fff3f7' : '#ff7b9c', 6)),
      put(props.milkTea, 36, 76, 58),
      put(props.milkTea, 66, 75, 46),
      put(props.orange, 84, 79, 16),
      put(props.orange, 15, 78, 13),
    ],
  },
  noodles: {
    skies: [amber, blue],
    floor: wood,
    draw: (view) => [
      across(
        view,
        20,
        (x) => box(x + 1, view.top - 2, 18, 18 - view.top, '#33307a', 2) + dot(x + 10, 8, 3, '#fffc'),
      ),
      glow(50, 52, 32),
      put(props.noodles, 48, 78, 62),
      put(props.lantern, 88, 40, 24),
    ],
  },
  birthday: {
    skies: [pink, violet],
    floor: '#8f4f9e',
    draw: (view) => [
      confetti(view),
      bunting(view),
      glow(50, 36, 24),
      put(things.balloons, 15, 66, 36),
      oval(50, 76, 27, 4, '#fff'),
      put(things.cake, 50, 75, 54),
      put(things.giftbox, 85, 79, 22),
    ],
  },
  catWindow: {
    skies: [amber, pink, teal],
    floor: '#7a4a6a',
    draw: (view) => [
      wallpaper(view),
      nightWindow,
      shape('M14 7h18Q30 36 18 46l3 22h-7zM86 7H68q2 29 14 39l-3 22h7z', '#8f86ff'),
      put(pet(`cat-${view.random.int(0, 4)}`), 46, 76, 46),
      put(props.plant, 76, 75, 22),
    ],
  },
  bedtime: {
    skies: [blue, violet],
    floor: '#3a2f7a',
    draw: (view) => [
      put(nightWindow, 62, 58, 62),
      glow(14, 44, 20),
      put(props.lamp, 14, 72, 36),
      box(30, 50, 58, 24, '#b9793f', 6),
      box(36, 52, 46, 14, '#fff', 6),
      put(somePet(view), 59, 78, 38),
      box(27, 65, 64, 16, '#ff8fab', 5),
      times(6, (i) => dot(34 + i * 10, 71 + (i % 2) * 5, 1.4, '#fff')),
    ],
  },
  friends: {
    skies: [violet, teal, plum, amber],
    floor: '#4a2f66',
    draw: (view) => [
      fairyLights(view),
      box(12, 46, 76, 26, '#f2708f', 9),
      box(6, 58, 88, 19, '#d9527a', 6),
      put(pet(`cat-${view.random.int(0, 4)}`), 33, 71, 35),
      put(pet(`dog-${view.random.int(0, 4)}`), 67, 71, 35),
      put(props.bubbles, 50, 39, 23),
    ],
  },
  study: {
    skies: [teal, blue],
    floor: wood,
    draw: () => [
      times(7, (i) => box(44 + i * 6, 13 + (i % 3) * 2, 5, 17 - (i % 3) * 2, bright(i), 1)),
      box(40, 30, 52, 2.5, '#ffe0cc', 1),
      glow(20, 36, 22),
      put(props.lamp, 20, 73, 50),
      put(props.books, 80, 73, 30),
      put(props.openBook, 50, 79, 44),
    ],
  },
  wardrobe: {
    skies: [pink, teal, amber],
    floor: '#8f4f7a',
    draw: (view) => [
      wallpaper(view),
      line('M8 76V20h84v56M30 20v10M68 20v10', '#ffe28a', 2),
      put(things.skirt, 30, 62, 46),
      put(view.random.pick([things.sailorsuit, things.dresssuit]), 68, 63, 50),
      put(things.strawhat, 70, 24, 24),
      put(things.bow, 50, 82, 18),
    ],
  },
  craft: {
    skies: [teal, amber],
    floor: wood,
    draw: (view) => [
      wallpaper(view),
      bunting(view),
      put(animals.bear, 66, 62, 42),
      put(things.scarf, 66, 82, 38),
      line('M30 76q16 10 30 2', '#ff8fab', 1.2),
      put(props.yarn, 28, 77, 38),
    ],
  },
};
