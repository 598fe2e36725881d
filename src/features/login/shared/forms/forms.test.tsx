import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from '@/core/store/connect';
import { createTestStore, onEmptyPhone } from '@/testing';
import { LoginButton } from './LoginButton';
import { LoginCode, type LoginCodeHandle } from './LoginCode';
import { LoginGender } from './LoginGender';
import { LoginInput } from './LoginInput';

onEmptyPhone();

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const field = () => screen.getByTestId('field');
const inputProps = { testID: 'field' };

test('the number used last is filled in, and earlier ones can be chosen or removed', () => {
  const onChangeText = jest.fn();
  const removeNumber = jest.fn();
  const store = createTestStore();
  const draw = (ids: string[]) => (
    <Provider store={store}>
      <LoginInput
        inputProps={inputProps}
        showClear
        showHistoryMenu
        historyList={ids.map((id) => ({ id, time: 1 }))}
        onChangeText={onChangeText}
        removeNumber={removeNumber}
      />
    </Provider>
  );
  const { rerender } = render(draw(['912', '955']));
  expect(field().props.value).toBe('912');

  fireEvent.press(screen.getByLabelText('历史记录'));
  fireEvent.press(screen.getByLabelText('删除 912'));
  rerender(draw(['955']));
  // The second tap of a double tap meets the entry that has moved up.
  fireEvent.press(screen.getByLabelText('删除 955'));
  expect(removeNumber.mock.calls).toEqual([['912']]);
  expect(field().props.value).toBe('912');
  fireEvent.press(screen.getByText('955'));
  expect(screen.queryByText('955')).toBeNull();
  fireEvent.press(screen.getByLabelText('清除'));
  expect(onChangeText.mock.calls.flat()).toEqual(['912', '955', '']);
  expect(screen.queryByLabelText('清除')).toBeNull();

  rerender(draw([]));
  expect(screen.queryByLabelText('历史记录')).toBeNull();
});

test('an edit outside the pattern is refused', () => {
  const onChangeText = jest.fn();
  render(<LoginInput inputProps={inputProps} regText="^[0-9]*$" onChangeText={onChangeText} />);
  fireEvent.changeText(field(), '12');
  fireEvent.changeText(field(), '12a');
  expect(field().props.value).toBe('12');
  expect(onChangeText.mock.calls).toEqual([['12']]);
});

test('after a code was asked for, the next one has to wait for a minute', () => {
  const onPress = jest.fn();
  const ref = createRef<LoginCodeHandle>();
  render(<LoginCode ref={ref} onPress={onPress} />);
  act(() => ref.current!.startVerifyCode());
  pass(500);
  act(() => ref.current!.startVerifyCode());
  pass(500);
  fireEvent.press(screen.getByText('59s'));
  pass(59_000);
  fireEvent.press(screen.getByText('0s'));
  expect(onPress).not.toHaveBeenCalled();
  pass(1000);
  fireEvent.press(screen.getByText('获取验证码'));
  expect(onPress).toHaveBeenCalledTimes(1);

  act(() => ref.current!.startVerifyCode());
  pass(5000);
  // In another app, where no timer runs.
  jest.setSystemTime(Date.now() + 30_000);
  pass(1000);
  expect(screen.queryByText('24s')).toBeTruthy();
  act(() => ref.current!.resetVerifyCodeText());
  pass(5000);
  expect(screen.queryByText('获取验证码')).toBeTruthy();
});

test('two taps at once count as one', () => {
  const onPress = jest.fn();
  render(<LoginButton text="登录" onPress={onPress} />);
  pass(200_000);
  fireEvent.press(screen.getByText('登录'));
  fireEvent.press(screen.getByText('登录'));
  pass(1001);
  fireEvent.press(screen.getByText('登录'));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each([
  [undefined, '男'],
  [2, '女'],
  [3, '暂不设置'],
  [0, '请选择性别'],
])('gender %s reads "%s"', (gender, text) => {
  render(<LoginGender gender={gender} />);
  expect(screen.queryByText(text)).toBeTruthy();
});
