import { Constant } from '@/constants/constant';
import * as bridge from '@/core/host/rnToNativeUtils';

/** A link's command to the host, which wants no answer. Unchecked, since a link may name any. */
export function sendLinkCommand(params: object, action: string): void {
  bridge.sendMessageToNative(
    JSON.stringify({
      action,
      params,
      options: { needcallback: false, sync: true },
      type: Constant.RN_NATIVE,
    }),
  );
}
