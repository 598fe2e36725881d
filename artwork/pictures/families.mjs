import {
  blur,
  circle,
  dice,
  down,
  emoji,
  glint,
  glow,
  icon,
  linear,
  mirrored,
  path,
  rect,
  shadow,
  star,
  tile,
  white,
} from '../kit.mjs';

/** Gold, silver and bronze: light, middle, dark; then the colour of the jewels. */
const metals = [
  ['#FFF4B8', '#FFCF4D', '#E8921C', '#FF5D8F'],
  ['#FFFFFF', '#CFDAF7', '#8494CF', '#5CB8FF'],
  ['#FFE3CC', '#F5AB78', '#C06A3C', '#4FD8C0'],
];

const tower = (x, top, w) =>
  `M${x} 1624V${top}h-8L${x + w / 2} ${top - w * 1.15}L${x + w + 8} ${top}h-8V1624Z`;

function nightSky() {
  const roll = dice(17);
  const stars = Array.from({ length: 70 }, () =>
    circle(roll() * 750, roll() * 1300, 0.8 + roll() * 1.8, white, `opacity="${0.15 + roll() * 0.45}"`),
  );
  const towers = [
    [40, 1500, 56],
    [150, 1440, 64],
    [330, 1380, 90],
    [530, 1450, 62],
    [650, 1510, 54],
  ];
  return (
    rect(0, 0, 750, 1624, 0, ['#6A52E0', '#43309F', '#2A1B6B', '#33217F'], '', down) +
    glow(700, 40, 420, '#EF58FF', 0.4) +
    glow(0, 420, 380, '#5CB8FF', 0.18) +
    glow(375, 1600, 520, '#B06BFF', 0.4) +
    stars.join('') +
    glint(610, 60, 12, white, 'opacity="0.7"') +
    glint(170, 44, 8, white, 'opacity="0.6"') +
    path(
      `${towers.map((place) => tower(...place)).join('')}M0 1624V1550H750V1624Z`,
      '#221560',
      'opacity="0.5"',
    ) +
    towers
      .map(([x, top, w]) => rect(x + w / 2 - 7, top + 22, 14, 24, 7, '#FFD67A', 'opacity="0.12"'))
      .join('')
  );
}

const crown =
  ([light, middle, dark, jewel]) =>
  () =>
    shadow(
      path(
        'M20 92L10 36L40 58L64 18L88 58L118 36L108 92Z',
        [light, middle, dark],
        `stroke="${light}" stroke-width="3" stroke-linejoin="round"`,
        down,
      ) +
        rect(17, 88, 94, 15, 7, [middle, dark], `stroke="${light}" stroke-width="2"`, down) +
        circle(11, 34, 7, light) +
        circle(64, 15, 8, light) +
        circle(117, 34, 7, light) +
        path(
          'M64 54L75 69L64 83L53 69Z',
          jewel,
          `stroke="${white}" stroke-width="2" stroke-linejoin="round"`,
        ) +
        circle(36, 76, 5, jewel) +
        circle(92, 76, 5, jewel),
      { dy: 2, by: 2, tint: '#2A1B6B' },
    );

/** Feathers along both sides of a ring that holds a picture 386 across. */
const wings =
  ([light, middle, dark, jewel]) =>
  () => {
    const [cx, cy] = [239.5, 222];
    const feathers = Array.from({ length: 11 }, (_, i) => {
      const length = 62 + 26 * Math.sin((i / 10) * Math.PI);
      const feather = path(
        `M0 0Q-27 ${-length * 0.45} 0 ${-length}Q17 ${-length * 0.45} 0 0Z`,
        [light, middle, dark],
        `stroke="${dark}" stroke-width="1.2"`,
        down,
      );
      return `<g transform="translate(${cx} ${cy}) rotate(${-74 + i * 10.5}) translate(-197 0) rotate(-24)">${feather}</g>`;
    })
      .reverse()
      .join('');
    const ring = linear([light, middle, dark, middle]);
    return (
      mirrored(feathers, 479) +
      `${ring.defs}<circle cx="${cx}" cy="${cy}" r="193" fill="none" stroke="${ring.fill}" stroke-width="14"/>` +
      shadow(circle(cx, 418, 34, [light, middle, dark]) + circle(cx, 418, 25, jewel) + star(cx, 418, 15)) +
      glint(392, 92, 16) +
      glint(74, 128, 10)
    );
  };

const banner = () =>
  path('M0 18H110V63H0L24 40Z', '#C2368F') +
  path('M510 18H400V63H510L486 40Z', '#C2368F') +
  rect(62, 2, 386, 50, 10, ['#FF8AC4', '#E8489F'], 'stroke="#FFE28A" stroke-width="3"', down) +
  [110, 150, 360, 400].map((x) => star(x, 28, x % 100 === 10 || x === 400 ? 8 : 11, '#FFE28A')).join('');

/** A cup whose bowl is a ring for a picture `across` wide, 10 below the top. */
const cup =
  ([light, middle, dark, jewel], w, h, across) =>
  () => {
    const [cx, r] = [w / 2, across / 2];
    const cy = 10 + r;
    const metal = [light, middle, dark];
    const handle = (side) =>
      `<path d="M${cx + side * r} ${cy - 22}c${side * 34} -14 ${side * 30} 50 ${side * -8} 56" fill="none" stroke="${middle}" stroke-width="8" stroke-linecap="round"/>`;
    return (
      handle(1) +
      handle(-1) +
      path(`M${cx - 12} ${cy + r}L${cx - 22} ${h - 22}H${cx + 22}L${cx + 12} ${cy + r}Z`, metal) +
      rect(cx - 46, h - 28, 92, 26, 9, metal, '', down) +
      star(cx, h - 15, 8, jewel) +
      circle(cx, cy, r + 8, metal) +
      glint(cx + r + 6, 14, 10)
    );
  };

const noFamily = () =>
  glow(138, 140, 136, '#B79CFF', 0.5) +
  blur('<ellipse cx="138" cy="240" rx="90" ry="10" fill="#150C45" opacity="0.5"/>', 5) +
  shadow(emoji('castle', 138, 146, 186)) +
  emoji('crescent-moon', 228, 54, 52) +
  glint(44, 76, 12, '#FFE28A') +
  glint(72, 36, 7);

export default [
  [
    'group/groupList',
    750,
    1624,
    'Behind the family directory and the founding form',
    nightSky,
    { px: 1.5, jpeg: 84 },
  ],
  ['group/no_group', 277, 277, 'A family list with nothing in it, on a dark ground', noFamily],
  [
    'group/create_icon',
    176,
    176,
    "Place of a new family's icon; a glyph stands in its middle",
    () =>
      tile(0, 0, 176, 176, 20, 'party') +
      rect(
        10,
        10,
        156,
        156,
        14,
        'none',
        'stroke="#fff" stroke-width="2.500" stroke-dasharray="9 8" opacity="0.7"',
      ) +
      icon('sparkle', 142, 34, 24),
  ],
  ['group/cupTittle', 510, 63, 'Ribbon over the card of a top family', banner],
  ...metals.flatMap((metal, i) => {
    const [w, h, across] = i === 0 ? [175, 186, 114] : [156, 163, 100];
    const place = i + 1;
    return [
      [`group/crown${place}`, 128, 112, `Crown of the family in place ${place}`, crown(metal)],
      [
        `group/wing${place}`,
        479,
        460,
        `Around the icon of the family in place ${place}`,
        wings(metal),
        { px: 1.5 },
      ],
      [`group/one${place}`, w, h, `Cup of the podium's place ${place}`, cup(metal, w, h, across)],
    ];
  }),
];
