import { startBundle } from '../../dev/device/runtime.mjs';
import { median, timeOf } from '../measure.mjs';

const platform = 'android';
const STARTS = 15;

const onFault = () => {};

export async function startTime(app, oneText) {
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
