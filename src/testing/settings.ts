import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pop } from '@/actions/navigationService';
import { testIds } from '@/components/testIds';
import { legacyActionTypes } from '@/constants/actionTypes';
import { setPlatform } from './platform';
import { pass } from './screens';
import type { TestStore } from './store';

/** Each test of the file begins on an empty Android phone whose clock stands still. */
export function onEmptyPhone(): void {
  beforeEach(async () => {
    await AsyncStorage.clear();
    jest.useFakeTimers();
    setPlatform('android');
  });
  afterEach(() => jest.useRealTimers());
}

/** For `prepare`: the app's configuration has been answered. */
export const withConfig = (data: object) => (store: TestStore) =>
  void store.dispatch({ type: legacyActionTypes.CHECK_OPEN_REGISTER, data });

export async function tapBack(): Promise<void> {
  await pass(1001);
  fireEvent.press(screen.getByTestId(testIds.ID_BUTTON_PAGEHEADER_BACK));
  await pass(500);
}

/** As Android's back key does, also under the loading overlay. */
export async function leavePage(): Promise<void> {
  act(() => pop());
  await pass(500);
}

export async function tapLabelled(label: string): Promise<void> {
  await pass(1001);
  fireEvent.press(screen.getByLabelText(label));
  await pass();
}
