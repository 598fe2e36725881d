/** What a host method reports when it fails: a text, or an object with a message. Empty on success. */
export type HostError = string | { message?: string; code?: number | string } | null | undefined;

/** Most results are JSON text, so that both platforms can hand over the same thing. */
export type HostCallback<Result = string> = (error: HostError, result?: Result) => void;

/** A record of the service, handed on whole. */
export type ServerRecord = Record<string, unknown>;

/** A message without parameters. */
export type NoParams = Record<string, never> | null | undefined;

/** How a message is to be delivered. Absent, null and {} all mean that no answer is expected. */
export interface BridgeOptions {
  /** The sender waits for a message with the same action. */
  needcallback?: boolean;
  /** How long the answer may take, in ms; 0 for any time. The app doesn't read it. */
  timeout?: number;
  /** For the host alone; the app never reads it. */
  sync?: boolean;
}

/** One message in either direction; it travels as JSON text. */
export interface BridgeMessage<Params = unknown> {
  /** Its name in one of the two tables of messages. */
  action: string;
  /** A message without it means the same. */
  type?: 'RN_Native';
  /** Whether an answer is expected, and when. */
  options?: BridgeOptions | null;
  /** What that table lists for the action. */
  params?: Params | null;
}
