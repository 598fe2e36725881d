import { legacyActionTypes } from '@/constants/actionTypes';
import { Constant } from '@/constants/constant';
import type { ChatEventRecord } from '@/core/platform/hostTypes';
import type { SqliteDatabase } from '@/core/platform/sqlite';
import type { AppThunk } from '@/core/store/types';
import { boundDatabase, type ConversationWindow, publish } from './conversationWindow';
import { type ConversationField, noteChange } from './database/localChanges';
import { conversations } from './database/tables';
import { dateFrom, integerFrom, textFrom } from './values';

declare global {
  interface Actions {
    [legacyActionTypes.UPDATE_CHAT_DATA]: ConversationWindow;
  }
}

const GIFT_MESSAGE = 101;

const isGift = ({ mType, GIFT_TYPE, SEND_TYPE }: ChatEventRecord) =>
  SEND_TYPE !== 'pet_to_pee' && (mType === GIFT_MESSAGE || !!GIFT_TYPE);

function bindingOf(binding: ChatEventRecord['crowd_binding']): string | null {
  if (typeof binding === 'string') return binding;
  return binding && typeof binding === 'object' ? JSON.stringify(binding) : null;
}

/** The unread messages after this one. */
export const unreadAfter = (event: ChatEventRecord, before: number): number =>
  tellsUnread(event) ? integerFrom(event.UNREAD_COUNT) : before + (event.READ === true ? 0 : 1);

/** Whether the message tells the count itself; others add to that of the device, which may lag behind the server's. */
export const tellsUnread = ({ UNREAD_COUNT }: ChatEventRecord): boolean =>
  UNREAD_COUNT !== undefined && UNREAD_COUNT !== null;

/** What a message knows better than a list of the server that was asked before it; the rest it only guesses. */
function fieldsToldBy(event: ChatEventRecord): ConversationField[] {
  const fields: ConversationField[] = ['message', 'time', 'last_updatetime', 'extra'];
  if (tellsUnread(event)) fields.push('unreadNumber');
  if (event.USER_ID) fields.push('id');
  if (event.USER_NAME) fields.push('name');
  if (event.USER_ICON) fields.push('image');
  if ('is_mute' in event) fields.push('is_disable');
  if ('is_top' in event) fields.push('is_top');
  return fields;
}

/** Writes the conversation of a message. */
function putMessage(database: SqliteDatabase, event: ChatEventRecord): void {
  const id = event.CONVERSATION_ID!;
  const stored = conversations.get(database, id);
  const unreadNumber = unreadAfter(event, stored?.unreadNumber ?? 0);
  const gifts = (stored?.extra.gift_msg ?? 0) + (isGift(event) ? 1 : 0);
  conversations.put(database, {
    conversation_id: id,
    id: textFrom(event.USER_ID),
    name: textFrom(event.USER_NAME) || stored?.name || '',
    image: textFrom(event.USER_ICON) || stored?.image || '',
    sex: event.USER_SEX || !stored ? textFrom(event.USER_SEX) : stored.sex,
    message_type: stored?.message_type ?? (event.MSG_TYPE || Constant.MSG_SINGLE),
    message: textFrom(event.CHAT_MESSAGE),
    time: dateFrom(event.CHAT_TIME) ?? new Date(),
    unreadNumber,
    last_updatetime: String(Date.now()),
    extra: { gift_msg: unreadNumber === 0 ? 0 : gifts },
    crowd_name: textFrom(event.CROWD_NAME),
    crowd_image: textFrom(event.CROWD_IMAGE),
    is_disable: 'is_mute' in event ? !!event.is_mute : (stored?.is_disable ?? false),
    is_top: 'is_top' in event ? !!event.is_top : (stored?.is_top ?? false),
    crowd_binding: bindingOf(event.crowd_binding),
  });
  noteChange(id, fieldsToldBy(event));
}

function putMessages(database: SqliteDatabase, events: readonly ChatEventRecord[]): void {
  database.transaction(() => {
    for (const event of events) {
      if (!event?.CONVERSATION_ID) continue;
      try {
        putMessage(database, event);
      } catch {
        // the table refuses this one; the other messages stay
      }
    }
  });
}

/**
 * Takes a message into its conversation. With `notify` the list on show follows; without, the host's own
 * screens cover it and the row is only written.
 */
export function updateChatData(event: ChatEventRecord, notify = true): AppThunk {
  return updateChatList([event], notify);
}

/** `updateChatData` for a batch: one transaction and one action. */
export function updateChatList(events: readonly ChatEventRecord[] = [], notify = true): AppThunk {
  if (notify) {
    return publish(legacyActionTypes.UPDATE_CHAT_DATA, (database) => putMessages(database, events));
  }
  const database = boundDatabase();
  try {
    if (database) putMessages(database, events);
  } catch {
    // the server's list has these messages too
  }
  return () => {};
}
