import { circle, confetti, down, emoji, glint, icon, rect, shadow, star } from '../kit.mjs';

const gold = ['#FFEDB8', '#E0A038', '#FFE3A0', '#D8922A'];

const street = () =>
  rect(0, 0, 750, 1500, 0, ['#8F86FF', '#6F5BF2', '#B884F0', '#FFC9DE'], '', down) +
  confetti(0, 0, 750, 1200, 70, 5, 0.8) +
  emoji('cloud', 110, 110, 190) +
  emoji('cloud', 650, 170, 150) +
  `<ellipse cx="375" cy="1560" rx="620" ry="150" fill="#7C6EFB"/>` +
  emoji('house-with-garden', 110, 1385, 170) +
  emoji('deciduous-tree', 260, 1385, 100) +
  emoji('castle', 640, 1375, 190) +
  emoji('evergreen-tree', 495, 1385, 96);

const corner = (x, y) => circle(x, y, 15, gold) + star(x, y, 8, '#FFF8E4');

const frame = () =>
  rect(0, 0, 578, 872, 18, gold) +
  rect(14, 14, 550, 844, 8, ['#FFFCF0', '#FBEBC8'], '', down) +
  rect(28, 28, 522, 816, 4, 'none', 'stroke="#D8A24A" stroke-width="3"') +
  rect(36, 36, 506, 800, 2, 'none', 'stroke="#D8A24A" stroke-dasharray="2 6" stroke-width="2"') +
  `<g opacity="0.07">${icon('house-line', 289, 470, 380, '#B5722A')}</g>` +
  corner(30, 30) +
  corner(548, 30) +
  corner(30, 842) +
  corner(548, 842);

const seal = () =>
  `<g opacity="0.6" transform="rotate(-12 80 80)">${
    circle(80, 80, 75, 'none', 'stroke="#F0465C" stroke-width="6"') +
    circle(80, 80, 64, 'none', 'stroke="#F0465C" stroke-width="1.500"') +
    icon('house', 80, 60, 58, '#F0465C') +
    star(36, 70, 7, '#F0465C') +
    star(124, 70, 7, '#F0465C')
  }</g>`;

const noRooms = () =>
  `<ellipse cx="187" cy="232" rx="150" ry="22" fill="#E6E0FF"/>` +
  circle(187, 128, 112, '#EFEBFF') +
  emoji('cloud', 66, 62, 76) +
  shadow(emoji('house-with-garden', 184, 144, 180)) +
  emoji('old-key', 306, 196, 68, 10) +
  glint(304, 60, 14, '#FFC94D') +
  glint(52, 170, 9, '#B79CFF');

export const ownedRooms = [
  [
    'ownedRooms/ic_house_bg',
    750,
    1500,
    'Deed: a festive street behind the certificate',
    street,
    { jpeg: 84 },
  ],
  [
    'ownedRooms/ic_house_certificate_bg',
    578,
    872,
    'Deed: the framed sheet; brown text from 50 inwards',
    frame,
  ],
  [
    'ownedRooms/ic_zuvovere_seal',
    160,
    160,
    'Deed: the seal; two lines of text lie over its lower part',
    seal,
  ],
  ['ownedRooms/icon_my_house_deault_bg', 375, 262, 'My rooms: there are none', noRooms],
  [
    'ownedRooms/settings',
    30,
    30,
    'My rooms: opens the options of a room',
    () => icon('gear-six', 15, 15, 32, 'violet'),
  ],
];
