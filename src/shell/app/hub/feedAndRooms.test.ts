/** What happens to the feed, rooms and pets while somebody uses the app, as the host reports it. */

import { actionType } from '@/constants/actionTypes';
import { updateTourist } from '@/socialData/state/userActions';
import { settled } from '@/testing';
import { answerWith, asked, host, requests, signIn, socketPush, state, store, user } from '@/testing/hub';

test('feed notices count in the list, pop-ups show what they bring', async () => {
  signIn();
  answerWith({
    '/feed/noti/count': [{ type: 1, count: 2 }, { type: 5, count: 9 }, null, { type: 4, count: 1 }],
  });
  socketPush({ type: 'feed_notify_add' });
  await settled();
  expect(state().chatReducer).toMatchObject({ messageNumber: 3 });
  expect(
    state()
      .chatReducer.data!.list.map(({ id }) => id)
      .sort(),
  ).toEqual(['square_message_at_id', 'square_message_like_id']);
  socketPush({ type: 'recommend_pop' });
  expect(state().app.operationsPopInfo).toMatchObject({ pop_list: [], can_show: false });
  socketPush({ type: 'recommend_pop', pop_list: [null, { pop_id: 'a' }] });
  expect(state().app.operationsPopInfo).toMatchObject({ pop_list: [{ pop_id: 'a' }], can_show: true });
  socketPush({ type: 'role_pop', role_lvl: 3 });
  expect(state().app.rolePopInfo).toEqual({ type: 'role_pop', role_lvl: 3, can_show: true });
});

test('leaving a room refreshes the user once and brings a warning, and a tourist neither', async () => {
  signIn();
  answerWith({ '/server/warning': { type: 'toast', text: '稍后维护' } });
  const leave = async () => {
    requests.splice(0);
    host.push('ENTER_ROOM_SUCCESS');
    host.push('LEAVE_AUDIO_ROOM');
    host.emit('EVENT_USER_LEAVE', {});
    await settled();
    return [state().app.enterRoomStatus, asked('/server/warning').length, asked('/user/info').length];
  };
  expect(await leave()).toEqual([0, 1, 1]);
  expect(host.toasts()).toEqual(['稍后维护']);
  store.dispatch(updateTourist(true));
  expect(await leave()).toEqual([0, 0, 0]);
});

test('hiding the home pet keeps the other privacy choices, and asks only once', async () => {
  signIn({ privacy: { state: 3 } });
  answerWith({ '/user/updatePrivacy': {}, '/user/info': { ...user, privacy: { state: 515 } } });
  const hide = async () => {
    host.push('ACTION_UPDATE_PETINFO', { petId: 'p1', type: 'home_unshow' });
    await settled();
  };
  await hide();
  await hide();
  expect(asked('/user/updatePrivacy').map(({ url }) => url)).toEqual([expect.stringContaining('state=515')]);
  expect(host.sent('ACTION_REMOVE_PET')).toEqual([{ containerId: `Home-${user.id}`, petId: 'p1' }]);
});

test('an empty report counts, a missing one does not', () => {
  host.push('UPDATE_ENTER_CHAMPIONSHIP_STATUS', { status: 1 });
  host.push('UPDATE_ENTER_CHAMPIONSHIP_STATUS');
  expect(state().app.enterChampionshipStatus).toBe(1);
  host.push('UPDATE_ENTER_CHAMPIONSHIP_STATUS', {});
  expect(state().app.enterChampionshipStatus).toBe(0);

  host.push('ACTION_UPDATE_BINDEDEMAIL', { cur_email: 'a@b.test' });
  host.push('ACTION_UPDATE_BINDEDEMAIL', {});
  expect(state().app.userBindedEmail).toEqual({});
});

test('a recorded song is found by the id that the host gave it, and shows how its upload goes', () => {
  store.dispatch({ type: actionType.UPDATE_LOACL_MUSIC_LIST, payload: { datas: [{ local_id: 7 }] } });
  const song = () => state().uploadMusic.uploadMusicList.first();
  host.push('ACTION_LOCAL_MUSIC_UPLOAD_PROGRESS', { local_id: 7, progress: 0.5 } as any);
  expect(song()?.uploadProgress).toBe(0.5);
  const statuses = [1, 0, 2].map((status) => {
    host.push('ACTION_LOCAL_MUSIC_UPLOAD_STATUS', { local_id: 7, status } as any);
    return song()?.status;
  });
  expect(statuses).toEqual([0, 3, 1]);
});

test('a gift brings its post the new totals; an outcome without them leaves the post alone', () => {
  signIn();
  const gifts = { count: 4, popular: 120 };
  // Not every host writes the code as a number.
  host.push('ACTION_SQUARE_SEND_GIFT_END', { code: '1000' as any, post_id: 'p1', gifts });
  host.push('ACTION_SQUARE_SEND_GIFT_END', { code: 1000, post_id: 'p1' });
  const updates = store.actions.filter(({ type }) => type === 'UPDATE_SQUARE_MOMENT_POPULAR');
  expect(updates.map(({ payload }) => payload.gifts)).toEqual([gifts]);
});

test('a gift plays once it has been paid, also where the host names no code', () => {
  signIn();
  const played = [undefined, 1000, 1008].map((code) => {
    host.push('ACTION_NATIVE_SEND_GIFT_END', { code, type: `page ${code}`, gift_type: 'rose' });
    return state().giftManifestReducer.giftPlayMap.keySeq().first();
  });
  expect(played).toEqual(['page undefined', 'page 1000', 'page 1000']);
});

test('what the service announced while there was no connection is asked for once it is back', async () => {
  signIn();
  const connect = async () => {
    requests.splice(0);
    host.push('ACTION_GLOBAL_SOCKET_CONNECTION');
    await settled();
    return asked('/friend/requestList').length;
  };
  expect(await connect()).toBe(0);
  host.push('ACTION_GLOBAL_SOCKET_DISCONNECT');
  expect([await connect(), await connect()]).toEqual([1, 0]);
});

test.each([
  ['ACTION_UPDATE_GROUP', {}, '/user/group/info'],
  ['ACTION_UPDATE_PETINFO', { petId: 'p1', from: 'home' }, '/pet/opt/info'],
  ['ACTION_SYNC_MSG_LIST', {}, '/chat_system/chat/unread_list'],
  ['UPDATE_ONE_SQUARE_MOMENT_INFO', { post_id: 'p1' }, '/feed/post/get'],
] as const)(
  '%s in a burst: what changed is read at once and after the last, without a word',
  async (action, params, path) => {
    signIn({ group: { group_id: 'g' } });
    answerWith({ [path]: null });
    for (let count = 0; count < 20; count += 1) host.push(action, params);
    await settled();
    await settled();
    expect([asked(path).length, host.toasts()]).toEqual([2, []]);
  },
);
