/*
 * Checks DatePicker through what it passes to the system's picker and what it tells its owner. The
 * picker is mocked: it draws nothing and leaves its newest props in `picker`, so a test plays the
 * user by calling `onPick` or `onDismiss` itself. `said` gathers the owner's calls in order,
 * 'closed' for `onClose` and the date for `onPressSure`. The platform has to be set before `open`,
 * since it decides between Android's dialogs and the iOS sheet.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from '@/core/store/connect';
import { formatDate } from '@/core/utils/dateUtils';
import { createTestStore, setPlatform } from '@/testing';
import { DatePicker, type DatePickerProps } from '.';
import type { SystemDatePickerProps } from './types';

let picker: SystemDatePickerProps;
jest.mock('./SystemDatePicker', () => ({
  SystemDatePicker: (props: SystemDatePickerProps) => {
    picker = props;
    return null;
  },
}));

/**
 * Noon, so that the dates equal themselves after date mode has moved them to twelve o'clock.
 */
const birthday = new Date(2001, 1, 3, 12);
const chosenDay = new Date(2005, 5, 6, 12);
const chosenTime = new Date(2005, 5, 6, 20, 30);

const said: unknown[] = [];
beforeEach(() => {
  jest.useFakeTimers();
  said.length = 0;
});
afterEach(() => jest.useRealTimers());

function open(given: Partial<DatePickerProps>) {
  const store = createTestStore();
  const element = (props: Partial<DatePickerProps>) => (
    <Provider store={store}>
      <DatePicker
        date={birthday}
        visible
        onClose={() => said.push('closed')}
        onPressSure={(date) => said.push(date)}
        {...given}
        {...props}
      />
    </Provider>
  );
  const { rerender } = render(element({}));
  return {
    redraw: (props: Partial<DatePickerProps>) => rerender(element(props)),
    // Draws it hidden first: a date from the owner replaces the kept choice only if the picker was
    // closed at the drawing before.
    reopen: (props: Partial<DatePickerProps> = {}) => {
      rerender(element({ visible: false }));
      rerender(element(props));
    },
  };
}

test.each(['android', 'ios'] as const)('a time that has passed becomes the earliest one: %s', (platform) => {
  setPlatform(platform);
  // On Android noon is picked, before the limit of 20:30 that day; on iOS nothing is, and the 2001
  // birthday lies before it too. Both end at the limit.
  open({ mode: 'time', minimumDate: chosenTime });
  if (platform === 'android') act(() => picker.onPick(chosenDay));
  else fireEvent.press(screen.getByText('确定'));
  expect(said).toEqual(['closed', chosenTime]);
});

test.each(['android', 'ios'] as const)(
  'a day chosen after midnight stays that day where the picker has summer time: %s',
  (platform) => {
    setPlatform(platform);
    open({ mode: 'date', date: new Date(2025, 0, 1, 0, 30) });
    const hour = picker.value.getHours();
    // Date mode turns 00:30 into 12:00, so `hour` is 12 and the picker answers 11:00 on the 15th.
    // From 00:30 itself, an hour less would be 23:00 on the 14th.
    act(() => picker.onPick(new Date(1988, 6, 15, hour - 1)));
    if (platform === 'ios') fireEvent.press(screen.getByText('确定'));
    expect(formatDate(said.at(-1) as Date, 'yyyy-MM-dd')).toBe('1988-07-15');
  },
);

describe('Android', () => {
  beforeEach(() => setPlatform('android'));

  test('asks for the day, then for the time, and keeps the choice for the next time', () => {
    const { redraw, reopen } = open({ mode: 'datetime' });
    expect(picker).toMatchObject({ mode: 'date', value: birthday });
    act(() => picker.onPick(chosenDay));
    // An owner that passes the current time gives a new date here, between the two dialogs; the
    // chosen day must survive it.
    redraw({ date: new Date() });
    expect(said).toEqual([]);
    expect(picker).toMatchObject({ mode: 'time', value: chosenDay });
    act(() => picker.onPick(chosenTime));
    expect(said).toEqual(['closed', chosenTime]);

    reopen();
    expect(picker).toMatchObject({ mode: 'date', value: chosenTime });
    reopen({ date: chosenDay });
    expect(picker.value).toBe(chosenDay);
  });

  test('dismissing the time drops the day chosen before', () => {
    const { reopen } = open({ mode: 'datetime' });
    act(() => picker.onPick(chosenDay));
    act(() => picker.onDismiss?.());
    expect(said).toEqual(['closed']);
    reopen();
    expect(picker).toMatchObject({ mode: 'date', value: birthday });
  });
});

describe('iOS', () => {
  beforeEach(() => setPlatform('ios'));

  test('what was scrolled to and cancelled is forgotten', () => {
    const maximumDate = new Date(2010, 0, 1, 12);
    const { reopen } = open({ mode: 'date', maximumDate });
    expect(picker).toMatchObject({ mode: 'date', maximumDate, display: 'spinner' });
    act(() => picker.onPick(chosenDay));
    fireEvent.press(screen.getByText('取消'));
    reopen();
    fireEvent.press(screen.getByText('确定'));
    // The cancelled date is missing: the second opening, confirmed untouched, yields the birthday.
    expect(said).toEqual(['closed', 'closed', birthday]);
    reopen();
    act(() => picker.onPick(chosenDay));
    fireEvent.press(screen.getByText('确定'));
    expect(said.at(-1)).toBe(chosenDay);
  });
});
