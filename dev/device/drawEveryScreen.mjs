import { accounts } from '../service/data/accounts.mjs';
import { startService } from '../service/server.mjs';
import { compile, startBundle } from './runtime.mjs';
import { routeNames, tourStops } from './tourStops.mjs';

/** Long enough for the launch picture to give way. */
const START_MS = 5000;
const SCREEN_MS = 1500;

const homes = {
  appStyleV1: ['Home'],
  appStyleV2: ['Home', 'HomeGame'],
  appStyleV3: ['Home', 'Square', 'VoiceRoomManager', 'MainMessage', 'Me'],
};

/** Each route bare, as a link may open it, and with the parameters that the tour gives it. */
const openings = [
  ...routeNames.filter((route) => route !== 'Splash').map((route) => ({ route })),
  ...tourStops.filter(({ route, params }) => route && route !== 'Splash' && params),
];

/**
 * Starts the bundle of `dev/device/index.ts` signed out and in each home style, and opens every tab and route
 * against the stand-in service. Answers how many screens were drawn, and what went wrong where.
 */
export async function drawEveryScreen(code, platform) {
  const script = compile(code);
  const service = await startService({ port: 0, quiet: true });
  const host = `http://127.0.0.1:${service.port}`;
  const faults = new Set();
  let place = '';
  let drawn = 0;
  const onFault = (error) => faults.add(`${place}: ${String(error?.stack ?? error).slice(0, 700)}`);

  let device;
  async function visit(name, go, milliseconds = SCREEN_MS) {
    place = name;
    try {
      go();
      await device.pass(milliseconds);
    } catch (error) {
      onFault(error);
    }
    const texts = device?.texts() ?? [];
    if (texts.length === 0) onFault('nothing is drawn');
    for (const { text } of texts.filter(({ isInText }) => !isInText)) onFault(`"${text}" is outside a Text`);
    drawn += 1;
  }
  const start = (name, stored) =>
    visit(
      name,
      () => {
        device = startBundle(script, { platform, host, stored, onFault });
      },
      START_MS,
    );

  process.on('unhandledRejection', onFault);
  await start('login');
  const userInfo = await signIn(host);
  for (const [style, tabs] of Object.entries(homes)) {
    await start(style, { userInfo, APP_UI_STYLE: { style } });
    for (const tab of tabs) await visit(`${style} ${tab}`, () => device.app.tab(tab));
  }
  for (const { route, params } of openings) {
    await visit(params ? `${route} ${JSON.stringify(params)}` : route, () => device.app.open(route, params));
    await visit(`leaving ${route}`, () => device.app.closeAll());
    drawn -= 1;
  }
  process.off('unhandledRejection', onFault);
  await service.close();
  return { drawn, faults: [...faults] };
}

/** An account's record, as a login leaves it on the device. */
export async function signIn(host, { phone, password } = accounts.ordinary) {
  const headers = { 'Content-Type': 'application/json' };
  const body = JSON.stringify({ phone, password });
  return (await (await fetch(`${host}/account/login_v2`, { method: 'POST', headers, body })).json()).data;
}
