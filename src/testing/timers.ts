/**
 * A device ends an app's timers with the app. Node.js would wait for them when the tests are through: ten minutes for
 * telemetry's, and as long as a request may take for one that a test leaves unanswered. Runs before every test file.
 */
const started: NodeJS.Timeout[] = [];
const { setTimeout, setInterval, clearTimeout } = globalThis;

const listed = (start: typeof setTimeout | typeof setInterval) =>
  ((...args: Parameters<typeof setTimeout>) => {
    const timer = start(...args);
    started.push(timer);
    return timer;
  }) as typeof setTimeout & typeof setInterval;

globalThis.setTimeout = listed(setTimeout);
globalThis.setInterval = listed(setInterval);

export function endTimers(): void {
  for (const timer of started.splice(0)) clearTimeout(timer);
}

afterAll(endTimers);
