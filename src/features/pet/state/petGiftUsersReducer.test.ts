/*
 * Checks how friends are read, ordered, searched and picked for a gift, by sending actions through
 * a real test store and reading back its `users` part. The status text is tested on its own first,
 * because the order of the list depends on it.
 */
import { actionType } from '@/constants/actionTypes';
import { createTestStore } from '@/testing';
import { success } from '@/testing/posts';
import { readRoomStatus } from './FriendInfo';
import { searchUser, updateSelectUser } from './petActions';

test('a status text is read part by part', () => {
  const nowhere = { status: '', time: null, id: '', type: '', child_type: '', position: 0, scene: '' };
  // The parts at index 4 and 5 become `child_type` and `position`; the last one, `more`, is
  // dropped. Times and positions stay strings when given, yet fall back to null and 0.
  const cases: [text: unknown, status: object][] = [
    [
      '1:25:r88:audio:scene:3:party:more',
      {
        status: '1',
        time: '25',
        id: 'r88',
        type: 'audio',
        child_type: 'scene',
        position: '3',
        scene: 'party',
      },
    ],
    ['', nowhere],
    [undefined, nowhere],
  ];
  for (const [text, status] of cases) expect(readRoomStatus(text).toObject()).toEqual(status);
});

test('the user finds a friend to give a gift to; those in voice rooms come first', () => {
  const store = createTestStore();
  const shown = () =>
    store
      .getState()
      .users.petSendGiftUsers.map(({ id }) => id)
      .join('');
  const list = [
    { id: 'A', name: '小明', status: '1:2' },
    { id: 'B', name: '阿花', status: '2:2:r:audio:scene' },
    { id: 'C', name: null, remark: '老花', status: '2:2:r:fm' },
    { id: 'D', name: 'Dora', status: '2:2:r:audio:chat' },
  ];
  store.dispatch(success(actionType.PET_SEND_GIFT_USERS, { list }));
  // C and D count as being in voice rooms and keep their order; A and B follow in theirs.
  expect(shown()).toBe('CDAB');
  store.dispatch(updateSelectUser({ id: 'A' }));
  store.dispatch(searchUser({ name: '花' }));
  // C has no name and is found by its remark.
  expect(shown()).toBe('CB');
  store.dispatch(searchUser({ name: '' }));
  expect([shown(), store.getState().users.selectedId]).toEqual(['CDAB', 'A']);
  store.dispatch(success(actionType.PET_SEND_GIFT_USERS, null));
  // An answer without data empties the list but leaves the picked friend alone.
  expect([shown(), store.getState().users.selectedId]).toEqual(['', 'A']);
});
