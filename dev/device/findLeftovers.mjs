import { accounts } from '../service/data/accounts.mjs';
import { startService } from '../service/server.mjs';
import { homes, START_MS, signIn } from './drawEveryScreen.mjs';
import { compile, startBundle } from './runtime.mjs';
import { routeNames, tourStops } from './tourStops.mjs';

const STYLE = 'appStyleV3';
const SCREEN_MS = 1100;

/**
 * Left on purpose: who signed in last, what waits for that user's return, entries that are kept by user, a question asked
 * once on a device.
 */
const REMEMBERED =
  /login\.signedId|SIGNED_ON_DEVICE_ID|historicalSearchNumbers|HISTORICAL_SEARCH_NUMBERS|historyHashtags|REQUEST_FRIEND_SERVER_DATA|USED_AVATAR_3D|PROMPT_USER_BIND_EMAIL/i;

/** When something happened says nothing about who was there. */
const TIMES = /\b\d{10}(\d{3})?\b|\d{4}-\d\d-\d\dT[\d:.]+Z/g;

/**
 * Two users, each on a new device, visit every tab and route and sign out. Whatever the two devices then hold
 * differently is a user's own. Answers where that is, and where an access token is left.
 */
export async function findLeftovers(code, platform) {
  const script = compile(code);
  // What the service answers changes with the time: both users must meet the same.
  const startClock = stopClock();
  const first = await visitAndLeave(script, platform, accounts.ordinary);
  const second = await visitAndLeave(script, platform, accounts.single);
  startClock();
  return [...new Set([...first.keys(), ...second.keys()])].filter(
    (place) =>
      first.get(place)?.includes(accounts.ordinary.token) ||
      (first.get(place) !== second.get(place) && !REMEMBERED.test(place)),
  );
}

/** Answers the way to start it again. */
function stopClock() {
  const RealDate = Date;
  const moment = Date.now();
  globalThis.Date = class extends RealDate {
    static now = () => moment;
    constructor(...given) {
      super(...(given.length > 0 ? given : [moment]));
    }
  };
  return () => {
    globalThis.Date = RealDate;
  };
}

/** Answers what is left, as texts by place. */
async function visitAndLeave(script, platform, account) {
  const service = await startService({ port: 0, quiet: true });
  const host = `http://127.0.0.1:${service.port}`;
  const stored = { userInfo: await signIn(host, account), APP_UI_STYLE: { style: STYLE } };
  const device = startBundle(script, { platform, host, stored, onFault() {} });
  await device.pass(START_MS);
  const store = device.store();
  for (const tab of homes[STYLE]) {
    device.app.tab(tab);
    await device.pass(SCREEN_MS);
  }
  for (const route of routeNames.filter((name) => name !== 'Splash')) {
    device.app.open(route, tourStops.find((stop) => stop.route === route && stop.params)?.params);
    await device.pass(SCREEN_MS);
    device.app.closeAll();
    await device.pass(SCREEN_MS);
  }
  store.dispatch(device.session.signOut());
  await device.pass(START_MS);
  await service.close();

  const fields = Object.entries(JSON.parse(JSON.stringify(store.getState()))).flatMap(([slice, state]) =>
    Object.entries(state).map(([field, value]) => [`store ${slice}.${field}`, JSON.stringify(value)]),
  );
  const entries = [...device.stored].map(([key, text]) => [`storage ${key}`, text]);
  const held = [...fields, ...entries, ['request headers', JSON.stringify(device.session.headers())]];
  return new Map(held.map(([place, text]) => [place, text.replaceAll(host, '').replace(TIMES, '')]));
}
