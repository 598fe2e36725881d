/*
 * Takes the JSON messages that the app sends and acts out the host's part. `takeMessage` parses
 * and records each one, then tries the title-only `pages`, uploads, `handlers` and `pageRequests`
 * in that order, and the first match wins. Whatever the app must hear afterwards goes back through
 * `push` or `pushAny`, which deliver in a later turn, so a handler has returned before the app
 * gets its answer.
 */
import type { BridgeMessage, HostMessages } from '@/core/platform/hostTypes';
import { push, pushAny } from './events';
import { record } from './log';
import { upload } from './modules/uploads';
import { changeContainer, cuddle } from './petContainers';
import { refuses } from './refusals';
import { bindEmail } from './screens/bindEmail';
import { openChat } from './screens/chat';
import { openGiftPanel, sendGiftList } from './screens/gifts';
import { sendGreetingCard } from './screens/greetingCard';
import { openCard, openFamily, openWebPage } from './screens/pages';
import { openRoom } from './screens/room';
import { openShare } from './screens/share';
import { setSignedInUser, signedInUser } from './signedIn';
import { showDialog } from './ui/dialog';
import { showToast } from './ui/toast';

/**
 * Handlers may count on an object, since `takeMessage` passes `{}` when a message has no params.
 * Single fields can still be missing at run time, as the parsed JSON is not checked against these
 * types.
 */
type Handlers = { [Action in keyof HostMessages]?: (params: NonNullable<HostMessages[Action]>) => void };

const handlers: Handlers = {
  ACTION_SHOW_NATIVE_TOAST: ({ message, time }) => showToast(message, time),
  // A shallow merge: fields in the message win and the others stay, so an update with just a new
  // name keeps the rest of the user.
  ACTION_UPDATE_USER_INFO: (user) => setSignedInUser({ ...signedInUser(), ...user }),
  // Signed out is an empty user, not undefined.
  ACTION_LOGIN_OUT: () => setSignedInUser({}),

  enterRoom: openRoom,
  REENTER_ROOM: () => openRoom({ room_id: '', room_password: '' }),
  ACTION_OPEN_WEBVIEW: ({ url }) => openWebPage(url),

  // An empty conversation id counts as missing too, hence `||`: id '7' then gives 'chat-7', the
  // same each time for the same peer. A `message` takes precedence over a saved draft. The
  // remaining fields travel on in `peer`.
  ACTION_START_CHAT: ({ conversation_id, id, draft_message, message, ...peer }) =>
    openChat({
      ...peer,
      id,
      conversation_id: conversation_id || `chat-${id}`,
      draft: message || draft_message,
    }),
  // Here `??` falls back just for missing or null values, first to the crowd's own id.
  ACTION_ENTER_CROWD: (group) =>
    openChat({
      msg_type: 'CROWD',
      conversation_id: group.conversation_id ?? group.crowd_id ?? '',
      id: group.crowd_id ?? '',
      name: group.name ?? '群聊',
      image: group.image,
    }),
  ACTION_ENTER_FAMILY_CONVERSATION: ({ conversationId, gid, draft_message }) =>
    openChat({
      msg_type: 'FAMILY',
      conversation_id: conversationId,
      id: gid,
      name: '家族群聊',
      draft: draft_message,
    }),
  // The push carries the same action back to the app, once this handler is done.
  ACTION_OPEN_GROUPREQ: () => {
    openCard({ title: '家族申请' });
    push('ACTION_OPEN_GROUPREQ', {});
  },
  // The answer holds either a reason or a conversation id, never both. The id is taken from the
  // clock, so families created at different milliseconds get different ids.
  ACTION_CREATE_FAMILY_CONVERSATION: () =>
    push('ACTION_CREATE_FAMILY_CONVERSATION', {
      useleancloud: true,
      ...(refuses('family') ? { reason: '家族群聊创建失败' } : { conversationId: `family-${Date.now()}` }),
    }),
  ACTION_BIND_EMAIL: bindEmail,
  ACTION_SET_BLESS_CONFIG: sendGreetingCard,
  ACTION_BIRTHDAY_CARD_DETAIL: ({ name, image, send_time_str }) =>
    openCard({ title: '生日贺卡', name, image, text: `生日快乐！${send_time_str}` }),

  ACTION_SHOW_NATIVE_GIFT: (params) => openGiftPanel('ACTION_NATIVE_SEND_GIFT_END', params),
  ACTION_GET_APP_SUPPORT_GIFTS: sendGiftList,
  ACTION_NATIVE_SHARE: () => openShare({ title: '邀请好友一起玩', message: '点开链接，加我为好友' }),
  SHARE_HOUSE_DEEDS: ({ name }) => openShare({ title: '我的房契', message: name }),

  ACTION_ONCLICK_PET({ containerId }) {
    cuddle(containerId);
    showToast('宠物开心地蹭了蹭你', 1000);
  },
  ACTION_PET_TRY_SKIN: ({ containerId, skin }) => changeContainer(containerId, { skin }),
  ACTION_REMOVE_PET: ({ containerId, petId }) => changeContainer(containerId, { removedPet: petId }),
  // Status 1 shows the pet; any other value, or none, hides it.
  ACTION_PERSON_INFO_RESUME: ({ containerId, status }) =>
    changeContainer(containerId, { isHidden: status !== 1 }),
  ACTION_PAGE_RECORD_PTT: () =>
    showDialog('录制语音介绍', '说几句话，让大家认识你', [
      { label: '取消' },
      {
        label: '完成',
        main: true,
        // Nothing is recorded: a fixed file of length 8 is reported. The cancel button has no
        // `run`, so cancelling sends the app nothing.
        run: () =>
          push('ACTION_UPLOAD_RECORD_SUCCESS', { url: '/audio/voice1-8.wav', voice_id: 'recorded', time: 8 }),
      },
    ]),
  ACTION_PAGE_PLAY_PTT: () =>
    showDialog('播放语音介绍', '这是你现在的语音介绍', [
      { label: '删除', run: () => push('ACTION_DELETE_RECORD_SUCCESS', {}) },
      { label: '完成', main: true },
    ]),
  // When no activity has the current id, the card opens without a name. `list` itself has to be
  // there.
  ACTION_HOME_BANNER_ACTIVITIES: ({ list, current_id }) =>
    openCard({ title: '活动中心', name: list.find(({ _id }) => _id === current_id)?.note }),
  ACTION_LAUNCH_APP: ({ code }) =>
    openCard({ title: '打开其他应用', name: 'Noru', text: `登录码：${code || '无'}` }),
  ACTION_DECOR_PREVIEW: ({ name, image }) => openCard({ title: '装扮预览', name, image }),
  ACTION_SHOW_USER_INFO: ({ user_id }) => openCard({ title: '个人主页', text: `用户 ${user_id}` }),
  ACTION_SHOW_FAMILY_INFO: ({ group_id }) => openFamily(group_id),
  ACTION_USER_GUARD_RANK: ({ userName, avatarUrl }) =>
    openCard({ title: '守护榜', name: userName, image: avatarUrl }),
  ACTION_PROPS_BADGE_DIRECTIONS: ({ name, img }) => openCard({ title: '勋章说明', name, image: img }),
  ACTION_OPEN_GIFT_COLLECTION: ({ name, image }) => openCard({ title: '礼物图鉴', name, image }),
};

/** What web pages ask of the host; the app hands it on. The page hears of the end. */
const pageRequests: { readonly [action: string]: typeof openShare } = {
  openShareModal: openShare,
  // The result is pushed when the button is pressed, not when the dialog opens.
  SHOW_YOURSELF: () =>
    showDialog('展示自己', '页面在等你表演完', [
      { label: '结束', main: true, run: () => push('SHOW_YOURSELF_DONE', { result: true }) },
    ]),
};

/** Pages of the host that need no more than a name here. */
const pages: { [Action in keyof HostMessages]?: string } = {
  SHOW_QUICK_RECHARGE: '快速充值',
  black_list: '黑名单',
  standings: '我的战绩',
  ACTION_APP_PERMISSION: '应用权限',
  ACTION_NATIVE_SETTINGS: '应用设置',
  ACTION_TO_SETTINGS: '系统设置',
  ACTION_SWITCH_APP_ICON: '更换图标',
  ACTION_NATIVE_DEVELOPER: '原生开发者工具',
  ACTION_OPEN_NEXUS_LIST: '亲密关系',
  ACTION_MEDAL_DRESS: '挂牌墙',
  ACTION_EDIT_PROPS_BADGE: '我的勋章',
  ACTION_ACHIEVEMENT_SHOW: '成就',
  ACTION_OPEN_VORAVU_LV: 'Voravu 等级',
  ACTION_OPEN_VORAVU_ACHIEVEMENT: 'Voravu 成就',
  ACTION_LAUNCH_COUPLE: '情侣主页',
  ACTION_ENTER_CP_DETAIL: '情侣主页',
  ACTION_OPEN_CHAMPIONSHIP_HALL: '全民锦标赛',
  OPEN_CHAMPIONSHIPS_RECORD_DETAIL: '比赛记录',
  ACTION_OPEN_HIG_GAME_HALL: '游戏大厅',
  ACTION_OPEN_HIG_GAME_TEAM: '游戏组队',
  ACTION_ENTER_ELF_GAME: '精灵游戏',
  solo_sing_home: '抢唱',
  hig_rocket_home: 'Skarrow',
  ACTION_OPEN_XIUXIAN: '修仙',
  ACTION_OPEN_PET_HOME: '宠物之家',
  ACTION_OPEN_GROUP_CHAT_LIST: '群聊列表',
  ACTION_CREATE_GROUP_CHAT: '创建群聊',
  ACTION_OPEN_SQUARE_VIDEO: '广场视频',
  LAUNCH_ZUVOVERE_BACKGROUND_MUSIC: '法官语音',
  OPEN_REPAIR_TOOL: '网络诊断',
};

/** Does what the real host does for an action, as far as it can be shown; the rest is only written down. */
export function takeMessage(json: string): void {
  // biome-ignore lint/suspicious/noExplicitAny: here the app's parameters are taken for what their handler declares
  const message: BridgeMessage<any> = JSON.parse(json);
  const { action, params, options } = message;
  record(action, message);
  // Looked up first, so an action with a title here never reaches `handlers`, even if it has an
  // entry there.
  const title = pages[action as keyof HostMessages];
  // Needs both the flag and a path; a message with `needcallback` alone goes on to the handlers.
  // The upload is not awaited, so the call returns before it ends.
  if (title) openCard({ title });
  else if (options?.needcallback && params?.path) answerUpload(action, params.path);
  else (handlers[action as keyof HostMessages] ?? pageRequests[action])?.(params ?? {});
}

/** An upload by message is answered under the same action. */
async function answerUpload(action: string, path: string): Promise<void> {
  // A failed upload becomes an answer as well, so the app is not left waiting and the promise,
  // which nobody awaits, does not reject over it.
  const params = await upload(path).catch(() => ({ result: false }));
  pushAny(action, params);
}
