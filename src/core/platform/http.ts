import { Platform } from 'react-native';

export interface HttpRequest {
  url: string;
  method: 'GET' | 'POST';
  /** A missing value is sent as an empty text. */
  headers?: Readonly<Record<string, unknown>>;
  body?: string;
  /** Sends no cookies: for receivers that must not know the user. */
  anonymous?: boolean;
}

export interface HttpAnswer {
  status: number;
  text: string;
}

export interface HttpExchange {
  /** Any status counts as an answer; everything else fails with the message "Network request failed". */
  answer: Promise<HttpAnswer>;
  cancel(): void;
}

export const NETWORK_FAILURE = 'Network request failed';

/**
 * In ms, longer than any caller waits. Their own limits are timers, which rest on Android while a page of the host
 * covers the app, and whoever asks again for the same waits for a request that hangs.
 */
const LONGEST = 60_000;

/** False where the platform has no request client, as in tests that install none. */
export const canRequest = (): boolean => typeof XMLHttpRequest === 'function';

/**
 * One request. It goes by `XMLHttpRequest`, since Expo's `fetch` for Android refuses header values that
 * aren't plain ASCII, and distribution channels and device names are often Chinese.
 */
export function startRequest({ url, method, headers = {}, body, anonymous }: HttpRequest): HttpExchange {
  let cancel = () => {};
  const answer = new Promise<HttpAnswer>((resolve, reject) => {
    const fail = () => reject(new TypeError(NETWORK_FAILURE));
    try {
      const request = new XMLHttpRequest();
      cancel = () => {
        fail();
        request.abort();
      };
      request.onload = () => resolve({ status: request.status, text: request.responseText });
      request.onerror = fail;
      request.onabort = fail;
      request.ontimeout = fail;
      request.open(method, url, true);
      request.timeout = LONGEST;
      if (anonymous) request.withCredentials = false;
      for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, headerText(value));
      request.send(body);
    } catch {
      fail();
    }
  });
  return { answer, cancel: () => cancel() };
}

/**
 * Browsers take only characters of one byte in a header. Given the bytes of the UTF-8 text, they send the
 * same as a phone does. Nobody takes a line break.
 */
function headerText(value: unknown): string {
  const text = String(value ?? '').replace(/[\r\n\0]+/g, ' ');
  const isPlain = /^[ -~]*$/.test(text);
  return !isPlain && Platform.OS === 'web' ? utf8Bytes(text) : text;
}

function utf8Bytes(text: string): string {
  return encodeURIComponent(text).replace(/%(..)/g, (_, hex) =>
    String.fromCharCode(Number.parseInt(hex, 16)),
  );
}
