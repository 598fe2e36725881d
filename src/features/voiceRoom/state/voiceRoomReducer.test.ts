/*
 * Checks how the voice room reducer files pages, themes, dancers and pushes, by sending plain
 * actions to a test store. Each case opens a fresh store, and its helpers read the slice anew at
 * each call, so they see the state after the latest dispatch.
 */
import { getNamed } from '@/core/store/namedFields';
import { createTestStore } from '@/testing';
import { roomListOf } from './voiceRoomReducer';

/**
 * The field "secret" is one that the room record does not know; a later check expects it to be
 * dropped.
 */
const room = (room_id: string, fields: object = {}) => ({ room_id, level: 'audio', secret: 1, ...fields });
const page = (number: number, rooms: object[], rest: object = {}) => ({
  data: { page: number, pages: 3, rooms, ...rest },
});
const chat = { type: 'GET_MORE_ROOM_LIST_DATA', key: 'chat' };

function openStore() {
  const store = createTestStore();
  const slice = () => store.getState().voiceRoomReducer;
  const ids = (name: string) =>
    roomListOf(slice(), name)
      ?.map((entry) => entry.room_id)
      .toArray();
  return { store, slice, ids };
}

// Only the last row's actions find their list through key; the other types have fixed field names
// and ignore it.
it.each([
  ['recreation_ktv_data', 'recreation_ktv_more_data', 'dataKtvList', 'dataKtvPage', 'isNoMoreKtv'],
  ['recreation_fm_data', 'recreation_fm_more_data', 'dataFmList', 'dataFmPage', 'isNoMoreFm'],
  ['recreation_scene_data', 'recreation_scene_more_data', 'dataSceneList', 'dataScenePage', 'isNoMoreScene'],
  [
    'recreation_collect_data',
    'recreation_collect_more_data',
    'dataCollectList',
    'dataCollectPage',
    'isNoMoreCollect',
  ],
  ['REFRESH_ROOM_LIST_DATA', 'GET_MORE_ROOM_LIST_DATA', 'chat', 'chatPage', 'isNoMorechat'],
])(
  '%s: a room stands once in its list, and pages follow each other',
  (first, next, list, number, isNoMore) => {
    const { store, slice, ids } = openStore();
    const paging = () => [number, isNoMore].map((name) => getNamed<unknown>(slice(), name, undefined));
    const key = 'chat';
    // A later page may come before any first one: the list is made from it, and page 2 of 3 leaves
    // the end flag false.
    store.dispatch({ type: next, key, ...page(2, [room('3')]) });
    expect([ids(list), paging()]).toEqual([['3'], [2, false]]);

    // Page 1 replaces the list, so room 3 goes, and the first of the two rows with id 1 wins. Page
    // 3 then adds room 4 but not room 2 again, and 3 of 3 ends the list.
    store.dispatch({ type: first, key, ...page(1, [room('1', { title: '先' }), room('1'), room('2')]) });
    store.dispatch({ type: next, key, ...page(3, [room('2'), room('4')]) });
    expect([ids(list), paging()]).toEqual([
      ['1', '2', '4'],
      [3, true],
    ]);
    expect(roomListOf(slice(), list)?.first()?.toObject()).toMatchObject({
      title: '先',
      cover: {},
      pet: null,
    });
    expect(roomListOf(slice(), list)?.first()?.has('secret')).toBe(false);

    store.dispatch({ type: 'USER_LOGOUT' });
    expect(ids(list)).toHaveLength(list === 'dataCollectList' ? 0 : 3);
    // Missing data counts as an empty first page that does not end the list.
    store.dispatch({ type: first, key });
    expect([ids(list), paging()]).toEqual([[], [1, false]]);
  },
);

it('takes the themes from the first page of a kind of room, and the dancers from any', () => {
  const { store, slice } = openStore();
  const themes = () => [...slice().get('themeChildTypes').keys()];
  const anonymous = { moon: { name: '月球', cover: 'http://i.example/moon.png' } };
  expect(themes()).toEqual(['school', 'yedian', 'wedding', 'fight_world', 'office', 'palace']);

  // Neither action changes the themes: the FM handler ignores them, and the keyed one takes them
  // from page 1 only.
  store.dispatch({ type: 'recreation_fm_data', ...page(1, [], { anonymous }) });
  store.dispatch({ ...chat, ...page(2, [], { anonymous, disco_dancing_image: ['box_1'] }) });
  expect([themes().length, slice().get('discoDancingBoxList').toArray()]).toEqual([6, ['box_1']]);

  // An empty array of dancers still replaces the old one; a missing field would keep it.
  store.dispatch({ ...chat, ...page(1, [], { anonymous, disco_dancing_image: [] }) });
  expect([themes(), slice().get('discoDancingBoxList').size]).toEqual([['moon'], 0]);
});

it('changes the one room that a push names', () => {
  const { store, slice } = openStore();
  store.dispatch({ ...chat, ...page(1, [room('1'), room('2')]) });
  const songs = { ktv_curr_song: { info: '晴天' }, ktv_next_song: { info: '稻香' } };
  store.dispatch({ type: 'recreation_ktv_data', ...page(1, [room('1'), room('2', songs)]) });

  const before = slice();
  store.dispatch({ type: 'UPDATE_ROOM_MINIGAME', key: 'chat', roomId: '9', data: { status: 1 } });
  store.dispatch({ type: 'UPDATE_ROOM_MINIGAME', key: 'love', roomId: '1', data: { status: 1 } });
  store.dispatch({ type: 'recreation_update_ktv', data: { roomId: '9', payload: {} } });
  // Room 9 is in neither list and "love" has no list yet, so the very same state object must come
  // back.
  expect(slice()).toBe(before);

  store.dispatch({ type: 'UPDATE_ROOM_MINIGAME', key: 'chat', roomId: '2', data: { status: 1 } });
  expect(roomListOf(slice(), 'chat')?.get(1)?.higStatus).toEqual({ status: 1 });
  expect(roomListOf(slice(), 'chat')!.get(0)).toBe(roomListOf(before, 'chat')!.get(0));
  // The KTV list holds a room 2 as well, but the push named "chat", so this list keeps its
  // identity.
  expect(slice().get('dataKtvList')).toBe(before.get('dataKtvList'));

  store.dispatch({ type: 'RECREATION_UPDATE_KTV_MINIGAME', roomId: '1' });
  expect(slice().get('dataKtvList').first()?.higStatus).toEqual({});
  const push = { roomId: '2', payload: { ktv_next_song: { info: '七里香' } } };
  store.dispatch({ type: 'recreation_update_ktv', data: push });
  // The push brings only the next song, so the current one falls back to what the room already
  // had.
  expect(slice().get('dataKtvList').get(1)).toMatchObject({
    ktv_curr_song: { info: '晴天' },
    ktv_next_song: { info: '七里香' },
  });
});
