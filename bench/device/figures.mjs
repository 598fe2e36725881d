// What a phone pays, measured on the Android bundle in the stand-in for the native runtime.
import { signIn } from '../../dev/device/drawEveryScreen.mjs';
import { compile, startBundle } from '../../dev/device/runtime.mjs';
import { routeNames, tourStops } from '../../dev/device/tourStops.mjs';
import { startService } from '../../dev/service/server.mjs';
import { scriptOf } from '../../scripts/lib/deviceBundle.mjs';

const platform = 'android';
const STARTS = 15;
const VISITS = 20;
/** The app's plainest page: a header and one field. */
const PLAIN_SCREEN = 'ForgetPwdEmail';

const median = (values) => values.sort((a, b) => a - b)[values.length >> 1];
const onFault = () => {};

async function timeOf(work) {
  const begun = performance.now();
  await work();
  return performance.now() - begun;
}

export async function deviceFigures() {
  const entries = ['index.ts', 'bench/device/oneText.tsx', 'dev/device/index.ts'];
  const [app, oneText, steered] = (await Promise.all(entries.map((entry) => scriptOf(entry, platform)))).map(
    compile,
  );
  const service = await startService({ port: 0, quiet: true });
  const host = `http://127.0.0.1:${service.port}`;
  try {
    return [await startTime(app, oneText), ...(await screenFigures(steered, host))];
  } finally {
    await service.close();
  }
}

async function startTime(app, oneText) {
  const start = (script) => timeOf(() => startBundle(script, { platform, host: 'none:', onFault }).pass(20));
  const times = { app: [], oneText: [] };
  for (let round = 0; round < STARTS; round++) {
    times.app.push(await start(app));
    times.oneText.push(await start(oneText));
  }
  return {
    name: 'Android script from its first line to the splash, beside an app of one text',
    goal: 'at most 1.5 times',
    value: median(times.app),
    yardstick: median(times.oneText),
    unit: 'ms',
  };
}

async function screenFigures(script, host) {
  const device = startBundle(script, { platform, host, onFault, stored: { userInfo: await signIn(host) } });
  await device.pass(10_000);
  const routes = routeNames.filter((route) => route !== 'Splash');
  const paramsOf = (route) => tourStops.find((stop) => stop.route === route && stop.params)?.params;

  /** Answers the time up to the screen's first drawing. */
  async function visit(route) {
    const time = await timeOf(() => {
      device.app.open(route, paramsOf(route));
      return device.pass(0, { answers: false });
    });
    await device.pass(600);
    device.app.closeAll();
    await device.pass(600);
    return time;
  }
  async function atRest() {
    // Requests keep a timer for their time-out.
    await device.pass(60_000);
    const { timers, listeners } = device.activity();
    globalThis.gc();
    return { active: timers + listeners, heap: process.memoryUsage().heapUsed / 1e6 };
  }

  // The first visit runs a screen's modules and fills its slices.
  for (const route of routes) await visit(route);
  const before = await atRest();
  const times = new Map();
  const leaking = [];
  let { active } = before;
  for (const route of routes) {
    const visits = [];
    while (visits.length < VISITS) visits.push(await visit(route));
    times.set(route, median(visits));
    const left = await atRest();
    // The home's own timers come and go; what a screen forgets grows with each visit.
    if (left.active - active >= VISITS / 2) leaking.push(`${route} ${left.active - active}`);
    active = left.active;
  }
  const after = await atRest();
  const slowest = [...times].sort((a, b) => b[1] - a[1]).slice(0, 5);
  return [
    {
      name: `screens that leave timers or listeners after ${VISITS} visits`,
      goal: 'none',
      value: leaking.length,
      unit: '',
      details: leaking.length > 0 ? leaking : undefined,
    },
    {
      name: `heap after ${VISITS} visits to each of ${routes.length} screens, beside before`,
      goal: 'at most 1.1 times',
      value: after.heap,
      yardstick: before.heap,
      unit: 'MB',
    },
    {
      name: 'the slowest screen to open, beside the plainest',
      goal: 'at most 3 times',
      value: slowest[0][1],
      yardstick: times.get(PLAIN_SCREEN),
      unit: 'ms',
      details: slowest.map(([route, time]) => `${route} ${time.toFixed(1)} ms`),
    },
  ];
}
