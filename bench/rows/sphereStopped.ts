/*
 * Adds up the redraws, frames and pending timers that watchSphere counts once the sphere has been
 * told to stop.
 */
import type { BenchRow } from '../row';
import { watchSphere } from '../sphere';

const row: BenchRow = {
  name: 'frames, redraws and timers of the sphere in the 3 s after it has stopped',
  goal: 'none',
  async run() {
    const { redraws, frames, timers } = await watchSphere(false);
    return { value: redraws + frames + timers, unit: '' };
  },
};
export default row;
