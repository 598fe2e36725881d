import { isIOS } from '@/core/platform/system';

/** The parameters of all that a page may ask. Those without a type are checked where they are read. */
export type PageParams = {
  user_id?: string;
  group_id?: string;
  roomId?: string;
  roomType?: string;
  url?: unknown;
  /** The kind of a link, or of a sign-in. */
  type?: string;
  reportKey?: string;
  /** Friends seen in the last `within` hours, with the fields of `objectKey`. */
  within?: unknown;
  objectKey?: string[];
  maxResults?: number;
  /** Of the back button. */
  color?: unknown;
  rightComponents?: unknown;
  /** How a captcha has ended. */
  status?: 'success' | 'close' | 'timeout';
};

/** What a page asks of the app. */
export interface PageRequest {
  action: string;
  params?: PageParams;
}

/** The request in a text that a page has posted; nothing when it is no such message. */
export function readPageRequest(text: string | null | undefined): PageRequest | undefined {
  if (!text) return undefined;
  try {
    // Pages encode twice for iOS only.
    const message = JSON.parse(isIOS() ? decodeURIComponent(decodeURIComponent(text)) : text);
    const request = message?.functionName === 'RN_MESSAGE' ? message.parameter : undefined;
    return typeof request?.action === 'string' && request.action ? request : undefined;
  } catch {
    return undefined;
  }
}
