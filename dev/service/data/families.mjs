import { idOf, randomFrom } from '../lib/random.mjs';
import { familyNames } from './names.mjs';
import { pictureFor } from './pictureFor.mjs';

const mottoes = [
  '每晚八点一起玩，欢迎新朋友来坐坐。',
  '逻辑流玩家聚集地，不贴脸，不场外。',
  '唱歌聊天为主，输赢随缘。',
  '夜猫子的家，凌晨也有人开房。',
  '新手友好，老玩家手把手带。',
  '目标周榜第一，活跃的来！',
  '下班后的小角落，想来就来。',
];

export const familyCount = 60;

/** A family with all that lists and pages show of it, the same for the same number. */
export function makeFamily(n) {
  const random = randomFrom(`family${n}`);
  const id = idOf('family', n);
  const level = random.int(1, 12);
  const name = familyNames[(n - 1) % familyNames.length] + (n > familyNames.length ? '分社' : '');
  return {
    _id: id,
    group_id: id,
    gid: 20000 + n,
    lc_id: idOf('familychat', n),
    name,
    image: `/img/cover/${pictureFor(name, `family${n}`)}.svg`,
    level,
    level_val: level,
    desc: mottoes[(n - 1) % mottoes.length],
    member_count: random.int(12, 300),
    active_point: random.int(100, 99999),
  };
}

/** The number of a user's family, 0 for those without one. Both everyday accounts have one. */
export const familyOfUser = (n) => (n <= 3 ? [0, 1, 0, 2][n] : n % 3 === 0 ? 0 : (n % familyCount) + 1);

/** The family as it stands in a user's record. */
export function briefFamily(n) {
  const { _id, group_id, gid, lc_id, name, image, level } = makeFamily(n);
  return { _id, group_id, gid, lc_id, name, image, level };
}

/** The family with what user number `member` is in it. */
export function familyMembership(n, member) {
  const { member_count, active_point } = makeFamily(n);
  return {
    ...briefFamily(n),
    member_count,
    active_point,
    title: ['member', 'deputy', 'elder', 'elite', 'member', 'owner', 'member'][member % 7],
    level_image: `/img/medal/crownhat-${n % 4}.svg`,
    ...(n % 2 === 1 && { group_decor: { group_avatar: `group_avatar_${n % 9}` } }),
  };
}

/** The family with this number, or null. */
export function findFamily(gid) {
  const n = gid - 20000;
  return Number.isInteger(n) && n > 0 && n <= familyCount ? makeFamily(n) : null;
}
