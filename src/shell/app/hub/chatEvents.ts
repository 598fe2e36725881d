import { Constant } from '@/constants/constant';
import type { ChatEventRecord } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { isRecord, textOf } from '@/core/utils/values';
import {
  mergeExtraMessage,
  readMessageData,
  updateChatData,
  updateChatList,
} from '@/socialData/conversationStore';
import { deleteFamilyChat, readFamilyChat, updateFamilyChat } from '@/socialData/familyChatStore';
import { readFeekBack, updateFeedBack } from '@/socialData/state/noticeActions';
import { isSignedIn, userIdOf } from '@/socialData/state/selectors';
import { getUserInfo, updateGroupInfo } from '@/socialData/state/userActions';
import { dateFrom } from '@/socialData/values';
import { isConversation } from './chats';
import type { HubTools } from './types';

/** A chat message was sent or received, or several at once. */
export function onChatData({ dispatch, getState }: HubTools, event: unknown): void {
  const state = getState();
  if (!isSignedIn(state) || !isRecord(event)) return;
  const record: ChatEventRecord = event;
  const batch = Array.isArray(record.CHAT_LIST) ? record.CHAT_LIST.filter(isRecord) : [];
  const latest = batch.at(-1) ?? record;

  if (isConversation(record.MSG_TYPE)) {
    // The list on show follows once the host's own screens no longer cover it.
    const { rnViewAppear } = state.app;
    if (batch.length > 0) dispatch(updateChatList(batch, rnViewAppear));
    else if (record.CONVERSATION_ID) dispatch(updateChatData(record, rnViewAppear));
  } else if (record.MSG_TYPE === Constant.MSG_FAMILY) {
    if (!state.userInfoReducer.data?.group) dispatch(updateGroupInfo());
    dispatch(updateFamilyChat(latest, false));
    const time = dateFrom(latest.CHAT_TIME) ?? new Date();
    dispatch(mergeExtraMessage({ id: Constant.FAMILY_MESSAGE_CONVERSION_ID, time }));
  } else if (record.MSG_TYPE === Constant.MSG_FEEDBACK) {
    const { useFeedbackSystem } = state.checkRegisterReducer;
    dispatch(updateFeedBack({ ...latest, keyId: userIdOf(state), useFeedbackSystem }));
  }
}

/** The user closed a chat: everything in it is read. */
export function onLeaveChat({ dispatch, getState }: HubTools, event: unknown): void {
  if (!isRecord(event)) return;
  const state = getState();
  const user = state.userInfoReducer.data;
  const kind = event.CONVERSATION_TYPE;

  if (isConversation(kind)) {
    if (user) dispatch(getUserInfo(user.id));
    const id = textOf(event.CONVERSATION_ID);
    if (id) dispatch(readMessageData(id));
  } else if (kind === Constant.MSG_FAMILY) {
    const group = user?.group;
    dispatch(group ? readFamilyChat(group.group_id || group._id) : deleteFamilyChat());
    if (isIOS()) dispatch(updateGroupInfo());
  } else if (kind === Constant.MSG_FEEDBACK) {
    const { useFeedbackSystem } = state.checkRegisterReducer;
    dispatch(readFeekBack({ keyId: userIdOf(state), useFeedbackSystem }));
  }
}
