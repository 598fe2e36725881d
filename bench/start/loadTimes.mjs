import { median } from '../measure.mjs';
import { openCold } from './openCold.mjs';

const LOADS = 11;

/** How long people look at a blank page. The two apps take turns, so that a busy machine slows both. */
export async function loadTimes(browser, { app, oneText }) {
  const times = { host: [], app: [], oneText: [] };
  for (let load = 0; load < LOADS; load++) {
    const least = await openCold(browser, oneText, ['content']);
    const drawn = await openCold(browser, app, ['host', 'app']);
    times.oneText.push(least.content);
    times.host.push(drawn.host);
    times.app.push(drawn.app);
  }
  const yardstick = median(times.oneText);
  return [
    {
      name: 'launch screen in Chromium, beside an app of one text',
      goal: 'at most 1.3 times',
      value: median(times.host),
      yardstick,
      unit: 'ms',
    },
    {
      name: "the app's own launch picture behind it",
      goal: 'at most 3.7 times',
      value: median(times.app),
      yardstick,
      unit: 'ms',
    },
  ];
}
