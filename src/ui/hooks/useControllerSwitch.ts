import { useEffect, useRef } from 'react';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import type { HostMessages } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { useEvent } from './useEvent';

type Switch = HostMessages['ACTION_SWITCH_CONTROLLER'];

const OPEN_DELAY = 300;

/**
 * For a screen that a link lays over a screen of the host: tells the host to switch to the app and back.
 * On Android the link router has sent the opening. The closing goes out once: at unmount, or earlier
 * through the returned function.
 */
export function useControllerSwitch(
  switchController: unknown,
  getSendAction?: () => Switch['sendAction'],
  closesAtUnmount: () => boolean = () => true,
): () => void {
  const isClosed = useRef(false);
  const send = useEvent((params: Switch) => {
    if (switchController !== 'true' || isClosed.current) return;
    isClosed.current = params.operate === 'closeRN';
    sendMessage({ action: 'ACTION_SWITCH_CONTROLLER', params });
  });
  const close = useEvent(() => send({ operate: 'closeRN', sendAction: getSendAction?.() }));
  const onUnmount = useEvent(() => closesAtUnmount() && close());
  useEffect(() => {
    const timer = isIOS() ? setTimeout(() => send({ operate: 'openRN' }), OPEN_DELAY) : undefined;
    return () => {
      clearTimeout(timer);
      onUnmount();
    };
  }, [send, onUnmount]);
  return close;
}
