/*
 * Loads the voice-room banners twice against prepared replies and checks which list the store ends
 * up with. The first load succeeds in each case, so a failing second one has something to leave in
 * place.
 */
import { createTestStore, type HttpReply, installHttp, ok } from '@/testing';
import { getAudioOperaList } from './operaListActions';

const banners = { total: 1, datas: [{ _id: 'a' }] };
const others = { total: 0, datas: [] };

test.each<[string, HttpReply, object]>([
  ['a code in a text', { json: { code: '1000', data: others } }, others],
  ['code 1200', { json: { code: 1200, data: others } }, banners],
  ['no connection', 'offline', banners],
])('after %s the voice rooms have the right banners', async (_case, second, expected) => {
  jest.useFakeTimers();
  const replies = [ok(banners), second];
  const requests = installHttp(() => replies.shift()!);
  const store = createTestStore();
  for (let load = 0; load < 2; load++) {
    store.dispatch(getAudioOperaList());
    // Moving the clock by 0 ms lets the pending promises settle, so the first answer is stored
    // before the second load starts.
    await jest.advanceTimersByTimeAsync(0);
  }
  expect(requests[0]?.url).toMatch(/\/notify\/list\?use_type=audio$/);
  // The whole slice is compared, which also shows that the other two lists stay untouched.
  expect(store.getState().operaReducer.toJS()).toEqual({
    data: null,
    audioOperaData: expected,
    feedAudioOperaData: null,
  });
  jest.useRealTimers();
});
