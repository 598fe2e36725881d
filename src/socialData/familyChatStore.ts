import { Alert } from 'react-native';
import { legacyActionTypes } from '@/constants/actionTypes';
import { Constant } from '@/constants/constant';
import type { ChatEventRecord } from '@/core/platform/hostTypes';
import type { SqliteDatabase } from '@/core/platform/sqlite';
import type { AppThunk } from '@/core/store/types';
import { tellsUnread, unreadAfter } from './chatIntake';
import { families } from './database/tables';
import { mergeExtraMessage } from './pseudoConversations';
import type { Membership } from './serverUser';
import type { FamilyRow } from './types';
import { dateFrom, integerFrom, textFrom } from './values';

declare global {
  interface Actions {
    [legacyActionTypes.GET_FAMILY_CHAT_DATA]: FamilyChatShown;
    [legacyActionTypes.UPDATE_FAMILY_CHAT_DATA]: FamilyChatShown;
    [legacyActionTypes.READ_FAMILY_CHAT_DATA]: FamilyChatShown;
    [legacyActionTypes.DELETE_FAMILY_CHAT_DATA]: {};
    [legacyActionTypes.REMOVE_FAMILY_CHAT_DATA]: {};
  }
}

export type FamilyChatShown = { data?: FamilyRow | null };

/**
 * The chat of the user's family: one row under the family's id, shown apart from the conversations. Its place
 * among them is held by a row without a count of its own, which follows each change.
 */

let bound: SqliteDatabase | undefined;
const openDatabase = () => (bound?.isClosed ? undefined : bound);

/** Runs `work` where a user is signed in; a failing database answers nothing. */
function attempt<Result>(work: (database: SqliteDatabase) => Result): Result | undefined {
  const database = openDatabase();
  try {
    return database && work(database);
  } catch {
    return undefined;
  }
}

/** Chats are filed under the family's group id; older records call it `_id`. */
const familyId = (group: Membership | null | undefined) => group?.group_id || group?._id;

function replaceRow(database: SqliteDatabase, row: Omit<FamilyRow, 'time' | 'extra'> & { time: Date }) {
  database.transaction(() => {
    families.clear(database);
    families.put(database, { ...row, extra: { gift_msg: 0 } });
  });
  return families.get(database, row.id);
}

const moveAmongConversations = ({ time }: FamilyRow) =>
  mergeExtraMessage({ id: Constant.FAMILY_MESSAGE_CONVERSION_ID, time });

/** Binds the family chat at sign-in, and files its row under the family that the user is in now. */
export function getFamilyChat(
  userId: string,
  database: SqliteDatabase,
  byLcId = true,
  group: Membership | null = null,
): AppThunk {
  return (dispatch) => {
    if (!userId) return;
    bound = database;
    const found = attempt((opened) => {
      const [row] = families.find(opened, 'ORDER BY time DESC LIMIT 1');
      const id = byLcId ? group?.lc_id : familyId(group);
      const isMoved = row && id && row.id !== id;
      return { row: isMoved ? replaceRow(opened, { ...row, id, time: new Date(row.time) }) : row };
    });
    if (!found) return;
    dispatch({ type: legacyActionTypes.GET_FAMILY_CHAT_DATA, data: found.row });
    if (found.row) dispatch(moveAmongConversations(found.row));
  };
}

/** Shows the family chat of this id. */
export function getNewFamilyChat(id: string | null | undefined): AppThunk {
  return (dispatch) => {
    const data = id ? attempt((database) => families.get(database, id)) : undefined;
    dispatch({ type: legacyActionTypes.GET_FAMILY_CHAT_DATA, data: data ?? null });
    if (data) dispatch(moveAmongConversations(data));
  };
}

/** How often the unread count was settled here, by a read or the like, and how many messages came. */
const events = { settled: 0, messages: 0 };

/** Answers what takes in the summary that the server is asked for now. It undoes nothing that happens until then. */
export function watchFamilyChat(): typeof updateGroupChatFromSystem {
  const { settled, messages } = events;
  return (summary) =>
    events.settled === settled ? updateGroupChatFromSystem(summary, events.messages !== messages) : () => {};
}

/** Takes in a message of the family chat. */
export function updateFamilyChat(event: ChatEventRecord, byConversationId = true): AppThunk {
  return (dispatch) => {
    const id = byConversationId ? event.CONVERSATION_ID : event.GID;
    if (!id) return;
    const data = attempt((database) =>
      database.transaction(() => {
        events[tellsUnread(event) ? 'settled' : 'messages'] += 1;
        families.put(database, {
          id,
          unreadNumber: unreadAfter(event, families.get(database, id)?.unreadNumber ?? 0),
          message: textFrom(event.CHAT_MESSAGE),
          time: dateFrom(event.CHAT_TIME) ?? new Date(),
          extra: { gift_msg: 0 },
        });
        return families.get(database, id);
      }),
    );
    if (data) dispatch({ type: legacyActionTypes.UPDATE_FAMILY_CHAT_DATA, data });
  };
}

/** The family chat as the server sums it up. */
export interface ServerFamilyChat {
  /** the conversation's id on the host */
  cov_id: string;
  last_msg_text?: string;
  last_msg_at?: string | number;
  unread_count?: number;
}

/** Puts the server's summary in place of the row, unless that holds a newer message. */
export function updateGroupChatFromSystem(
  summary: ServerFamilyChat | null | undefined,
  hasNewer = false,
): AppThunk {
  return (dispatch, getState) => {
    if (!summary) return;
    const { group } = getState().userInfoReducer.data ?? {};
    // Messages and reads go by the family's id, which the host's conversation id may differ from.
    const id = familyId(group) || summary.cov_id;
    const data = attempt((database) => {
      const newer = hasNewer ? families.get(database, id) : undefined;
      return replaceRow(database, {
        id,
        message: newer?.message ?? textFrom(summary.last_msg_text),
        time: dateFrom(newer?.time ?? summary.last_msg_at) ?? new Date(),
        unreadNumber: Math.max(integerFrom(summary.unread_count), newer?.unreadNumber ?? 0),
      });
    });
    if (!data) return;
    dispatch({ type: legacyActionTypes.GET_FAMILY_CHAT_DATA, data });
    dispatch(moveAmongConversations(data));
  };
}

export function readFamilyChat(id: string | null | undefined): AppThunk {
  return (dispatch) => {
    if (!id) return;
    const found = attempt((database) => {
      if (families.update(database, id, { unreadNumber: 0, extra: { gift_msg: 0 } })) events.settled += 1;
      return { row: families.get(database, id) };
    });
    if (found) dispatch({ type: legacyActionTypes.READ_FAMILY_CHAT_DATA, data: found.row });
  };
}

/** The user has left the family. */
export function deleteFamilyChat(): AppThunk {
  return (dispatch) => {
    events.settled += 1;
    attempt((database) => families.clear(database));
    dispatch({ type: legacyActionTypes.DELETE_FAMILY_CHAT_DATA });
  };
}

/** Empties the entry on show; the database keeps its row. */
export function removeFamilyChat(): AppThunk {
  return (dispatch) => {
    dispatch({ type: legacyActionTypes.REMOVE_FAMILY_CHAT_DATA });
  };
}

/** Ends the use of the database at sign-out. */
export function resetFamilyDB(): void {
  try {
    openDatabase()?.close();
  } catch (error) {
    Alert.alert(`resetFamilyDB${error}`);
  }
  bound = undefined;
}
