import { PerfReporter } from '@/core/perf/perfReporter/PerfReporter';
import { setPlatform } from './platform';

/** Everything is reported, to the server only. */
export const all = { enabled: true, sample_rate: 1, healthy_sample_rate: 1, direct_submit_enabled: true };

/** A new one for each test, on an Android phone whose clock stands still. */
export let reporter: PerfReporter;

/** What the reporter reads its time from; a test may put its own in place. */
export const clock = { elapsed: () => 0 };

beforeEach(() => {
  jest.useFakeTimers();
  setPlatform('android');
  reporter = new PerfReporter();
  const start = Date.now();
  clock.elapsed = () => Date.now() - start + 1;
  reporter.setElapsedRealtimeProviderForTesting(() => clock.elapsed());
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});
