/*
 * Renders the tab bars and checks what a user would notice: label motion, the place of the
 * underline and the highlight, badges, presses and scrolling. Animated positions are set directly
 * or driven by fake timers, and the expected numbers follow from label frames that the tests
 * supply themselves. Some tests change global state, such as the layout direction, the timers or a
 * mocked method, and put it back at their end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, I18nManager, ScrollView, StyleSheet, Text } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { AnimatedTabBar } from './AnimatedTabBar';
import { DefaultTabBar } from './DefaultTabBar';
import { TabBarIndicator } from './TabBarIndicator';
import { TabButton } from './TabButton';
import { labelMotion } from './tabMotion';

const styleOf = (element: any) => StyleSheet.flatten(element.props.style);
/**
 * Reads the present number of an animated value or interpolation through an internal method of
 * `Animated`.
 */
const currentOf = (animated: any): number => animated.__getValue();

// Columns: page, opacity of the other labels, expected opacities, expected scales. At 0.5 the
// first two labels are halfway, at (0.5 + 1) / 2 = 0.75 and (0.9 + 1) / 2 = 0.95. In the second
// row the other opacity is 1, so only the scale tells the labels apart.
test.each([
  [0.5, 0.5, [0.75, 0.75, 0.5], [0.95, 0.95, 0.9]],
  [2, 1, [1, 1, 1], [0.9, 0.9, 1]],
])('at page %s labels take the opacities %j and sizes', (page, elsewhere, opacities, scales) => {
  const position = new Animated.Value(page);
  const motions = [0, 1, 2].map((index) => labelMotion(position, index, 3, elsewhere));
  expect(motions.map(({ opacity }) => currentOf(opacity))).toEqual(opacities.map((n) => expect.closeTo(n)));
  expect(motions.map(({ transform }) => currentOf(transform![0]!.scale))).toEqual(
    scales.map((n) => expect.closeTo(n)),
  );
});

describe('the underline', () => {
  const measures = [
    { x: 10, width: 50 },
    { x: 110, width: 50 },
  ];
  // Gives the offset of the underline, or null when none is drawn. With a width of 20 the two
  // labels lead to 10 + 15 = 25 and 110 + 15 = 125.
  const placeAt = (page: number, frames: object[] = measures, tabs = ['a', 'b']) => {
    render(
      <TabBarIndicator
        tabs={tabs}
        measures={frames}
        scrollValue={new Animated.Value(page)}
        indicatorContainer={{ width: 20 }}
      />,
    );
    const line = screen.queryByTestId('tab-underline');
    return line && styleOf(line).transform[0].translateX;
  };

  // Halfway between the pages the underline is halfway between 25 and 125; -0.2 and 1.2 lie past
  // the ends and are held there.
  test.each([
    [0, 25],
    [0.5, 75],
    [-0.2, 25],
    [1.2, 125],
  ])('at page %s is at %s', (page, place) => {
    expect(placeAt(page)).toBe(place);
  });

  test('is mirrored where one reads from the right, and missing where a label was not measured', () => {
    // One frame for two tabs draws nothing, while the same frame for one tab gives 125 without an
    // interpolation.
    expect(placeAt(0, measures.slice(1))).toBeNull();
    expect(placeAt(0, measures.slice(1), ['a'])).toBe(125);
    // This flag is global and is read at each render, so it has to be set before rendering and put
    // back afterwards.
    I18nManager.isRTL = true;
    expect(placeAt(1)).toBe(-125);
    I18nManager.isRTL = false;
  });
});

test('a tab turns to its page, unless a tourist is sent to sign in', () => {
  const goToPage = jest.fn();
  // Returns true for the first press only, which must hold the page back; the second press gets
  // undefined and goes through.
  const remindTourist = jest.fn().mockReturnValueOnce(true);
  render(<AnimatedTabBar tabs={['推荐', '关注']} goToPage={goToPage} remindTourist={remindTourist} />);
  fireEvent.press(screen.getByText('关注'));
  expect(goToPage).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('关注'));
  expect(goToPage).toHaveBeenCalledWith(1);
});

test('labels are measured once; the row scrolls to a new tab, but not back when the first is opened', () => {
  jest.useFakeTimers();
  const labels = ['推荐', '关注', '音乐', '活动'];
  // Reports the labels 300 apart and 90 wide. It has to be a `function`, because the label is
  // recognised by the props of `this`; the gap in the parameters skips the view measured against.
  const measure = jest.spyOn(Text.prototype as any, 'measureLayout').mockImplementation(function (
    this: any,
    ...[, report]: any[]
  ) {
    report(labels.indexOf(this.props.children) * 300, 0, 90, 20);
  });
  // Drops calls counted earlier, so that the four expected below are those of this test, one for
  // each label.
  measure.mockClear();
  const bar = (activeTab: number) => <AnimatedTabBar tabs={labels} activeTab={activeTab} />;
  const { rerender } = render(bar(0));
  // Measuring waits for a timer; without this step there would be no frames and no underline to
  // find.
  act(() => jest.runAllTimers());
  screen.getByTestId('tab-underline');

  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
  // Calls made while mounting don't count; only those after this point are compared.
  const before = scrollTo.mock.calls.length;
  // Three renders may lead to a single scroll: opening the third tab scrolls, rendering it again
  // doesn't, nor does going back to the first.
  rerender(bar(2));
  rerender(bar(2));
  rerender(bar(0));
  // 600 is the reported place of the third label, 2 × 300.
  const x = 600 + 30 - scaleSizeW(750) / 2;
  expect(scrollTo.mock.calls.slice(before)).toEqual([[{ x, y: 0, animated: true }]]);
  expect(measure).toHaveBeenCalledTimes(4);
  measure.mockRestore();
  jest.useRealTimers();
});

// With an icon, a count of 3 shows as a dot without its number and 0 shows nothing; with a text
// button, 120 is cut to "99+".
test.each([
  [{ rightIcon: { uri: 'x' }, messageCount: 0 }, false, null],
  [{ rightIcon: { uri: 'x' }, messageCount: 3 }, true, null],
  [{ rightText: 'x', messageCount: 120 }, false, '99+'],
])('the button of %j shows a dot: %s, and the count %s', (props, hasDot, count) => {
  render(<AnimatedTabBar tabs={['a']} {...props} />);
  expect(screen.queryByTestId('tab-dot') !== null).toBe(hasDot);
  if (count) screen.getByText(count);
  else expect(screen.queryByText('3')).toBeNull();
});

// The third tab has no entry in the list, and a badge of 0 must not print its number. A bare 7
// instead of a list has to be ignored rather than break the bar.
test('badges stand on their own tabs', () => {
  const { rerender } = render(<DefaultTabBar tabs={['消息', '好友', '家族']} badges={[3, 0]} />);
  screen.getByText('3');
  expect(screen.queryByText('0')).toBeNull();
  rerender(<DefaultTabBar tabs={['消息']} badges={7 as any} />);
  expect(screen.queryByText('7')).toBeNull();
});

test('the highlight slides when another title is selected', () => {
  jest.useFakeTimers();
  const goToPage = jest.fn();
  const bar = (selectedIndex: number) => (
    <TabButton
      tabsArray={['消息', '好友']}
      selectedIndex={selectedIndex}
      goToPage={goToPage}
      rightBadge={150}
    />
  );
  const left = () => styleOf(screen.getByTestId('tab-highlight')).left;
  const colorOf = (title: string) => styleOf(screen.getByText(title)).color;
  const { rerender } = render(bar(1));
  // The highlight starts at `initIndex`, here 0 by default, while the title of the selected tab
  // has its colour from the first render.
  expect([left(), colorOf('好友')]).toEqual([0, '#fff']);

  // The highlight moves only when the index changes, so it is sent to 0 and back to 1. The 150 ms
  // then outlast the slide of 100 ms.
  rerender(bar(0));
  rerender(bar(1));
  act(() => jest.advanceTimersByTime(150));
  expect(left()).toBeCloseTo(WINDOW_WIDTH / 3);
  screen.getByText('99+');

  // The press is only reported; the selection stays with the owner of the bar.
  fireEvent.press(screen.getByText('好友'));
  expect(goToPage).toHaveBeenCalledWith(1);
  jest.useRealTimers();
});

test('a bar with a button at the right leaves it room', () => {
  render(<AnimatedTabBar tabs={['a']} rightText="x" />);
  expect(styleOf(screen.UNSAFE_getByType(ScrollView)).width).toBeCloseTo(scaleSizeW(662));
});
