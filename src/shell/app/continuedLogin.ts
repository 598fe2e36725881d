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

/** The last day on which a visit was reported, and whose. */
interface Reported {
  time?: number;
  ids?: readonly string[];
}

/** By the device's calendar. One that was set ahead for a while must not silence the days until then. */
const isToday = (time = 0) => new Date(time).toDateString() === new Date().toDateString();

/** Counts the days on which the user came back: reports the first visit of each day. */
export function reportContinuedLogin({ getState }: { getState: () => RootState }): void {
  const { data: user, isTourist } = getState().userInfoReducer;
  if (!user?.id || isTourist) return;
  legacyStorage.getStorageData<Reported>(legacyStorageKeys.LOGIN_STATE, (last) => {
    const ids = (isToday(last?.time) && last?.ids) || [];
    if (ids.includes(user.id)) return;
    simpleApi.get(
      `${apiPaths.API_TASK_DO}?type=continue_login`,
      (code) => {
        if (code === SUCCESS)
          legacyStorage.saveLoginState(JSON.stringify({ time: Date.now(), ids: [...ids, user.id] }));
      },
      () => {},
    );
  });
}
