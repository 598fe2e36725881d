import { fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, StyleSheet, Text } from 'react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';
import { scaleSizeW } from '@/core/utils/screen';
import { setPlatform } from '@/testing';
import { CheckBox } from '@/ui/controls/CheckBox';
import { PillButton } from '@/ui/controls/PillButton';
import { RedHot } from '@/ui/controls/RedHot';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { LineItem } from './LineItem';
import { LoadMoreFooter } from './LoadMoreFooter';
import { PersonRow } from './PersonRow';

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

const wordsIn = (node: ReactTestRendererNode): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(wordsIn).join('');

/** Where a screen reader on iOS stops: at the outermost elements, never inside one. */
function stopsIn(node: ReactTestRendererNode): string[] {
  if (typeof node === 'string') return [];
  if (!node.props.accessible) return (node.children ?? []).flatMap(stopsIn);
  return [[node.props.accessibilityRole, wordsIn(node)].filter(Boolean).join(' ')];
}

test.each([
  ['with a button', 'ios', { button: <PillButton text="关注" /> }, ['阿花你好', 'button 关注']],
  ['with a tick', 'ios', { mark: <Text>✓</Text>, accessibilityRole: 'checkbox' }, ['checkbox 阿花你好✓']],
  // Android reaches what is inside an element.
  ['with a button', 'android', { button: <PillButton text="关注" /> }, ['阿花你好关注']],
] as const)('a person %s is read on %s', (_, platform, props, stops) => {
  setPlatform(platform);
  render(<PersonRow image={null} diameter={90} name="阿花" signature="你好" {...props} />);
  expect(stopsIn(screen.toJSON() as ReactTestRendererNode)).toEqual(stops);
});
