import { sendMessage } from '@/core/host/rnToNativeUtils';
import type { HostMessages } from '@/core/platform/hostTypes';

/** Answers a question of the host, or tells it something in the same form. */
export function answerHost<Action extends keyof HostMessages>(
  action: Action,
  params: HostMessages[Action],
): void {
  sendMessage({ action, params, options: { needcallback: false, sync: true }, type: 'RN_Native' });
}
