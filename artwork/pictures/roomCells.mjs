import { circle, cover, disc, down, emoji, glint, icon, path, pill, rect, shadow } from '../kit.mjs';

const digits = ['zero', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine'];

/** Rim and face; they get richer every four levels. */
const ranks = [
  [['#BFF5E6', '#35B9A4'], 'mint'],
  [['#CFEAFF', '#3F7FE8'], 'sky'],
  [['#DCD3FF', '#6A4FE8'], 'violet'],
  [['#FFD3F5', '#D63BE0'], 'pink'],
  [['#FFF0B8', '#E58F12'], 'warm'],
];

function levelBadge(level) {
  const [rim, face] = ranks[Math.floor((level - 1) / 4)];
  const wing = 'M16 24C9 22 4 18 1 14C0 22 2 27 6 30C4 31 3 31 2 31C4 38 10 42 18 42Z';
  const wings = level > 8 ? path(wing, rim) + path(wing, rim, 'transform="matrix(-1 0 0 1 60 0)"') : '';
  const number = [...String(level)].map((digit, place, all) => {
    const x = 30 + (place - (all.length - 1) / 2) * 12;
    return icon(`number-${digits[digit]}`, x, 32, 23, '#fff', 'bold');
  });
  return (
    wings +
    shadow(path('M30 8L50 19V43L30 55L10 43V19Z', rim, '', down), { dy: 1, by: 1.5 }) +
    path('M30 12L46.500 21V41L30 51L13.500 41V21Z', face, '', down) +
    shadow(number.join(''), { dy: 1, by: 0.5, tint: '#2A1B6B', opacity: 0.5 }) +
    (level > 16 ? emoji('crown', 30, 8, 17) : glint(44, 15, 5))
  );
}

const kinds = [
  ['sweety', 'rose', 'lollipop', 'sweet talk'],
  ['seek', 'sky', 'telescope', 'looking for friends'],
  ['ktv', 'party', 'microphone', 'KTV'],
  ['fate', 'violet', 'crystal-ball', 'fate'],
  ['chat', 'mint', 'speech-balloon', 'chat'],
  ['merry', 'gold', 'ring', 'wedding'],
  ['love', 'pink', 'love-letter', 'love'],
  ['undercover', 'green', 'detective', 'undercover'],
  ['sing', 'warm', 'musical-notes', 'singing'],
  ['all', 'violet', 'sparkles', 'all kinds'],
];

const egg = (paint, sign) => () =>
  path('M30 3C43 3 53 23 53 37C53 50 43 58 30 58C17 58 7 50 7 37C7 23 17 3 30 3Z', paint, '', down) +
  circle(22, 16, 4, '#fff', 'opacity="0.7"') +
  emoji(sign, 30, 38, 32);

export const roomCells = [
  ...Array.from({ length: 20 }, (_, i) => [
    `voiceRoom/level/ic_room_lv${i + 1}`,
    60,
    60,
    `Room level ${i + 1}`,
    () => levelBadge(i + 1),
  ]),
  ...kinds.map(([name, paint, sign, what]) => [
    `voiceRoom/kind/ic_${name}`,
    88,
    88,
    `Kind of voice room: ${what}`,
    () => disc(44, 44, 43, paint) + shadow(emoji(sign, 44, 44, 58), { dy: 2, by: 2 }),
  ]),
  [
    'voiceRoom/ic_audio_trophy',
    70,
    63,
    'Room cover: trophy of the levels above 7',
    () => shadow(emoji('trophy', 35, 31, 56), { dy: 1, by: 2 }) + glint(58, 9, 7, '#FFF3D6'),
  ],
  [
    'voiceRoom/zuvovere_cover',
    288,
    288,
    'Cover of a zuvovere room in the lists of voice rooms',
    () => cover(288, 288, 'night', 'wolf') + emoji('crescent-moon', 236, 96, 48),
  ],
  [
    'voiceRoom/v_text_default',
    160,
    44,
    'Room cover: ground of the banner; white text',
    () => pill(0, 0, 160, 44, ['#FF9A5A', '#FF5FA8', '#B05CF5'], 22) + glint(146, 12, 7) + glint(13, 31, 4),
  ],
  [
    'voiceRoom/v_text_shadow',
    176,
    60,
    'Room cover: shadow under the banner',
    () => shadow(rect(10, 8, 156, 40, 20, '#B0467E'), { dy: 3, by: 3, tint: '#2A1B6B', opacity: 0.5 }),
  ],
  ['voiceRoom/pet_egg_cat', 60, 60, 'Room card: egg of a cat', egg(['#FFE9F4', '#FF9BC8'], 'cat-face')],
  ['voiceRoom/pet_egg_dog', 60, 60, 'Room card: egg of a dog', egg(['#E4F4FF', '#7FB8FF'], 'dog-face')],
];
