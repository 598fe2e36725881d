import { openChatMessage } from '@/core/host/rnToNativeUtils';
import { openProfile } from '@/features/profile/shared/openProfile';
import type { ConversationRow, FriendRow } from '@/socialData/types';

export function openProfileOf(row: FriendRow | ConversationRow): void {
  openProfile(row.id, { showEditNote: true, userInfo: row });
}

export const friendName = ({ remark, name }: FriendRow): string => String(remark || name || '');

export function openChatWith(friend: FriendRow): void {
  const { id, image, sex } = friend;
  openChatMessage({ id, image, sex, name: friendName(friend) });
}

/** Opens the host's chat under the name and picture that the row shows. */
export function openConversation(
  row: ConversationRow,
  face: { name: string; image: string },
  lastRead?: string | null,
): void {
  const { id, conversation_id, message_type } = row;
  const peer = { ...face, id, sex: Number(row.sex) || 0, conversation_id, last_read_at: lastRead ?? '' };
  openChatMessage(peer, undefined, message_type);
}
