import type { actionType } from '@/constants/actionTypes';
import { legacyStorageKeys, storageKeys } from '@/constants/storageKeys';
import { onSetLocation } from '@/core/host/rnToNativeUtils';
import { DB, legacyStorage } from '@/core/storage';
import {
  type LoginRecord,
  setAppStyle,
  setSignedOnDeviceId,
  updateAggrement,
  updateAppHistoricalSearchNumbers,
  updateBattleLabelReadTime,
  updateLoginHistoryNumber,
  updateLoginType,
} from '@/core/store/state/appActions';
import {
  administratorConfig,
  developerStatus,
  location,
  openMiniGameConfig,
  setGuideConfig,
  updateNoticeVer,
} from '@/core/store/state/configActions';
import type { GuideConfig } from '@/core/store/state/configReducer';
import type { AppDispatch, PayloadOf } from '@/core/store/types';
import { guarded } from '@/core/utils/guarded';
import { applyJudgeSound, isRoomSwitchOn, tellRoomSwitch } from '@/features/settings/state/roomPreferences';
import { updateProfileMode } from '@/features/settings/state/themeActions';
import { updateAudioFavoritesHintStatus } from '@/features/square/state/squareMediaActions';

type LoginNumbers = PayloadOf<typeof actionType.UPDATE_LOGIN_NUMBER_HISTORY>['list'];

/** What the device keeps under each key. */
interface Stored {
  [storageKeys.APP_UI_STYLE]: { style?: string };
  [storageKeys.AGGREMENT_STATUS]: { aggrement?: boolean };
  [storageKeys.LOGIN_TYPE]: LoginRecord;
  [storageKeys.LOGIN_ID_HISTORY]: LoginNumbers;
  [storageKeys.LOGIN_PHONE_HISTORY]: LoginNumbers;
  [storageKeys.OPEN_MINI_GAME]: { showMiniGame?: boolean };
  [storageKeys.ADMINISTRATOR_CONFIG]: { administrator?: boolean; developer?: boolean };
  [storageKeys.VIDEO_GUIDE_DATA]: GuideConfig;
  [storageKeys.JUDGE_SOUND]: string;
  [storageKeys.PROFILE_MODE]: { mode?: string };
  [storageKeys.PLAYER_FAVORITES_HINT]: unknown;
  [storageKeys.SWITCH_ROOM_STATUS]: { status?: boolean };
  [storageKeys.WELCOME_EFFECT_STATUS]: { status?: boolean };
  [storageKeys.HISTORICAL_SEARCH_NUMBERS]: { numbers?: string[] };
  [storageKeys.BATTLE_LABEL_READ_TIME]: { time?: number };
}

/** What the app does with a stored value at start; null when nothing is stored. */
type Preferences = {
  readonly [Key in keyof Stored]?: (value: Stored[Key] | null, dispatch: AppDispatch) => void;
};

/** The looks that the first screens need. */
export const firstPreferences: Preferences = {
  [storageKeys.APP_UI_STYLE](stored, dispatch) {
    if (stored?.style) dispatch(setAppStyle({ style: stored.style, isLocalAppHomeStyle: true }));
  },
  [storageKeys.AGGREMENT_STATUS](stored, dispatch) {
    if (stored?.aggrement === true) dispatch(updateAggrement(true, true));
  },
};

export const laterPreferences: Preferences = {
  [storageKeys.LOGIN_TYPE](stored, dispatch) {
    if (stored?.loginType) dispatch(updateLoginType({ ...stored, account: true }));
  },
  [storageKeys.LOGIN_ID_HISTORY](list, dispatch) {
    dispatch(updateLoginHistoryNumber({ type: 'id', action: 'all', list: list ?? [] }));
  },
  [storageKeys.LOGIN_PHONE_HISTORY](list, dispatch) {
    dispatch(updateLoginHistoryNumber({ type: 'phone', action: 'all', list: list ?? [] }));
  },
  [storageKeys.OPEN_MINI_GAME](stored, dispatch) {
    dispatch(openMiniGameConfig(stored?.showMiniGame ?? false));
  },
  [storageKeys.ADMINISTRATOR_CONFIG](stored, dispatch) {
    dispatch(administratorConfig(stored?.administrator ?? false));
    dispatch(developerStatus(stored?.developer ?? false));
  },
  [storageKeys.VIDEO_GUIDE_DATA](stored, dispatch) {
    if (stored) dispatch(setGuideConfig(stored));
  },
  [storageKeys.JUDGE_SOUND](stored, dispatch) {
    dispatch(applyJudgeSound(stored));
  },
  [storageKeys.PROFILE_MODE](stored, dispatch) {
    dispatch(updateProfileMode({ mode: stored?.mode || 'dark' }));
  },
  [storageKeys.PLAYER_FAVORITES_HINT](stored, dispatch) {
    if (stored) dispatch(updateAudioFavoritesHintStatus(1));
  },
  [storageKeys.SWITCH_ROOM_STATUS](stored) {
    tellRoomSwitch(storageKeys.SWITCH_ROOM_STATUS, isRoomSwitchOn(stored));
  },
  [storageKeys.WELCOME_EFFECT_STATUS](stored) {
    tellRoomSwitch(storageKeys.WELCOME_EFFECT_STATUS, isRoomSwitchOn(stored));
  },
  [storageKeys.HISTORICAL_SEARCH_NUMBERS](stored, dispatch) {
    if (stored?.numbers) dispatch(updateAppHistoricalSearchNumbers(stored.numbers));
  },
  [storageKeys.BATTLE_LABEL_READ_TIME](stored, dispatch) {
    if (stored?.time) dispatch(updateBattleLabelReadTime(stored.time));
  },
};

/** Reads all of them in one go; a device that can't read its storage starts as a new one. */
export async function applyPreferences(preferences: Preferences, dispatch: AppDispatch): Promise<void> {
  const keys = Object.keys(preferences) as (keyof Stored)[];
  const stored = await DB.multiGet<Stored>(keys).catch(() => null);
  const apply = <Key extends keyof Stored>(key: Key) => preferences[key]?.(stored?.[key] ?? null, dispatch);
  // Each acts on its own: a value that makes no sense must not stop the others.
  for (const key of keys) guarded(() => apply(key));
}

/** `applyPreferences` for what older storage functions keep, and for an id that must stay a text. */
export async function applyOlderPreferences(dispatch: AppDispatch): Promise<void> {
  legacyStorage.getStorageData<{ location?: string }>(legacyStorageKeys.DEVELOPER_CONFIG, (stored) => {
    if (!stored?.location) return;
    dispatch(location(stored.location));
    onSetLocation(stored.location);
  });
  legacyStorage.getStorageData<{ notice_ver?: number }>(legacyStorageKeys.NOTICE_VER_CONFIG, (stored) => {
    if (stored?.notice_ver) dispatch(updateNoticeVer(stored.notice_ver));
  });
  const id = await DB.get<string>(storageKeys.SIGNED_ON_DEVICE_ID, true).catch(() => null);
  if (id) dispatch(setSignedOnDeviceId({ id }));
}
