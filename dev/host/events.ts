import { raiseHostEvent } from '@/core/platform/host';
import type { BridgeOptions, HostEvents, HostPushes } from '@/core/platform/hostTypes';

/** A host never answers within the call that asks. */
export function later(action: () => void, time = 0): void {
  setTimeout(action, time);
}

export function emit<Name extends keyof HostEvents>(name: Name, payload: HostEvents[Name]): void {
  later(() => raiseHostEvent(name, payload));
}

export const push: <Action extends keyof HostPushes>(
  action: Action,
  params?: HostPushes[Action],
  options?: BridgeOptions,
) => void = pushAny;

/** `push` under an action that the app has chosen. */
export function pushAny(action: string, params?: unknown, options?: BridgeOptions): void {
  emit('ReactNativeBridge', { Data: JSON.stringify({ action, params, options, type: 'RN_Native' }) });
}
