import type { SqliteDatabase } from '@/core/platform/sqlite';
import type { ConversationRow, FamilyRow, FriendRow } from '../types';
import { FamilyMessageSchema, FriendSchema, MessageV2Schema, SCHEMA_VERSION } from './dbSchemas';
import { Table } from './Table';

export const friends = new Table<FriendRow>(FriendSchema);
export const conversations = new Table<ConversationRow>(MessageV2Schema);
export const families = new Table<FamilyRow>(FamilyMessageSchema);

/**
 * The order of every friend list: those online or in a room before the others, pinned ones first in both
 * halves; the busiest, or the last seen, come first. The expressions must stay those of the index.
 */
const friendGroup = '(game_status > 0) * 2 + (inTop IS 1)';
const friendRank = 'CASE WHEN game_status > 0 THEN game_status ELSE update_time END';
export const friendOrder = {
  /** A friend without a status is in no list. */
  condition: 'game_status >= 0',
  keys: `${friendGroup}, ${friendRank}`,
  sort: `${friendGroup} DESC, ${friendRank} DESC, rowid`,
};

/** Pinned conversations first, then the newest; a row without a time stands below those that have one. */
export const conversationOrder = 'is_top DESC, time DESC, rowid DESC';

const counted = (row: 'OLD' | 'NEW') => `iif(${row}.is_disable, 0, ${row}.unreadNumber)`;

/** Makes lists readable by window, and keeps the conversations' totals with each write. */
const helpers = `
  CREATE INDEX IF NOT EXISTS friend_order ON friend_key (${friendGroup} DESC, ${friendRank} DESC)
    WHERE ${friendOrder.condition};
  CREATE INDEX IF NOT EXISTS friend_pet_home ON friend_key (petHomeLv DESC) WHERE petHomeLv > 0;
  CREATE INDEX IF NOT EXISTS conversation_order ON message_key_v2 (is_top, time);

  CREATE TABLE IF NOT EXISTS message_totals (conversations INTEGER NOT NULL, unread INTEGER NOT NULL);
  DELETE FROM message_totals;
  INSERT INTO message_totals
    SELECT count(*), ifnull(sum(iif(is_disable, 0, unreadNumber)), 0) FROM message_key_v2;
  CREATE TRIGGER IF NOT EXISTS message_added AFTER INSERT ON message_key_v2 BEGIN
    UPDATE message_totals SET conversations = conversations + 1, unread = unread + ${counted('NEW')};
  END;
  CREATE TRIGGER IF NOT EXISTS message_removed AFTER DELETE ON message_key_v2 BEGIN
    UPDATE message_totals SET conversations = conversations - 1, unread = unread - ${counted('OLD')};
  END;
  CREATE TRIGGER IF NOT EXISTS message_counted AFTER UPDATE OF unreadNumber, is_disable ON message_key_v2 BEGIN
    UPDATE message_totals SET unread = unread + ${counted('NEW')} - ${counted('OLD')};
  END;
`;

/** Brings a new or an older file to the current version. A file of a newer version is refused. */
export function prepareTables(database: SqliteDatabase): void {
  const version = Number(database.rows('PRAGMA user_version')[0]?.[0]);
  if (version === SCHEMA_VERSION) return;
  if (version > SCHEMA_VERSION) throw new Error(`The file has version ${version}`);
  database.transaction(() => {
    for (const table of [friends, conversations, families]) table.prepare(database);
    database.execute(helpers);
    database.execute(`PRAGMA user_version = ${SCHEMA_VERSION}`);
  });
}
