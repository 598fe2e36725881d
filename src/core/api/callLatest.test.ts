import { actionType } from '@/constants/actionTypes';
import { installHost, ok } from '@/testing';
import { madeUp, signedInStore } from '@/testing/requests';
import { settled } from '@/testing/time';
import { callLatest } from './callLatest';

test.each([
  [false, ['first', 'second']],
  [true, ['first']],
])('a waiting save follows a failed one, but never a sign-out (%s)', async (signsOut, sent) => {
  installHost();
  const store = signedInStore(({ body }) => (body.text === 'first' ? 'offline' : ok()));
  const onSaved = jest.fn();
  for (const text of ['first', 'second'])
    store.dispatch(callLatest('note', madeUp({ api: '/note', body: { text }, success: () => {} }), onSaved));
  if (signsOut) store.dispatch({ type: actionType.USER_LOGOUT });
  await settled();
  expect(store.calls.map(({ body }) => body.text)).toEqual(sent);
  expect(onSaved).toHaveBeenCalledTimes(sent.length - 1);
});
