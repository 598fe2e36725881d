import {
  blur,
  circle,
  clip,
  color,
  confetti,
  dice,
  disc,
  down,
  emoji,
  glint,
  glow,
  icon,
  linear,
  mark,
  path,
  pill,
  rect,
  shadow,
  star,
  tile,
} from '../kit.mjs';

/** A white card whose upper part is a coloured stage for `scene`. */
function shareCard(sky, scene) {
  const stage =
    path('M0 0H490V420Q245 500 0 420Z', sky, '', down) +
    blur(circle(245, 230, 150, '#fff', 'opacity="0.4"'), 30) +
    confetti(20, 24, 450, 330, 34, 19) +
    scene +
    glint(60, 70, 18) +
    glint(430, 330, 14);
  return clip(rect(0, 0, 490, 674, 0, '#fff') + stage, 0, 0, 490, 674, 36);
}

const appScene = () =>
  shadow(rect(150, 70, 190, 340, 32, '#fff') + rect(161, 81, 168, 318, 23, 'night'), { dy: 10, by: 12 }) +
  rect(220, 91, 50, 9, 4.5, '#fff', 'opacity="0.5"') +
  mark(245, 210, 130) +
  pill(190, 310, 110, 36) +
  icon('share-fat', 245, 328, 24) +
  shadow(emoji('party-popper', 92, 320, 150) + emoji('video-game', 396, 150, 126, 16)) +
  shadow(emoji('microphone', 92, 160, 92, -18) + emoji('wrapped-gift', 390, 350, 112, 8));

const friendsScene = () =>
  shadow(emoji('love-letter', 245, 160, 220, -6), { dy: 8, by: 10 }) +
  shadow(emoji('rabbit-face', 146, 340, 180, -10) + emoji('fox', 346, 348, 170, 10)) +
  shadow(emoji('sparkling-heart', 246, 380, 84));

/** Soft lights and stars that fade into the page at both ends. */
function backdrop(ground, lights, stars) {
  const roll = dice(41);
  const veil = linear(
    [
      [0, ground, 0],
      [0.125, ground, 1],
      [1, ground, 1],
    ],
    down,
  );
  const glows = [
    [690, 370, 130],
    [60, 560, 150],
    [620, 900, 170],
  ].map(([x, y, r], i) => glow(x, y, 2 * r, lights[i], 0.8));
  const dots = Array.from({ length: 26 }, () =>
    glint(roll() * 750, 220 + roll() * 900, 2 + roll() * 5, stars, `opacity="${0.12 + roll() * 0.25}"`),
  );
  return `${veil.defs}<rect width="750" height="1364" fill="${veil.fill}"/>${glows.join('')}${dots.join('')}`;
}

function defaultCover() {
  const roll = dice(9);
  const stars = Array.from({ length: 30 }, () => glint(roll() * 750, roll() * 300, 2 + roll() * 6));
  return (
    rect(0, 0, 750, 470, 0, ['#4A38B0', '#9C7BFF', '#FFB1DA'], '', down) +
    stars.join('') +
    blur(circle(570, 190, 80, '#FFF3C4', 'opacity="0.7"'), 24) +
    circle(570, 190, 54, '#FFF6D8') +
    path('M0 370Q130 290 290 360T750 330V470H0Z', '#7A62E6', 'opacity="0.7"') +
    path('M0 420Q220 350 430 410T750 390V470H0Z', '#4A38B0', 'opacity="0.8"')
  );
}

/** Two commas of a quotation mark, opening or closing. */
function quotes(paint, closing) {
  const comma = (x) =>
    circle(x, 24, 7, paint) + path(`M${x - 7} 24Q${x - 7} 10 ${x + 5} 8Q${x - 2} 13 ${x} 19Z`, paint);
  return `<g ${closing ? 'transform="rotate(180 20 20)"' : ''}>${comma(11)}${comma(29)}</g>`;
}

function honour(rim, face, band) {
  const leaves = [-1, 1].flatMap((side) =>
    [20, 45, 70, 95].map(
      (turn) =>
        `<ellipse cx="65" cy="116" rx="11" ry="5.500" fill="${rim[1]}" transform="rotate(${side * (turn + 18)} 65 60) rotate(${side * 28} 65 116)"/>`,
    ),
  );
  return (
    path('M42 90L32 128L50 120L60 130L65 96ZM88 90L98 128L80 120L70 130L65 96Z', band) +
    leaves.join('') +
    shadow(disc(65, 62, 46, rim), { dy: 2, by: 2 }) +
    circle(65, 62, 36, face) +
    star(65, 14, 11, rim)
  );
}

const rimmedStar = (paint) => star(15, 16, 13.5, '#7A3FD1') + star(15, 16, 10, paint);
const halfStar = () => rimmedStar('#D9D3F2') + clip(rimmedStar('gold'), 0, 0, 15, 30, 0);

const sign = (name, paint) => () => tile(0, 0, 42, 42, 13, paint) + icon(name, 21, 21, 27);

const rows = [
  ['decoration', 't-shirt', 'pink', 'decorations'],
  ['house', 'house', 'sky', 'own rooms'],
  ['pet', 'paw-print', 'warm', 'pets'],
  ['pet_home', 'tree', 'green', "the pets' home"],
  ['cp', 'heart', 'rose', 'partner'],
  ['nexus', 'hand-heart', 'party', 'close relationships'],
  ['guard', 'shield-star', 'gold', 'guards'],
  ['avatar', 'smiley-wink', 'mint', 'virtual avatar'],
  ['constellation', 'moon-stars', 'night', 'constellations'],
  ['judge', 'speaker-high', 'violet', "the judge's voice"],
  ['discover', 'compass', 'red', 'discover people'],
  ['share', 'share-fat', 'mint', 'share'],
  ['announcement', 'megaphone', 'warm', 'announcements'],
  ['privacy', 'lock-key', 'sky', 'privacy'],
  ['feedback', 'chat-teardrop-text', 'rose', 'feedback'],
  ['setting', 'gear-six', 'violet', 'settings'],
  ['vip', 'crown', 'gold', 'VIP'],
  ['family', 'users-three', 'party', 'family'],
  ['record', 'trophy', 'warm', 'game record'],
  ['mini_game', 'game-controller', 'sky', 'mini-game record'],
  ['posts', 'image', 'sky', 'own posts'],
  ['album', 'music-notes', 'pink', 'own songs'],
  ['favourites', 'star', 'gold', 'favourite posts'],
];

const colourful = (name, size, meaning, shape) => [
  name,
  size,
  size,
  meaning,
  () => emoji(shape, size / 2, size / 2, size),
];

export const profile = [
  ...rows.map(([name, shape, paint, meaning]) => [
    `profile/me/${name}`,
    42,
    42,
    `Me tab: ${meaning}`,
    sign(shape, paint),
    { px: 3 },
  ]),
  ...[
    ['gift_catalogue', 'gift', 'rose', 'catalogue of gifts'],
    ['decoration_catalogue', 'book-open-text', 'violet', 'catalogue of decorations'],
  ].map(([name, shape, paint, meaning]) => [
    `profile/me/${name}`,
    56,
    56,
    `Me tab: ${meaning}`,
    // As large as the signs of the other rows, and in line with them.
    () => `<g transform="translate(3 7)">${sign(shape, paint)()}</g>`,
    { px: 3 },
  ]),
  [
    'profile/me/label',
    170,
    46,
    'Me tab: ground of the birthday-room button; white text',
    () => pill(0, 0, 170, 46, ['#FF8FC0', '#FF9A5A']),
  ],

  [
    'profile/share_app_card',
    490,
    674,
    'Share prompt for the app: card; dark text from 489 down',
    () => shareCard(['#7B6BFA', '#D58BFF'], appScene()),
  ],
  [
    'profile/share_friends_card',
    490,
    674,
    'Share prompt for friends: card; dark text from 489 down',
    () => shareCard(['#A78BFF', '#FFA3CF'], friendsScene()),
  ],
  [
    'profile/share_app_button',
    200,
    70,
    'Share prompt: button for the app; white text',
    () => pill(0, 0, 200, 70, ['#FFB057', '#FF7A7A']),
  ],
  [
    'profile/share_friends_button',
    200,
    70,
    'Share prompt: button for an invitation; white text',
    () => pill(0, 0, 200, 70),
  ],

  ['profile/default_cover', 750, 470, 'Profile: cover until the user is known', defaultCover, { jpeg: 88 }],
  [
    'profile/backdrop_dark',
    750,
    1364,
    'Dark profile: ground of the header; its first 170 fade in over the cover',
    () => backdrop('#1E1935', ['#43308F', '#35286E', '#33215F'], '#fff'),
    { px: 1 },
  ],
  [
    'profile/backdrop_light',
    750,
    1364,
    'Light profile: the same',
    () => backdrop('#FFFFFF', ['#EFE6FF', '#FFEFF8', '#EEF0FF'], color.violet),
    { px: 1 },
  ],
  ...[
    ['dark', '#6F63A8'],
    ['light', '#D3CCF5'],
  ].flatMap(([mode, paint]) => [
    [
      `profile/quote_left_${mode}`,
      40,
      40,
      `Before a signature, on a ${mode} page`,
      () => quotes(paint, false),
    ],
    [
      `profile/quote_right_${mode}`,
      40,
      40,
      `After a signature, on a ${mode} page`,
      () => quotes(paint, true),
    ],
  ]),
  [
    'profile/like',
    50,
    50,
    'Profile: like this user',
    () => disc(25, 25, 25, '#fff') + icon('thumbs-up', 25, 24, 30, 'rose', 'bold'),
    { px: 3 },
  ],
  [
    'profile/liked',
    50,
    50,
    'Profile: liked today',
    () => disc(25, 25, 25, 'rose') + icon('thumbs-up', 25, 24, 30),
    { px: 3 },
  ],
  ['profile/star', 30, 30, 'Level of a gift collection: a full star', () => rimmedStar('gold')],
  ['profile/star_part', 30, 30, 'Level of a gift collection: part of a star', halfStar],
  colourful('profile/happiness', 30, 'Partner card: happiness points', 'sparkling-heart'),
  colourful('profile/games_total', 40, 'Game record: games played', 'crossed-swords'),
  colourful('profile/honours', 40, 'Profile: heading of the honours', 'trophy'),
  [
    'profile/honour_0',
    130,
    130,
    'Honour for places 1 to 10; the place stands in its middle',
    () => honour(['#FFE9A0', '#F5A623'], ['#FF7A59', '#D9363E'], 'red'),
  ],
  [
    'profile/honour_1',
    130,
    130,
    'Honour for places 11 to 30',
    () => honour(['#F4F6FF', '#AEB6D6'], ['#7C8CF5', '#4F55C2'], 'sky'),
  ],
  [
    'profile/honour_2',
    130,
    130,
    'Honour for places 31 to 100',
    () => honour(['#F2C79A', '#B9793F'], ['#6B4630', '#40281C'], 'mint'),
  ],
  ['profile/banned', 100, 86, 'Profile of a banned account', () => emoji('warning', 50, 42, 96)],
  [
    'profile/blocked',
    260,
    220,
    'Profile of a user who is blocked, or has blocked the viewer',
    () =>
      circle(130, 110, 100, color.violet, 'opacity="0.16"') +
      emoji('ghost', 126, 108, 150) +
      emoji('prohibited', 204, 170, 70) +
      glint(34, 50, 12, color.lilac),
  ],
];
