/*
 * Checks the voice room thunks and the reducers behind them through a test store. Where a thunk
 * calls the server, HTTP is stubbed and settled() lets the answer arrive before the state or the
 * log of actions is compared. The cases for entered rooms and own rooms dispatch finished success
 * actions instead.
 */
import { userInfo } from '@/socialData/state/userActions';
import { createTestStore, type HttpReply, installHttp, ming, settled } from '@/testing';
import { success } from '@/testing/posts';
import { clearRoomUsersList, fetchRoomUsersList } from './roomUsersActions';
import { getAudioMainData, updateAudioMainTabs, updateRoomHistory } from './voiceRoomActions';

it('loads the recommend page, and keeps it when it cannot be loaded again', async () => {
  let reply: HttpReply = 'offline';
  const calls = installHttp(() => reply);
  const store = createTestStore();
  const load = async (next: HttpReply) => {
    // The HTTP stub reads this variable when a call comes in, so it must be set before the
    // dispatch.
    reply = next;
    store.dispatch(getAudioMainData());
    await settled();
    return store.getState().voiceMainReducer.audioMainData.toObject();
  };
  const rooms = { audioRooms: [{ room_id: '1' }] };
  const anonymous = { moon: {} };
  // The sections lie in data.data and the themes beside them in data.anonymous; only the sections
  // reach this slice.
  expect(await load({ json: { code: 1000, data: { anonymous, data: rooms } } })).toEqual(rooms);
  expect(calls[0]?.url).toMatch(/\/room\/audioMainPageV2\?audioCount=4$/);
  expect(await load({ json: { code: 1200, message: '维护中' } })).toEqual(rooms);
  expect(await load('offline')).toEqual(rooms);
  // The themes go out before the page and carry no code. A refused load passes on the server's
  // 1200, an offline one reports 0.
  expect(store.actions.map(({ type, code }) => [type, code])).toEqual([
    ['theme_child_types', undefined],
    ['audio_main_data', 1000],
    ['audio_main_data_err', 1200],
    ['audio_main_data_err', 0],
  ]);
  store.dispatch({ type: 'USER_LOGOUT' });
  expect(store.getState().voiceMainReducer.audioMainData.size).toBe(0);
  // A success without data is no error: it is stored as an empty page.
  expect(await load({ json: { code: 1000 } })).toEqual({});
});

it('keeps no rooms that arrive after a sign-out', async () => {
  installHttp(() => ({ json: { code: 1000, data: { data: { audioRooms: [{ room_id: '1' }] } } } }));
  const store = createTestStore();
  store.dispatch(userInfo({ ...ming, token: { access_token: ming.token } }));
  const done = jest.fn();
  store.dispatch(getAudioMainData(done));
  // Signing out before settled() makes the answer arrive for a user who is gone, so the thunk
  // stores nothing and calls done once with false.
  store.dispatch({ type: 'USER_LOGOUT' });
  await settled();
  expect(store.getState().voiceMainReducer.audioMainData.size).toBe(0);
  expect(done.mock.calls).toEqual([[false]]);
});

it('keeps the rooms entered lately, whoever asked for them', () => {
  const store = createTestStore();
  const history = () => store.getState().audioMainData.enteredHistorys;
  const rooms = { entered_rooms: [{ room_id: '1' }] };
  expect(history()).toBeNull();
  store.dispatch(updateRoomHistory(rooms));
  expect(history()).toEqual(rooms);
  // A success without a payload stores {}, which stays distinct from the null of a list that was
  // never loaded.
  store.dispatch(success('ROOM_ENTERED_HISTORYS'));
  expect(history()).toEqual({});
  store.dispatch(success('ROOM_ENTERED_HISTORYS', rooms));
  expect(history()).toEqual(rooms);
  store.dispatch(updateRoomHistory());
  expect(history()).toEqual({});

  store.dispatch(success('AUDIO_ROOM_AT_MAIN_SCREEN', { data: { audioRooms: [] } }));
  expect(store.getState().audioMainData.audioRoomRecommendMain?.data?.audioRooms).toEqual([]);
  store.dispatch(updateAudioMainTabs('fm'));
  expect(store.getState().voiceRoomReducer.get('currentAudioMainTab')).toBe('fm');
});

it('pages through the own rooms', () => {
  const store = createTestStore();
  const owned = () => {
    const { roomList, page, noMoreData } = store.getState().roomOwnedReducer;
    return [roomList.size, page, noMoreData];
  };
  // The page asked for travels in the request body, so it is there even when a step has no answer.
  const ask = (page: number, data?: object) =>
    store.dispatch({ ...success('UPDATE_OWNER_DATA', data), payload: { body: { page, limit: 10 } } });
  // The ids start at 0 again for each page, so the size of 20 after two pages shows that this list
  // keeps repeated ids.
  const rooms = (count: number) => Array.from({ length: count }, (_, i) => ({ _id: `${i}` }));

  // Each row holds the page asked for, the answer, and the expected size, page and noMoreData. A
  // missing answer changes nothing. An empty object for page 1 empties the list but keeps page 3
  // and its end flag, and an empty page 2 of 3 ends the list early.
  const steps: [page: number, data: object | undefined, state: unknown[]][] = [
    [1, { rooms: rooms(10), page: 1, pages: 3 }, [10, 1, false]],
    [2, { rooms: rooms(10), page: 2, pages: 3 }, [20, 2, false]],
    [3, undefined, [20, 2, false]],
    [3, { rooms: rooms(4), page: 3, pages: 3 }, [24, 3, true]],
    [1, {}, [0, 3, true]],
    [1, { rooms: rooms(1), page: 1, pages: 2 }, [1, 1, false]],
    [2, { rooms: [], page: 2, pages: 3 }, [1, 2, true]],
  ];
  for (const [page, data, state] of steps) {
    ask(page, data);
    expect(owned()).toEqual(state);
  }
  store.dispatch({ type: 'USER_LOGOUT' });
  expect(owned()).toEqual([0, 1, false]);
});

it('offers a deed only to the people of the room that was asked for last', async () => {
  const answers: Record<string, (reply: HttpReply) => void> = {};
  // Each request stays open under the room id that follows the "=" in its address, so the test
  // chooses the order of the answers.
  installHttp(({ url }) => new Promise((reply) => (answers[url.split('=')[1]!] = reply)));
  const store = createTestStore();
  const people = () => store.getState().roomUsersReducer.data.map(({ id }) => id);
  const answer = async (roomId: string, reply: HttpReply) => {
    answers[roomId]!(reply);
    await settled();
  };
  const users = (id: string) => ({ json: { code: 1000, data: { users: [{ id }] } } });

  store.dispatch(fetchRoomUsersList('1'));
  store.dispatch(fetchRoomUsersList('2'));
  await answer('2', users('b'));
  // Room 1 was asked for first but answers last, so its people must not replace those of room 2.
  await answer('1', users('a'));
  expect(people()).toEqual(['b']);
  expect(store.actions.map(({ type }) => type)).toEqual(['room_users_data', 'room_users_data_error']);

  store.dispatch(fetchRoomUsersList('3'));
  await answer('3', 'offline');
  expect(people()).toEqual(['b']);
  store.dispatch(fetchRoomUsersList('4'));
  store.dispatch(clearRoomUsersList());
  await answer('4', users('d'));
  expect(people()).toEqual([]);
  store.dispatch(fetchRoomUsersList('5'));
  await answer('5', { json: { code: 1000 } });
  expect(people()).toEqual([]);
});
