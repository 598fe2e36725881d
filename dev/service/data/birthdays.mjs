import { idOf, randomFrom } from '../lib/random.mjs';
import { day, hour } from '../lib/time.mjs';
import { friendsOf } from './friends.mjs';
import { users } from './users.mjs';

export const cardThemes = [
  ['cake', '甜蜜蛋糕', null],
  ['balloons', '气球派对', { type: 'gold', count: 500, pop: 20 }],
  ['firework', '花火之夜', { type: 'dim', count: 20, pop: 66 }],
  ['moon', '星月祝福', { type: 'dim', count: 52, pop: 188 }],
  ['rose', '玫瑰来信', { type: 'dim', count: 99, pop: 388 }],
  ['giftbox', '惊喜礼盒', { type: 'dim', count: 199, pop: 888 }],
].map(([type, name, price]) => ({
  type,
  name,
  image: `/img/card/${type}.svg?text=生日快乐`,
  background: `/img/photo/card${type}-750x1200.svg`,
  price,
  good_type: `bless_${type}`,
  gift_type: type,
}));

const goods = [
  ['frame', '生日头像框', 288, 88],
  ['car', '座驾 · 小红车', 520, 199],
  ['wings', '小翅膀背饰', 199, 66],
  ['crownhat', '宠物皇冠', 99, 39],
  ['diamond', '钻石礼包', 1000, 699],
  ['firework', '入场烟花', 188, 58],
];

const dateText = (time) => {
  const date = new Date(time);
  const two = (value) => String(value).padStart(2, '0');
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
};

/** Friends with a birthday soon, cards sent and received, and the offer for the user's own birthday. */
export function birthdaysOf(state, user) {
  return state.part(`birthdays ${user.id}`, () => {
    const friends = [...friendsOf(state, user).byId.keys()];
    const now = Date.now();
    const event = (id, i, fields) => {
      const { uid, name, image } = users(state).get(id);
      return { event_id: idOf(`event${user.uid}`, i + 1), user_id: id, uid, name, image, ...fields };
    };
    const reminders = friends.slice(0, 23).map((id, i) => {
      const time = now + i * 0.7 * day;
      const [, month, date] = dateText(time).split('-').map(Number);
      return event(id, i, {
        status: i === 2 ? 'sended' : 'pending',
        theme_type: i === 2 ? 'cake' : '',
        send_time_str: i === 2 ? `${dateText(time)} 00:00` : '',
        birthday_time: time,
        birthday_str: `${month}月${date}日`,
        is_read: i > 4,
      });
    });
    const cards = (from, count) =>
      friends.slice(from, from + count).map((id, i) => {
        const random = randomFrom(`card${user.uid}${from}${i}`);
        return event(id, 100 + from + i, {
          status: 'sended',
          theme_type: random.pick(cardThemes).type,
          send_time_str: `${dateText(now - (i + 1) * 9 * day)} 00:00`,
          is_read: true,
        });
      });
    return {
      reminders,
      sent: cards(5, 12),
      received: cards(3, 17),
      offer: {
        expire_time: now + 2 * day + 5 * hour,
        max_buy_count: 3,
        bought: new Set(),
        free_gift: { name: '生日蛋糕 x1', image: '/img/thing/cake.svg', sended: false },
      },
    };
  });
}

export const offerRecord = ({ expire_time, max_buy_count, bought, free_gift }) => ({
  good_list: goods.map(([good_type, name, oldPrice, newPrice]) => ({
    good_type,
    name,
    image: `/img/thing/${good_type}.svg`,
    old_price: `${oldPrice}钻石`,
    new_price: `${newPrice}钻石`,
    rate_off: `${Math.round((newPrice / oldPrice) * 100) / 10}折`,
    had_buy: bought.has(good_type),
  })),
  free_gift,
  expire_time,
  max_buy_count,
  had_buy_count: bought.size,
  can_buy_count: max_buy_count - bought.size,
  status: bought.size >= max_buy_count ? 'finish' : 'on_going',
});

export const priceOf = (goodType) => goods.find(([type]) => type === goodType)?.[3];
