/*
 * Dispatches payments against a faked host and server and counts the requests to '/user/info' that
 * follow. One table feeds both tests: each payment alone must lead to exactly one request, and all
 * of them together to fewer requests than payments. Both sign in first and leave the dispatching
 * and the waiting to payAll.
 */
import type { AppThunk } from '@/core/store/types';
import { BirthdayProduct } from '@/features/events/state/birthdayRecords';
import { buyProducts } from '@/features/events/state/birthdayRequests';
import { getPlanetBox } from '@/features/events/state/universeRequests';
import { startChampionship } from '@/features/funGames/state/championshipActions';
import { PetInfo } from '@/features/pet/state/PetInfo';
import { feedPet } from '@/features/pet/state/petOperations';
import { purchaseDeed } from '@/features/voiceRoom/state/deedRequests';
import { answerWith, asked, host, signIn, store } from '@/testing/hub';

jest.useFakeTimers();

const nothing = () => {};
const pet = PetInfo({ _id: 'p1' });
/**
 * Wraps a message from the host in a thunk, so that payments which the host reports fit the same
 * table as those dispatched here.
 */
const hostTells =
  (...message: Parameters<typeof host.push>): AppThunk =>
  () =>
    host.push(...message);

const payments: [name: string, payment: AppThunk<unknown>][] = [
  ['food for a pet', feedPet(pet, { count: '1', wealth_type: 'gold' }, nothing)],
  ['birthday goods', buyProducts('d1', BirthdayProduct({ good_type: 'car' }), nothing)],
  ["a room's deed", purchaseDeed('r1', nothing)],
  ["a planet's treasure", getPlanetBox('g1')],
  ['a ticket', startChampionship()],
  ['a gift for a post', hostTells('ACTION_SQUARE_SEND_GIFT_END', { code: 1000, post_id: 'm1' })],
  ['a gift for somebody', hostTells('ACTION_NATIVE_SEND_GIFT_END', { type: 'Home-1', gift_type: 'rose' })],
  [
    'a greeting card',
    hostTells('ACTION_SET_BLESS_CONFIG_SUCCESS', { event_id: 'e1', theme_type: 'rose', send_time_str: '' }),
  ],
];

/**
 * Dispatches without waiting in between, so the payments fall together; then the fake clock moves
 * on one second for delayed requests.
 */
async function payAll(chosen: readonly (typeof payments)[number][]) {
  for (const [, payment] of chosen) store.dispatch(payment);
  await jest.advanceTimersByTimeAsync(1000);
}

test.each(payments)('the money is asked for again after %s', async (...payment) => {
  signIn();
  answerWith({ '/': {} });
  await payAll([payment]);
  expect(asked('/user/info')).toHaveLength(1);
});

test('payments in a row share their requests, also refused ones, and none is asked after a sign-out', async () => {
  signIn();
  await payAll(payments);
  // With the 8 payments of the table, 7 requests at most.
  const before = asked('/user/info').length;
  expect(before).toBeLessThan(payments.length);
  store.dispatch(feedPet(pet, { save: true }, nothing));
  store.dispatch({ type: 'USER_LOGOUT' });
  // No payment is added here: this only lets the second pass in which the last payment's request
  // would go out.
  await payAll([]);
  expect(asked('/user/info')).toHaveLength(before);
});
