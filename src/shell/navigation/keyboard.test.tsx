/*
 * Opens screens that hold a scrolling list, sends them the keyboard events of the platform by
 * hand, and checks the padding that KeyboardAvoidingView puts under the content.
 */
import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { setPlatform } from '@/testing';
import { openScreens } from '@/testing/screens';

jest.useFakeTimers();

const keyboard = (event: string, screenY: number) =>
  act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }));

test.each([
  ['SearchLocalFriend', {}],
  ['SearchRemind', {}],
  ['SearchSubject', {}],
  ['SearchLocation', {}],
  ['SearchView', {}],
  ['SelectCountry', {}],
  ['PushVideo', { video_type: 2 }],
] as const)("what scrolls on %s ends above Android's keyboard", async (route, params) => {
  setPlatform('android');
  const { open } = await openScreens({ real: [route], stack: ['BottomTabScreen'] });
  await open(route, params);
  const room = () => screen.UNSAFE_getByType(KeyboardAvoidingView).findByType(View);
  // No real layout happens in a test, so the frame is handed in: it starts at 100, is 700 high and
  // therefore ends at 800.
  await act(() => room().props.onLayout({ persist() {}, nativeEvent: { layout: { y: 100, height: 700 } } }));

  // The keyboard's top edge at 500 covers 800 - 500 = 300 of the frame.
  await keyboard('keyboardDidShow', 500);
  expect(StyleSheet.flatten(room().props.style).paddingBottom).toBe(300);
  expect(room().findAllByType(ScrollView)).toHaveLength(1);
  // Hiding has to reset the padding: the same subtraction would leave 800 - 728 = 72.
  await keyboard('keyboardDidHide', 728);
  expect(StyleSheet.flatten(room().props.style).paddingBottom).toBe(0);
});
