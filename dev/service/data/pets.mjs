/*
 * Makes up the pets of each user and carries them through hatching, growing and being given up.
 * All that a user owns is made once and kept in the state, and later changes are made on those
 * same objects. No timer runs: a pet whose time is up moves on only when its record is asked for.
 * Logs are invented at the first look, and new entries are then put in front of them.
 */
import { idOf, randomFrom } from '../lib/random.mjs';
import { day, hour } from '../lib/time.mjs';
import { kindOf, levelGifts, petKinds, wardrobeCard } from './petStore.mjs';
import { beginsWithNothing, users } from './users.mjs';

const names = [
  '团子',
  '布丁',
  '豆包',
  '可乐',
  '年糕',
  '芝麻',
  '奶盖',
  '汤圆',
  '栗子',
  '小满',
  '麻薯',
  '皮蛋',
];
const giftTypes = ['flower', 'heart', 'cake', 'star', 'rocket', 'crown'];

/**
 * The experience at which `levelOf` reaches its cap: √(80000 / 200) + 1 = 21.
 */
const highestLevelFrom = 80_000;

/** How many pets the accounts start with; others have one. */
const starts = { 1: 5, 2: 0, 3: 34 };

/**
 * The index gives the first pets of an account fixed traits: 1 is new and earns double experience,
 * 2 is still hatching, 3 has no stamina and 4 is at the highest level. The kinds take turns every
 * four pets.
 */
function makePet(owner, index) {
  const random = randomFrom(`pet${owner.uid}-${index}`);
  const { type, kind } = petKinds[index % petKinds.length];
  const now = Date.now();
  const isGrowing = index === 2;
  // The first pet takes the id already in the owner's record, so both point to the same pet.
  return {
    _id: index === 0 ? owner.pet.id : idOf(`pet${owner.uid}`, index),
    owner_id: owner.id,
    pid: 200000 + (owner.uid % 100000) * 40 + index,
    type,
    image: `/img/pet/${kind}-${index}.svg`,
    state: isGrowing ? 'hatching' : 'boined',
    ends_at: isGrowing ? now + 30.5 * hour : 0,
    experience: isGrowing ? 0 : random.int(300, 24_000) + (index === 4 ? highestLevelFrom : 0),
    stamina: index === 3 ? 0 : random.int(12, 95),
    name: names[index % names.length],
    signature: random.pick(['今天也要被摸头', '主人说我最乖', '饿了，但是不说', '']),
    words: ['谢谢喵～', '最喜欢你', '还想要！'].slice(0, random.int(0, 3)),
    gender: random.int(1, 2),
    exp_double_end_time: index === 1 ? now + 5 * hour : 0,
    gifts: giftTypes
      .map((gift) => ({ type: gift, count: random.int(0, 40) }))
      .filter(({ count }) => count > 0),
    is_new: index === 1,
    claimed: new Set([2, 3]),
    logs: null,
  };
}

/** A user's pets with all that belongs to them; `shown` is the id of the pet on the home screens. */
export function petsOf(state, user) {
  return state.part(`pets ${user.id}`, () => {
    const count = starts[user.uid - 100000] ?? (beginsWithNothing(user) ? 0 : 1);
    const pets = Array.from({ length: count }, (_, i) => makePet(user, i));
    // Either can be undefined for accounts with fewer pets. `wornBy` then adds nothing, and the
    // card keeps the default `pid` 0, worn by none.
    const [first, second] = pets;
    const wornBy = (pet) => (pet ? { pet: { pid: pet.pid, pet_name: pet.name } } : {});
    const inDays = (days) => ({ ends_at: Date.now() + days * day });
    // Two cards share the product `strawhat_0`, so the second gets an `_id` of its own to tell
    // them apart.
    const wardrobe = [
      wardrobeCard('sailorsuit_0', { ...wornBy(second), ...inDays(12) }),
      wardrobeCard('dresssuit_3', inDays(25)),
      wardrobeCard('skirt_5', { list_type: 'unactive', count: 2 }),
      wardrobeCard('strawhat_0', { ...wornBy(first), ...inDays(3) }),
      wardrobeCard('strawhat_0', { _id: 'strawhat_0b', ...inDays(30) }),
      wardrobeCard('crownhat_2', { list_type: 'unused' }),
      wardrobeCard('scarf_1', { ...wornBy(first), ...inDays(19) }),
      wardrobeCard('glasses_4', inDays(8)),
    ];
    return {
      pets,
      shown: first?._id ?? '',
      eggs: { pet_egg_cat: 2, pet_egg_dog: 1, pet_egg_bowl: 1 },
      items: { dim: 6, gold: 18, pet_func_speed_card: 2, pet_func_exp_card: 1 },
      wardrobe: count > 0 ? wardrobe : [],
    };
  });
}

function levelOf(experience) {
  // Level L begins at 200 × (L − 1)² experience. With 5000 it is √25 + 1 = 6, from `min` 5000 to
  // `max` 7200. A pet is an adult from level 5, at 3200.
  const level = Math.min(21, Math.floor(Math.sqrt(experience / 200)) + 1);
  return {
    level,
    min: 200 * (level - 1) ** 2,
    max: 200 * level ** 2,
    stay: 0,
    step: level > 4 ? 'adult' : 'child',
  };
}

export const levelGiftsOf = (pet) =>
  levelGifts.map((gift) => {
    // A claimed gift is `finished` whatever the level. A pet at level 6 that has claimed 2 and 3
    // has 4, 5 and 6 as `complete`, and the higher ones as `on_going`.
    const isReached = gift.level <= levelOf(pet.experience).level;
    return { ...gift, state: pet.claimed.has(gift.level) ? 'finished' : isReached ? 'complete' : 'on_going' };
  });

/** A pet as the server sends it. */
export function petRecord(owned, pet) {
  // Must come before the state is read below, or the record would show a pet still hatching after
  // its time. A pet given up leaves `owned.pets` by way of a new array, so a loop over the old one
  // is not disturbed; this last call still returns its record, with nothing left to wait.
  if (pet.state !== 'boined' && pet.ends_at <= Date.now()) {
    if (pet.state === 'give_uping') owned.pets = owned.pets.filter((other) => other !== pet);
    else pet.state = 'boined';
  }
  const left = Math.max(pet.ends_at - Date.now(), 0);
  const { name, signature, words, gender, state } = pet;
  // Cards are matched by `pid`, not by `_id`. `skinMap` holds one skin per type, so of two worn
  // cards of the same type the later one counts.
  const worn = owned.wardrobe.filter((card) => card.pet.pid === pet.pid);
  const giftCount = pet.gifts.reduce((sum, { count }) => sum + count, 0);
  return {
    _id: pet._id,
    owner_id: pet.owner_id,
    pid: pet.pid,
    type: pet.type,
    image: pet.image,
    state,
    enable: owned.shown === pet._id,
    experience: pet.experience,
    level: levelOf(pet.experience),
    active: { max: 100, count: pet.stamina },
    wake: { max: 20, save_cost: 30, export: 0 },
    profile: {
      name,
      signature,
      words,
      gender,
      hatch_left: state === 'hatching' ? left : 0,
      give_up_left: state === 'give_uping' ? left : 0,
    },
    gifts: pet.gifts,
    gift: { count: giftCount, popular: giftCount * 66 },
    exp_double_end_time: pet.exp_double_end_time,
    gift_count: levelGiftsOf(pet).filter((gift) => gift.state === 'complete').length,
    skinMap: Object.fromEntries(worn.map((card) => [card.type, card.skin_type])),
    is_new: pet.is_new,
  };
}

/** What happened to a pet, the newest first; made when first looked at. */
export function logsOf(state, pet) {
  // An empty array is truthy, so a pet added by the user, which starts with `[]`, never gets an
  // invented history.
  if (pet.logs) return pet.logs;
  const random = randomFrom(`logs${pet._id}`);
  const directory = users(state);
  // Functions rather than values, so that only the chosen kind draws from the random sequence.
  const kinds = {
    export: () => ({ child_type: random.pick(['KTV', '相亲', '聊天']), stay: random.int(2, 90) }),
    feed: () => ({ child_type: random.pick(['dim', 'gold']), count: random.int(1, 20), exp: 20, worth: 20 }),
    gift: () => ({
      child_type: (random.chance(0.7) ? pet.gifts[0] : random.pick(pet.gifts)).type,
      count: random.int(1, 9),
      exp: 15,
      worth: 30,
    }),
    send_gift: () => ({ child_type: random.pick(giftTypes), count: random.int(1, 3) }),
    merge: () => ({ child_type: 'star', count: 1, exp: 120, worth: 120 }),
    level_gift: () => ({ gifts: levelGifts[random.int(0, 8)].gifts }),
  };
  let time = Date.now();
  pet.logs = Array.from({ length: 120 }, (_, i) => {
    time -= random.int(1, 11) * hour;
    const type = random.pick(['gift', 'gift', 'feed', 'feed', 'export', 'send_gift', 'merge', 'level_gift']);
    // `worth`, `stay` and `gifts` are taken out because they belong in `extra`; the remaining
    // fields stay on the entry itself. A stay of 30 becomes a `leave_time` half an hour after
    // `time`.
    const { worth, stay, gifts, ...fields } = kinds[type]();
    return {
      _id: `${pet._id}log${i}`,
      time,
      pet_id: pet._id,
      user_id: directory.at(random.int(10, 60)).id,
      type,
      ...fields,
      extra: {
        ...(worth && { real_exp: worth, multi: random.pick([1, 1, 2]) }),
        ...(stay && { leave_time: time + stay * 60_000 }),
        ...(gifts && { gifts }),
      },
    };
  });
  // By now `time` is that of the oldest entry, so both entries of the birth go at the end.
  // Hatching starts 48 hours before it and lasts 47, which ends exactly at the `boined` entry one
  // hour before it.
  const birth = { pet_id: pet._id, user_id: pet.owner_id };
  pet.logs.push(
    { ...birth, _id: `${pet._id}grown`, type: 'boined', time: time - hour },
    {
      ...birth,
      _id: `${pet._id}born`,
      type: 'hatching',
      time: time - 2 * day,
      extra: { hatch_duration: 2 * day - hour },
    },
  );
  return pet.logs;
}

export function addLog(state, pet, user, fields) {
  // Asks through `logsOf` so that the history exists before the new entry; the length of the list
  // then makes the id.
  const logs = logsOf(state, pet);
  logs.unshift({
    _id: `${pet._id}new${logs.length}`,
    time: Date.now(),
    pet_id: pet._id,
    user_id: user.id,
    ...fields,
  });
}

export function addPet(state, user, { name, gender, type }) {
  const owned = petsOf(state, user);
  const { kind } = kindOf(type);
  // Starting at 100 keeps clear of the traits that `makePet` gives to low indexes and of the seeds
  // of the starting pets. An owner of five gets index 105.
  const index = 100 + owned.pets.length;
  // `makePet` supplies the ids and the full shape, and the fields after it clear what it invented,
  // so the pet begins without experience, gifts or claimed levels.
  const pet = {
    ...makePet(user, index),
    type,
    image: `/img/pet/${kind}-${index}.svg`,
    name,
    gender,
    state: 'hatching',
    ends_at: Date.now() + day,
    experience: 0,
    stamina: 60,
    signature: '',
    words: [],
    gifts: [],
    claimed: new Set(),
    logs: [],
  };
  owned.pets.push(pet);
  addLog(state, pet, user, { type: 'hatching', extra: { hatch_duration: day } });
  return pet;
}
