import { isIOS } from '@/core/platform/system';

const ON_BOTH_PLATFORMS = [
  'ReactNativeBridge',
  'EVENT_CHAT',
  'LEAVE_EVENT_CHAT',
  'CONTINUE_LOGIN',
  'EVENT_USER_LEAVE',
  'EVENT_USER_LEAVE_FROM_WEB',
] as const;

export type HubEventName = (typeof ON_BOTH_PLATFORMS)[number] | 'WeChat_Resp';

/** The events of the host that the hub listens to. The root holds them while the app starts. */
export const hubEventNames = (): readonly HubEventName[] =>
  isIOS() ? ON_BOTH_PLATFORMS : [...ON_BOTH_PLATFORMS, 'WeChat_Resp'];
