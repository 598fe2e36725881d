import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform } from 'react-native';
import { digitsOf } from '@/core/utils/values';
import { TextField, type TextFieldProps } from './TextField';

let held = '';
let setHeld: (text: string) => void;

function Form({ start = '', ...props }: TextFieldProps & { start?: string }) {
  const [text, setText] = useState(start);
  held = text;
  setHeld = setText;
  return <TextField testID="field" value={text} onChangeText={setText} {...props} />;
}

const field = () => screen.getByTestId('field');
const type = (text: string) => fireEvent.changeText(field(), text);
const shown = () => field().props.value;
const select = (start: number, end: number) =>
  fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start, end } } });

test('the limit counts what the field keeps, also in one that holds its text itself', () => {
  const onChangeText = jest.fn();
  const { unmount } = render(<Form keep={digitsOf} maxLength={10} />);
  type('房间号：1234567 快来');
  expect([held, shown()]).toEqual(['1234567', '1234567']);
  unmount();
  render(<TextField testID="field" maxLength={3} onChangeText={onChangeText} />);
  type('ab😀');
  expect([onChangeText.mock.lastCall, shown()]).toEqual([['ab'], 'ab']);
});

test.each([
  ['pinyin', ['你好z', '你好zh', '你好zhong']],
  ['Bopomofo', ['你好ㄓ', '你好ㄓㄨ', '你好ㄓㄨㄥ']],
])('a word that is spelled in %s at the limit is left alone until it is one', (_method, steps) => {
  render(<Form start="你好" maxLength={3} />);
  for (const step of steps) {
    type(step);
    expect([held, shown(), field().props.maxLength]).toEqual([steps[0], step, undefined]);
  }
  type('你好中');
  expect([held, shown()]).toEqual(['你好中', '你好中']);
});

test('a browser keeps the limit of a full field while a word is composed: it cuts the finished one in its place', () => {
  const system = jest.replaceProperty(Platform, 'OS', 'web');
  render(<Form start="你好" maxLength={2} />);
  type('你zhong好');
  system.restore();
  expect([held, shown(), field().props.maxLength]).toEqual(['你好', '你zhong好', 2]);
});

test.each([
  ['a letter among digits', digitsOf, '12', '12a'],
  ['a line break', (text: string) => text.replace(/\n/g, ''), 'hello', 'hello\n'],
  ['a letter of a name', undefined, 'Alexande', 'Alexander'],
  ['a letter of a Latin text', undefined, 'so it is', 'so it iss'],
])('%s that has no place in the field is not shown', (_what, keep, start, typed) => {
  render(<Form start={start} keep={keep} maxLength={8} />);
  type(typed);
  expect([held, shown()]).toEqual([start, start]);
});

test('what went past the limit goes when the field is left, or emptied by its screen', () => {
  render(<Form start="你好" maxLength={3} />);
  type('你好zhong');
  fireEvent(field(), 'blur');
  expect(shown()).toBe('你好z');
  type('你好zhong');
  act(() => setHeld(''));
  expect(shown()).toBe('');
});

test('the system refuses keys in a full field, but lets a selected text be replaced by a longer one', () => {
  render(<Form start="7654321" keep={digitsOf} maxLength={7} />);
  expect(field().props.maxLength).toBe(7);
  select(0, 7);
  expect(field().props.maxLength).toBeUndefined();
  type('房间号：1234567');
  expect(held).toBe('1234567');
});
