import type { ApiResponse } from '@/core/api/callApi';
import { checkReactModalAllowed, sendMessage, showToast } from '@/core/host/rnToNativeUtils';
import { isIOS } from '@/core/platform/system';
import { showTokenCancellation } from '@/core/store/state/appActions';
import type { Next } from './delivery';
import type { ApiRequest } from './request';

export const messageOf = ({ message, msg }: ApiResponse): string => message || msg || '';

/** The sign-in has expired. The user is told once; it ends when they answer the dialog. */
export function remindOfExpiry({ state }: ApiRequest, response: ApiResponse, next: Next): void {
  const { app, userInfoReducer } = state;
  if (app.remindTokenCancellationModalVisible || !userInfoReducer.data) return;
  const message = messageOf(response);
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
