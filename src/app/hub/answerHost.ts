import type { HostMessages } from '@/platform/hostTypes';
import { sendMessage } from '@/support/common/rnToNativeUtils';

/** Answers a question of the host, or tells it something in the same form. */
export function answerHost<Action extends keyof HostMessages>(
  action: Action,
  params: HostMessages[Action],
): void {
  sendMessage({ action, params, options: { needcallback: false, sync: true }, type: 'RN_Native' });
}
