import type { ApiResponse } from '@/actions/callApi';
import { startRequest } from '@/platform/http';
import type { ApiRequest } from './request';

export const TIMEOUT_MESSAGE = '网络请求超时';

/**
 * Sends the request. Fails with an error, or with the text of an answer outside 200 to 299. A request that
 * takes too long is not cancelled, since the server may be acting on it; its answer is ignored.
 */
export async function exchange({ url, options, headers, body }: ApiRequest): Promise<ApiResponse> {
  const { method, timeout } = options;
  const { status, text } = await inTime(startRequest({ url, method, headers, body }).answer, timeout);
  if (status < 200 || status > 299) throw text;
  return JSON.parse(text);
}

function inTime<Result>(work: Promise<Result>, timeout: number): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(TIMEOUT_MESSAGE)), timeout);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
