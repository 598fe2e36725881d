import {
  blur,
  circle,
  clip,
  color,
  confetti,
  disc,
  emoji,
  glint,
  icon,
  path,
  pill,
  rect,
  shadow,
  star,
  tile,
  white,
} from '../kit.mjs';

const grey = '#8E90A6';

const ring = (cx, cy, r, stroke, width, opacity = 1) =>
  `<circle cx="${cx}" cy="${cy}" r="${r}" fill="none" stroke="${stroke}" stroke-width="${width}" opacity="${opacity}"/>`;

/** A small round sign with a white edge, for the corner of an avatar. */
const avatarMark = (paint, sign) => circle(17, 17, 17, white) + disc(17, 17, 14.5, paint) + sign;

const barIcons = [
  ['message', 'chat-teardrop-dots', 'comments'],
  ['praise', 'heart', 'like, not given yet'],
  ['gift', 'gift', 'gifts'],
  ['headphone', 'headphones', 'listens'],
  ['edit', 'pencil-simple-line', 'edit'],
  ['send', 'paper-plane-tilt', 'choose who sees it'],
];

const roomSigns = [
  ['sing', 'microphone'],
  ['chat', 'speech-balloon'],
  ['blindDate', 'love-letter'],
  ['wedding', 'ring'],
  ['fortuneTelling', 'crystal-ball'],
  ['emotions', 'mending-heart'],
  ['fm', 'radio'],
  ['ktv', 'studio-microphone'],
  ['undercover', 'detective'],
  ['scene', 'performing-arts'],
  ['sweety', 'two-hearts'],
  ['disco_dancing', 'mirror-ball'],
  ['all', 'headphone'],
];

/** Grounds of the marks on a song: the screen writes the word beside the sign. */
const songMarks = [
  ['solo', 108, 'violet', 'user'],
  ['chorus', 155, 'rose', 'users'],
  ['large_chorus', 133, 'warm', 'users-three'],
];

function record() {
  const grooves = [78, 88, 98, 108, 118, 128].map((r) => ring(175, 175, r, white, 1, 0.11)).join('');
  const sheen = (turn) =>
    `<path d="M175 175L135 43A138 138 0 0 1 215 43Z" fill="#fff" opacity="0.13" transform="rotate(${turn} 175 175)"/>`;
  return clip(
    rect(0, 0, 350, 350, 0, ['#C9BDFF', '#8F7BFF', '#E58BF5']) +
      circle(330, 20, 90, white, 'opacity="0.14"') +
      circle(10, 340, 100, white, 'opacity="0.12"') +
      shadow(circle(175, 175, 140, ['#3B2F7A', '#17123A']), {
        dy: 8,
        by: 10,
        tint: '#2A1B6B',
        opacity: 0.45,
      }) +
      grooves +
      blur(sheen(40) + sheen(220), 6) +
      circle(175, 175, 68, 'party') +
      icon('music-notes', 40, 42, 34, white) +
      glint(312, 52, 12) +
      glint(290, 26, 6),
    0,
    0,
    350,
    350,
    20,
  );
}

const playKey = (sign, dx = 0) =>
  circle(36, 36, 34, '#1B1446', 'opacity="0.5"') + ring(36, 36, 34, white, 3) + icon(sign, 36 + dx, 36, 34);

function weddingGround() {
  const hearts = [
    [34, 46, 34, -18],
    [64, 132, 22, 14],
    [506, 50, 36, 16],
    [474, 136, 22, -12],
  ];
  return clip(
    rect(0, 0, 540, 180, 0, ['#FFE3EE', '#FFF3DF', '#FFD9EC'], '', { x2: 1, y2: 0.2 }) +
      blur(circle(270, 96, 70, white, 'opacity="0.9"'), 14) +
      `<path d="M0 6Q68 40 135 6Q202 40 270 6Q338 40 405 6Q472 40 540 6" fill="none" stroke="#FFC46B" stroke-width="2.5" opacity="0.8"/>` +
      confetti(0, 10, 540, 160, 20, 11, 0.5) +
      hearts.map(([x, y, size, turn]) => emoji('sparkling-heart', x, y, size, turn)).join('') +
      emoji('rose', 20, 152, 58, 24) +
      emoji('bouquet', 522, 152, 58, -20) +
      glint(232, 46, 8, color.gold) +
      glint(312, 148, 6, color.gold),
    0,
    0,
    540,
    180,
    18,
  );
}

/** A round button that floats over the feed, with a sign leaning on it. */
const publishButton = (paint, sign, companion) =>
  shadow(circle(75, 92, 54, white) + disc(75, 92, 50, paint), { dy: 7, by: 7, opacity: 0.4 }) +
  icon(sign, 75, 92, 52) +
  emoji(companion, 112, 44, 44, 14) +
  glint(30, 46, 8, color.gold);

export const square = [
  ...barIcons.map(([name, sign, what]) => [
    `square/${name}`,
    36,
    36,
    `Under a post: ${what}`,
    () => icon(sign, 18, 18, 40, grey, 'regular'),
  ]),
  ['square/praiseHighlight', 36, 36, 'Under a post: like, given', () => icon('heart', 18, 18, 40, 'red')],
  ['square/popular', 24, 28, 'Popularity that gifts brought a post', () => emoji('fire', 12, 14, 28)],
  [
    'square/hashtag',
    28,
    28,
    'Before the name of a topic',
    () => disc(14, 14, 14, 'violet') + icon('hash', 14, 14, 18, white, 'bold'),
  ],
  ['square/video_play', 72, 72, 'On the cover of a video', () => playKey('play', 1)],
  ['square/pause', 72, 72, 'A song at rest: a tap plays it', () => playKey('play', 1)],
  ['square/start', 72, 72, 'A song that plays: a tap pauses it', () => playKey('pause')],
  ['square/film', 350, 350, 'Ground of a song in a post', record],
  ...songMarks.map(([name, width, paint, sign]) => [
    `square/${name}`,
    width,
    48,
    `Ground of the mark on a song: ${name.replace('_', ' ')}`,
    () => pill(2, 5, width - 4, 38, paint) + icon(sign, 25, 24, 24),
  ]),
  [
    'square/recommend',
    90,
    80,
    'Corner of a pinned or recommended post',
    () =>
      shadow(path('M0 0H74L0 66Z', ['#FFB36B', '#FF5D8F']), { dy: 1, by: 2, tint: '#FF5D8F' }) +
      `<g transform="rotate(-18 22 20)">${icon('thumbs-up', 22, 20, 26)}</g>`,
  ],
  [
    'square/featured',
    69,
    47,
    'Ribbon on a featured post',
    () => path('M4 0H65V46L34.500 37L4 46Z', 'gold') + icon('crown', 34.5, 18, 28) + glint(56, 10, 4),
  ],
  [
    'square/influencer',
    34,
    34,
    'On the avatar of somebody well known',
    () => avatarMark('gold', star(17, 17.5, 8)),
  ],
  [
    'square/self_icon',
    34,
    34,
    "On the avatar of the reader's own anonymous post",
    () => avatarMark('violet', icon('user', 17, 17, 18)),
  ],
  [
    'square/best_comment',
    80,
    28,
    'Ground of the label of a best comment',
    () => pill(0, 0, 80, 28, ['#FFC24D', '#FF7A59']) + icon('crown', 16, 14, 17),
  ],
  [
    'square/official',
    175.5,
    30,
    "Ground of the official account's badge",
    () => pill(0, 0, 175.5, 30, 'party') + icon('seal-check', 19, 15, 22),
  ],
  [
    'square/deleted',
    400,
    258,
    'In the place of a post that its author deleted',
    () =>
      blur('<ellipse cx="200" cy="226" rx="130" ry="14" fill="#D9D2FF"/>', 6) +
      circle(200, 124, 112, 'mist') +
      `<g transform="rotate(-7 190 130)">${shadow(rect(126, 52, 132, 160, 16, white), { opacity: 0.2 })}${circle(156, 84, 14, '#DCD6FF')}${[116, 138, 160].map((y, row) => rect(142, y, 100 - row * 22, 10, 5, '#E9E5FF')).join('')}</g>` +
      emoji('wastebasket', 272, 178, 88, 8) +
      emoji('leaf-fluttering-in-wind', 100, 86, 52, -10) +
      glint(300, 66, 11, color.lilac),
  ],
  ['square/golden_wedding', 540, 180, "Ground of a couple's anniversary card", weddingGround],
  [
    'group/groupItem',
    602,
    164,
    "Ground of a family's card",
    () =>
      rect(0, 0, 602, 164, 0, ['#A868F7', '#6D3FC6']) +
      circle(70, 190, 130, white, 'opacity="0.1"') +
      circle(560, -30, 120, white, 'opacity="0.08"') +
      `<g opacity="0.09">${icon('castle-turret', 420, 110, 150)}</g>` +
      glint(172, 22, 6, white, 'opacity="0.6"'),
  ],
  ...roomSigns.map(([name, sign]) => [
    `roomType/${name}`,
    40,
    40,
    `Room on a post: ${name}`,
    () => emoji(sign, 20, 20, 40),
  ]),
  [
    'square/notice',
    35,
    40,
    "Opens the square's notices",
    () => icon('bell', 17.5, 20, 42, '#3A3850', 'regular'),
  ],
  ['square/publish', 150, 170, 'Square: write a post', () => publishButton('party', 'feather', 'sparkles')],
  [
    'square/publish_tree_hole',
    150,
    170,
    'Square: write on the anonymous board',
    () => publishButton('night', 'mask-happy', 'crescent-moon'),
  ],
  [
    'square/create_activity',
    100,
    100,
    'Square: create an activity',
    () =>
      shadow(circle(50, 47, 43, white) + disc(50, 47, 40, ['#FFB36B', '#FF5D8F']), { dy: 3, by: 3 }) +
      icon('calendar-plus', 50, 47, 44),
  ],
  [
    'square/best_audio',
    690,
    141,
    'Ground of the banner that opens the ranking of songs',
    () =>
      clip(
        rect(0, 0, 690, 141, 0, ['#6F5BF2', '#B565F7', '#FF8AC2'], '', { x2: 1, y2: 0.3 }) +
          [30, 52, 38, 74, 56, 90, 48, 68, 34]
            .map((high, bar) => rect(330 + bar * 17, 141 - high, 9, high + 9, 4.5, white, 'opacity="0.16"'))
            .join('') +
          blur(circle(570, 70, 70, white, 'opacity="0.4"'), 16) +
          shadow(emoji('microphone', 510, 84, 78, -8) + emoji('trophy', 586, 74, 108, 6)) +
          emoji('musical-notes', 656, 40, 38, 12) +
          glint(468, 32, 10) +
          glint(654, 108, 7),
        0,
        0,
        690,
        141,
        20,
      ),
  ],
  [
    'square/tree_hole_rules',
    750,
    164,
    "Ground of the anonymous board's rules",
    () =>
      tile(0, 0, 750, 164, 0, ['#F1EDFF', '#FDF0FA']) +
      emoji('deciduous-tree', 706, 138, 56, 4) +
      emoji('mushroom', 666, 151, 28) +
      glint(630, 140, 8, color.lilac),
  ],
];
