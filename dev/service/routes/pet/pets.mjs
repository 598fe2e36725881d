import {
  dressTabs,
  items,
  kindOf,
  petKinds,
  productOf,
  products,
  storeTabs,
  wardrobeCard,
} from '../../data/petStore.mjs';
import { addLog, addPet, levelGiftsOf, logsOf, petRecord, petsOf } from '../../data/pets.mjs';
import { userCount, users } from '../../data/users.mjs';
import { codes, envelope, fail, page } from '../../lib/answers.mjs';
import { pay } from '../../lib/money.mjs';
import { byPage } from '../../lib/paging.mjs';
import { idOf, numberOfId } from '../../lib/random.mjs';
import { hour } from '../../lib/time.mjs';

/** Success without a message, for which the app has words of its own. */
const silent = () => envelope({ message: '', data: {} });

/** Finds the pet that the request names, and gives the handler what belongs to the user. */
const withPet = (handler) => (request) => {
  const { state, user, body } = request;
  const owned = petsOf(state, user);
  const pet = owned.pets.find(({ _id }) => _id === body.pet_id);
  return pet ? handler({ ...request, state, user, body, owned, pet }) : fail(codes.notFound, '宠物不存在');
};

const withCard =
  (handler, field = 'card_type') =>
  ({ state, user, body }) => {
    const owned = petsOf(state, user);
    const card = owned.wardrobe.find(({ _id }) => _id === body[field]);
    return card ? handler({ owned, card, body }) : fail(codes.notFound, '装扮不存在');
  };

/** The first pet of each user has the user's number. */
function ownerOf(state, petId) {
  const n = numberOfId(petId);
  return n > 0 && n <= userCount && idOf('pet', n) === petId ? users(state).at(n) : null;
}

const people = (state, logs) =>
  [...new Set(logs.map(({ user_id }) => user_id))].map((id) => {
    const { name, image } = users(state).get(id) ?? {};
    return { _id: id, name, image };
  });

function logPage(state, logs, body) {
  const { list, page: number } = byPage(logs, body, { size: 10, first: 0 });
  return { logs: list, users: people(state, list), page: number, limit: Number(body.limit) || 10 };
}

const logKinds = {
  action: ['export', 'gift', 'send_gift', 'boined', 'grow_up', 'hatching', 'level_gift'],
  grow_up: ['feed', 'save', 'gift', 'merge', 'boined', 'grow_up', 'hatching'],
};

/** Owned food is eaten first; the rest costs money. */
function feed({ state, user, body, owned, pet }) {
  const missing = 100 - pet.stamina;
  const kind = body.save ? 'dim' : body.wealth_type;
  const count = body.save ? 20 : Math.min(Number(body.count) || 0, missing);
  if (count <= 0) return fail(codes.badRequest, '体力值已满');
  const eaten = body.save ? 0 : Math.min(owned.items[kind], count);
  pay(user, kind, body.save ? 30 : (count - eaten) * (kind === 'gold' ? 200 : 1));
  owned.items[kind] -= eaten;
  pet.stamina += count;
  pet.experience += count;
  addLog(state, pet, user, {
    type: body.save ? 'save' : 'feed',
    child_type: kind,
    count,
    exp: count,
    extra: { real_exp: count },
  });
  const { dim, gold } = owned.items;
  return { active: { max: 100, count: pet.stamina }, money: { dim, gold } };
}

function activate({ owned, card }) {
  card.count -= 1;
  if (card.count <= 0) owned.wardrobe.splice(owned.wardrobe.indexOf(card), 1);
  owned.wardrobe.unshift(
    wardrobeCard(card.skin_type, {
      _id: `${card._id}x${owned.wardrobe.length}`,
      ends_at: Date.now() + card.days * 24 * hour,
    }),
  );
  return silent();
}

const instruction = page(
  '宠物说明',
  `<div class="card"><h2>喂养</h2><p>体力为零的宠物需要救治，记得常来喂它。</p></div>
<div class="card"><h2>展示</h2><p>一次只能展示一只宠物，它会出现在你的主页上。</p></div>`,
);

export default {
  'POST /pet/opt/list': ({ state, user, body }) => {
    const owned = petsOf(state, user);
    const records = owned.pets.map((pet) => petRecord(owned, pet));
    const fits = ({ state: life }) => {
      if (body.only_hatching) return life === 'hatching';
      return body.hatching === false ? life === 'boined' : true;
    };
    const { list, page: number } = byPage(records.filter(fits), body, { size: 30, first: 0 });
    return {
      pets: list,
      page: number,
      limit: Number(body.limit) || 30,
      max_count: Math.max(10, owned.pets.length),
      current_count: owned.pets.length,
    };
  },
  'POST /pet/opt/egg_info': ({ state, user }) => ({
    eggs: Object.entries(petsOf(state, user).eggs)
      .filter(([, count]) => count > 0)
      .map(([type, count]) => {
        const { kind, title } = kindOf(type);
        const display = {
          icon: `/img/pet/egg-${kind}.svg`,
          bg: `/img/photo/${kind}-340x340.svg`,
          name: `${title}卡`,
        };
        return { _id: type, count, display, new_skin_type: '' };
      }),
  }),
  /** Anybody's pet can be looked at; "/user/info" names it. */
  'POST /pet/opt/info': ({ state, user, body }) => {
    const isOwn = petsOf(state, user).pets.some(({ _id }) => _id === body.pet_id);
    const owned = petsOf(state, isOwn ? user : (ownerOf(state, body.pet_id) ?? user));
    const pet = owned.pets.find(({ _id }) => _id === body.pet_id);
    return pet ? petRecord(owned, pet) : fail(codes.notFound, '宠物不存在');
  },
  'POST /pet/opt/log': withPet(({ state, body, pet }) =>
    logPage(
      state,
      logsOf(state, pet).filter(({ type }) => logKinds[body.type]?.includes(type)),
      body,
    ),
  ),
  'POST /pet/opt/gift_detail': withPet(({ state, body, pet }) =>
    logPage(
      state,
      logsOf(state, pet).filter(({ type, child_type }) => type === 'gift' && child_type === body.gift_type),
      body,
    ),
  ),
  'POST /pet/opt/level_gifts': withPet(({ pet }) => ({ gifts: levelGiftsOf(pet) })),
  'POST /pet/opt/get_level_gifts': withPet(({ state, user, body, owned, pet }) => {
    const gift = levelGiftsOf(pet).find(({ level }) => level === Number(body.level));
    if (gift?.state !== 'complete') return fail(codes.badRequest, '还不能领取');
    pet.claimed.add(gift.level);
    for (const { item, count } of gift.gifts) if (item) owned.items[item] += count;
    addLog(state, pet, user, { type: 'level_gift', extra: { gifts: gift.gifts } });
    return { gifts: gift.gifts };
  }),

  'POST /pet/opt/feed': withPet(feed),
  'POST /pet/opt/active': ({ state, user, body }) => {
    petsOf(state, user).shown = body.pet_id ?? '';
    user.pet = { ...user.pet, id: body.pet_id ?? '' };
    return {};
  },
  'POST /pet/opt/give_up': withPet(({ owned, body, pet }) => {
    if (body.force) owned.pets = owned.pets.filter((other) => other !== pet);
    else Object.assign(pet, { state: 'give_uping', ends_at: Date.now() + 24 * hour });
    return petRecord(owned, pet);
  }),
  'POST /pet/opt/cancel_give_up': withPet(({ pet }) => {
    Object.assign(pet, { state: 'boined', ends_at: 0 });
    return {};
  }),
  'POST /pet/opt/hatch': ({ state, user, body }) => {
    const { eggs } = petsOf(state, user);
    if (!eggs[body.type]) return fail(codes.notFound, '没有这张宠物卡');
    eggs[body.type] -= 1;
    return { pet_id: addPet(state, user, body)._id };
  },
  'POST /pet/opt/merge': withPet(({ state, user, body, owned, pet }) => {
    if (!owned.eggs[body.type]) return fail(codes.notFound, '没有这张宠物卡');
    owned.eggs[body.type] -= 1;
    pet.experience += 500;
    addLog(state, pet, user, {
      type: 'merge',
      child_type: 'star',
      count: 1,
      exp: 500,
      extra: { real_exp: 500 },
    });
    return {};
  }),
  'POST /pet/opt/update_profile': withPet(({ owned, body, pet }) => {
    const { name, signature, words } = body;
    if (!name) return fail(codes.badRequest, '请输入昵称');
    Object.assign(pet, { name, signature, words: (words ?? []).map((word) => word ?? '') });
    return petRecord(owned, pet);
  }),

  'POST /pet/opt/skin_shop': ({ body }) => {
    const { type, pet_type } = body;
    if (!type) return storeTabs;
    if (type === 'category') return petKinds.map((entry) => ({ title: entry.title, pet_type: entry.type }));
    const canWear = pet_type === 'pet_egg_tree' || pet_type === 'pet_egg_bowl' ? 2 : 1;
    const offered = products.filter((product) => product.type === type);
    const list = type.startsWith('pet_decor') ? offered.filter((_, i) => i % canWear === 0) : offered;
    return byPage(list, body, { size: 20, first: 0 }).list;
  },
  'POST /pet_decor/buy_card': ({ state, user, body }) => {
    const product = productOf(body.skin_type);
    const count = Number(body.count) || 1;
    if (!product) return fail(codes.notFound, '商品已下架');
    pay(user, product.wealth_type, product.price * count);
    const owned = petsOf(state, user);
    const id = product.skin_type;
    if (product.type === 'pet_card') owned.eggs[id] = (owned.eggs[id] ?? 0) + count;
    else if (product.type === 'pet_func') owned.items[id] += count;
    else {
      const held = owned.wardrobe.find((card) => card.skin_type === id && card.list_type === 'unactive');
      if (held) held.count += count;
      else owned.wardrobe.unshift(wardrobeCard(id, { _id: `${id}bought`, list_type: 'unactive', count }));
    }
    return envelope({ message: '购买成功', data: {} });
  },

  'GET /pet_decor/all_main_types': () => dressTabs,
  'GET /pet_decor/get_self': ({ state, user, query }) => {
    const { wardrobe } = petsOf(state, user);
    return {
      list: wardrobe.filter(({ type }) => type === query.main_type),
      loaded: wardrobe.filter(({ pet }) => pet.pid && String(pet.pid) === query.pid),
    };
  },
  'POST /pet_decor/load_or_unload': withCard(({ owned, card, body }) => {
    const wearer = owned.pets.find(({ pid }) => pid === Number(body.pid));
    if (body.load_type === 'load') {
      for (const other of owned.wardrobe) {
        if (other.type === card.type && other.pet.pid === wearer?.pid) other.pet = { pid: 0, pet_name: '' };
      }
    }
    card.pet =
      body.load_type === 'load' && wearer
        ? { pid: wearer.pid, pet_name: wearer.name }
        : { pid: 0, pet_name: '' };
    return silent();
  }, 'card_id'),
  'POST /pet_decor/active_card': withCard(activate),
  'POST /pet_decor/active_unused_card': withCard(activate),
  'POST /pet_decor/merge_active_card': withCard(({ owned, card, body }) => {
    const worn = owned.wardrobe.find(({ _id }) => _id === body.to_id);
    if (!worn) return fail(codes.notFound, '装扮不存在');
    worn.left_days += card.left_days;
    owned.wardrobe.splice(owned.wardrobe.indexOf(card), 1);
    return {};
  }, 'from_id'),
  'GET /pet_decor/unused_special_card': ({ state, user }) => {
    const owned = petsOf(state, user).items;
    return items
      .filter(({ skin_type }) => owned[skin_type] > 0)
      .map((item) => ({
        ...item,
        count: owned[item.skin_type],
        use_type: item.skin_type === 'pet_func_exp_card' ? 'send' : '',
      }));
  },
  'POST /pet_decor/use_special_card': withPet(({ owned, body, pet }) => {
    if (!owned.items[body.card_type]) return fail(codes.notFound, '没有这个道具');
    owned.items[body.card_type] -= 1;
    if (body.card_type === 'pet_func_speed_card') pet.ends_at -= 12 * hour;
    else pet.exp_double_end_time = Math.max(pet.exp_double_end_time, Date.now()) + 24 * hour;
    return {};
  }),

  'GET /hl/pet/instruction': () => instruction,
  'GET /hl/pet/rank': ({ state }) =>
    page(
      '宠物排行',
      Array.from({ length: 10 }, (_, i) => {
        const { name } = users(state).at(20 + i * 7);
        return `<div class="card"><b>${i + 1}. ${name}</b><p>宠物等级 ${48 - i * 3}</p></div>`;
      }).join(''),
    ),
};
