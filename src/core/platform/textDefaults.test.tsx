import { render, screen } from '@testing-library/react-native';
import { createRef, type ReactNode } from 'react';
import { Animated, StyleSheet, Text, TextInput, View } from 'react-native';
import { setPlatform } from '@/testing';
import { setTextDefaults } from './textDefaults';

/** The framework's own: the first test already replaces the field. */
const { State } = TextInput;

test.each([
  ['android', ''],
  ['ios', undefined],
] as const)('on %s texts ignore the font size of the system; their own style wins', (platform, font) => {
  setPlatform(platform);
  setTextDefaults();
  render(
    <>
      <Text>plain</Text>
      <Text style={{ fontFamily: 'iconfont' }}>sign</Text>
    </>,
  );
  expect(screen.getByText('plain').props.allowFontScaling).toBe(false);
  const family = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)?.fontFamily;
  expect([family('plain'), family('sign')]).toEqual([font, 'iconfont']);
});

test('so do animated texts, and fields, which keep their handle and the state that the navigator reads', () => {
  setTextDefaults();
  const field = createRef<TextInput>();
  render(
    <>
      <Animated.Text>tab</Animated.Text>
      <TextInput ref={field} placeholder="name" />
    </>,
  );
  expect(screen.getByText('tab').props.allowFontScaling).toBe(false);
  expect(screen.getByPlaceholderText('name').props.allowFontScaling).toBe(false);
  expect(field.current?.focus).toBeDefined();
  expect(TextInput.State).toBe(State);
});

test('a text leaves out what is none, and draws the rest', () => {
  setTextDefaults();
  const odd: ReactNode = { odd: true } as never;
  render(
    <View testID="texts">
      <Text>{odd}</Text>
      <Text>
        {odd}
        {7}
        <Text>级</Text>
      </Text>
      <Animated.Text>{[odd, '名']}</Animated.Text>
    </View>,
  );
  expect(screen.getByTestId('texts')).toHaveTextContent('7级名');
});
