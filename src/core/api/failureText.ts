import { NETWORK_FAILURE } from '@/core/platform/http';
import type { ApiFailure } from './apiTypes';

/** Why a request failed, in words for the user; not translated. */
export function failureText(failure: ApiFailure | undefined, otherwise = '请求出错'): string {
  const message = failure?.message;
  return message === NETWORK_FAILURE ? '当前网络不可用，请联网后重试' : message || otherwise;
}
