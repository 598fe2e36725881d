import { hostCalls } from '@/core/platform/host';
import type { BridgeOptions, HostCalls, HostMessages } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { setOwnUser } from './ownUser';

/**
 * Calls a method of the host. Answers false, and does nothing else, when the host lacks it. Where the method declares
 * a text, Android refuses anything else: what comes from the service or a link goes through `textOf` first.
 */
export function callHost<Name extends keyof HostCalls>(
  name: Name,
  ...args: Parameters<HostCalls[Name]>
): boolean {
  const host = hostCalls();
  const method = host?.[name] as ((...args: unknown[]) => void) | undefined;
  if (typeof method !== 'function') return false;
  method.apply(host, args);
  return true;
}

export function hostHas(name: keyof HostCalls): boolean {
  return typeof hostCalls()?.[name] === 'function';
}

/** The error of calls that answer through a callback, on a host without the method. */
export function missingMethodError(): Error {
  return new Error(`${isIOS() ? 'iOS' : 'Android'} native method not available`);
}

/** The notice of calls that the user waits for, on a host without the method. */
export function toastMissingMethod(method = ''): void {
  // biome-ignore lint/plugin: only the host's makers see it
  showToast(`error:${isIOS() ? 'iOS' : 'Android'} 未注册该${method}func`);
}

/** No answer is expected. */
export const fireAndForget: BridgeOptions = { needcallback: false, timeout: 0, sync: false };

/** Only a message that takes `NoParams` may leave them out. */
type ParamsField<Params> = { params: Params } | (undefined extends Params ? { params?: undefined } : never);

export type HostMessage<Action extends keyof HostMessages> = {
  action: Action;
  type?: 'RN_Native';
  options?: BridgeOptions | null;
} & ParamsField<HostMessages[Action]>;

/** Sends a message whose parameters the compiler knows. Nothing is added to it. */
export function sendMessage<Action extends keyof HostMessages>(message: HostMessage<Action>): void {
  sendMessageToNative(JSON.stringify(message));
}

/**
 * Hands a `BridgeMessage` to the host as it is. With `cacheSelf` its parameters describe the signed-in
 * user, and chats opened from now on show that name and picture.
 */
export function sendMessageToNative(jsonString: string, cacheSelf = false): void {
  callHost('sendMessageToNative', jsonString);
  if (!cacheSelf) return;
  const { params } = JSON.parse(jsonString);
  if (params) setOwnUser(params);
}

/** Tells the caller whether the host could take the message. */
export function sendMessageToNativeNew(jsonString: string, onSent: () => void, onMissing: () => void): void {
  if (callHost('sendMessageToNative', jsonString)) onSent();
  else onMissing();
}

/** Sends a frame on the host's global push socket. */
export function sendMessageToGlobalSocket(channel: string, frame: string): void {
  callHost('sendMessageToGlobalSocket', channel, frame);
}

/** The message is shown as it stands: callers translate it. */
export function showToast(message: string, time = isIOS() ? 1500 : 1000): void {
  sendMessage({
    action: 'ACTION_SHOW_NATIVE_TOAST',
    type: 'RN_Native',
    options: fireAndForget,
    params: { message, time },
  });
}
