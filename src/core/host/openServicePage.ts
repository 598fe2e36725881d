import { simpleApi } from '@/core/api/simpleApi';
import type { HostMessages } from '@/core/platform/hostTypes';
import { sendMessage } from './rnToNativeUtils';

/** A web page of the service in the host's web view: with the user's token and without a title bar, unless told otherwise. */
export function openServicePage(
  path: string,
  options: Omit<HostMessages['ACTION_OPEN_WEBVIEW'], 'url'> = {},
): void {
  sendMessage({
    action: 'ACTION_OPEN_WEBVIEW',
    params: { url: simpleApi.getHost() + path, needToken: true, noTitleBar: true, ...options },
    type: 'RN_Native',
  });
}
