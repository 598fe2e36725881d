/*
 * Runs two overlapping loads of the pack against a pretend server and expects the balance from the
 * later one to stand.
 */
import { installHost, ok } from '@/testing';
import { signedInStore } from '@/testing/requests';
import { loadPetPack } from './petRequests';

test('after two payments the pack is as the second left it, also when the first look at it takes longer', async () => {
  jest.useFakeTimers();
  installHost();
  let food = 5;
  const { dispatch, getState } = signedInStore(async () => {
    // Read before the wait, so the first answer holds 5 and takes 500 ms, the second holds 1 and
    // takes 100 ms.
    const held = food;
    await new Promise((resolve) => setTimeout(resolve, held * 100));
    return ok([{ skin_type: 'gold', count: held }]);
  });
  dispatch(loadPetPack());
  await jest.advanceTimersByTimeAsync(100);
  food = 1;
  dispatch(loadPetPack());
  await jest.advanceTimersByTimeAsync(1000);
  expect(getState().pet.get('petMoney').gold).toBe(1);
});
