/** One thing that the app asked of the host. */
export interface LogEntry {
  /** the action of a message, or the name of a call */
  name: string;
  /** the message, or the arguments */
  data: unknown;
}

const MAX_ENTRIES = 200;

/** What the app asked for, oldest first. */
export const log: LogEntry[] = [];

let listener: ((entry: LogEntry) => void) | undefined;

export function record(name: string, data: unknown): void {
  const entry = { name, data };
  log.push(entry);
  if (log.length > MAX_ENTRIES) log.shift();
  listener?.(entry);
}

export function watchLog(onEntry: typeof listener): void {
  listener = onEntry;
}
