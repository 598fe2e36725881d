/*
 * Runs three cache operations in turn over 10,000 pictures while a zero-delay interval ticks. The
 * longest gap between two notes is how long the script thread was held.
 */
import { ImageCacheTool } from '@/features/settings/imageCache/ImageCacheTool';
import { installImageCache } from '@/testing/imageCache';
import { type BenchRow, now } from '../row';

const FILES = 10_000;

const row: BenchRow = {
  name: `longest hold of the script thread while a cache of ${FILES} pictures is measured and cleaned`,
  goal: 'under 50 ms',
  async run() {
    installImageCache(Object.fromEntries(Array.from({ length: FILES }, (_, n) => [n, { size: 40_000 }])));
    let longest = 0;
    let last = now();
    const note = () => {
      longest = Math.max(longest, now() - last);
      last = now();
    };
    const turns = setInterval(note, 0);
    // Counting and measuring are started apart.
    for (const step of ['getFilesCount', 'getCacheSizeFormat', 'clearCache'] as const) {
      await ImageCacheTool[step]();
      // Closes the gap at the end of each step, so a hold counts even if the interval got no turn
      // before the step's promise settled.
      note();
    }
    clearInterval(turns);
    return { value: longest, unit: 'ms' };
  },
};
export default row;
