import { BALANCE_TOO_LOW } from '@/constants/resultCodes';
import { openQuickRecharge } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import type { ApiFailure, IsInFront } from './apiTypes';
import { failureText } from './failureText';

/** The `fail` of a request that costs diamonds: offers the recharge where they are lacking, and tells the reason. */
export function failPayment(failure: ApiFailure | undefined, isInFront: IsInFront): void {
  if (failure?.code === BALANCE_TOO_LOW && isInFront()) openQuickRecharge();
  toast(failureText(failure));
}
