/*
 * Lists the tab-bar pictures of three home screens as rows of path, width, height, meaning and a
 * drawing function that returns SVG text. The helpers take a picture's settings first and hand
 * back a function for the last slot, so building the list draws nothing yet. Later strings in a
 * sum are painted over earlier ones, which makes the order of the terms matter.
 */
import { blend, circle, color, glint, icon, linear, path, shadow } from '../kit.mjs';

const quiet = color.quiet;

/** Icons of the classic and the tabbed home stand in a wide box; only the middle is drawn. */
const wide = (name, selected) => () =>
  selected ? icon(name, 65, 23, 46, selected) : icon(name, 65, 23, 46, '#6B6B78', 'regular');

/**
 * Here and in wide, `selected` is a paint and not a flag: left out, the icon turns gray; given as
 * 'violet' or a pair of colours, it becomes the icon's paint. The centre 23, 23 is the middle of a
 * 46 by 46 picture, so a row of another size needs other numbers.
 */
const round = (name, selected) => () =>
  selected ? icon(name, 23, 23, 46, selected) + glint(39, 8, 6, color.warm) : icon(name, 23, 23, 46, quiet);

/**
 * Icon and glint scale with r: for r = 38 the icon is about 46 wide and the glint lies 21 right of
 * and 19 above the centre. The caller must leave room below for the shadow; a centre at 42 in a
 * picture 90 high leaves 10 under the circle.
 */
const voiceButton = (cx, cy, r, paint) =>
  shadow(circle(cx, cy, r, paint), { dy: 4, by: 4, tint: '#7A4DF0', opacity: 0.35 }) +
  icon('microphone-stage', cx, cy, r * 1.22, color.white) +
  glint(cx + r * 0.56, cy - r * 0.5, r * 0.16, color.white);

const party = ['#EF58FF', '#9A6BFF'];

function barBackground() {
  // The top edge of the bar lies at 20; the hill in the middle carries the voice button.
  const line = 'M0 20H268C302 20 318 3 375 3S448 20 482 20H750';
  // The stops are placed along 0 to 750, the width of the bar, so the line is strongest over the
  // hill at 375 and fades out at both ends.
  const edge = linear(
    [
      [0, '#8F86FF', 0],
      [0.3, '#8F86FF', 0.22],
      [0.5, '#8F86FF', 0.34],
      [0.7, '#8F86FF', 0.22],
      [1, '#8F86FF', 0],
    ],
    { x1: 0, y1: 0, x2: 750, y2: 0, units: true },
  );
  // The white shape comes second and hides the lower half of the 4 wide stroke, so 2 remain
  // visible above the edge. At the hilltop, y = 3, the stroke reaches up to 1 and still fits the
  // picture. The fill reuses the same line, which keeps both edges in step.
  return (
    `${edge.defs}<path d="${line}" fill="none" stroke="${edge.fill}" stroke-width="4"/>` +
    path(`${line}V120H0Z`, '#FFFFFF')
  );
}

/**
 * The meaning "the same, focused" refers to the row before it, so a focused picture must stay
 * directly behind its plain one.
 */
export const tabbar = [
  ['tabbar/tabOne', 130, 46, 'Classic home: "Home" tab', wide('house-simple')],
  ['tabbar/tabOneSelected', 130, 46, 'the same, focused', wide('house-simple', party)],
  ['tabbar/tabTwo', 130, 46, 'Classic home: "Square" tab', wide('planet')],
  ['tabbar/tabTwoSelected', 130, 46, 'the same, focused', wide('planet', party)],
  [
    'tabbar/tabThreeAndroid',
    130,
    90,
    'Classic home: voice-room button in the middle',
    () => voiceButton(65, 42, 38, party),
  ],
  ['tabbar/tabFour', 130, 46, 'Classic home: messages tab', wide('chat-circle-dots')],
  ['tabbar/tabFourSelected', 130, 46, 'the same, focused', wide('chat-circle-dots', party)],
  ['tabbar/tabFive', 130, 46, 'Classic home: "Me" tab', wide('user')],
  ['tabbar/tabFiveSelected', 130, 46, 'the same, focused', wide('user', party)],

  ['tabbar/v2/tabOne', 130, 46, 'Tabbed home: "Home" tab', wide('house')],
  ['tabbar/v2/tabOneSelected', 130, 46, 'the same, focused', wide('house', 'violet')],
  ['tabbar/v2/tabTwo', 130, 46, 'Tabbed home: "Square" tab', wide('planet')],
  ['tabbar/v2/tabTwoSelected', 130, 46, 'the same, focused', wide('planet', 'violet')],
  [
    'tabbar/v2/tabThreeAndroid',
    84,
    90,
    'Tabbed home: voice-room button in the middle',
    () => voiceButton(42, 42, 38, 'violet'),
  ],
  ['tabbar/v2/tabFour', 130, 46, 'Tabbed home: games tab', wide('game-controller')],
  ['tabbar/v2/tabFourSelected', 130, 46, 'the same, focused', wide('game-controller', 'violet')],
  ['tabbar/v2/tabFive', 130, 46, 'Tabbed home: messages tab', wide('chat-circle-dots')],
  ['tabbar/v2/tabFiveSelected', 130, 46, 'the same, focused', wide('chat-circle-dots', 'violet')],

  ['tabbar/v3/tab1', 46, 46, 'Menu home: "Home" tab', round('house')],
  ['tabbar/v3/tab1_1', 46, 46, 'the same, focused', round('house', 'violet')],
  ['tabbar/v3/tab2', 46, 46, 'Menu home: "Square" tab', round('planet')],
  ['tabbar/v3/tab2_1', 46, 46, 'the same, focused', round('planet', 'violet')],
  [
    'tabbar/v3/tab3',
    95,
    96,
    'Menu home: voice-room button in the middle',
    () => voiceButton(47.5, 45, 40, blend.violet),
  ],
  ['tabbar/v3/tab3_1', 95, 96, 'the same, focused', () => voiceButton(47.5, 45, 40, blend.party)],
  ['tabbar/v3/tab4', 46, 46, 'Menu home: messages tab', round('chat-circle-dots')],
  ['tabbar/v3/tab4_1', 46, 46, 'the same, focused', round('chat-circle-dots', 'violet')],
  ['tabbar/v3/tab5', 46, 46, 'Menu home: "Me" tab', round('smiley')],
  ['tabbar/v3/tab5_1', 46, 46, 'the same, focused', round('smiley', 'violet')],
  [
    'tabbar/v3/tab_bar_bg',
    750,
    120,
    'Menu home: white tab bar with a hill in the middle; its top edge lies 20 below the top',
    barBackground,
  ],
];
