import { updateAppHistoricalSearchNumbers } from '@/actions/appState';
import { storageKeys } from '@/constants/storageKeys';
import type { AppThunk } from '@/store/types';
import { DB } from '@/utils/storage';

const KEPT = 10;

const keep =
  (numbers: readonly string[]): AppThunk =>
  (dispatch) => {
    dispatch(updateAppHistoricalSearchNumbers(numbers));
    // The history of this run stands also on a device that can't store it.
    DB.put(storageKeys.HISTORICAL_SEARCH_NUMBERS, { numbers }).catch(() => {});
  };

/** Puts a number that found something first. */
export const rememberNumber =
  (number: string): AppThunk =>
  (dispatch, getState) => {
    const others = getState().app.historicalSearchNumbers.filter((known) => known !== number);
    dispatch(keep([number, ...others].slice(0, KEPT)));
  };

export const forgetNumbers = () => keep([]);
