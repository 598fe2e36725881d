import type { BirthdayThemeFields, BirthdayUserFields } from './birthdays';
import type { DecorItem } from './decorations';
import type { PetInfoFields } from './pets';
import type { NoParams, ServerRecord } from './values';

/** What opens a room. */
export interface EnterRoomParams {
  /** "" asks the host to find a room of `room_type` and `child_type`. */
  room_id: string;
  /** The password of a locked room, else "". */
  room_password?: string;
  /** The kind of room or game, as the service names it. */
  room_type?: string;
  /** The variant of that kind, such as the theme of an anonymous room. */
  child_type?: string;
  /** "home_online", "search", "profile" or "friend" */
  where?: string;
  /** Where the user came from, for statistics; a link's is handed on. */
  entry_from?: string;
  /** The name of the list that the room was picked from. */
  enter_room_from?: string;
  /** Flying chess: the number of players. */
  active_count?: number;
}

/** Who owns a room, and since when. */
export interface RoomDeed {
  /** The owner's name. */
  name: string;
  /** The owner's number, which people see. */
  uid: string | number;
  /** The address of the owner's avatar, or "". */
  image: string;
  /** When the room was bought, in ms since 1970. */
  apply_time?: number | string;
  /** The room's number. */
  room_id: string;
  /** The kind of room or game, as the service names it. */
  room_type: string;
  /** The variant of that kind. */
  child_type?: string;
  /** "audio" is a voice room. */
  room_level: 'zuvovere' | 'audio';
}

/** A friend, as the service or the device knows them. More fields may follow. */
export interface ListedFriend {
  /** The service's id of the user. */
  id: string;
  /** The user's number, which people see and search for. */
  uid?: string | number | null;
  /** The name that others see. */
  name?: string;
  /** The name that the user gave to this friend. */
  remark?: string | null;
  /** The address of the avatar. */
  image?: string;
  /** 1 male, 2 female. */
  sex?: number;
  /** The level of the friend's pet home. */
  petHomeLv?: number | null;
}

/** Messages of the app to the host, by action. The host ignores those that it does not know. */
export interface HostMessages {
  // --- Account and settings ---
  /**
   * The signed-in user's whole record, as the service has it; it comes before their `syncLoginInfo`. Later ones lack the
   * `token`, which stays valid.
   */
  ACTION_UPDATE_USER_INFO: ServerRecord;
  /** The user signed out: the host ends the chat connection and removes the notifications. */
  ACTION_LOGIN_OUT: NoParams;
  /** The user chose to sign in again after the sign-in expired. */
  ACTION_USER_LOGIN_OUT: NoParams;
  /** The service refused the access token; the app tells the user. @android */
  ACTION_TOKEN_INVALID: NoParams;
  /** Opens the deletion of the account: the app has asked nothing yet. Its end comes as the push of the same name. @ios */
  ACTION_APP_CANCEL_ACCOUNT: NoParams;
  /** The service's configuration of the app, or a part of it; `perf_reporting` sets telemetry. */
  ACTION_RACT_APP_CONFIG: ServerRecord;
  /** Opens the page that ties an e-mail address to the account, with `resetBind` in place of the one that there is. */
  ACTION_BIND_EMAIL: { type?: string; resetBind: boolean; is_force?: boolean };
  /** The address tied to the account has changed. */
  ACTION_UPDATE_BINDEDEMAIL: { cur_email?: string };
  /** Opens the permissions page. @ios */
  ACTION_APP_PERMISSION: NoParams;
  /** Opens the host's own settings. */
  ACTION_NATIVE_SETTINGS: NoParams;
  /** Opens the system's settings of this app. */
  ACTION_TO_SETTINGS: NoParams;
  /** Opens the choice of app icons. @ios */
  ACTION_SWITCH_APP_ICON: NoParams;
  /**
   * The user clears the cache: the host is to clear its own, too. If gifts' pictures go, send "ACTION_APP_SUPPORT_GIFTS"
   * anew.
   */
  ACTION_CLEAR_NATIVE_CACHE: NoParams;
  /** Uploads the host's logs. */
  UPLOAD_USER_LOGS: NoParams;
  /** Forgets the gifts that the host has downloaded, as "ACTION_CLEAR_NATIVE_CACHE" does. @ios */
  CLEAR_USER_CACHES: NoParams;
  /** Opens the host's own developer page. */
  ACTION_NATIVE_DEVELOPER: NoParams;
  /** Withdraws the consent to sign in with the Huawei account. */
  ACTION_CANCEL_HUAWEI_AUTHORIZATION: NoParams;
  /** The user accepted the agreement: statistics may start. */
  ACTION_INIT_UMENG_SDK: NoParams;
  /** The app is about to open the camera or the photos. @ios */
  EVENT_CHECK_PERMISSIONS: { type: 'camera' | 'photo_album' };
  /**
   * Which frames of the global socket to hand on: those with this `type` whose `payload` has, in the field `key`, the
   * `value` of any one condition.
   */
  ACTION_RN_FILTER_LOBAL_MESSAGE: {
    data: { type: string; chlid: { key: string; value: string }[] }[];
  };
  /** The setting "是否开启串房开关" (room hopping); sent at every start and when it changes. */
  ACTION_UPDATE_SWITCH_ROOM_STATUS: { status: boolean };
  /** The user's setting for welcome effects; sent at every start and when it changes. */
  ACTION_UPDATE_WELCOME_EFFECT_STATUS: { status: boolean };
  /** The key of the judge's voice that the user chose. */
  ACTION_UPDATE_JUDGE_SOUND: { type: string };
  /** "dark" or "light" */
  ACTION_UPDATE_PROFILE_MODE: { mode: string };
  /** The style of the home screen that is in use now. */
  ACTION_SET_APP_STYLE_KEY: { app_style_key: unknown };
  /** The administrator's switch of the developer settings was changed. */
  UPDATE_ADMINISTRATOR_STATUS: { administrator: boolean };
  /** The number on the app's icon when it goes to the background; from then on the host counts. */
  UPDATE_ICON_BADGE_NUMBER: { number: number };
  /** Opens the network check. */
  OPEN_REPAIR_TOOL: { type?: string };

  // --- Pages of the host ---
  /** Opens a page in the host's web view; only with `needToken` may it get the access token. */
  ACTION_OPEN_WEBVIEW: {
    url: string;
    needToken?: boolean;
    noTitleBar?: boolean;
    hideBack?: boolean;
    webType?: string;
  };
  /** Shows a decoration over the whole screen: its kind in `decor`, which one in `type`; the rest as the service gave it. */
  ACTION_DECOR_PREVIEW: { decor?: string; type?: string | number; name?: string; image?: string };
  /** Opens a person's page; Android gets `LaunchPersonalInfoActivity` instead. No screen sends it at present. @ios */
  ACTION_SHOW_USER_INFO: { user_id: string };
  /** Opens a family's page. */
  ACTION_SHOW_FAMILY_INFO: { group_id: string };
  /** The signed-in user's family as the service knows it, or null. Its `lc_id` is the conversation's id. */
  ACTION_FAMILY_INFO_INIT: { group: object | null };
  /** Opens the list of blocked people. */
  black_list: NoParams;
  /** Opens the user's record of games. */
  standings: NoParams;
  /** Opens this user's collection of gifts. */
  ACTION_OPEN_GIFT_COLLECTION: { id: string; image: string; name: string };
  /** Opens the ranking of this user's guardians. */
  ACTION_USER_GUARD_RANK: { userID: string; avatarUrl: string; userName: string };
  /** Opens this user's close relations; `datas` is their list as the service gave it. */
  ACTION_OPEN_NEXUS_LIST: { datas: unknown; user_id: string };
  /** Opens the choice of the title plates that the profile shows. */
  ACTION_MEDAL_DRESS: NoParams;
  /** Opens the choice of the badges that the profile shows. */
  ACTION_EDIT_PROPS_BADGE: NoParams;
  /** Explains one badge, as the service gave it in "/props/badge/get_show_data". */
  ACTION_PROPS_BADGE_DIRECTIONS: { name?: string; img?: string };
  /** Opens the recorder of the voice introduction, with the one that there is. */
  ACTION_PAGE_RECORD_PTT: object | null;
  /** Opens the page that plays this approved voice introduction. */
  ACTION_PAGE_PLAY_PTT: ServerRecord;
  /**
   * The layer with this `nativeID`, over the profile of somebody banned, is gone, if there was one. The colon belongs to the
   * name.
   */
  'ACTION_RELEASE_RN_VIEW:': { nativeID: string };
  /** The user opened the help on achievements; what to show is up to the host. */
  ACTION_ACHIEVEMENT_SHOW: NoParams;
  /** Opens the Voravu level page, with a user's whole Voravu record. */
  ACTION_OPEN_VORAVU_LV: object;
  /** Opens the Voravu achievements, with a user's whole Voravu record. */
  ACTION_OPEN_VORAVU_ACHIEVEMENT: object;
  /** Opens the user's own couple page; an id that is missing is "". */
  ACTION_LAUNCH_COUPLE: { user_id: string; couple_user_id: string; couple_info_id: string };
  /** Opens a couple's page from a profile. */
  ACTION_ENTER_CP_DETAIL: { user_id: string; couple_user_id: string; couple_info_id: string };
  /** Opens the host's tournament hall. */
  ACTION_OPEN_CHAMPIONSHIP_HALL: NoParams;
  /** Shows one game of a championship; `table_info` and the players are as the service gave them. */
  OPEN_CHAMPIONSHIPS_RECORD_DETAIL: {
    table_info: unknown;
    userInfos: object[];
    game_type?: string;
    room_id?: string;
  };
  /** Opens the hall of the casual game `type`. */
  ACTION_OPEN_HIG_GAME_HALL: { type: string; name: string };
  /** Opens a team of a casual game. */
  ACTION_OPEN_HIG_GAME_TEAM: { team_id: string; game_type: string; name: string };
  /** Starts the block-elf game. */
  ACTION_ENTER_ELF_GAME: NoParams;
  /** Shows the activities behind these banners, which are as the service gave them, beginning with the tapped one. */
  ACTION_HOME_BANNER_ACTIVITIES: { list: { _id?: string; note?: string }[]; current_id?: string };
  /** Opens the lobby of the grab-singing game. */
  solo_sing_home: NoParams;
  /** Opens the lobby of the rocket game. */
  hig_rocket_home: { where: string };
  /** Starts the cultivation game; with `xiuxian_dynamic`, to watch that room. */
  ACTION_OPEN_XIUXIAN: {
    source: string;
    app_config: unknown;
    xiuxian_dynamic?: { audience_room_id: string };
  };
  /** Opens the pet home of this user. */
  ACTION_OPEN_PET_HOME: { userInfo: object };
  /**
   * "openRN" brings the app's screens to the front, "closeRN" goes back to the host's page. After a decoration was
   * recoloured, `sendAction` hands that page its new record, and how many palette cards are left.
   */
  ACTION_SWITCH_CONTROLLER: {
    operate: 'openRN' | 'closeRN';
    sendAction?: { action: 'refreshColors'; params: { item: DecorItem; card_count: number } };
  };
  /** Has the host send a birthday card of this theme; "ACTION_SET_BLESS_CONFIG_SUCCESS" follows. */
  ACTION_SET_BLESS_CONFIG: { user: BirthdayUserFields; bless_config: BirthdayThemeFields };
  /** Shows a greeting card that was sent or received. */
  ACTION_BIRTHDAY_CARD_DETAIL: BirthdayUserFields;
  /** Starts another app, and hands it the `code` that signs the user in there, or "". */
  ACTION_LAUNCH_APP: { app_schemes: string; package_id: string; code: string };

  // --- Rooms ---
  /** Enters a voice room or a game's room. */
  enterRoom: EnterRoomParams;
  /** The user has closed the posts that "enter_square" had opened: back to the room, if there still is one. */
  REENTER_ROOM: NoParams;
  /** A frame for the socket of the anonymous room. No screen sends it at present. */
  ACTION_ROOM_SOCKET_SEND: { roomType: 'anonymous'; serverType: unknown; serverMsg: unknown };
  /** All room types as the service gave them, by their level, or by level, "_" and `child_type`. */
  UPDATE_ALL_ZUVOVERE_TYPES: Record<string, { level: string; child_type?: string; name: string }>;
  /** Opens the host's choice of the judge's sound. */
  LAUNCH_ZUVOVERE_BACKGROUND_MUSIC: NoParams;
  /** The deed of a house, to be shared as a picture. */
  SHARE_HOUSE_DEEDS: Partial<RoomDeed>;

  // --- Chats ---
  /**
   * Opens a chat: "SINGLE" is that with the person `id`, whose `conversation_id` may be ""; "CROWD" and "CROWD_FORCE" are
   * those of the group `conversation_id`, and the `id` is only its last sender's. `last_read_at` is in ms since 1970, or 0;
   * `message` is a text to begin with, beside the draft. The `self_...` fields describe the signed-in user.
   */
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
  /** Opens the chat of the family `gid`; the `conversationId` may be "". */
  ACTION_ENTER_FAMILY_CONVERSATION: { conversationId: string; gid: string; draft_message?: string };
  /** Opens the group chat `conversation_id`, or `crowd_id` when it was searched for; the user may not have joined it yet. */
  ACTION_ENTER_CROWD: {
    conversation_id?: string;
    crowd_id?: string;
    cid?: string | number;
    name?: string;
    image?: string;
    is_member?: boolean;
    unread_count?: number;
  };
  /** Opens the list of the user's group chats. */
  ACTION_OPEN_GROUP_CHAT_LIST: NoParams;
  /** Opens the page that starts a group chat. */
  ACTION_CREATE_GROUP_CHAT: NoParams;
  /** Answered by the push of the same name. */
  ACTION_CREATE_FAMILY_CONVERSATION: NoParams;
  /** Opens the family's requests to join; the push of the same name clears their count. */
  ACTION_OPEN_GROUPREQ: NoParams;
  /** These conversations count as read. */
  ACTION_MESSAGE_READ: { conversation_ids: string[] };
  /** All conversations count as read. */
  ACTION_MESSAGES_READ: NoParams;
  /** The user deleted these conversations. */
  ACTION_REMOVE_CONVERSATION_IDS: { removed_ids: string[] };
  /** All names that the user gave to friends, by user id; each list takes the place of the last. */
  FRIENDS_REMARK_NAME_LIST: { list: Record<string, string> };

  // --- Answers to questions of the host ---
  /** Up to 200 friends, as the service lists them; empty when they could not be fetched. */
  ACTION_REQUEST_FRIENDS_LIST: { list: ListedFriend[] };
  /**
   * The friends on the device; empty when they could not be fetched. After a first sign-in these are 80, until
   * "ACTION_SYNC_PET_HOME_LV" has had all of them fetched.
   */
  ACTION_ALL_FRIENDS_LIST: { list: ListedFriend[] };
  /** Whether each user that was asked for is among the friends on the device. */
  FRIENDLY_USER_REQUEST: { result: Record<string, boolean> };
  /** The friends seen within the hours that were asked for, each with the fields that were named. */
  ACTION_QUERY_FRIENDS_IN_TIME: { list: ServerRecord[] };
  /** The page that was asked for; `syncingFriends` while friends are still being fetched. */
  ACTION_GET_FRIEND_SORT_PET_HOME_LV: {
    list: ListedFriend[];
    page: number;
    limit: number;
    syncingFriends: boolean;
  };
  /** The unsent text of the chat that "ACTION_FIND_DRAFT_MESSAGE" named, or "". */
  ACTION_FIND_DRAFT_MESSAGE_REQUEST: { message: string; msg_type: string; id: string };

  // --- Gifts, recharge and sharing ---
  /**
   * Opens the gift panel: the person `id` receives the gift, with `petId` from that pet. The outcome comes as
   * "ACTION_NATIVE_SEND_GIFT_END".
   */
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
  /**
   * Opens the quick recharge panel, as when the balance is too low. After a payment the host sends
   * "ACTION_UPDATE_USERINFO".
   */
  SHOW_QUICK_RECHARGE: NoParams;
  /** Opens the host's share; "share_add_friends" invites others to become friends. */
  ACTION_NATIVE_SHARE: { share_type: string };

  // --- Feed ---
  /** Plays a video post in the host's player; `item` is the post, where the app has it. */
  ACTION_OPEN_SQUARE_VIDEO: {
    post_id: string;
    item?: object;
    comment_display?: boolean;
    update_post?: boolean;
    list_sort_type?: string | number;
  };
  /** With `option` 0: the recording with this local id is unpublished again, as its post was deleted. */
  ACTION_CHANGE_MUSIC_STATE: { music_id: string; option: number };

  // --- Handed on as a web page sent them ---
  /** Its end, also a cancel, must come as "SHOW_YOURSELF_DONE": until then Android's back key does nothing. */
  SHOW_YOURSELF: ServerRecord;
  /** Opens the host's share sheet. */
  openShareModal: ServerRecord;

  // --- Pets in a view "PetAnimateView" ---
  /** The user tapped the pet. */
  ACTION_ONCLICK_PET: { containerId: string; petId: string };
  /** Takes the pet out of the view. */
  ACTION_REMOVE_PET: { containerId: string; petId: string };
  /** The pet whose release has begun; once more when the user ends the wait, and it is gone. */
  ACTION_GIVE_UP_PET: PetInfoFields;
  /** Dresses the pet in these skins to try them on; an empty list undresses it. */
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
  /** A usage report for the outside statistics service. */
  ACTION_REPORT_FIREBASE: { event: string; properties: object };
  /** A line for the host's log. */
  ACTION_RN_LOGGER: ServerRecord;
  /** Shows a text for `time` ms. */
  ACTION_SHOW_NATIVE_TOAST: { message: string; time: number };
}
