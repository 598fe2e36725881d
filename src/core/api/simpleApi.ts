import { tranlationText } from '@/core/language/tranlation';
import { type HttpAnswer, startRequest } from '@/core/platform/http';
import { apiHosts } from './apiHosts';
import type { ApiResponse } from './apiTypes';
import type { Address, BodyOf, DataOf, EndpointAt } from './endpoints';
import { type QueryParams, requireGetParam } from './queryText';

export { apiHosts };

type Headers = Record<string, unknown>;
type OnAnswer<Data> = (code: number, message?: string, data?: Data) => void;
export type OnResult<Given extends Address> = OnAnswer<DataOf<EndpointAt<Given>>>;
type OnError = (error: unknown) => void;
/** Called once, after the outcome; told whether the service has answered. */
type OnEnd = (isAnswered: boolean) => void;

const TIMEOUT = 30_000;
const TIMEOUT_MESSAGE = '请求超时，请稍后尝试';
/** The code of this client's own time-out; no server sends it. */
const TIMEOUT_CODE = 1101;

let currentHeaders: Headers = {};
let currentHost: string = apiHosts.URL_HOST_ZURI_RAVOZERI_ONLINE;

/**
 * Requests outside the store: plain callbacks, the headers made at start-up. It also knows the API host,
 * from which web pages and share links are built.
 */
export const simpleApi = {
  /** The map is kept, not copied: what is written to it later is sent too. */
  initHeaders(headers: Headers, host?: string): void {
    currentHeaders = headers;
    if (host) currentHost = host;
  },
  initToken(token: string): void {
    currentHeaders['x-access-token'] = token;
  },
  /** Called at start; this client needs no store. */
  initDispath(_dispatch: unknown): void {},
  /** Scheme and host of the API server, without a trailing "/". */
  getHost: (): string => currentHost,
  getHeaders: (): Headers => currentHeaders,

  get,
  post,

  /** A request to any address, without the app's headers. */
  callSimpleApi(
    address: string,
    isGet: boolean,
    params: QueryParams,
    onSuccess: (body: Record<string, unknown>) => void,
    onFailure?: OnError,
    onEnd?: OnEnd,
  ): void {
    const url = address.includes('http') ? address : currentHost + address;
    const exchange = isGet
      ? startRequest({ url: url + requireGetParam(params, url.includes('?') ? '&' : '?'), method: 'GET' })
      : startRequest({
          url,
          method: 'POST',
          headers: { 'Content-Type': 'application/json' },
          body: JSON.stringify(params),
        });
    settleOnce(exchange.answer, {
      onBody: onSuccess,
      onFailure,
      onTimeout: () => onFailure?.(new Error(tranlationText(TIMEOUT_MESSAGE))),
      onEnd,
    });
  },

  /** Has no effect. */
  log(_members: object): void {},
};

function get<Given extends Address>(
  path: Given,
  onResult: OnResult<Given>,
  onError?: OnError,
  onEnd?: OnEnd,
): void;
function get(path: string, onResult: OnAnswer<never>, onError?: OnError, onEnd?: OnEnd): void {
  ask('GET', path, undefined, onResult, onError, onEnd);
}

function post<Given extends Address>(
  path: Given,
  body: BodyOf<EndpointAt<Given>>,
  onResult: OnResult<Given>,
  onError?: OnError,
): void;
function post(path: string, body: unknown, onResult: OnAnswer<never>, onError?: OnError): void {
  ask('POST', path, JSON.stringify(body), onResult, onError);
}

function ask<Data>(
  method: 'GET' | 'POST',
  path: string,
  body: string | undefined,
  onResult: OnAnswer<Data>,
  onError?: OnError,
  onEnd?: OnEnd,
) {
  const exchange = startRequest({ url: currentHost + path, method, headers: currentHeaders, body });
  settleOnce<ApiResponse<Data>>(exchange.answer, {
    onBody: ({ code, message, data }) => onResult(code, message, data),
    onFailure: onError,
    onTimeout: () => onResult(TIMEOUT_CODE, tranlationText(TIMEOUT_MESSAGE)),
    onEnd,
  });
}

interface Outcomes<Body> {
  onBody: (body: Body) => void;
  onFailure?: OnError;
  onTimeout: () => void;
  onEnd?: OnEnd;
}

/** Reports the first of body, failure and time-out; what comes later is ignored. A body counts with any status. */
async function settleOnce<Body>(answer: Promise<HttpAnswer>, outcomes: Outcomes<Body>): Promise<void> {
  let pending = true;
  const settle = (isAnswered: boolean, report: () => void) => {
    if (!pending) return;
    pending = false;
    clearTimeout(timer);
    try {
      report();
    } finally {
      outcomes.onEnd?.(isAnswered);
    }
  };
  const timer = setTimeout(() => settle(false, outcomes.onTimeout), TIMEOUT);
  let body: Body;
  let isDown = false;
  try {
    const { status, text } = await answer;
    isDown = status >= 500;
    body = readBody(text);
  } catch (error) {
    settle(false, () => outcomes.onFailure?.(error));
    return;
  }
  settle(!isDown, () => outcomes.onBody(body));
}

/** Callers read members of the body: anything but an object is as unreadable as no JSON. */
function readBody<Body>(text: string): Body {
  const body: Body = JSON.parse(text);
  if (body === null || typeof body !== 'object') throw new SyntaxError('The answer holds no object');
  return body;
}
