import { legacyActionTypes } from '@/constants/actionTypes';
import type { AppThunk } from '@/core/store/types';
import { publish } from './conversationWindow';
import { conversations } from './database/tables';
import { dateFrom, integerFrom, textFrom } from './values';

/** A row that stands for a notice: its texts and its picture come from whoever draws it. */
const emptyRow = (id: string) => ({
  id,
  conversation_id: id,
  name: '',
  sex: '0',
  image: '',
  message_type: '',
  message: '',
});

/** Puts the entry of the family chat, or of the join requests, at this time among the conversations. */
export function mergeExtraMessage({
  id,
  time,
}: {
  id: string;
  time: Date | string | number | null | undefined;
}): AppThunk {
  return publish(legacyActionTypes.UPDATE_CHAT_DATA, (database) => {
    const date = dateFrom(time);
    if (!id || !date) return false;
    const stored = conversations.get(database, id);
    if (stored?.time === date.toISOString()) return false;
    if (!stored) conversations.put(database, { ...emptyRow(id), time: date, unreadNumber: 0 });
    else conversations.update(database, id, { time: date, unreadNumber: 0 });
    return true;
  });
}

/** How many notices of one kind the user has not seen; `id` is the row that stands for them. */
export interface SquareNotice {
  id: string;
  count?: number;
  type?: number | string;
  last_time?: Date | string | number | null;
}

export function updateSquareMessage(notices: readonly SquareNotice[]): AppThunk {
  return publish(legacyActionTypes.UPDATE_CHAT_DATA, (database) => {
    database.transaction(() => {
      for (const { id, count, type, last_time } of notices) {
        const unreadNumber = integerFrom(count);
        const time = dateFrom(last_time);
        try {
          if (conversations.update(database, id, { unreadNumber, ...(time && { time }) })) continue;
          // A kind that never had a notice stands below the chats.
          conversations.put(database, {
            ...emptyRow(id),
            message_type: textFrom(type),
            time: unreadNumber > 0 ? time : null,
            unreadNumber,
          });
        } catch {
          // the other kinds stay
        }
      }
    });
  });
}
