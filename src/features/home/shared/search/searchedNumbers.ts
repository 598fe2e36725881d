import { storageKeys } from '@/constants/storageKeys';
import { DB } from '@/core/storage';
import { updateAppHistoricalSearchNumbers } from '@/core/store/state/appActions';
import type { AppThunk } from '@/core/store/types';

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
