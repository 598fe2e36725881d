import { SectionListCountry } from './countries';

const start = (regionCode: string) => {
  jest.resetModules();
  jest.doMock('expo-localization', () => ({ getLocales: () => [{ languageTag: 'en-US', regionCode }] }));
  const { createTestStore } = require('@/testing');
  const { countryActions } = require('./countryActions');
  const store = createTestStore();
  return { store, countryActions, chosen: () => store.getState().countryListReducer.data };
};

test.each([
  ['JP', '81'],
  ['TW', '886'],
  ['US', '1'],
  ['FR', '886'],
])('a device from %s starts with the dial code %s', (region, code) => {
  const { store, countryActions, chosen } = start(region);
  expect(chosen()).toBeNull();
  store.dispatch(countryActions.initCountry());
  expect(chosen().c).toBe(code);
  store.dispatch(countryActions.selectedCountry({ c: '60', n: '马来西亚' }));
  expect(chosen()).toEqual({ c: '60', n: '马来西亚' });
});

test('each of the sixteen countries stands in the section of its letter', () => {
  const entries = SectionListCountry.flatMap(({ title, data }) =>
    data.map((country) => ({ title, ...country })),
  );
  expect(entries).toHaveLength(16);
  expect(entries.filter(({ title, sortLetters }) => title !== sortLetters)).toEqual([]);
  expect(new Set(entries.map(({ countryCode }) => countryCode)).size).toBe(16);
});
