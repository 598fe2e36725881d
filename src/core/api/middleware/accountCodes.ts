import type { ApiResponse } from '@/core/api/callApi';
import { checkReactModalAllowed, sendMessage, showToast } from '@/core/host/rnToNativeUtils';
import { isIOS } from '@/core/platform/system';
import { showTokenCancellation } from '@/core/store/state/appActions';
import type { RootState } from '@/core/store/types';
import type { Next } from './delivery';

export const messageOf = ({ message, msg }: ApiResponse): string => message || msg || '';

let notices = 0;

/**
 * Called when a request goes out; tells the user when its answer says that the sign-in has expired. Of several
 * requests under way one is told, and none that went out with a token that has been replaced since. The sign-in ends
 * when the user answers the dialog.
 */
export function watchExpiry(getState: () => RootState, next: Next): (response: ApiResponse) => void {
  const began = notices;
  const { token } = getState().userInfoReducer;
  return (response) => {
    const { app, userInfoReducer } = getState();
    const isKnown = app.remindTokenCancellationModalVisible || notices !== began;
    if (isKnown || !userInfoReducer.data || userInfoReducer.token !== token) return;
    notices += 1;
    tellExpiry(messageOf(response), next);
  };
}

function tellExpiry(message: string, next: Next): void {
  if (!isIOS()) {
    sendMessage({ action: 'ACTION_TOKEN_INVALID', params: {}, type: 'RN_Native' });
    next(showTokenCancellation(message));
    return;
  }
  // On iOS a page of the host may be on top, where no dialog of this app can open.
  checkReactModalAllowed({ force: true }, (error: unknown, answer?: string) => {
    if (!error && allows(answer)) next(showTokenCancellation(message));
    showToast(message);
  });
}

function allows(answer: string | undefined): boolean {
  try {
    return JSON.parse(answer ?? '').allow === true;
  } catch {
    return false;
  }
}
