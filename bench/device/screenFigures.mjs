import { signIn } from '../../dev/device/drawEveryScreen.mjs';
import { startBundle } from '../../dev/device/runtime.mjs';
import { routeNames, tourStops } from '../../dev/device/tourStops.mjs';
import { timeOf } from '../measure.mjs';

const platform = 'android';
const VISITS = 20;
/** A screen that takes this many times an empty one's time deserves a look. */
const SLOW = 3;

const routes = routeNames.filter((route) => route !== 'Splash');
const paramsOf = (route) => tourStops.find((stop) => stop.route === route && stop.params)?.params;
const onFault = () => {};

/** Answers the time up to the screen's first drawing, with what the store holds of it, and its native views. */
async function visit(device, route) {
  const viewsBelow = device.countViews();
  const time = await timeOf(() => {
    device.app.open(route, paramsOf(route));
    return device.pass(0, { answers: false });
  });
  const views = device.countViews() - viewsBelow;
  await device.pass(600);
  device.app.closeAll();
  await device.pass(600);
  return { time, views };
}

/** Counts the timers, animations and listeners that stay. */
async function activeAtRest(device) {
  // Requests keep a timer for their time-out.
  await device.pass(60_000);
  const { timers, listeners } = device.activity();
  return timers + listeners;
}

function heapMegabytes() {
  globalThis.gc();
  return process.memoryUsage().heapUsed / 1e6;
}

/** `script` is the bundle of `withEmptyScreen.ts`. */
export async function screenFigures(script, host) {
  const userInfo = await signIn(host);
  const heapOfBench = heapMegabytes();
  const device = startBundle(script, { platform, host, onFault, stored: { userInfo } });
  await device.pass(10_000);

  // The first visit runs a screen's modules and fills its slices.
  for (const route of routes) await visit(device, route);
  let active = await activeAtRest(device);
  const heapBefore = heapMegabytes() - heapOfBench;

  const screens = [];
  const emptyTimes = [];
  const leaking = [];
  for (const route of routes) {
    const visits = [];
    while (visits.length < VISITS) visits.push(await visit(device, route));
    // The least time: a busy machine adds to long visits far more than to short ones.
    screens.push({ route, time: Math.min(...visits.map(({ time }) => time)), views: visits.at(-1).views });
    emptyTimes.push((await visit(device, 'EmptyScreen')).time);
    const left = await activeAtRest(device);
    // The home's own timers come and go; what a screen forgets grows with each visit.
    if (left - active >= VISITS / 2) leaking.push(`${route} ${left - active}`);
    active = left;
  }
  const heapAfter = heapMegabytes() - heapOfBench;

  const empty = Math.min(...emptyTimes);
  screens.sort((a, b) => b.time - a.time);
  return [
    {
      name: `screens that leave timers, listeners or animations after ${VISITS} visits`,
      goal: 'none',
      value: leaking.length,
      unit: '',
      details: leaking.length > 0 ? leaking : undefined,
    },
    {
      name: `the app's heap after ${VISITS} visits to each of ${routes.length} screens, beside before`,
      goal: 'at most 1.1 times',
      value: heapAfter,
      yardstick: heapBefore,
      unit: 'MB',
    },
    {
      name: 'the slowest screen to open, beside an empty one',
      goal: `look into any above ${SLOW} times`,
      value: screens[0].time,
      yardstick: empty,
      unit: 'ms',
      details: screens
        .slice(0, 5)
        .map(({ route, time, views }) => `${route} ${time.toFixed(1)} ms, ${views} views`),
    },
    {
      name: `screens above ${SLOW} times, beside all`,
      value: screens.filter(({ time }) => time > SLOW * empty).length,
      yardstick: screens.length,
      unit: '',
    },
  ];
}
