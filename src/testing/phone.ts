import AsyncStorage from '@react-native-async-storage/async-storage';
import { setPlatform } from './platform';

/** Each test of the file begins on an empty Android phone whose clock stands still. */
export function onEmptyPhone(): void {
  beforeEach(async () => {
    await AsyncStorage.clear();
    jest.useFakeTimers();
    setPlatform('android');
  });
  afterEach(() => jest.useRealTimers());
}
