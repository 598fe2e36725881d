/*
 * Fills the database once, then times a search with a broad key and one with a narrow key on the
 * same store, each as the fastest of nine rounds.
 */
import { findFriends } from '@/features/message/state/friendSearch';
import { createAppStore } from '@/shell/store/configureStore';
import { insertAllData } from '@/socialData/localDatabase';
import { openSocialData } from '@/testing/socialData';
import { people } from '../people';
import { type BenchRow, now } from '../row';

const row: BenchRow = {
  name: 'a key in the friend search that all 5,000 friends match, beside one that a few do',
  goal: 'under 16 ms',
  async run() {
    openSocialData();
    insertAllData(people(5000));
    const store = createAppStore();
    const fastest = async (text: string) => {
      let best = Number.POSITIVE_INFINITY;
      for (let round = 0; round < 9; round++) {
        const begun = now();
        await store.dispatch(findFriends(text));
        best = Math.min(best, now() - begun);
      }
      return best;
    };
    // The short key is the one that matches all 5,000 friends; the longer one gives the yardstick.
    // The first set of rounds ends before the second starts.
    return { value: await fastest('玩'), yardstick: await fastest('玩家499'), unit: 'ms' };
  },
};
export default row;
