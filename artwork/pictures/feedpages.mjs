import { circle, confetti, cover, emoji, glint, icon, pill, rect, shadow } from '../kit.mjs';

const reportHeader = () =>
  rect(0, 0, 620, 190, 0, ['#A99FFF', '#7C6EFB']) +
  circle(530, 100, 130, '#fff', 'opacity="0.12"') +
  circle(530, 100, 88, '#fff', 'opacity="0.14"') +
  circle(20, 210, 90, '#fff', 'opacity="0.08"') +
  shadow(emoji('shield', 520, 96, 136, 8) + emoji('police-car-light', 566, 134, 68, 10)) +
  glint(420, 46, 11) +
  glint(392, 140, 6) +
  glint(594, 40, 7, '#FFE28A');

const welcome = () =>
  rect(0, 0, 750, 340, 0, ['#8F86FF', '#B96BFA']) +
  circle(630, 190, 190, '#fff', 'opacity="0.1"') +
  circle(630, 190, 130, '#fff', 'opacity="0.12"') +
  confetti(20, 20, 710, 170, 26, 11, 0.8) +
  shadow(emoji('smiling-face-with-hearts', 560, 214, 120, -10) + emoji('partying-face', 668, 170, 136, 8)) +
  emoji('sparkling-heart', 580, 100, 64, -14);

const grooves = [58, 49, 40]
  .map((r) => circle(66, 66, r - 4, 'none', 'stroke="#fff" stroke-opacity="0.13"'))
  .join('');
const song = () =>
  rect(0, 0, 132, 132, 0, 'party') +
  shadow(circle(66, 66, 58, 'night')) +
  grooves +
  icon('music-notes', 113, 19, 24) +
  glint(16, 114, 7);

export default [
  [
    'feedpages/music_note',
    64,
    64,
    'On the thumbnail of a song in a notice',
    () => circle(32, 32, 32, '#2A1B6B', 'opacity="0.55"') + icon('music-notes', 31, 32, 36),
  ],
  [
    'feedpages/welcome',
    750,
    340,
    'People for a new user to follow: head; white text at the lower left',
    welcome,
    { jpeg: 85 },
  ],
  ['feedpages/song_default', 132, 132, 'Cover of a recorded song, under the play sign', song],
  [
    'feedpages/fm_label',
    160,
    36,
    'Ground of the room number of a live host; white text',
    () => pill(0, 0, 160, 36, 'rose', 10),
  ],
  [
    'feedpages/topic_default',
    120,
    120,
    'Picture of a topic that has none',
    () => cover(120, 120, 'sky', 'speech-balloon'),
  ],
  [
    'feedpages/topic_publish',
    140,
    140,
    'Posts of a topic: write one',
    () =>
      shadow(pill(16, 12, 108, 108, 'party', 54), { dy: 5, by: 6, opacity: 0.4 }) +
      icon('pencil-simple-line', 70, 66, 56),
  ],
  ['feedpages/report_header', 620, 190, 'Report dialog: head; white text at the left', reportHeader],
];
