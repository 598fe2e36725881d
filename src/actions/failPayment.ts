import { BALANCE_TOO_LOW } from '@/constants/resultCodes';
import { openQuickRecharge, showToast } from '@/support/common/rnToNativeUtils';
import { tranlationText } from '@/utils/tranlation';
import type { ApiFailure } from './apiTypes';
import { failureText } from './failureText';

/** The `fail` of a request that costs diamonds: offers the recharge where they are lacking, and tells the reason. */
export function failPayment(failure: ApiFailure | undefined): void {
  if (failure?.code === BALANCE_TOO_LOW) openQuickRecharge();
  showToast(tranlationText(failureText(failure)));
}
