/*
 * Drives the search field by focus, typing, presses and its ref, and compares the texts reported
 * to `onChangeText` with what the field shows. Both elements are looked up anew at each use, so
 * they reflect the latest render.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ClearTextInput, type ClearTextInputHandle } from './ClearTextInput';

const field = () => screen.getByTestId('id_textinput_custom');
const clear = () => screen.getByTestId('id_button_clear_textinput_custom');

test('somebody searches, clears the field and takes a suggestion', () => {
  const onChangeText = jest.fn();
  const focusFunc = jest.fn();
  const ref = createRef<ClearTextInputHandle>();
  render(<ClearTextInput ref={ref} onChangeText={onChangeText} focusFunc={focusFunc} />);
  expect(field().props.placeholder).toBe('请输入关键字');

  fireEvent.press(clear());
  expect(onChangeText).not.toHaveBeenCalled();

  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), 'a');
  fireEvent.changeText(field(), 'ab');
  fireEvent.press(clear());
  // The empty text was reported by the first press, so the second adds no further call.
  fireEvent.press(clear());
  expect(onChangeText.mock.calls.flat()).toEqual(['a', 'ab', '']);
  expect(field().props.value).toBe('');

  act(() => ref.current?.setValue('今天吃什么'));
  expect(field().props.value).toBe('今天吃什么');
  expect(onChangeText.mock.calls.flat()).toEqual(['a', 'ab', '', '今天吃什么']);

  fireEvent(field(), 'blur');
  // The blur has disabled the button, so the suggestion survives this press.
  fireEvent.press(clear());
  expect(field().props.value).toBe('今天吃什么');
  expect(focusFunc.mock.calls.flat()).toEqual([true, false]);
});

test('the search key tells the screen, in the way that the screen chose', () => {
  const keyboardReturn = jest.fn();
  const onSubmitEditing = jest.fn();
  const { rerender } = render(<ClearTextInput keyboardReturn={keyboardReturn} />);
  fireEvent(field(), 'submitEditing');
  // The screen's own handler replaces the widget's, which alone calls `keyboardReturn`: hence one
  // call each, not two and one.
  rerender(<ClearTextInput keyboardReturn={keyboardReturn} onSubmitEditing={onSubmitEditing} />);
  fireEvent(field(), 'submitEditing');
  expect([keyboardReturn, onSubmitEditing].map((handler) => handler.mock.calls.length)).toEqual([1, 1]);
});
