/*
 * Times getGameStatus over the statuses of 5,000 friends, with the list built before the timing
 * starts.
 */
import { getGameStatus } from '@/core/utils/gameStatus';
import { people } from '../people';
import { type BenchRow, timeOf } from '../row';

const row: BenchRow = {
  name: 'the status texts of 5,000 friends read',
  goal: 'under 10 ms',
  run() {
    const friends = people(5000);
    return { value: timeOf(() => friends.map(({ status }) => getGameStatus(status)), 20), unit: 'ms' };
  },
};
export default row;
