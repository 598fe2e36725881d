import { legacyActionTypes } from '@/constants/actionTypes';
import type { AppThunk } from '@/core/store/types';
import type { CountryEntry } from './countries';

declare global {
  interface Actions {
    [legacyActionTypes.INIT_COUNTRY]: {};
    [legacyActionTypes.SELECTED_COUNTRY]: { data: CountryEntry };
  }
}

/** Chooses the country of the device's region. */
export const initCountry = (): AppThunk => (dispatch) => {
  dispatch({ type: legacyActionTypes.INIT_COUNTRY });
};

export const selectedCountry =
  (data: CountryEntry): AppThunk =>
  (dispatch) => {
    dispatch({ type: legacyActionTypes.SELECTED_COUNTRY, data });
  };

export const countryActions = { initCountry, selectedCountry };
