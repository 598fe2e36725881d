import { Constant } from '@/constants/constant';
import { legacyStorageKeys } from '@/constants/storageKeys';
// Not the whole bridge: its sign-in builds on this module.
import { updateRequestUrl } from '@/core/host/rnToNativeUtils/appServices';
import { onErrorReport, onStatistics } from '@/core/host/rnToNativeUtils/reports';
import { orderedStore } from './orderedStore';

type Done = () => void;

const keys = legacyStorageKeys;
const CHAT_DATA = 'chat_data';

/** The host restarts its connections on a new API host; it gets the time to store the choice first. */
const HOST_CHANGE_DELAY = 1500;

/** Writes whose outcome nobody waits for. */
function write(key: string, text: string, done?: Done): void {
  orderedStore.set(key, text).then(done, () => {});
}

/** The older storage functions, each bound to its key. They answer through callbacks and never raise. */
export const legacyStorage = {
  /** Sign-out: the record becomes an empty text, which reads as none. */
  removeUserInfo(done?: Done): void {
    orderedStore.set(keys.USER_INFO, '').then(done, () => onStatistics(Constant.REMOVE_USER_ERROR));
  },
  /** `done` gets the error when the record could not be stored. */
  saveUserInfo(json: string, done?: (error?: unknown) => void): void {
    orderedStore.set(keys.USER_INFO, json).then(
      () => done?.(),
      (error) => {
        onErrorReport('保存用户信息:', error);
        done?.(error);
      },
    );
  },
  updateUserInfo: (json: string): void => legacyStorage.saveUserInfo(json),
  saveCountryData: (text: string): void => write(keys.COUNTRY_DATA, text),
  saveLoginState: (text: string): void => write(keys.LOGIN_STATE, text),
  saveLeanCloudNode: (text: string): void => write(keys.LEANCLOUD_NODE, text),
  setTouristConfig: (text: string): void => write(keys.TOURIST_CONFIG, text),
  setNewUserConfig: (text: string): void => write(keys.NEW_USER_CONFIG, text),
  setDeveloperConfig: (text: string): void => write(keys.DEVELOPER_CONFIG, text),
  saveNoticeData: (text: string): void => write(keys.NOTICE_VER_CONFIG, text),
  removeSignTourist: (done?: Done): void => write(keys.TOURIST_DATA, '', done),
  removeChatData: (): void => write(CHAT_DATA, ''),
  needShowLikeConfiguration: (): void => write(keys.LIKE_CONFIGURATION, 'true'),

  /** `done` gets null for everything that can't be read: nothing stored, an empty text, no JSON. */
  getStorageData<Value = unknown>(key: string, done: (value: Value | null) => void): void {
    orderedStore.get(key).then(
      (text) => done(parse(text)),
      () => done(null),
    );
  },

  /** Stores the API host chosen on the developer screen, then tells the host application. */
  updateHost(host: object, url: string, done?: (isSaved: boolean) => void): void {
    orderedStore.set(keys.HOST_URL, JSON.stringify(host)).then(
      () => {
        setTimeout(() => updateRequestUrl(url), HOST_CHANGE_DELAY);
        done?.(true);
      },
      () => done?.(false),
    );
  },
};

function parse<Value>(text: string | null): Value | null {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
