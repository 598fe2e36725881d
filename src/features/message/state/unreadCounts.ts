import type { RootState } from '@/core/store/types';
import { familyOf } from './conversationKinds';

/** What the user has not seen yet, by where it is shown. Nothing of a family that the user has left is. */
export function unreadCounts(state: RootState) {
  const hasFamily = familyOf(state) !== null;
  return {
    messages: state.chatReducer.messageNumber,
    friendRequests: state.friendRequest.updateCount,
    feedback: state.feedback.feedbackData.unreadNumber,
    joinRequests: hasFamily ? state.groupReq.groupReq.unreadNumber : 0,
    family: (hasFamily && state.familyChatReducer.data?.unreadNumber) || 0,
    birthdays: state.birthday.unreadEventCount ?? 0,
  };
}

/** On the message tab. */
export function tabBadgeNumber(state: RootState): number {
  return iconBadgeNumber(state) + unreadCounts(state).birthdays;
}

/** On the app's icon, where birthdays don't count. */
export function iconBadgeNumber(state: RootState): number {
  const { messages, friendRequests, feedback, joinRequests, family } = unreadCounts(state);
  return messages + friendRequests + feedback + joinRequests + family;
}
