/** What the app has caught and reported. Runs before every test file: a fault fails the test that doesn't take it. */
const mockFaults: unknown[] = [];

jest.mock('@/core/platform/faults', () => ({ reportFault: (error: unknown) => void mockFaults.push(error) }));

/** The messages of the faults so far, for a test that causes them on purpose. */
export const takeFaults = (): string[] => mockFaults.splice(0).map(String);

afterEach(() => {
  const [fault] = mockFaults.splice(0);
  if (fault) throw fault;
});
