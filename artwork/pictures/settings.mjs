import {
  blur,
  circle,
  clip,
  confetti,
  disc,
  down,
  emoji,
  glint,
  icon,
  path,
  pill,
  rect,
  shadow,
  tile,
  white,
} from '../kit.mjs';

const rowSigns = [
  ['theme', 'party', 'paint-brush-household', 'home style and theme'],
  ['profile_mode', 'night', 'moon-stars', 'dark or light'],
  ['native_settings', 'violet', 'gear-six', "the host's settings, the app's icon"],
  ['share', 'mint', 'share-fat', 'share the app'],
  ['upgrade', 'sky', 'rocket-launch', 'look for a new version'],
  ['about', 'violet', 'info', 'about us'],
  ['feedback', 'rose', 'chat-circle-dots', 'feedback'],
  ['log', 'grey', 'file-text', 'send the logs'],
  ['review', 'gold', 'star', 'rate the app'],
  ['cecurity', 'green', 'shield-check', 'security centre'],
  ['pay', 'warm', 'wallet', 'questions about payments'],
  ['block', 'red', 'user-minus', 'blocked users'],
  ['clear', 'sky', 'broom', 'clean the cache'],
];

const giftBanner = () =>
  pill(40, 22, 586, 70, ['#7C6EFB', '#EF58FF']) +
  clip(confetti(470, 24, 150, 64, 7, 5, 0.7), 40, 22, 586, 70, 35) +
  shadow(emoji('rocket', 62, 54, 96)) +
  glint(600, 24, 13, '#FFE28A') +
  glint(122, 20, 8, '#FFC94D');

const themeFrame = () =>
  blur(rect(40, 44, 295, 548, 30, '#8F86FF', 'opacity="0.28"'), 10) +
  rect(34, 28, 307, 560, 30, [white, '#F7F4FF'], 'stroke="#E2DBFF" stroke-width="2"', down);

const giftHeader = () =>
  circle(240, 170, 140, ['#F1EDFF', '#E2DBFF']) +
  confetti(40, 20, 400, 240, 26, 3) +
  blur('<ellipse cx="240" cy="296" rx="110" ry="11" fill="#8F86FF" opacity="0.35"/>', 6) +
  shadow(emoji('wrapped-gift', 240, 178, 210, -6), { dy: 8, by: 8 }) +
  shadow(emoji('admission-tickets', 98, 224, 100, -18) + emoji('gem-stone', 382, 226, 76, 16)) +
  glint(368, 72, 18, '#FFC94D') +
  glint(112, 84, 12, '#B79CFF');

const shield = 'M100 14L166 38V92C166 134 138 166 100 184C62 166 34 134 34 92V38Z';
const securitySign = () =>
  shadow(path(shield, 'violet', 'stroke="#fff" stroke-width="8" stroke-linejoin="round"'), { dy: 5, by: 6 }) +
  icon('lock-key', 100, 94, 80) +
  glint(176, 30, 14, '#FFC94D') +
  glint(22, 128, 10, '#B79CFF');

export default [
  ...rowSigns.map(([name, paint, sign, what]) => [
    `setting/${name}`,
    38,
    38,
    `Settings row: ${what}`,
    () => tile(0, 0, 38, 38, 11, paint) + icon(sign, 19, 19, 24),
    { px: 3 },
  ]),
  [
    'ic_display_gift_article',
    630,
    112,
    'Privacy: sample of a gift banner; white text from 124 on',
    giftBanner,
  ],
  ['setting/theme_frame', 375, 612, 'Ground of a theme or home style in its grid', themeFrame],
  [
    'setting/theme_worn',
    94,
    94,
    'Marks the theme or home style in use',
    () =>
      shadow(circle(47, 45, 34, white)) +
      disc(47, 45, 29, 'party') +
      icon('check', 47, 45, 36, white, 'bold'),
  ],
  ['setting/gift_code', 480, 320, 'Above the field for a gift code', giftHeader],
  ['setting/gesture', 200, 200, 'Above the check of the gesture password', securitySign],
];
