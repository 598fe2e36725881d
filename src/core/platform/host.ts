import type { ComponentType } from 'react';
import { DeviceEventEmitter, NativeEventEmitter, type NativeModule, NativeModules } from 'react-native';
import type { AppEvents, HostCalls, HostEvents, HostModules, HostViews } from './hostTypes';
import { nativeView } from './nativeView';
import { isIOS } from './system';

/** A module as the host may have it: older hosts lack some methods. */
export type HostModule<Name extends keyof HostModules> = Partial<HostModules[Name]>;

type Modules = { [Name in keyof HostModules]?: HostModule<Name> };
type Views = { [Name in keyof HostViews]?: ComponentType<HostViews[Name]> };

const stoodInModules: Modules = {};
const stoodInViews: Views = {};

/** For what stands in for the host in the browser and in tests; it goes before the device's own. */
export function standInForHost(modules: Modules, views: Views = {}): void {
  Object.assign(stoodInModules, modules);
  Object.assign(stoodInViews, views);
}

/** Looked up at each use, so that the app starts on a host that lacks the module. */
export function hostModule<Name extends keyof HostModules>(name: Name): HostModule<Name> | undefined {
  return stoodInModules[name] ?? NativeModules[name] ?? undefined;
}

/** The module with the named calls of the running platform. */
export function hostCalls(): Partial<HostCalls> | undefined {
  return hostModule(isIOS() ? 'MainViewController' : 'NativeJSModule');
}

const nativeViews = new Map<string, unknown>();

/** A view of the host, or null where the app has to draw something of its own. */
export function hostView<Name extends keyof HostViews>(name: Name): ComponentType<HostViews[Name]> | null {
  const stoodIn = stoodInViews[name] as ComponentType<HostViews[Name]> | undefined;
  if (stoodIn) return stoodIn;
  // A native view can be registered with the framework only once.
  if (!nativeViews.has(name)) nativeViews.set(name, nativeView(name));
  return nativeViews.get(name) as ComponentType<HostViews[Name]> | null;
}

/** Events that have an emitter of their own; the others come through the one of the platform. */
const emitters: { [Name in keyof HostEvents]?: keyof HostModules } = {
  ShiplyDownloadProgress: 'BundleReleases',
  verifyCodeValidateFinish: 'NTESRNRouter',
};

type HostEventNames = readonly (keyof HostEvents)[];

/** What the app needs before it can act on the host's events; the two come in any order. */
export type StartStep = 'sign-in restored' | 'hub open';

interface HeldEvent {
  at: number;
  raise: () => void;
}

/** The events that are kept from all listeners for now, and what they still wait for. */
let hold:
  | { names: HostEventNames; missing: Set<StartStep>; stop: () => HeldEvent[]; release: () => void }
  | undefined;

/** Listens until the returned function is called. */
export function onHostEvent<Name extends keyof HostEvents>(
  name: Name,
  listener: (payload: HostEvents[Name]) => void,
): () => void {
  return subscribe(name, (payload) => {
    if (!hold?.names.includes(name)) listener(payload);
  });
}

/**
 * Keeps these events from all listeners until each of the missing steps has been reported, or the returned function is
 * called. Then they are raised, once and in order; those that are older than `lifetime` ms are dropped. Whoever calls
 * this again takes over what is kept, with its age.
 */
export function holdHostEvents(
  names: HostEventNames,
  missing: Set<StartStep>,
  lifetime = Number.POSITIVE_INFINITY,
): () => void {
  const held: HeldEvent[] = [];
  const dropOld = () => {
    while (held[0] && Date.now() - held[0].at > lifetime) held.shift();
  };
  const subscriptions = names.map((name) =>
    subscribe(name, (payload) => {
      dropOld();
      held.push({ at: Date.now(), raise: () => raiseHostEvent(name, payload) });
    }),
  );
  const stop = () => {
    if (hold?.stop === stop) hold = undefined;
    for (const unsubscribe of subscriptions.splice(0)) unsubscribe();
    dropOld();
    return held.splice(0);
  };
  const release = () => {
    // Each on its own, as from the host: a handler that fails must not cost the later events or the screen.
    for (const { raise } of stop()) Promise.resolve().then(raise);
  };
  // After the subscriptions, so that the host is never told that nobody listens.
  if (hold) held.push(...hold.stop());
  hold = { names, missing, stop, release };
  return release;
}

export function reportStartStep(step: StartStep): void {
  hold?.missing.delete(step);
  if (hold?.missing.size === 0) hold.release();
}

/** Answers how to report a step that takes a while: by its end, another start may wait for one of its own. */
export function beginStartStep(step: StartStep): () => void {
  const own = hold?.missing;
  return () => {
    if (hold?.missing === own) reportStartStep(step);
  };
}

function subscribe<Name extends keyof HostEvents>(
  name: Name,
  listener: (payload: HostEvents[Name]) => void,
): () => void {
  const usesDeviceChannel = name === 'onPlayChange' || !isIOS();
  const emitter = emitters[name] ?? (usesDeviceChannel ? undefined : 'RNMessageSender');
  const source = emitter && (hostModule(emitter) as NativeModule | undefined);
  const events = source ? new NativeEventEmitter(source) : DeviceEventEmitter;
  const subscription = events.addListener(name, listener as (payload: unknown) => void);
  return () => subscription.remove();
}

/** Raises an event as if it came from the host. */
export function raiseHostEvent<Name extends keyof HostEvents>(name: Name, payload: HostEvents[Name]): void {
  DeviceEventEmitter.emit(name, payload);
}

/** Listens to an event that parts of the app send each other. */
export function onAppEvent<Name extends keyof AppEvents>(
  name: Name,
  listener: (payload: AppEvents[Name]) => void,
): () => void {
  const subscription = DeviceEventEmitter.addListener(name, listener as (payload: unknown) => void);
  return () => subscription.remove();
}

export function raiseAppEvent<Name extends keyof AppEvents>(name: Name, payload: AppEvents[Name]): void {
  DeviceEventEmitter.emit(name, payload);
}
