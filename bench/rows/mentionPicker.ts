/*
 * Measures the time from asking for the friends to mention until the store first changes, with
 * 5,000 friends and with 50 as the yardstick.
 */
import { loadFriendsToMention } from '@/features/square/pages/mentions/loadFriendsToMention';
import { createAppStore } from '@/shell/store/configureStore';
import { insertAllData } from '@/socialData/localDatabase';
import { openSocialData } from '@/testing/socialData';
import { people } from '../people';
import { type BenchRow, now } from '../row';

async function timeToFirstRows(friends: number): Promise<number> {
  openSocialData();
  insertAllData(people(friends));
  let best = Number.POSITIVE_INFINITY;
  for (let round = 0; round < 15; round++) {
    // A new store each round, so that no round finds friends loaded by an earlier one. The
    // database is filled once for all fifteen.
    const store = createAppStore();
    const begun = now();
    const stop = store.subscribe(() => {
      best = Math.min(best, now() - begun);
      // Unsubscribing at the first change keeps later ones out of the time. The dispatch is still
      // awaited, so one round's load ends before the next begins.
      stop();
    });
    await store.dispatch(loadFriendsToMention(() => {}));
  }
  return best;
}

const row: BenchRow = {
  name: "the mention picker's first rows in the store with 5,000 friends, against 50",
  goal: 'at most 1.3 times',
  async run() {
    const value = await timeToFirstRows(5000);
    return { value, unit: 'ms', yardstick: await timeToFirstRows(50) };
  },
};
export default row;
