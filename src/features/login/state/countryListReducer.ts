import { Record, type RecordOf } from 'immutable';
import { legacyActionTypes } from '@/constants/actionTypes';
import { deviceLocale } from '@/core/platform/locale';
import { createReducer } from '@/core/store/createReducer';
import { type CountryEntry, SectionListCountry, TW } from './countries';

/** The device's region setting at the start; not the region of its language. */
const deviceRegion = deviceLocale().regionCode;

const countryOfDevice = (): CountryEntry =>
  SectionListCountry.flatMap(({ data }) => data).find(({ countryCode }) => countryCode === deviceRegion) ??
  TW;

const CountryListState = Record<{ data: CountryEntry | null }>({ data: null }, 'CountryListState');

/** The country whose dial code goes before phone numbers; none until the splash screen has looked it up. */
export const countryListReducer = createReducer<RecordOf<{ data: CountryEntry | null }>>(CountryListState(), {
  [legacyActionTypes.SELECTED_COUNTRY]: (state, { data }) => state.set('data', data),
  [legacyActionTypes.INIT_COUNTRY]: (state) => state.set('data', countryOfDevice()),
});
