import { idOf, numberOfId, randomFrom } from '../lib/random.mjs';
import { day } from '../lib/time.mjs';
import { familyMembership, familyOfUser } from './families.mjs';
import { cities, nickname, signatures } from './names.mjs';
import { snapshot } from './pictureFor.mjs';

/** The service knows this many users; the first ones are the accounts. */
export const userCount = 8000;

/** Tourists and those who have just registered begin without friends, chats and the like. */
export const beginsWithNothing = ({ isTourist, uid }) => isTourist || uid > 100000 + userCount;

const nameColors = ['8F86FF', 'FF6F91', 'FFB454', '2EC4B6', 'E056FD'];

const rankTypes = ['sheriff', 'hunter', 'witch', 'bishop', 'angel', 'zeus'];
const titles = ['推理大师', '月度人气王', '家族之光', '麦霸', '金牌法官', '周年纪念'];

/** Neighbours in the directory are partners, one pair in three. */
function coupleOf(n) {
  const partner = { 1: 12, 12: 1, 13: 0 }[n] ?? (n > 9 && n % 6 < 2 ? n ^ 1 : 0);
  if (!partner)
    return { display: false, has_couple: false, couple_user_id: '', couple_info_id: '', image: '' };
  const first = Math.min(n, partner);
  return {
    display: true,
    has_couple: true,
    couple_user_id: idOf('user', partner),
    couple_info_id: idOf('couple', first),
    image: `/img/avatar/m${partner}.svg`,
    pass_days: 100 + ((first * 31) % 900),
  };
}

/** What only a user's own page shows. */
function adornments(n) {
  const random = randomFrom(`adornments${n}`);
  const worn = n === 1 ? 3 : n === 2 ? 0 : random.pick([0, 0, 2, 3, 5]);
  return {
    couple: coupleOf(n),
    ...(n === 1 && { noru: { noru_display: true, noru_user_big_url: '/img/figure/f12.svg' } }),
    use_new_gift: n % 7 !== 4,
    role: {
      titles: titles.slice(0, worn).map((text, type) => ({ text, type })),
      customs: n !== 2 && random.chance(0.5) ? ['深夜在线', '声控', '逻辑流'] : [],
      is_role_owned: worn > 0,
    },
    badge_info: { is_badge_owned: n === 1 || (n !== 2 && random.chance(0.6)) },
    pendant_effect: n % 8 === 4 ? { decor_type: `pendant_${random.int(1, 5)}` } : {},
    page_effect: { decor_type: n % 10 === 4 ? `page_${random.int(1, 5)}` : 'page_none' },
    extra_data: n % 4 === 3 ? {} : { profiles: { bg_img: { url: `/img/photo/cover${n}-750x500.svg` } } },
  };
}

/** A user as "/user/info" returns it, the same for the same number. */
function makeUser(n) {
  const random = randomFrom(`user${n}`);
  const id = idOf('user', n);
  const sex = accountFields[n]?.sex || random.int(1, 2);
  const vip = random.chance(0.3);
  const level = random.int(1, 60);
  const games = random.int(5, 2400);
  const win = Math.floor(games * (0.35 + random.next() * 0.3));
  const place = random.pick(cities);
  const family = familyOfUser(n);
  const birthday = `${random.int(1990, 2006)}-${String(random.int(1, 12)).padStart(2, '0')}-${String(random.int(1, 28)).padStart(2, '0')}`;
  return {
    id,
    uid: 100000 + n,
    name: nickname(random),
    image: `/img/avatar/${sex === 2 ? 'f' : 'm'}${n}.svg`,
    sex,
    signature: random.pick(signatures),
    photos: Array.from({ length: random.int(0, 6) }, (_, i) => ({
      _id: `${id}p${i}`,
      id: `${id}p${i}`,
      url: `/img/photo/${snapshot(`u${n}`, i)}-600x600.svg`,
      thumbnail_url: `/img/photo/${snapshot(`u${n}`, i)}-600x600.svg`,
    })),
    type: 1,
    group: family ? familyMembership(family, n) : null,
    ...adornments(n),
    vipInfo: {
      active: vip,
      appType: 'zuvovere',
      nameColor: vip ? random.pick(nameColors) : '',
      lvl: vip ? random.int(1, 8) : 0,
      left_days: vip ? random.int(3, 300) : 0,
      gift_card_left_days: 0,
    },
    avatar_box: random.chance(0.25) ? { avatar_box_type: `avatar_box_${random.int(1, 9)}` } : {},
    card_effect: {},
    name_effect: random.chance(0.15) ? { decor_type: `name_effect_${random.int(1, 5)}` } : {},
    special_id_info: random.chance(0.08) ? { sid: String(random.int(1000, 99999)) } : null,
    lc: 'tw',
    location_v2: { s: place.s, l: `${place.state} ${place.county}`, address: place },
    privacy: { state: 0 },
    game: { level, experience: random.int(0, 100), win, lose: games - win, escape: random.int(0, 9) },
    active: {
      type: rankTypes[random.int(1, 6) - 1],
      title: random.pick(['青铜', '白银', '黄金', '铂金', '钻石', '星耀']),
      star: random.int(0, 5),
      experience: random.int(0, 900),
    },
    mini_game_datas: {
      pop: [
        ['game_animal_fight', '斗兽棋'],
        ['game_link_five', '五子棋'],
        ['game_golden_miner', '黄金矿工'],
      ].map(([gameType, name]) => {
        const total = random.int(0, 300);
        return {
          gameType,
          name,
          icon: `/img/game/${gameType}.svg`,
          level: { val: random.int(1, 30) },
          count: { total, win: Math.floor(total * 0.48) },
        };
      }),
    },
    voice_introduce: random.chance(0.3)
      ? { url: `/audio/voice${n}-8.wav`, voice_id: `${id}v`, time: 8, status: 1 }
      : null,
    isBlock: false,
    isBeBlock: false,
    be_liked: random.int(0, 4000),
    popular: random.int(0, 90000),
    feed_datas: { follower_count: random.int(0, 3000), follow_count: random.int(0, 400) },
    pet: { id: idOf('pet', n) },
    has_pwd: true,
    isGesture: false,
    is_anchor: random.chance(0.04),
    anchor_msg: '人气主播',
    money: { dim: 0, gold: 0 },
    reg_time: 1_500_000_000_000 + random.int(0, 2800) * day,
    honorRankPosition: random.int(1, 9999),
    birthday_info: { birthday, can_update: true, modify_left_days: 0, is_show: true },
    is_new_user: false,
  };
}

/** What somebody has who has just registered. */
const nothingYet = {
  signature: '',
  photos: [],
  be_liked: 0,
  popular: 0,
  game: { level: 0, experience: 0, win: 0, lose: 0, escape: 0 },
  role: { titles: [], customs: [], is_role_owned: false },
  badge_info: { is_badge_owned: false },
  avatar_box: {},
  is_anchor: false,
  voice_introduce: null,
  pet: { id: '' },
  feed_datas: { follower_count: 0, follow_count: 0 },
  money: { dim: 0, gold: 100 },
};

/** What sets the accounts apart from users by chance, by number. */
const accountFields = {
  1: {
    name: '爱笑的小鹿',
    sex: 2,
    signature: '晚上八点准时上线，一起玩呀',
    money: { dim: 1280, gold: 36500 },
  },
  2: { ...nothingYet, name: '新来的朋友', sex: 0, is_new_user: true },
  3: {
    name: '社交达人阿狸',
    sex: 1,
    signature: '五千好友不是吹的',
    game: { level: 56, experience: 12, win: 2980, lose: 2410, escape: 6 },
    money: { dim: 99800, gold: 8_880_000 },
  },
  4: { name: '谨慎的松鼠', isGesture: true, money: { dim: 20, gold: 1000 } },
  5: { name: '常换设备的海豹', money: { dim: 20, gold: 1000 } },
  9: {
    game: { level: 32, experience: 40, win: 410, lose: 388, escape: 1 },
    money: { dim: 3000, gold: 8000 },
  },
};

/**
 * All users, made when first asked for. The same object comes back each time, so what a route
 * changes is there on the next request.
 */
export function users(state) {
  return state.part('users', () => {
    const made = new Map();
    const added = new Map();
    const at = (n) => {
      if (!made.has(n)) made.set(n, { ...makeUser(n), ...structuredClone(accountFields[n]) });
      return made.get(n);
    };
    return {
      at,
      /** @returns {any} the record, or null for an unknown id */
      get(id) {
        if (added.has(id)) return added.get(id);
        const n = numberOfId(id);
        return n > 0 && n <= userCount && idOf('user', n) === id ? at(n) : null;
      },
      byUid(uid) {
        const n = Number(uid) - 100000;
        if (n > userCount) return [...added.values()].find((user) => user.uid === Number(uid)) ?? null;
        return Number.isInteger(n) && n > 0 ? at(n) : null;
      },
      /** Someone who registers. */
      add(fields) {
        const n = userCount + added.size + 1;
        const user = {
          ...makeUser(n),
          ...structuredClone(nothingYet),
          group: null,
          reg_time: Date.now(),
          ...fields,
        };
        added.set(user.id, user);
        return user;
      },
    };
  });
}

/** What lists show of a user. */
export function briefUser(user) {
  const { id, uid, name, image, sex, signature, game, vipInfo, name_effect, avatar_box, special_id_info } =
    user;
  return { id, uid, name, image, sex, signature, game, vipInfo, name_effect, avatar_box, special_id_info };
}
