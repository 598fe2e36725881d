import { accounts } from '../service/data/accounts.mjs';
import { startService } from '../service/server.mjs';
import { hostParts } from './hostParts.mjs';
import { paddingFaults } from './paddingFaults.mjs';
import { reachFaults } from './reachFaults.mjs';
import { compile, startBundle } from './runtime.mjs';
import { sqliteModule } from './sqlite.mjs';
import { tapThrough, topDialog } from './tapThrough.mjs';
import { routeNames, tourStops } from './tourStops.mjs';
import { fontFaults, styleFaults } from './viewFaults.mjs';

/** Long enough for the launch picture to give way. */
export const START_MS = 5000;
/** Longer than the guards against a second tap. */
const STEP_MS = 1100;
const CLOSE_MS = 600;

export const homes = {
  appStyleV1: ['Home'],
  appStyleV2: ['Home', 'HomeGame'],
  appStyleV3: ['Home', 'Square', 'VoiceRoomManager', 'MainMessage', 'Me'],
};
const tabs = Object.entries(homes).flatMap(([style, names]) =>
  names.map((tab) => ({ style, name: `${style} ${tab}`, open: (app) => app.tab(tab) })),
);
const routeWith = (route, params) => ({
  style: 'appStyleV3',
  name: params ? `${route} ${JSON.stringify(params)}` : route,
  open: (app) => app.open(route, params),
});
const routes = routeNames.filter((route) => route !== 'Splash');
const stops = tourStops.filter(({ route, params }) => routes.includes(route) && params);
/** Each route bare, as a link may open it, and with all parameters that the tour gives it. */
const openings = [
  ...routes.map((route) => routeWith(route)),
  ...stops.map(({ route, params }) => routeWith(route, params)),
];
const usualOpenings = routes.map((route) =>
  routeWith(route, stops.find((stop) => stop.route === route)?.params),
);

/** A device on which the guides of a first start have been seen. */
const usedDevice = {
  LAUNCHER_CONFIG: { show_at: 1 },
  ON_FINISH_GUIDE_STYLE: { finished: true },
  NOT_FIRST_TIME_INSTALLATION: { isFirst: false },
};

/** Each round starts signed out, and then opens every tab of each home style and every route. */
export const rounds = {
  /** A first start, on a host that registers nothing. */
  fresh: { screens: [...tabs, ...openings] },
  /** No request is answered. */
  offline: { screens: [...tabs, ...usualOpenings], isOffline: true },
  /** With the host's calls and views, through tabs and dialogs. */
  tapped: { screens: [...tabs, ...usualOpenings], stored: usedDevice, hasHost: true, taps: true },
};

/** Answers how many screens were drawn and how many taps made, and what went wrong where. */
export async function drawEveryScreen(code, platform, chosen = Object.values(rounds)) {
  const script = compile(code);
  const service = await startService({ port: 0, quiet: true });
  const host = `http://127.0.0.1:${service.port}`;
  const faults = new Map();
  let place = '';
  let device;
  function onFault(error) {
    const text = String(error?.stack ?? error).slice(0, 700);
    if (!faults.has(text)) faults.set(text, `${place}: ${text}`);
  }

  const checked = new WeakSet();
  function checkStyles(nodes) {
    for (const node of nodes.filter((node) => !checked.has(node))) {
      checked.add(node);
      [...styleFaults(node), ...fontFaults(node), ...paddingFaults(node)].forEach(onFault);
      if (platform === 'ios') reachFaults(node).forEach(onFault);
      checkStyles(node.children);
    }
  }
  async function step(name, act, milliseconds = STEP_MS) {
    place = name;
    try {
      act();
      await device.pass(milliseconds);
    } catch (error) {
      onFault(error);
    }
    if (!device?.texts().length) onFault(`nothing is drawn at ${name}`);
    checkStyles(device?.views() ?? []);
  }
  const isSignedIn = () => device.app.routes()[0]?.name === 'BottomTabScreen';
  async function start(style, { stored, isOffline, hasHost }) {
    const user = style && { userInfo: await signIn(host), APP_UI_STYLE: { style } };
    const setup = { platform, host: isOffline ? 'none:' : host, stored: { ...stored, ...user }, onFault };
    const extras = {
      hostParts: hasHost ? hostParts(platform, onFault) : undefined,
      sqlite: sqliteModule(),
      checksWorklets: true,
    };
    const launch = () => {
      device = startBundle(script, setup, extras);
    };
    await step(style ?? 'login', launch, START_MS);
    if (style && !isSignedIn()) onFault('the start does not lead to the home');
  }

  /** A tap may have left a dialog open, or signed out: if the back key doesn't mend that, the app starts anew. */
  async function goHome() {
    await step(`leaving ${place}`, device.app.closeAll, CLOSE_MS);
    const dialog = topDialog(device);
    if (dialog) await step(place, () => device.send(dialog, 'topRequestClose'), CLOSE_MS);
    return isSignedIn();
  }
  let startedIn;
  async function arrive({ style, name, open }, round) {
    const isAtHome = startedIn === style && (await goHome());
    if (startedIn !== style || (round.taps && (!isAtHome || topDialog(device)))) await start(style, round);
    startedIn = style;
    await step(name, () => open(device.app));
    return device;
  }

  const counts = { drawn: 0, taps: 0 };
  const met = new Set();
  process.on('unhandledRejection', onFault);
  process.on('uncaughtException', onFault);
  for (const round of chosen) {
    await start(undefined, round);
    if (!device?.app) break;
    startedIn = undefined;
    for (const screen of round.screens) {
      counts.drawn += 1;
      const open = () => arrive(screen, round);
      if (round.taps) counts.taps += await tapThrough(screen.name, { arrive: open, step, met });
      else await open();
    }
  }
  process.off('unhandledRejection', onFault);
  process.off('uncaughtException', onFault);
  await service.close();
  return { ...counts, faults: [...faults.values()] };
}

/** An account's record, as a login leaves it on the device. */
export async function signIn(host, { phone, password } = accounts.ordinary) {
  const headers = { 'Content-Type': 'application/json' };
  const body = JSON.stringify({ phone, password });
  return (await (await fetch(`${host}/account/login_v2`, { method: 'POST', headers, body })).json()).data;
}
