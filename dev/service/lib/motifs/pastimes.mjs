import { gameThings } from '../gameThings.mjs';
import { things } from '../things.mjs';
import { animals, somePet } from './animals.mjs';
import { bunting, confetti, fairyLights, glow, wallpaper } from './backdrops.mjs';
import { amber, blue, bright, brights, pink, plum, teal, violet, wood } from './colours.mjs';
import { props } from './props.mjs';
import { across, box, dot, faint, line, oval, put, shape, times } from './shapes.mjs';

const notes = put(props.note, 24, 34, 11, -14) + put(props.note, 78, 28, 13, 12);
const beam = (x, to, colour) => faint(0.2, shape(`M${x} -90L${to - 20} 74h40z`, colour));
const curtains = ({ left, right, top }, colour) =>
  shape(
    `M${left} ${top}H20Q20 34 6 48q6 10 6 24H${left}zM${right} ${top}H80Q80 34 94 48q-6 10-6 24H${right}z`,
    colour,
  );

/** Music, shows and games. */
export const pastimes = {
  stage: {
    skies: [violet, plum, blue],
    floor: '#3a2478',
    draw: (view) => [
      beam(-10, 50, '#fff'),
      beam(110, 50, '#ffd76a'),
      curtains(view, view.random.pick(['#d93a6e', '#6a3fd0'])),
      oval(50, 73, 28, 5, '#ffe9a866'),
      put(props.speaker, 20, 74, 30),
      put(props.speaker, 80, 74, 30),
      put(props.microphone, 50, 73, 56),
      notes,
    ],
  },
  guitar: {
    skies: [amber, teal, violet],
    floor: wood,
    draw: (view) => [
      fairyLights(view),
      glow(50, 48, 32),
      put(props.speaker, 74, 74, 34),
      put(props.guitar, 42, 76, 62, 14),
      put(props.plant, 16, 74, 24),
      put(props.note, 28, 38, 12, -12),
    ],
  },
  disco: {
    skies: [violet, plum],
    floor: '#241a52',
    draw: (view) => [
      times(5, (i) => faint(0.22, shape(`M50 28L${i * 44 - 50} 70h24z`, bright(i)))),
      confetti(view),
      across(view, 7, (x, i) => {
        const height = view.random.int(4, 18);
        return box(x, 70 - height, 5, height, bright(i), 1);
      }),
      across(view, 14, (x, i) =>
        faint(0.4, box(x, 72, 13, 7, bright(i), 1) + box(x - 7, 80, 13, 9, bright(i + 2), 1)),
      ),
      line(`M50 ${view.top}V14`, '#fff9', 0.8),
      put(props.mirrorBall, 50, 46, 42),
    ],
  },
  radio: {
    skies: [blue, teal, violet, plum],
    floor: '#6e3f5a',
    draw: (view) => [
      wallpaper(view),
      glow(50, 50, 36),
      put(props.radio, 47, 75, 54),
      put(props.plant, 86, 74, 24),
      put(props.cup, 12, 77, 17),
      put(props.note, 28, 32, 12, -14),
      put(props.note, 48, 24, 9, 10),
    ],
  },
  record: {
    skies: [amber, pink, teal, blue, violet],
    floor: '#4a2f66',
    draw: (view) => [
      wallpaper(view),
      put(props.record, 66, 72, 54),
      box(12, 26, 48, 48, view.random.pick(brights), 2),
      dot(36, 50, 20, '#352a7a'),
      put(
        view.random.pick([things.moon, things.whale, things.rose, props.orange, props.boat, somePet(view)]),
        36,
        63,
        31,
      ),
      put(props.note, 78, 22, 13, 12),
    ],
  },
  masks: {
    skies: [plum, teal, blue],
    floor: '#3a2452',
    draw: (view) => [
      beam(50, 50, '#fff'),
      curtains(view, '#b02f5f'),
      oval(50, 74, 30, 5, '#ffe9a855'),
      put(props.mask, 42, 56, 50, -12),
      put(props.mask.replace('#ffd76a', '#f3efff'), 56, 76, 44, 12),
    ],
  },
  cinema: {
    skies: [violet, blue],
    floor: '#241a52',
    draw: (view) => [
      box(12, 12, 76, 46, '#ffe9c9', 2),
      dot(68, 27, 8, '#ffab6e'),
      shape('M12 58V48q20-14 40-2t36-4v16z', '#7bd3a9'),
      put(animals.rabbit, 38, 52, 30),
      across(view, 19, (x) => box(x + 3, 63, 17, 20, '#c92f5a', 5)),
      put(props.popcorn, 76, 82, 32),
    ],
  },
  boardGame: {
    skies: [blue, amber, violet],
    floor: '#1f8f7a',
    draw: (view) => [
      bunting(view),
      glow(50, 50, 32),
      shape('M16 66h68l12 18H4z', '#fff1dc'),
      times(5, (i) => oval(18 + i * 16, 79, 5.5, 2.4, bright(i))),
      put(gameThings.UMO, 66, 68, 46),
      put(gameThings.LUDO, 36, 75, 38),
      put(props.pawn, 82, 79, 22),
      put(props.pawn.replaceAll('#ff6f91', '#4f8fe0'), 16, 77, 19),
    ],
  },
  arcade: {
    skies: [violet, blue],
    floor: '#2f2762',
    draw: (view) => [
      confetti(view),
      box(16, 14, 68, 46, '#1b1150', 4),
      box(19, 17, 62, 40, '#6fc4f5', 2),
      box(19, 50, 62, 7, '#5fcf85'),
      box(44, 60, 12, 10, '#1b1150'),
      put(animals.frog, 34, 50, 16),
      times(3, (i) => dot(48 + i * 10, 34 - (i % 2) * 7, 3, '#ffe28a')),
      put(props.gamepad, 50, 81, 42),
    ],
  },
  pool: {
    skies: [blue, plum],
    floor: '#129f7a',
    draw: (view) => [
      shape('M42 18h16l34 52H8z', '#ffe9a830'),
      line(`M50 ${view.top}V10`, '#fff9', 0.8),
      shape('M36 20a14 12 0 0 1 28 0z', '#ffc648'),
      box(view.left, 62, view.right - view.left, 8, wood),
      line('M2 44l26 26', '#ffe0b0', 2),
      dot(33, 75, 6, '#fff'),
      dot(78, 71, 7, '#ff5f6f'),
      dot(88, 76, 7, '#ffc648'),
      put(gameThings.ZHUOQIU2, 58, 80, 38),
    ],
  },
  easel: {
    skies: [amber, blue],
    floor: '#7a4a6a',
    draw: (view) => [
      confetti(view),
      line('M26 78L44 10l18 68', '#e0a870', 3),
      box(20, 18, 48, 40, '#fff', 2),
      put(view.random.pick([things.whale, things.castle, animals.frog]), 44, 54, 34),
      box(17, 58, 54, 3, '#e0a870', 1),
      put(gameThings.DRAW, 78, 80, 34),
    ],
  },
};
