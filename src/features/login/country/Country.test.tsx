/*
 * Checks the country search alone, then the whole choice as a user makes it. The table hands texts
 * to fuzzyQuery; the second test goes from Register to the list, searches, jumps by letter, picks
 * a country and compares the store with the storage.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { DB } from '@/core/storage';
import { setPlatform } from '@/testing';
import { openScreens, pass, tap, type } from '@/testing/screens';
import { fuzzyQuery } from './fuzzyQuery';

/**
 * Section M with its three codes becomes "M 60 1 265"; undefined passes through.
 */
const found = (text: string) =>
  fuzzyQuery(text)?.map(({ title, data }) => `${title} ${data.map(({ c }) => c).join(' ')}`);

// "m" matches a letter and brings its whole section, "8" matches codes. "(" and "+86" are invalid
// patterns, unlike "没有", which merely matches nothing.
test.each([
  ['86', ['T 886', 'Z 86']],
  ['8', ['A 853', 'H 82', 'J 855', 'R 81', 'T 886', 'X 852', 'Z 86']],
  ['m', ['M 60 1 265']],
  ['台', ['T 886']],
  ['没有', []],
  ['(', undefined],
  ['+86', undefined],
])('"%s" finds %p', (text, sections) => {
  expect(found(text)).toEqual(sections);
});

test('the chosen country goes before the number, also after the next start', async () => {
  jest.useFakeTimers();
  setPlatform('android');
  await AsyncStorage.clear();
  const { routes, store, toasts } = await openScreens({
    real: ['Register', 'SelectCountry'],
    stack: ['Splash', 'Register'],
  });
  expect(screen.queryByText('+886')).toBeTruthy();
  await tap('国家/地区');
  expect(routes()).toEqual(['Splash', 'Register', 'SelectCountry']);

  const search = '请输入国家/地区名称/国际电话区号';
  type(search, '(');
  // An invalid pattern leaves the full list standing.
  expect(screen.queryAllByLabelText(/^[A-Z]$/)).toHaveLength(10);
  type(search, ' 日 ');
  expect(screen.getAllByLabelText(/^[A-Z]$/).map(({ props }) => props.accessibilityLabel)).toEqual(['R']);
  await pass(1001);
  fireEvent.press(screen.getByLabelText('R'));
  expect(toasts()).toEqual(['R']);

  await tap('日本');
  expect(routes()).toEqual(['Splash', 'Register']);
  expect(screen.queryByText('+81')).toBeTruthy();
  expect(await DB.get('country_data')).toEqual(store.getState().countryListReducer.data);
  expect(store.getState().countryListReducer.data?.c).toBe('81');
  jest.useRealTimers();
});
