import { blend, circle, clip, down, emoji, icon, path, pill, rect, shadow, tile } from '../kit.mjs';

const bar = (x, y, w, h, paint = '#D9D3EE', opacity = 1) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${h / 2}" fill="${paint}" opacity="${opacity}"/>`;

/** A home screen in small, 267 by 465. */
function screen(ground, body, tint) {
  const tabs = ['house-simple', 'planet', '', 'chat-circle-dots', 'smiley'];
  let foot = `<rect x="0" y="417" width="267" height="48" fill="#fff"/>`;
  tabs.forEach((sign, i) => {
    const x = 27 + i * 53;
    foot += sign
      ? icon(sign, x, 440, 22, i === 0 ? tint : '#C3C0D2')
      : shadow(circle(x, 432, 20, tint), { dy: 2, by: 2 }) + icon('microphone-stage', x, 432, 24);
  });
  return clip(rect(0, 0, 267, 465, 0, ground, '', down) + body + foot, 0, 0, 267, 465, 20);
}

const person = (x, y, r, sign) => circle(x, y, r, '#FFFFFF', 'opacity="0.9"') + emoji(sign, x, y, r * 1.6);
const entry = (x, y, w, h, paint, sign) =>
  tile(x, y, w, h, 14, paint) +
  bar(x + 12, y + 14, Math.min(46, w * 0.4), 8, '#FFFFFF', 0.9) +
  emoji(sign, x + w - h * 0.42, y + h * 0.58, h * 0.66);

const menu = () =>
  screen(
    ['#DCD2FF', '#F8F6FF'],
    person(32, 40, 18, 'cat-face') +
      bar(58, 30, 66, 9, '#7C74A8') +
      bar(58, 46, 40, 7, '#B7AFD8') +
      pill(186, 30, 64, 22, 'gold') +
      entry(14, 74, 239, 104, 'party', 'wolf') +
      entry(14, 188, 115, 72, 'sky', 'video-game') +
      entry(138, 188, 115, 72, 'rose', 'microphone') +
      entry(14, 270, 115, 72, 'mint', 'game-die') +
      entry(138, 270, 115, 72, 'warm', 'paw-prints') +
      rect(14, 352, 239, 80, 14, '#FFFFFF') +
      bar(28, 366, 60, 8, '#8F86FF') +
      bar(28, 386, 130, 7),
    blend.violet,
  );

const classic = () =>
  screen(
    ['#F6F3FF', '#FFFFFF'],
    path('M0 0H267V128C180 152 80 152 0 128Z', ['#8F86FF', '#D96BF2']) +
      person(44, 56, 26, 'fox') +
      bar(80, 44, 80, 10, '#FFFFFF', 0.95) +
      bar(80, 62, 54, 8, '#FFFFFF', 0.6) +
      icon('magnifying-glass', 238, 40, 24) +
      rect(14, 106, 239, 76, 16, '#FFFFFF') +
      ['gem-stone', 'scroll', 'trophy', 'wrapped-gift']
        .map((s, i) => emoji(s, 44 + i * 60, 138, 34) + bar(30 + i * 60, 162, 28, 6))
        .join('') +
      entry(14, 194, 239, 84, 'night', 'full-moon-face') +
      entry(14, 290, 115, 60, 'pink', 'love-letter') +
      entry(138, 290, 115, 60, 'sky', 'rocket') +
      rect(14, 362, 239, 70, 14, '#F3EFFF') +
      person(42, 390, 17, 'panda') +
      bar(70, 380, 90, 8, '#B7AFD8') +
      bar(70, 396, 60, 7),
    blend.party,
  );

const tabbed = () =>
  screen(
    ['#C9E4FF', '#F3F0FF'],
    bar(16, 26, 44, 12, '#6F5BF2') +
      bar(74, 28, 36, 9, '#A9A2CC') +
      bar(124, 28, 36, 9, '#A9A2CC') +
      person(240, 32, 15, 'rabbit-face') +
      entry(14, 58, 115, 150, 'violet', 'wolf') +
      entry(138, 58, 115, 70, 'warm', 'party-popper') +
      entry(138, 138, 115, 70, 'rose', 'musical-notes') +
      [0, 1, 2]
        .map(
          (i) =>
            tile(14 + i * 82, 220, 75, 75, 18, ['mint', 'sky', 'gold'][i]) +
            emoji(['game-die', 'ringed-planet', 'crown'][i], 51 + i * 82, 258, 48),
        )
        .join('') +
      rect(14, 308, 239, 104, 16, '#FFFFFF') +
      bar(28, 322, 56, 9, '#8F86FF') +
      ['cat-face', 'panda', 'fox', 'koala'].map((s, i) => person(46 + i * 58, 364, 20, s)).join(''),
    blend.sky,
  );

/** Each has gradients in more hues than a palette holds. */
const dithered = { palette: { quality: 100, dither: 1 } };

export const homes = [
  ['home_style_v3', 267, 465, 'Choice of the home style: the menu home, in small', menu, dithered],
  ['home_style_v1', 267, 465, 'Choice of the home style: the classic home, in small', classic, dithered],
  ['home_style_v2', 267, 465, 'Choice of the home style: the tabbed home, in small', tabbed, dithered],
  [
    'room_status_all',
    40,
    40,
    'Mini-game rooms, filter: all',
    () => icon('squares-four', 20, 20, 38, 'violet'),
  ],
  [
    'room_status_preparing',
    40,
    40,
    'Mini-game rooms: has not begun',
    () => icon('hourglass-medium', 20, 20, 38, 'warm'),
  ],
  [
    'room_status_started',
    40,
    40,
    'Mini-game rooms: is being played',
    () => icon('play-circle', 20, 20, 38, 'mint'),
  ],
];
