import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes as legacy, newActionTypes } from '@/constants/actionTypes';
import type { ServerRecord } from '@/core/platform/hostTypes';
import type { Answered } from '@/core/store/types';
import { textOf } from '@/core/utils/values';
import { readRows } from '../answers';
import { createReducer } from '../createReducer';

declare global {
  interface Endpoints {
    '/report/info': { data: { report_types?: ReportType[] } | null };
  }
  interface Actions {
    [newActionTypes.UPDATE_REPORT_INFO_CONFIG]: Answered<'/report/info'>;
    [legacy.VERSION_DATA]: { versionName: string };
    [legacy.NEW_USER_CONFIG]: {};
  }
}

/** An in-app link that waits until a home screen is up. */
export interface PendingLink {
  /** the link's kind as its caller gave it */
  type?: number | string | null;
  url?: string | null;
  /** who asked for it */
  source?: string;
  popData: ServerRecord;
  allParams: ServerRecord;
}

/** A file on the device, or a picture of the bundle. */
export type LaunchPicture = { uri: string } | number;

/** The page of posts that the host opened from a room. */
export type MomentRoute = { key: string };

/** By room type: whether its video guide is still wanted. */
export type GuideConfig = { [type: string]: { showAgain?: boolean } | undefined };

/** How the app goes on after a tourist has signed in. */
export interface WayOnAfterLogin {
  /** With false it goes back to where the user was. */
  resetApp?: boolean;
  /** The screen that asked for the sign-in. */
  currentPageKey?: string;
}

interface ReportType {
  type: string;
  content: string;
}

export interface ConfigFields {
  version_name: string;
  leanCloud_node: string;
  location: string;
  enter_novice_count: number;
  isNewUser: boolean;
  isTraditional: boolean;
  friendVersion: number;
  newNoticeVer: number;
  showMiniGame: boolean;
  administrator: boolean;
  hasShowKTV: boolean;
  handleNotifyData: PendingLink | null;
  launcherSource: LaunchPicture | null;
  defaultLauncherSource: LaunchPicture | null;
  momentNavData: MomentRoute | null;
  guideConfig: GuideConfig;
  developer: boolean;
  /** the judge's voice in games */
  judgeSound: string;
  resetAppUIConfig: WayOnAfterLogin | null;
  authority: { notify: boolean };
  /** Reasons that a report of a user can give. */
  reportTypes: readonly ReportType[];
  notifyModalVisible: boolean;
  closeUserJoinFamily: boolean;
}

const builtInReportTypes: readonly ReportType[] = [
  { type: 'advertising', content: '廣告' },
  { type: 'escape', content: '逃跑' },
  { type: 'pom', content: '色情' },
  { type: 'fraud', content: '欺詐' },
  { type: 'group', content: '開黑' },
  { type: 'abuse', content: '辱罵' },
  { type: 'silence', content: '黑麥' },
  { type: 'detail', content: '違規內容' },
  { type: 'operation', content: '違規行爲' },
];

const ConfigState = Record<ConfigFields>(
  {
    version_name: '1.0',
    leanCloud_node: 'cn',
    location: '',
    enter_novice_count: 0,
    isNewUser: false,
    isTraditional: false,
    friendVersion: 0,
    newNoticeVer: 0,
    showMiniGame: false,
    administrator: false,
    hasShowKTV: true,
    handleNotifyData: null,
    launcherSource: null,
    defaultLauncherSource: null,
    momentNavData: null,
    guideConfig: {},
    developer: false,
    judgeSound: 'classic',
    resetAppUIConfig: null,
    authority: { notify: true },
    reportTypes: builtInReportTypes,
    notifyModalVisible: false,
    closeUserJoinFamily: false,
  },
  'ConfigState',
);

export type ConfigState = RecordOf<ConfigFields>;

/** Flags that many screens share; a sign-out keeps nearly all of them. */
export const configReducer = createReducer<ConfigState>(ConfigState(), {
  [legacy.VERSION_DATA]: (state, action) => state.set('version_name', action.versionName),
  [legacy.LEANCLOUD_CONFIG]: (state, action) =>
    state.set('leanCloud_node', action.leancloudConfig ? action.leancloudConfig.node : 'cn'),
  [legacy.LOCATION_CONFIG]: (state, action) => state.set('location', action.location),
  [legacy.ENTER_NOVICE_COUNT]: (state, action) => state.set('enter_novice_count', action.noviceCount),
  [legacy.NEW_USER_CONFIG]: (state) => state.set('isNewUser', true),
  [legacy.LANGUAGE_CONFIG]: (state) => state.set('isTraditional', true),
  [legacy.UPDATE_FRIEND_VERSION]: (state, action) => state.set('friendVersion', action.friendVersion),
  [legacy.UPDATE_NOTICE_VER]: (state, action) => state.set('newNoticeVer', action.notice_ver),
  [legacy.SHOWMINIGAME]: (state, action) => state.set('showMiniGame', action.showMiniGame),
  [legacy.ADMINISTRATOR]: (state, action) => state.set('administrator', action.administrator),
  [legacy.HAS_SHOWN_KTV]: (state, action) => state.set('hasShowKTV', action.hasShowKTV),
  [legacy.HANDLE_NOTIFY_DATA]: (state, action) => state.set('handleNotifyData', action.handleNotifyData),
  [legacy.LAUNCHER_SOURCE]: (state, action) => state.set('launcherSource', action.source),
  [legacy.LAUNCHER_DEFAULT_SOURCE]: (state, action) => state.set('defaultLauncherSource', action.source),
  [legacy.MOMENT_NAV_DATA]: (state, action) => state.set('momentNavData', action.momentNavData),
  [legacy.SET_GUIDE_CONFIG]: (state, action) => state.set('guideConfig', action.value),
  [legacy.DEVELOPERSTATUS]: (state, action) => state.set('developer', action.developerStatus),
  [legacy.ACTION_UPDATE_JUDGE_SOUND]: (state, action) => state.set('judgeSound', action.value),
  [legacy.ACTION_RESETAPP_UI_CONFIG]: (state, action) => state.set('resetAppUIConfig', action.data),
  [legacy.ACTION_UPDATE_AUTHORITY]: (state, action) =>
    action.authorityType === 'notify' && action.authority !== state.authority.notify
      ? state.set('authority', { ...state.authority, notify: action.authority })
      : state,
  [newActionTypes.UPDATE_REPORT_INFO_CONFIG]: (state, { response }) =>
    state.set(
      'reportTypes',
      readRows(response?.data?.report_types)?.filter(({ content }) => textOf(content)) ?? builtInReportTypes,
    ),
  [legacy.ACTION_SET_NOTIFY_MODAL_VISIBLE]: (state, action) =>
    state.set('notifyModalVisible', action.visible || false),
  [legacy.ACTION_CLOSE_USER_JOIN_FAMILY]: (state, action) =>
    state.set('closeUserJoinFamily', action.visible || false),
  /** A waiting link stays and runs once the next home screen is up. */
  [actionType.USER_LOGOUT]: (state) => state.merge({ resetAppUIConfig: null, friendVersion: 0 }),
});
