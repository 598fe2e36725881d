import { signIn } from '../../dev/device/drawEveryScreen.mjs';
import { startBundle } from '../../dev/device/runtime.mjs';
import { routeNames, tourStops } from '../../dev/device/tourStops.mjs';
import { median, timeOf } from '../measure.mjs';

const platform = 'android';
const VISITS = 20;
/** The app's plainest page: a header and one field. */
const PLAIN_SCREEN = 'ForgetPwdEmail';

const onFault = () => {};

export async function screenFigures(script, host) {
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
