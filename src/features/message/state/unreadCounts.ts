import type { RootState } from '@/core/store/types';

/** What the user has not seen yet, by where it is shown. */
export function unreadCounts(state: RootState) {
  return {
    messages: state.chatReducer.messageNumber,
    friendRequests: state.friendRequest.updateCount,
    feedback: state.feedback.feedbackData.unreadNumber,
    joinRequests: state.groupReq.groupReq.unreadNumber,
    family: state.familyChatReducer.data?.unreadNumber ?? 0,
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
