import { fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { CheckBox } from '@/ui/controls/CheckBox';
import { RedHot } from '@/ui/controls/RedHot';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { LineItem } from './LineItem';
import { LoadMoreFooter } from './LoadMoreFooter';

test.each([
  [7, 30, '7'],
  [42, 45, '42'],
  [100, 60, '99+'],
  [5000, 60, '99+'],
  ['99+', 60, '99+'],
])('the badge of %s is %s wide and reads %s', (number, width, text) => {
  render(<RedHot number={number} style={{ width: 1, top: 2 }} />);
  screen.getByText(text);
  expect(StyleSheet.flatten((screen.toJSON() as any).props.style)).toMatchObject({
    width: scaleSizeW(width),
    top: 2,
  });
});

test.each([0, -3, undefined, null, '', '0'])('there is no badge for %j', (number) => {
  expect(render(<RedHot number={number} />).toJSON()).toBeNull();
});

test('a list says whether more is coming', () => {
  const { rerender } = render(<LoadMoreFooter />);
  screen.getByText('正在加载中...');
  screen.UNSAFE_getByType(ActivityIndicator);
  rerender(<LoadMoreFooter isNoMore />);
  screen.getByText('- 没有更多数据了 -');
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull();
});

test('the arrow of a row belongs to the row, unless it has an action of its own', () => {
  const onPress = jest.fn();
  const onPressRight = jest.fn();
  const { rerender } = render(<LineItem leftIcon="" onPress={onPress} />);
  expect(screen.queryByText(iconGlyphs.item)).toBeNull();
  fireEvent.press(screen.getByText(iconGlyphs.arrow));
  expect(onPress).toHaveBeenCalledTimes(1);

  rerender(<LineItem onPress={onPress} onPressRight={onPressRight} disabled />);
  fireEvent.press(screen.getByText(iconGlyphs.arrow));
  fireEvent.press(screen.getByText(/用户反馈/));
  expect([onPress, onPressRight].map((handler) => handler.mock.calls.length)).toEqual([1, 1]);
});

test.each([
  [{}, 0, false],
  [{ titleLeftStyle: 1 }, 1, false],
  [{ titleRightStyle: 2 }, 1, false],
  [{ titleRightStyle: 1 }, 0, true],
])('a row with %j shows %s dots and the right text: %s', (props, dots, hasText) => {
  render(<LineItem {...props} />);
  expect(screen.queryAllByText(iconGlyphs.redDot)).toHaveLength(dots);
  expect(screen.queryByText('我的战绩') !== null).toBe(hasText);
});

test('a check box follows its own presses only', () => {
  const onClick = jest.fn();
  const { rerender } = render(<CheckBox onClick={onClick} rightText="阿花" />);
  rerender(<CheckBox isChecked onClick={onClick} rightText="阿花" />);
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  fireEvent.press(screen.getByText('阿花'));
  expect(onClick).toHaveBeenLastCalledWith(true);
  expect(screen.getByRole('checkbox')).toBeChecked();

  rerender(<CheckBox disabled onClick={onClick} rightText="阿花" />);
  fireEvent.press(screen.getByText('阿花'));
  expect(onClick).toHaveBeenCalledTimes(1);
});
