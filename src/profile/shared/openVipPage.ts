import { sendMessage } from '@/support/common/rnToNativeUtils';
import { simpleApi } from '@/utils/simpleApi';

/** Has the host open the page that sells the VIP membership. */
export function openVipPage(): void {
  const url = `${simpleApi.getHost()}/hl/app/vip?hideBack=true&show_close=1&push=1`;
  sendMessage({
    action: 'ACTION_OPEN_WEBVIEW',
    params: { url, needToken: true, noTitleBar: true },
    type: 'RN_Native',
  });
}
