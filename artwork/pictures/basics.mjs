import { blur, circle, dice, glint, icon, linear, mark, path, radial, rect, shadow } from '../kit.mjs';

/** The app icon as a picture: the mark on a violet tile. */
function logo() {
  const sheen = radial(
    [
      [0, '#fff', 0.45],
      [1, '#fff', 0],
    ],
    { cx: 0.25, cy: 0.1, r: 0.8 },
  );
  return (
    rect(0, 0, 200, 200, 46, ['#9C8CFF', '#7C5CF5', '#D957F7']) +
    `${sheen.defs}<rect width="200" height="200" rx="46" fill="${sheen.fill}"/>` +
    shadow(mark(100, 100, 148, { mask: ['#FFFFFF', '#F0E9FF'] }), {
      dy: 5,
      by: 5,
      tint: '#4A23B8',
      opacity: 0.4,
    }) +
    glint(158, 42, 10, '#fff') +
    glint(42, 52, 6, '#fff', 'opacity="0.8"')
  );
}

function person(w, from, to, face) {
  const c = w / 2;
  return (
    rect(0, 0, w, w, 0, [from, to]) +
    circle(c, w * 0.42, w * 0.19, face) +
    path(
      `M${w * 0.22} ${w * 0.86}C${w * 0.22} ${w * 0.73} ${w * 0.34} ${w * 0.65} ${c} ${w * 0.65}S${w * 0.78} ${w * 0.73} ${w * 0.78} ${w * 0.86}Q${c} ${w * 0.97} ${w * 0.22} ${w * 0.86}Z`,
      face,
    ) +
    `<path d="M${w * 0.42} ${w * 0.42}q${w * 0.025} ${-w * 0.035} ${w * 0.05} 0M${w * 0.53} ${w * 0.42}q${w * 0.025} ${-w * 0.035} ${w * 0.05} 0M${w * 0.46} ${w * 0.48}q${w * 0.04} ${w * 0.035} ${w * 0.08} 0" fill="none" stroke="${to}" stroke-width="${w * 0.016}" stroke-linecap="round"/>`
  );
}

function brokenPicture() {
  return rect(0, 0, 200, 200, 0, ['#F4F2FC', '#E9E5F8']) + icon('image-broken', 100, 100, 92, '#C3BEDC');
}

function cloud(x, y, k, paint, opacity) {
  return `<g transform="translate(${x} ${y}) scale(${k})" opacity="${opacity}">${path('M-150 40C-190 40 -196 -8 -152 -12C-150 -58 -84 -68 -62 -34C-40 -84 44 -80 54 -26C84 -50 132 -30 126 4C168 4 168 40 130 40Z', paint, '', { x1: 0, y1: 0, x2: 0, y2: 1 })}</g>`;
}

function lantern(x, y, k, paint) {
  return `<g transform="translate(${x} ${y}) scale(${k})">${blur(circle(0, 0, 74, paint[0], 'opacity="0.45"'), 22)}${path('M-34 -40H34C46 -14 46 18 30 46H-30C-46 18 -46 -14 -34 -40Z', paint, '', { x1: 0, y1: 0, x2: 0, y2: 1 })}${path('M-12 -40H12C18 -14 18 18 12 46H-12C-18 18 -18 -14 -12 -40Z', '#fff', 'opacity="0.25"')}<rect x="-22" y="44" width="44" height="7" rx="3.500" fill="#fff" opacity="0.7"/></g>`;
}

/**
 * A festive night, 1125 wide: the launch images and the ground of the sign-in page. The fair stands
 * on the lower edge; the sky above it is as high as the screen leaves room. `raised` leaves the lower part
 * of the picture to what is written on it.
 */
function nightParty(h, { withMark = false, raised = 0 }) {
  const roll = dice(20);
  const k = (h - raised) / 2436;
  // On low screens the empty foot of the near hill is cut off.
  const ground = h - raised - 2436 + Math.max(0, 2436 - h) * 0.2;
  const sky = linear(['#21135E', '#4A2FB3', '#8A5BEB', '#D77BF2', '#FFB9A8'], { x1: 0, y1: 0, x2: 0, y2: 1 });
  let out = `${sky.defs}<rect width="1125" height="${h}" fill="${sky.fill}"/>`;
  out += blur(
    circle(980, 330 * k, 420, '#8F6BFF', 'opacity="0.5"') +
      circle(120, 1250 * k, 460, '#EF58FF', 'opacity="0.28"'),
    110,
  );
  for (let i = 0; i < 90; i++) {
    const y = roll() ** 1.3 * 1500 * k;
    out += `<circle cx="${(roll() * 1125).toFixed(0)}" cy="${y.toFixed(0)}" r="${(1.5 + roll() * 3).toFixed(1)}" fill="#fff" opacity="${(0.3 + roll() * 0.6).toFixed(2)}"/>`;
  }
  for (const [x, y, r] of [
    [180, 300, 26],
    [930, 760, 20],
    [330, 640, 14],
    [760, 180, 14],
    [90, 900, 16],
  ])
    out += glint(x, y * k, r, '#FFF3D6');
  const my = 420 * k;
  out += blur(circle(820, my, 190, '#FFE9B8', 'opacity="0.55"'), 60);
  out += circle(820, my, 138, ['#FFF8E2', '#FFD98A']);
  out +=
    circle(775, my - 40, 24, '#F6C56F', 'opacity="0.35"') +
    circle(868, my + 32, 34, '#F6C56F', 'opacity="0.3"') +
    circle(800, my + 72, 14, '#F6C56F', 'opacity="0.35"');
  out +=
    cloud(760, my + 125, 1.15, ['#E8DBFF', '#A98BFA'], 0.75) +
    cloud(210, 470 * k, 0.8, ['#CDBBFF', '#8A6DF0'], 0.5) +
    cloud(1010, 1010 * k, 0.9, ['#E5C9FF', '#A67AF3'], 0.5);
  const warm = ['#FFE3A1', '#FF9A5A'];
  const pink = ['#FFD0E8', '#FF6DB0'];
  for (const [x, y, s, paint] of [
    [180, 760, 0.9, warm],
    [960, 1240, 1.15, pink],
    [300, 1330, 0.7, warm],
    [880, 900, 0.5, warm],
    [120, 1080, 0.45, pink],
  ]) {
    // Those that would hang behind the raised fair are left out.
    if (!raised || y < 1200) out += lantern(x, y * k, s, paint);
  }
  out += `<g transform="translate(0 ${ground.toFixed(0)})">${fair()}</g>`;
  if (raised) out += `<rect y="${h - raised - 2}" width="1125" height="${raised + 2}" fill="#2A1768"/>`;
  for (let i = 0; i < 46; i++) {
    const c = ['#FFB36B', '#EF58FF', '#8FE8FF', '#FFE28A', '#FF8AB8'][i % 5];
    const x = roll() * 1125;
    const y = (640 + roll() * 1150) * k;
    out += `<rect x="${x.toFixed(0)}" y="${y.toFixed(0)}" width="${(9 + roll() * 10).toFixed(0)}" height="${(5 + roll() * 5).toFixed(0)}" rx="3" fill="${c}" opacity="${(0.35 + roll() * 0.5).toFixed(2)}" transform="rotate(${(roll() * 180).toFixed(0)} ${x.toFixed(0)} ${y.toFixed(0)})"/>`;
  }
  if (withMark) {
    const size = 260 + 140 * k;
    out += blur(circle(562, 1010 * k, 230, '#fff', 'opacity="0.35"'), 80);
    out += shadow(mark(562, 1000 * k, size, { mask: ['#FFFFFF', '#EBDFFF'] }), {
      dy: 18,
      by: 18,
      tint: '#3A1A94',
      opacity: 0.45,
    });
  }
  return out;
}

/** Hills with a fair between them, drawn for a height of 2436. */
function fair() {
  return (
    path('M0 1800C170 1690 330 1700 520 1770S900 1650 1125 1740V2436H0Z', ['#B56DF0', '#8B52E0'], '', {
      x1: 0,
      y1: 0,
      x2: 0,
      y2: 1,
    }) +
    wheel(800, 1640, 190) +
    tent(330, 1790, 1.15) +
    tent(540, 1835, 0.75) +
    path('M0 1960C210 1820 480 1850 640 1910S980 1860 1125 1890V2436H0Z', ['#8650E0', '#5C35BF'], '', {
      x1: 0,
      y1: 0,
      x2: 0,
      y2: 1,
    }) +
    lights(-20, 1830, 560, 1880, 150) +
    lights(560, 1880, 1150, 1800, 130) +
    path('M0 2140C260 1990 560 2080 760 2110S1040 2050 1125 2060V2436H0Z', ['#4F2DB0', '#2A1768'], '', {
      x1: 0,
      y1: 0,
      x2: 0,
      y2: 1,
    })
  );
}

function wheel(cx, cy, r) {
  let out = `<g stroke="#F3DCFF" stroke-opacity="0.75" fill="none"><path d="M${cx} ${cy}L${cx - r * 0.55} ${cy + r * 1.5}M${cx} ${cy}L${cx + r * 0.55} ${cy + r * 1.5}" stroke-width="12"/><circle cx="${cx}" cy="${cy}" r="${r}" stroke-width="9"/><circle cx="${cx}" cy="${cy}" r="${r * 0.82}" stroke-width="4"/>`;
  const cabins = [];
  for (let i = 0; i < 10; i++) {
    const a = (Math.PI / 5) * i + 0.2;
    const x = cx + r * Math.cos(a);
    const y = cy + r * Math.sin(a);
    out += `<path d="M${cx} ${cy}L${x.toFixed(1)} ${y.toFixed(1)}" stroke-width="3"/>`;
    cabins.push(rect(x - 17, y - 4, 34, 30, 11, ['warm', 'rose', 'gold', 'sky', 'pink'][i % 5]));
  }
  return `${out}</g>${cabins.join('')}${circle(cx, cy, 18, '#FFE9B8')}`;
}

function tent(x, y, k) {
  return `<g transform="translate(${x} ${y}) scale(${k})"><path d="M0 -190V-232L44 -216L0 -200" fill="#FFB36B" stroke="#FFE9D0" stroke-width="4" stroke-linejoin="round"/>${path('M0 -190C-30 -130 -100 -96 -140 -84L-120 60H120L140 -84C100 -96 30 -130 0 -190Z', ['#FFF6FF', '#E4C8FF'], '', { x1: 0, y1: 0, x2: 0, y2: 1 })}${path('M0 -190C-14 -130 -44 -96 -62 -84L-52 60H52L62 -84C44 -96 14 -130 0 -190Z', ['#FF9BE0', '#EF58FF'], '', { x1: 0, y1: 0, x2: 0, y2: 1 })}${path('M0 -60C-26 -20 -30 20 -30 60H30C30 20 26 -20 0 -60Z', ['#FFE9A8', '#FFB04F'], '', { x1: 0, y1: 0, x2: 0, y2: 1 })}<path d="M-140 -84q14 24 28 0q14 24 28 0q14 24 28 0q14 24 28 0q14 24 28 0q14 24 28 0q14 24 28 0q14 24 28 0q14 24 28 0q14 24 28 0" fill="#B06BFF"/></g>`;
}

/** A string of lamps that hangs between two points. */
function lights(x1, y1, x2, y2, sag) {
  const mx = (x1 + x2) / 2;
  const my = (y1 + y2) / 2 + sag;
  let out = `<path d="M${x1} ${y1}Q${mx} ${my} ${x2} ${y2}" fill="none" stroke="#F6E5FF" stroke-opacity="0.6" stroke-width="4"/>`;
  let lamps = '';
  for (let i = 1; i < 8; i++) {
    const t = i / 8;
    const x = (1 - t) ** 2 * x1 + 2 * t * (1 - t) * mx + t * t * x2;
    const y = (1 - t) ** 2 * y1 + 2 * t * (1 - t) * my + t * t * y2;
    const c = ['#FFE28A', '#FF9BD0', '#9FE8FF'][i % 3];
    lamps += circle(x, y + 13, 22, c, 'opacity="0.5"');
    out += circle(x, y + 13, 11, c);
  }
  return blur(lamps, 9) + out;
}

export const basics = [
  ['logo', 200, 200, "The app's mark on its violet tile", logo],
  ['logo_mark', 200, 200, 'The mark alone in white, for coloured grounds', () => mark(100, 100, 190)],
  [
    'ic_default_user',
    200,
    200,
    "Placeholder of a user's avatar",
    () => person(200, '#D3CAFF', '#9A8CFF', '#FFFFFF'),
  ],
  ['ic_loading_imge_error', 200, 200, 'Placeholder of a picture that did not load', brokenPicture],
  [
    'launcher4_3',
    1125,
    1500,
    'Built-in launch image for screens of 4:3',
    () => nightParty(1500, { withMark: true }),
    { jpeg: 76 },
  ],
  [
    'launcher16_9',
    1125,
    2000,
    'Built-in launch image for screens of 16:9',
    () => nightParty(2000, { withMark: true }),
    { jpeg: 76 },
  ],
  [
    'launcher2_1',
    1125,
    2363,
    'Built-in launch image for tall screens',
    () => nightParty(2363, { withMark: true }),
    { jpeg: 76 },
  ],
  [
    'zuvovere_background_v2',
    1125,
    2436,
    'Sign-in page: the same night, with the fair above the buttons',
    () => nightParty(2436, { raised: 590 }),
    { jpeg: 76 },
  ],
];
