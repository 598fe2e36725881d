import { settings } from '@/constants/settings';
import { storageKeys } from '@/constants/storageKeys';
import type { HostUser } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { DB, legacyStorage } from '@/core/storage';
import { guarded } from '@/core/utils/guarded';
import { textOf } from '@/core/utils/values';
import { filterType } from '../globalSocketFilter';
import { setOwnUser } from './ownUser';
import { callHost, sendMessage } from './transport';

/** What the host's services need to sign the user in; callers add fields such as `avatar_box`. */
export interface LoginInfo extends Partial<HostUser> {
  access_token?: string;
  [extra: string]: unknown;
}

/** Tells the host who has signed in. The screens call it after every sign-in, tourists included. */
export function initUserInfoToNative(
  userId: string,
  name: string,
  sex: unknown,
  image: string | null | undefined,
  token: string,
  uid: string | number,
  isNewUser = false,
  extra: object = {},
): void {
  const user: HostUser = {
    image: image || '',
    id: userId,
    sex: sex === 1 || sex === 2 ? sex : 2,
    name,
    uid,
    isTourist: token === settings.defaultAccessToken,
    token,
    isNewUser,
  };
  setOwnUser(user);
  initUserData(user);
  guarded(() => loginSuccess({ ...user, access_token: token, ...extra }));
  sendMessage({ action: 'ACTION_RN_FILTER_LOBAL_MESSAGE', params: { data: filterType } });
  if (!user.isTourist) rememberOnDevice(userId).catch(() => {});
}

async function rememberOnDevice(userId: string): Promise<void> {
  DB.put(storageKeys.SIGNED_ON_DEVICE_ID, userId).catch(() => {});
  const known = await DB.get<Record<string, { userId: string }>>(storageKeys.REQUEST_FRIEND_SERVER_DATA);
  if (!known?.[userId]) {
    await DB.put(storageKeys.REQUEST_FRIEND_SERVER_DATA, { ...known, [userId]: { userId } });
  }
}

export function initUserData(user: object): void {
  guarded(() => callHost('initUserData', JSON.stringify(user)));
}

/** Signs the user in to the host's services; older hosts take the fields one by one. */
export function loginSuccess(user: LoginInfo = {}): void {
  if (callHost('syncLoginInfo', JSON.stringify(user))) return;
  const { sex, isTourist = false } = user;
  const id = textOf(user.id);
  const name = textOf(user.name);
  const image = textOf(user.image);
  const token = textOf(user.access_token);
  if (isIOS()) callHost('loginSuccess', id, name, sex || 1, image, token, isTourist);
  else callHost('initLeanCloud', token, isTourist, id, name, sex || 1, image);
}

/** What the iOS host answers: the first value is a flag with some hosts and an error with others. */
export const mayLogout = (first: unknown, result?: number): boolean =>
  first === true || (!first && result === 1);

/** Asks the host whether the user may go now, and if so signs them out there. */
export function nativeLogout(userId = ''): void {
  if (isIOS()) {
    callHost('couldLogout', (...answer) => {
      if (mayLogout(...answer)) sendLogout();
    });
  } else {
    callHost('permissionExit', (result) => {
      if (result !== 0) return;
      if (userId) closeLeanCloud(userId);
      sendLogout();
    });
  }
}

function sendLogout(): void {
  sendMessage({ action: 'ACTION_LOGIN_OUT', type: 'RN_Native' });
}

/** Ends the user's chat connection and takes their notifications away. */
export function closeLeanCloud(userId: string): void {
  if (isIOS()) return;
  guarded(() => callHost('closeLeanCloud', textOf(userId)));
  guarded(() => callHost('clearAllNotification'));
}

/** The temporary chat id of a banned user, while the notice is open. */
export function setHeaderPrivacyKey(key = ''): void {
  if (!isIOS()) callHost('setHeaderPrivacyKey', textOf(key));
}

/** Puts a chosen region in place of the device's, also for the next starts. */
export function onSetLocation(location: string | null | undefined): void {
  if (!location) return;
  guarded(() => callHost('setLocation', textOf(location)));
  legacyStorage.setDeveloperConfig(JSON.stringify({ location }));
}
