/**
 * Everything that passes between this app and the native application that hosts it.
 * Engineers of the host read this file (docs/host.md is made from it): a tag `@android` or
 * `@ios` says that only the host of that platform supplies the entry; no tag means both.
 *
 * The app works with whatever is there: a missing module, method or view is passed over.
 */

/** What a host method reports when it fails: a text, or an object with a message. Empty on success. */
export type HostError = string | { message?: string; code?: number | string } | null | undefined;

/** Most results are JSON text, so that both platforms can hand over the same thing. */
export type HostCallback<Result = string> = (error: HostError, result?: Result) => void;

/** The size and place of something on the screen. */
export interface ScreenRectangle {
  pageX: number;
  pageY: number;
  width: number;
  height: number;
}

/** Methods of the module `NativeJSModule` on Android and `MainViewController` on iOS. */
export interface HostCalls {
  // --- Messages ---
  /** Takes one `BridgeMessage` as JSON text and acts on its `action`. Most commands come this way. */
  sendMessageToNative(message: string): void;
  /** Sends a frame on the host's global push socket, for example on the channel "notify". */
  sendMessageToGlobalSocket(channel: string, frame: string): void;

  // --- Rooms and mini-games ---
  /** Opens a private room. */
  rnEnterPrivacyRoom(value: unknown): void;
  /** Starts a mini-game of the game console. */
  rnStartConsoleMiniGame(value: unknown): void;
  /** Starts a mini-game. */
  rnStartMiniGame(value: unknown): void;
  /** Starts a mini-game of the second kind, described by five values. */
  rnStartMiniGameDravik(a: unknown, b: unknown, c: unknown, d: unknown, e: unknown): void;
  /** Starts a mini-game in the room that is given. @android */
  rnStartMiniGameWithRoomId(game: unknown, roomId: unknown): void;
  /** Looks up a player for a mini-game. */
  getUserInfoForMiniGame(value: unknown): void;

  // --- Chats and people ---
  /** Greets a new friend: two values that name the friend, a kind (1 by default) and a text. @android */
  sendTextWhenAgreeFriend(a: unknown, b: unknown, kind: unknown, text: unknown): void;
  /** Greets a new friend; the kind comes as text. @ios */
  sendUserWelcomeMessage(a: unknown, b: unknown, kind: string, text: unknown): void;
  /** Opens a person's page. @android */
  LaunchPersonalInfoActivity(userId: string): void;

  // --- Sign-in and sign-out ---
  /** Takes the signed-in user as JSON text (`HostUser`). */
  initUserData(user: string): void;
  /** Signs the user in to the host's services; JSON text of `HostUser` with `access_token` and the like. */
  syncLoginInfo(user: string): void;
  /** Signs in on a host without `syncLoginInfo`. @ios */
  loginSuccess(
    id: string,
    name: string,
    sex: number,
    image: string,
    accessToken: string,
    isTourist: boolean,
  ): void;
  /** Signs in on a host without `syncLoginInfo`. @android */
  initLeanCloud(
    accessToken: string,
    isTourist: boolean,
    id: string,
    name: string,
    sex: number,
    image: string,
  ): void;
  /** Ends the user's chat connection. @android */
  closeLeanCloud(userId: string): void;
  /** Removes all notifications of the app. @android */
  clearAllNotification(): void;
  /** Answers 0 when the user may be signed out now. @android */
  permissionExit(callback: (result: number) => void): void;
  /** Answers 1 when the user may be signed out now. @ios */
  couldLogout(callback: HostCallback<number>): void;
  /** The temporary chat id of a banned user; "" when the notice is closed. @android */
  setHeaderPrivacyKey(key: string): void;
  /** The region that the user chose in place of the device's. */
  setLocation(location: string): void;
  /** Starts the Google sign-in; result `{token: {tokenString}}`. @android */
  googleLogin(callback: HostCallback): void;
  /** Starts the Line sign-in; result `{token: {tokenString}}`. @android */
  lineLogin(callback: HostCallback): void;
  /** Starts the Huawei sign-in; result `{token: {tokenString}}`. @android */
  huaweiLogin(callback: HostCallback): void;
  /** Hands on an answer of WeChat that reached the app. @android */
  weChatCallback(type: unknown, errCode: unknown): void;

  // --- Reports ---
  /** A statistics event with the JSON text `{key, value}`. @android */
  uMengReportEvents(eventId: string, pair: string): void;
  /** A statistics event with a JSON object of one field. @ios */
  rnMobAnalytics(eventId: string, pair: string): void;
  /** A statistics event without further data. @android */
  uMengReport(eventId: string): void;
  /** A statistics event without further data. @ios */
  mobAnalytics(eventId: string): void;
  /** An error for the crash reports. @android */
  uMengErrorReport(tag: string, detail: unknown): void;
  /** An attribution event: its token on Android, the JSON text of its parameters on iOS. */
  adjustReport(eventTokenOrParams: string): void;

  // --- Permissions ---
  /** Answers 1 when "photo", "location" or "notification" is granted. @ios */
  getAuthState(kind: string, callback: HostCallback<number>): void;
  /** Answers whether notifications are switched on. @android */
  isNotifyEnabled(callback: HostCallback<boolean>): void;
  /** Asks the user for the permissions that the app needs from the start. @android */
  applyPermission(): void;
  /** Asks the user for the permissions that the app needs from the start. @ios */
  checkPermission(): void;
  /** Answers `{allow}`: whether a dialog of the app may cover what the host shows. @ios */
  checkReactModalAllowed(options: string, callback: HostCallback): void;
  /** Answers `{latitude, longitude}`. @android */
  getCurrentPosition(callback: HostCallback): void;

  // --- The app and the device ---
  /** Takes away the launch screen that the host shows until the app has drawn its first one. */
  hideLaunchScreen(): void;
  /** The app has started; called two seconds after its first screen. @android */
  reactNativeInitDone(): void;
  /** The app has started; called two seconds after its first screen. @ios */
  checkServiceRegion(): void;
  /** Looks for a new version; `manual` when the user asked. @android */
  checkUpgrade(manual: boolean): void;
  /** Looks for a new version. @ios */
  checkUpdate(): void;
  /** Opens the app's page in the store. @android */
  launchAppDetail(packageName: string): void;
  /** Asks for a rating in the store. @ios */
  appStoreReviewAndRating(): void;
  /** Opens the feedback page; JSON text `{type}`. @android */
  launchFeedBack(options: string): void;
  /** Opens the feedback page; JSON text `{type}`. @ios */
  feedBack(options: string): void;
  /** Opens the treasure box. @android */
  openTreasureBox(): void;
  /** Opens the centre of games and tasks. @ios */
  gameAndMissionCenter(): void;
  /** Opens the recharge store. */
  openStoreRecharge(): void;
  /** Opens the questions and answers on payments. */
  openPayFAQ(): void;
  /** Opens the page that calls friends back. */
  openCallUp(): void;
  /** Opens the ranking lists. */
  openLeaderboard(): void;
  /** Opens a web page of the service. */
  openWebView(url: string): void;
  /** Opens a web page of the service with a coloured title bar. */
  openWebViewWithColor(url: string, color: string): void;
  /** Closes the app. @android */
  exitApp(): void;
  /** The API host from now on; Android gets it twice. */
  updateRequestUrl(url: string, again?: string): void;
  /** "true" or "false". @android */
  updateResumeHack(flag: string): void;
  /** @android */
  startLoadAv(): void;
  /** @android */
  stopLoadAv(): void;
  /** Answers the device id: `(id)` on Android, `(error, id)` on iOS. */
  getDeviceId(callback: (errorOrId: any, id?: string) => void): void;
  /** Answers an id made from properties of the device. @android */
  getUniquePsuedoID(callback: (id: string) => void): void;
  /** Looks for another installed app. @android */
  checkApkExist(a: unknown, b: unknown): void;

  // --- Files, pickers and recordings ---
  /** Uploads a picture; result `{result, file_url, file_id}`. */
  uploadImageToQiNiu(path: string, timeoutMs: number, callback: HostCallback): void;
  /** Uploads a video, JSON text `{path, size}`; result `{result, file_url, file_id}`. */
  uploadVideoToQiNiu(video: string, timeoutMs: number, callback: HostCallback): void;
  /** Lets the user pick a video; result `{cover_path, video_ratio, video_path, video_file_size}`. */
  openVideoPicker(options: string, callback: HostCallback): void;
  /** Lets the user pick pictures; options `{cropping, mediaType, multiple, maxFiles, cropperTintColor}`, result `{images}`. @ios */
  openNativePicker(options: string, callback: HostCallback): void;
  /** Plays a video: `videoType` 1 a local file, 2 a YouTube link. */
  previewLocalVideo(source: string, videoType: number): void;
  /** Opens the text input that knows mentions; options `{placeholder_text}`, result `{text, mentions}`. */
  openMentionsTextInput(options: string, callback: HostCallback): void;
  /** Answers the list of songs recorded on this device. */
  getLocalRecordMusicList(callback: HostCallback): void;
  /** Uploads a recorded song; result `{data: {local_id, status}}`. */
  uploadLocalRecordMusic(localId: string, callback: HostCallback): void;
  /** Deletes a recorded song; iOS gets no file path. Result `{data: {status}}`. */
  deleteLocalRecordMusic(
    ...args:
      | [localId: string, filePath: string, callback: HostCallback]
      | [localId: string, callback: HostCallback]
  ): void;

  // --- Sharing and gifts ---
  /** Opens the share of the channel that the description (JSON text of `ShareDescription`) names. */
  rnShareBridge(description: string): void;
  /** Invites somebody to install the app. @android */
  rnShareMessage(userName: string): void;
  /** Invites somebody to install the app. @ios */
  share(): void;
  /** Opens the gift panel for a post; JSON text. The outcome comes as "ACTION_SQUARE_SEND_GIFT_END" and carries the `perf...` fields of the parameters. */
  rnSendGift(params: string, callback: (...outcome: any[]) => void): void;
  /** Answers one gift type as JSON text with `gift_image`. @android */
  getGiftInfo(type: string, callback: (gift: string) => void): void;
  /** Opens the gifts that a user has received. @android */
  enterExhibitionRecord(userId: string): void;
  /** Opens the gifts that a user has received. @ios */
  showAllGifts(userId: string): void;
  /** Opens a red envelope. */
  openRedEnvelope(a: unknown, b: unknown): void;
}

/** Who is signed in, as the host is told. */
export interface HostUser {
  image: string;
  id: string;
  sex: number;
  name: string;
  uid: string | number;
  isTourist: boolean;
  token: string;
  isNewUser: boolean;
}

/** What `rnShareBridge` gets; callers may add fields such as `share_type`. */
export interface ShareDescription {
  title: string;
  url: string;
  message: string;
  share_source: string;
  /** "weixin", "weixin_circle", "qq", "facebook", "line" or "whatsapp" */
  share_channel: string;
  image?: string;
  /** Part of the screen to share as a picture: in pixels on Android, in points on iOS. */
  measure_data?: ScreenRectangle;
}

/** The answer of the captcha service. It counts as passed with `result` true or `type` "validate". */
export interface CaptchaAnswer {
  result?: boolean;
  type?: string;
  validate?: string;
}

/** The answer of a sign-in kit on iOS. Error code 2000 ends the sign-in without a message. */
export interface KitToken {
  token?: { tokenString?: string; idToken?: string };
}

/** One release of the app's bundle. */
export interface BundleRelease {
  resVersion?: number;
  taskId?: string;
  resId?: string;
  resMd5?: string;
  resSize?: number;
  /** Free text; may be a JSON object with `title` and `desc`. */
  fileExtra?: string;
  /** In the answer of `loadLatest`, where the file lies: the app then checks size and digest, too. */
  path?: string;
}

/** All modules of the host by the names under which it registers them. */
export interface HostModules {
  /** The host's methods. @android */
  NativeJSModule: HostCalls;
  /** The host's methods. @ios */
  MainViewController: HostCalls;
  /** Emits the host's events. @ios */
  RNMessageSender: HostEmitter;
  /** The captcha service; language flag "1" is traditional Chinese. The answer is JSON text of `CaptchaAnswer`. @android */
  CaptchaHelper: {
    showNoSenseCaptcha(captchaId: string, languageFlag: string, callback: (answer: string) => void): void;
    showCaptcha(captchaId: string, languageFlag: string, callback: (answer: string) => void): void;
  };
  /** The captcha service; answers by the event "verifyCodeValidateFinish". @ios */
  NTESRNRouter: HostEmitter & {
    configVerifyCode(config: { captchaid: string; mode: number; captchaLangTypeIos: number }): void;
    showVerifyCode(): void;
  };
  /** @ios */
  WeixinLoginManager: {
    sendAuthRequest(
      scope: string,
      state: string,
      callback: (answer: { errCode?: number; code?: string; errStr?: string }) => void,
    ): void;
  };
  /** @ios */
  FacebookLoginManager: { logOut(): void; login(kit: string, callback: HostCallback<KitToken>): void };
  /** @ios */
  GoogleLoginManager: { login(kit: string, callback: HostCallback<KitToken>): void };
  /** @ios */
  LineLoginManager: { login(kit: string, callback: HostCallback<KitToken>): void };
  /** The result goes to the service as it is. @ios */
  AppleLoginManager: { login(kit: string, callback: HostCallback<object>): void };
  /** WeChat itself: registered once at start, asked before every sign-in. */
  WeChatKit: {
    registerApp(appId: string): Promise<boolean>;
    isInstalled(): Promise<boolean>;
    /** Used on Android only. */
    sendAuthRequest(scope: string, state: string): Promise<{ code?: string }>;
  };
  /** QQ itself. */
  QQKit: {
    isInstalled(): Promise<boolean>;
    login(scope: string): Promise<{
      access_token: string;
      expires_in: number | string;
      oauth_consumer_key: string;
      openid: string;
    }>;
  };
  /** Facebook itself. @android */
  FacebookKit: {
    logOut(): void;
    login(permissions: string[]): Promise<{ isCancelled: boolean }>;
    currentAccessToken(): Promise<string | null>;
  };
  /** The release service of the app's bundles. `loadLatest` must check size and MD5 digest, and fail when they differ. */
  BundleReleases: HostEmitter & {
    initReshubCenter(device: {
      deviceId: string;
      appVersion: string;
      isDebugPackage: boolean;
      customParamsByJson?: string;
      deviceModel?: string;
      deviceManufacturer?: string;
      systemVersion?: string;
    }): void;
    initReshub(appId: string, appKey: string, env: string): void;
    getSaveBundleInfo(resource: string): Promise<{ resVersion?: number; taskId?: string } | null>;
    reportResLoaded(resource: string, taskId: string, resVersion: number): void;
    checkRemoteNewVersion(
      resource: string,
      force: boolean,
    ): Promise<{ isSuccess?: boolean; resModel?: BundleRelease }>;
    clearBundleInfo(resource: string): void;
    reportResPulled(resource: string, taskId: string, resVersion: number): void;
    reportResDownloaded(resource: string, taskId: string, resVersion: number): void;
    loadLatest(resource: string, force: boolean): Promise<{ resModel?: BundleRelease }>;
    saveNewBundleInfo(release: BundleRelease): void;
    restartRNModule(resId: string): void;
  };
}

/** What every module that emits events has. */
interface HostEmitter {
  addListener(event: string): void;
  removeListeners(count: number): void;
}

/** How a message is to be delivered. Absent, null and {} all mean that no answer is expected. */
export interface BridgeOptions {
  /** The sender waits for a message with the same action. */
  needcallback?: boolean;
  /** How long the answer may take, in ms; 0 for any time. */
  timeout?: number;
  /** For the host alone; the app never reads it. */
  sync?: boolean;
}

/** One message in either direction; it travels as JSON text. */
export interface BridgeMessage<Params = unknown> {
  action: string;
  /** A message without it means the same. */
  type?: 'RN_Native';
  options?: BridgeOptions | null;
  params?: Params | null;
}

/** A message without parameters. */
type NoParams = Record<string, never> | null | undefined;

/** A record of the service, handed on whole. */
export type ServerRecord = Record<string, any>;

/** What opens a room. */
export interface EnterRoomParams {
  /** "" asks the host to find a room of `room_type` and `child_type`. */
  room_id: string;
  room_password?: string;
  room_type?: string;
  child_type?: string;
  /** "home_online", "search", "profile" or "friend" */
  where?: string;
  entry_from?: string;
  /** The name of the list that the room was picked from. */
  enter_room_from?: string;
  /** Flying chess: the number of players. */
  active_count?: number;
}

/** Messages of the app to the host, by action. The host ignores those that it does not know. */
export interface HostMessages {
  // --- Account and settings ---
  /** The signed-in user as the service knows them. */
  ACTION_UPDATE_USER_INFO: ServerRecord;
  /** The user signed out. */
  ACTION_LOGIN_OUT: NoParams;
  /** The user chose to sign in again after the sign-in expired. */
  ACTION_USER_LOGIN_OUT: NoParams;
  /** The service refused the access token. */
  ACTION_TOKEN_INVALID: NoParams;
  /** The user asked to delete the account. */
  ACTION_APP_CANCEL_ACCOUNT: NoParams;
  /** The service's configuration of the app, or a part of it; `perf_reporting` sets telemetry. */
  ACTION_RACT_APP_CONFIG: ServerRecord;
  /** Opens the page that ties an e-mail address to the account. */
  ACTION_BIND_EMAIL: { type?: string; resetBind: boolean; is_force?: boolean } & ServerRecord;
  /** The address tied to the account has changed. */
  ACTION_UPDATE_BINDEDEMAIL: ServerRecord;
  /** Opens the permissions page. */
  ACTION_APP_PERMISSION: NoParams;
  /** Opens the host's own settings. */
  ACTION_NATIVE_SETTINGS: NoParams;
  /** Opens the system's settings of this app. */
  ACTION_TO_SETTINGS: NoParams;
  /** Opens the choice of app icons. */
  ACTION_SWITCH_APP_ICON: NoParams;
  ACTION_CLEAR_NATIVE_CACHE: NoParams;
  UPLOAD_USER_LOGS: NoParams;
  /** Forgets the gifts that the host has downloaded. */
  CLEAR_USER_CACHES: NoParams;
  /** Opens the host's own developer page. */
  ACTION_NATIVE_DEVELOPER: NoParams;
  /** Withdraws the consent to sign in with the Huawei account. */
  ACTION_CANCEL_HUAWEI_AUTHORIZATION: NoParams;
  /** The user accepted the agreement: statistics may start. */
  ACTION_INIT_UMENG_SDK: NoParams;
  /** The app is about to open the camera or the photos. */
  EVENT_CHECK_PERMISSIONS: { type: 'camera' | 'photo_album' };
  /** Which frames of the global socket to hand on: every listed condition names one sub-type. */
  ACTION_RN_FILTER_LOBAL_MESSAGE: {
    data: { type: string; chlid: { key: string; value: string }[] }[];
  };
  ACTION_UPDATE_SWITCH_ROOM_STATUS: { status: boolean };
  ACTION_UPDATE_WELCOME_EFFECT_STATUS: { status: boolean };
  ACTION_UPDATE_JUDGE_SOUND: { type: string };
  /** "dark" or "light" */
  ACTION_UPDATE_PROFILE_MODE: { mode: string };
  ACTION_SET_APP_STYLE_KEY: { app_style_key: unknown };
  UPDATE_ADMINISTRATOR_STATUS: { administrator: boolean };
  /** The number on the app's icon. */
  UPDATE_ICON_BADGE_NUMBER: { number: number };
  /** Opens the network check. */
  OPEN_REPAIR_TOOL: { type?: string };

  // --- Pages of the host ---
  ACTION_OPEN_WEBVIEW: {
    url: string;
    needToken?: boolean;
    noTitleBar?: boolean;
    hideBack?: boolean;
    webType?: string;
  };
  /** Shows a decoration over the whole screen: its kind in `decor`, which one in `type`. */
  ACTION_DECOR_PREVIEW: { decor?: string; type?: string | number; name?: string; image?: string };
  ACTION_SHOW_USER_INFO: { user_id: string };
  ACTION_SHOW_FAMILY_INFO: { group_id: string };
  /** The signed-in user's family, or null. */
  ACTION_FAMILY_INFO_INIT: { group: ServerRecord | null };
  black_list: NoParams;
  standings: NoParams;
  ACTION_OPEN_GIFT_COLLECTION: { id: string; image: string; name: string };
  ACTION_USER_GUARD_RANK: { userID: string; avatarUrl: string; userName: string };
  ACTION_OPEN_NEXUS_LIST: { datas: unknown; user_id: string };
  ACTION_MEDAL_DRESS: NoParams;
  /** Opens the choice of the badges that the profile shows. */
  ACTION_EDIT_PROPS_BADGE: NoParams;
  /** Explains one badge of "/props/badge/get_show_data". */
  ACTION_PROPS_BADGE_DIRECTIONS: ServerRecord;
  /** Opens the recorder of the voice introduction, with the one that there is. */
  ACTION_PAGE_RECORD_PTT: ServerRecord | null;
  ACTION_PAGE_PLAY_PTT: ServerRecord;
  /** The view with this `nativeID` is gone. The colon belongs to the name. */
  'ACTION_RELEASE_RN_VIEW:': { nativeID: string };
  ACTION_ACHIEVEMENT_SHOW: NoParams;
  ACTION_OPEN_VORAVU_LV: ServerRecord;
  ACTION_OPEN_VORAVU_ACHIEVEMENT: ServerRecord;
  ACTION_LAUNCH_COUPLE: { user_id: string; couple_user_id: string; couple_info_id: string };
  ACTION_ENTER_CP_DETAIL: { user_id: string; couple_user_id: string; couple_info_id: string };
  ACTION_OPEN_CHAMPIONSHIP_HALL: NoParams;
  OPEN_CHAMPIONSHIPS_RECORD_DETAIL: ServerRecord;
  ACTION_OPEN_HIG_GAME_HALL: { type: string; name: string };
  ACTION_OPEN_HIG_GAME_TEAM: { team_id: string; game_type: string; name: string };
  ACTION_ENTER_ELF_GAME: NoParams;
  /** Shows the activities behind these banners, beginning with the tapped one. */
  ACTION_HOME_BANNER_ACTIVITIES: { list: ServerRecord[]; current_id?: string };
  /** Opens the lobby of the grab-singing game. */
  solo_sing_home: NoParams;
  /** Opens the lobby of the rocket game. */
  hig_rocket_home: { where: string };
  ACTION_OPEN_XIUXIAN: {
    source: string;
    app_config: unknown;
    xiuxian_dynamic?: { audience_room_id: string };
  };
  ACTION_OPEN_PET_HOME: { userInfo: ServerRecord };
  ACTION_SWITCH_CONTROLLER: { operate: string; sendAction?: { action: string; params: object } };
  ACTION_SET_BLESS_CONFIG: { user: ServerRecord; bless_config: ServerRecord };
  /** Shows a greeting card that was sent or received. */
  ACTION_BIRTHDAY_CARD_DETAIL: ServerRecord;
  /** Starts another app. */
  ACTION_LAUNCH_APP: { app_schemes?: string; package_id?: string; code?: string };

  // --- Rooms ---
  enterRoom: EnterRoomParams;
  REENTER_ROOM: NoParams;
  /** A frame for the socket of the anonymous room. */
  ACTION_ROOM_SOCKET_SEND: { roomType: 'anonymous'; serverType: unknown; serverMsg: unknown };
  /** All room types by level, with their names. */
  UPDATE_ALL_ZUVOVERE_TYPES: ServerRecord;
  LAUNCH_ZUVOVERE_BACKGROUND_MUSIC: NoParams;
  /** The deed of a house, to be shared as a picture. */
  SHARE_HOUSE_DEEDS: ServerRecord;

  // --- Chats ---
  ACTION_START_CHAT: {
    msg_type: string;
    conversation_id: string;
    id: string;
    sex: number;
    image: string;
    name: string;
    self_id: string;
    self_sex: number;
    self_image: string;
    self_name: string;
    last_read_at: number;
    draft_message: string;
    where: string;
    /** A text to open the chat with. */
    message?: string;
  };
  ACTION_ENTER_FAMILY_CONVERSATION: { conversationId: string; gid: string; draft_message?: string };
  ACTION_ENTER_CROWD: ServerRecord;
  ACTION_OPEN_GROUP_CHAT_LIST: NoParams;
  ACTION_CREATE_GROUP_CHAT: NoParams;
  /** Answered by the push of the same name. */
  ACTION_CREATE_FAMILY_CONVERSATION: NoParams;
  ACTION_OPEN_GROUPREQ: NoParams;
  ACTION_MESSAGE_READ: { conversation_ids: string[] };
  ACTION_MESSAGES_READ: ServerRecord | null;
  ACTION_REMOVE_CONVERSATION_IDS: { removed_ids: string[] };
  /** The names that the user gave to friends, by user id. */
  FRIENDS_REMARK_NAME_LIST: { list: Record<string, string> };

  // --- Answers to questions of the host ---
  ACTION_REQUEST_FRIENDS_LIST: { list: ServerRecord[] };
  ACTION_ALL_FRIENDS_LIST: { list: ServerRecord[] };
  /** Whether each user that was asked for is a friend. */
  FRIENDLY_USER_REQUEST: { result: Record<string, boolean> };
  ACTION_QUERY_FRIENDS_IN_TIME: { list: ServerRecord[] };
  ACTION_GET_FRIEND_SORT_PET_HOME_LV: {
    list: ServerRecord[];
    page: number;
    limit: number;
    syncingFriends: boolean;
  };
  ACTION_FIND_DRAFT_MESSAGE_REQUEST: { message: string; msg_type: string; id: string };

  // --- Gifts, recharge and sharing ---
  /** Opens the gift panel; the outcome comes as "ACTION_NATIVE_SEND_GIFT_END". */
  ACTION_SHOW_NATIVE_GIFT: {
    name: string;
    sex: number;
    image: string;
    id: string;
    type: string;
    petId?: string;
    perfTraceId?: string;
    perfConfigGeneration?: number;
    perfSampleValue?: number;
  };
  /** Answered by "ACTION_APP_SUPPORT_GIFTS". */
  ACTION_GET_APP_SUPPORT_GIFTS: NoParams;
  SHOW_QUICK_RECHARGE: NoParams;
  ACTION_NATIVE_SHARE: { share_type: string };

  // --- Feed ---
  ACTION_OPEN_SQUARE_VIDEO: {
    post_id: string;
    item?: ServerRecord;
    comment_display?: boolean;
    update_post?: boolean;
    list_sort_type?: string | number;
  };
  ACTION_CHANGE_MUSIC_STATE: { music_id: string; option: number };

  // --- Pets in a view "PetAnimateView" ---
  ACTION_ONCLICK_PET: { containerId: string; petId: string };
  ACTION_REMOVE_PET: { containerId: string; petId: string };
  ACTION_GIVE_UP_PET: ServerRecord;
  ACTION_PET_TRY_SKIN: {
    containerId: string;
    petId: string;
    skin: string[];
    petType: string;
    step: string;
  };
  /** The screen around the pet: 1 shown, 0 hidden, 2 gone. */
  ACTION_PERSON_INFO_RESUME: { containerId: string; status: 0 | 1 | 2 };

  // --- Reports and toasts ---
  /** A usage report for the app's own statistics. */
  ACTION_REPORT_EVENT: { event: string; properties: object };
  ACTION_REPORT_FIREBASE: { event: string; properties: object };
  /** A line for the host's log. */
  ACTION_RN_LOGGER: ServerRecord;
  /** Shows a text for `time` ms. */
  ACTION_SHOW_NATIVE_TOAST: { message: string; time: number };
}

/** One chat message, or several in `CHAT_LIST`. */
export interface ChatEventRecord {
  /** "SINGLE", "CROWD", "CROWD_FORCE", "FAMILY" or "FEEDBACK" */
  MSG_TYPE?: string;
  CONVERSATION_ID?: string;
  USER_ID?: string;
  USER_NAME?: string;
  USER_ICON?: string;
  USER_SEX?: number | string;
  CHAT_MESSAGE?: string;
  /** In ms since 1970. */
  CHAT_TIME?: number | string;
  /** Already read: adds nothing to the unread count. */
  READ?: boolean;
  /** Replaces the unread count when it is present, also with 0. */
  UNREAD_COUNT?: number;
  /** 101 for a gift. */
  mType?: number;
  GIFT_TYPE?: unknown;
  SEND_TYPE?: string;
  CROWD_NAME?: string;
  CROWD_IMAGE?: string;
  is_mute?: boolean;
  is_top?: boolean;
  crowd_binding?: object | string;
  /** The family's id. */
  GID?: string;
  CHAT_LIST?: ChatEventRecord[];
}

/** Events of the host, by name, with what they carry. */
export interface HostEvents {
  /** Carries a message of the host, see `HostPushes`. */
  ReactNativeBridge: { Data?: string };
  /** A chat message was sent or received. */
  EVENT_CHAT: ChatEventRecord;
  /** The user closed a chat. */
  LEAVE_EVENT_CHAT: { CONVERSATION_TYPE?: string; CONVERSATION_ID?: string };
  /** The user opened the app again while signed in. */
  CONTINUE_LOGIN: unknown;
  /** The user left a room. */
  EVENT_USER_LEAVE: unknown;
  /** The user came back from a web page of the host, such as the store. */
  EVENT_USER_LEAVE_FROM_WEB: unknown;
  /** An answer of WeChat. @android */
  WeChat_Resp: { type?: unknown; errCode?: unknown } | null;
  /** Emitted on the device's own channel on both platforms. */
  onPlayChange: unknown;
  /** Progress of a new bundle; emitted by `BundleReleases`. */
  ShiplyDownloadProgress: unknown;
  /** The captcha's answer; emitted by `NTESRNRouter`. @ios */
  verifyCodeValidateFinish: CaptchaAnswer;
}

/** Messages of the host to the app, by action; they travel in the event "ReactNativeBridge". */
export interface HostPushes {
  // --- The app and its screens ---
  /** The app's screens are visible again. */
  ACTION_RN_VIEW_DIDAPPEAR: NoParams;
  ACTION_REACT_NATIVE_ON_TOP: NoParams;
  /** A screen of the host covers the app's. */
  ACTION_RN_VIEW_DIDDISAPPEAR: NoParams;
  ACTION_REACT_NATIVE_LEAVE_TOP: NoParams;
  ACTION_APP_ENTER_FOREGROUND: NoParams;
  ACTION_APP_ENTER_BACKGROUND: NoParams;
  /** The user is in a room now. */
  ENTER_ROOM_SUCCESS: NoParams;
  LEAVE_AUDIO_ROOM: NoParams;
  /** The user's collected rooms have changed. */
  ACTION_UPDATE_COLLECT_ROOM: NoParams;
  UPDATE_ENTER_CHAMPIONSHIP_STATUS: { status?: number };
  ACTION_GLOBAL_SOCKET_CONNECTION: NoParams;
  ACTION_GLOBAL_SOCKET_DISCONNECT: NoParams;
  /** A frame of the global socket; `payload.type` is one of those in "ACTION_RN_FILTER_LOBAL_MESSAGE". */
  ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET: { type: string; payload: { type: string } & ServerRecord };
  /** "open" shows the tasks for newcomers. */
  ACTION_NEWBIE_GUIDE_STATUS: { status: string };
  ACTION_UPDATE_SOLAR_ID: { solar_id: string };
  GPS_ADID_ACTION: { gps_adid: string };
  ACTION_UPDATE_ADJUST_DATA: Record<string, unknown>;
  /** Which channels share a picture of the screen instead of a link. */
  ACTION_SHARE_JUMP_TYPES: ServerRecord;

  // --- Account ---
  /** Something about the signed-in user has changed. */
  ACTION_UPDATE_USERINFO: NoParams;
  ACTION_UPDATE_BINDEDEMAIL: { cur_email?: string };
  ACTION_DELETE_RECORD_SUCCESS: NoParams;
  ACTION_UPLOAD_RECORD_SUCCESS: ServerRecord;
  /** A tourist is to sign in. */
  ACTION_GO_LOGIN: NoParams;
  ACTION_APP_CANCEL_ACCOUNT: NoParams;

  // --- Links ---
  /** A link to the palette brings the decoration as `item`, and the user's palette cards. */
  app_goto: { url: string; pop_data?: unknown; item?: ServerRecord; card_count?: number };
  enter_square: { userId: string; type?: string };
  ACTION_OPEN_RN_HTML: { url: string; from?: string };
  ACTION_SHARE_TO_SQUARE: ServerRecord;
  ACTION_SHARE_SUCCESS: ServerRecord | null;
  /** What a web page had asked for with "SHOW_YOURSELF" is over; the page gets the message as it is. */
  SHOW_YOURSELF_DONE: ServerRecord | null;

  // --- Friends and conversations ---
  ACTION_UPDATE_FRIEND_REMARK: { friend_id: string; remark?: string };
  ACTION_DELETE_FRIEND: { user_id: string };
  black_list_add: { user_id: string };
  ACTION_QUIT_FAMILY: NoParams;
  ACTION_UPDATE_GROUP: NoParams;
  ACTION_OPEN_GROUPREQ: NoParams;
  /** The host has missed messages: the app asks the service for the conversations again. */
  ACTION_SYNC_MSG_LIST: NoParams;
  ACTION_SYNC_PET_HOME_LV: NoParams;
  ACTION_SET_CONVERSATION_PINNED: { conversation_id: string; msg_type: string; status: unknown };
  ACTION_SET_CONVERSATION_MUTED: { conversation_id: string; msg_type: string; status: unknown };
  ACTION_REMOVE_CONVERSATION_IDS: { removed_ids: string[] };
  ACTION_UPDATE_DRAFT_MESSAGE: { id: string; msg_type: string; message?: string };
  /** `conversationId` of the new conversation, or the `reason` why there is none. */
  ACTION_CREATE_FAMILY_CONVERSATION: {
    useleancloud?: boolean;
    conversationId?: string;
    reason?: string;
  };

  // --- Questions; the answer is the message of the same name ---
  /** Answered only with `options.needcallback`. */
  ACTION_REQUEST_FRIENDS_LIST: NoParams;
  ACTION_ALL_FRIENDS_LIST: NoParams;
  FRIENDLY_USER_REQUEST: { userIds: string[] };
  /** Friends seen in the last `within` hours, with the fields of `objectKey`. */
  ACTION_QUERY_FRIENDS_IN_TIME: { within: number; maxResults?: number; objectKey?: string[] };
  ACTION_GET_FRIEND_SORT_PET_HOME_LV: { page?: number; limit?: number };
  /** Answered as "ACTION_FIND_DRAFT_MESSAGE_REQUEST". */
  ACTION_FIND_DRAFT_MESSAGE: { msg_type: string; id: string };

  // --- Feed and gifts ---
  ACTION_VIEWED_VIDEO_IDS: { last_ids?: string[] };
  ACTION_SQUARE_VIDEO_STATUS: { visible: boolean };
  openSquareVideo: { post_id: string };
  /** A post has changed and is to be read again. */
  UPDATE_ONE_SQUARE_MOMENT_INFO: { post_id: string };
  ACTION_LOCAL_MUSIC_UPLOAD_PROGRESS: { local_id: string; progress: number };
  /** 0 failed, 1 done */
  ACTION_LOCAL_MUSIC_UPLOAD_STATUS: { local_id: string; status: number };
  /** The gifts whose pictures are on the device. */
  ACTION_APP_SUPPORT_GIFTS: { datas: ServerRecord[] };
  /** The outcome of `rnSendGift`; `code` 1000 for success, the `perf...` fields as they came. */
  ACTION_SQUARE_SEND_GIFT_END: ServerRecord;
  /** The outcome of "ACTION_SHOW_NATIVE_GIFT"; `type` and the `perf...` fields as they came. */
  ACTION_NATIVE_SEND_GIFT_END: ServerRecord;
  ACTION_SET_BLESS_CONFIG_SUCCESS: { event_id: string; theme_type: string; send_time_str: string };

  // --- Pets ---
  /** `type` "unexport" (taken off), "home_unshow" (hidden from the home screen) or another change. */
  ACTION_UPDATE_PETINFO: { petId: string; type?: string; from?: string };
}

/** Events between parts of the app that use the same channel and never reach the host. */
export interface AppEvents {
  /** A voice introduction stopped or was let go of. */
  PROFILE_VOICE_PLAYER: { status?: 'stop' | 'release' } & ServerRecord;
  ACTION_UPDATE_PETINFO: HostPushes['ACTION_UPDATE_PETINFO'];
  HOME_MENU_TAB_ON_CHANGE: { index: number };
  RN_UPDATE_CONTACT: unknown;
  RN_UPDATE_MESSAGE: unknown;
  /** The messages tab shows another page: 0 the friends, 1 the conversations. */
  ACTION_MESSAGE_TAB_CHANGE: { index: number };
  go_to_audio_home_page: unknown;
}

/** What the host hands over when it starts the root "zuri_ravozeri". */
export interface LaunchProps {
  /** API server with its scheme, without a "/" at the end. */
  host?: string;
  /** Version of the native application. */
  v?: string;
  version?: string;
  appVersion?: string;
  /** Its build number. */
  sv?: string;
  buildNumber?: string;
  /** Version of the bundle that is running. */
  rnBundleVersion?: string;
  /** Name of the bundle at the release service. */
  shiplyResID?: string;
  isProduction?: boolean;
  /** Device id. */
  did?: string;
  /** Product id. */
  pid?: string;
  /** Where the app was installed from, for example "huawei". */
  channel?: string;
  em?: string;
  /** Description of the device, sent with some sign-ins. */
  device?: string;
  /** In points. @android */
  statusBarHeight?: number;
  distinctid?: string;
  ssdeviceid?: string;
  dvt?: string;
  lag?: string;
  lng?: string;
  /** Attribution and advertising ids. */
  adid?: string;
  idfa?: string;
  gps_adid?: string;
  android_id?: string;
  idfv?: string;
  adon?: boolean;
  oaid?: string;
}

/** A size and place; all host views take one. */
type ViewStyle = { style?: unknown };

/** "resume" or "pause", for views that play an animation. */
type PlayState = { setAction?: string };

/** Views of the host by the names under which it registers them. Where one is missing, the app draws a simple look of its own. */
export interface HostViews {
  /** The animated frame around an avatar; `setDecor` is JSON text with `avatar_box_type`. */
  HeadDecorView: ViewStyle & PlayState & { setDecor?: string };
  /** The animated frame around a family's picture; `setDecor` is the `group_avatar` of its `group_decor` on Android, that whole record as JSON text on iOS. */
  FamilyDecorView: ViewStyle & PlayState & { setDecor?: string };
  /** Effects over a page, couple decorations and name pendants; reports its width. */
  DecorCommonView: ViewStyle &
    PlayState & {
      decorJson?: string;
      onLayoutResult?: (event: { nativeEvent: { width: number } }) => void;
    };
  /** A user's name with its effect; `setStyle` is JSON text of `{fontSize, color, fontWeight}`. */
  RNShimmerLabel: ViewStyle & {
    setText?: string;
    setNameEffect?: string;
    setStyle?: string;
    newNameColor?: string;
    maxWidth?: number;
  };
  /** A special ID number; `setSpecial` is JSON text of `{sid, lv}`. */
  RNSpecialLable: ViewStyle & { setSpecial?: string; setStyle?: string };
  /** Plays a gift over the whole screen: `addGiftType` is JSON text of `{type, updateTime}`. */
  GiftAnimateView: ViewStyle & { addGiftType?: string; giftType?: string };
  /** Blurs another view. @android */
  RealtimeBlurView: ViewStyle & {
    viewRef?: number | null;
    blurRadius?: number;
    blurAmount?: number;
    blurType?: string;
    opacity?: number;
  };
  /** The wheels of a date picker; all dates in ms since 1970. @ios */
  OrgRNDatePicker: ViewStyle & {
    date?: number;
    mode?: string;
    minimumDate?: number;
    maximumDate?: number;
    onChange?: (event: { nativeEvent: { timestamp: number; dateString?: string } }) => void;
  };
  /** Decoration of a seat in a voice room; JSON text `{decor_type, color}`. */
  MicDecorView: ViewStyle & PlayState & { setDecor?: string };
  /** Decoration of a room's owner; JSON text `{decor_type, color}`. */
  OwnerDecorView: ViewStyle & PlayState & { setOwnerDecor?: string };
  /** The titles that a user shows; reports the height that it needs. */
  RNMedalsView: ViewStyle & {
    initMedals?: string;
    onMeasureMedalsResult?: (event: { nativeEvent: { height: number } }) => void;
  };
  /** Medals of achievements; takes a new `initAchievement` only with a new `loadId`. */
  RNZuvoVereAchievementMedal: ViewStyle & { loadId?: string; initAchievement?: string };
  /** A user's close relations, as JSON text. */
  RelationshipListView: ViewStyle & { userId?: string; data?: string };
  /** One pet, alive. Messages name it by its `nativeID`. */
  PetAnimateView: ViewStyle & { nativeID?: string; petInfo?: string; setPet?: string };
  /** An animated picture from an address, or from the Android app's resources. */
  ReactGifImageView: ViewStyle & { loadUrl?: string; loadAssets?: string };
  /** Plays a video file that the host brings along, such as "xiuxian_home.mp4". */
  CustomVideoView: ViewStyle & { fileName?: string };
  /** A text that runs through. @ios */
  Marquee: ViewStyle & {
    text?: string;
    textColor?: string;
    titleSize?: number;
    speed?: number;
    isRunning?: boolean;
  };
}
