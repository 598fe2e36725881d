import { anyNative } from './anyNative.mjs';

/** Modules of the host, of development builds and of packages that the app does without. */
const MISSING_MODULES =
  /^(NativeJSModule|MainViewController|RNMessageSender|BundleReleases|\w+Kit|\w+LoginManager|NTESRNRouter|CaptchaHelper|NativePerformanceCxx|NativeUnimoduleProxy|PlatformLocalStorage|RNC_AsyncSQLiteDBStorage|EX\w+|Expo(Updates|Go))$/;

/** The framework's modules. `stored` is the key-value store: a map of texts. */
export function nativeModules(platform, stored, timers) {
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
  return anyNative((name) =>
    name === '__esModule' || MISSING_MODULES.test(name) ? null : anyNative(() => () => {}, { ...methods }),
  );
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

export function expoGlobal() {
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
    if (name.endsWith('Async')) return async () => '';
    return name.endsWith('Directory') ? 'file:///data/' : () => [];
  };
  const modules = anyNative((name) => (MISSING_MODULES.test(name) ? undefined : anyNative(member)));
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
