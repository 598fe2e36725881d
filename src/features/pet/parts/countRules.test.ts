import { stepCount, typeCount } from './countRules';

test.each([
  [1, -1, 20, { count: 1 }],
  ['', 1, 20, { count: 1 }],
  [19, 1, 20, { count: 20 }],
  [20, 1, 20, { count: 20, problem: 'over' }],
  [1, 1, 0, { count: 0, problem: 'over' }],
] as const)('%j stepped by %d under the limit %d', (count, step, limit, change) =>
  expect(stepCount(count, step, limit)).toEqual(change),
);

test.each([
  ['', false, { count: '' }],
  ['07', false, { count: 7 }],
  ['25', false, { count: 20, problem: 'over' }],
  ['00', false, { count: 1, problem: 'zero' }],
  ['00', true, { count: 0 }],
  ['0', true, { count: 1, problem: 'zero' }],
])('%j typed, keeping zeros: %s', (digits, keepsZeros, change) =>
  expect(typeCount(digits, 20, keepsZeros)).toEqual(change),
);
