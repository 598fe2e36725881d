export const median = (values) => values.sort((a, b) => a - b)[values.length >> 1];

/** Milliseconds until the work, or its promise, is done. */
export async function timeOf(work) {
  const begun = performance.now();
  await work();
  return performance.now() - begun;
}
