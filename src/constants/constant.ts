import { settings } from './settings';

/**
 * Names shared with the native host, the server and the stored data, and between features.
 * Only the values travel; they are compared letter for letter. A name that nothing here uses
 * is taken all the same: the host, the server and older bundles know it.
 */
export const Constant = {
  // Envelope of host messages
  /** `type` of every message to the host */
  RN_NATIVE: 'RN_Native',
  /** event that carries the messages of the host */
  REACTNATIVEBRIDGE: 'ReactNativeBridge',

  // Host messages: account, sign-out and device settings
  /** the user logged out */
  ACTION_LOGIN_OUT: 'ACTION_LOGIN_OUT',
  /** the user chose to sign in again after the token expired */
  ACTION_USER_LOGIN_OUT: 'ACTION_USER_LOGIN_OUT',
  /** the server refused the access token */
  ACTION_TOKEN_INVALID: 'ACTION_TOKEN_INVALID',
  ACTION_BIND_EMAIL: 'ACTION_BIND_EMAIL',
  ACTION_APP_PERMISSION: 'ACTION_APP_PERMISSION',
  ACTION_NATIVE_SETTINGS: 'ACTION_NATIVE_SETTINGS',
  ACTION_TO_SETTINGS: 'ACTION_TO_SETTINGS',
  ACTION_SWITCH_APP_ICON: 'ACTION_SWITCH_APP_ICON',
  ACTION_CLEAR_NATIVE_CACHE: 'ACTION_CLEAR_NATIVE_CACHE',
  ACTION_UPLOAD_LOGS: 'UPLOAD_USER_LOGS',
  ACTION_INIT_UMENG_SDK: 'ACTION_INIT_UMENG_SDK',
  EVENT_CHECK_PERMISSIONS: 'EVENT_CHECK_PERMISSIONS',
  /** which global-socket sub-types to forward */
  ACTION_RN_FILTER_LOBAL_MESSAGE: 'ACTION_RN_FILTER_LOBAL_MESSAGE',
  ACTION_UPDATE_SWITCH_ROOM_STATUS: 'ACTION_UPDATE_SWITCH_ROOM_STATUS',
  ACTION_UPDATE_WELCOME_EFFECT_STATUS: 'ACTION_UPDATE_WELCOME_EFFECT_STATUS',
  ACTION_UPDATE_JUDGE_SOUND: 'ACTION_UPDATE_JUDGE_SOUND',

  // Host messages: native pages
  ACTION_OPEN_WEBVIEW: 'ACTION_OPEN_WEBVIEW',
  ACTION_SHOW_USER_INFO: 'ACTION_SHOW_USER_INFO',
  ACTION_SHOW_FAMILY_INFO: 'ACTION_SHOW_FAMILY_INFO',
  ACTION_FAMILY_INFO_INIT: 'ACTION_FAMILY_INFO_INIT',
  BLACK_LIST: 'black_list',
  STANDINGS: 'standings',
  ACTION_OPEN_GIFT_COLLECTION: 'ACTION_OPEN_GIFT_COLLECTION',
  ACTION_USER_GUARD_RANK: 'ACTION_USER_GUARD_RANK',
  ACTION_OPEN_NEXUS_LIST: 'ACTION_OPEN_NEXUS_LIST',
  ACTION_MEDAL_DRESS: 'ACTION_MEDAL_DRESS',
  ACTION_ACHIEVEMENT_SHOW: 'ACTION_ACHIEVEMENT_SHOW',
  ACTION_OPEN_VORAVU_LV: 'ACTION_OPEN_VORAVU_LV',
  ACTION_OPEN_VORAVU_ACHIEVEMENT: 'ACTION_OPEN_VORAVU_ACHIEVEMENT',
  ACTION_LAUNCH_COUPLE: 'ACTION_LAUNCH_COUPLE',
  ACTION_OPEN_CHAMPIONSHIP_HALL: 'ACTION_OPEN_CHAMPIONSHIP_HALL',
  ACTION_OPEN_HIG_GAME_HALL: 'ACTION_OPEN_HIG_GAME_HALL',
  ACTION_OPEN_HIG_GAME_TEAM: 'ACTION_OPEN_HIG_GAME_TEAM',
  ACTION_OPEN_XIUXIAN: 'ACTION_OPEN_XIUXIAN',
  ACTION_OPEN_PET_HOME: 'ACTION_OPEN_PET_HOME',
  ACTION_SWITCH_CONTROLLER: 'ACTION_SWITCH_CONTROLLER',

  // Host messages: rooms and games
  ACTION_ENTER_ROOM: 'enterRoom',
  /** a frame for an anonymous room's server */
  ACTION_ROOM_SOCKET_SEND: 'ACTION_ROOM_SOCKET_SEND',
  UPDATE_ALL_ZUVOVERE_TYPES: 'UPDATE_ALL_ZUVOVERE_TYPES',
  LAUNCH_ZUVOVERE_BACKGROUND_MUSIC: 'LAUNCH_ZUVOVERE_BACKGROUND_MUSIC',
  SHARE_HOUSE_DEEDS: 'SHARE_HOUSE_DEEDS',

  // Host messages: chats
  ACTION_START_CHAT: 'ACTION_START_CHAT',
  ACTION_ENTER_FAMILY_CONVERSATION: 'ACTION_ENTER_FAMILY_CONVERSATION',
  ACTION_ENTER_CROWD: 'ACTION_ENTER_CROWD',
  ACTION_OPEN_GROUP_CHAT_LIST: 'ACTION_OPEN_GROUP_CHAT_LIST',
  ACTION_CREATE_GROUP_CHAT: 'ACTION_CREATE_GROUP_CHAT',
  ACTION_MESSAGE_READ: 'ACTION_MESSAGE_READ',
  ACTION_MESSAGES_READ: 'ACTION_MESSAGES_READ',

  // Host messages: gifts, recharge and sharing
  ACTION_SHOW_NATIVE_GIFT: 'ACTION_SHOW_NATIVE_GIFT',
  ACTION_GET_APP_SUPPORT_GIFTS: 'ACTION_GET_APP_SUPPORT_GIFTS',
  SHOW_QUICK_RECHARGE: 'SHOW_QUICK_RECHARGE',
  ACTION_NATIVE_SHARE: 'ACTION_NATIVE_SHARE',

  // Host messages: feed audio
  ACTION_CHANGE_MUSIC_STATE: 'ACTION_CHANGE_MUSIC_STATE',

  // Host messages: pets in native pet views
  ACTION_ONCLICK_PET: 'ACTION_ONCLICK_PET',
  ACTION_REMOVE_PET: 'ACTION_REMOVE_PET',
  ACTION_GIVE_UP_PET: 'ACTION_GIVE_UP_PET',
  ACTION_PET_TRY_SKIN: 'ACTION_PET_TRY_SKIN',
  ACTION_PERSON_INFO_RESUME: 'ACTION_PERSON_INFO_RESUME',

  // Host messages: reports, logs and toasts
  /** a usage report, see `analyticsEvents` */
  ACTION_REPORT_EVENT: 'ACTION_REPORT_EVENT',
  ACTION_REPORT_FIREBASE_EVENT: 'ACTION_REPORT_FIREBASE',
  ACTION_RN_LOGGER: 'ACTION_RN_LOGGER',
  ACTION_SHOW_NATIVE_TOAST: 'ACTION_SHOW_NATIVE_TOAST',

  // Host messages: what the host reports
  LEAVE_AUDIO_ROOM: 'LEAVE_AUDIO_ROOM',
  ACTION_UPDATE_COLLECT_ROOM: 'ACTION_UPDATE_COLLECT_ROOM',
  ACTION_QUIT_FAMILY: 'ACTION_QUIT_FAMILY',
  ACTION_REACT_NATIVE_ON_TOP: 'ACTION_REACT_NATIVE_ON_TOP',
  ACTION_REACT_NATIVE_LEAVE_TOP: 'ACTION_REACT_NATIVE_LEAVE_TOP',
  ACTION_RN_VIEW_DIDAPPEAR: 'ACTION_RN_VIEW_DIDAPPEAR',
  ACTION_RN_VIEW_DIDDISAPPEAR: 'ACTION_RN_VIEW_DIDDISAPPEAR',
  ACTION_APP_ENTER_BACKGROUND: 'ACTION_APP_ENTER_BACKGROUND',
  /** a frame of the global socket, see below */
  ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET: 'ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET',
  /** an in-app link */
  EVENT_APP_GOTO: 'app_goto',
  EVENT_ENTER_SQUARE: 'enter_square',
  EVENT_ENTER_ROOM_SUCCESS: 'ENTER_ROOM_SUCCESS',
  ACTION_APP_SUPPORT_GIFTS: 'ACTION_APP_SUPPORT_GIFTS',
  ACTION_SQUARE_SEND_GIFT_END: 'ACTION_SQUARE_SEND_GIFT_END',
  ACTION_NATIVE_SEND_GIFT_END: 'ACTION_NATIVE_SEND_GIFT_END',
  ACTION_SHARE_JUMP_TYPES: 'ACTION_SHARE_JUMP_TYPES',
  ACTION_SHARE_SUCCESS: 'ACTION_SHARE_SUCCESS',
  ACTION_SHARE_TO_SQUARE: 'ACTION_SHARE_TO_SQUARE',
  ACTION_LOACL_MUSIC_UPLOAD_PROGRESS: 'ACTION_LOCAL_MUSIC_UPLOAD_PROGRESS',
  ACTION_LOACL_MUSIC_UPLOAD_STATUS: 'ACTION_LOCAL_MUSIC_UPLOAD_STATUS',
  ACTION_OPEN_RN_HTML: 'ACTION_OPEN_RN_HTML',
  GPS_ADID_ACTION: 'GPS_ADID_ACTION',
  ACTION_UPDATE_ADJUST_DATA: 'ACTION_UPDATE_ADJUST_DATA',
  ACTION_GLOBAL_SOCKET_DISCONNECT: 'ACTION_GLOBAL_SOCKET_DISCONNECT',
  ACTION_GLOBAL_SOCKET_CONNECTION: 'ACTION_GLOBAL_SOCKET_CONNECTION',
  ACTION_UPDATE_GROUP: 'ACTION_UPDATE_GROUP',
  ACTION_SYNC_PET_HOME_LV: 'ACTION_SYNC_PET_HOME_LV',
  ACTION_NEWBIE_GUIDE_STATUS: 'ACTION_NEWBIE_GUIDE_STATUS',
  ACTION_SYNC_MSG_LIST: 'ACTION_SYNC_MSG_LIST',
  ACTION_UPDATE_DRAFT_MESSAGE: 'ACTION_UPDATE_DRAFT_MESSAGE',
  ACTION_UPDATE_PETINFO: 'ACTION_UPDATE_PETINFO',
  ACTION_UPDATE_USERINFO: 'ACTION_UPDATE_USERINFO',
  ACTION_SET_CONVERSATION_PINNED: 'ACTION_SET_CONVERSATION_PINNED',
  ACTION_SET_CONVERSATION_MUTED: 'ACTION_SET_CONVERSATION_MUTED',
  ACTION_VIEWED_VIDEO_IDS: 'ACTION_VIEWED_VIDEO_IDS',
  ACTION_UPDATE_FRIEND_REMARK: 'ACTION_UPDATE_FRIEND_REMARK',
  ACTION_UPDATE_SOLAR_ID: 'ACTION_UPDATE_SOLAR_ID',
  ACTION_DELETE_FRIEND: 'ACTION_DELETE_FRIEND',
  BLACK_LIST_ADD: 'black_list_add',

  // Host messages: questions of the host, answered under the same name
  ACTION_REQUEST_FRIENDS_LIST: 'ACTION_REQUEST_FRIENDS_LIST',
  ACTION_ALL_FRIENDS_LIST: 'ACTION_ALL_FRIENDS_LIST',
  FRIENDLY_USER_REQUEST: 'FRIENDLY_USER_REQUEST',
  ACTION_GET_FRIEND_SORT_PET_HOME_LV: 'ACTION_GET_FRIEND_SORT_PET_HOME_LV',
  ACTION_FIND_DRAFT_MESSAGE: 'ACTION_FIND_DRAFT_MESSAGE',
  /** the answer to `ACTION_FIND_DRAFT_MESSAGE` */
  ACTION_FIND_DRAFT_MESSAGE_REQUEST: 'ACTION_FIND_DRAFT_MESSAGE_REQUEST',

  // Host messages: sent in both directions
  ACTION_CREATE_FAMILY_CONVERSATION: 'ACTION_CREATE_FAMILY_CONVERSATION',
  ACTION_OPEN_GROUPREQ: 'ACTION_OPEN_GROUPREQ',
  ACTION_REMOVE_CONVERSATION_IDS: 'ACTION_REMOVE_CONVERSATION_IDS',
  ACTION_UPDATE_BINDEDEMAIL: 'ACTION_UPDATE_BINDEDEMAIL',
  ACTION_APP_CANCEL_ACCOUNT: 'ACTION_APP_CANCEL_ACCOUNT',
  ACTION_APP_ENTER_FOREGROUND: 'ACTION_APP_ENTER_FOREGROUND',
  ACTION_OPEN_SQUARE_VIDEO: 'ACTION_OPEN_SQUARE_VIDEO',

  // Events inside the app, never sent to the host
  /** the contact list is to reload */
  RN_UPDATE_CONTACT: 'RN_UPDATE_CONTACT',
  /** the message list is to reload */
  RN_UPDATE_MESSAGE: 'RN_UPDATE_MESSAGE',
  GO_TO_AUDIO_HOME_PAGE: 'go_to_audio_home_page',
  /** a profile voice stopped or was released */
  PROFILE_VOICE_PLAYER: 'PROFILE_VOICE_PLAYER',

  // Host messages and events without a user today
  ACTION_ADD_FRIEND: 'ACTION_ADD_FRIEND',
  ACTION_UP_LOAD_USER_HEAD: 'ACTION_UP_LOAD_USER_HEAD',
  ACTION_UP_LOAD_PHOTOS: 'ACTION_UP_LOAD_PHOTOS',
  ACTION_UP_LOAD_FAMILY_HEAD: 'ACTION_UP_LOAD_FAMILY_HEAD',
  ACTION_UP_LOAD_SQUARE: 'ACTION_UP_LOAD_SQUARE',
  SCROLL_RECREATION_LIST: 'scroll_recreation_list',
  SCROLL_VOICE_RECREATION_LIST: 'scroll_voice_recreation_list',
  SHOW_ALL_CHILD_TYPE: 'show_all_child_type',
  ACTION_TOURIST_EVENT: 'action_tourist_event',
  SHOW_MINI_GAME_DETAIL: 'show_mini_game_detail',
  ACTION_MINI_GAME_OVER: 'ACTION_MINI_GAME_OVER',
  ACTION_UPDATE_LOCATION: 'ACTION_UPDATE_LOCATION',
  ACTION_CLEAR_MATCHING_LIST: 'ACTION_CLEAR_MATCHING_LIST',
  ACTION_SPEAK_SWITCH: 'ACTION_SPEAK_SWITCH',
  ACTION_MUTE_SWITCH: 'ACTION_MUTE_SWITCH',
  ACTION_AUDIO_DISCONNECT: 'ACTION_AUDIO_DISCONNECT',
  ACTION_AUDIO_CONNECTED: 'ACTION_AUDIO_CONNECTED',
  ACTION_SOCKET_UNABLE_TO_CONNECT: 'ACTION_SOCKET_UNABLE_TO_CONNECT',
  ACTION_ROOM_SOCKET_RECEIVE: 'ACTION_ROOM_SOCKET_RECEIVE',
  ACTION_ENTER_AUDIO_ROOM: 'ACTION_ENTER_AUDIO_ROOM',
  ACTION_ROOM_SEND_GIFT: 'ACTION_ROOM_SEND_GIFT',
  ACTION_ROOM_SEND_GIFT_DISMISS: 'ACTION_ROOM_SEND_GIFT_DISMISS',
  ACTION_ENTER_ROOM_RESULT: 'ACTION_ENTER_ROOM_RESULT',
  ACTION_CHANGE_VOICE_TYPE: 'ACTION_CHANGE_VOICE_TYPE',
  ACTION_ROOM_GAME_PROP_EFFECTS: 'ACTION_ROOM_GAME_PROP_EFFECTS',
  ACTION_SELF_VOLUME: 'ACTION_SELF_VOLUME',
  ACTION_UMENG_REPORT_DUR: 'ACTION_UMENG_REPORT_DUR',
  ACTION_PUSH_SQUARE_VIDEO: 'ACTION_PUSH_SQUARE_VIDEO',
  ACTION_OPEN_VORAVU_HOME: 'ACTION_OPEN_VORAVU_HOME',
  ENTER_PROFILE_FROM_RECOMMEND: 'enter_profile_from_recommend',

  // Kinds of chats
  /** one-to-one, also when the kind is missing */
  MSG_SINGLE: 'SINGLE',
  /** group chat */
  MSG_CROWD: 'CROWD',
  /** the second kind of group chat */
  MSG_CROWD_FORCE: 'CROWD_FORCE',
  MSG_FAMILY: 'FAMILY',
  /** customer feedback; not `FEEDBACK`, the statistics event */
  MSG_FEEDBACK: 'FEEDBACK',

  // Frames of the global socket
  /** the frame type that carries the sub-types below */
  TYPE_NOTIFY_SERVER: 'notify_server',
  TYPE_MG_WT_ST: 'mg_wt_st',
  /** room state that the voice-room tab subscribes to */
  TYPE_KTV_UPDATE: 'ktv_update',
  /** the same for mini-game rooms */
  TYPE_MINI_GAME_UPDATE: 'mini_game_update',
  /** subscription to room states, and its answers */
  TYPE_RM_ST_UP: 'rm_st_up',
  /** a friend request arrived */
  TYPE_REC_FRIEND_REQ: 'rec_friend_req',
  /** a family join request arrived */
  TYPE_REC_GROUP_JOIN_REQ: 'rec_group_join_req',
  /** a family join request changed state */
  TYPE_GROUP_JOIN_REQ_CHANGE: 'group_join_req_change',
  /** a role pop-up to show */
  TYPE_ROLE_POP: 'role_pop',
  /** operations pop-ups to show */
  TYPE_RECOMMEND_POP: 'recommend_pop',
  /** a new feed notice */
  TYPE_FEED_NOTIFY_ADD: 'feed_notify_add',
  /** a friend request was accepted */
  TYPE_ADD_ACCEPT_FRIEND: 'add_accept_friend',
  /** the app configuration is to be loaded again */
  TYPE_SYSTEM_OPERATION: 'system_operation',

  // Ways to sign in
  PHONE_LOGIN: 'phone_login',
  ID_LOGIN: 'id_login',
  GUEST_LOGIN: 'guest_login',
  QQ_LOGIN: 'qq_login',
  WE_CHAT_LOGIN: 'we_chat_login',
  APPLE_ID_LOGIN: 'apple_id_login',
  FACEBOOK_LOGIN: 'facebook_login',
  GOOGLE_LOGIN: 'google_login',
  LINE_LOGIN: 'line_login',
  HUAWEI_LOGIN: 'huawei_login',

  // Statistics events
  CREATE_ROOM: 'create_room',
  DELETE_MESSAGE: 'delete_message',
  FEEDBACK: 'feedback',
  UPGRADE: 'upgrade',
  APPLICATION_MARKET: 'application_market',
  REMOVE_USER_ERROR: 'remove_user_error',
  INIT_REALM_ERROR: 'init_realm_error',

  // Categories of voice rooms (`child_type`)
  /** no category */
  VOICE_TYPE_ALL: 'all',
  VOICE_TYPE_SING: 'sing',
  VOICE_TYPE_CHAT: 'chat',
  VOICE_TYPE_LOVE: 'love',
  VOICE_TYPE_FATE: 'fate',
  VOICE_TYPE_MERRY: 'merry',
  VOICE_TYPE_GAME: 'game',
  /** theme rooms */
  VOICE_TYPE_SCENE: 'scene',
  /** the user's collected rooms */
  VOICE_TYPE_COLLECT: 'collect',
  VOICE_TYPE_UNDERCOVER: 'undercover',
  VOICE_TYPE_SEEK: 'seek',
  VOICE_TYPE_KTV: 'ktv',
  VOICE_TYPE_FM: 'fm',
  VOICE_TYPE_DISCO_DANCING: 'disco_dancing',
  VOICE_TYPE_INTERACTIVE: 'interactive_v1',
  VOICE_TYPE_VIDEO: 'video',

  // Room and game types (`type` of a room)
  /** zuvovere for 6 to 10 players */
  GAME_TYPE_PRE_SIMPLE: 'pre_simple',
  GAME_TYPE_AUDIO: 'audio',
  GAME_TYPE_PRIVACY: 'privacy',
  GAME_TYPE_UNDERCOVER: 'undercover',
  /** game hall; an empty room id matches the user into it */
  GAME_TYPE_GAME_HALL: 'pair',
  ROOM_TYPE_ANONYMOUS: 'anonymous',
  /** two people, entered by matching */
  ROOM_TYPE_PRIVACY_DOUBLE: 'privacy_double',
  ROOM_TYPE_FLYING_CHESS: 'hig_ludo',
  ROOM_TYPE_CLOCKTOWER: 'clocktower',
  /** bounty challenge */
  ROOM_TYPE_SUD_MATCH: 'sud_match',
  /** championship */
  ROOM_TYPE_SUD_HIGH: 'sud_high',
  ROOM_TYPE_VORAVU: 'voravu',
  /** ghost-chase team battle */
  ROOM_TYPE_VEXOR: 'sud_battle',

  // Player levels (`type` of `active`)
  VILLAGER: 'villager',
  VILLAGE_HEAD: 'village_head',
  SHERIFF: 'sheriff',
  GUARD: 'guard',
  HUNTER: 'hunter',
  PALADIN: 'paladin',
  WITCH: 'witch',
  SEER: 'seer',
  PRIEST: 'priest',
  BISHOP: 'bishop',
  RED_BISHOP: 'red_bishop',
  PONTIFF: 'pontiff',
  ANGEL: 'angel',
  DEMON: 'demon',
  CUPID: 'cupid',
  SUN_GOD: 'sun_god',
  PLUTO: 'pluto',
  ZEUS: 'zeus',

  // Locale tags
  ZH: 'zh-CN',
  TW: 'zh-TW',
  HK: 'zh-HK',
  ZH_IOS: 'zh-Hans-CN',
  ZH_HANT_IOS: 'zh-Hant-CN',
  TW_IOS: 'zh-Hant-TW',
  HK_IOS: 'zh-Hant-HK',
  JA_JP: 'ja-JP',
  JA_JP_IOS: 'ja',
  KO_KR: 'ko-KR',

  // Relation of a viewed user to the signed-in one
  IDENTITY_IS_MYSELF: 1,
  IDENTITY_IS_FRIEND: 2,
  IDENTITY_STRANGER: 3,

  // Rows of the conversation list that are no chats
  SQUARE_MESSAGE_LIKE_ID: 'square_message_like_id',
  /** comments and replies */
  SQUARE_MESSAGE_COMMENTED_ID: 'square_message_commented_id',
  /** new followers */
  SQUARE_MESSAGE_FOLLWOER_ID: 'square_message_follwoer_id',
  /** mentions */
  SQUARE_MESSAGE_AT_ID: 'square_message_at_id',
  /** the user's own follows and FM hosts */
  SQUARE_MESSAGE_FOLLOW_ID: 'square_message_follow_id',
  MESSAGE_FEEDBACK_ID: 'message_feedback_id',
  FAMILY_MESSAGE_CONVERSION_ID: 'family_message_conversion_id',
  /** family join requests */
  FAMILY_APPLY_MESSAGE_CONVERSION_ID: 'family_apply_message_conversion_id',

  // Bits of a user's privacy word (`privacy.state`), always sent whole
  /** the room the user is in is hidden */
  DISABLE_ROOM_LOCATION: 1,
  /** private messages inside rooms are refused */
  DISABLE_PRIVATE_MESSAGE: 2,
  /** no name on banners of gifts sent */
  DISABLE_SEND_GIFT_TOAST: 4,
  /** no name on banners of gifts received */
  DISABLE_RECEIVE_GIFT_TOAST: 8,
  /** others cannot see who sent the user's gifts */
  DISABLE_GIFT_HISTORY: 16,
  /** the location is hidden */
  DISABLE_GEO_LOCATION: 32,
  /** the only bit that allows: strangers may start a chat */
  ENABLE_STRANGER_CHAT: 64,
  /** friend requests are refused */
  DISABLE_FRIEND_REQUESTS: 128,
  /** private messages of voice rooms are copied into the chats */
  VIP_SYNC_MESSAGE: 256,
  /** no pet on the home screen */
  HOME_UNSHOW_PET: 512,
  DISABLE_ENTER_ANIMATION: 1024,
  /** friends are not told of a coming birthday */
  DISABLE_BIRTHDAY_PRIVACY: 2048,
  /** no count of new birthday reminders */
  DISABLE_BIRTHDAY_EVENT_COUNT: 4096,
  /** no large popularity effect in the profile header */
  DISABLE_YIWAN_RENDERINGS: 8192,
  /** the guard ranking is hidden */
  DISABLE_RANK_GUARD_GIFT: 16384,

  /** accounts whose `type` is greater are administrators */
  ADMIN_LIMI_LEVEL: 5,

  // Themes and display modes
  /** the built-in theme */
  THEME_NORMAL: 'normal',
  DARK: 'dark',
  LIGHT: 'light',
  /** opacity of section backgrounds of profile pages */
  APP_MODE_BG_OPACITY: 1,

  // Permissions of a feed moderator
  FEED_POST_SET_QC: 'post_set_qc',
  FEED_COMMENT_SET_QC: 'comment_set_qc',
  FEED_DELETE_COMMENT: 'delete_comment',
  FEED_DELETE_POST: 'delete_post',

  // Kinds of submitted words
  /** two similar words */
  WORDS_UNDERCOVER: 'WORDS_UNDERCOVER',
  /** a word and a hint */
  WORDS_DRAW: 'WORDS_DRAW',

  // Where a gift image comes from (`load_type`)
  /** the image is part of the app */
  giftLoadTypeLocal: 'local',
  /** `gift_image` is a file path or an address */
  giftLoadTypeCache: 'cache',

  // Items of the message tab menus
  READ: 'read',
  DELETE: 'delete',
  SEARCH: 'SEARCH',
  CREATE_GROUP_CHAT: 'create_group_chat',

  // Arguments of `setAction` of animated host views
  PAUSE: 'pause',
  RESUME: 'resume',

  // Default images and fixed accounts
  CONSTANT_DEFAULT_ABLUM: `${settings.cdnHost}/blog/201812419158.jpg`,
  DEFAULT_MALE_WOLF: `${settings.imageHost}/default/male_wolf.png`,
  DEFAULT_FEMALE_WOLF: `${settings.imageHost}/default/female_wolf.png`,
  /** customer service, the default sender of system messages */
  CUSTOMER_ID: settings.customerId,
  /** the official account, on the development and on the production server */
  ZUVOVERE_OFFICE_ID_DEV: settings.officialIdDevelopment,
  ZUVOVERE_OFFICE_ID_ONLINE: settings.officialIdProduction,

  // Others
  /** 0: videos play inside their posts; 1: in one overlay of the app */
  YOUTUBE_DISPLAYMODE: 0,
  noplay: 'noplay',
} as const;
