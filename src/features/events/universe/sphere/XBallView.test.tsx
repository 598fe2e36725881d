/*
 * Guards the cost of the turning ball by spying on two functions: ownPictureOf, called once per
 * sprite render, and advance, called for the steps of the spin.
 */
import { render } from '@testing-library/react-native';
import { Range } from 'immutable';
import { pass } from '@/testing/screens';
import { Planet } from '../../state/Planet';
import * as look from '../look';
import * as spin from './spin';
import { XBallView } from './XBallView';

beforeEach(() => jest.useFakeTimers());

test('60 planets turn without a redraw for each frame, and nothing runs while they stand', async () => {
  const planets = Range(0, 60)
    .map((n) => Planet({ _id: `p${n}` }))
    .toList();
  const onTap = () => {};
  const ball = (isRunning: boolean) => (
    <XBallView keywords={planets} isRunning={isRunning} onTapRBallTagCallback={onTap} />
  );
  const spriteDrawn = jest.spyOn(look, 'ownPictureOf');
  const frame = jest.spyOn(spin, 'advance');
  const { rerender } = render(ball(true));
  await pass(200);

  // Forgets the first render of the 60 sprites.
  spriteDrawn.mockClear();
  for (let step = 0; step < 50; step++) await pass(100);
  expect(frame.mock.calls.length).toBeGreaterThan(250);
  // Two for each new planet in front.
  expect(spriteDrawn.mock.calls.length).toBeGreaterThan(0);
  // Allows four changes of the front planet, as one sprite loses the highlight and another gains
  // it.
  expect(spriteDrawn.mock.calls.length).toBeLessThanOrEqual(8);

  rerender(ball(false));
  await pass(100);
  frame.mockClear();
  await pass(5000);
  expect(frame).not.toHaveBeenCalled();
  expect(jest.getTimerCount()).toBe(0);

  rerender(ball(true));
  await pass(100);
  // The five seconds of standing still must not arrive as one big step, or the ball would jump on
  // restart.
  expect(Math.max(...frame.mock.calls.map(([, elapsed]) => elapsed))).toBeLessThan(50);
});
