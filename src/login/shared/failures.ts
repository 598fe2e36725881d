import type { ApiFailure } from '@/actions/callApi';
import { NETWORK_FAILURE } from '@/platform/http';
import { showToast } from '@/support/common/rnToNativeUtils';
import { tranlationText } from '@/utils/tranlation';

/** Why a login did not succeed, in words for the user. */
export function tellFailure(failure?: ApiFailure, otherwise = '登录失败，请稍后重试'): void {
  const message = failure?.message;
  const text = message === NETWORK_FAILURE ? '当前网络不可用，请联网后重试' : message;
  showToast(tranlationText(text || otherwise));
}
