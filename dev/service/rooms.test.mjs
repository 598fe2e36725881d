/*
 * Plays a client's requests against the service and checks that a change shows in later answers:
 * rooms, families, gesture passwords and avatars. get gives the data of an answer, ask the whole
 * answer with its code, so refusals are tested through ask. Within a test the order matters, since
 * later steps rest on what earlier ones changed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { accounts, touristToken } from './data/accounts.mjs';
import { useService } from './lib/testClient.mjs';

const { ask, get, load } = useService();

/**
 * pages starts at 1 so that the first request goes out at all; from then on each answer says how
 * far to go.
 */
async function allRooms(path, fields, token) {
  const found = [];
  for (let page = 1, pages = 1; page <= pages; page++) {
    const data = await get(path, { ...fields, page }, token);
    pages = data.pages;
    found.push(...data.rooms);
  }
  return found;
}

test('every list of rooms has rooms of its kind, and pages on to its end', async () => {
  const kinds = [
    'chat',
    'love',
    'scene',
    'sweety',
    'merry',
    'seek',
    'disco_dancing',
    'video',
    'interactive_v1',
  ];
  // Each entry is a path, its fields and a test that each room has to pass; some tests return an
  // object or a time, and being truthy is enough for every.
  const lists = [
    ...kinds.map((childType) => ['/room/audioList', { childType }, (room) => room.child_type === childType]),
    ['/room/ktvList', {}, (room) => room.ktv_curr_song.info],
    ['/room/fmList', {}, (room) => room.level === 'fm'],
    ['/room/higList', { gameType: 'DRAW', isGaming: true }, (room) => room.higStatus.game_status.is_playing],
    ['/room/high/recommendList', { limit: 20 }, (room) => room.user_count <= room.player_count],
    ['/room/observerList', { limit: 6, level: 'total' }, (room) => room.users.length <= 4],
    [
      '/room/ludoList',
      { childType: 4, statusType: 'start' },
      (room) => room.child_type === 4 && room.start_time,
    ],
  ];
  for (const [path, fields, fits] of lists) {
    // The list's own fields come after the limit of 10 and override it, as 20 and 6 do.
    const found = await allRooms(path, { limit: 10, ...fields }, touristToken);
    const ids = new Set(found.map(({ room_id }) => room_id));
    // every is true for an empty list, so the length is checked too. Fewer ids than rooms would
    // mean that a room was listed twice.
    assert.ok(found.length > 5, `${path} ${JSON.stringify(fields)}`);
    assert.equal(ids.size, found.length, path);
    assert.ok(found.every(fits), path);
  }
});

test('notes, deeds and new rooms are there on the next request', async () => {
  const collected = () => get('/room/collect/list', { page: 1, limit: 10 });
  const [first, second] = (await collected()).rooms;
  await ask('POST', '/room/collect/set_note', { note: '老地方见', room_id: first.room_id });
  await ask('POST', '/room/collect/cancel', { room_id: second.room_id });
  const { rooms } = await collected();
  assert.equal(rooms[0].note, '老地方见');
  assert.ok(!rooms.some(({ room_id }) => room_id === second.room_id));

  const owned = async (token) => (await get('/room/owned', { page: 1, limit: 10 }, token)).rooms;
  const { room_id } = (await owned()).find(({ owner_type }) => owner_type === 'user');
  assert.equal((await ask('GET', '/room/purchase', { room_id })).code, 1008, 'not enough diamonds');
  const deed = (await owned()).find(({ owner_type }) => owner_type === 'purchased');
  const peer = await get('/user/info', {}, accounts.new.token);
  await ask('GET', '/room/handover', { room_id: deed.room_id, peer: peer.id });
  // The list has to equal this one deed: the new account owns it and nothing else, and the giver's
  // list below no longer has it.
  assert.deepEqual(
    (await owned(accounts.new.token)).map((room) => room.room_id),
    [deed.room_id],
  );
  assert.ok(!(await owned()).some((room) => room.room_id === deed.room_id));

  const body = { type: 'audio', title: '小鹿的客厅', password: '', lc: 'tw', child_type: 'chat' };
  const made = (await ask('POST', '/room/create_v2', body)).data;
  // The new room has to lead the list, not merely be in it.
  assert.equal((await get('/room/audioList', { page: 1, childType: 'chat' })).rooms[0].title, '小鹿的客厅');
  assert.equal((await ask('POST', '/server/get', { room_id: made.room_id })).data.level, 'audio');
});

test('somebody without a family founds one, once', async () => {
  const { token } = accounts.single;
  const body = { name: '晚睡研究所', short_name: '晚睡', desc: '十二点见' };
  assert.equal((await ask('POST', '/group/create_v2', body, token)).code, 1000);
  // The same request again has to be refused, as the founder now belongs to a family.
  assert.notEqual((await ask('POST', '/group/create_v2', body, token)).code, 1000);
  const directory = await get('/group/list/broadcast', { limit: 10, skip: '' });
  assert.deepEqual([directory.groups[0].name, directory.total], ['晚睡研究所', 61]);
  assert.equal((await get('/user/info', {}, token)).group.name, '晚睡研究所');
  const sections = await get('/star/group/datas', { limit: 10, skip: '' });
  // A Set keeps first appearances in order, so this also checks that a group comes before the
  // first user.
  assert.deepEqual([...new Set(sections.map(({ type }) => type))], ['star_groups', 'star_users']);
});

test('a gesture password is set, asked for on another device, mistaken and given up', async () => {
  const post = (path, body) => ask('POST', `/gesture/${path}`, body);
  const login = (extra) =>
    ask('POST', '/account/login_v2', { phone: accounts.ordinary.phone, password: 'hello123', ...extra });
  await post('setPassword', { password: '0125', did: 'mine', did_name: 'Pixel 8' });
  assert.equal((await get('/user/info')).isGesture, true);
  assert.equal((await post('white_list/get')).data.did_list[0].did_name, 'Pixel 8');
  // One password, two devices: the unknown one is stopped with 1002, the one that set the gesture
  // gets in.
  assert.deepEqual([(await login({ did: 'other' })).code, (await login({ did: 'mine' })).code], [1002, 1000]);

  assert.equal((await post('checkPassword', { password: '01', type: 'update' })).data.times, 1);
  assert.deepEqual((await post('checkInfo/get')).data, { times: 1, total: 5 });
  assert.notEqual((await post('close', { type: 'gesture', password: '01' })).code, 1000);
  await post('close', { type: 'login', password: 'hello123' });
  // The device that was stopped before now gets in without a gesture, which shows that closing
  // took effect.
  assert.equal((await login({ did: 'other' })).code, 1000);
});

test('a former avatar is worn again', async () => {
  const avatars = async () => (await get('/user/avatar/history')).avatars;
  const before = await avatars();
  const { url, image_id } = before[3];
  await ask('POST', '/account/changeProfile', { avatar: url, objectId: image_id });
  const now = await avatars();
  // The worn avatar moves to the front; the same length shows that it was not added a second time.
  assert.deepEqual([now[0], now.length], [before[3], before.length]);
  assert.equal((await get('/user/info')).image, url);
});

test('the pictures that the lobby has built in are drawn', async () => {
  // Slashes may arrive encoded and a query may follow; the answer is SVG although the names end in
  // png.
  for (const path of [
    '/wolf/create/zhuye_banzi_xsc1_f.png',
    '/wolf/create/bear_play_j.png',
    '/wolf%2Fhelp%2Frole%2Fswordman_icon.png',
    '/zuvovere/role/wolfseer_icon.png',
    '/anonymous/school/list_cover.png?imageslim',
  ]) {
    assert.equal((await load(path)).headers.get('content-type'), 'image/svg+xml', path);
  }
});
