/*
 * Proves that `endTimers` stops timeouts and intervals alike, yet spares those started after it.
 */
import { endTimers } from './timers';

test('what the tests of a file leave running ends with them', async () => {
  const late = jest.fn();
  setTimeout(late, 10);
  setInterval(late, 10);
  endTimers();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(late).not.toHaveBeenCalled();
});
