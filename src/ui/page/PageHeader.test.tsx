import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { COLOR_1F1F1F, COLOR_FFFFFF, THEME_COLOR } from '@/ui/theme/theme';
import { HeaderTitle } from './HeaderTitle';
import { PageHeader } from './PageHeader';

const back = 'id_button_pageheader_back';
const right = 'id_button_pageheader_right';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const groundOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).backgroundColor;

test('a header with nothing given leads back, once a second', () => {
  const goBack = jest.fn();
  render(
    <NavigationContext.Provider value={{ goBack } as any}>
      <PageHeader />
    </NavigationContext.Provider>,
  );
  expect(screen.getByTestId('id_text_pageheader_title').props.children).toBe(' ');
  expect(groundOf(iconGlyphs.back)).toBe(THEME_COLOR);

  fireEvent.press(screen.getByTestId(back));
  act(() => jest.advanceTimersByTime(300));
  fireEvent.press(screen.getByTestId(back));
  expect(goBack).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(800));
  fireEvent.press(screen.getByTestId(back));
  expect(goBack).toHaveBeenCalledTimes(2);
});

test('the right button waits as long as its page says, and calls the newest handler', () => {
  const first = jest.fn();
  const second = jest.fn();
  const header = (onPressRight: () => void) => (
    <PageHeader rightText="保存" rightNoRepeatTime={2000} onPressRight={onPressRight} />
  );
  const { rerender } = render(header(first));
  fireEvent.press(screen.getByTestId(right));
  rerender(header(second));
  act(() => jest.advanceTimersByTime(1500));
  fireEvent.press(screen.getByTestId(right));
  expect(second).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(600));
  fireEvent.press(screen.getByTestId(right));
  expect([first, second].map((handler) => handler.mock.calls.length)).toEqual([1, 1]);
});

test('texts go before glyphs at the left, glyphs before texts at the right, all on the colour of the bar', () => {
  render(
    <PageHeader
      title="相册"
      leftText="取消"
      leftIcon="x"
      rightIcon="y"
      rightText="完成"
      containerStyle={{ backgroundColor: 'transparent' }}
    />,
  );
  for (const text of ['相册', '取消', 'y']) expect(groundOf(text)).toBe('transparent');
  expect(screen.queryByText('x')).toBeNull();
  expect(screen.queryByText('完成')).toBeNull();
});

test('a page may draw the middle and the right itself; a middle of nothing leaves the title', () => {
  const { rerender } = render(
    <PageHeader title="话题" centerComponent={() => <Text>搜索</Text>} rightComponent={() => null} />,
  );
  screen.getByText('搜索');
  expect(screen.queryByText('话题')).toBeNull();
  expect(screen.queryByTestId(right)).toBeNull();
  rerender(<PageHeader title="话题" centerComponent={() => null} />);
  screen.getByText('话题');
});

test.each([
  [undefined, COLOR_FFFFFF],
  ['light', COLOR_1F1F1F],
])('the heading in mode %s is %s', (mode, color) => {
  render(<HeaderTitle title="礼物墙" mode={mode} />);
  expect(StyleSheet.flatten(screen.getByText('礼物墙').props.style).color).toBe(color);
});

test("on a phone the buttons' layer stays inside the bar, below the masks of the page", () => {
  render(<PageHeader />);
  expect(screen.root.props.collapsable).toBe(false);
});
