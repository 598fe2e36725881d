import {
  blur,
  circle,
  clip,
  cover,
  disc,
  emoji,
  glint,
  icon,
  linear,
  path,
  radial,
  rect,
  shadow,
  tile,
  white,
} from '../kit.mjs';

const grey = '#B4B6C6';
const legible = (body) => shadow(body, { dy: 1, by: 2, tint: '#000000', opacity: 0.35 });
/** A white sign shows on a white cover too. */
const rimmed = (body) => shadow(body, { dy: 0, by: 1.5, tint: '#1B1440', opacity: 1 });

/** Each is coloured while it has a value or can be used, and grey under its second name. */
const entries = [
  ['topic', 'hashtagDefault', 'hash', 'violet', 'topics'],
  ['at', 'atDeault', 'at', 'sky', 'mentions'],
  ['location', 'locationDefault', 'map-pin', 'mint', 'the place'],
  ['addRoom', 'addRoomDefault', 'microphone-stage', 'rose', 'attach the room'],
  ['addGroup', 'addGroupDefault', 'house-line', 'warm', 'attach the family'],
];
const entry = (sign, paint) => disc(20, 20, 20, paint) + icon(sign, 20, 20, 25, white, 'bold');

const videoButtons = [
  ['like', 'heart', white, 'like'],
  ['liked', 'heart', 'red', 'liked'],
  ['comment', 'chat-circle-dots', white, 'comment'],
  ['collect', 'star', white, 'add to the favourites'],
  ['collected', 'star', 'gold', 'a favourite'],
  ['gift', 'gift', white, 'send a gift'],
  ['share', 'share-fat', white, 'share'],
];
const videoBadge = (paint, sign) => legible(disc(28.5, 28, 25, paint)) + icon(sign, 28.5, 28, 30, white);

const playerButtons = [
  ['ic_pause', 'play-circle', white, 'fill', 'the song rests; plays it'],
  ['ic_play', 'pause-circle', white, 'fill', 'the song plays; pauses it'],
  ['ic_detail', 'article', white, 'regular', 'open the post'],
  ['ic_favorites', 'star', white, 'regular', 'add to the favourite songs'],
  ['ic_favoritesed', 'star', 'gold', 'fill', 'a favourite song'],
  ['ic_like', 'heart', white, 'regular', 'like'],
  ['ic_liked', 'heart', 'red', 'fill', 'liked'],
  ['ic_close', 'x', '#D9D3FF', 'bold', 'close the player'],
];

function record() {
  const ground = radial(['#3A3358', '#17122E']);
  const grooves = [40, 46, 52, 58, 64]
    .map((r) => `<circle cx="72" cy="72" r="${r}" fill="none" stroke="#fff" stroke-opacity="0.11"/>`)
    .join('');
  const sheen =
    '<path d="M72 72L22 30A65 65 0 0 1 48 11ZM72 72L122 114A65 65 0 0 1 96 133Z" fill="#fff" opacity="0.2"/>';
  return `${ground.defs}<circle cx="72" cy="72" r="68" fill="${ground.fill}" stroke="#C9BFFF" stroke-opacity="0.5" stroke-width="1.5"/>${grooves}${blur(sheen, 3)}${circle(72, 72, 31, 'party')}`;
}

const needle = () =>
  shadow(
    '<path d="M97 12L99 58Q99 66 93 72L82 83" fill="none" stroke="#F1EEFF" stroke-width="4.5" stroke-linecap="round"/>' +
      rect(69, 82, 18, 10, 3, 'gold', 'transform="rotate(-45 78 87)"') +
      circle(97, 12, 9, 'mist') +
      circle(97, 12, 3.5, '#7B6BFA'),
    { dy: 1.5, by: 1.2, tint: '#000000', opacity: 0.5 },
  );

function coverFrame() {
  const shade = linear(
    [
      [0.55, '#000', 0],
      [1, '#000', 0.6],
    ],
    { x2: 0 },
  );
  return `${shade.defs}<rect width="220" height="294" fill="${shade.fill}"/><circle cx="110" cy="125" r="34" fill="#000" opacity="0.3"/>${icon('play', 111, 125, 34, white)}`;
}

export const composing = [
  ...entries.flatMap(([on, off, sign, paint, what]) => [
    [`square/${on}`, 40, 40, `Composer: ${what}, on`, () => entry(sign, paint)],
    [`square/${off}`, 40, 40, `Composer: ${what}, off`, () => entry(sign, grey)],
  ]),
  ['square/video_bg', 220, 294, 'Video composer: frame over the cover', coverFrame],
  [
    'square/close',
    40,
    40,
    'Composer: take a picture away',
    () => circle(20, 20, 17, '#26243A', 'opacity="0.7"') + icon('x', 20, 20, 20, white, 'bold'),
  ],
  [
    'square/guideArrow',
    54,
    250,
    'Hint about video links: arrow down from the text field',
    () =>
      circle(27, 12, 8, white) +
      '<path d="M27 26Q4 80 27 125T27 222" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-dasharray="9 11"/>' +
      path('M11 218L43 226L21 247Z', white),
  ],
  [
    'square/youtubeHome',
    90,
    90,
    'Hint about video links: cover of the example',
    () => clip(cover(90, 90, 'night', 'clapper-board'), 0, 0, 90, 90, 12),
  ],
  [
    'square/audio_lable',
    23,
    23,
    "A post's page: before the name of another song",
    () => icon('music-notes', 11.5, 11.5, 23, 'party'),
  ],

  ...videoButtons.map(([name, sign, paint, what]) => [
    `square/video_${name}`,
    60,
    60,
    `Video post: ${what}`,
    () => legible(rimmed(icon(sign, 30, 29, 52, paint))),
  ]),
  ['square/video_recommend', 57, 57, 'Video post: pinned', () => videoBadge('red', 'push-pin')],
  ['square/video_boutique', 57, 57, 'Video post: featured', () => videoBadge('gold', 'crown-simple')],

  [
    'moment/remove',
    30,
    30,
    'Viewed topic: remove it',
    () => circle(15, 15, 15, white) + disc(15, 15, 13, 'red') + icon('x', 15, 15, 15, white, 'bold'),
  ],
  [
    'moment/subscribe',
    130,
    130,
    'Followed topics: ground of the tile for more; white text',
    () =>
      tile(0, 0, 130, 130, 0, 'party') +
      icon('hash', 26, 108, 44, '#FFFFFF66', 'bold') +
      emoji('sparkles', 108, 22, 36) +
      glint(24, 26, 7),
  ],

  [
    'audio/float_player_bt',
    500,
    150,
    'Music disc: ground of the disc and its panel',
    () =>
      rect(0, 0, 500, 150, 0, ['#7B6BFA', '#4B3AA8', '#2A1B6B'], '', { y2: 0.3 }) +
      blur(circle(430, 170, 70, '#EF58FF', 'opacity="0.45"'), 24),
  ],
  ['audio/ic_disc', 144, 144, 'Music disc: the record; a picture lies on its middle', record],
  ['audio/ic_needle', 110, 105, 'Music disc: the needle', needle],
  ...playerButtons.map(([name, sign, paint, weight, what]) => [
    `audio/${name}`,
    42,
    42,
    `Music disc: ${what}`,
    () => icon(sign, 21, 21, 42, paint, weight),
  ]),
];
