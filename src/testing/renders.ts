const runtime: typeof import('react/jsx-runtime') = require('react/jsx-runtime');

/**
 * How many elements are made while `work` runs. Every view makes some when it renders, whatever else it calls.
 * A `Profiler` would also count a list's looks at its window that change nothing.
 */
export async function elementsDrawnBy(work: () => Promise<unknown>): Promise<number> {
  const makers = [jest.spyOn(runtime, 'jsx'), jest.spyOn(runtime, 'jsxs')];
  try {
    await work();
    return makers.flatMap(({ mock }) => mock.calls).length;
  } finally {
    for (const maker of makers) maker.mockRestore();
  }
}
