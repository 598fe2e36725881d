/*
 * Sends the native side one message to open a family's conversation. A family without lc_id goes
 * out with an empty conversationId.
 */
import type { Membership } from '@/socialdata/serverUser';
import { sendMessage } from '@/support/common/rnToNativeUtils';
import { groupIdOf } from '../state/conversationKinds';

export function enterFamilyChat(family: Membership, draft_message?: string): void {
  sendMessage({
    action: 'ACTION_ENTER_FAMILY_CONVERSATION',
    params: { conversationId: family.lc_id ?? '', gid: groupIdOf(family), draft_message },
    type: 'RN_Native',
  });
}
