import { onHostEvent, raiseHostEvent } from '@/platform/host';
import { isIOS } from '@/platform/system';

const ON_BOTH_PLATFORMS = [
  'ReactNativeBridge',
  'EVENT_CHAT',
  'LEAVE_EVENT_CHAT',
  'CONTINUE_LOGIN',
  'EVENT_USER_LEAVE',
  'EVENT_USER_LEAVE_FROM_WEB',
] as const;

export type HubEventName = (typeof ON_BOTH_PLATFORMS)[number] | 'WeChat_Resp';

/** The events of the host that the hub listens to. */
export const hubEventNames = (): readonly HubEventName[] =>
  isIOS() ? ON_BOTH_PLATFORMS : [...ON_BOTH_PLATFORMS, 'WeChat_Resp'];

/** Keeps what the host emits before the hub is open. The returned function ends that and raises it again, in order. */
export function holdHostEvents(): () => void {
  const held: (() => void)[] = [];
  const subscriptions = hubEventNames().map((name) =>
    onHostEvent(name, (payload) => held.push(() => raiseHostEvent(name, payload))),
  );
  return () => {
    for (const unsubscribe of subscriptions.splice(0)) unsubscribe();
    // Each on its own, as from the host: a handler that fails must not cost the later events or the screen.
    for (const raise of held.splice(0)) Promise.resolve().then(raise);
  };
}
