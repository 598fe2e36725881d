import type { SqliteDatabase } from '@/core/platform/sqlite';
import { createTestStore, installHost, type TestStore } from '@/testing';
import { openSocialData } from '@/testing/socialData';
import { getChatData } from './conversationStore';
import * as family from './familyChatStore';

installHost();
let database: SqliteDatabase;
let store: TestStore;

/** Signs the same user in again, now in this family. */
const signIn = (group: object | null) => {
  store = createTestStore();
  store.dispatch({ type: 'user_info', data: { id: 'me', group } });
  store.dispatch(getChatData('me', database));
  store.dispatch(family.getFamilyChat('me', database, false, group));
};
beforeEach(() => {
  database = openSocialData();
  signIn({ group_id: 'g1', lc_id: 'host-id' });
});

const shown = () => store.getState().familyChatReducer.data;
const places = () => store.getState().chatReducer.data!.list.map(({ time }) => Date.parse(time!));

test('the family chat fills up, is read, moves with the user to another family and ends', () => {
  expect([shown(), places()]).toEqual([null, []]);
  store.dispatch(
    family.updateGroupChatFromSystem({ cov_id: 'host-id', last_msg_text: 'hi', last_msg_at: 1000 }),
  );
  expect(shown()).toEqual({
    id: 'g1',
    message: 'hi',
    time: '1970-01-01T00:00:01.000Z',
    unreadNumber: 0,
    extra: { gift_msg: 0 },
  });
  const receive = (more: object) =>
    store.dispatch(
      family.updateFamilyChat({ GID: 'g1', CHAT_MESSAGE: 'yo', CHAT_TIME: '2000', ...more }, false),
    );
  receive({ UNREAD_COUNT: 3 });
  receive({ READ: true });
  receive({ READ: false });
  expect(shown()).toMatchObject({ message: 'yo', unreadNumber: 4 });

  signIn({ _id: 'g2' });
  expect(shown()).toMatchObject({ id: 'g2', message: 'yo', unreadNumber: 4 });
  expect(places()).toEqual([2000]);
  store.dispatch(family.readFamilyChat('g2'));
  expect(shown()).toMatchObject({ id: 'g2', unreadNumber: 0 });
  store.dispatch(family.getNewFamilyChat('g1'));
  expect(shown()).toBeNull();
  store.dispatch(family.getNewFamilyChat('g2'));
  expect(shown()).not.toBeNull();

  store.dispatch(family.deleteFamilyChat());
  expect(shown()).toBeNull();
  signIn({ group_id: 'g2' });
  expect(shown()).toBeNull();
});

test('after a sign-out only the entry on show changes', () => {
  family.resetFamilyDB();
  const before = store.actions.length;
  store.dispatch(family.updateFamilyChat({ GID: 'g1' }, false));
  store.dispatch(family.readFamilyChat('g1'));
  store.dispatch(family.updateGroupChatFromSystem({ cov_id: 'c' }));
  expect(store.actions).toHaveLength(before);
  store.dispatch(family.getNewFamilyChat('g1'));
  store.dispatch(family.deleteFamilyChat());
  expect(store.actions.slice(before)).toEqual([
    { type: 'get_family_chat_data', data: null },
    { type: 'delete_family_chat_data' },
  ]);
});
