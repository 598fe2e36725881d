/*
 * Builds the pictures of the cultivation game: a landscape, two figures, medals and a long table
 * of plates, cards and signs. The small helpers return finished SVG text for a given size, and the
 * table pairs a size with a function that takes it. The export then binds each plate's width and
 * height into a drawing without arguments, the form the other rows have too. Because the size is
 * written once in the row, most plates follow it when it changes, but those with literal
 * coordinates must be edited by hand.
 */
import { circle, down, emoji, glint, glow, icon, path, pill, rect } from '../kit.mjs';
import {
  card,
  faded,
  figure,
  gold,
  indigo,
  medal,
  medals,
  mountains,
  rimmed,
  stroke,
} from '../scenes/xiuxian.mjs';

/**
 * Runs from 0 to 1 instead of in pixels, so the same direction serves shapes of different widths,
 * from the 96 wide line of the news label to bands of 450.
 */
const across = { x1: 0, y1: 0, x2: 1, y2: 0 };
/**
 * The colour holds its full opacity between 20% and 80% of the width and fades out toward both
 * ends. In a band 340 wide the solid part runs from 68 to 272, so text should stay within it.
 */
const band = (w, h, colour, opacity) =>
  faded(
    `M0 0H${w}V${h}H0Z`,
    [
      [0, colour, 0],
      [0.2, colour, opacity],
      [0.8, colour, opacity],
      [1, colour, 0],
    ],
    across,
  );
/**
 * Also stands directly in the table as a drawing, so width and height must remain its first two
 * parameters. The title calls it with 68 instead of its own height of 92: moved down by 12, the
 * plaque leaves 12 free above and below, and it covers the lower ends of the two cords, which
 * reach to 16.
 */
const plaque = (w, h) => {
  // A hexagon with its points at the left and right, drawn i inside the full size. For 380 by 68,
  // shape(0) slopes from 0 to 27.2, while shape(3) goes from 3 to 28.7: the slanted corners move
  // by only i / 2, which keeps the rim even enough along the slopes.
  const shape = (i) =>
    `M${i} ${h / 2}L${h * 0.4 + i / 2} ${i}H${w - h * 0.4 - i / 2}L${w - i} ${h / 2}L${w - h * 0.4 - i / 2} ${h - i}H${h * 0.4 + i / 2}Z`;
  // The gold shape must come first, since the smaller indigo one on top leaves just a rim of it
  // visible. The glints use the same distance from both ends, 0.42 of the height.
  return (
    path(shape(0), gold, '', down) +
    path(shape(3), indigo, '', down) +
    glint(h * 0.42, h / 2, h * 0.14, gold) +
    glint(w - h * 0.42, h / 2, h * 0.14, gold)
  );
};
/**
 * Takes only a size, unlike the kit's function of the same name, which starts with a position. The
 * inset of 1 is half of the stroke, so the outer edge of the line falls exactly on the picture's
 * border. Rows that name it directly call it with two arguments and so get the white paint and the
 * pale line.
 */
const tile = (w, h, paint = '#fff', line = '#D3CFF2') =>
  rect(1, 1, w - 2, h - 2, 16, paint, `stroke="${line}" stroke-width="2"`, down);
/**
 * Everything is a share of `size`, so it suits square pictures: at 60 the gold rim is 2.4 wide and
 * the icon about 31. The guide's close button draws it at 60 inside a picture of 100, which leaves
 * a margin of 20 on each side.
 */
const round = (size, sign) =>
  circle(size / 2, size / 2, size / 2, gold) +
  circle(size / 2, size / 2, size * 0.46, indigo) +
  icon(sign, size / 2, size / 2, size * 0.52, '#FFEDB8', 'bold');

/** name, width, height, meaning, drawing of that size */
const plates = [
  [
    'title_bg',
    380,
    92,
    'plate of the title',
    (w) =>
      `${stroke(`M90 0V16M${w - 90} 0V16`, '#E2B25C', 4)}<g transform="translate(0 12)">${plaque(w, 68)}</g>`,
  ],
  ['back', 60, 60, 'back', (w) => round(w, 'caret-left')],
  ['message', 60, 60, "the game's messages", (w) => round(w, 'envelope-simple')],
  ['close', 49, 49, 'close a card', (w) => round(w, 'x')],
  ['guide_close', 100, 100, 'close the guide', () => `<g transform="translate(20 20)">${round(60, 'x')}</g>`],
  ['edit', 44, 44, 'edit the notice', (w) => round(w, 'pencil-simple')],
  ['refresh', 28, 28, 'other fellows', () => icon('arrows-clockwise', 14, 14, 28, '#FFE39A', 'bold')],
  ['magnifier', 26, 26, 'rules of the reward', () => icon('magnifying-glass', 13, 13, 26, '#FFE39A', 'bold')],
  [
    'avatar_frame',
    108,
    108,
    'ring behind an avatar',
    () => circle(54, 54, 54, gold) + circle(54, 54, 49, indigo),
  ],
  ['caption_bg', 104, 36, 'under the caption of a sign', (w, h) => rimmed(w, h, 18, indigo, 1.5)],
  ['xiuwei_bg', 150, 34, 'badge of a realm', (w, h) => rimmed(w, h, 17, ['#332B80', '#1D1852'], 1.5)],
  ['name_bg', 380, 88, "plate of the user's name", (w, h) => rimmed(w, h, 44, indigo)],
  ['zongmen_bg', 340, 46, 'band of the sect, and of the fellows', (w, h) => band(w, h, '#2A2470', 0.88)],
  [
    'battle_bg',
    320,
    140,
    'the sect in the world battle',
    (w, h) => `<g opacity="0.92">${rimmed(w, h, 24, indigo, 2)}</g>`,
  ],
  [
    'tips_bg',
    460,
    118,
    'hint beside the sign-up',
    () =>
      path(
        'M26 4H410Q432 4 432 26V44L456 59L432 74V92Q432 114 410 114H26Q4 114 4 92V26Q4 4 26 4Z',
        ['#FFFDF4', '#FFF0CC'],
        'stroke="#E2B25C" stroke-width="3"',
        down,
      ),
  ],
  [
    'notice_bg',
    314,
    233,
    "scroll of the sect's notice",
    () =>
      rect(20, 22, 274, 189, 4, ['#FFF9E6', '#F3DDAE'], 'stroke="#D9A95A" stroke-width="3"', down) +
      [8, 290]
        .map((x) => rect(x + 3, 4, 10, 225, 5, gold) + rect(x, 16, 16, 201, 6, ['#B8683A', '#7A3E22']))
        .join(''),
  ],
  [
    'news_shade',
    750,
    397,
    'mist under the news',
    (w, h) =>
      faded(`M0 0H${w}V${h}H0Z`, [
        [0, '#EEF1FB', 0],
        [0.16, '#EEF1FB', 0.08],
        [0.32, '#EEF1FB', 0.9],
        [1, '#D6E0F0', 1],
      ]),
  ],
  [
    'news_arrow',
    60,
    36,
    'expand the news; turned, collapse them',
    () => stroke('M14 19L30 7L46 19M14 30L30 18L46 30', '#5D53BE', 4),
  ],
  [
    'news_label',
    120,
    24,
    'beside the title of the news',
    () =>
      faded(
        'M0 11H96V14H0Z',
        [
          [0, '#453C9A', 0],
          [1, '#453C9A', 1],
        ],
        across,
      ) + glint(107, 12, 12, '#453C9A'),
  ],
  ['enter_bg', 150, 55, 'button of a news item', (w, h) => pill(0, 2, w, h - 4, ['#8F86FF', '#5D53BE'])],
  ['room_item_bg', 660, 74, 'row of a room', tile],
  [
    'room_self_bg',
    660,
    74,
    "row of the user's own room",
    (w, h) => tile(w, h, ['#FFF8E0', '#FFE7AE'], '#E2B25C'),
  ],
  ['heat', 28, 28, 'heat of a room', () => emoji('fire', 14, 14, 28)],
  ['zhanli', 26, 26, 'combat power', () => emoji('crossed-swords', 13, 13, 26)],
  ['paiming', 26, 26, 'place in the ranking', () => emoji('trophy', 13, 13, 26)],
  ...[
    ['held', '#00fbe8'],
    ['defended', '#FF8A45'],
    ['attacked', '#fff159'],
  ].map(([what, colour], i) => [
    `city_${i + 1}`,
    38,
    38,
    `cities ${what}`,
    () => icon('castle-turret', 19, 19, 36, colour),
  ]),
  ['chengjiu_bg', 700, 609, 'card of achievements', (w, h) => card(w, h, 136)],
  ['xianyou_bg', 516, 396, 'card of a fellow', (w, h) => card(w, h, 134)],
  [
    'gongfa_bg',
    516,
    709,
    'card of a technique',
    (w, h) => card(w, h, 218) + glow(258, 142, 76, '#FFE9B0', 0.6),
  ],
  ['faqi_bg', 516, 625, 'card of an artifact, and of the rules', (w, h) => card(w, h, 0)],
  ['city_bg', 416, 196, 'card of the cities', (w, h) => rimmed(w, h, 24, ['#3A3288', '#1D1852'])],
  ['chenjiu_item_bg', 200, 128, 'tile of an achievement', tile],
  ['xianyou_zhanli_bg', 220, 92, "box of a fellow's figure", tile],
  ['xianyou_zongmen_bg', 454, 48, "bar of a fellow's sect", tile],
  ['jon_room_bg', 210, 60, 'golden button', (w, h) => pill(0, 0, w, h, 'gold')],
  ['add_friend_bg', 210, 60, 'jade button', (w, h) => pill(0, 0, w, h, 'mint')],
  ['gongfa_shuxing', 450, 52, "bar of a technique's effect", (w, h) => band(w, h, '#FFE3A0', 0.9)],
  [
    'gongfa_line',
    440,
    14,
    'divider',
    (w) => `<g transform="translate(0 6)">${band(w, 2, '#8C86D8', 1)}</g>${glint(w / 2, 7, 7, '#5D53BE')}`,
  ],
  ['gongfa_title', 240, 46, "heading of a technique's source", plaque],
  ['shuxing_bg', 450, 50, "heading of an artifact's values", (w, h) => band(w, h, '#5D53BE', 1)],
  ['rule_title', 340, 68, "title of the reward's rules", plaque],
];

/**
 * `mountains` and the result of `medal` go into the drawing slot as they are, while a plate is
 * wrapped so that its function receives w and h when it is called. The names of the city signs
 * come from their order in the table: held is city_1, defended city_2 and attacked city_3, so
 * reordering them swaps the files' contents.
 */
export const xiuxian = [
  ['xiuxian/home_bg', 750, 1624, 'Cultivation: peaks above the clouds', mountains, { jpeg: 88 }],
  [
    'xiuxian/male',
    472,
    540,
    "Cultivation: a man's figure",
    () => figure({ robe: ['#FFFFFF', '#BCD2FA'], trim: '#5D6FD0' }),
  ],
  [
    'xiuxian/female',
    472,
    540,
    "Cultivation: a woman's figure",
    () => figure({ robe: ['#FFFFFF', '#FFC9E2'], trim: '#D9679F', long: true }),
  ],
  ...medals.map(([name, sign, paint, meaning]) => [
    `xiuxian/${name}`,
    136,
    136,
    `Cultivation: ${meaning}`,
    medal(sign, paint),
  ]),
  ...plates.map(([name, w, h, meaning, draw]) => [
    `xiuxian/${name}`,
    w,
    h,
    `Cultivation: ${meaning}`,
    () => draw(w, h),
  ]),
];
