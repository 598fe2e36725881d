import type { PickedPicture, PictureArea, PictureSize } from '../imagePicker';
import type { DecorItem } from './decorations';
import type { SharedContent } from './feed';
import type { GiftEnd, KnownGift } from './gifts';
import type { CaptchaAnswer } from './modules';
import type { NoParams, ServerRecord } from './values';

/** One chat message, or several in `CHAT_LIST`. */
export interface ChatEventRecord {
  /** "SINGLE", "CROWD", "CROWD_FORCE", "FAMILY" or "FEEDBACK". Always needed, beside `CHAT_LIST` and in its records. */
  MSG_TYPE?: string;
  /** The conversation that the message belongs to; needed, but for "FAMILY" and "FEEDBACK". */
  CONVERSATION_ID?: string;
  /** The id of the other person, needed in each message of "SINGLE"; in a group, of the sender. */
  USER_ID?: string;
  /** That person's name. */
  USER_NAME?: string;
  /** The address of that person's avatar. */
  USER_ICON?: string;
  /** 1 male, 2 female. */
  USER_SEX?: number | string;
  /** The text that the list of conversations shows. */
  CHAT_MESSAGE?: string;
  /** In ms since 1970. */
  CHAT_TIME?: number | string;
  /** Already read, as the user's own messages are: adds nothing to the unread count. */
  READ?: boolean;
  /**
   * Replaces the unread count when it is present, also with 0; but for "FEEDBACK". Needed for messages from before the
   * start: the app has counted those already. In a `CHAT_LIST` it belongs to the records.
   */
  UNREAD_COUNT?: number;
  /** 101 for a gift. */
  mType?: number;
  /** Unless it is empty, the message is a gift, too. */
  GIFT_TYPE?: unknown;
  /** With "pet_to_pee" the message never counts as a gift. */
  SEND_TYPE?: string;
  /** The group chat's name; needed in each of its messages, else the list loses it. */
  CROWD_NAME?: string;
  /** The address of the group chat's picture; needed as `CROWD_NAME` is. */
  CROWD_IMAGE?: string;
  /** The conversation is muted, or with false no longer; left out, that stays. The app doesn't tell which ones are. */
  is_mute?: boolean;
  /** The conversation is pinned to the top; otherwise as `is_mute`. */
  is_top?: boolean;
  /**
   * What the group chat is tied to, as a record or JSON text; the list shows its `label.label_image`. Needed as
   * `CROWD_NAME` is.
   */
  crowd_binding?: object | string;
  /** The family's id, needed with "FAMILY": the `group_id`, or else `_id`, of "ACTION_FAMILY_INFO_INIT". */
  GID?: string;
  /** Several messages of one `MSG_TYPE`, the newest last; of "FAMILY" and "FEEDBACK" only that one counts. */
  CHAT_LIST?: ChatEventRecord[];
}

/** Events of the host, by name, with what they carry. */
export interface HostEvents {
  /** Carries a message of the host, see `HostPushes`. */
  ReactNativeBridge: { Data?: string };
  /** A chat message was sent or received. */
  EVENT_CHAT: ChatEventRecord;
  /**
   * The user closed a chat, which now has nothing unread. The type is the `MSG_TYPE` of its messages, and needed; so is the
   * id, but for "FAMILY" and "FEEDBACK".
   */
  LEAVE_EVENT_CHAT: { CONVERSATION_TYPE?: string; CONVERSATION_ID?: string };
  /** The user opened the app while signed in, also by a cold start: the first time of each day counts. */
  CONTINUE_LOGIN: unknown;
  /** The user left a room. */
  EVENT_USER_LEAVE: unknown;
  /** The user came back from a web page of the host, such as the store. */
  EVENT_USER_LEAVE_FROM_WEB: unknown;
  /** An answer of WeChat. @android */
  WeChat_Resp: { type?: unknown; errCode?: unknown } | null;
  /** Emitted on the device's own channel on both platforms. Nothing listens to it at present. */
  onPlayChange: unknown;
  /** Progress of a new bundle; emitted by `BundleReleases`. Nothing listens to it at present. */
  ShiplyDownloadProgress: unknown;
  /** The captcha's answer; emitted by `NTESRNRouter`. @ios */
  verifyCodeValidateFinish: CaptchaAnswer;
}

/** Messages of the host to the app, by action; they travel in the event "ReactNativeBridge". */
export interface HostPushes {
  // --- The app and its screens ---
  /** The app's screens are visible again. */
  ACTION_RN_VIEW_DIDAPPEAR: NoParams;
  /** The same as "ACTION_RN_VIEW_DIDAPPEAR". */
  ACTION_REACT_NATIVE_ON_TOP: NoParams;
  /** A screen of the host covers the app's; not for a loading box or a notice. */
  ACTION_RN_VIEW_DIDDISAPPEAR: NoParams;
  /** The same as "ACTION_RN_VIEW_DIDDISAPPEAR". */
  ACTION_REACT_NATIVE_LEAVE_TOP: NoParams;
  /** The application is in the foreground again; open web pages are told, too. */
  ACTION_APP_ENTER_FOREGROUND: NoParams;
  /** The application went to the background: the app's music stops. */
  ACTION_APP_ENTER_BACKGROUND: NoParams;
  /** The user is in a room now: the app plays no music until "EVENT_USER_LEAVE" or "LEAVE_AUDIO_ROOM". */
  ENTER_ROOM_SUCCESS: NoParams;
  /** The user has left a voice room. */
  LEAVE_AUDIO_ROOM: NoParams;
  /** The user's collected rooms have changed. */
  ACTION_UPDATE_COLLECT_ROOM: NoParams;
  /** Above 0 while the user is being matched for a championship; 0 when absent. */
  UPDATE_ENTER_CHAMPIONSHIP_STATUS: { status?: number };
  /** The global socket is connected. */
  ACTION_GLOBAL_SOCKET_CONNECTION: NoParams;
  /** The global socket has lost its connection. */
  ACTION_GLOBAL_SOCKET_DISCONNECT: NoParams;
  /**
   * A frame of the global socket, if "ACTION_RN_FILTER_LOBAL_MESSAGE" lets it pass.
   */
  ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET: { type: string; payload: { type: string } & ServerRecord };
  /** "open" shows the tasks for newcomers. */
  ACTION_NEWBIE_GUIDE_STATUS: { status: string };
  /** An id that requests carry from now on in the header "temp-sid". */
  ACTION_UPDATE_SOLAR_ID: { solar_id: string };
  /** The launch property `gps_adid`, when it is known only later. */
  GPS_ADID_ACTION: { gps_adid: string };
  /** New attribution and advertising ids, named as in the launch properties. */
  ACTION_UPDATE_ADJUST_DATA: Record<string, unknown>;
  /** Which channels share a picture of the screen instead of a link: `{square: {<channel>: "screen"}}`. */
  ACTION_SHARE_JUMP_TYPES: Record<string, Record<string, string>>;

  // --- Account ---
  /** Something about the signed-in user has changed. */
  ACTION_UPDATE_USERINFO: NoParams;
  /** The user has tied this e-mail address to the account. */
  ACTION_UPDATE_BINDEDEMAIL: { cur_email?: string };
  /** The user's voice introduction was deleted. */
  ACTION_DELETE_RECORD_SUCCESS: NoParams;
  /** A voice introduction was uploaded; the parameters become the user's `voice_introduce`. */
  ACTION_UPLOAD_RECORD_SUCCESS: ServerRecord;
  /** A tourist is to sign in. */
  ACTION_GO_LOGIN: NoParams;
  /** The account was deleted: the app signs the user out. */
  ACTION_APP_CANCEL_ACCOUNT: NoParams;

  // --- Links ---
  /**
   * Opens a link of the service, such as that of a tapped notification. Its query names an `action`, or has `type=2` for a
   * web page; else nothing happens. Bring the app to the front first, but with `switch_controller=true` in the link let the
   * page of the host stay: "ACTION_SWITCH_CONTROLLER" changes to the app and back. It may come once the app listens, up to
   * 5 s before the root starts, and is dropped while nobody is signed in. The palette's has the query
   * `action=openRNPage&pageName=AvatarPalette&switch_controller=true`, and needs the decoration as `item`; `card_count` is
   * the number of the user's palette cards.
   */
  app_goto: { url: string; pop_data?: unknown; item?: DecorItem; card_count?: number };
  /** Opens a user's posts; with `type` "musicAlbum", the songs. */
  enter_square: { userId: string; type?: string };
  /** Opens a web page in a screen of the app. */
  ACTION_OPEN_RN_HTML: { url: string; from?: string };
  /** Opens the post composer with this content; a tourist signs in first. */
  ACTION_SHARE_TO_SQUARE: SharedContent;
  /** A share succeeded; open web pages get the message as it is. */
  ACTION_SHARE_SUCCESS: ServerRecord | null;
  /** What a web page had asked for with "SHOW_YOURSELF" is over; the page gets the message as it is. */
  SHOW_YOURSELF_DONE: ServerRecord | null;

  // --- Friends and conversations ---
  /** The user gave a friend a name; without `remark` that name is removed. */
  ACTION_UPDATE_FRIEND_REMARK: { friend_id: string; remark?: string };
  /** The user ended this friendship. */
  ACTION_DELETE_FRIEND: { user_id: string };
  /** The user blocked this person, who leaves the list of friends. */
  black_list_add: { user_id: string };
  /** The user left the family: its conversation goes, and the user is read again. */
  ACTION_QUIT_FAMILY: NoParams;
  /**
   * The user's family has changed: it and its requests to join are read again. After joining one, send
   * "ACTION_UPDATE_USERINFO".
   */
  ACTION_UPDATE_GROUP: NoParams;
  /** The user has seen the family's requests to join: their count is cleared. */
  ACTION_OPEN_GROUPREQ: NoParams;
  /** The host has missed messages: the app asks the service for the conversations again. */
  ACTION_SYNC_MSG_LIST: NoParams;
  /** Has the app read the levels of the friends' pet homes again, at most once an hour. */
  ACTION_SYNC_PET_HOME_LV: NoParams;
  /**
   * Pins a conversation with a `status` of true, lets it go with false; only for "SINGLE", "CROWD" and "CROWD_FORCE". One
   * without a message isn't in the app's list yet: there the first message tells it, by `is_top`.
   */
  ACTION_SET_CONVERSATION_PINNED: { conversation_id: string; msg_type: string; status: unknown };
  /**
   * Mutes a conversation with a `status` of true, ends that with false; otherwise as "ACTION_SET_CONVERSATION_PINNED", by
   * `is_mute`.
   */
  ACTION_SET_CONVERSATION_MUTED: { conversation_id: string; msg_type: string; status: unknown };
  /** Removes these conversations from the app's list. */
  ACTION_REMOVE_CONVERSATION_IDS: { removed_ids: string[] };
  /**
   * Keeps the unsent text of a chat; the `id` is the conversation's, not the person's, so a new chat gets its conversation
   * first. Without `message` it is emptied.
   */
  ACTION_UPDATE_DRAFT_MESSAGE: { id: string; msg_type: string; message?: string };
  /**
   * With `useleancloud` true, the `conversationId` of the family's new conversation, or the `reason` why there is none:
   * then the family is not founded. Any other answer has it founded, and paid for, without a conversation.
   */
  ACTION_CREATE_FAMILY_CONVERSATION:
    | { useleancloud: true; conversationId?: string; reason?: string }
    | { useleancloud?: false };

  // --- Questions; the answer is the message of the same name ---
  /** Answered only with `options.needcallback`. */
  ACTION_REQUEST_FRIENDS_LIST: NoParams;
  /** Asks for all friends on the device. */
  ACTION_ALL_FRIENDS_LIST: NoParams;
  /** Asks which of these users are friends. */
  FRIENDLY_USER_REQUEST: { userIds: string[] };
  /**
   * Friends seen in the last `within` hours, with only the fields that `objectKey` names, such as those of `ListedFriend`.
   */
  ACTION_QUERY_FRIENDS_IN_TIME: { within: number; maxResults?: number; objectKey?: string[] };
  /**
   * Asks for one page of friends, counted from 1, in the order of their pet homes' levels. For a tourist there is no answer.
   */
  ACTION_GET_FRIEND_SORT_PET_HOME_LV: { page?: number; limit?: number };
  /**
   * Asks for the unsent text of a chat by the same `id`. There may be one also where the chat was opened with an empty
   * `draft_message`, or without any. Answered as "ACTION_FIND_DRAFT_MESSAGE_REQUEST".
   */
  ACTION_FIND_DRAFT_MESSAGE: { msg_type: string; id: string };

  // --- Feed and gifts ---
  /** The video posts that the user has watched in the host's player; each list takes the place of the last. */
  ACTION_VIEWED_VIDEO_IDS: { last_ids?: string[] };
  /** Whether the host's video player shows; when it does, the app's music stops. */
  ACTION_SQUARE_VIDEO_STATUS: { visible: boolean };
  /** Asks the app to open a video post, which it does with "ACTION_OPEN_SQUARE_VIDEO". */
  openSquareVideo: { post_id: string };
  /** A post has changed and is to be read again. */
  UPDATE_ONE_SQUARE_MOMENT_INFO: { post_id: string };
  /** How far the upload of a recorded song is, from 0 to 1. */
  ACTION_LOCAL_MUSIC_UPLOAD_PROGRESS: { local_id: string; progress: number };
  /** 0 failed, 1 done */
  ACTION_LOCAL_MUSIC_UPLOAD_STATUS: { local_id: string; status: number };
  /** All gifts that there are: the app knows no other names and pictures. Each list takes the place of the last. */
  ACTION_APP_SUPPORT_GIFTS: { datas: KnownGift[] };
  /** The outcome of `rnSendGift`. */
  ACTION_SQUARE_SEND_GIFT_END: GiftEnd;
  /** The outcome of "ACTION_SHOW_NATIVE_GIFT". */
  ACTION_NATIVE_SEND_GIFT_END: GiftEnd;
  /** The greeting card of "ACTION_SET_BLESS_CONFIG" was sent. */
  ACTION_SET_BLESS_CONFIG_SUCCESS: { event_id: string; theme_type: string; send_time_str: string };

  // --- Pets ---
  /**
   * `type` "unexport" (taken off), "home_unshow" (hidden from the home screen) or another change. With another one
   * and `from` "home" this pet becomes the home screen's.
   */
  ACTION_UPDATE_PETINFO: { petId: string; type?: string; from?: string };
}

/** Events between parts of the app that use the same channel and never reach the host. */
export interface AppEvents {
  /** The device is connected anew: what has failed for want of a network is worth another try. */
  NETWORK_RETURN: undefined;
  /** A voice introduction stopped or was let go of. */
  PROFILE_VOICE_PLAYER: { status: 'stop' | 'release'; audios?: readonly object[]; fromKey?: string };
  ACTION_UPDATE_PETINFO: HostPushes['ACTION_UPDATE_PETINFO'];
  HOME_MENU_TAB_ON_CHANGE: { index: number };
  RN_UPDATE_CONTACT: unknown;
  RN_UPDATE_MESSAGE: unknown;
  /** The messages tab shows another page: 0 the friends, 1 the conversations. */
  ACTION_MESSAGE_TAB_CHANGE: { index: number };
  go_to_audio_home_page: unknown;
  /** Opens the crop view; the answer is null for a cancel. */
  FRAME_PICTURE: { picture: PickedPicture; shape: PictureSize; answer: (area: PictureArea | null) => void };
}
