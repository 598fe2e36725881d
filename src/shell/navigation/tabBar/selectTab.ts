import { Image } from 'expo-image';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { adjustReport, sendMessage, shushuReport } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { showRemindTourist } from '@/core/routing/navigation';
import type { RootState } from '@/core/store/types';
import { tabBadgeNumber, unreadCounts } from '@/features/message/state/unreadCounts';

/** The attribution service's token for a tap on a bottom tab. */
const TAB_EVENT = 'q3vm7t';

const tabsWithAccount: ReadonlySet<string> = new Set(['MainMessage', 'Me']);

/**
 * Reports a tap on a tab, the open one included. Answers whether the tab may open: a tourist gets the login
 * screen in place of the tabs that need an account.
 */
export function mayOpenTab(name: string, state: RootState): boolean {
  const { isTourist } = state.userInfoReducer;
  adjustReport(TAB_EVENT, { code: TAB_EVENT });
  if (name === 'Square') shushuReport(analyticsEvents.EVENT_SQUARE_ENTER);
  if (isTourist && tabsWithAccount.has(name)) {
    showRemindTourist(tranlationText('登录后与Lunvale好友一起相爱相杀'));
    return false;
  }
  if (name === 'MainMessage') logUnread(state);
  return true;
}

/** The kinds behind the badge, for complaints about a number that does not go away. */
function logUnread(state: RootState): void {
  const counts = unreadCounts(state);
  sendMessage({
    action: 'ACTION_RN_LOGGER',
    params: {
      type: 'total_unread_message',
      description: '用户点击tab进到消息页面时，写入下日志中看下具体的未读类型以及未读数',
      total_count: tabBadgeNumber(state),
      message_count: counts.messages,
      birthday_count: counts.birthdays,
      family_count: counts.family,
      feedback_count: counts.feedback,
      group_req_count: counts.joinRequests,
      friend_req_count: counts.friendRequests,
    },
  });
}

/** The pictures of the tab that was left would crowd the memory of iPhones. */
export function freePictureMemory(): void {
  if (isIOS()) Image.clearMemoryCache().catch(() => {});
}
