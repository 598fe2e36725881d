import { legacyActionTypes as legacy } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { simpleApi } from '@/core/api/simpleApi';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk, StoreAction } from '../types';
import type { GuideConfig, LaunchPicture, MomentRoute, PendingLink, WayOnAfterLogin } from './configReducer';

declare global {
  interface Endpoints {
    [apiPaths.FRIEND_VERSION]: { data: { version?: number } | null };
  }
  interface Actions {
    [legacy.ADMINISTRATOR]: { administrator: boolean };
    [legacy.LANGUAGE_CONFIG]: {};
    [legacy.LEANCLOUD_CONFIG]: { leancloudConfig?: { node: string } };
    [legacy.LOCATION_CONFIG]: { location: string };
    [legacy.ENTER_NOVICE_COUNT]: { noviceCount: number };
    [legacy.UPDATE_FRIEND_VERSION]: { friendVersion: number };
    [legacy.UPDATE_NOTICE_VER]: { notice_ver: number };
    [legacy.SHOWMINIGAME]: { showMiniGame: boolean };
    [legacy.DEVELOPERSTATUS]: { developerStatus: boolean };
    [legacy.HAS_SHOWN_KTV]: { hasShowKTV: boolean };
    [legacy.HANDLE_NOTIFY_DATA]: { handleNotifyData: PendingLink | null };
    [legacy.LAUNCHER_SOURCE]: { source: LaunchPicture | null };
    [legacy.LAUNCHER_DEFAULT_SOURCE]: { source: LaunchPicture | null };
    [legacy.MOMENT_NAV_DATA]: { momentNavData: MomentRoute | null };
    [legacy.SET_GUIDE_CONFIG]: { value: GuideConfig };
    [legacy.ACTION_UPDATE_JUDGE_SOUND]: { value: string };
    [legacy.ACTION_RESETAPP_UI_CONFIG]: { data: WayOnAfterLogin | null };
    [legacy.ACTION_UPDATE_LOCAL_THEME]: { data: unknown; needSave: boolean };
    [legacy.ACTION_UPDATE_AUTHORITY]: { authorityType: string; authority: boolean };
    [legacy.ACTION_SET_NOTIFY_MODAL_VISIBLE]: { visible: boolean };
    [legacy.ACTION_CLOSE_USER_JOIN_FAMILY]: { visible: boolean };
  }
}

const send =
  (action: StoreAction): AppThunk =>
  (dispatch) => {
    dispatch(action);
  };

/** The server's version of the friend list, against which the stored list is compared. */
export const initFriendVersion = (): AppThunk => (dispatch, getState) => {
  const isSameUser = watchSignIn(getState);
  simpleApi.get(apiPaths.FRIEND_VERSION, (code, _message, data) => {
    if (isSameUser() && code === SUCCESS && data?.version != null)
      dispatch(updateFriendVersion(data.version));
  });
};

export const isTraditional = () => send({ type: legacy.LANGUAGE_CONFIG });

export const leancloudConfig = (config?: { node: string }) =>
  send({ type: legacy.LEANCLOUD_CONFIG, leancloudConfig: config });

export const location = (place: string) => send({ type: legacy.LOCATION_CONFIG, location: place });

export const updateEnterNoviceCount = (count: number) =>
  send({ type: legacy.ENTER_NOVICE_COUNT, noviceCount: count });

export const updateFriendVersion = (version: number) =>
  send({ type: legacy.UPDATE_FRIEND_VERSION, friendVersion: version });

export const updateNoticeVer = (version: number) =>
  send({ type: legacy.UPDATE_NOTICE_VER, notice_ver: version });

export const openMiniGameConfig = (show: boolean) => send({ type: legacy.SHOWMINIGAME, showMiniGame: show });

/** The host learns of it when the creator is called, not when its result is dispatched. */
export function administratorConfig(administrator: boolean): AppThunk {
  sendMessage({
    action: 'UPDATE_ADMINISTRATOR_STATUS',
    params: { administrator },
    type: 'RN_Native',
  });
  return send({ type: legacy.ADMINISTRATOR, administrator });
}

export const developerStatus = (flag: boolean) =>
  send({ type: legacy.DEVELOPERSTATUS, developerStatus: flag });

export const showNewKTVConfig = (flag: boolean) => send({ type: legacy.HAS_SHOWN_KTV, hasShowKTV: flag });

/** Parks an in-app link until a home screen is up; none empties the place. */
export const handeNotifyConfig = (link: PendingLink | null) =>
  send({ type: legacy.HANDLE_NOTIFY_DATA, handleNotifyData: link });

export const launcherSource = (source: LaunchPicture | null) =>
  send({ type: legacy.LAUNCHER_SOURCE, source });

export const launcherDefaultSource = (source: LaunchPicture | null) =>
  send({ type: legacy.LAUNCHER_DEFAULT_SOURCE, source });

export const MomentNavData = (data: MomentRoute | null) =>
  send({ type: legacy.MOMENT_NAV_DATA, momentNavData: data });

export const setGuideConfig = (value: GuideConfig) => send({ type: legacy.SET_GUIDE_CONFIG, value });

export const updateJudgeSound = (value: string) => send({ type: legacy.ACTION_UPDATE_JUDGE_SOUND, value });

export const touristLoginResetAppUI = (data: WayOnAfterLogin | null) =>
  send({ type: legacy.ACTION_RESETAPP_UI_CONFIG, data });

export const updateLocalTheme = (data: unknown, needSave = true) =>
  send({ type: legacy.ACTION_UPDATE_LOCAL_THEME, data, needSave });

export const updateAuthority = (authorityType: string, authority: boolean) =>
  send({ type: legacy.ACTION_UPDATE_AUTHORITY, authorityType, authority });

export const setNotifModalVisible = (visible = false) =>
  send({ type: legacy.ACTION_SET_NOTIFY_MODAL_VISIBLE, visible });

export const updateCloseUserJoinFamily = (visible = false) =>
  send({ type: legacy.ACTION_CLOSE_USER_JOIN_FAMILY, visible });
