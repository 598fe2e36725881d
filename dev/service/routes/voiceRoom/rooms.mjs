import { captchaDemand, passedCaptchas } from '../../data/roomCaptcha.mjs';
import { rooms, roomsOf, themes } from '../../data/rooms.mjs';
import { users } from '../../data/users.mjs';
import { codes, envelope, fail } from '../../lib/answers.mjs';
import { pay } from '../../lib/money.mjs';
import { byPage } from '../../lib/paging.mjs';

const deedPrice = 5000;

/** Decorations for the people in a dancing room. */
const dancers = ['avatar_box_1', 'avatar_box_4', 'avatar_box_7'];

/** A page of rooms, as all lists of rooms answer it. */
function pageOf(list, query, toRow = (room) => room) {
  const { list: rows, page, total_page } = byPage(list, query, { size: 10, first: 1 });
  return { rooms: rows.map(toRow), page, pages: Math.max(total_page, 1) };
}

const voiceRooms = (state, kind) =>
  rooms(state).list.filter(({ level, child_type }) => level === 'audio' && (!kind || child_type === kind));
const gameRooms = (state) => rooms(state).list.filter(({ higStatus }) => higStatus);
const fmRooms = (state) => rooms(state).list.filter(({ level }) => level === 'fm');

/** The busiest rooms; others each minute, so that a reload shows something new. */
function busiest(list, count) {
  const from = Math.floor(Date.now() / 60_000) % 5;
  return list.toSorted((a, b) => b.userCount - a.userCount).slice(from, from + count);
}

const collectedRoom = (state) => (entry) => ({ ...rooms(state).get(entry.room_id), ...entry });

function changeCollected(change) {
  return ({ state, user, body }) => {
    const mine = roomsOf(state, user);
    const entry = mine.collected.find(({ room_id }) => room_id === String(body.room_id));
    if (!entry) return fail(codes.notFound, '你还没有收藏这个房间');
    change(mine, entry, body);
    return {};
  };
}

/** Finds one of the user's own rooms, or refuses. */
function ownRoom({ state, user, query }) {
  const mine = roomsOf(state, user).owned;
  const index = mine.findIndex(({ room_id }) => room_id === query.room_id);
  if (index < 0) throw fail(codes.notFound, '这不是你的房间');
  return { mine, index, entry: mine[index] };
}

export default {
  'GET /room/audioList': ({ state, query }) => ({
    ...pageOf(query.childType === 'hig' ? gameRooms(state) : voiceRooms(state, query.childType), query),
    anonymous: themes,
    ...(query.need_disco_dancing_image === 'true' && { disco_dancing_image: dancers }),
  }),
  'GET /room/ktvList': ({ state, query }) => pageOf(voiceRooms(state, 'ktv'), query),
  'GET /room/fmList': ({ state, query }) => pageOf(fmRooms(state), query),
  'GET /room/higList': ({ state, query: { gameType, isGaming, ...query } }) => {
    const playing = rooms(state).list.filter(
      ({ higStatus }) =>
        higStatus &&
        (!gameType || gameType === 'all' || higStatus.higGame.type === gameType) &&
        (!isGaming || String(higStatus.game_status.is_playing) === isGaming),
    );
    return pageOf(playing, query);
  },

  'GET /room/audioMainPageV2': ({ state, query }) => ({
    anonymous: themes,
    data: {
      audioRooms: busiest(voiceRooms(state), Number(query.audioCount) || 4),
      fmRooms: busiest(fmRooms(state), 4),
      ktvRooms: busiest(voiceRooms(state, 'ktv'), 4),
    },
  }),
  'GET /room/audio_room_at_main_screen': ({ state, query }) => ({
    data: { audioRooms: busiest(voiceRooms(state), Number(query.audioCount) || 6) },
  }),
  'GET /room/entered_historys': ({ state, visitor }) => ({
    entered_rooms: visitor ? roomsOf(state, visitor).entered.map(rooms(state).get) : [],
  }),

  'GET /room/collect/list': ({ state, user, query }) =>
    pageOf(roomsOf(state, user).collected, query, collectedRoom(state)),
  'POST /room/collect/cancel': changeCollected((mine, entry) => {
    mine.collected = mine.collected.filter((other) => other !== entry);
  }),
  'POST /room/collect/set_note': changeCollected((_mine, entry, { note }) => {
    entry.note = String(note ?? '');
  }),

  'GET /room/owned': ({ state, user, query }) =>
    pageOf(roomsOf(state, user).owned, query, (entry) => ({
      _id: `owned${entry.room_id}`,
      ...rooms(state).get(entry.room_id),
      ...entry,
      active_info: entry.owner_type === 'purchased',
    })),
  'GET /room/users': ({ state, query }) => {
    const room = rooms(state).get(query.room_id);
    if (!room) return fail(codes.notFound, '房间不存在');
    return { users: room.users.map(({ id, uid, name, avatar }) => ({ id, uid, name, avatar })) };
  },
  'GET /room/purchase': (request) => {
    const { entry } = ownRoom(request);
    pay(request.user, 'dim', deedPrice);
    Object.assign(entry, { owner_type: 'purchased', purchase_time: Date.now() });
    return envelope({ message: '购买成功，房契已发放', data: {} });
  },
  'GET /room/handover': (request) => {
    const { mine, index, entry } = ownRoom(request);
    const peer = users(request.state).get(request.query.peer);
    if (!peer) return fail(codes.notFound, '用户不存在');
    mine.splice(index, 1);
    roomsOf(request.state, peer).owned.unshift(entry);
    return envelope({ message: `房契已交给${peer.name}`, data: {} });
  },

  'POST /room/create_v2': ({ state, user, body }) => {
    const { type: level, title, child_type = body.active_count ?? '', password, limit_level = 0 } = body;
    if (!level) return fail(codes.badRequest, '请选择房间类型');
    if (level === 'fm' && !passedCaptchas(state).delete(user.id)) return captchaDemand();
    const room = rooms(state).add(user, {
      level,
      child_type,
      title: title || `${user.name}的房间`,
      needPassword: Boolean(password),
      limit_level,
    });
    if (level === 'audio') roomsOf(state, user).owned.unshift({ room_id: room.room_id, owner_type: 'user' });
    return { room_id: room.room_id, level };
  },
  'POST /server/get': ({ state, body }) => {
    const room = rooms(state).get(body.room_id);
    return room ? { room_id: room.room_id, level: room.level } : fail(codes.notFound, '房间不存在');
  },
};
