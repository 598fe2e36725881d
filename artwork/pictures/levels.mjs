import { circle, emoji, linear, path, shadow, star } from '../kit.mjs';

/** Levels from the lowest to the highest; the rim gets richer every few steps. */
const levels = [
  ['ic_villager', 'sheaf-of-rice', 'villager'],
  ['ic_village_head', 'scroll', 'village head'],
  ['ic_sheriff', 'key', 'sheriff'],
  ['ic_guard', 'shield', 'guard'],
  ['ic_hunter', 'bow-and-arrow', 'hunter'],
  ['ic_paladin', 'crossed-swords', 'paladin'],
  ['ic_witch', 'alembic', 'witch'],
  ['ic_seer', 'crystal-ball', 'seer'],
  ['ic_priest', 'candle', 'priest'],
  ['ic_bishop', 'bell', 'bishop'],
  ['ic_red_bishop', 'rosette', 'red bishop'],
  ['ic_pontiff', 'crown', 'pontiff'],
  ['ic_angel', 'dove', 'angel'],
  ['ic_demon', 'smiling-face-with-horns', 'demon'],
  ['ic_cupid', 'heart-with-arrow', 'cupid'],
  ['ic_sun_god', 'sun-with-face', 'sun god'],
  ['ic_pluto', 'ringed-planet', 'pluto'],
  ['ic_zeus', 'high-voltage', 'zeus'],
];

const ranks = [
  { rim: ['#E9B48A', '#A8673B'], face: ['#FFF3E4', '#F3D2B0'] },
  { rim: ['#E4EAF5', '#8F9BB8'], face: ['#F4F8FF', '#C9D6F2'] },
  { rim: ['#FFE28A', '#E59A1E'], face: ['#FFF8DC', '#FFDC8E'] },
  { rim: ['#C9B8FF', '#7552F0'], face: ['#F3EEFF', '#BBA6FF'] },
  { rim: ['#FFC0F4', '#C12BE8', '#FFB36B'], face: ['#FFF0FB', '#F3A6FF'] },
];

function medal(sign, i) {
  const rank = ranks[Math.min(4, Math.floor(i / 4))];
  const rim = linear(rank.rim);
  const step = i % 4;
  let out = '';
  if (i >= 8) {
    // Wings for the upper half.
    const wing =
      'M50 40C36 28 18 20 1 18C2 27 7 33 14 36C9 37 6 37 3 36C6 45 13 50 20 51C16 53 12 53 9 52C15 62 32 66 50 60Z';
    out +=
      path(wing, rank.rim, 'opacity="0.95"') +
      path(wing, rank.rim, 'opacity="0.95" transform="translate(100 0) scale(-1 1)"');
  }
  out += shadow(`${rim.defs}<circle cx="50" cy="50" r="37" fill="${rim.fill}"/>`, {
    dy: 2,
    by: 2,
    opacity: 0.3,
  });
  out += circle(50, 50, 30.5, rank.face);
  out += emoji(sign, 50, 50, 43);
  for (let s = 0; s <= step; s++)
    out += star(50 + (s - step / 2) * 13, 88, 6, '#FFD75E', 'paint-order="stroke"');
  return out;
}

export const levelIcons = levels.map(([name, sign, meaning], i) => [
  name,
  100,
  100,
  `Level "${meaning}" (${i + 1} of 18)`,
  () => medal(sign, i),
]);
