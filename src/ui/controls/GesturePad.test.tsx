/*
 * Draws strokes on the pad under fake timers and reads the outcome in two ways: the pattern handed
 * to `onFinish`, and the border colours of the rendered rings. `pad` renders and returns the means
 * to change props; `wait` then runs the pad's own timer inside `act`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { drawPattern } from '@/testing/gesture';
import { GesturePad, type GesturePadProps } from './GesturePad';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function pad(props: Partial<GesturePadProps> = {}) {
  const onFinish = jest.fn();
  // `next` goes over the first props, not over an earlier change, so a prop must be repeated to
  // last.
  const draw = (next: Partial<GesturePadProps>) => <GesturePad onFinish={onFinish} {...props} {...next} />;
  const { rerender } = render(draw({}));
  return { onFinish, change: (next: Partial<GesturePadProps>) => rerender(draw(next)) };
}

/** The colours in which points are drawn, without the idle one. */
function shownColors() {
  // Host elements only: a component and the view it renders can carry the same style and would
  // count twice.
  const rings = screen.root.findAll(
    ({ type, props }) => typeof type === 'string' && StyleSheet.flatten(props.style)?.borderColor,
  );
  return rings
    .map(({ props }) => StyleSheet.flatten(props.style).borderColor)
    .filter((it) => it !== '#CDD2E6');
}

test.each([
  ['a Z', '0124678', '0124678'],
  ['a point that is crossed twice counts once', [0, 1, 4, 1, 2], '0142'],
  ['a point between two others is not taken by itself', '02', '02'],
  ['a stroke may begin beside the points', [-1, 3, 4, 5], '345'],
])('%s', (_name, points, pattern) => {
  const { onFinish } = pad();
  drawPattern(points);
  expect(onFinish.mock.calls).toEqual([[pattern]]);
});

test('a tap beside the points is no pattern', () => {
  const { onFinish } = pad();
  drawPattern([-1]);
  expect(onFinish).not.toHaveBeenCalled();
});

test('a finished stroke stays until its check is over, then shows for a moment whether it was wrong', () => {
  const { change } = pad({ isChecking: false });
  drawPattern('012');
  // Still warning of the stroke before.
  change({ isChecking: true, isWarning: true });
  wait(5000);
  expect(shownColors()).toEqual(['#8464FF', '#8464FF', '#8464FF']);
  change({ isChecking: false, isWarning: true });
  // The default 500 ms start when the check ends: after 400 the warning still shows, after 600 the
  // stroke is gone.
  wait(400);
  expect(shownColors()).toEqual(['#FB5858', '#FB5858', '#FB5858']);
  wait(200);
  expect(shownColors()).toEqual([]);
});
