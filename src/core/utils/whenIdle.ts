/**
 * Lets animations and touches go first, where the device tells when it is idle. Answers a way to call it off. Unlike a
 * timer, it also runs on Android while a page of the host covers the app.
 */
export function whenIdle(work: () => void): () => void {
  if (typeof requestIdleCallback === 'function') {
    const request = requestIdleCallback(work, { timeout: 1000 });
    return () => cancelIdleCallback(request);
  }
  const timer = setTimeout(work);
  return () => clearTimeout(timer);
}
