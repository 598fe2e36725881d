import { sendMessage } from '@/core/host/rnToNativeUtils';
import type { Membership } from '@/socialData/serverUser';
import { groupIdOf } from '../state/conversationKinds';

export function enterFamilyChat(family: Membership, draft_message?: string): void {
  sendMessage({
    action: 'ACTION_ENTER_FAMILY_CONVERSATION',
    params: { conversationId: family.lc_id ?? '', gid: groupIdOf(family), draft_message },
    type: 'RN_Native',
  });
}
