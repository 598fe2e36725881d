import { sendMessage } from '@/core/host/rnToNativeUtils';

type Command = 'ACTION_SWITCH_APP_ICON' | 'UPLOAD_USER_LOGS' | 'OPEN_REPAIR_TOOL' | 'CLEAR_USER_CACHES';

/** What the host does at once, without parameters and without an answer. */
export function sendCommand(action: Command): void {
  sendMessage({ action, params: {}, type: 'RN_Native', options: { needcallback: false, sync: true } });
}
