import { Constant } from '@/constants/constant';
import type { RootState } from '@/core/store/types';
import type { Membership } from '@/socialData/serverUser';
import type { ConversationRow } from '@/socialData/types';

export const isGroupChat = ({ message_type }: ConversationRow): boolean =>
  message_type === Constant.MSG_CROWD || message_type === Constant.MSG_CROWD_FORCE;

/** It only holds the place of the family chat, or of the join requests, among the conversations. */
export const isFamilyRow = ({ id }: ConversationRow): boolean =>
  id === Constant.FAMILY_MESSAGE_CONVERSION_ID || id === Constant.FAMILY_APPLY_MESSAGE_CONVERSION_ID;

export const isOfficial = (roles: readonly { id: string }[], row: ConversationRow): boolean =>
  roles.some(({ id }) => id === row.id);

/** The name and the picture under which a conversation is listed and opened. */
export function faceOf(row: ConversationRow, remark: string): { name: string; image: string } {
  return isGroupChat(row)
    ? { name: row.crowd_name ?? '', image: row.crowd_image ?? '' }
    : { name: remark || row.name, image: row.image };
}

export const familyOf = (state: RootState) => state.userInfoReducer.data?.group ?? null;

/** "" without a family; older records call the id `_id`. */
export const groupIdOf = (family: Membership | null): string => family?.group_id || family?._id || '';

export const conversationIdOf = (row: ConversationRow): string => row.conversation_id;
