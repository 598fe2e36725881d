/**
 * Names that usage is reported under, spelled as the analytics services know them. Those that nothing here
 * reports are taken all the same: earlier reports stand under them.
 */
export const analyticsEvents = {
  // Event analytics: app start and login
  /** once per installation */
  EVENT_APP_FIRST_INSTALL: 'app_first_install',
  EVENT_APP_LAUNCH: 'app_launch',
  EVENT_APP_REPORT_LOGIN: 'app_report_login',
  EVENT_APP_REPORT_REGISTER: 'app_report_register',
  EVENT_SHOW_LOGIN_PAGE: 'show_login_page',
  EVENT_CLICK_LOGIN_PAGE_MODULE: 'click_login_page_module',

  // Event analytics: home screens
  EVENT_CILCK_HOME_MODULE_REPORT: 'cilck_home_module_report',
  EVENT_GAME_CENTER_DISPLAY: 'game_center_display',
  EVENT_CHANGE_APP_STYLE_KEY: 'change_app_style_key',
  EVENT_APP_THEME: 'zuvovere_app_theme',
  EVENT_SQUARE_ENTER: 'square_enter',

  // Event analytics: feed
  EVENT_SQUARE_PLATE_VIEW: 'square_plate_view',
  EVENT_FEED_ACTION: 'feed_action',
  EVENT_VIDEO_LIKE_COUNT: 'likeCount',
  EVENT_VIDEO_FAVORITE_COUNT: 'favoriteCount',
  EVENT_VIDEO_CLICK_FOLLOW: 'clickFollow',
  EVENT_VIDEO_CLICK_SHARE: 'videoShare',
  EVENT_VIDEO_CLICK_GIFT_SEND: 'giftSent',
  EVENT_SHARE_TO_PUSH_SQUARE: 'share_to_push_square',
  EVENT_SHARE_PUSH_SQUARE_SUCCESS: 'share_push_square_success',

  // Event analytics: rooms and the zuvovere lobby
  EVENT_CREATE_CHAT_ROOM: 'create_chat_room',
  EVENT_ROBOT_ROOM_GUIDE_POPUP: 'robot_room_guide_popup',
  EVENT_WATCH_WOLF_GAME: 'event_watch_wolf_game',
  EVENT_WOLF_HOME_CLICK: 'wolf_home_click',
  EVENT_COLLECTROOM_EDIT: 'collectroom_edit',
  EVENT_COLLECTROOM_TOP: 'collectroom_top',
  EVENT_COLLECTROOM_REMARK: 'collectroom_remark',
  EVENT_COLLECTROOM_REMARK_CONFIRM: 'collectroom_remark_confirm',

  // Event analytics: friends and gifts
  EVENT_FRIEND_REQUEST_DEAL_WITH: 'friend_request_deal_with',
  EVENT_GIFT_CATALOG_CLICKED: 'giftCatalogClicked',

  // Event analytics: people discovery
  EVENT_ENTER_RECOMMEND: 'enter_recommend',
  EVENT_ENTER_RECOMMEND_FEEDBACK: 'enter_recommend_feedback',
  EVENT_ENTER_RECOMMEND_PROFILE: 'enter_recommend_profile',
  EVENT_RECOMMEND_SWIPED_LIKE: 'recommend_swiped_like',
  EVENT_RECOMMEND_SWIPED_DISLIKE: 'recommend_swiped_dislike',
  EVENT_PLAY_RECOMMEND_VOICE: 'play_recommend_voice',
  EVENT_ENTER_RECOMMEND_CHAT: 'enter_recommend_chat',
  EVENT_ENTER_RECOMMEND_EDIT: 'enter_recommend_edit',
  EVENT_ENTER_RECOMMEND_EDIT_CANCEL: 'enter_recommend_edit_cancel',
  EVENT_ENTER_RECOMMEND_EDIT_SAVE: 'enter_recommend_edit_save',
  EVENT_ENTER_RECOMMEND_EDIT_VOICE: 'enter_recommend_edit_voice',
  EVENT_ENTER_RECOMMEND_EDIT_PHOTOS: 'enter_recommend_edit_photos',
  EVENT_ENTER_RECOMMEND_LIKE: 'enter_recommend_like',
  EVENT_ENTER_RECOMMEND_PROFILE_ADD: 'enter_recommend_profile_add',

  // Event analytics: casual games and championships
  EVENT_CLICK_TRAINING_GROUND: 'clickTrainingGround',
  EVENT_CLICK_QUICK_START: 'clickQuickStart',
  EVENT_CLICK_TRAINING_CANCEL: 'clickCancel',
  EVENT_CLICK_POOL_ENTRY: 'clickPoolEntry',
  EVENT_CLICK_SUD_HIG_ENTRY: 'clickTournamentEntrance',
  EVENT_CLICK_CHAMPIONSHIPS_RANK: 'clickChampionshipsRankingsEntry',
  EVENT_CLICK_CHAMPIONSHIPS_TICKETS: 'clickChampionshipsTicketsEntry',
  EVENT_CLICK_CHAMPIONSHIPS: 'clickChampionshipsEntry',
  EVENT_CLICK_CHAMPIONSHIPS_RECORD: 'clickRecordEntry',
  EVENT_CLICK_CHAMPIONSHIPS_BACK: 'clickListBack',
  EVENT_CLICK_CHAMPIONSHIPS_RULE: 'clickInstructionsView',
  EVENT_CLICK_TOURNAMENT_REGISTRATION: 'clickTournamentRegistration',
  EVENT_CLICK_CANCEL_APPLY_CHAMPIONSHIPS: 'clickCancellation',
  EVENT_CLICK_ELF_ENTRY: 'clickElfEntry',
  EVENT_CLICK_ELF_QUICK: 'clickElfQuickStart',
  EVENT_CLICK_ELF_RANK: 'clickElfRank',
  EVENT_CLICK_ELF_CANCEL: 'clickElfCancel',

  // Event analytics: universe and avatars
  EVENT_CLICK_PLANET: 'click_planet',
  EVENT_COLORFUL_DRESS_CLICK: 'colorful_dress_click',
  EVENT_COLORFUL_DRESS_SAVE: 'colorful_dress_save',

  // Firebase
  EVENT_APP_REPORT_FIREBASE_LOGIN_ANDROID: 'app_report_login_android',
  EVENT_APP_REPORT_FIREBASE_LOGIN_IOS: 'app_report_login_ios',
  EVENT_APP_REPORT_FIREBASE_REGISTER_ANDROID: 'app_report_register_android',
  EVENT_APP_REPORT_FIREBASE_REGISTER_IOS: 'app_report_register_ios',

  // UMeng: events and their keys
  LAUNCHER_DISPLAY: 'LAUNCHER_DISPLAY',
  PREVIEW: 'preview',
  CLICK: 'click',
  EVENT_CREATE_WOLF: 'EVENT_CREATE_WOLF',
  /** registered more than 30 days ago */
  OLD_USERS: 'oldUsers',
  NEW_USERS: 'newUsers',
  /** a request failed without a message to show */
  EVENT_API_ERROR: 'api_error_no_message',
  EVENT_WATCH_SQUARE_VIDEO: 'watch_square_video',

  // Simple statistics
  EVENT_FM_FOLLOW_LIST: 'fm_follow_list',

  // Types of banners
  BANNER_HOME: 'HOME',
  BANNER_AUDIO: 'AUDIO',
  BANNER_SUQARE: 'SQUARE',

  // Entries of the home screens, by which they are routed and reported
  MODULE_SEARCH: 'search',
  MODULE_CREATE: 'create',
  /** welfare */
  MODULE_TREASURES: 'treasures',
  MODULE_RANK: 'rank',
  MODULE_TASK: 'task',
  MODULE_FAMILY: 'family',
  MODULE_PET: 'pet',
  MODULE_STORE: 'store',
  /** the shop's diamond tab */
  MODULE_DIAMOND: 'diamond',
  MODULE_ANNOUNCEMENT: 'announcement',
  MODULE_BANNER: 'banner',
  MODULE_GIFTS_RANK: 'gifts_rank',
  MODULE_MINI_GAME: 'mini_game',
  /** the fun-games hall */
  MODULE_HIG_GAME: 'hig_game',
  MODULE_ZUVOVERE: 'zuvovere',
  /** the pet home of the host */
  MODULE_PET_HOME: 'pet_home',
  MODULE_BLOCK_ELF: 'block_elf',
  MODULE_AI_AVATOR: 'ai_avator',
  /** the cultivation game */
  MODULE_XIU_XIAN: 'xiu_xian',
  /** people discovery */
  MODULE_RECOMMEND_USER: 'recommend_user',
  MODULE_RECOMMEND_POST: 'recommend_post',
  MODULE_SQUARE: 'square',
  MODULE_SQUARE_ACTIVITY: 'square_activity',
  /** flying chess */
  MODULE_LUDO: 'ludo',
  MODULE_SOLO_SING: 'solo_sing',
  MODULE_HIG_ROCKET: 'hig_rocket',
  MODULE_ME: 'me',
  MODULE_CONSTELLATION: 'constellation',
  /** the couple page */
  MODULE_CP: 'cp',
  MODULE_HELP: 'help',
  MODULE_PROFILE: 'profile',
  /** the pool game, also its game type */
  MODULE_ZHUOQIU: 'ZHUOQIU2',
  /** ghost-chase team battles, also their game type */
  MODULE_VEXOR: 'VEXOR',
  MODULE_NEW_KTV: 'NEW_KTV',
  MODULE_ZHUOQIU_RANK: 'ZHUOQIU_RANK',
  /** the championship hall */
  MODULE_SUD_HIG: 'sud_hig',
  /** a tile of the game centre */
  MODULE_DAFUWENG: 'DAFUWENG',
  MODULE_FEEDBACK: 'FEEDBACK',
  MODULE_NETWORK_DIAGNOSTICS: 'NETWORK_DIAGNOSTICS',
  /** the universe */
  MODULE_E_UNIVERSE: 'e_universe',

  // Home styles
  APP_TAB_STYLE_V1: 'appStyleV1',
  APP_TAB_STYLE_V2: 'appStyleV2',
  APP_TAB_STYLE_V3: 'appStyleV3',

  // Without a user today
  ONPRESS_RECOMMEND_USER: 'ONPRESS_RECOMMEND_USER',
  APPLY_USER_FROM_RECOMMEND: 'APPLY_USER_FROM_RECOMMEND',
  BANNER_DISPLAY: 'BANNER_DISPLAY',
  EVENT_SEARCH_FAMILY: 'event_search_family',
  EVENT_SEARCH_USER: 'event_search_user',
  EVENT_SEARCH_ROOM: 'event_search_room',
  EVENT_CACHE_IMAGE_COUNT: 'rn_cache_image_count',
  EVENT_RECOMMEND_CLICK: 'event_recommend_click',
  EVENT_RECOMMEND_FEEDBACK: 'event_recommend_feedback',
  EVENT_RECOMMEND_PROFILE: 'event_recommend_profile',
  EVENT_RECOMMEND_SWIPED: 'event_recommend_swiped',
  EVENT_RECOMMEND_VOICE: 'event_recommend_voice',
  EVENT_RECOMMEND_CHAT: 'event_recommend_chat',
  EVENT_CREATE_ROOM_ZUVOVERE: 'create_room_zuvovere',
  EVENT_FEED_POST: 'post',
  EVENT_POST_COMMENT_REPLY: 'post_comment_reply',
  EVENT_CREATE_CLOCKTOWER_ROOM: 'create_clocktower_room',
  EVENT_CLICK_QUICK_START_HIG: 'click_quick_start_hig',
  EVENT_ENTRY_TYPE: 'entry_type',
  EVENT_CLICK_CHAMPIONSHIPS_LEVEL: 'clickChampionshipsLevel',
  MODULE_CLOCKTOWER: 'clocktower',
  MODULE_XIAOXIAOLE: 'XIAOXIAOLE',
  MODULE_UMO: 'UMO',
  MODULE_TIAOYITIAO: 'TIAOYITIAO',
} as const;
