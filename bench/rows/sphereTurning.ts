/*
 * Reports the redraws that watchSphere counts while the sphere keeps turning, with the frames of
 * the same three seconds as yardstick.
 */
import type { BenchRow } from '../row';
import { watchSphere } from '../sphere';

const row: BenchRow = {
  name: 'planets redrawn while the sphere of 60 turns for 3 s, beside its frames',
  goal: 'none for a frame: two for each new planet in front',
  async run() {
    const { redraws, frames } = await watchSphere(true);
    return { value: redraws, yardstick: frames, unit: 'times' };
  },
};
export default row;
