import type { FailureType, SuccessType } from '@/core/store/actions';
import type { CachePolicy } from './cachePolicy';
import type { BodyOf, DataOf, Endpoint, OthersOf, PathOf } from './endpoints';

/** What every endpoint answers with. */
export interface ApiResponse<Data = unknown, Others = unknown> {
  /** 1000 and 1200 mean success, everything else is a refusal */
  code: number;
  message?: string;
  /** the message of endpoints that send no `message` */
  msg?: string;
  data: Data;
  /** details of a refusal */
  payload?: unknown;
  /** the request's own `others`, handed back; missing in stored responses */
  others?: Others;
}

export type ResponseOf<Name extends Endpoint> = ApiResponse<DataOf<Name>, OthersOf<Name>>;

/**
 * What a request fails with: a refusal of the server has them all; time-outs and a missing network have
 * `message` and `name`; an error page that is no JSON arrives as its plain text and has none.
 */
export interface ApiFailure<Data = unknown> {
  code?: number;
  message?: string;
  name?: string;
  data?: Data;
  others?: unknown;
}

/**
 * Is the screen that sent the request still in front? An answer may always update the store, but opens a page, a room,
 * a chat, another app or the recharge panel only then.
 */
export type IsInFront = () => boolean;

/** The description of one request, given to `callApi`: its `api` decides what the rest may be. */
export type CallApiOptions<Name extends Endpoint = Endpoint> = { [Each in Name]: RequestTo<Each> }[Name];

/** The address and body of a request, for a function that adds the rest. */
export type Question<Name extends Endpoint> = {
  [Each in Name]: { api: PathOf<Each>; body: BodyOf<Each> };
}[Name];

type RequestTo<Name extends Endpoint> = {} extends BodyOf<Name> ? Asking<Name> : AskingWithBody<Name>;

interface Asking<Name extends Endpoint> extends RequestOptions {
  api: PathOf<Name>;
  /** POST: sent as JSON; GET: becomes the query. */
  body?: BodyOf<Name>;
  /** An action type, dispatched with the response as `response`; or a function that gets the response. */
  success: SuccessType<Name> | ((response: ResponseOf<Name>, isInFront: IsInFront) => void);
  /** Comes back in the fresh response as `others`. */
  others?: OthersOf<Name>;
}

interface AskingWithBody<Name extends Endpoint> extends Asking<Name> {
  body: BodyOf<Name>;
}

/** A function for the response of whichever endpoint. A method's parameter may be narrower than it says. */
export type OnAnyResponse = { take(response: ApiResponse, isInFront: IsInFront): void }['take'];

/** Likewise: a function for a failure may name the `data` that its endpoint's refusals carry. */
type OnFailure = { take(failure: ApiFailure, isInFront: IsInFront): void }['take'];

/** A request as the code sees it that passes all of them on. */
export interface AnyRequest extends Omit<RequestOptions, 'fail'> {
  /** A text that contains "http" is taken as the full address. */
  api: string;
  body?: object;
  success: string | OnAnyResponse;
  fail?: string | ((failure: ApiFailure, isInFront: IsInFront) => void);
  others?: unknown;
  /** The request as it was written, where functions have been put before its targets: telemetry names those. */
  written?: AnyRequest;
}

/** The options that are the same for every endpoint. */
export interface RequestOptions {
  /** "POST" when left out */
  method?: 'POST' | 'GET';
  /** Replaces the usual headers whole, the access token included. */
  headers?: Readonly<Record<string, string>>;
  /** An action type, dispatched with the failure as `error`; or a function. Left out: its message as a toast. */
  fail?: FailureType | OnFailure;
  /** Gets every answer with a code other than 1000 (1200 too), in place of `fail` and `success`. */
  handleError?: string | ((response: ApiResponse, isInFront: IsInFront) => void);
  /** Called when the request is over or refused as a repeat: has the service answered, be it with a refusal? */
  done?: (isAnswered: boolean) => void;
  /** Called when the request is over, before `done`; not for a refused repeat. */
  finallyCallback?: () => void;
  /** The answer is the same for every user: a sign-out doesn't drop it. */
  forAll?: boolean;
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
  /** When set, the request is not sent while offline: the user reads so and this is called. */
  checkoutNet?: () => void;
  /** Called after the failure toast; only when `fail` is left out. */
  failHandleSecond?: () => void;
  /** Called after a fresh success action was dispatched; only when `success` is an action type. */
  successHandleSecond?: () => void;
  /** Accepted without effect. */
  requestOnlyWhen?: (...args: never[]) => unknown;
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
