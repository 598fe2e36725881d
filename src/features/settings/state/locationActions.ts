import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { PayloadOf } from '@/core/store/types';
import type { Address } from '@/features/square/shared/locationFormat';

declare global {
  interface Actions {
    [actionType.UPDATE_LOACTION_INFORMATION]: { payload: { code: number; data?: MapPlace } };
    [actionType.UPDATE_LOACTION_LIST]: { payload: readonly MapPlace[] };
    [actionType.RESET_LOCATION]: {};
    [actionType.UPDATE_LAT_LON]: { payload: { longitude: number; latitude: number } };
  }
}

/** A place as the map's endpoints answer it; it is handed on whole. */
export interface MapPlace {
  address?: Address;
}

export const locationCodes = { found: 1000, locating: 1101, failed: 400 } as const;

/** How far the search for the device's position is. */
export const locationInformation = (payload: PayloadOf<typeof actionType.UPDATE_LOACTION_INFORMATION>) =>
  actionCreator({ type: actionType.UPDATE_LOACTION_INFORMATION, payload });

export const updateLocationRequset = (places: readonly MapPlace[]) =>
  actionCreator({ type: actionType.UPDATE_LOACTION_LIST, payload: places });

export const resetLocationRequset = () => actionCreator({ type: actionType.RESET_LOCATION });

export const updateLatLon = (payload: PayloadOf<typeof actionType.UPDATE_LAT_LON>) =>
  actionCreator({ type: actionType.UPDATE_LAT_LON, payload });
