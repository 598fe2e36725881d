import { isIOS } from '@/core/platform/system';

/** What a page asks of the app. */
export interface PageRequest<Params = any> {
  action: string;
  params?: Params;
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
