import { List, type RecordOf } from 'immutable';
import { apiPaths } from '@/constants/apiPaths';
import { THEME_COLOR } from '@/constants/themeColor';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { NAV_BOTTOM, NAV_BOTTOM_H, NAV_HEIGHT, WINDOW_HEIGHT } from '@/core/utils/sizes';
import type { BannedUser } from './appPayloads';
import { GeneralRemind, type GeneralRemindFields, type HotUpdatePackage } from './appRecords';
import type { InvitingUser, OperationsPopInfo, RolePopInfo } from './popUps';

/** The e-mail address that is tied to the account; none while `cur_email` is empty. */
export type EmailBinding = { cur_email?: string };

/** A banned account goes on as a tourist, so that the user can still write to the feedback. */
export const asTourist = (user: BannedUser) => ({
  ...user,
  isTourist: true,
  access_token: apiPaths.DEFAULT_ACCESS_TOKEN,
  token: apiPaths.DEFAULT_ACCESS_TOKEN,
});

/** A plain object, because records have a method `update` of their own. */
export interface AppState {
  /** Display name of the one dialog now shown by a screen; "" when there is none. */
  currentModal: string;

  remindTokenCancellationModalVisible: boolean;
  remindTokenCancellationMessage: string | null;
  remindBanCancellationModalVisible: boolean;
  remindBanCancellationMessage: string | null;
  /** The banned account as the tourist that the host holds while the dialog is up. */
  banUserTempData: { id?: string } | null;
  remindTouristModalVisible: boolean;
  remindTouristMessage: string | null;
  generalRemind: RecordOf<GeneralRemindFields>;
  vipExpiredRemind: RecordOf<GeneralRemindFields>;
  /** The user offered as a friend; none closes the dialog. */
  addFriendsModal: InvitingUser | null;
  rolePopInfo: RolePopInfo | null;
  operationsPopInfo: OperationsPopInfo | null;
  searchModalVisible: boolean;
  historicalSearchNumbers: List<string>;
  setPasswordVisible: boolean;
  /** Content that the host shares to the feed, waiting for the post composer. */
  shareSquareData: ServerRecord | null;

  squareVideoVisible: boolean;
  /** No native page covers the screens. */
  rnViewAppear: boolean;
  /** 1 in the foreground, 0 in the background. */
  appEnterStatus: number;
  /** 1 from a successful room entry until the user left. */
  enterRoomStatus: number;
  enterChampionshipStatus: number;
  lobalSocketConnection: boolean;

  /** None until the first report after a sign-in. */
  newbieGuideShowLevel: number | null;
  newbieGuideHadFinishCount: number | null;
  /** -1 once the activity is over. */
  userBackActivityShowLevel: number | null;
  userBackHadFinishCount: number;

  update: HotUpdatePackage | null;
  nextUpdate: HotUpdatePackage | null;
  isDownloaded: unknown;
  rnsv: number;

  appHomeStyle: string;
  /** The user's own choice, which the server's does not replace. */
  isLocalAppHomeStyle: boolean;
  appHomeStyleVersion: number;
  hasNewStyle: boolean;

  barStyle: 'dark-content' | 'light-content';
  StatusBarColor: string;
  /** Height of the home content on Android, between header and tab bar. */
  realHeight: number;
  /** Open profile pages whose user has loaded. */
  currentBlurCount: number;
  wolfLaboratoryVisible: boolean;
  userBindedEmail: EmailBinding | null;
  miBaoState: boolean;
  storeGiftState: boolean;
  gestureEnabled: boolean;
}

export const noRemind = GeneralRemind();

export const start: AppState = {
  currentModal: '',
  remindTokenCancellationModalVisible: false,
  remindTokenCancellationMessage: null,
  remindBanCancellationModalVisible: false,
  remindBanCancellationMessage: null,
  banUserTempData: null,
  remindTouristModalVisible: false,
  remindTouristMessage: null,
  generalRemind: noRemind,
  vipExpiredRemind: noRemind,
  addFriendsModal: null,
  rolePopInfo: null,
  operationsPopInfo: null,
  searchModalVisible: false,
  historicalSearchNumbers: List(),
  setPasswordVisible: false,
  shareSquareData: null,
  squareVideoVisible: false,
  rnViewAppear: true,
  appEnterStatus: 1,
  enterRoomStatus: 0,
  enterChampionshipStatus: 0,
  lobalSocketConnection: true,
  newbieGuideShowLevel: null,
  newbieGuideHadFinishCount: 0,
  userBackActivityShowLevel: null,
  userBackHadFinishCount: 0,
  update: null,
  nextUpdate: null,
  isDownloaded: null,
  rnsv: 1,
  appHomeStyle: 'appStyleV3',
  isLocalAppHomeStyle: false,
  appHomeStyleVersion: 1,
  hasNewStyle: false,
  barStyle: 'dark-content',
  StatusBarColor: THEME_COLOR,
  realHeight: WINDOW_HEIGHT - NAV_HEIGHT - NAV_BOTTOM_H - NAV_BOTTOM,
  currentBlurCount: 0,
  wolfLaboratoryVisible: false,
  userBindedEmail: null,
  miBaoState: false,
  storeGiftState: false,
  gestureEnabled: true,
};
