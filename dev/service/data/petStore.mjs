/*
 * Holds the goods of the pet store, the rewards for pet levels and the cards of a wardrobe.
 * Dresses, pet cards and usable items are built from short tables into one product list, and
 * lookups by `skin_type` go through that list. A wardrobe card starts from its product, so it
 * needs a `skin_type` found there to have a title and picture; the caller's fields come last and
 * win.
 */
import { day } from '../lib/time.mjs';

export const petKinds = [
  { type: 'pet_egg_cat', kind: 'cat', title: '猫咪' },
  { type: 'pet_egg_dog', kind: 'dog', title: '狗狗' },
  { type: 'pet_egg_tree', kind: 'tree', title: '盆栽' },
  { type: 'pet_egg_bowl', kind: 'bowl', title: '饭碗' },
];
/**
 * An unknown type falls back to the first kind, so the result is never undefined.
 */
export const kindOf = (type) => petKinds.find((entry) => entry.type === type) ?? petKinds[0];

export const dressTabs = [
  { title: '套装', type: 'pet_decor_suit', category: 'decor' },
  { title: '头饰', type: 'pet_decor_head', category: 'decor' },
  { title: '颈饰', type: 'pet_decor_neck', category: 'decor' },
  { title: '脸饰', type: 'pet_decor_face', category: 'decor' },
  { title: '背饰', type: 'pet_decor_back', category: 'decor' },
];
export const storeTabs = [
  ...dressTabs,
  { title: '宠物卡', type: 'pet_card', category: 'card' },
  { title: '道具', type: 'pet_func', category: 'card' },
];

const styles = ['经典', '薄荷', '海盐', '星夜', '葡萄', '樱花', '蜜桃'];
const pieces = {
  pet_decor_suit: [
    ['dresssuit', '小绅士'],
    ['sailorsuit', '水手服'],
    ['dragonsuit', '小恐龙'],
    ['skirt', '波点裙'],
  ],
  pet_decor_head: [
    ['strawhat', '草帽'],
    ['crownhat', '皇冠'],
    ['bow', '蝴蝶结'],
  ],
  pet_decor_neck: [
    ['scarf', '围巾'],
    ['bell', '铃铛'],
  ],
  pet_decor_face: [['glasses', '圆眼镜']],
  pet_decor_back: [['wings', '小翅膀']],
};

/**
 * Every piece comes in all seven styles, and the style's index is part of its id. `sailorsuit_3`
 * has shade 3 and i = 1: level 1 + 7 % 9 = 8, price 20 + 45 + 10 = 75 in `dim`. Shades 2 and 5
 * cost `gold` instead, so `skirt_5` is 3000 + 3 × 500 = 4500. Reordering `styles` or `pieces`
 * changes levels and prices.
 */
const dresses = Object.entries(pieces).flatMap(([type, kinds]) =>
  styles.flatMap((style, shade) =>
    kinds.map(([thing, name], i) => ({
      _id: `${thing}_${shade}`,
      skin_type: `${thing}_${shade}`,
      type,
      img: `/img/thing/${thing}-${shade}.svg`,
      title: `${style}${name}`,
      level: 1 + ((shade * 2 + i) % 9),
      price: shade % 3 === 2 ? 3000 + i * 500 : 20 + shade * 15 + i * 10,
      wealth_type: shade % 3 === 2 ? 'gold' : 'dim',
      days: 30,
      introduce: shade === 3 ? '佩戴后宠物获得的经验增加 5%' : '',
      component: type === 'pet_decor_suit' ? [`${thing}_${shade}_top`, `${thing}_${shade}_bottom`] : [],
    })),
  ),
);

/**
 * A card's `skin_type` is the egg type itself, so `productOf('pet_egg_dog')` finds the card, here
 * at 299.
 */
const cards = petKinds.map(({ type, kind, title }, i) => ({
  _id: type,
  skin_type: type,
  type: 'pet_card',
  img: `/img/pet/egg-${kind}.svg`,
  title: `${title}卡`,
  price: 199 + i * 100,
  wealth_type: 'dim',
  introduce: `孵化后获得一只${title}，也可以融合给已有的宠物`,
}));

export const items = [
  ['dim', '肉', 'meat', 1, 'dim', '每份恢复 1 点体力'],
  ['gold', '宠物粮食', 'petfood', 200, 'gold', '每份恢复 1 点体力'],
  ['pet_func_speed_card', '成长加速卡', 'speedcard', 60, 'dim', '正在成长的宠物立即缩短 12 小时'],
  ['pet_func_exp_card', '双倍经验卡', 'expcard', 80, 'dim', '24 小时内宠物获得的经验翻倍'],
].map(([skin_type, title, thing, price, wealth_type, introduce]) => ({
  _id: skin_type,
  skin_type,
  type: 'pet_func',
  img: `/img/thing/${thing}.svg`,
  title,
  price,
  wealth_type,
  introduce,
}));

export const products = [...dresses, ...cards, ...items];
/**
 * Gives undefined for an unknown `skin_type`.
 */
export const productOf = (skinType) => products.find(({ skin_type }) => skin_type === skinType);

/** What a pet earns at each level. */
export const levelGifts = Array.from({ length: 15 }, (_, i) => {
  // The third gift alternates between bow and scarf, but the slice below lets it through only when
  // `i % 3` is 2.
  const gifts = [
    { icon: '/img/thing/petfood.svg', item: 'gold', count: 5 + i },
    { icon: '/img/thing/meat.svg', item: 'dim', count: 2 + Math.floor(i / 2) },
    { icon: `/img/thing/${i % 2 ? 'bow' : 'scarf'}-${i % 7}.svg`, count: 1, days: 7 },
  ];
  // Levels run from 2 to 16, since nothing is earned for level 1. For i = 5 that is level 7 with
  // all three gifts: 10 `gold`, 4 `dim` and `bow-5`.
  return { level: i + 2, gifts: gifts.slice(0, 1 + (i % 3)) };
});

/** A dress card of the wardrobe. */
export const wardrobeCard = (skinType, fields) => ({
  ...productOf(skinType),
  pet: { pid: 0, pet_name: '' },
  list_type: 'active',
  count: 1,
  ...(fields?.ends_at && { left_days: Math.ceil((fields.ends_at - Date.now()) / day) }),
  ...fields,
});
