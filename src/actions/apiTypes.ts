import type { CachePolicy } from '@/cache';

/** What every endpoint answers with. */
export interface ApiResponse<Data = any> {
  /** 1000 and 1200 mean success, everything else is a refusal */
  code: number;
  message?: string;
  /** the message of endpoints that send no `message` */
  msg?: string;
  data: Data;
  /** details of a refusal */
  payload?: any;
  /** the request's own `others`, handed back; missing in stored responses */
  others?: any;
}

/**
 * What a request fails with: a refusal of the server has them all; time-outs and a missing network have
 * `message` and `name`; an error page that is no JSON arrives as its plain text and has none.
 */
export interface ApiFailure {
  code?: number;
  message?: string;
  name?: string;
  data?: any;
  others?: any;
}

/** The description of one request, given to `callApi`. */
export interface CallApiOptions<Data = any> {
  /** Endpoint path, such as "/user/info"; a text that contains "http" is taken as the full address. */
  api: string;
  /** POST: sent as JSON; GET: becomes the query. */
  body?: object;
  /** "POST" when left out */
  method?: 'POST' | 'GET';
  /** Replaces the usual headers whole, the access token included. */
  headers?: Readonly<Record<string, string>>;
  /** An action type, dispatched with the response as `response`; or a function that gets the response. */
  success: string | ((response: ApiResponse<Data>) => void);
  /** An action type, dispatched with the failure as `error`; or a function. Left out: its message as a toast. */
  fail?: string | ((failure: ApiFailure) => void);
  /** Gets every answer with a code other than 1000 (1200 too), in place of `fail` and `success`. */
  handleError?: string | ((response: ApiResponse) => void);
  /** Called when the request is over, whatever its outcome, and when it was refused as a repeat. */
  done?: () => void;
  /** Called when the request is over, before `done`; not for a refused repeat. */
  finallyCallback?: () => void;
  /** Show the global loading indicator meanwhile. */
  loading?: boolean;
  /** "NO_CACHE" when left out */
  cache?: CachePolicy;
  /** in ms, 45,000 when left out */
  timeout?: number;
  /** Refuse the request when the one before it was the same and began less than `noRepeatTime` ago. */
  noRepeat?: boolean;
  /** in ms, 1,000 when left out */
  noRepeatTime?: number;
  /** Comes back in the fresh response as `others`. */
  others?: any;
  /** When set, the request is not sent while offline: the user reads so and this is called. */
  checkoutNet?: () => void;
  /** Called after the failure toast; only when `fail` is left out. */
  failHandleSecond?: () => void;
  /** Called after a fresh success action was dispatched; only when `success` is an action type. */
  successHandleSecond?: () => void;
  /** Accepted without effect. */
  requestOnlyWhen?: (...args: any[]) => unknown;
  /** Accepted without effect. */
  needLogin?: boolean;

  /** Names for telemetry. */
  perfName?: string;
  perfScene?: string;
  perfCategory?: string;
  /** An open telemetry trace that the request continues; otherwise `callApi` begins one. */
  perfTraceId?: string;
  perfCallSite?: string;
  perfSampled?: boolean;
  perfSampleValue?: number;
  perfConfigGeneration?: number;
}
