/*
 * Tests the gesture password dialog on its own, in a test store and with mocked callbacks.
 * Failures are fed in through the ref, as the login does it, and patterns are drawn by a helper.
 * What is checked is the text, its colour and the calls that reach the callbacks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from '@/core/store/connect';
import { createTestStore } from '@/testing';
import { drawPattern } from '@/testing/gesture';
import { backOutOfDialog } from '@/testing/touches';
import {
  type GesturePasswordHandle,
  GesturePasswordModal,
  type GesturePasswordModalProps,
} from './GesturePasswordModal';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The given props come last, so a test can override the defaults.
 */
function open(props: GesturePasswordModalProps = {}) {
  const dialog = createRef<GesturePasswordHandle>();
  const [confirmFunc, cancelFunc] = [jest.fn(), jest.fn()];
  render(
    <Provider store={createTestStore()}>
      <GesturePasswordModal ref={dialog} visible {...{ confirmFunc, cancelFunc }} {...props} />
    </Provider>,
  );
  // Without `times` the failure has no data at all, which makes the dialog fall back on its own
  // count.
  const fail = (code: number, times?: number) =>
    act(() =>
      dialog.current!._onGestFail({
        code,
        message: '已锁定',
        data: times === undefined ? undefined : { times },
      }),
    );
  return { fail, confirmFunc, cancelFunc };
}

/**
 * Red is the mark of a wrong pattern; the plain request has another colour.
 */
const isRed = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color === '#FB5858';

test('the dialog says how many attempts are left, and gives up after the last one', () => {
  const { fail, cancelFunc } = open();
  // No wrong pattern yet, so the dialog merely asks. Next, 2 of 5 leave 3 attempts, and 4 leave 1.
  fail(1002, 0);
  expect(isRed('请输入手势密码')).toBe(false);
  fail(1002, 2);
  expect(isRed('手势密码错误，你还可以输入3次')).toBe(true);
  fail(1012, 4);
  expect(isRed('手势密码错误，你还可以输入1次')).toBe(true);
  // No data: the count stays at 4 instead of falling to 0.
  fail(1012);
  expect(isRed('手势密码错误，你还可以输入1次')).toBe(true);
  expect(cancelFunc).not.toHaveBeenCalled();
  // 9 is cut to the limit of 5, so 0 are left and not -4, and the server's message goes to
  // `cancelFunc`.
  fail(1012, 9);
  expect(isRed('手势密码错误，你还可以输入0次')).toBe(true);
  expect(cancelFunc.mock.calls).toEqual([['已锁定']]);
});

test('a drawn pattern goes out with the choice to trust the device; back button and key have no message', () => {
  const { confirmFunc, cancelFunc } = open();
  drawPattern('012');
  fireEvent.press(screen.getByText(/信任此设备/));
  drawPattern('345');
  fireEvent.press(screen.getByTestId('id_button_pageheader_back'));
  expect(confirmFunc.mock.calls).toEqual([
    ['012', false],
    ['345', true],
  ]);
  // Both ways out call `cancelFunc` without arguments, hence the two empty lists.
  backOutOfDialog();
  expect(cancelFunc.mock.calls).toEqual([[], []]);
});

const devices = (...ids: string[]) => ({ did_list: ids.map((did) => ({ did })) });

// The limit is five devices; one that is on the list already isn't offered the choice again.
test.each([
  ['without a user', null, true],
  ['without a list', {}, true],
  ['four other devices', devices('a', 'b', 'c', 'd'), true],
  ['five devices', devices('a', 'b', 'c', 'd', 'e'), false],
  ['trusted already', devices('me'), false],
])('the device can be trusted: %s', (_name, userInfo, canTrust) => {
  open({ userInfo, did: 'me' });
  expect(screen.queryByText(/信任此设备/) !== null).toBe(canTrust);
});
