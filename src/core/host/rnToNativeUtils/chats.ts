import type { HostMessages } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { textOf } from '@/core/utils/values';
import { type ChatUserInfoFields, getOwnUser } from './ownUser';
import { callHost, fireAndForget, sendMessage } from './transport';

/** Drafts by conversation id: the store's own map, which changes with every letter typed. */
interface DraftMap {
  get(conversationId: string): string | undefined;
}

let drafts: DraftMap = new Map();

/** The drafts of single and group chats, for chats that are opened later. */
export function setDraftSignle(map: DraftMap): void {
  drafts = map;
}

/** Opens the host's chat screen, with a text to start from if one is given. */
export function openChatMessage(
  record: Readonly<Partial<ChatUserInfoFields>>,
  message?: string,
  msg_type = 'SINGLE',
): void {
  const { conversation_id = '', id = '', sex = 0, image = '', name = '', where = '' } = record;
  const self = getOwnUser();
  sendMessage({
    action: 'ACTION_START_CHAT',
    params: {
      msg_type,
      conversation_id,
      id,
      sex,
      image,
      name,
      self_id: self.id,
      self_sex: self.sex,
      self_image: self.image,
      self_name: self.name,
      last_read_at: Number(record.last_read_at) || 0,
      draft_message: drafts.get(conversation_id) ?? '',
      where,
      ...(message && { message }),
    },
    type: 'RN_Native',
  });
}

/** Greets a new friend in the chat that opens with the friendship. */
export function sendTextWhenAgreeFriend(a: unknown, b: unknown, kind?: unknown, text?: unknown): void {
  if (isIOS()) callHost('sendUserWelcomeMessage', a, b, String(kind || 1), text || '');
  else callHost('sendTextWhenAgreeFriend', a, b, kind || 1, text || '');
}

export function openPersonalInfo(user_id: string): void {
  if (isIOS()) sendMessage({ action: 'ACTION_SHOW_USER_INFO', params: { user_id }, type: 'RN_Native' });
  else callHost('LaunchPersonalInfoActivity', textOf(user_id));
}

export function openFamilyInfo(group_id: string): void {
  sendMessage({ action: 'ACTION_SHOW_FAMILY_INFO', params: { group_id }, type: 'RN_Native' });
}

/** Tells the host the signed-in user's family, or that there is none. */
export function initFamilyGroup(group?: object | null): void {
  sendMessage({
    action: 'ACTION_FAMILY_INFO_INIT',
    type: 'RN_Native',
    options: fireAndForget,
    params: { group: group ?? null },
  });
}

/** Opens the page of a couple. */
export function enterCp(params: HostMessages['ACTION_ENTER_CP_DETAIL']): void {
  sendMessage({ action: 'ACTION_ENTER_CP_DETAIL', type: 'RN_Native', options: fireAndForget, params });
}
