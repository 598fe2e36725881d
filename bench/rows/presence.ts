/*
 * Loads 5,000 friends, then times a presence change from the database write to the store update,
 * with another friend each turn.
 */
import { createAppStore } from '@/shell/store/configureStore';
import { insertAllData, updateFriendStatus } from '@/socialData/localDatabase';
import { initFriendRealm, updateGameStatus } from '@/socialData/state/friendActions';
import { openSocialData } from '@/testing/socialData';
import { people } from '../people';
import { type BenchRow, timeOf } from '../row';

const row: BenchRow = {
  name: 'presence of one friend among 5,000 changed and shown',
  goal: 'under 1 ms',
  run() {
    const store = createAppStore();
    const database = openSocialData();
    const friends = people(5000);
    insertAllData(friends);
    store.dispatch(initFriendRealm(database));
    let turn = 0;
    const value = timeOf(() => {
      turn += 1;
      // The stride shares no factor with 5,000, so no friend returns before all have had a turn:
      // turn 1 takes index 2919, turn 2 index 838.
      const { id } = friends[(turn * 7919) % friends.length]!;
      // The turn is part of the status, so each write differs from the one before.
      updateFriendStatus([{ id, status: `${turn % 4}:${turn}:` }], undefined, false);
      store.dispatch(updateGameStatus());
    }, 200);
    return { value, unit: 'ms' };
  },
};
export default row;
