import {
  circle,
  clip,
  confetti,
  down,
  emoji,
  glint,
  icon,
  path,
  pill,
  rect,
  shadow,
  star,
  tile,
} from '../kit.mjs';
import { card, glow, jpeg, lifted, outline, stars, within } from '../scenes/funGames.mjs';

const ball = (x, y, r, paint) =>
  circle(x, y, r, paint) +
  circle(x + r * 0.1, y - r * 0.05, r * 0.42, '#fff') +
  `<ellipse cx="${x - r * 0.45}" cy="${y - r * 0.55}" rx="${r * 0.22}" ry="${r * 0.12}" fill="#fff" opacity="0.7" transform="rotate(-38 ${x - r * 0.45} ${y - r * 0.55})"/>`;
const cue = (x, y, length, turn) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${path(`M0 -3L${length} -8V8L0 3Z`, ['#FFE9BD', '#A9602B'], '', { y2: 0 })}${rect(-8, -3, 9, 6, 2, '#6FD0FF')}</g>`;
const [red, yellow, blue] = [
  ['#FF8A8A', '#DB2743'],
  ['#FFE680', '#F5A614'],
  ['#7FC0FF', '#2B5BE8'],
];

const ticket = () =>
  `<g transform="rotate(-10 60 45)">${path('M16 16H104Q112 16 112 24V35A10 10 0 0 0 112 55V66Q112 74 104 74H16Q8 74 8 66V55A10 10 0 0 0 8 35V24Q8 16 16 16Z', ['#FFD45E', '#FF8A2B'])}<path d="M84 20V70" stroke="#fff" stroke-width="3" stroke-dasharray="5 5"/>${star(50, 46, 17)}</g>`;

const award = (paint) => () =>
  tile(0, 0, 218, 290, 26, paint) +
  circle(109, 146, 74, '#fff', 'opacity="0.5"') +
  outline(6, 6, 206, 278, 21, '#fff', 'opacity="0.7"') +
  glint(186, 84, 11) +
  glint(32, 196, 8);

export const pool = within('pool/', [
  [
    'background',
    750,
    1624,
    'Pool: the hall, behind all its screens',
    () =>
      rect(0, 0, 750, 1624, 0, ['#3A2BB0', '#1D1870', '#120F45'], '', down) +
      glow(620, 60, 240, '#B45CFF', 0.45) +
      glow(40, 760, 220, '#2F7BFF', 0.3) +
      stars(750, 1300, 60, 3) +
      `<g opacity="0.3">${path('M110 1430H640L820 1640H-70Z', '#0E9F82', 'stroke="#7A4A2B" stroke-width="26" stroke-linejoin="round"')}${ball(250, 1540, 34, red)}${ball(500, 1505, 28, yellow)}${emoji('pool-8-ball', 390, 1570, 84)}</g>`,
    jpeg,
  ],
  [
    'training',
    690,
    220,
    'Pool: the card of the training ground',
    card(690, 220, ['#3FD9AE', '#0E9488'], () => emoji('bullseye', 575, 105, 160) + ball(465, 160, 32, red)),
  ],
  [
    'championship',
    690,
    330,
    'Pool: the card of the championship',
    card(
      690,
      330,
      ['#FFB03D', '#F2456F'],
      () =>
        confetti(380, 20, 290, 200, 22) +
        emoji('trophy', 540, 155, 240) +
        emoji('pool-8-ball', 440, 262, 92) +
        emoji('money-bag', 632, 262, 96, 10),
    ),
  ],
  [
    'quick_start',
    690,
    220,
    'Pool: the card of the quick start',
    card(
      690,
      220,
      ['#5CB8FF', '#4A55EE'],
      () =>
        ball(618, 150, 38, yellow) +
        emoji('pool-8-ball', 535, 125, 130) +
        ball(440, 165, 30, red) +
        cue(596, 76, 150, -38),
    ),
  ],
  [
    'record',
    333,
    180,
    'Pool: the card of the records',
    card(333, 180, ['#B58CFF', '#7450EE'], () => emoji('clipboard', 255, 94, 120, 8)),
  ],
  [
    'rank',
    333,
    180,
    'Pool: the card of the ranking',
    card(333, 180, ['#FF9CC8', '#E8489B'], () => emoji('crown', 255, 88, 120, 8)),
  ],
  [
    'watch',
    170,
    64,
    'Pool: watch, in the corner of the championship card',
    () => path('M32 0H170V32Q170 64 138 64H0V32Q0 0 32 0Z', ['#7A5CFF', '#4A2FD0']) + icon('eye', 44, 33, 36),
  ],
  ['ticket', 120, 90, 'Pool: an entry ticket', ticket],
  [
    'coupon',
    136,
    52,
    'Pool: ground of the number of tickets',
    () =>
      rect(0, 2, 136, 48, 24, '#120F45', 'opacity="0.6"') +
      outline(1, 3, 134, 46, 23, '#FFD65A', 'opacity="0.7"') +
      `<g transform="translate(8 6) scale(0.45)">${ticket()}</g>`,
  ],
  ['rule', 52, 52, 'Pool: the rules, in the apply dialog', () => icon('question', 26, 26, 48, 'violet')],
  [
    'rules_title',
    750,
    480,
    'Pool rules: head; the title stands at its foot',
    () =>
      glow(375, 220, 130, '#FFC94D', 0.55) +
      confetti(90, 70, 570, 260, 36) +
      cue(170, 110, 440, 30) +
      cue(580, 110, 440, 150) +
      lifted(
        emoji('trophy', 375, 220, 270) +
          emoji('pool-8-ball', 245, 310, 100) +
          ball(505, 315, 40, red) +
          ball(570, 335, 26, yellow) +
          ball(172, 338, 24, blue),
      ),
    { px: 1.2 },
  ],
  [
    'section',
    460,
    72,
    'Pool rules: ground of a section title; gold text',
    () =>
      rect(91, 5, 278, 62, 31, '#241E7A', 'stroke="#FFD65A" stroke-width="2"') +
      glint(56, 36, 18, 'gold') +
      glint(404, 36, 18, 'gold') +
      glint(18, 36, 10, 'gold') +
      glint(442, 36, 10, 'gold'),
  ],
  [
    'connector',
    620,
    52,
    'Pool rules: joins two cards',
    () =>
      [20, 600]
        .map(
          (x) => circle(x, 9, 9, '#1D1870') + circle(x, 43, 9, '#1D1870') + rect(x - 5, 6, 10, 40, 5, 'gold'),
        )
        .join(''),
  ],
  ['award_third', 218, 290, 'Pool rules: the award of the third and fourth', award(['#D6ECFF', '#86B4FF'])],
  ['award_second', 218, 290, 'Pool rules: the award of the runner-up', award(['#F5DDFF', '#C493FF'])],
  ['award_first', 218, 290, 'Pool rules: the award of the champion', award(['#FFF4C2', '#FFC13D'])],
  [
    'button',
    460,
    96,
    'Pool rules: the button',
    () => shadow(pill(8, 6, 444, 80, ['#FFE878', '#FFB52E']), { tint: '#000', dy: 3, by: 3 }),
  ],
  [
    'ticket_row',
    690,
    160,
    'Tickets: ground of a row',
    () =>
      `${path(
        'M24 0H148A14 14 0 0 0 176 0H666Q690 0 690 24V136Q690 160 666 160H176A14 14 0 0 0 148 160H24Q0 160 0 136V24Q0 0 24 0Z',
        ['#FFF3D6', '#FFFFFF'],
      )}<path d="M162 24V136" stroke="#E8CF9A" stroke-width="2" stroke-dasharray="7 7"/>`,
  ],
  [
    'record_tabs',
    690,
    88,
    'Pool records: ground of the tabs',
    () =>
      rect(0, 0, 690, 88, 44, '#120F45', 'opacity="0.5"') +
      outline(1, 1, 688, 86, 43, '#8F86FF', 'opacity="0.5"'),
  ],
  [
    'record_row',
    690,
    200,
    'Pool records: ground of a row',
    () =>
      clip(
        rect(0, 0, 690, 200, 0, ['#433BBA', '#2E2892']) + rect(0, 0, 690, 70, 0, '#fff', 'opacity="0.09"'),
        0,
        0,
        690,
        200,
        24,
      ),
  ],
  [
    'number_one',
    84,
    108,
    "Pool records: the frame of the champion's avatar",
    () => circle(42, 66, 36, 'none', 'stroke="#FFC94D" stroke-width="6"') + emoji('crown', 42, 19, 42),
  ],
]);
