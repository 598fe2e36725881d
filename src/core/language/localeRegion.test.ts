/*
 * Checks how a locale tag is mapped to one of three regions, including tags such as zh-HK that
 * carry the territory where others carry the script.
 */
import { languageCodes, localeRegion, regionOf } from './localeRegion';

test.each([
  ['en-US', 'China'],
  ['zh-Hans-CN', 'China'],
  ['zh-Hans-HK', 'China'],
  ['zh-SG', 'China'],
  ['', 'China'],
  ['zh-Hant', 'ChinaTW'],
  ['zh-Hant-TW', 'ChinaTW'],
  ['zh-TW', 'ChinaTW'],
  ['zh-Hant-HK', 'ChinaHK'],
  ['zh-Hant-MO', 'ChinaHK'],
  ['zh-HK', 'ChinaHK'],
])('%s reads as %s', (tag, region) => {
  expect(regionOf(tag)).toBe(region);
});

// The region is worked out once at import, so both forms return the same stored value.
test('can be called in both ways', () => {
  expect(localeRegion()).toBe(languageCodes.LANGUAGE_ZH);
  expect(localeRegion.location()).toBe(localeRegion());
});
