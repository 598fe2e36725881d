import { useCallback, useEffect, useState } from 'react';
import { PanResponder } from 'react-native';
import { type FrameInfo, type SharedValue, useFrameCallback, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { frontIndexOf } from './geometry';
import type { Vector } from './quaternion';
import { advance, dragBy, firstSpin, grab, letGo, release, type Spin } from './spin';

/** Milliseconds between two looks for the planet in front. */
const FRONT_INTERVAL = 100;
/** A finger that moves further, in points, spins the ball and taps no planet. */
const TAP_SLOP = 2;

function createResponder(spin: SharedValue<Spin>, radius: number) {
  let last = { dx: 0, dy: 0, time: 0 };
  // On the thread that runs the frames, so that no frame's step is overwritten.
  const change = (step: (now: Spin) => Spin) =>
    scheduleOnUI(() => {
      'worklet';
      spin.set(step(spin.get()));
    });
  return PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
      Math.abs(dx) > TAP_SLOP || Math.abs(dy) > TAP_SLOP,
    onPanResponderGrant: () => {
      last = { dx: 0, dy: 0, time: Date.now() };
      change(grab);
    },
    onPanResponderMove: (_event, { dx, dy }) => {
      const time = Date.now();
      const [stepX, stepY, elapsed] = [dx - last.dx, dy - last.dy, time - last.time];
      last = { dx, dy, time };
      change((now) => {
        'worklet';
        return dragBy(now, stepX, stepY, elapsed, radius);
      });
    },
    onPanResponderRelease: () => change(release),
    onPanResponderTerminate: () => change(letGo),
  });
}

/** Turns the sphere on the UI thread. React hears only of a new planet in front; while stopped nothing runs. */
export function useSpin(places: readonly Vector[], radius: number, isRunning: boolean) {
  const spin = useSharedValue(firstSpin);
  const front = useSharedValue({ index: -1, seenAt: 0 });
  const [frontIndex, setFrontIndex] = useState(-1);
  const [{ panHandlers }] = useState(() => createResponder(spin, radius));

  const onFrame = useCallback(
    ({ timestamp, timeSincePreviousFrame }: FrameInfo) => {
      'worklet';
      // The first frame after a start has no time before it, so the sphere goes on from where it stood.
      spin.set(advance(spin.get(), timeSincePreviousFrame ?? 0));
      const last = front.get();
      if (timestamp - last.seenAt < FRONT_INTERVAL) return;
      const index = frontIndexOf(places, spin.get().orientation);
      front.set({ index, seenAt: timestamp });
      if (index !== last.index) scheduleOnRN(setFrontIndex, index);
    },
    [spin, front, places],
  );
  const frames = useFrameCallback(onFrame, false);
  useEffect(() => frames.setActive(isRunning), [frames, isRunning]);

  return { spin, frontIndex, panHandlers };
}
