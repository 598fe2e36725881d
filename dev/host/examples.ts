import type { HostEvents, HostPushes } from '@/platform/hostTypes';
import { launchProps } from '../web/launchProps';

type Push = {
  [Action in keyof HostPushes]: {
    title: string;
    action: Action;
    params?: HostPushes[Action];
    options?: object;
  };
}[keyof HostPushes];
type Event = {
  [Name in keyof HostEvents]: { title: string; event: Name; payload: HostEvents[Name] };
}[keyof HostEvents];

/** Something that the host could report now. */
export type Example = Push | Event;

const { host } = launchProps();
const stranger = {
  CONVERSATION_ID: 'chat-example',
  USER_ID: 'example',
  USER_NAME: '阿花',
  USER_ICON: `${host}/img/avatar/f77.svg`,
  USER_SEX: 2,
};

/** A frame of the global socket. */
const frame = (title: string, type: string, payload: object = {}): Push => ({
  title,
  action: 'ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET',
  params: { type: 'notify_server', payload: { type, ...payload } },
});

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
      CROWD_IMAGE: `${host}/img/cover/crowd.svg`,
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
  { title: 'Left a room', event: 'EVENT_USER_LEAVE', payload: {} },
  { title: 'Came back from a web page', event: 'EVENT_USER_LEAVE_FROM_WEB', payload: {} },
  { title: 'Opened while signed in', event: 'CONTINUE_LOGIN', payload: {} },

  { title: 'App to the background', action: 'ACTION_APP_ENTER_BACKGROUND' },
  { title: 'App to the foreground', action: 'ACTION_APP_ENTER_FOREGROUND' },
  { title: 'Global socket lost', action: 'ACTION_GLOBAL_SOCKET_DISCONNECT' },
  { title: 'Global socket back', action: 'ACTION_GLOBAL_SOCKET_CONNECTION' },
  { title: 'Tasks for newcomers', action: 'ACTION_NEWBIE_GUIDE_STATUS', params: { status: 'open' } },
  { title: 'User has changed', action: 'ACTION_UPDATE_USERINFO' },
  { title: 'Tourist has to sign in', action: 'ACTION_GO_LOGIN' },
  { title: 'Account deleted', action: 'ACTION_APP_CANCEL_ACCOUNT' },
  { title: 'Voice introduction deleted', action: 'ACTION_DELETE_RECORD_SUCCESS' },

  {
    title: 'Link to the feed',
    action: 'app_goto',
    params: { url: `${host}/share?action=enterSquare&type=1` },
  },
  { title: "Somebody's posts", action: 'enter_square', params: { userId: 'example' } },
  { title: 'Web page of the app', action: 'ACTION_OPEN_RN_HTML', params: { url: host ?? '' } },
  {
    title: 'Share to the feed',
    action: 'ACTION_SHARE_TO_SQUARE',
    params: { type: 'text', text: '今天赢了三局！' },
  },

  frame('Friend request', 'rec_friend_req'),
  frame('Friendship accepted', 'add_accept_friend', { user_id: 'example' }),
  frame('New feed notice', 'feed_notify_add'),
  frame('Request to join the family', 'rec_group_join_req', { req_count: '1' }),
  frame('Family has changed', 'group_join_req_change', { status: '3' }),
  frame('Configuration has changed', 'system_operation'),
  frame('Role pop-up', 'role_pop', { title: '获得新角色' }),
  frame('Operations pop-up', 'recommend_pop', {
    pop_list: [{ _id: 'pop1', image: `${host}/img/banner/pop.svg?text=周末活动`, url: '' }],
  }),

  { title: 'Messages missed', action: 'ACTION_SYNC_MSG_LIST' },
  {
    title: 'Friend renamed',
    action: 'ACTION_UPDATE_FRIEND_REMARK',
    params: { friend_id: 'example', remark: '小花' },
  },
  { title: 'Friend deleted', action: 'ACTION_DELETE_FRIEND', params: { user_id: 'example' } },
  {
    title: 'Chat pinned',
    action: 'ACTION_SET_CONVERSATION_PINNED',
    params: { conversation_id: 'chat-example', msg_type: 'SINGLE', status: true },
  },
  {
    title: 'Draft written',
    action: 'ACTION_UPDATE_DRAFT_MESSAGE',
    params: { id: 'chat-example', msg_type: 'SINGLE', message: '没说完的话' },
  },
  { title: 'Family left', action: 'ACTION_QUIT_FAMILY' },
  { title: 'Asks for all friends', action: 'ACTION_ALL_FRIENDS_LIST' },
  {
    title: 'Asks for friends online',
    action: 'ACTION_REQUEST_FRIENDS_LIST',
    options: { needcallback: true },
  },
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
  { title: 'Post has changed', action: 'UPDATE_ONE_SQUARE_MOMENT_INFO', params: { post_id: 'example' } },
  {
    title: 'Pet taken off',
    action: 'ACTION_UPDATE_PETINFO',
    params: { petId: 'example', type: 'unexport', from: 'home' },
  },
];
