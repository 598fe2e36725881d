import type { GestureResponderEvent } from 'react-native';
import { onPress, press, pressInPlace } from './press';
import { noteTap } from './taps';

const START = 1_700_000_000_000;
let now = START;

/** Starts each test far after the taps of the one before. */
beforeEach(() => {
  now += 1_000_000;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
});

function tapAt(times: number[], tap: (action: () => void) => void): number[] {
  const start = now;
  const ran: number[] = [];
  for (const time of times) {
    now = start + time;
    tap(() => ran.push(time));
  }
  return ran;
}

test.each([
  ['the gap must be greater than the interval', [0, 1000, 1001], [0, 1001]],
  ['a dropped tap does not prolong the wait', [0, 600, 1100], [0, 1100]],
  ['a clock that was set back does not block taps', [0, -50_000, -49_500], [0, -50_000]],
])('%s', (_name, taps, ran) => {
  expect(tapAt(taps, onPress)).toEqual(ran);
});

test('keys do not wait for each other, and a failing action counts', () => {
  const action = jest.fn();
  const failing = () => {
    throw new Error('failed');
  };
  expect(() => press('enter', failing)).toThrow('failed');
  press('enter', action);
  expect(action).not.toHaveBeenCalled();
  press('leave', action);
  onPress(action);
  expect(action).toHaveBeenCalledTimes(2);
});

test('the table of keys stays small', () => {
  const action = jest.fn();
  press('first', action);
  for (let i = 0; i < 201; i++) press(`key ${i}`, () => {});
  press('first', action);
  expect(action).toHaveBeenCalledTimes(2);
});

test('in place, only the second tap of a double tap is dropped', () => {
  const tapAt = (x: number, y: number, wait: number) => {
    now += wait;
    noteTap({ nativeEvent: { pageX: x, pageY: y } } as GestureResponderEvent);
    const action = jest.fn();
    pressInPlace(action);
    return action.mock.calls.length;
  };
  expect([tapAt(100, 300, 0), tapAt(104, 310, 300)]).toEqual([1, 0]);
  expect([tapAt(190, 300, 50), tapAt(190, 335, 50), tapAt(190, 335, 501)]).toEqual([1, 1, 1]);
});
