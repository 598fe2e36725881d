import { Constant } from '@/constants/constant';
import * as bridge from '@/support/common/rnToNativeUtils';

/** A command to the host that wants no answer. */
export function sendMessageToNative(params: object, action: string): void {
  bridge.sendMessageToNative(
    JSON.stringify({
      action,
      params,
      options: { needcallback: false, sync: true },
      type: Constant.RN_NATIVE,
    }),
  );
}
