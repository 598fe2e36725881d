/*
 * Counts what a sphere of 60 planets does in three seconds of fake time, by spying on two
 * functions: the one that gives a planet its picture, for redraws, and the one that advances the
 * spin, for frames.
 */
import { act, render } from '@testing-library/react-native/pure';
import { Range } from 'immutable';
import { Planet } from '@/features/events/state/Planet';
import * as look from '@/features/events/universe/look';
import * as spin from '@/features/events/universe/sphere/spin';
import { XBallView } from '@/features/events/universe/sphere/XBallView';

const planets = Range(0, 60)
  .map((number) => Planet({ _id: `planet ${number}` }))
  .toList();
/**
 * Kept outside `ball`, so that a rerender hands the sphere the same callback and `isRunning` is
 * all that can change.
 */
const onTap = () => {};
const ball = (isRunning: boolean) => (
  <XBallView keywords={planets} isRunning={isRunning} onTapRBallTagCallback={onTap} />
);

/** In short steps, since React would fold all redraws of one step into one. */
async function pass(milliseconds: number): Promise<void> {
  // Time moves in whole steps, so it can run slightly over: 100 ms takes seven steps, which is 112
  // ms.
  for (let passed = 0; passed < milliseconds; passed += 16)
    await act(() => jest.advanceTimersByTimeAsync(16));
}

/** The work of three seconds, in which a sphere that was turning goes on or stands. */
export async function watchSphere(isRunning: boolean) {
  jest.useFakeTimers();
  // Timers pending before the sphere is drawn are subtracted later, which leaves its own.
  const timersOfOthers = jest.getTimerCount();
  const redraw = jest.spyOn(look, 'ownPictureOf');
  const frame = jest.spyOn(spin, 'advance');
  const view = render(ball(true));
  await pass(200);
  // Without this check a sphere that never turned would pass for one that stops perfectly.
  if (frame.mock.calls.length === 0) throw new Error('The sphere did not start to turn');
  view.rerender(ball(isRunning));
  // Lets the change take effect before the counters are cleared, so the last frames of stopping
  // don't count.
  await pass(100);

  redraw.mockClear();
  frame.mockClear();
  await pass(3000);
  const work = {
    redraws: redraw.mock.calls.length,
    frames: frame.mock.calls.length,
    timers: jest.getTimerCount() - timersOfOthers,
  };

  view.unmount();
  // Whatever the unmounted sphere left pending runs out while the timers are still fake.
  await pass(100);
  redraw.mockRestore();
  frame.mockRestore();
  jest.useRealTimers();
  return work;
}
