import type { NoParams, ServerRecord } from './values';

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
  ACTION_FAMILY_INFO_INIT: { group: object | null };
  black_list: NoParams;
  standings: NoParams;
  ACTION_OPEN_GIFT_COLLECTION: { id: string; image: string; name: string };
  ACTION_USER_GUARD_RANK: { userID: string; avatarUrl: string; userName: string };
  ACTION_OPEN_NEXUS_LIST: { datas: unknown; user_id: string };
  ACTION_MEDAL_DRESS: NoParams;
  /** Opens the choice of the badges that the profile shows. */
  ACTION_EDIT_PROPS_BADGE: NoParams;
  /** Explains one badge of "/props/badge/get_show_data". */
  ACTION_PROPS_BADGE_DIRECTIONS: { name?: string; img?: string };
  /** Opens the recorder of the voice introduction, with the one that there is. */
  ACTION_PAGE_RECORD_PTT: object | null;
  ACTION_PAGE_PLAY_PTT: ServerRecord;
  /** The view with this `nativeID` is gone. The colon belongs to the name. */
  'ACTION_RELEASE_RN_VIEW:': { nativeID: string };
  ACTION_ACHIEVEMENT_SHOW: NoParams;
  ACTION_OPEN_VORAVU_LV: object;
  ACTION_OPEN_VORAVU_ACHIEVEMENT: object;
  ACTION_LAUNCH_COUPLE: { user_id: string; couple_user_id: string; couple_info_id: string };
  ACTION_ENTER_CP_DETAIL: { user_id: string; couple_user_id: string; couple_info_id: string };
  ACTION_OPEN_CHAMPIONSHIP_HALL: NoParams;
  OPEN_CHAMPIONSHIPS_RECORD_DETAIL: ServerRecord;
  ACTION_OPEN_HIG_GAME_HALL: { type: string; name: string };
  ACTION_OPEN_HIG_GAME_TEAM: { team_id: string; game_type: string; name: string };
  ACTION_ENTER_ELF_GAME: NoParams;
  /** Shows the activities behind these banners, beginning with the tapped one. */
  ACTION_HOME_BANNER_ACTIVITIES: { list: { _id?: string; note?: string }[]; current_id?: string };
  /** Opens the lobby of the grab-singing game. */
  solo_sing_home: NoParams;
  /** Opens the lobby of the rocket game. */
  hig_rocket_home: { where: string };
  ACTION_OPEN_XIUXIAN: {
    source: string;
    app_config: unknown;
    xiuxian_dynamic?: { audience_room_id: string };
  };
  ACTION_OPEN_PET_HOME: { userInfo: object };
  ACTION_SWITCH_CONTROLLER: { operate: string; sendAction?: { action: string; params: object } };
  ACTION_SET_BLESS_CONFIG: {
    user: { event_id: string | null; name: string | null; birthday_time: number | string | null };
    bless_config: { type: string; name: string };
  };
  /** Shows a greeting card that was sent or received. */
  ACTION_BIRTHDAY_CARD_DETAIL: { name: string | null; image: string | null; send_time_str?: string | null };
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
  SHARE_HOUSE_DEEDS: { name?: string } & ServerRecord;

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
  ACTION_ENTER_CROWD: { _id?: string; id?: string; conversation_id?: string; name?: string; image?: string };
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
  ACTION_REQUEST_FRIENDS_LIST: { list: object[] };
  ACTION_ALL_FRIENDS_LIST: { list: object[] };
  /** Whether each user that was asked for is a friend. */
  FRIENDLY_USER_REQUEST: { result: Record<string, boolean> };
  ACTION_QUERY_FRIENDS_IN_TIME: { list: object[] };
  ACTION_GET_FRIEND_SORT_PET_HOME_LV: {
    list: object[];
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
    item?: object;
    comment_display?: boolean;
    update_post?: boolean;
    list_sort_type?: string | number;
  };
  ACTION_CHANGE_MUSIC_STATE: { music_id: string; option: number };

  // --- Handed on as a web page sent them ---
  /** Its end comes as "SHOW_YOURSELF_DONE". */
  SHOW_YOURSELF: ServerRecord;
  /** Opens the host's share sheet. */
  openShareModal: ServerRecord;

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
