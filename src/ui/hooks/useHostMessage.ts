import { useEffect } from 'react';
import { onAppEvent, onHostEvent } from '@/core/platform/host';
import type { AppEvents, HostEvents, HostPushes } from '@/core/platform/hostTypes';
import { parseJson } from '@/core/utils/parseJson';
import { useEvent } from './useEvent';

/** Hears one message of the host while mounted. Any field of its parameters may be missing. */
export function useHostMessage<Action extends keyof HostPushes>(
  action: Action,
  listener: (params: Partial<HostPushes[Action]>) => void,
): void {
  useHostEvent('ReactNativeBridge', (event) => {
    // Most messages are for others, and some are long.
    if (!String(event?.Data).includes(action)) return;
    const message = parseJson<{ action: string; params: Partial<HostPushes[Action]> }>(event.Data);
    if (message?.action === action) listener(message.params ?? {});
  });
}

export function useHostEvent<Name extends keyof HostEvents>(
  name: Name,
  listener: (payload: HostEvents[Name]) => void,
): void {
  const onEvent = useEvent(listener);
  useEffect(() => onHostEvent(name, onEvent), [name, onEvent]);
}

/** Hears an event that parts of the app send each other. */
export function useAppEvent<Name extends keyof AppEvents>(
  name: Name,
  listener: (payload: AppEvents[Name]) => void,
): void {
  const onEvent = useEvent(listener);
  useEffect(() => onAppEvent(name, onEvent), [name, onEvent]);
}
