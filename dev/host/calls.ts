/*
 * Plays the native side of the app's calls in the browser, as one table from call name to
 * function. Calls that ask for something get their answer through a callback, and those answered
 * in this table go through `later`, so the reply comes after the call has returned. Calls that
 * would open a native page show a card or screen here, and the rest do nothing.
 * `sendMessageToNative` leads on to `takeMessage`, which picks by action from tables of its own.
 */
import type { HostCallback, HostCalls } from '@/core/platform/hostTypes';
import { later } from './events';
import { hideLaunchScreen } from './launchScreen';
import { takeMessage } from './messages';
import { hostLogin } from './modules/loginKits';
import { allowsNotifications } from './modules/notifications';
import { deleteSong, listSongs, uploadSong } from './modules/recordings';
import { uploadFile } from './modules/uploads';
import { refuses } from './refusals';
import { openChat } from './screens/chat';
import { describeGift, openGiftPanel } from './screens/gifts';
import { openCard, openWebPage } from './screens/pages';
import { pickPictures, pickVideo, writeText } from './screens/pickers';
import { openRoom } from './screens/room';
import { openShare } from './screens/share';
import { setSignedInUser } from './signedIn';
import { showDialog } from './ui/dialog';
import { showToast } from './ui/toast';

/** For calls that the page can't show: they are only written down. */
const nothing = () => {};

/**
 * Takes the title now and returns the function that opens the card, so that no card opens while
 * the table is being built. Arguments of the call itself are dropped.
 */
const page = (title: string) => () => openCard({ title });

const miniGame = () => openRoom({ room_id: '', room_password: '', room_type: 'pair' });

/**
 * The fixed ids make both feedback calls lead to the same conversation.
 */
const openFeedback = () =>
  openChat({ msg_type: 'FEEDBACK', conversation_id: 'feedback', id: 'feedback', name: '意见反馈' });

/** Every call of the host, on both platforms. */
export const calls: HostCalls = {
  sendMessageToNative: takeMessage,
  sendMessageToGlobalSocket: nothing,

  rnEnterPrivacyRoom: () => openRoom({ room_id: '', room_password: '', room_type: 'privacy_double' }),
  rnStartConsoleMiniGame: miniGame,
  rnStartMiniGame: miniGame,
  rnStartMiniGameDravik: miniGame,
  rnStartMiniGameWithRoomId: miniGame,
  getUserInfoForMiniGame: nothing,

  sendTextWhenAgreeFriend: nothing,
  sendUserWelcomeMessage: nothing,
  LaunchPersonalInfoActivity: (userId) => openCard({ title: '个人主页', text: `用户 ${userId}` }),

  // Passes on just what the JSON holds, whereas `ACTION_UPDATE_USER_INFO` lays its fields over the
  // present user. Malformed JSON throws straight back at the caller.
  initUserData: (json) => setSignedInUser(JSON.parse(json)),
  syncLoginInfo: (json) => setSignedInUser(JSON.parse(json)),
  loginSuccess: nothing,
  initLeanCloud: nothing,
  closeLeanCloud: nothing,
  clearAllNotification: nothing,
  // This flag runs opposite to that of `couldLogout`: while 'logout' is refused, this call answers
  // 1 and the other answers (null, 0). Here the flag is also the first argument, with no error
  // slot before it.
  permissionExit: (callback) => later(() => callback(refuses('logout') ? 1 : 0)),
  couldLogout: (callback) => later(() => callback(null, refuses('logout') ? 0 : 1)),
  setHeaderPrivacyKey: nothing,
  setLocation: nothing,
  googleLogin: hostLogin('Google'),
  lineLogin: hostLogin('Line'),
  huaweiLogin: hostLogin('HUAWEI'),
  weChatCallback: nothing,

  uMengReportEvents: nothing,
  rnMobAnalytics: nothing,
  uMengReport: nothing,
  mobAnalytics: nothing,
  uMengErrorReport: nothing,
  adjustReport: nothing,

  getAuthState: (_kind, callback) => later(() => callback(null, 1)),
  // The setting is read when the timer fires, not when the app asks.
  isNotifyEnabled: (callback) => later(() => callback(null, allowsNotifications())),
  applyPermission: nothing,
  checkPermission: nothing,
  // The answer is JSON text, not an object.
  checkReactModalAllowed: (_options, callback) => later(() => callback(null, '{"allow":true}')),
  // A refusal fills the first argument alone; a position comes second, after null, as JSON text.
  getCurrentPosition: (callback) =>
    later(() =>
      refuses('location')
        ? callback('no position')
        : callback(null, JSON.stringify({ latitude: 25.033, longitude: 121.5654 })),
    ),

  hideLaunchScreen,
  reactNativeInitDone: nothing,
  checkServiceRegion: nothing,
  // A check that the user did not ask for stays silent. `checkUpdate` has no such flag and shows
  // the toast each time.
  checkUpgrade: (manual) => manual && showToast('已是最新版本', 1200),
  checkUpdate: () => showToast('已是最新版本', 1200),
  launchAppDetail: page('应用商店'),
  appStoreReviewAndRating: page('应用商店'),
  launchFeedBack: openFeedback,
  feedBack: openFeedback,
  openTreasureBox: page('宝箱'),
  gameAndMissionCenter: page('任务中心'),
  openStoreRecharge: page('充值中心'),
  openPayFAQ: page('充值帮助'),
  openCallUp: page('召集好友'),
  openLeaderboard: page('排行榜'),
  openWebView: (url) => openWebPage(url),
  openWebViewWithColor: (url) => openWebPage(url),
  exitApp: () => showDialog('退出应用', '原生应用会在这里关闭', [{ label: '知道了', main: true }]),
  updateRequestUrl: nothing,
  updateResumeHack: nothing,
  startLoadAv: nothing,
  stopLoadAv: nothing,
  // Both id calls give the same fixed text, so the device keeps its id across reloads.
  getDeviceId: (callback) => later(() => callback('stand-in-device')),
  getUniquePsuedoID: (callback) => later(() => callback('stand-in-device')),
  checkApkExist: nothing,

  uploadImageToQiNiu: (path, _timeout, callback) => uploadFile(path, callback),
  // The video arrives as JSON text, of which just the path is used.
  uploadVideoToQiNiu: (video, _timeout, callback) => uploadFile(JSON.parse(video).path, callback),
  openVideoPicker: (_options, callback) => pickVideo(callback),
  openNativePicker: (options, callback) => pickPictures(JSON.parse(options), callback),
  // YouTube lets no other page frame its own.
  previewLocalVideo: (source, videoType) =>
    videoType === 2 ? openCard({ title: '视频预览', text: source }) : openWebPage(source, '视频预览'),
  openMentionsTextInput: (options, callback) => writeText(JSON.parse(options), callback),
  getLocalRecordMusicList: listSongs,
  uploadLocalRecordMusic: uploadSong,
  // The callback is taken from the end, however many arguments stand between it and the id.
  deleteLocalRecordMusic: (localId, ...rest) => deleteSong(localId, rest[rest.length - 1] as HostCallback),

  rnShareBridge: (json) => openShare(JSON.parse(json)),
  rnShareMessage: (name) => openShare({ title: `${name}邀请你一起玩` }),
  share: () => openShare({ title: '邀请你一起玩' }),
  // Opens the same panel as the message `ACTION_SHOW_NATIVE_GIFT`, but under the feed's action and
  // with a callback.
  rnSendGift: (json, callback) => openGiftPanel('ACTION_SQUARE_SEND_GIFT_END', JSON.parse(json), callback),
  getGiftInfo: (type, callback) => later(() => callback(describeGift(type))),
  enterExhibitionRecord: page('礼物展馆'),
  showAllGifts: page('礼物展馆'),
  openRedEnvelope: page('红包'),
};
