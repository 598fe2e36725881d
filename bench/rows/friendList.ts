/*
 * Times five runs of writing 5,000 friends to the local database and filling the store from it,
 * and reports the fastest.
 */
import { createAppStore } from '@/shell/store/configureStore';
import { insertAllData } from '@/socialData/localDatabase';
import { initFriendRealm } from '@/socialData/state/friendActions';
import { openSocialData } from '@/testing/socialData';
import { people } from '../people';
import { type BenchRow, now } from '../row';

const row: BenchRow = {
  name: '5,000 friends written and their first page in the store',
  goal: 'under 150 ms',
  run() {
    const friends = people(5000);
    const times = Array.from({ length: 5 }, () => {
      // Each run opens its database and store before the clock starts, so their set-up stays out
      // of the figure.
      const database = openSocialData();
      const store = createAppStore();
      const begun = now();
      insertAllData(friends);
      store.dispatch(initFriendRealm(database));
      return now() - begun;
    });
    return { value: Math.min(...times), unit: 'ms' };
  },
};
export default row;
