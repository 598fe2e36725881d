import type { ConversationRow } from '../types';

export type ConversationField = keyof ConversationRow;

/** By conversation id: the fields that were written, or that the row was deleted. */
export type LocalChanges = Map<string, readonly ConversationField[] | 'deleted'>;

/** One for each download that runs now. */
const listeners = new Set<LocalChanges>();

/** A message, the user or the host wrote these fields of a conversation on the device. */
export function noteChange(conversationId: string, fields: readonly ConversationField[]): void {
  for (const changes of listeners) {
    const before = changes.get(conversationId);
    changes.set(conversationId, Array.isArray(before) ? [...new Set([...before, ...fields])] : fields);
  }
}

export function noteDeletion(conversationId: string): void {
  for (const changes of listeners) changes.set(conversationId, 'deleted');
}

/** Gathers what changes from now on, until `stop`. */
export function gatherChanges(): { gathered: LocalChanges; stop: () => void } {
  const gathered: LocalChanges = new Map();
  listeners.add(gathered);
  return { gathered, stop: () => listeners.delete(gathered) };
}
