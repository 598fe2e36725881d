import { rooms } from '../../data/rooms.mjs';
import { users } from '../../data/users.mjs';
import { boards, recommendedModes, roles, roomTypes } from '../../data/zuvovere.mjs';
import { byPage } from '../../lib/paging.mjs';
import { picture } from '../../lib/pictures.mjs';
import { randomFrom } from '../../lib/random.mjs';

const seats = { pre_simple: 10, simple_6: 6, simple_9: 9, normal: 12, high_king: 12, undercover: 6 };

const gameRooms = (state) => rooms(state).list.filter(({ level }) => level in seats);

function pageOf(list, query, toRow) {
  const { list: rows, page, total_page } = byPage(list, query, { size: 10, first: 1 });
  return {
    rooms: rows.map(toRow),
    page,
    pages: total_page,
    limit: Number(query.limit) || 10,
    total: list.length,
  };
}

/** Rooms are played with at most as many people as they have seats. */
function cardOf({ room_id, level, child_type, title, users: people, start_time }) {
  const player_count = seats[level];
  return {
    room_id,
    level,
    child_type: child_type === 'chat' ? '' : child_type,
    title,
    min_level: { pre_simple: 1, undercover: 0, simple_6: 3, simple_9: 5 }[level] ?? 8,
    users: people.slice(0, player_count).map(({ avatar }) => ({ avatar })),
    user_count: start_time ? player_count : Math.min(people.length, player_count),
    player_count,
    status: start_time ? 2 : 1,
  };
}

const watchedRoom = ({ room_id, level, child_type, title, users: people, ...room }) => ({
  room_id,
  level,
  child_type: child_type === 'chat' ? '' : child_type,
  title,
  limit_level: cardOf({ level, users: people }).min_level,
  userCount: room.userCount,
  needPassword: room.needPassword,
  owner_type: room.room_level > 14 ? 'purchased' : 'user',
  start_time: room.start_time,
  users: people.slice(0, 4),
  background: { current: { list_bg: `/img/strip/${room.room_level % 5}` } },
});

const playing = { ready: ({ start_time }) => !start_time, start: ({ start_time }) => Boolean(start_time) };

/** People who play the game well, most of them in a room. */
function experts(state, exclude, count) {
  const found = [];
  for (let n = 1000; found.length < count && n < 1200; n++) {
    const { id, name, image } = users(state).at(n);
    if (exclude.has(id)) continue;
    const random = randomFrom(`expert${n}`);
    const room = random.pick(gameRooms(state));
    const place = `${room.room_id}:${room.level}::${random.int(1, 6)}:`;
    found.push({ id, name, image, status: `3:${Date.now()}:${place}` });
  }
  return found;
}

const tiers = ['iron', 'copper', 'silver', 'gold', 'platinum', 'jade', 'dim'];

/** The rocket game's ranked matches, the latest first. */
function matches(state, user) {
  return state.part(`rocket ${user.id}`, () =>
    Array.from({ length: user.uid <= 100003 && user.uid !== 100002 ? 14 : 0 }, (_, i) => {
      const random = randomFrom(`rocket${user.uid}-${i}`);
      const place = random.int(1, 4);
      const others = [1, 2, 3, 4].filter((rank) => rank !== place);
      const people = others.map((rank) => ({ rank, person: users(state).at(random.int(100, 900)) }));
      const tier = tiers[5 - Math.floor(i / 3)];
      const star = random.int(0, 2);
      const won = place < 3;
      return {
        gameId: `rocket${i}`,
        roomId: String(770000 + i),
        createTime: Date.now() - (i * 7 + 2) * 3_600_000,
        oldMatchInfo: { stageKey: tier, level: 3, remainderStar: won ? star : star + 1 },
        newMatchInfo: { stageKey: tier, level: 3, remainderStar: won ? star + 1 : star },
        event: {
          star: { flag: won ? 'add' : 'sub', count: 1 },
          energy: { add: won ? 30 : 10, new: 400 - i * 10 },
          shieldAdd: { count: place === 1 ? 1 : 0 },
          continueWin: { count: won && i % 4 === 0 ? 3 : 0 },
        },
        userInfos: [{ rank: place, person: user }, ...people].map(({ rank, person }) => ({
          rank,
          uid: person.uid,
          userId: person.id,
          name: person.name,
          image: person.image,
        })),
      };
    }),
  );
}

const roleBadge = ({ params }) => picture(`/img/role/${params.file}`, {});

export default {
  'GET /wolf/display/data': () => ({ zuvovere_list: [], zuvovere_room_types: roomTypes }),
  'GET /zuvovere_display_config': () => boards,
  'GET /zuvovere_recommend_config': () => recommendedModes,
  'GET /wolf/role/data': () => ({ roles }),
  'GET /lockTypeConfig': () => ({
    hunters: { isOpen: false, message: '每晚 20:00 开放' },
    simple_9: { isOpen: true, message: '' },
  }),
  'GET /rocket/operator/getMatchRecord': ({ state, user }) => ({ matchRecord: matches(state, user) }),
  'GET /examination/novice/status': ({ visitor }) => ({ showNoviceEnter: (visitor?.game.level ?? 0) < 5 }),
  'GET /examination/game/forfirstplayer': () => ({ roomId: '880004', password: '' }),

  'GET /room/high/recommendList': ({ state, query }) => pageOf(gameRooms(state), query, cardOf),
  'GET /room/observerList': ({ state, query }) =>
    pageOf(
      gameRooms(state).filter(
        ({ level }) => query.level === 'total' || !query.level || level === query.level,
      ),
      query,
      watchedRoom,
    ),
  'GET /room/ludoList': ({ state, query }) => {
    const list = rooms(state).list.filter(
      (room) =>
        room.level === 'hig_ludo' &&
        (!query.childType || String(room.child_type) === query.childType) &&
        (playing[query.statusType]?.(room) ?? true),
    );
    return pageOf(list, query, (room) => ({
      ...watchedRoom({ ...room, level: 'hig_ludo' }),
      users: room.users.slice(0, room.start_time ? room.child_type : 1),
    }));
  },
  'GET /user/zuvovere/recommend/list_v2': ({ state, query }) => ({
    users: experts(state, new Set(query.exclude_ids?.split(',')), Number(query.limit) || 8),
  }),

  // Pictures of the catalogue that the app has built in.
  'GET /wolf/help/role/:file': roleBadge,
  'GET /zuvovere/role/:file': roleBadge,
};
