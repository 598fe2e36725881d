import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { legacyStorageKeys } from '@/constants/storageKeys';
import { simpleApi } from '@/core/api/simpleApi';
import { legacyStorage } from '@/core/storage';
import type { RootState } from '@/core/store/types';

declare global {
  interface Endpoints {
    [apiPaths.API_TASK_DO]: {};
  }
}

/** Whether `now` is on a later date than `then`, by the device's calendar. */
function isLaterDate(now: Date, then: Date): boolean {
  return new Date(now).setHours(0, 0, 0, 0) > new Date(then).setHours(0, 0, 0, 0);
}

/** Counts the days on which the user came back: reports the first visit of each day. */
export function reportContinuedLogin({ getState }: { getState: () => RootState }): void {
  const { data: user, isTourist } = getState().userInfoReducer;
  if (!user?.id || isTourist) return;
  legacyStorage.getStorageData<{ time?: number }>(legacyStorageKeys.LOGIN_STATE, (last) => {
    if (last?.time && !isLaterDate(new Date(), new Date(last.time))) return;
    simpleApi.get(
      `${apiPaths.API_TASK_DO}?type=continue_login`,
      (code) => {
        if (code === SUCCESS) legacyStorage.saveLoginState(JSON.stringify({ time: Date.now() }));
      },
      () => {},
    );
  });
}
