import { Constant } from '@/constants/constant';
import type { ConversationRow } from '../types';
import { attempt } from './manager';
import { conversations } from './tables';

/** Where the server's counts of feed notices begin: up to when the user has read each kind. */
export interface FeedCountParams {
  like_sort: string | number;
  comment_sort: string | number;
  follower_sort: string | number;
  at_sort: string | number;
}

const readMarks: ReadonlyArray<readonly [keyof FeedCountParams, string]> = [
  ['like_sort', Constant.SQUARE_MESSAGE_LIKE_ID],
  ['comment_sort', Constant.SQUARE_MESSAGE_COMMENTED_ID],
  ['follower_sort', Constant.SQUARE_MESSAGE_FOLLWOER_ID],
  ['at_sort', Constant.SQUARE_MESSAGE_AT_ID],
];

export const squareMessageIds: readonly string[] = readMarks.map(([, id]) => id);

/** Whether the row stands for a kind of feed notices. */
export const isSquareMessage = (conversationId: string): boolean => squareMessageIds.includes(conversationId);

export const getFeedCountParams = async (_userId?: string): Promise<FeedCountParams> => feedReadMarks();

export function feedReadMarks(): FeedCountParams {
  const params: FeedCountParams = { like_sort: 0, comment_sort: 0, follower_sort: 0, at_sort: 0 };
  for (const [name, id] of readMarks) {
    params[name] = attempt((database) => conversations.get(database, id))?.last_updatetime || 0;
  }
  return params;
}

/** The conversation whose peer this is: nothing when there is none, null while no database is open. */
export async function queryMessage(userId: string): Promise<ConversationRow | undefined | null> {
  const found = attempt((database) =>
    conversations.find(database, 'WHERE id = ? ORDER BY rowid LIMIT 1', [userId]),
  );
  return found ? found[0] : null;
}
