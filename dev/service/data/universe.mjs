import { idOf, randomFrom } from '../lib/random.mjs';
import { day, hour } from '../lib/time.mjs';
import { users } from './users.mjs';

const names = [
  '天琴',
  '北落',
  '南河',
  '参宿',
  '织女',
  '蔷薇',
  '琥珀',
  '风铃',
  '蓝鲸',
  '月见',
  '橘子',
  '雪国',
];

const ownerOf = (state, n) => {
  const { id, name, image, avatar_box, popular } = users(state).at(n);
  const titles = n % 3 === 0 ? [] : [{ type: `star${n % 5}`, text: ['星际领主', '人气之星'][n % 2] }];
  return { user_id: id, name, image, avatar_box, pop: popular, role: { titles } };
};

function makePlanet(state, n) {
  const random = randomFrom(`star${n}`);
  const isOwned = n < 4 || random.chance(0.3);
  const owners = isOwned
    ? Array.from({ length: random.pick([1, 1, 2]) }, () => ownerOf(state, random.int(10, 700)))
    : [];
  return {
    _id: idOf('planet', n + 1),
    name: `${names[n % names.length]}${Math.floor(n / names.length) + 1}号星`,
    url: `/img/planet/${n}.svg`,
    describe: isOwned ? random.pick(['欢迎来做客，门没锁', '本星出产最甜的橘子', '安静看星星的地方']) : '',
    owner_time: Date.now() - random.int(1, 90) * day,
    expire_time: Date.now() + random.int(5, 60) * day,
    status: 1,
    owners,
    residents: isOwned
      ? Array.from({ length: random.int(0, 12) }, () => users(state).at(random.int(10, 900)).id)
      : [],
  };
}

/** All planets. The ordinary and the heavy account own one each. */
export const planets = (state) =>
  state.part('planets', () => {
    const list = Array.from({ length: 88 }, (_, n) => makePlanet(state, n));
    list[0].owners = [ownerOf(state, 1)];
    list[1].owners = [ownerOf(state, 3)];
    return list;
  });

export const planetRecord = ({ owners, residents, ...info }) => ({
  _id: info._id,
  owner_infos: owners,
  star_info: { _id: info._id, name: info.name, info: { url: info.url, describe: info.describe, ...info } },
});

/** Who wants to live on the user's planet, and the treasures that the user has left today. */
export const universeOf = (state, user) =>
  state.part(`universe ${user.id}`, () => {
    const own = planets(state).filter(({ owners }) => owners.some(({ user_id }) => user_id === user.id));
    return {
      own,
      requests: own.flatMap((planet) =>
        Array.from({ length: 5 }, (_, i) => ({
          _id: idOf(`join${user.uid}`, i + 1),
          galaxy_id: planet._id,
          user_id: users(state).at(50 + i * 13).id,
          apply_time: Date.now() - (i + 1) * 2 * hour,
          status: 0,
        })),
      ),
      applied: new Set(),
      explored: new Set(),
      treasures: 5,
    };
  });

/** Who occupied planets, the newest first; with a user, that user's. */
export function occupations(state, user) {
  return state.part(`occupations ${user?.id ?? ''}`, () => {
    const count = user ? ({ 1: 7, 3: 33 }[user.uid - 100000] ?? 0) : 57;
    const all = planets(state);
    return Array.from({ length: count }, (_, n) => {
      const random = randomFrom(`occupation${user?.uid ?? ''}${n}`);
      const { _id, name, url } = random.pick(all);
      const owner_time = Date.now() - n * (user ? 29 : 11) * day - random.int(0, 20) * hour;
      return {
        star_info: { _id, name, url },
        record_info: {
          _id: idOf(`occupation${user?.uid ?? 0}`, n + 1),
          owner_time,
          expire_time: owner_time + 7 * day,
          owner_infos: user
            ? [ownerOf(state, user.uid - 100000)]
            : Array.from({ length: n % 3 === 1 ? 2 : 1 }, () => ownerOf(state, random.int(10, 900))),
        },
      };
    });
  });
}
