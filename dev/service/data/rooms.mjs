/*
 * Fills the directory of rooms and says which of them a user has collected, entered or owns.
 * `rooms` calls `makeRoom` for each number; that picks the kind from the number, draws owner,
 * guests and title from a generator seeded with it, and lets `particulars` add what suits the
 * kind. Times are counted back from the moment of building. `roomsOf` then selects from the
 * finished list, and rooms opened later through `add` go to its front.
 */
import { randomFrom } from '../lib/random.mjs';
import { makeFamily } from './families.mjs';
import { pictureFor } from './pictureFor.mjs';
import { users } from './users.mjs';

const audio = (child_type, ...titles) => ({ level: 'audio', child_type, titles });
const game = (level, child_type, ...titles) => ({ level, child_type, titles });

/** What rooms there are; one after the other, so that each page of a mixed list has something of all. */
const kinds = [
  audio('chat', '深夜电台｜聊聊今天', '来坐坐，有茶有酒', '交友聊天，欢迎新朋友', '今晚的月色真美'),
  audio('ktv', '麦霸集合！点歌排队', '老歌串烧之夜', '小众民谣分享会', '一起唱到天亮'),
  game('fm', '', '晚风电台 FM', '睡前故事时间', '助眠白噪音', '城市夜归人'),
  game('pre_simple', 'chat', '6 人快速局，来就开', '新手友好局'),
  audio('love', '相亲角：真诚最重要', '今天会遇见谁'),
  game('undercover', 'chat', '谁是卧底 · 欢乐场'),
  audio('chat', '一起自习 2 小时', '游戏开黑等人中', '东北老铁唠嗑屋'),
  game('simple_9', '', '9 人屠边，会玩的来', '预言家别跳了'),
  audio('scene', '戏说：冷宫风云', '毕业晚会彩排', '夜店门口的故事'),
  audio('ktv', '粤语金曲专场', '新人练歌房，不嘲笑', '对唱找搭档'),
  game('hig_ludo', 2, '飞行棋两人局'),
  game('normal', '', '12 人爱神，差 3 个', '标准局，禁贴脸'),
  audio('disco_dancing', '周末蹦迪现场', 'DJ 阿狸在线打碟'),
  game('fm', '', '老唱片时光', '一人一首诗', '陌生人来信'),
  audio('sweety', '情侣专属小屋', '第 100 天纪念日'),
  game('simple_6', '', '6 人守卫，速开'),
  game('hig', '', '桌球擂台', '抢香蕉大作战', '一起连连看'),
  audio('merry', '小鹿 ❤ 栗子的婚礼', '抢到捧花的有奖'),
  game('high_king', '', '白狼王高端局', '午夜进阶场 · 高手来'),
  audio('video', '周末影院：动画短片', '一起看老电影'),
  game('hig_ludo', 4, '飞行棋四人混战'),
  audio('seek', '失恋了来这里', '职场吐槽大会'),
  audio('interactive_v1', '阿泽直播唱歌', '手工直播：做一只小熊'),
];

/**
 * Thirty rounds through the 23 kinds, so each row gets 30 rooms, numbered 880001 to 880690 in all.
 */
const roomCount = 690;

/** The number that users type to find a room, from the room's place in the directory. */
export const roomId = (n) => String(880000 + n);

const songs = [
  '晚风心里吹 - 小满',
  '橘子海 - 若溪',
  '夏夜晚风 - 浩然',
  '小镇姑娘 - 念念',
  '第七个路口 - 思远',
  '月亮邮差 - 知夏',
];
/**
 * The first value also names the icon file in `runningGame`, so a new game needs a picture of that
 * name.
 */
const miniGames = [
  ['ZHUOQIU2', '桌球'],
  ['MONKEY_ROB', '抢香蕉'],
  ['DRAW', '你画我猜'],
  ['DOMINO', '多米诺'],
];
const seatColors = [
  ['#FFE3EC', '#E9E4FF'],
  ['#E3F6FF', '#E9E4FF'],
  ['#FFF3D9', '#FFE3EC'],
];

/** The scenes of theme rooms. */
export const themes = Object.fromEntries(
  [
    ['school', '开心学校'],
    ['yedian', '夜店派对'],
    ['wedding', '婚礼礼堂'],
    ['palace', '宫廷风云'],
    ['island', '海岛假日'],
  ].map(([key, name]) => [key, { name, cover: `/img/room/${pictureFor(name, key)}.svg` }]),
);

const briefFamily = (n) => {
  const { name, image, _id } = makeFamily(n);
  return { _id, image, short_name: name.slice(0, 3) };
};

function runningGame(random) {
  const [type, name] = random.pick(miniGames);
  const icon = `/img/game/${type}.svg`;
  return {
    status: 1,
    visible: true,
    higGame: { type, name, iconSmall: icon, zhTwSmallIcon: icon },
    game_status: { is_playing: random.chance(0.5) },
  };
}

/** What only some kinds of room have. */
function particulars(random, { level, child_type }) {
  // The order of these checks decides: karaoke and scene rooms have the level `audio` too, and
  // would otherwise fall through to the extras at the end.
  if (child_type === 'ktv') {
    // A function, so that the current and the next song are drawn separately; both may turn out
    // the same.
    const song = () => ({ info: random.pick(songs), avatar: `/img/cover/record-${random.int(1, 40)}.svg` });
    const book_type = random.pick(['solo', 'solo', 'chorus', 'large_chorus']);
    return { ktv_curr_song: { ...song(), book_type }, ktv_next_song: song() };
  }
  if (child_type === 'scene') return { anonymous: { child_type: random.pick(Object.keys(themes)) } };
  if (level === 'hig') return { higStatus: runningGame(random) };
  // Takes in `hig_ludo` as well, because the check before it matches only `hig` exactly. About
  // four in ten of these rooms have no start time.
  if (level !== 'audio' && level !== 'fm') {
    return { start_time: random.chance(0.6) ? Date.now() - random.int(1, 90) * 60_000 : undefined };
  }
  // Left over are FM rooms and the other audio rooms. Each extra is drawn on its own, so a room
  // may have several or none, but only audio rooms can have a game running.
  return {
    ...(level === 'audio' && random.chance(0.15) && { higStatus: runningGame(random) }),
    ...(random.chance(0.12) && { pet: { type: random.pick(['pet_egg_cat', 'pet_egg_dog']) } }),
    ...(random.chance(0.06) && { v_text: random.pick(['人气飙升', '官方推荐', '今日之星']) }),
  };
}

function makeRoom(directory, n) {
  const random = randomFrom(`room${n}`);
  // Numbers start at 1 and rows at 0: room 1 gets the first row, room 23 the last and room 24 the
  // first again.
  const kind = kinds[(n - 1) % kinds.length];
  const owner = directory.at(random.int(10, 900));
  // Only these two to nine guests are listed by name. `userCount` adds up to 180 unnamed ones, so
  // it is never below the length of `users`: 5 guests and 120 more make 125.
  const guests = Array.from({ length: random.int(2, 9) }, () => directory.at(random.int(10, 4000)));
  const room_level = random.int(0, 20);
  // Drawn ahead of the object because the cover is chosen by the words of the title.
  const title = random.pick(kind.titles);
  return {
    room_id: roomId(n),
    level: kind.level,
    child_type: kind.child_type,
    title,
    subject: '',
    owner_id: owner.id,
    name: owner.name,
    image: owner.image,
    cover: { url: `/img/room/${pictureFor(title, `room${n}`)}.svg` },
    userCount: guests.length + random.int(0, 180),
    users: guests.map(({ id, uid, name, image, avatar_box, vipInfo }) => ({
      id,
      uid,
      name,
      avatar: image,
      avatar_box,
      vipInfo,
    })),
    pop: random.int(50, 99999),
    like: random.int(0, 5000),
    room_level,
    needPassword: random.chance(0.08),
    created_at: new Date(Date.now() - random.int(1, 400) * 86_400_000).toISOString(),
    ...(random.chance(0.2) && { grp_info: briefFamily(random.int(1, 60)) }),
    ...(random.chance(0.2) && { owner_grp_info: briefFamily(random.int(1, 60)) }),
    ...(random.chance(0.04) && { set_top: 'top' }),
    ...(random.chance(0.05) && { lucky_bag_url: '/img/gift/luckybag.svg' }),
    ...(room_level > 15 && { room_list_bg: { color: random.pick(seatColors) } }),
    ...particulars(random, kind),
  };
}

/** All rooms by number: who is in them, what is played. Friends' statuses name these rooms. */
export function rooms(state) {
  return state.part('rooms', () => {
    const directory = users(state);
    const list = Array.from({ length: roomCount }, (_, i) => makeRoom(directory, i + 1));
    const byId = new Map(list.map((room) => [room.room_id, room]));
    return {
      list,
      // Numbers and strings both find a room, since the keys are strings. A missing ID becomes the
      // text "undefined" and gives null, which `roomOf` in the profiles relies on.
      get: (id) => byId.get(String(id)) ?? null,
      /** A room that somebody opens; it stands first. */
      add(owner, fields) {
        const { id, uid, name, image } = owner;
        // The number follows from the length of the list, 880691 for the first room opened. That
        // holds as long as no room is taken out; otherwise a number would come up twice. `fields`
        // must bring the level, kind, title and cover, and may override the rest.
        const room = {
          room_id: roomId(list.length + 1),
          owner_id: id,
          name,
          image,
          users: [{ id, uid, name, avatar: image }],
          userCount: 1,
          created_at: new Date().toISOString(),
          ...fields,
        };
        list.unshift(room);
        byId.set(room.room_id, room);
        return room;
      },
    };
  });
}

/** The rooms that a user has to do with: collected with notes, entered lately, owned. */
export function roomsOf(state, user) {
  return state.part(`rooms of ${user.id}`, () => {
    // Counts of collected, entered and owned rooms for `uid` 100001 and 100003; everybody else
    // starts with none.
    const starts = { 1: [7, 12, 5], 3: [60, 40, 34] }[user.uid - 100000] ?? [0, 0, 0];
    const [collected, entered, owned] = starts;
    const random = randomFrom(`rooms of ${user.uid}`);
    const voiceRooms = rooms(state).list.filter(({ level }) => level === 'audio');
    // Takes every `step`th voice room from the second on. The 12 audio rows give 360 such rooms,
    // so a step of 5 leaves 72 to choose from, enough for the 60 collected. A larger count needs a
    // smaller step or more rooms, or the list comes out short.
    const some = (count, step) => voiceRooms.filter((_, i) => i % step === 1).slice(0, count);
    const notes = ['老朋友的店', '周五聚会地点', '唱歌好听的房'];
    // Notes go to the second of every three rooms, and just the first is on top. Owned rooms
    // alternate, beginning with a purchased one: bought 27 days ago, the next purchased one 45.
    return {
      collected: some(collected, 5).map(({ room_id }, i) => ({
        room_id,
        note: i % 3 === 1 ? random.pick(notes) : '',
        is_top: i === 0,
      })),
      entered: some(entered, 4).map(({ room_id }) => room_id),
      owned: some(owned, 6).map(({ room_id }, i) => ({
        room_id,
        owner_type: i % 2 === 0 ? 'purchased' : 'user',
        purchase_time: i % 2 === 0 ? Date.now() - (i + 3) * 9 * 86_400_000 : undefined,
      })),
    };
  });
}
