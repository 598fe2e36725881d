import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { getAndroidCurrentPosition, getAuthState } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import type { HostCallback } from '@/core/platform/hostTypes';
import { type Position, position } from '@/core/platform/position';
import { isIOS } from '@/core/platform/system';
import type { AppThunk } from '@/core/store/types';
import { parseJson } from '@/core/utils/parseJson';
import { withTimeout } from '@/core/utils/withTimeout';
import { locationCodes, locationInformation, type MapPlace } from '../state/locationActions';

declare global {
  interface Endpoints {
    [apiPaths.API_MAP_REVERSE]: { body: { lat: number; lon: number }; data: MapPlace | null };
  }
}

const POSITION_TIMEOUT = 20_000;
const ALLOWED = 1;

const askHost = <Result>(ask: (callback: HostCallback<Result>) => void) =>
  new Promise<Result | undefined>((resolve) => ask((error, result) => resolve(error ? undefined : result)));

async function isAllowed(): Promise<boolean> {
  if (!isIOS()) return position.askPermission();
  const state = askHost<number>((answer) => getAuthState('location', answer));
  return (await withTimeout(state, POSITION_TIMEOUT)) === ALLOWED;
}

const readPosition = async (): Promise<Partial<Position> | null | undefined> =>
  isIOS() ? position.read() : parseJson(await askHost(getAndroidCurrentPosition));

const requestLatLon =
  (lat: number, lon: number): AppThunk =>
  (dispatch) => {
    let place: MapPlace | null = null;
    dispatch(
      callApi({
        api: apiPaths.API_MAP_REVERSE,
        body: { lat, lon },
        success: ({ data }) => {
          place = data;
        },
        fail: () => {},
        done: () =>
          dispatch(
            locationInformation(
              place ? { code: locationCodes.found, data: place } : { code: locationCodes.failed },
            ),
          ),
      }),
    );
  };

/**
 * Finds the place where the device is. One found before stays on show meanwhile. With `isWanted` the user has asked
 * for it, and learns how to allow it: the system asks only once or twice.
 */
export const locationPermission =
  ({ isWanted = false } = {}): AppThunk =>
  async (dispatch, getState) => {
    const known = getState().locations.locationInformation;
    if (known && known.code !== locationCodes.found)
      dispatch(locationInformation({ code: locationCodes.locating }));
    const mayLocate = await isAllowed().catch(() => false);
    if (!mayLocate && isWanted) toast('无法获取位置，请在系统设置中允许');
    const found = mayLocate ? await withTimeout(readPosition(), POSITION_TIMEOUT).catch(() => null) : null;
    const lat = Number.parseFloat(String(found?.latitude));
    const lon = Number.parseFloat(String(found?.longitude));
    if (Number.isFinite(lat) && Number.isFinite(lon)) dispatch(requestLatLon(lat, lon));
    else dispatch(locationInformation({ code: locationCodes.failed }));
  };
