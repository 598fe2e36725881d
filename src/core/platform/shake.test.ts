import { Accelerometer } from 'expo-sensors';
import { watchShake } from './shake';

jest.mock('expo-sensors', () => ({ Accelerometer: { setUpdateInterval() {}, addListener: jest.fn() } }));

test('jolts in a row are one shake; single ones are none', () => {
  jest.useFakeTimers();
  const onShake = jest.fn();
  watchShake(onShake);
  const [measure] = jest.mocked(Accelerometer.addListener).mock.calls[0]!;
  const move = (z: number, times: number, gap: number) => {
    for (let n = 0; n < times; n++) {
      jest.advanceTimersByTime(gap);
      measure({ x: 0, y: 0, z, timestamp: 0 });
    }
  };
  move(1, 10, 100);
  move(3, 5, 1000);
  expect(onShake).not.toHaveBeenCalled();
  move(3, 10, 100);
  expect(onShake).toHaveBeenCalledTimes(1);

  // Read every 200 ms, as since Android 12, a shake shows few of its peaks.
  move(1, 10, 200);
  for (let peak = 0; peak < 3; peak++) {
    move(1, 3, 200);
    move(3, 1, 200);
  }
  expect(onShake).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
