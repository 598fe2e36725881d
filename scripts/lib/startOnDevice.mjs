// Starts a device's bundle without a device, against a small stand-in for the native side of the framework.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import vm from 'node:vm';
import { fail } from './console.mjs';
import { expo } from './expo.mjs';

/** Long enough for the launch picture to give way to the login face. */
const START_MS = 5000;

/** What browsers and Node.js have and the devices' engine lacks. */
const MISSING_IN_ENGINE = `
  for (const name of ['WebAssembly', 'SharedArrayBuffer', 'Atomics', 'Iterator']) delete globalThis[name];
  for (const name of ['DisplayNames', 'ListFormat', 'PluralRules', 'RelativeTimeFormat', 'Segmenter']) delete Intl[name];
  delete Array.fromAsync; delete Object.groupBy; delete Map.groupBy; delete Promise.withResolvers;
  globalThis.HermesInternal = { hasPromise: () => true };
`;

/** Modules of the host, of development builds and of packages that the app does without. */
const MISSING_MODULES =
  /^(NativeJSModule|MainViewController|RNMessageSender|BundleReleases|\w+Kit|\w+LoginManager|NTESRNRouter|CaptchaHelper|NativePerformanceCxx|NativeUnimoduleProxy|PlatformLocalStorage|RNC_AsyncSQLiteDBStorage|EX\w+|Expo(Updates|Go))$/;

/** Ends the command unless the platform's bundle starts and draws texts on its first screens. */
export async function checkStart(platform, settings) {
  const folder = mkdtempSync(join(tmpdir(), 'bundle-'));
  const bundle = join(folder, 'index.js');
  const kind = ['--platform', platform, '--entry-file', 'index.ts', '--dev', 'false'];
  await expo(['export:embed', ...kind, '--bundle-output', bundle], settings);
  const { faults, texts } = await start(readFileSync(bundle, 'utf8'), platform);
  rmSync(folder, { recursive: true });
  if (faults.length > 0) fail(`The ${platform} bundle fails at its start: ${faults[0]}`);
  if (texts.length === 0) fail(`The ${platform} bundle draws nothing at its start.`);
}

async function start(code, platform) {
  const faults = [];
  const report = (error) => faults.push(error?.stack ?? String(error));
  const clock = makeClock();
  const screen = makeScreen();
  const callable = {};
  const context = vm.createContext({
    ...clock.timers,
    TextEncoder,
    nativeFabricUIManager: screen.manager,
    nativeModuleProxy: anyNative((name) => nativeModule(name, platform)),
    expo: expoGlobal(),
    nativeLoggingHook() {},
    __nativeComponentRegistry__hasComponent: () => false,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, make) => Object.assign(callable, { [name]: make }),
    RN$handleException: (error) => report(error) > 0,
  });
  context.global = context;
  process.on('unhandledRejection', report);
  try {
    vm.runInContext(MISSING_IN_ENGINE + code, context);
    // Release builds ignore the errors that nobody catches.
    context.ErrorUtils.setGlobalHandler = () => {};
    const start = { rootTag: 1, fabric: true, initialProps: { host: 'https://service.invalid' } };
    callable.AppRegistry().runApplication('zuri_ravozeri', start);
    await clock.pass(START_MS);
  } catch (error) {
    report(error);
  }
  process.off('unhandledRejection', report);
  return { faults, texts: screen.texts() };
}

/** Timers whose time passes at once. */
function makeClock() {
  let now = 0;
  let lastId = 0;
  let waiting = [];
  const add = (run, delay = 0, every) => {
    lastId += 1;
    waiting.push({ id: lastId, run, at: now + (Number(delay) || 0), every });
    return lastId;
  };
  const remove = (id) => {
    waiting = waiting.filter((timer) => timer.id !== id);
  };
  const timers = {
    setTimeout: (run, delay, ...args) => add(() => run(...args), delay),
    setInterval: (run, delay) => add(run, delay, Math.max(1, delay || 0)),
    requestAnimationFrame: (run) => add(() => run(now), 16),
    clearTimeout: remove,
    clearInterval: remove,
    cancelAnimationFrame: remove,
  };
  async function pass(milliseconds) {
    const end = now + milliseconds;
    for (;;) {
      // Promises settle between two timers.
      await new Promise((resolve) => setImmediate(resolve));
      waiting.sort((a, b) => a.at - b.at || a.id - b.id);
      const [next] = waiting;
      if (!next || next.at > end) return;
      now = next.at;
      if (next.every) next.at += next.every;
      else remove(next.id);
      next.run();
    }
  }
  return { timers, pass };
}

/** Keeps the tree of views that the framework hands over. */
function makeScreen() {
  let shown = [];
  const changed = (old, props, children) => ({ props: { ...old.props, ...props }, children: [...children] });
  const manager = {
    createNode: (_tag, _name, _root, props) => ({ props, children: [] }),
    cloneNode: (old) => changed(old, {}, old.children),
    cloneNodeWithNewChildren: (old) => changed(old, {}, []),
    cloneNodeWithNewProps: (old, props) => changed(old, props, old.children),
    cloneNodeWithNewChildrenAndProps: (old, props) => changed(old, props, []),
    createChildSet: () => [],
    appendChild: (parent, child) => parent.children.push(child),
    appendChildToSet: (set, child) => set.push(child),
    completeRoot(_root, set) {
      shown = set;
    },
    unstable_getCurrentEventPriority: () => 16,
  };
  const textsOf = ({ props, children }) => [props?.text, ...children.flatMap(textsOf)].filter(Boolean);
  return { manager: anyNative((name) => manager[name] ?? (() => {})), texts: () => shown.flatMap(textsOf) };
}

/** An object whose members are made when they are first read. */
function anyNative(make, members = {}) {
  return new Proxy(members, {
    get(_, name) {
      if (!(name in members) && typeof name === 'string' && name !== 'then') members[name] = make(name);
      return members[name];
    },
  });
}

function nativeModule(name, platform) {
  if (name === '__esModule' || MISSING_MODULES.test(name)) return null;
  const size = { width: 1080, height: 2340, scale: 3, fontScale: 1 };
  const sizes = { windowPhysicalPixels: size, screenPhysicalPixels: size, window: size, screen: size };
  const constants = {
    Dimensions: sizes,
    reactNativeVersion: { major: 0, minor: 0, patch: 0 },
    scriptURL: platform === 'ios' ? 'file:///app/main.jsbundle' : 'assets://index.android.bundle',
    settings: {},
  };
  const methods = {
    getConstants: () => constants,
    queueMicrotask,
    // the key-value store, empty
    multiGet: (keys, answer) =>
      answer(
        null,
        keys.map((key) => [key, null]),
      ),
    // the network
    getCurrentState: async () => ({ isConnected: true }),
  };
  return anyNative(() => () => {}, methods);
}

function expoGlobal() {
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
    return name.endsWith('Directory') ? 'file:///data/' : () => [];
  };
  const modules = anyNative((name) => (MISSING_MODULES.test(name) ? undefined : anyNative(member)));
  const views = { getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }) };
  return { modules, EventEmitter, SharedObject: NativeObject, SharedRef: NativeObject, ...views };
}
