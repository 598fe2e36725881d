import { renderHook } from '@testing-library/react-native';
import { useDebounce } from './useDebounce';
import { useThrottle } from './useThrottle';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const rules = { throttle: useThrottle, debounce: useDebounce };

function callsOf(rule: keyof typeof rules, interval: number, times: number[]) {
  const start = Date.now();
  const runs: [argument: number, at: number][] = [];
  const { result } = renderHook(() =>
    rules[rule]((argument: number) => runs.push([argument, Date.now() - start]), interval),
  );
  for (const time of times) {
    jest.advanceTimersByTime(time - (Date.now() - start));
    result.current(time);
  }
  jest.advanceTimersByTime(interval);
  return runs;
}

test.each([
  [
    'throttle' as const,
    1000,
    [0, 300, 999, 1001],
    [
      [0, 0],
      [1001, 1001],
    ],
  ],
  ['debounce' as const, 500, [0, 200, 400], [[400, 900]]],
])('%s of %i ms', (rule, interval, times, runs) => {
  expect(callsOf(rule, interval, times)).toEqual(runs);
});

test.each(Object.entries(rules))('%s is one function for life and runs the latest one', (_name, useRule) => {
  const [first, second] = [jest.fn(), jest.fn()];
  const { result, rerender } = renderHook(({ fn }: { fn: jest.Mock }) => useRule(fn, 100), {
    initialProps: { fn: first },
  });
  const callable = result.current;
  rerender({ fn: second });
  expect(result.current).toBe(callable);

  callable('a');
  jest.advanceTimersByTime(100);
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([['a']]);
});

test('a debounced call does not reach a component that has gone', () => {
  const fn = jest.fn();
  const { result, unmount } = renderHook(() => useDebounce(fn, 100));
  result.current();
  unmount();
  jest.advanceTimersByTime(1000);
  expect(fn).not.toHaveBeenCalled();
});
