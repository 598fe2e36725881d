import { Constant } from '@/constants/constant';
import type { SqliteDatabase } from '@/core/platform/sqlite';
import type { ConversationRow } from '../types';
import { dateFrom, integerFrom, textFrom } from '../values';
import { type LocalChanges, putDownloaded } from './localChanges';
import { attempt } from './manager';
import type { Writable } from './Table';
import { conversations } from './tables';

/** A conversation as the server lists it. */
export interface ServerConversation {
  cov_id: string;
  /** "crowd", "crowd_force", or anything else for a chat of two */
  chat_type?: string;
  /** the peer; in a crowd the sender of the latest message */
  ui?: { id?: string; image?: string; name?: string; sex?: number };
  crowd_ui?: { name?: string; image?: string };
  last_msg_at?: string | number;
  last_msg_text?: string;
  unread_count?: number;
  last_read_at?: string | number;
  /** 1 when the latest message was taken back */
  recallFlag?: number;
  from_id?: string;
  is_top?: boolean;
  is_disable?: boolean;
  extra_count?: { gift_msg?: number };
  crowd_binding?: object;
}

/** Rows that stand for notices: no download touches them. */
const pseudoConversationIds: readonly string[] = [
  Constant.SQUARE_MESSAGE_COMMENTED_ID,
  Constant.SQUARE_MESSAGE_AT_ID,
  Constant.SQUARE_MESSAGE_LIKE_ID,
  Constant.SQUARE_MESSAGE_FOLLWOER_ID,
  Constant.FAMILY_MESSAGE_CONVERSION_ID,
  Constant.FAMILY_APPLY_MESSAGE_CONVERSION_ID,
];

const kinds: { readonly [chatType: string]: string | undefined } = {
  crowd: Constant.MSG_CROWD,
  crowd_force: Constant.MSG_CROWD_FORCE,
};

const LONGEST_NAME = 10;

/** What the list shows of a message that was taken back; the text is stored as it is. */
function recallText({ recallFlag, ui, from_id }: ServerConversation, isCrowd: boolean): string | undefined {
  if (recallFlag !== 1 || !ui?.id || !from_id) return undefined;
  if (from_id !== ui.id) return '你撤回了一条消息';
  if (!isCrowd) return '对方撤回了一条消息';
  // An emoji counts as one character, and is not cut in two.
  const name = [...textFrom(ui.name)];
  const isLong = name.length > LONGEST_NAME;
  return `${name.slice(0, LONGEST_NAME).join('')}${isLong ? '...' : ''}撤回了一条消息`;
}

function rowOf(conversation: ServerConversation): Writable<ConversationRow> {
  const { ui, crowd_ui, crowd_binding } = conversation;
  const kind = kinds[conversation.chat_type ?? ''];
  const time = dateFrom(conversation.last_msg_at) ?? new Date();
  return {
    conversation_id: conversation.cov_id,
    id: textFrom(ui?.id),
    image: textFrom(ui?.image),
    name: textFrom(ui?.name),
    sex: textFrom(ui?.sex || 2),
    time,
    message_type: kind ?? Constant.MSG_SINGLE,
    message: recallText(conversation, kind !== undefined) ?? textFrom(conversation.last_msg_text),
    unreadNumber: integerFrom(conversation.unread_count),
    last_updatetime: String((dateFrom(conversation.last_read_at) ?? time).getTime()),
    is_top: !!conversation.is_top,
    is_disable: !!conversation.is_disable,
    extra: { gift_msg: integerFrom(conversation.extra_count?.gift_msg) },
    crowd_name: textFrom(crowd_ui?.name),
    crowd_image: textFrom(crowd_ui?.image),
    crowd_binding: crowd_binding && typeof crowd_binding === 'object' ? JSON.stringify(crowd_binding) : null,
  };
}

type Changes = LocalChanges<ConversationRow>;

function putAll(database: SqliteDatabase, list: readonly ServerConversation[], newer?: Changes): void {
  for (const conversation of list) {
    try {
      const { cov_id } = conversation;
      const row = rowOf(conversation);
      // A message meanwhile may be counted by the device, by the server or by both.
      if (newer?.get(cov_id)?.includes('message'))
        row.unreadNumber = Math.max(
          row.unreadNumber ?? 0,
          conversations.get(database, cov_id)?.unreadNumber ?? 0,
        );
      putDownloaded(database, conversations, cov_id, row, newer);
    } catch {
      // the table refuses this one; the others stay
    }
  }
}

/** Writes a row for each conversation, over the stored one but for what has changed since the list was asked for. */
export function insertAllP2PChatData(
  list: readonly ServerConversation[] | null | undefined,
  done: () => void,
  changedMeanwhile?: Changes,
): void {
  if (list) attempt((database) => database.transaction(() => putAll(database, list, changedMeanwhile)));
  done();
}

/** Deletes every chat; the rows that stand for notices stay. */
export function deleteMessage(done: () => void): void {
  attempt((database) => conversations.clear(database, pseudoConversationIds));
  done();
}

/**
 * Puts the server's whole list in place of all chats, at once: a crash leaves the old list or the new one.
 * What was written or deleted on the device meanwhile is newer than the server's pages and stays.
 */
export function replaceConversations(
  database: SqliteDatabase,
  list: readonly ServerConversation[],
  changedMeanwhile: Changes,
): void {
  database.transaction(() => {
    conversations.clear(database, [...pseudoConversationIds, ...changedMeanwhile.keys()]);
    putAll(database, list, changedMeanwhile);
  });
}
