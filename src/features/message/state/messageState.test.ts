/*
 * Sends actions through a real store and checks what the friend requests and the configured rows
 * look like afterwards.
 */
import { createTestStore } from '@/testing';
import * as requests from './friendRequestActions';

it('takes in the friend requests of a page, and what the user does with them', () => {
  const store = createTestStore();
  const state = () => store.getState().friendRequest;
  const shown = () =>
    state()
      .requetList.map(({ id, status }) => id + status)
      .join();
  const answer = (ids: string[], page: number) => ({
    code: 1000,
    data: { list: ids.map((id) => ({ id })), page, total_page: 3, update_count: 4 },
  });

  // Page 0 starts the list with a and b, and page 1 adds c, d and e behind them.
  store.dispatch(requests.getFriendRequest({ body: { page: 0 } }, answer(['a', 'b'], 0)));
  store.dispatch(requests.getFriendRequest({ body: { page: 1 } }, answer(['c', 'd', 'e'], 1)));
  store.dispatch(requests.openCheck({ openCheck: true }));
  store.dispatch(requests.acceptFriendRequest({ id: 'a' }));
  store.dispatch(requests.acceptFriendListRequest({ ids: ['b', 'c'] }));
  store.dispatch(requests.refuseFriendRequest({ id: 'b' }));
  store.dispatch(requests.refuseFriendListRequest({ ids: ['d', 'a'] }));
  // First a, b and c are accepted, then b, d and a are refused. A refusal removes a request even
  // after it was accepted, which leaves c as accepted and e without a status.
  expect([shown(), state().openCheck]).toEqual(['caccept,e', true]);

  // A time of 0 does not clear the count of 4, even with `resetCount`; the time 9 below does.
  store.dispatch(requests.updateriendRequestServerTime({ serverTime: 0, resetCount: true }));
  expect(state()).toMatchObject({ serverTime: 0, updateCount: 4 });
  store.dispatch(requests.updateriendRequestServerTime({ serverTime: 9, resetCount: true }));
  store.dispatch(requests.resetFriendRequest());
  expect(state()).toMatchObject({ serverTime: 9, updateCount: 0, page: 0 });
  expect(shown()).toBe('');
});

it('keeps the configured rows of the conversation list until an answer brings others', () => {
  const store = createTestStore();
  const answer = (data?: unknown) => {
    store.dispatch({ type: 'GET_MESSAGE_UI_DATA', response: { code: 1000, data } });
    return store.getState().customMessage.customMessageList.toArray();
  };
  const row = { name: '客服' };
  expect(answer({ details: [row] })).toEqual([row]);
  // An answer without data keeps the row, while data without `details` empties the list.
  expect(answer()).toEqual([row]);
  expect(answer({})).toEqual([]);
});
