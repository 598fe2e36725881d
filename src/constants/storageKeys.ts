/**
 * Entries of the key-value store that are read and written through `DB`. Those that nothing here uses are
 * taken all the same: older bundles left values under them.
 */
export const storageKeys = {
  MYFIGHT_USER_ID: 'MYFIGHT_USER_ID',
  /** user id → {userId, serverTime} of the last friend-request list, for every account of this device */
  REQUEST_FRIEND_SERVER_DATA: 'REQUEST_FRIEND_SERVER_DATA',
  MINI_GAME_TYPE: 'MINI_GAME_TYPE',
  /** {showMiniGame}; missing means off */
  OPEN_MINI_GAME: 'OPEN_MINI_GAME',
  LAUNCHER_CONFIG: 'LAUNCHER_CONFIG',
  /** {administrator, developer}; missing means off */
  ADMINISTRATOR_CONFIG: 'ADMINISTRATOR_CONFIG',
  /** the location picked for a post; emptied when it is read */
  LOCATION_DATA: 'LOCATION_DATA',
  /** "true" while the featured topics have yet to count a new post */
  REFRESH_SUBJECT_LIST: 'refreshSubjectList',
  /** "true" while a topic's page has yet to show a new post */
  REFRESH_SUBJECT_MOMENT: 'refreshSubjectMoment',
  /** "true" while the personal page has yet to show a new post */
  REFRESH_MOMENT: 'refreshMoment',
  /** where the composer was opened: "personal" or "subject" */
  UPDATE_MOMENT_TYPE: 'updateMomentType',
  /** the topic picked for the post being written; the composer empties it */
  SELECTED_SUBJECT: 'selectedSubject',
  /** the topics last picked for posts, newest first */
  HISTORY_HASHTAGS: 'historyHashtags',
  /** room type or game mode → {showAgain} */
  VIDEO_GUIDE_DATA: 'VIDEO_GUIDE_DATA',
  /** the chosen judge voice, "classic" when missing */
  JUDGE_SOUND: 'JUDGE_SOUND',
  CURRENT_AVATOR: 'CURRENT_AVATOR',
  /** shared with `legacyStorageKeys.COUNTRY_DATA` */
  COUNTRY_DATA: 'country_data',
  /** a stem, followed directly by the `uid` of the user; "true" once the guide was shown */
  NEW_GUIDE: 'NEW_GUIDE',
  ZUVOVERE_NEW_GUIDE: 'ZUVOVERE_NEW_GUIDE',
  /** {skip: true} once skipped */
  SKIP_ROBOT_TUTORIAL_ROOM: 'SKIP_ROBOT_TUTORIAL_ROOM',
  /** a stem, followed by "_" and the id of the message; `time` counts the showings */
  SYSTEM_MESSAGE: 'SYSTEM_MESSAGE',
  /** the last way to sign in, with what one-tap login needs */
  LOGIN_TYPE: 'LOGIN_TYPE',
  /** {aggrement}: the user agreement was accepted */
  AGGREMENT_STATUS: 'AGGREMENT_STATUS',
  /** user id → the customer-feedback conversation */
  LOCAL_FEEDBACK_MAP: 'LOCAL_FEEDBACK_MAP',
  /** user id → {signle, family}, each conversation id → text */
  LOCAL_DRAFT_MESSAGE_MAP: 'LOCAL_DRAFT_MESSAGE_MAP',
  /** {showModalTime, closeTime, close} of the notification reminder */
  NOTIFY_SETTINGS_DATA: 'NOTIFY_SETTINGS_DATA',
  /** accounts that signed in by account id */
  LOGIN_ID_HISTORY: 'LOGIN_ID_HISTORY',
  /** accounts that signed in by phone */
  LOGIN_PHONE_HISTORY: 'LOGIN_PHONE_HISTORY',
  /** {isFirst: false} once a tourist has passed the first start */
  NOT_FIRST_TIME_INSTALLATION: 'NOT_FIRST_TIME_INSTALLATION',
  /** {isFirst: false} once the first installation was reported */
  NOT_FIRST_TIME_INSTALL_ONLY: 'NOT_FIRST_TIME_INSTALL_ONLY',
  /** {theme, version, theme_lv} */
  LOCAL_THEME_V2: 'LOCAL_THEME_V2',
  /** the last user signed in on this device, tourists left out */
  SIGNED_ON_DEVICE_ID: 'SIGNED_ON_DEVICE_ID',
  /** user id → {version} of the dress last used */
  USED_AVATAR_3D: 'USED_AVATAR_3D',
  /** {style}: one of `analyticsEvents.APP_TAB_STYLE_V1` to `_V3` */
  APP_UI_STYLE: 'APP_UI_STYLE',
  /** {version} of the home style under which the user chose */
  APP_UI_STYLE_VERSION: 'APP_UI_STYLE_VERSION',
  /** {finished: true} */
  ON_FINISH_GUIDE_STYLE: 'ON_FINISH_GUIDE_STYLE',
  /** {showed: true} */
  PROMPT_USER_BIND_EMAIL: 'PROMPT_USER_BIND_EMAIL',
  /** {mode}: "dark", also when missing, or "light" */
  PROFILE_MODE: 'PROFILE_MODE',
  /** {first: false} once seen */
  CHAMPIONSHIPS_RULE_VIEWED: 'CHAMPIONSHIPS_RULE_VIEWED',
  /** {hasNew}: the gift collection has unseen gifts */
  NEW_GIFT_MAP: 'NEW_GIFT_MAP',
  /** {state: 1} once the floating music player was closed */
  PLAYER_FAVORITES_HINT: 'PLAYER_FAVORITES_HINT',
  /** {status}; missing means on */
  SWITCH_ROOM_STATUS: 'SWITCH_ROOM_STATUS',
  /** {status}; missing means on */
  WELCOME_EFFECT_STATUS: 'WELCOME_EFFECT_STATUS',
  /** {numbers}: newest first, no repeats, at most 10 */
  HISTORICAL_SEARCH_NUMBERS: 'HISTORICAL_SEARCH_NUMBERS',
  /** a stem, followed by "_" and the user id; {close: true} once closed */
  PROMPT_USER_JOIN_FAMILY: 'PROMPT_USER_JOIN_FAMILY',
  /** "showed" once shown */
  XIU_XIAN_VIDEO_GUIDE: 'XIU_XIAN_VIDEO_GUIDE',
  XIUXIAN_HAS_NEW: 'XIUXIAN_HAS_NEW',
  /** {time} */
  BATTLE_LABEL_READ_TIME: 'BATTLE_LABEL_READ_TIME',
  /** notice keys of the cultivation game whose red dot was shown */
  SHOWED_RED_DOT_NOTICE_KEYS: 'SHOWED_RED_DOT_NOTICE_KEYS',
  /** {url} */
  XIUXIAN_GAME_CLIP_VIDEO: 'XIUXIAN_GAME_CLIP_VIDEO',
} as const;

/** Entries of the older storage functions, which hold texts. */
export const legacyStorageKeys = {
  /** the signed-in user; empty after sign-out */
  USER_INFO: 'userInfo',
  COUNTRY_DATA: 'country_data',
  TOURIST_DATA: 'tourist_data',
  LOGIN_STATE: 'login_state',
  LEANCLOUD_NODE: 'leancloud_node',
  TOURIST_CONFIG: 'tourist_config',
  NEW_USER_CONFIG: 'new_user_config',
  DEVELOPER_CONFIG: 'developer_config',
  NOTICE_VER_CONFIG: 'notice_ver_config',
  HOST_URL: 'HOST_URL',
  LIKE_CONFIGURATION: 'like_configuration',
} as const;

/** Route names as the host and older bundles know them; here screens are opened by a literal name. */
export const sceneNames = {
  SCENE_SPLASH: 'Splash',
  SCENE_HOME: 'Home',
  SCENE_MESSAGE: 'Message',
  SCENE_DELETE_ALL_MESSAGE: 'DeleteAllMessage',
  SCENE_DELETE_ALL_CONTACT: 'DeleteAllContact',
  SCENE_NEW_FRIEND: 'NewFriend',
  SCENE_SEARCH_VIEW: 'SearchView',
  SCENE_SETTING: 'Setting',
  SCENE_ABOUT: 'About',
  SCENE_DEVELOPER: 'Developer',
  SCENE_EDIT_USER_INFO: 'EditUserInfo',
  SCENE_PHOTO_WALL: 'PhotoWall',
  SCENE_PERSONALINFO: 'PersonalInfo',
  SCENE_LOGIN_OTHER: 'LoginOther',
  SCENE_REGISTER: 'Register',
  SCENE_REGISTER_USERINFO: 'RegisterUserInfo',
  SCENE_CHANGE_PASSWORD: 'ChangePassword',
  SCENE_USER_AGREEMENT: 'UserAgreement',
  SCENE_SELECT_COUNTRY: 'SelectCountry',
  SCENE_HOUSING_ESTATES: 'HousingEstates',
  SCENE_HOUSE_PROPERTY_CARD: 'HousePropertyCard',
  SCENE_CREATE_GROUP: 'CreateGroup',
  SCENE_GROUP_LIST: 'GroupList',
  SCENE_HTML_VIEW: 'HtmlView',

  // No screen is registered under these
  SCENE_CONTACT: 'Contact',
  SCENE_MESSAGE_DETAIL: 'message_detail',
  SCENE_ADD_CONTACT: 'add_contact',
  SCENE_LIKE_EACH_OTHER: 'LikeEachOther',
  SCENE_GAME_RULE: 'game_rule',
  SCENE_GUIDE: 'guide',
  SCENE_SIMPLE_INFORMATION: 'SimpleInformation',
  SCENE_COUNTRY_LIST: 'country_list',
  SCENE_VOICE_ROOM: 'scene_voice_room',
  SCENE_VOICE_RECOMEND_USER: 'scene_voice_recomend_user',
  SCENE_WATCH_OTHERS: 'WatchOthers',
  SCENE_LIKE_CONFIGURATION: 'like_configuration',
} as const;
