import type { ApiFailure } from '@/actions/callApi';
import { failureText } from '@/actions/failureText';
import { toast } from '@/support/common/toast';

/** Why a login did not succeed, in words for the user. */
export function tellFailure(failure?: ApiFailure, otherwise = '登录失败，请稍后重试'): void {
  toast(failureText(failure, otherwise));
}
