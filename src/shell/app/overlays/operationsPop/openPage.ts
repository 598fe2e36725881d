import { mayGetToken } from '@/core/api/ownHost';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { isIOS } from '@/core/platform/system';
import { changeRNViewAppearStatus } from '@/core/store/state/appActions';
import type { AppThunk } from '@/core/store/types';
import { parseQueryString } from '@/core/utils/commonUtils';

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
