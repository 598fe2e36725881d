import { changeRNViewAppearStatus } from '@/actions/appState';
import { isIOS } from '@/platform/system';
import type { AppThunk } from '@/store/types';
import { sendMessage } from '@/support/common/rnToNativeUtils';
import { parseQueryString } from '@/utils/commonUtils';
import { mayGetToken } from '@/utils/ownHost';

/** Lets the service know that a pop-up led to the page. */
export function appendPushParam(address: string): string {
  if (address.includes('push=1')) return address;
  return `${address}${address.includes('?') ? '&' : '?'}push=1`;
}

/** Opens the web page of a pop-up in the host, which hides the pop-up meanwhile. */
export function openPage(address: string): AppThunk {
  return (dispatch) => {
    const { noTitleBar, hideBack } = parseQueryString(address);
    const url = appendPushParam(address);
    if (isIOS()) dispatch(changeRNViewAppearStatus(false));
    sendMessage({
      action: 'ACTION_OPEN_WEBVIEW',
      params: {
        url,
        needToken: mayGetToken(url),
        noTitleBar: noTitleBar === 'true',
        hideBack: hideBack === 'true',
      },
      type: 'RN_Native',
    });
  };
}
