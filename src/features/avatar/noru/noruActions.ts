/*
 * Holds the thunks behind the Avatar3D screen: saving the display choice, launching the companion
 * app and recording which dress version was seen. The first two ask the server through askForUser,
 * and the launch then goes to the native side as a message. The seen version goes both to storage,
 * under the user's id, and to the store.
 */
import { apiPaths } from '@/constants/apiPaths';
import { settings } from '@/constants/settings';
import { storageKeys } from '@/constants/storageKeys';
import { askForUser } from '@/core/api/askForUser';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { DB } from '@/core/storage';
import type { AppThunk } from '@/core/store/types';
import { updateNoruDerssVersion } from '@/features/settings/state/themeActions';
import { refreshUser } from '@/socialData/state/refreshUser';
import { userIdOf } from '@/socialData/state/selectors';

declare global {
  interface Endpoints {
    [apiPaths.API_NORU_CONFIG_UPDATE]: { body: { noru_display: boolean } };
    [apiPaths.API_GET_THIRD_CODE]: {
      body: { action: 'edit_dress'; type: 'noru' };
      data: { code?: string } | null;
    };
  }
}

export const setAvatar3D =
  (noru_display: boolean): AppThunk =>
  (dispatch) =>
    dispatch(
      askForUser({
        api: apiPaths.API_NORU_CONFIG_UPDATE,
        body: { noru_display },
        // Loads the user again, so that the store catches up with the saved choice.
        success: () => dispatch(refreshUser()),
      }),
    );

function launch(code: string): void {
  const { scheme, packageId } = settings.companionApp;
  sendMessage({ action: 'ACTION_LAUNCH_APP', params: { app_schemes: scheme, package_id: packageId, code } });
}

/** Without a one-time code the companion app starts all the same. */
export const launchNoru = () =>
  askForUser({
    api: apiPaths.API_GET_THIRD_CODE,
    method: 'GET',
    body: { action: 'edit_dress', type: 'noru' },
    // The answer may come after the user has left the screen; another app must not open then.
    success: ({ data }, isInFront) => isInFront() && launch(data?.code ?? ''),
    fail: (_failure, isInFront) => isInFront() && launch(''),
  });

/** The user has seen the dress items that the server lists now. */
export const markDressSeen = (): AppThunk => (dispatch, getState) => {
  // With a version of 0 there is nothing to record, and an earlier record stays untouched.
  const version = getState().appTheme.noruVersion;
  if (!version) return;
  // Neither awaited nor reported: if storage fails, the store is still updated for this session.
  storeSeenVersion(userIdOf(getState()), version).catch(() => {});
  dispatch(updateNoruDerssVersion({ version }));
};

async function storeSeenVersion(userId: string, version: number): Promise<void> {
  const stored = await DB.get<unknown>(storageKeys.USED_AVATAR_3D);
  // Entries of other users are kept by the spread below. Null counts as an object for typeof but
  // spreads to nothing, while an array or a string is replaced by a fresh record.
  const others = typeof stored === 'object' && !Array.isArray(stored) ? stored : null;
  await DB.put(storageKeys.USED_AVATAR_3D, { ...others, [userId]: { version } });
}
