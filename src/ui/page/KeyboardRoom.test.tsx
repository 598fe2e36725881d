import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DeviceEventEmitter, KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { Provider } from '@/core/store/connect';
import { createTestStore } from '@/testing';
import { KeyboardDialog } from '@/ui/dialog/KeyboardDialog';
import { TcModal } from '@/ui/dialog/TcModal';
import { FormScrollView } from './KeyboardRoom';

afterEach(() => jest.restoreAllMocks());

const room = () => screen.UNSAFE_getByType(KeyboardAvoidingView).findByType(View);
const padding = () => StyleSheet.flatten(room().props.style).paddingBottom;
const keyboard = (event: string, screenY: number) =>
  act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }));

test.each<[string, 'android' | 'ios', ReactElement]>([
  ['a dialog', 'ios', <TcModal key="" visible avoidsKeyboard />],
  ['a dialog', 'android', <TcModal key="" visible avoidsKeyboard />],
  ['a dialog that scrolls', 'android', <KeyboardDialog key="" visible />],
  ['a form', 'android', <FormScrollView key="" />],
])('%s on %s makes room for the keyboard, and takes all of it back', async (_name, system, view) => {
  jest.replaceProperty(Platform, 'OS', system);
  const tense = system === 'ios' ? 'Will' : 'Did';
  render(<Provider store={createTestStore()}>{view}</Provider>);
  const layout = { x: 0, y: 0, width: 360, height: 800 };
  await act(() => room().props.onLayout({ persist() {}, nativeEvent: { layout } }));

  await keyboard(`keyboard${tense}Show`, 500);
  expect(padding()).toBe(300);
  // Android tells the height between its bars here.
  await keyboard(`keyboard${tense}Hide`, 728);
  expect(padding()).toBe(0);
});
