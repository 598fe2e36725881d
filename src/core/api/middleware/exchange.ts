import type { ApiResponse } from '@/core/api/callApi';
import { startRequest } from '@/core/platform/http';
import { withTimeout } from '@/core/utils/withTimeout';
import type { ApiRequest } from './request';

export const TIMEOUT_MESSAGE = '网络请求超时';

/**
 * Sends the request. Fails with an error, or with the text of an answer outside 200 to 299. The end of `timeout`
 * does not cancel the request, since the server may be acting on it; its answer is ignored.
 */
export async function exchange({ url, options, headers, body }: ApiRequest): Promise<ApiResponse> {
  const { method, timeout } = options;
  const { answer } = startRequest({ url, method, headers, body });
  const { status, text } = await withTimeout(answer, timeout, TIMEOUT_MESSAGE);
  if (status < 200 || status > 299) throw text;
  return JSON.parse(text);
}
