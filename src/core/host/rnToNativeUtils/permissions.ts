import type { HostCallback } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { guarded } from '@/core/utils/guarded';
import { callHost, fireAndForget, sendMessage, toastMissingMethod } from './transport';

/** Called right before the camera or the photos open. */
export function checkPermissions(kind: 'camera' | 'photo_album'): void {
  if (!isIOS()) return;
  sendMessage({
    action: 'EVENT_CHECK_PERMISSIONS',
    type: 'RN_Native',
    options: fireAndForget,
    params: { type: kind },
  });
}

/** Answers 1 when the permission is granted. Android never answers. */
export function getAuthState(
  kind: 'photo' | 'location' | 'notification',
  callback: HostCallback<number>,
): void {
  if (isIOS()) callHost('getAuthState', kind, callback);
}

/** Answers whether notifications are switched on. */
export function checkNotifyAuthority(callback: HostCallback<boolean>): void {
  if (isIOS()) getAuthState('notification', (error, state) => callback(error, Number(state) === 1));
  else callHost('isNotifyEnabled', callback);
}

/** Asks for what the app needs from the start. */
export function onApplyPermission(): void {
  guarded(() => callHost(isIOS() ? 'checkPermission' : 'applyPermission'));
}

/** Answers `{allow}` as JSON text: whether a dialog may cover what the host shows. */
export function checkReactModalAllowed(options: object, callback: HostCallback): void {
  if (isIOS()) callHost('checkReactModalAllowed', JSON.stringify(options), callback);
  else toastMissingMethod();
}

/** Answers `{latitude, longitude}` as JSON text. */
export function getAndroidCurrentPosition(callback: HostCallback): void {
  if (!isIOS()) callHost('getCurrentPosition', callback);
}
