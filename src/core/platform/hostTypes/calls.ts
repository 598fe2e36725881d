import type { HostCallback } from './values';

/** Methods of the module `NativeJSModule` on Android and `MainViewController` on iOS. */
export interface HostCalls {
  // --- Messages ---
  /** Takes one `BridgeMessage` as JSON text and acts on its `action`. Most commands come this way. */
  sendMessageToNative(message: string): void;
  /** Sends a frame on the host's global push socket, for example on the channel "notify". */
  sendMessageToGlobalSocket(channel: string, frame: string): void;

  // --- Rooms and mini-games ---
  /** Opens a private room. No screen calls it at present. */
  rnEnterPrivacyRoom(value: unknown): void;
  /** Starts a mini-game of the game console. No screen calls it at present. */
  rnStartConsoleMiniGame(value: unknown): void;
  /** Starts a mini-game. No screen calls it at present. */
  rnStartMiniGame(value: unknown): void;
  /** Starts a mini-game of the second kind, described by five values. No screen calls it at present. */
  rnStartMiniGameDravik(a: unknown, b: unknown, c: unknown, d: unknown, e: unknown): void;
  /** Starts a mini-game in the room that is given. No screen calls it at present. @android */
  rnStartMiniGameWithRoomId(game: unknown, roomId: unknown): void;
  /** Looks up a player for a mini-game. No screen calls it at present. */
  getUserInfoForMiniGame(value: unknown): void;

  // --- Chats and people ---
  /**
   * Greets a new friend: two values that name the friend, a kind (1 by default) and a text. No screen calls it at present.
   * @android
   */
  sendTextWhenAgreeFriend(a: unknown, b: unknown, kind: unknown, text: unknown): void;
  /** Greets a new friend; the kind comes as text. No screen calls it at present. @ios */
  sendUserWelcomeMessage(a: unknown, b: unknown, kind: string, text: unknown): void;
  /** Opens a person's page. No screen calls it at present. @android */
  LaunchPersonalInfoActivity(userId: string): void;

  // --- Sign-in and sign-out ---
  /** Takes the signed-in user as JSON text (`HostUser`), just before `syncLoginInfo`. */
  initUserData(user: string): void;
  /**
   * Signs the user in to the host's services; JSON text of `HostUser` with `access_token` and the like. One sign-in may
   * follow another without "ACTION_LOGIN_OUT": if the chat connection is that of another `id`, first do what that message
   * asks. A banned user comes as a tourist, and fields may be missing. After that one's "ACTION_LOGIN_OUT" sign in again who
   * was signed in before, unless it is the banned user: the same `id`, or none.
   */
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
  /** Ends a banned user's chat connection. @android */
  closeLeanCloud(userId: string): void;
  /** Removes all notifications of the app, at the sign-out of a banned user. @android */
  clearAllNotification(): void;
  /**
   * Answers 0 when the user may be signed out now. The app neither asks the user nor explains a no: the host does. Also
   * called for a banned user, whom the last `syncLoginInfo` names as a tourist: answer 0 without asking. @android
   */
  permissionExit(callback: (result: number) => void): void;
  /** Answers 1 when the user may be signed out now; as `permissionExit`. @ios */
  couldLogout(callback: HostCallback<number>): void;
  /** The temporary chat id of a banned user; "" when the notice is closed. @android */
  setHeaderPrivacyKey(key: string): void;
  /** The region of the user's account, if it has one: at each start and sign-in. A sign-out ends it. */
  setLocation(location: string): void;
  /** Starts the Google sign-in; result `{token: {tokenString}}` with the ID token, two nulls for a cancel. @android */
  googleLogin(callback: HostCallback): void;
  /** Starts the Line sign-in; result `{token: {tokenString}}` with the ID token, two nulls for a cancel. @android */
  lineLogin(callback: HostCallback): void;
  /** Starts the Huawei sign-in; result `{token: {tokenString}}`, two nulls for a cancel. @android */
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
  /**
   * For the crash reports: the user's record could not be stored, or Facebook's sign-in failed. `detail` is a text. @android
   */
  uMengErrorReport(tag: string, detail: unknown): void;
  /** An attribution event: its token on Android, the JSON text of its parameters on iOS. */
  adjustReport(eventTokenOrParams: string): void;

  // --- Permissions ---
  /**
   * Answers 1 when "photo", "location" or "notification" is granted; who was never asked is asked first. For "photo"
   * the right to add pictures will do: "only chosen photos" and "only adding" count as 1. @ios
   */
  getAuthState(kind: string, callback: HostCallback<number>): void;
  /** Answers whether notifications are switched on. @android */
  isNotifyEnabled(callback: HostCallback<boolean>): void;
  /** Asks the user for the permissions that the app needs from the start. @android */
  applyPermission(): void;
  /** Asks the user for the permissions that the app needs from the start. @ios */
  checkPermission(): void;
  /**
   * Asked when the sign-in has expired. Answers `{allow}`: whether a dialog of the app may cover what the host shows.
   * The user gets a toast in any case. @ios
   */
  checkReactModalAllowed(options: string, callback: HostCallback): void;
  /** Answers `{latitude, longitude}`. @android */
  getCurrentPosition(callback: HostCallback): void;

  // --- The app and the device ---
  /** Takes away the launch screen that the host shows until the app has drawn its first one. It may come more than once. */
  hideLaunchScreen(): void;
  /**
   * The app has started; called two seconds after its first screen, or after a page of the host that covers it by
   * then. @android
   */
  reactNativeInitDone(): void;
  /** The app has started; called two seconds after its first screen. @ios */
  checkServiceRegion(): void;
  /** Looks for a new version; `manual` when the user asked. @android */
  checkUpgrade(manual: boolean): void;
  /** Looks for a new version, at each start and when the user asked. @ios */
  checkUpdate(): void;
  /** Opens a page in the store; "" means this app's. @android */
  launchAppDetail(packageName: string): void;
  /** Asks for a rating in the store. @ios */
  appStoreReviewAndRating(): void;
  /** Opens the feedback page; JSON text `{type}`. @android */
  launchFeedBack(options: string): void;
  /** Opens the feedback page; JSON text `{type}`. @ios */
  feedBack(options: string): void;
  /** Opens the treasure box. No screen calls it at present. @android */
  openTreasureBox(): void;
  /** Opens the centre of games and tasks. No screen calls it at present. @ios */
  gameAndMissionCenter(): void;
  /** Opens the recharge store. No screen calls it at present. */
  openStoreRecharge(): void;
  /** Opens the questions and answers on payments. */
  openPayFAQ(): void;
  /** Opens the page that calls friends back. No screen calls it at present. */
  openCallUp(): void;
  /** Opens the ranking lists. No screen calls it at present. */
  openLeaderboard(): void;
  /** Opens a web page of the service. */
  openWebView(url: string): void;
  /** Opens a web page of the service with a coloured title bar. No screen calls it at present. */
  openWebViewWithColor(url: string, color: string): void;
  /** Closes the app. @android */
  exitApp(): void;
  /** The API server that a developer chose: the launch property `host` from the next start on. Android gets it twice. */
  updateRequestUrl(url: string, again?: string): void;
  /** "true" or "false". No screen calls it at present. @android */
  updateResumeHack(flag: string): void;
  /** A signal without data. No screen calls it at present. @android */
  startLoadAv(): void;
  /** The counterpart of `startLoadAv`. No screen calls it at present. @android */
  stopLoadAv(): void;
  /** Answers the device id: `(id)` on Android, `(error, id)` on iOS. No screen calls it at present. */
  getDeviceId(callback: ((id: string) => void) | HostCallback): void;
  /** Answers an id made from properties of the device. No screen calls it at present. @android */
  getUniquePsuedoID(callback: (id: string) => void): void;
  /** Looks for another installed app. No screen calls it at present. @android */
  checkApkExist(a: unknown, b: unknown): void;

  // --- Files, pickers and recordings ---
  /**
   * Uploads a picture, whose path comes without "file:"; result `{result, file_url, file_id}`, with a `result` of
   * true. After `timeoutMs` the app has given it up.
   */
  uploadImageToQiNiu(path: string, timeoutMs: number, callback: HostCallback): void;
  /**
   * Uploads a video, JSON text `{path, size}`, with the same result. Its `timeoutMs` grows with its size, by 10 s a
   * megabyte.
   */
  uploadVideoToQiNiu(video: string, timeoutMs: number, callback: HostCallback): void;
  /**
   * Lets the user pick a video; result `{cover_path, video_ratio, video_path, video_file_size}`: the ratio is width divided
   * by height, the size in bytes. A cancel is not answered.
   */
  openVideoPicker(options: string, callback: HostCallback): void;
  /**
   * Lets the user pick pictures; options `{cropping, mediaType, multiple, maxFiles, cropperTintColor}`, result `{images}`,
   * a list of `{path, width, height}` in pixels. @ios
   */
  openNativePicker(options: string, callback: HostCallback): void;
  /** Plays a video: `videoType` 1 a local file, 2 a YouTube link. */
  previewLocalVideo(source: string, videoType: number): void;
  /**
   * Opens the text input that knows mentions; options `{placeholder_text}`, result `{text, mentions}`. The
   * mentions are a list of `{start_index, end_index, user_id}`; the text goes on at `end_index`. A cancel is not answered.
   */
  openMentionsTextInput(options: string, callback: HostCallback): void;
  /** Answers a list of `RecordedSong`: the songs of this user that are still on the device. */
  getLocalRecordMusicList(callback: HostCallback): void;
  /**
   * Uploads a recorded song and publishes it as a post. Result `{data: {local_id, status}}`, with a `status` of 0 for a song
   * that is uploaded already, and 1 when its upload has begun: "ACTION_LOCAL_MUSIC_UPLOAD_STATUS" then tells the end.
   */
  uploadLocalRecordMusic(localId: string, callback: HostCallback): void;
  /**
   * Deletes a recorded song; iOS gets no file path. Result `{data: {local_id, status}}`, with a `status` of true when it is
   * gone.
   */
  deleteLocalRecordMusic(
    ...args:
      | [localId: string, filePath: string, callback: HostCallback]
      | [localId: string, callback: HostCallback]
  ): void;

  // --- Sharing and gifts ---
  /** Opens the share of the channel that the description (JSON text of `ShareDescription`) names. */
  rnShareBridge(description: string): void;
  /** Invites somebody to install the app; the name is the signed-in user's own. @android */
  rnShareMessage(userName: string): void;
  /** Invites somebody to install the app. @ios */
  share(): void;
  /**
   * Opens the gift panel for a post; JSON text with its `post_id`, and `user_id`, `user_name` and `user_icon` of who wrote
   * it. The outcome comes as "ACTION_SQUARE_SEND_GIFT_END"; the callback is only for telemetry, and takes nothing or an
   * error.
   */
  rnSendGift(params: string, callback: (...outcome: unknown[]) => void): void;
  /** Answers one gift type as JSON text with `gift_image`. No screen calls it at present. @android */
  getGiftInfo(type: string, callback: (gift: string) => void): void;
  /** Opens the gifts that a user has received. @android */
  enterExhibitionRecord(userId: string): void;
  /** Opens the gifts that a user has received. @ios */
  showAllGifts(userId: string): void;
  /** Opens a red envelope. No screen calls it at present. */
  openRedEnvelope(a: unknown, b: unknown): void;
}

/** The size and place of something on the screen. */
export interface ScreenRectangle {
  /** Its left edge. */
  pageX: number;
  /** Its upper edge. */
  pageY: number;
  /** Its width. */
  width: number;
  /** Its height. */
  height: number;
}

/** Who is signed in, as the host is told. */
export interface HostUser {
  /** The address of the avatar. */
  image: string;
  /** The service's id of the user; without an account a made-up one. */
  id: string;
  /** 1 male, 2 female. */
  sex: number;
  /** The name that others see. */
  name: string;
  /** The user's number, which people see and search for. */
  uid: string | number;
  /** The user is looking around without an account. */
  isTourist: boolean;
  /** The access token. */
  token: string;
  /** The account has just been made. */
  isNewUser: boolean;
}

/** What `rnShareBridge` gets. */
export interface ShareDescription {
  /** The headline. */
  title?: string;
  /** The link that is shared; of an activity the address of its poster, or "". */
  url: string;
  /** The text below the headline. */
  message?: string;
  /** "picture" for an activity, which has neither headline nor text. */
  share_type?: string;
  /** The activity's id. */
  child_type?: string;
  /** Where in the app the share began. */
  share_source: string;
  /** "weixin", "weixin_circle", "qq", "facebook", "line" or "whatsapp" */
  share_channel: string;
  /** The picture that goes with it. */
  image?: string;
  /** Part of the screen to share as a picture: in pixels on Android, in points on iOS. */
  measure_data?: ScreenRectangle;
}

/** The answer of a sign-in kit on iOS. A cancel is an error with the number 2000 as `code`; users read of any other. */
export interface KitToken {
  /** What goes to the service: in `tokenString` Facebook's access token or Line's ID token, in `idToken` Google's. */
  token?: { tokenString?: string; idToken?: string };
}
