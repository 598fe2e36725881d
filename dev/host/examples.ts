/*
 * Holds ready-made reports of the host as plain data; nothing is sent from here. An entry carries
 * either an `event` with its payload or an `action` with optional params, the same pairs that
 * `emit` and `push` take, so a consumer can tell the two kinds apart by which key is present.
 * Entries share ids on purpose of agreement: 'chat-example' is the chat that gets a message, is
 * closed, pinned, muted and removed, and 'song1' is half uploaded in one entry and finished in
 * another. Changing such an id in one place breaks the link between them.
 */
import type { HostEvents, HostPushes } from '@/core/platform/hostTypes';
import { launchProps } from '../web/launchProps';
import { decorations, paletteLink } from './decorations';

/**
 * The mapped type is indexed with its own keys, which turns it into a union with one member per
 * action. That ties `params` to the action beside it: an entry for 'ACTION_DELETE_FRIEND' can't
 * carry the params of 'ACTION_UPDATE_DRAFT_MESSAGE'. With a plain `action: keyof HostPushes` and
 * params looked up from the same broad key, the compiler would accept such a mix.
 */
type Push = {
  [Action in keyof HostPushes]: {
    title: string;
    action: Action;
    /**
     * Optional, as many pushes say all they have to say by their action. When such an entry goes
     * through `push`, `params` is undefined and `JSON.stringify` leaves the key out, so the app
     * receives no `params` at all rather than null or an empty object.
     */
    params?: HostPushes[Action];
    /**
     * Goes beside the params in the message, not inside them. 'Asks for friends online' is the one
     * entry that sets it, with `needcallback`.
     */
    options?: object;
  };
}[keyof HostPushes];
/**
 * Built like `Push`, with one union member per event name, so that each payload is checked against
 * its own event. The payload is required here, which is why events without content, such as
 * 'EVENT_USER_LEAVE', still spell out `{}`.
 */
type Event = {
  [Name in keyof HostEvents]: { title: string; event: Name; payload: HostEvents[Name] };
}[keyof HostEvents];

/** Something that the host could report now. */
export type Example = Push | Event;

/**
 * Read once, when the module loads, and then written into the image, audio and link addresses
 * below. The entries are finished strings from that moment, so a later change of the launch
 * properties would not reach them.
 */
const { host } = launchProps();
/** The stand-in service's user 100040, so that the pages about them open. */
const userId = '60785ef25a6b7c8d00000028';
/**
 * The sender shared by the three chat examples for a stranger, a group and the family. It is
 * spread before the keys that differ, because the later key wins in an object literal: the group
 * example ends up with 'crowd-example' as its CONVERSATION_ID, not 'chat-example'. Moving the
 * spread to the end would put all three messages in the same conversation.
 */
const stranger = {
  CONVERSATION_ID: 'chat-example',
  USER_ID: userId,
  USER_NAME: '微醺的小鹿',
  USER_ICON: `${host}/img/avatar/m40.svg`,
  USER_SEX: 1,
};

/** A frame of the global socket. */
const frame = (title: string, type: string, payload: object = {}): Push => ({
  title,
  action: 'ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET',
  params: { type: 'notify_server', payload: { type, ...payload } },
});

/**
 * Two kinds of entry are built rather than written out. `frame` nests its type inside the socket
 * message: 'rec_friend_req' becomes params of type 'notify_server' whose payload is `{ type:
 * 'rec_friend_req' }`. Its payload is spread after that type, so a `type` key at the top of the
 * payload would replace the frame's own. The palette entries come from `decorations`, one for each
 * key: 'frame' gives the title 'Palette: frame'. A decoration added there shows up here by itself.
 */
export const examples: readonly Example[] = [
  {
    title: 'Message from a stranger',
    event: 'EVENT_CHAT',
    payload: { MSG_TYPE: 'SINGLE', ...stranger, CHAT_MESSAGE: '在吗？来玩一局！' },
  },
  {
    title: 'Message in a group',
    event: 'EVENT_CHAT',
    payload: {
      MSG_TYPE: 'CROWD',
      ...stranger,
      CONVERSATION_ID: 'crowd-example',
      CROWD_NAME: '周末开黑',
      CROWD_IMAGE: `${host}/img/cover/friends-1.svg`,
      CHAT_MESSAGE: '今晚八点，老地方',
    },
  },
  {
    title: 'Message in the family',
    event: 'EVENT_CHAT',
    payload: {
      MSG_TYPE: 'FAMILY',
      ...stranger,
      CONVERSATION_ID: 'family-example',
      GID: 'family-example',
      CHAT_MESSAGE: '欢迎新人！',
    },
  },
  {
    title: 'Chat closed',
    event: 'LEAVE_EVENT_CHAT',
    payload: { CONVERSATION_TYPE: 'SINGLE', CONVERSATION_ID: 'chat-example' },
  },
  {
    title: "Message of the service's own people",
    event: 'EVENT_CHAT',
    payload: { MSG_TYPE: 'FEEDBACK', USER_NAME: '小助手', CHAT_MESSAGE: '已经修好啦，再试试看？' },
  },
  { title: 'Left a room', event: 'EVENT_USER_LEAVE', payload: {} },
  { title: 'Came back from a web page', event: 'EVENT_USER_LEAVE_FROM_WEB', payload: {} },
  { title: 'Opened while signed in', event: 'CONTINUE_LOGIN', payload: {} },
  { title: 'WeChat has answered', event: 'WeChat_Resp', payload: { type: 'SendAuth.Resp', errCode: 0 } },

  { title: 'App to the background', action: 'ACTION_APP_ENTER_BACKGROUND' },
  { title: 'App to the foreground', action: 'ACTION_APP_ENTER_FOREGROUND' },
  { title: 'A page of the host covers the app', action: 'ACTION_RN_VIEW_DIDDISAPPEAR' },
  { title: 'The app is visible again', action: 'ACTION_RN_VIEW_DIDAPPEAR' },
  { title: 'Other pages lie on top', action: 'ACTION_REACT_NATIVE_LEAVE_TOP' },
  { title: 'The app is on top again', action: 'ACTION_REACT_NATIVE_ON_TOP' },
  { title: 'Entered a room', action: 'ENTER_ROOM_SUCCESS' },
  { title: 'Left a voice room', action: 'LEAVE_AUDIO_ROOM' },
  {
    title: 'Championship entered',
    action: 'UPDATE_ENTER_CHAMPIONSHIP_STATUS',
    params: { status: 1 },
  },
  frame('Another song in the first KTV room', 'rm_st_up', {
    data: {
      state: 'ktv_update',
      roomId: '880002',
      payload: { ktv_curr_song: { info: '星河入梦 - 阿花', book_type: 'chorus' } },
    },
  }),
  frame('A mini-game in the first KTV room', 'rm_st_up', {
    data: {
      state: 'mini_game_update',
      roomId: '880002',
      payload: { status: 1, visible: true, higGame: { iconSmall: `${host}/img/game/DRAW.svg` } },
    },
  }),
  { title: 'A room was collected', action: 'ACTION_UPDATE_COLLECT_ROOM' },
  { title: 'Global socket lost', action: 'ACTION_GLOBAL_SOCKET_DISCONNECT' },
  { title: 'Global socket back', action: 'ACTION_GLOBAL_SOCKET_CONNECTION' },
  { title: 'Tasks for newcomers', action: 'ACTION_NEWBIE_GUIDE_STATUS', params: { status: 'open' } },
  { title: 'Attribution id', action: 'GPS_ADID_ACTION', params: { gps_adid: 'example' } },
  {
    title: 'Attribution data',
    action: 'ACTION_UPDATE_ADJUST_DATA',
    params: { adid: 'example', network: 'Organic' },
  },
  { title: 'Solar id', action: 'ACTION_UPDATE_SOLAR_ID', params: { solar_id: 'example' } },
  {
    title: 'Feed shares pictures to WeChat',
    action: 'ACTION_SHARE_JUMP_TYPES',
    params: { square: { weixin: 'screen', qq: 'link' } },
  },
  { title: 'User has changed', action: 'ACTION_UPDATE_USERINFO' },
  { title: 'Tourist has to sign in', action: 'ACTION_GO_LOGIN' },
  { title: 'Account deleted', action: 'ACTION_APP_CANCEL_ACCOUNT' },
  { title: 'Voice introduction deleted', action: 'ACTION_DELETE_RECORD_SUCCESS' },
  {
    title: 'Voice introduction uploaded',
    action: 'ACTION_UPLOAD_RECORD_SUCCESS',
    params: { url: `${host}/audio/voice.mp3`, duration: 8 },
  },
  {
    title: 'E-mail bound',
    action: 'ACTION_UPDATE_BINDEDEMAIL',
    params: { cur_email: 'xiaoming@example.com' },
  },

  {
    title: 'Link to the feed',
    action: 'app_goto',
    params: { url: `${host}/share?action=enterSquare&square_type=all` },
  },
  {
    title: 'Link to a screen',
    action: 'app_goto',
    params: { url: `${host}/share?action=openRNPage&pageName=GiftPackage` },
  },
  {
    title: 'Link to the couple photos',
    action: 'app_goto',
    params: { url: `${host}/share?action=openRNPage&pageName=AiCpAvatorHome` },
  },
  ...Object.entries(decorations).map(
    ([kind, item]): Example => ({
      title: `Palette: ${kind}`,
      action: 'app_goto',
      params: paletteLink(host, item),
    }),
  ),
  {
    title: 'Invitation of a friend',
    action: 'app_goto',
    params: { url: `${host}/share?action=shareAddFriends&code=100040` },
  },
  {
    title: 'Gifts for the birthday',
    action: 'app_goto',
    params: { url: `${host}/share?action=birthdaySurprise&discount_id=example` },
  },
  { title: "Somebody's posts", action: 'enter_square', params: { userId } },
  { title: 'Web page of the app', action: 'ACTION_OPEN_RN_HTML', params: { url: '/hl/app/messages' } },
  {
    title: 'Share to the feed',
    action: 'ACTION_SHARE_TO_SQUARE',
    params: { share_from: 'room', text: '今天赢了三局！', subjects: ['今日战绩'] },
  },

  frame('Friend request', 'rec_friend_req'),
  frame('Friendship accepted', 'add_accept_friend', { user_id: userId }),
  frame('New feed notice', 'feed_notify_add'),
  frame('Request to join the family', 'rec_group_join_req', { req_count: '1' }),
  frame('Family has changed', 'group_join_req_change', { status: '3' }),
  frame('Configuration has changed', 'system_operation'),
  frame('Role pop-up', 'role_pop', {
    title: '恭喜获得「月下侦探」全套装扮',
    role_lvl: 3,
    awards: [
      { decor: 'card_effect', type: 'card_1', name: '星光名片', image: `${host}/img/thing/moon.svg` },
      { decor: 'role', type: 'detective', name: '月下侦探' },
      { decor: 'avatar_box', type: 'avatar_box_3', name: '银河头像框' },
      { decor: 'name_effect', type: 'name_effect_2', name: '流光昵称' },
    ],
  }),
  frame('Operations pop-up', 'recommend_pop', {
    pop_list: [
      {
        pop_id: 'weekend',
        image: `${host}/img/photo/disco-550x710.svg?text=周末狂欢`,
        jump_url: `${host}/hl/app/weekend?noTitleBar=true`,
        need_finish: true,
      },
      { pop_id: 'pets', image: `${host}/img/photo/friends-550x710.svg?text=宠物派对`, need_finish: true },
    ],
  }),

  { title: 'Messages missed', action: 'ACTION_SYNC_MSG_LIST' },
  {
    title: 'Friend renamed',
    action: 'ACTION_UPDATE_FRIEND_REMARK',
    params: { friend_id: userId, remark: '小花' },
  },
  { title: 'Friend deleted', action: 'ACTION_DELETE_FRIEND', params: { user_id: userId } },
  { title: 'User blocked', action: 'black_list_add', params: { user_id: userId } },
  {
    title: 'Chat pinned',
    action: 'ACTION_SET_CONVERSATION_PINNED',
    params: { conversation_id: 'chat-example', msg_type: 'SINGLE', status: true },
  },
  {
    title: 'Chat muted',
    action: 'ACTION_SET_CONVERSATION_MUTED',
    params: { conversation_id: 'chat-example', msg_type: 'SINGLE', status: true },
  },
  {
    title: 'Chat removed',
    action: 'ACTION_REMOVE_CONVERSATION_IDS',
    params: { removed_ids: ['chat-example'] },
  },
  {
    title: 'Draft written',
    action: 'ACTION_UPDATE_DRAFT_MESSAGE',
    params: { id: 'chat-example', msg_type: 'SINGLE', message: '没说完的话' },
  },
  { title: 'Family left', action: 'ACTION_QUIT_FAMILY' },
  { title: 'Family changed', action: 'ACTION_UPDATE_GROUP' },
  { title: 'Requests to join the family seen', action: 'ACTION_OPEN_GROUPREQ' },
  { title: 'Asks for all friends', action: 'ACTION_ALL_FRIENDS_LIST' },
  {
    title: 'Asks for friends online',
    action: 'ACTION_REQUEST_FRIENDS_LIST',
    options: { needcallback: true },
  },
  {
    title: 'Asks who is a friend',
    action: 'FRIENDLY_USER_REQUEST',
    params: { userIds: [userId, 'nobody'] },
  },
  {
    title: 'Asks for friends seen today',
    action: 'ACTION_QUERY_FRIENDS_IN_TIME',
    params: { within: 24, maxResults: 20, objectKey: ['id', 'name', 'image'] },
  },
  {
    title: 'Asks for friends with a pet home',
    action: 'ACTION_GET_FRIEND_SORT_PET_HOME_LV',
    params: { page: 1, limit: 10 },
  },
  { title: 'Pet home needs the friends', action: 'ACTION_SYNC_PET_HOME_LV' },
  {
    title: 'Asks for a draft',
    action: 'ACTION_FIND_DRAFT_MESSAGE',
    params: { msg_type: 'SINGLE', id: 'chat-example' },
  },

  {
    title: 'Gift sent',
    action: 'ACTION_NATIVE_SEND_GIFT_END',
    params: { code: 1000, type: 'Home', gift_type: 'rocket' },
  },
  {
    title: 'Gift for a post sent',
    action: 'ACTION_SQUARE_SEND_GIFT_END',
    params: {
      code: 1000,
      type: 'Square',
      post_id: 'example',
      gift_type: 'rocket',
      gifts: { count: 1, popular: 100 },
    },
  },
  {
    title: 'Gifts on the device',
    action: 'ACTION_APP_SUPPORT_GIFTS',
    params: { datas: [{ type: 'rocket', gift_name: '火箭', gift_image: `${host}/img/gift/rocket.svg` }] },
  },
  {
    title: 'Greeting card sent',
    action: 'ACTION_SET_BLESS_CONFIG_SUCCESS',
    params: { event_id: 'c0a829615a6b7c8d00000001', theme_type: 'cake', send_time_str: '今天' },
  },
  { title: 'Videos seen', action: 'ACTION_VIEWED_VIDEO_IDS', params: { last_ids: ['example'] } },
  { title: 'Video player open', action: 'ACTION_SQUARE_VIDEO_STATUS', params: { visible: true } },
  { title: 'Video of a post', action: 'openSquareVideo', params: { post_id: 'example' } },
  {
    title: 'Song half uploaded',
    action: 'ACTION_LOCAL_MUSIC_UPLOAD_PROGRESS',
    params: { local_id: 'song1', progress: 0.5 },
  },
  {
    title: 'Song uploaded',
    action: 'ACTION_LOCAL_MUSIC_UPLOAD_STATUS',
    params: { local_id: 'song1', status: 1 },
  },
  { title: 'Post has changed', action: 'UPDATE_ONE_SQUARE_MOMENT_INFO', params: { post_id: 'example' } },
  {
    title: 'Pet taken off',
    action: 'ACTION_UPDATE_PETINFO',
    params: { petId: 'example', type: 'unexport', from: 'home' },
  },
  {
    title: 'Pet hidden from the home screen',
    action: 'ACTION_UPDATE_PETINFO',
    params: { petId: 'example', type: 'home_unshow', from: 'home' },
  },
];
