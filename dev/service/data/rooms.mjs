import { randomFrom } from '../lib/random.mjs';
import { users } from './users.mjs';

const kinds = [
  {
    level: 'audio',
    child_type: 'chat',
    titles: ['深夜电台｜聊聊今天', '来坐坐，有茶有酒', '交友聊天，欢迎新朋友', '今晚的月色真美'],
  },
  { level: 'audio', child_type: 'ktv', titles: ['麦霸集合！点歌排队', '老歌串烧之夜', '小众民谣分享会'] },
  { level: 'fm', child_type: '', titles: ['晚风电台 FM', '睡前故事时间', '助眠白噪音'] },
  { level: 'pre_simple', child_type: 'chat', titles: ['6 人快速局，来就开', '新手友好局'] },
  { level: 'audio', child_type: 'love', titles: ['相亲角：真诚最重要', '今天会遇见谁'] },
  { level: 'undercover', child_type: 'chat', titles: ['谁是卧底 · 欢乐场'] },
];

export const roomCount = 120;

/** The number that users type to find a room, from the room's place in the directory. */
export const roomId = (n) => String(880000 + n);

/** All rooms by number: who is in them, what is played. Friends' statuses name these rooms. */
export function rooms(state) {
  return state.part('rooms', () => {
    const directory = users(state);
    const list = Array.from({ length: roomCount }, (_, i) => {
      const random = randomFrom(`room${i + 1}`);
      const kind = kinds[i % kinds.length];
      const owner = directory.at(random.int(10, 900));
      const guests = Array.from({ length: random.int(2, 9) }, () => directory.at(random.int(10, 4000)));
      return {
        room_id: roomId(i + 1),
        level: kind.level,
        child_type: kind.child_type,
        title: random.pick(kind.titles),
        subject: '',
        owner_id: owner.id,
        name: owner.name,
        image: owner.image,
        cover: { url: `/img/cover/room${i + 1}.svg` },
        userCount: guests.length + random.int(0, 180),
        users: guests.map(({ id, name, image }) => ({ id, name, avatar: image })),
        pop: random.int(50, 99999),
        like: random.int(0, 5000),
        room_level: random.int(0, 20),
        needPassword: random.chance(0.08),
        created_at: new Date(Date.now() - random.int(1, 400) * 86_400_000).toISOString(),
      };
    });
    const byId = new Map(list.map((room) => [room.room_id, room]));
    return { list, get: (id) => byId.get(String(id)) ?? null };
  });
}
