import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { gradientLine } from '@/ui/pictures/GradientView';
import { ReactButton } from './ReactButton';

function acceptedTaps(times: number[], props = {}) {
  const accepted: number[] = [];
  const clock = jest.spyOn(Date, 'now');
  render(
    <ReactButton {...props} onPress={() => accepted.push(Date.now() - 1e12)}>
      <Text>开始</Text>
    </ReactButton>,
  );
  for (const time of times) {
    clock.mockReturnValue(1e12 + time);
    fireEvent.press(screen.getByText('开始'));
  }
  clock.mockRestore();
  return accepted;
}

test.each([
  ['2,000 ms after the last accepted tap', {}, [0, 1500, 3000], [0, 3000]],
  ['every tap without a pause', { noRepeatTime: 0 }, [0, 1, 1], [0, 1, 1]],
  ['a tap after the clock was set back', {}, [0, -60_000], [0, -60_000]],
  ['none while disabled', { disabled: true }, [0, 5000], []],
])('lets through %s', (_name, props, times, accepted) => {
  expect(acceptedTaps(times, props)).toEqual(accepted);
});

test.each([
  [{}, [0, 0.5], [1, 0.5]],
  [{ gradientDirection: 'column' as const }, [0.5, 0], [0.5, 1]],
  [{ gradientDirection: 'column' as const, positionArray: ['30%', '0%', '70%', '100%'] }, [0.3, 0], [0.7, 1]],
])('the colours of %j run from %j to %j', (props, start, end) => {
  expect(gradientLine(props)).toEqual({ start, end });
});
