/*
 * Holds the places found by the last search, the outcome of looking for the user's own place, and
 * a pair of coordinates. Separate actions update the three and don't reset one another: clearing
 * the search results keeps the other two.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import type { MapPlace } from '@/features/settings/state/locationActions';

declare global {
  interface Actions {
    [actionType.LOACTION_INFORMATION_ERROR]: { payload: LocationInformation };
  }
}

interface LocationInformation {
  /** 1000 found, 1101 not looked for yet, 400 no permission, no position or no place */
  code: number;
  data?: MapPlace;
}

export interface LocationsFields {
  /** what the last search found, as the server sent it */
  locationList: List<MapPlace>;
  locationInformation: LocationInformation | null;
  longitude: number | null;
  latitude: number | null;
}

const Locations = Record<LocationsFields>(
  { locationList: List(), locationInformation: null, longitude: null, latitude: null },
  'Locations',
);
export type LocationsState = RecordOf<LocationsFields>;

export const locationsReducer = createReducer<LocationsState>(Locations(), {
  // Accepts an array or an immutable List; any other payload empties the list rather than keeping
  // old results.
  [actionType.UPDATE_LOACTION_LIST]: (state, { payload }) =>
    state.set('locationList', List(Array.isArray(payload) || List.isList(payload) ? payload : [])),
  [actionType.RESET_LOCATION]: (state) => state.update('locationList', (places) => places.clear()),
  [actionType.UPDATE_LOACTION_INFORMATION]: (state, { payload }) => state.set('locationInformation', payload),
  // Writes the same field as the action above, so the later of the two wins and code tells the
  // outcome.
  [actionType.LOACTION_INFORMATION_ERROR]: (state, { payload }) => state.set('locationInformation', payload),
  // Both coordinates change together; without a payload the old pair stays.
  [actionType.UPDATE_LAT_LON]: (state, { payload }) =>
    payload ? state.merge({ longitude: payload.longitude, latitude: payload.latitude }) : state,
});
