import { fireEvent, render, screen } from '@testing-library/react-native';
import { Slider } from './Slider';

const slider = () => screen.getByLabelText('slider');
const at = (x: number) => ({ nativeEvent: { locationX: x, pageX: 50 + x } });

test('a drag reports whole steps within the range, and values from outside wait until it ends', () => {
  const told: unknown[] = [];
  const draw = (value: number) => (
    <Slider
      accessibilityLabel="slider"
      {...{ value, width: 340, minimumValue: 6, maximumValue: 40, step: 1 }}
      onSlidingStart={() => told.push('start')}
      onValueChange={(next) => told.push(next)}
      onSlidingComplete={(last) => told.push(`end ${last}`)}
    />
  );
  render(draw(16));
  fireEvent(slider(), 'responderGrant', at(52));
  for (const x of [54, -30, 900]) fireEvent(slider(), 'responderMove', at(x));
  screen.rerender(draw(6));
  expect(slider()).toHaveAccessibilityValue({ now: 100 });

  fireEvent(slider(), 'responderTerminate');
  expect(told).toEqual([11, 'start', 6, 40, 'end 40']);
  expect(slider()).toHaveAccessibilityValue({ now: 0 });
});
