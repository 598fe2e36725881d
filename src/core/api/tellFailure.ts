import { toast } from '@/core/host/toast';
import type { ApiFailure } from './callApi';
import { failureText } from './failureText';

/** Why a login did not succeed, in words for the user. */
export function tellFailure(failure?: ApiFailure, otherwise = '登录失败，请稍后重试'): void {
  toast(failureText(failure, otherwise));
}
