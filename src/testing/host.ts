import { raiseHostEvent, standInForHost } from '@/core/platform/host';
import type { BridgeMessage, HostCalls, HostEvents, HostPushes } from '@/core/platform/hostTypes';

/** How single calls behave: null for a method that the host lacks. */
type Overrides = { [Name in keyof HostCalls]?: HostCalls[Name] | null };

interface RecordedCall {
  name: keyof HostCalls;
  args: any[];
}

export interface RecordingHost {
  /** Every message that the app sent, in order. */
  readonly messages: BridgeMessage<any>[];
  /** Every other call, in order. */
  readonly calls: RecordedCall[];
  /** The parameters of all messages with this action. */
  sent(action: string): any[];
  /** The texts of all toasts. */
  toasts(): string[];
  /** Raises an event of the host. */
  emit<Name extends keyof HostEvents>(name: Name, payload: HostEvents[Name]): void;
  /** Sends the app a message of the host. */
  push<Action extends keyof HostPushes>(action: Action, params?: HostPushes[Action], options?: object): void;
}

/**
 * Puts a host in place that writes down what it is asked, on both platforms. It answers nothing by itself;
 * an override calls back as it likes, and the answer arrives in a later tick, as from a real host.
 */
export function installHost(overrides: Overrides = {}): RecordingHost {
  const messages: BridgeMessage<any>[] = [];
  const calls: RecordedCall[] = [];

  const method = (name: keyof HostCalls) => {
    const override = overrides[name] as ((...args: any[]) => void) | null | undefined;
    if (override === null) return undefined;
    return (...args: any[]) => {
      if (name === 'sendMessageToNative') messages.push(JSON.parse(args[0]));
      else calls.push({ name, args });
      override?.(...args.map(answerLater));
    };
  };
  const host = new Proxy({} as HostCalls, {
    get: (_host, name) => (typeof name === 'string' ? method(name as keyof HostCalls) : undefined),
  });
  standInForHost({ NativeJSModule: host, MainViewController: host });

  const emit: RecordingHost['emit'] = raiseHostEvent;
  const sent: RecordingHost['sent'] = (action) =>
    messages.filter((message) => message.action === action).map(({ params }) => params);
  return {
    messages,
    calls,
    sent,
    toasts: () => sent('ACTION_SHOW_NATIVE_TOAST').map(({ message }) => message),
    emit,
    push: (action, params, options) =>
      emit('ReactNativeBridge', { Data: JSON.stringify({ action, params, options }) }),
  };
}

function answerLater(argument: unknown): unknown {
  if (typeof argument !== 'function') return argument;
  return (...answer: unknown[]) => void Promise.resolve().then(() => argument(...answer));
}
