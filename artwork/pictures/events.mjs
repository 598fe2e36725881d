import { circle, confetti, disc, down, emoji, glint, glow, rect, star } from '../kit.mjs';
import {
  band,
  barePlanet,
  beams,
  boxCard,
  cake,
  cardGrounds,
  giftCard,
  jpeg,
  laurel,
  line,
  neon,
  neonEdge,
  partyBackground,
  rankBackground,
  rankCard,
  roomHeader,
  shopCover,
  sky,
  stars,
} from '../scenes/events.mjs';

export default [
  [
    'birthday/shop_cover',
    750,
    640,
    'Birthday shop: cover; the top 140 lie under the status bar',
    shopCover,
    jpeg,
  ],
  ['birthday/background', 750, 1624, 'Greeting cards and their history: ground', partyBackground, jpeg],
  ['birthday/room_header', 750, 860, 'Birthday room: head; the card begins at 590', roomHeader, jpeg],
  ['birthday/cake', 400, 200, 'Over the birthday notices and the reminders', cake],
  ['birthday/gift_card', 600, 780, 'Birthday shop: card of the free gift, which stands at 280', giftCard],
  [
    'birthday/gift_default',
    150,
    150,
    'A gift without a picture; the way to the card history',
    () => emoji('wrapped-gift', 75, 75, 130),
  ],
  [
    'birthday/mark',
    60,
    60,
    'On the friend chosen for a card',
    () => circle(30, 30, 28, '#fff', line('#E96D65', 3)) + emoji('birthday-cake', 30, 28, 40),
  ],
  [
    'birthday/bought',
    130,
    130,
    'Stamp on a bought product; red text',
    () =>
      circle(65, 65, 61, '#fff', `fill-opacity="0.85" ${line('#E96D65', 5)}`) +
      circle(65, 65, 52, 'none', line('#E96D65', 1.5)) +
      star(65, 30, 7, '#E96D65') +
      star(65, 100, 7, '#E96D65'),
  ],

  ['giftsRank/background', 750, 1624, 'Gift rank: ground', rankBackground, jpeg],
  [
    'giftsRank/title',
    620,
    190,
    'Gift rank: wreath around the title',
    () =>
      laurel(false) +
      laurel(true) +
      emoji('wrapped-gift', 310, 42, 80) +
      glint(236, 50, 12, '#FFE28A') +
      glint(384, 40, 15, '#FFE28A'),
  ],
  ...cardGrounds.map(([name, paints, rim, place]) => [
    `giftsRank/card_${name}`,
    495,
    740,
    `Gift rank: ${place} card; collector at 170, gift at 520`,
    rankCard(paints, rim),
  ]),
  ['giftsRank/band', 380, 76, "Gift rank: band of a gift's first collector; dark text", band],
  [
    'giftsRank/rules',
    660,
    1040,
    'Gift rank: card of the rules; light text from 130 down',
    () =>
      rect(10, 70, 640, 962, 44, ['#5B35C4', '#2C1873'], line('#FFDF9A', 4), down) +
      glow(330, 80, 80, '#FFE9B0') +
      emoji('trophy', 330, 68, 124),
  ],

  ['universe/sky', 750, 1624, 'Universe: ground of its pages', sky, jpeg],
  ['universe/planet_default', 300, 300, 'A planet that nobody occupies', barePlanet],
  [
    'universe/bubble',
    410,
    97,
    'Over the planet in front: its owner; the tip is at 150',
    () =>
      neonEdge(
        'M42 2H368A40 40 0 0 1 368 82H163L150 95L137 82H42A40 40 0 0 1 42 2Z',
        ['#4634B0', '#271A70'],
        0.94,
      ),
  ],
  [
    'universe/panel',
    385,
    900,
    "A planet's card, over a blur; light text",
    () =>
      neonEdge('M390 2H80A78 78 0 0 0 2 80V780A118 118 0 0 0 120 898H390Z', ['#4B35B8', '#1E1460'], 0.86) +
      stars(20, 20, 360, 860, 13, 2),
  ],
  ['universe/ring', 160, 160, 'Universe: ring around an avatar', () => circle(80, 80, 79, neon)],
  [
    'universe/halo',
    240,
    240,
    'Universe: a soft light',
    () =>
      glow(120, 120, 120, '#BFE9FF', 0.55) +
      circle(120, 120, 78, 'none', line('#fff', 1.5, 0.3)) +
      glint(176, 66, 9),
  ],
  [
    'universe/dot',
    40,
    40,
    'Occupation history: point of the time line',
    () => glow(20, 20, 20, '#C9A4FF', 1) + circle(20, 20, 7, '#fff'),
  ],
  [
    'universe/requests',
    104,
    104,
    'Universe: the way to the join requests',
    () => disc(52, 52, 46, ['#6A8BFF', '#B765FF']) + emoji('flying-saucer', 52, 52, 72),
  ],
  ['universe/box_card', 690, 1035, 'Exploring: card of the find; ribbon from 300 to 372', boxCard],
  [
    'universe/box_empty',
    341,
    256,
    'Exploring: nothing was found',
    () =>
      glow(170, 128, 128, '#fff', 0.35) +
      stars(20, 10, 300, 200, 29, 6) +
      emoji('telescope', 160, 140, 200) +
      emoji('comet', 282, 52, 70),
  ],
  [
    'universe/award',
    750,
    800,
    'Exploring: still light behind a super reward',
    () =>
      beams(375, 400, 375, '#FFE28A', 0.95) +
      glow(375, 400, 260, '#B765FF', 0.9) +
      confetti(110, 140, 530, 440, 30, 14),
  ],
];
