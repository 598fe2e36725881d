// Runs a device's bundle without a device, against a small stand-in for the native side of the framework.
import vm from 'node:vm';
import { anyNative } from './anyNative.mjs';
import { makeClock } from './clock.mjs';
import { makeIosWindows } from './iosWindows.mjs';
import { expoGlobal, nativeModules } from './nativeModules.mjs';
import { hasView } from './nativePackages.mjs';
import { makeNetwork } from './network.mjs';
import { makeScreen } from './screen.mjs';
import { watchWorklets } from './worklets.mjs';

/** What browsers and Node.js have and the devices' engine lacks. */
const MISSING_IN_ENGINE = `
  for (const name of ['WebAssembly', 'SharedArrayBuffer', 'Atomics', 'Iterator', 'FinalizationRegistry']) delete globalThis[name];
  for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter']) delete Intl[name];
  delete Array.fromAsync; delete Object.groupBy; delete Map.groupBy;
  delete Array.prototype.toSorted;
  globalThis.HermesInternal = { hasPromise: () => true };
`;

const isElement = (value) => value.constructor?.name === 'ReactNativeElement';

export const compile = (code) => new vm.Script(code, { filename: 'bundle.js' });

/**
 * Runs a compiled bundle and starts its root.
 * @param {{platform: string, host: string, stored?: object, onFault: (error: unknown) => void}} device
 * @param extras `hostParts` is what the host registers, `sqlite` a working database; by default there is neither.
 *   `onDrawn` hears each time that the app hands over new views.
 */
export function startBundle(script, { platform, host, stored = {}, onFault }, extras = {}) {
  const { hostParts = { modules: {}, views: [] }, sqlite, checksWorklets } = extras;
  const isHostView = (name) => hostParts.views.includes(name);
  const clock = makeClock();
  const screen = makeScreen(clock.timers, {
    hasView: (name) => hasView(name, platform) || isHostView(name),
    onFault,
    onDrawn() {
      windows?.follow(screen.views());
      extras.onDrawn?.();
    },
  });
  const windows =
    platform === 'ios' ? makeIosWindows(clock.timers, { send: screen.send, onFault }) : undefined;
  const picker = windows && {
    launchCameraAsync: windows.launchPicker,
    launchImageLibraryAsync: windows.launchPicker,
  };
  const network = makeNetwork(host);
  const callable = {};
  const texts = new Map(Object.entries(stored).map(([key, value]) => [key, JSON.stringify(value)]));
  // A plain global object, where Node.js has it, is many times faster.
  const context = Object.assign(vm.createContext(vm.constants?.DONT_CONTEXTIFY), {
    ...clock.timers,
    TextEncoder,
    nativeFabricUIManager: screen.manager,
    nativeModuleProxy: nativeModules(platform, texts, clock.timers, hostParts.modules),
    expo: expoGlobal(platform, { ExpoSQLite: sqlite, ExponentImagePicker: picker }),
    // There is no second thread: with this mark animated values stay in script, and worklets are not run.
    jest: {},
    // Animated values then hold elements where a device has numbers. Whatever else its UI thread can't take is refused.
    __customSerializationRegistry: [{ determine: isElement, pack: () => null }],
    _WORKLET: false,
    __workletsModuleProxy: anyNative(() => () => ({})),
    _getAnimationTimestamp: clock.now,
    nativeLoggingHook() {},
    __nativeComponentRegistry__hasComponent: isHostView,
    RN$LegacyInterop_UIManager_getConstants: () =>
      Object.fromEntries(hostParts.views.map((name) => [name, { NativeProps: {} }])),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, make) => Object.assign(callable, { [name]: make }),
    RN$handleException(error) {
      onFault(error);
      return true;
    },
  });
  context.global = context;
  const begun = Date.now();
  vm.runInContext(`${MISSING_IN_ENGINE}; Date`, context).now = () => begun + clock.now();
  if (checksWorklets) watchWorklets(context, onFault);
  script.runInContext(context);
  context.XMLHttpRequest = network.XMLHttpRequest;
  // Release builds ignore the errors that nobody catches.
  context.ErrorUtils.setGlobalHandler = () => {};
  callable
    .AppRegistry()
    .runApplication('zuri_ravozeri', { rootTag: 1, fabric: true, initialProps: { host } });
  return {
    app: context.standInApp,
    texts: screen.texts,
    store: () => screen.rootProperty('store'),
    /** The key-value store. */
    stored: texts,
    session: context.session,
    countViews: screen.countViews,
    views: screen.views,
    send: screen.send,
    /** What waits or listens now. */
    activity: () => ({ timers: clock.waiting(), listeners: context.countListeners() }),
    /** The service answers at once, unless `answers` is false. */
    pass: (milliseconds, { answers = true } = {}) =>
      clock.pass(milliseconds, answers ? network.settled : () => {}),
  };
}
