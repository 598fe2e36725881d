import { useEffect, useRef } from 'react';
import { Constant } from '@/constants/constant';
import { onHostEvent } from '@/core/platform/host';
import { useAppSelector } from '@/core/store/connect';
import { parseJson } from '@/core/utils/parseJson';

const FOREGROUND = 1;

/** Tells a page what it waits for: that the host has shown or shared something, and that the user is back in the app. */
export function usePageEvents(postMessage: (message: object) => void, onShown: () => void): void {
  const latest = useRef({ postMessage, onShown });
  latest.current = { postMessage, onShown };

  useEffect(
    () =>
      onHostEvent('ReactNativeBridge', (event) => {
        const message = parseJson<{ action: string }>(event?.Data);
        const isShown = message?.action === 'SHOW_YOURSELF_DONE';
        if (isShown) latest.current.onShown();
        if (message && (isShown || message.action === Constant.ACTION_SHARE_SUCCESS)) {
          latest.current.postMessage(message);
        }
      }),
    [],
  );

  const appEnterStatus = useAppSelector(({ app }) => app.appEnterStatus);
  const before = useRef(appEnterStatus);
  useEffect(() => {
    if (appEnterStatus === FOREGROUND && before.current !== FOREGROUND) {
      latest.current.postMessage({ action: Constant.ACTION_APP_ENTER_FOREGROUND });
    }
    before.current = appEnterStatus;
  }, [appEnterStatus]);
}
