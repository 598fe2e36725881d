import { down, emoji, glow, path, pill, rect, shadow, star } from '../kit.mjs';
import { dusk, forest, gold, moon, outline, rows, sky, stars, tag } from '../scenes/lobby.mjs';

const cast = [
  ['farmer', 96, 186, 104],
  ['woman-mage', 222, 168, 138],
  ['cowboy-hat-face', 528, 172, 116],
  ['crystal-ball', 654, 186, 98],
  ['wolf', 375, 142, 190],
];

export const gameHelp = rows('zuvovere/zuvovereHelp', [
  [
    'titleCover',
    750,
    245,
    'Game help: the roles under the moon, above the tiles',
    () =>
      rect(0, 0, 750, 245, 0, ['#4A34B8', '#B067C8', '#FABE4B'], '', down) +
      stars(750, 130, 40, 3) +
      moon(375, 120, 104) +
      forest(750, 226, 0.9, '#3A2894', 7) +
      cast.map((role) => shadow(emoji(...role), { tint: '#140B40', opacity: 0.5 })).join(''),
    { jpeg: 88 },
  ],
  [
    'line_border',
    690,
    400,
    'Game help: frame of a card, stretched',
    () => outline(1, 1, 688, 398, 12, '#F6D173', 2, 0.55),
  ],
  ['night', 130, 130, 'Rules: the night', sky(dusk, 'crescent-moon')],
  ['day', 130, 130, 'Rules: the day', sky(['#8AD4FF', '#FFE9B8'], 'sun')],
  [
    'police',
    120,
    120,
    'Game help: badge of the sheriff',
    () =>
      glow(60, 60, 60, '#FFE28A', 0.5) +
      emoji('shield', 60, 61, 104) +
      shadow(star(60, 57, 24, gold), { dy: 1, by: 1 }),
  ],
  ['lable_icon', 14, 10, 'Game help: fold of a label', () => path('M0 10L14 0V10Z', '#5A34B0')],
  [
    'lable_room_type',
    147,
    42,
    'Rules: label of a kind of room; white text',
    () => pill(0, 0, 147, 42, ['#FF9A5A', '#E0407E']),
  ],
  ['lable_roles', 157, 34, 'Game help: label of a role; white text', tag(157, 34, ['#8F6BFF', '#D158F0'])],
  ['lable_room', 114, 38, 'Game help: label of a term; white text', tag(114, 38, ['#8F6BFF', '#D158F0'])],
  [
    'game_name',
    240,
    54,
    'Game help: banner of a room type; white text',
    tag(240, 54, ['#8F6BFF', '#D158F0']),
  ],
  [
    'lable_xuan',
    116,
    38,
    'Game help: the room elects a sheriff; white text',
    () => pill(0, 0, 116, 38, ['#4DA5FF', '#5B62E8']),
  ],
  [
    'lable_tubian',
    116,
    38,
    'Game help: the kind of room; white text',
    () => pill(0, 0, 116, 38, ['#FF9A5A', '#E0407E']),
  ],
  [
    'role_number',
    110,
    33,
    'Game help: strip under the number of a role',
    () => rect(0, 0, 110, 33, 0, '#140B40', 'opacity="0.72"'),
  ],
]);
