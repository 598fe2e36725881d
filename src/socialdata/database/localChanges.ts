/** One set for each download that runs now. */
const listeners = new Set<Set<string>>();

/** A message, the user or the host changed this conversation on the device. */
export function noteChange(conversationId: string): void {
  for (const ids of listeners) ids.add(conversationId);
}

/** Gathers the conversations that change from now on, until `stop`. */
export function gatherChanges(): { ids: ReadonlySet<string>; stop: () => void } {
  const ids = new Set<string>();
  listeners.add(ids);
  return { ids, stop: () => listeners.delete(ids) };
}
