import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as navigation from '@/core/routing/navigationService';
import { setPlatform } from '@/testing';
import { Aggrement } from './Aggrement';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([true, false])('the box follows its owner, and each page opens once (splash: %s)', (isSplash) => {
  setPlatform('android');
  const navigate = jest.spyOn(navigation, 'navigateByLink').mockReturnValue();
  const onPress = jest.fn();
  const { rerender } = render(<Aggrement isSplash={isSplash} onPress={onPress} />);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  rerender(<Aggrement isSplash={isSplash} aggrement onPress={onPress} />);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(onPress.mock.calls).toEqual([[true], [false]]);

  const event = { stopPropagation: jest.fn() };
  fireEvent.press(screen.getByText(/隐私政策/), event);
  fireEvent.press(screen.getByText(/隐私政策/), event);
  fireEvent.press(screen.getByText(/用户协议/), event);
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByText(/用户协议/), event);
  expect(navigate.mock.calls).toEqual([
    ['HtmlView', { url: '/privacy?s=zuvovere' }],
    ['HtmlView', { url: '/aggrement?s=zuvovere' }],
  ]);
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each([
  ['android', true],
  ['ios', false],
] as const)('on %s the Android ID is named: %s', (platform, isNamed) => {
  setPlatform(platform);
  render(<Aggrement />);
  expect(screen.queryAllByText(/Android ID/).length > 0).toBe(isNamed);
  setPlatform('android');
});
