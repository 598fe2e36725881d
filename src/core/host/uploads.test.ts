/*
 * Checks the time limit that `uploadVideo` derives from the size of a video and hands to the host.
 */
import { installHost } from '@/testing';
import { uploadVideo } from './uploads';

beforeEach(() => void jest.useFakeTimers());

test('a video has as long to arrive as a slow network needs for it', () => {
  const limits: number[] = [];
  installHost({ uploadVideoToQiNiu: (_video: string, limit: number) => void limits.push(limit) });
  for (const size of [2e6, 200e6, 0]) uploadVideo('/a.mp4', size);
  // 200e6 bytes at 100 per millisecond take 2,000,000 ms; with the basic minute that is 2,060,000
  // ms, or 34 minutes rounded. Size 0 counts as unknown.
  expect(limits.map((limit) => Math.round(limit / 60_000))).toEqual([1, 34, 10]);
});
