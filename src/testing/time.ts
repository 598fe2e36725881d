/**
 * Under real timers: waits until stored values are read and stand-in answers have come. It counts turns, since a busy
 * machine does less in the same time.
 */
export async function settled(): Promise<void> {
  for (let turn = 0; turn < 20; turn++) await new Promise((resolve) => setTimeout(resolve, 1));
}

/** As under a page of the host on Android: no timer runs, while events, promises and idle work go on. */
export async function withoutTimers<Result>(work: () => Promise<Result>): Promise<Result> {
  const timers = jest.spyOn(globalThis, 'setTimeout').mockReturnValue(0 as any);
  Object.assign(globalThis, { requestIdleCallback: setImmediate });
  try {
    return await work();
  } finally {
    timers.mockRestore();
    Reflect.deleteProperty(globalThis, 'requestIdleCallback');
  }
}
