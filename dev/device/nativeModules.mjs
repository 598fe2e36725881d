import { anyNative } from './anyNative.mjs';
import { hasModule } from './nativePackages.mjs';

/** The linked modules, and the host's `supplied` ones. `stored` is the key-value store: a map of texts. */
export function nativeModules(platform, stored, timers, supplied) {
  const size = { width: 1080, height: 2340, scale: 3, fontScale: 1 };
  const constants = {
    Dimensions: { windowPhysicalPixels: size, screenPhysicalPixels: size, window: size, screen: size },
    reactNativeVersion: { major: 0, minor: 0, patch: 0 },
    scriptURL: platform === 'ios' ? 'file:///app/main.jsbundle' : 'assets://index.android.bundle',
    settings: {},
    initialAppState: 'active',
  };
  const methods = {
    getConstants: () => constants,
    queueMicrotask,
    requestIdleCallback: timers.requestIdleCallback,
    cancelIdleCallback: timers.cancelIdleCallback,
    multiGet: (keys, answer) =>
      answer(
        null,
        keys.map((key) => [key, stored.get(key) ?? null]),
      ),
    multiSet(entries, answer) {
      for (const [key, text] of entries) stored.set(key, text);
      answer(null);
    },
    multiRemove(keys, answer) {
      for (const key of keys) stored.delete(key);
      answer(null);
    },
    ...nativeAnimations(timers),
    // the network
    getCurrentState: async () => ({ isConnected: true }),
    // pictures
    getSize: async () => ({ width: 600, height: 800 }),
  };
  const silent = () => anyNative(() => () => {}, { ...methods });
  return anyNative((name) => supplied[name] ?? (hasModule(name, platform) ? silent() : null));
}

/** An animation holds a timer while it runs, so that one which is never stopped counts as left behind. */
function nativeAnimations({ setTimeout, clearTimeout }) {
  const running = new Map();
  const end = (id, finished) => {
    const { timer, onEnd } = running.get(id) ?? {};
    running.delete(id);
    clearTimeout(timer);
    onEnd?.({ finished });
  };
  return {
    queueAndExecuteBatchedOperations: undefined,
    startAnimatingNode(id, _node, { iterations, frames }, onEnd) {
      const time = iterations === -1 ? Number.POSITIVE_INFINITY : 16 * (frames?.length ?? 20);
      running.set(id, { timer: setTimeout(() => end(id, true), time), onEnd });
    },
    stopAnimation: (id) => queueMicrotask(() => end(id, false)),
  };
}

/** `working` holds members of modules that do more than answer nothing. */
export function expoGlobal(platform, working) {
  class EventEmitter {
    addListener = () => ({ remove() {} });
  }
  class NativeObject extends EventEmitter {
    constructor(address) {
      super();
      this.uri = address;
    }
  }
  Object.setPrototypeOf(
    EventEmitter.prototype,
    anyNative(() => () => []),
  );
  const member = (name) => {
    if (/^[A-Z]/.test(name)) return class extends NativeObject {};
    if (name === 'addListener') return () => ({ remove() {} });
    if (name.endsWith('PermissionsAsync')) return async () => ({ granted: true, status: 'granted' });
    if (name.startsWith('launch')) return async () => ({ canceled: true });
    if (name === 'readDirectoryAsync') return async () => [];
    if (name.endsWith('Async')) return async () => '';
    return name.endsWith('Directory') ? 'file:///data/' : () => [];
  };
  const modules = anyNative((name) =>
    hasModule(name, platform) ? anyNative(member, working[name]) : undefined,
  );
  const views = { getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }) };
  return {
    modules,
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject: NativeObject,
    SharedRef: NativeObject,
    ...views,
  };
}
