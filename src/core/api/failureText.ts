import type { ApiFailure } from './apiTypes';

/** Why a request failed, in words for the user; not translated. */
export function failureText(failure: ApiFailure | undefined, otherwise = '请求出错'): string {
  return failure?.message || otherwise;
}
