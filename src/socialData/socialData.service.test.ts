/** The social data of two people on one device, against the stand-in service. */

import { fromJS } from 'immutable';
import { type ApiResponse, callAnyApi } from '@/core/api/callApi';
import type { DataOf, Endpoint } from '@/core/api/endpoints';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { simpleApi } from '@/core/api/simpleApi';
import { legacyStorage } from '@/core/storage';
import { logout } from '@/core/store/logout';
import { openLocalData } from '@/features/login/state/signInSteps';
import { createTestStore, installHost } from '@/testing';
import { useService } from '@/testing/service';
import { removeDatabases } from '@/testing/sqlite';
import { getChatFromServer, loadUnreadConversations } from './chatSync';
import { readMessageData, updateChatData } from './conversationStore';
import { getFriendsFromServer, getOffLineFriends } from './friendSync';
import { getAllFriends, getOffLineUserIds, updateGameStatus } from './localDatabase';
import * as friendActions from './state/friendActions';
import { fetchFriendStatus } from './state/friendStatusActions';
import { getUserInfo, updateGroupInfo, userInfo } from './state/userActions';

const service = useService();

// The steps share one store, one host and one device, and each builds on what the earlier ones
// left, so their order matters. The first part checks a normal session; the second checks that
// answers still on their way at sign-out do not reach the next user.
test('a user syncs friends and chats, gets a message, signs out in the middle of a download; another signs in', async () => {
  // Rows left by an earlier run would change the pages and counts expected below.
  removeDatabases();
  const host = installHost();
  simpleApi.initHeaders({ 'Content-Type': 'application/json' }, service.origin);
  const store = createTestStore({ props: fromJS({ host: service.origin }) as any }, [apiMiddleware]);
  const { dispatch, getState } = store;

  // Only success settles the promise, so a call that never reports it leaves the test waiting
  // until its timeout.
  const ask = <Name extends Endpoint>(api: Name, body: object, method: 'GET' | 'POST' = 'GET') =>
    new Promise<NonNullable<DataOf<Name>>>((resolve) => {
      const success = ({ data }: ApiResponse<NonNullable<DataOf<Name>>>) => resolve(data);
      dispatch(callAnyApi({ api, body, method, success }));
    });
  // The user goes into the store before the local data is opened, and both happen before the
  // caller can start a download.
  const signIn = async (phone: string) => {
    const user = await ask('/account/login_v2', { phone, password: 'hello123' }, 'POST');
    dispatch(userInfo(user));
    dispatch(openLocalData(user));
    return user;
  };
  const friendsArrive = () =>
    new Promise<boolean>((resolve) => getFriendsFromServer(dispatch, (ok) => resolve(ok)));
  const chatsArrive = () => new Promise<boolean>((resolve) => getChatFromServer(dispatch, resolve));
  // For thunks that offer no callback: looks at the condition every 5 ms and has no limit of its
  // own.
  const until = async (condition: () => unknown) => {
    while (!condition()) await new Promise((later) => setTimeout(later, 5));
  };

  const first = await signIn('912000001');
  expect(await friendsArrive()).toBe(true);
  dispatch(friendActions.synchronizationFriendList());
  // Page 1 of 5 is on display, so there is more to load.
  expect(getState().friendReducer).toMatchObject({ isNoMore: false, data: { page: 1, total_page: 5 } });
  expect(getState().friendReducer.data!.list[0]!.game_status).toBeGreaterThan(0);

  // The id is taken before the offline times are fetched, because the next lines look the same
  // friend up again to see the status that was written for them.
  const [offline] = await getOffLineUserIds();
  expect(await new Promise((resolve) => getOffLineFriends(dispatch, (ok) => resolve(ok)))).toBe(true);
  expect((await getAllFriends()).find(({ id }) => id === offline)!.status).toMatch(/^0:\d{13}$/);
  await new Promise<void>((resolve) => updateGameStatus(resolve));
  dispatch(fetchFriendStatus());
  // The page is set once the statuses have arrived, which makes it the signal to wait for.
  await until(() => getState().friendStatusDataReducer.page);
  expect(getState().friendStatusDataReducer.data).toHaveLength(8);

  expect(await chatsArrive()).toBe(true);
  dispatch(loadUnreadConversations());
  await until(() => getState().familyChatReducer.data);
  const chats = () => getState().chatReducer;
  expect(chats().data!.total_page).toBe(4);
  // The summary names the host's conversation; the row is the family's.
  expect(getState().familyChatReducer.data).toMatchObject({ id: first.group!.group_id, unreadNumber: 3 });

  // A message in an unknown conversation raises the unread total by one, and reading that
  // conversation takes the same one off again.
  const before = chats().messageNumber;
  dispatch(updateChatData({ CONVERSATION_ID: 'new', USER_ID: 'u', USER_NAME: '小明', CHAT_MESSAGE: '在吗' }));
  expect([chats().messageNumber, chats().data!.list.length]).toEqual([before + 1, 10]);
  dispatch(readMessageData('new'));
  expect(chats().messageNumber).toBe(before);

  // These downloads are deliberately not awaited here: they have to be under way when the user
  // signs out.
  const lateFriends = friendsArrive();
  const lateChats = chatsArrive();
  dispatch(getUserInfo(first.id));
  dispatch(updateGroupInfo());
  dispatch(fetchFriendStatus());
  logout(first, () => {}, dispatch);
  const second = await signIn('912000002');
  // Each download of the first user must still call back, with false, although somebody else is
  // signed in by now.
  expect([await lateFriends, await lateChats]).toEqual([false, false]);
  // The three requests dispatched before the sign-out report to nobody here, so a late answer gets
  // 100 ms to do its damage before the state is checked.
  await new Promise((later) => setTimeout(later, 100));

  expect(getState().userInfoReducer.data!.id).toBe(second.id);
  expect(host.sent('ACTION_UPDATE_USER_INFO').at(-1).id).toBe(second.id);
  expect(await new Promise((resolve) => legacyStorage.getStorageData('userInfo', resolve))).toBeNull();
  // The second user has downloaded nothing yet, so any friend found here would be the first
  // user's.
  expect(await getAllFriends()).toEqual([]);
  expect(getState().friendStatusDataReducer.allData).toEqual([]);
  expect(chats()).toMatchObject({ messageNumber: 0, data: { list: [] } });
  // The downloads cut short by the sign-out must not keep the second user's own from running to
  // their end.
  expect(await friendsArrive()).toBe(true);
  expect(await chatsArrive()).toBe(true);
});
