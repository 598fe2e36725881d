import { startBundle } from '../../dev/device/runtime.mjs';
import { median } from '../measure.mjs';

const platform = 'android';
const STARTS = 21;
/** Long enough for the launch picture to give way. */
const START_MS = 3000;

const onFault = () => {};

const hasView = (views, wanted) => views.some((view) => wanted(view) || hasView(view.children, wanted));
const isPicture = ({ name }) => name.includes('ExpoImage');
const isText = ({ name }) => name === 'RCTRawText';

/**
 * Script time from the bundle's first line until a view of each kind is handed over to be drawn.
 * Making the stand-in does not count, nor does waiting: its timers pass at once.
 */
async function timesUntil(bundle, kinds) {
  let begun;
  const times = [];
  const script = {
    runInContext(context) {
      begun = performance.now();
      bundle.runInContext(context);
    },
  };
  function onDrawn() {
    const time = performance.now() - begun;
    kinds.forEach((kind, at) => {
      if (times[at] === undefined && hasView(device.views(), kind)) times[at] = time;
    });
  }
  const device = startBundle(script, { platform, host: 'none:', onFault }, { onDrawn });
  await device.pass(START_MS);
  if (kinds.some((_, at) => times[at] === undefined))
    throw new Error('The bundle did not draw its first screens');
  return times;
}

/** The two bundles take turns, so that a busy machine slows both. The app's first text is that of its login page. */
export async function startTimes(app, oneText) {
  const rounds = [];
  while (rounds.length < STARTS) {
    rounds.push([...(await timesUntil(app, [isPicture, isText])), ...(await timesUntil(oneText, [isText]))]);
  }
  const [splash, login, yardstick] = [0, 1, 2].map((at) => median(rounds.map((times) => times[at])));
  return [
    {
      name: 'Android script from its first line to the splash, beside an app of one text',
      goal: 'at most 1.5 times',
      value: splash,
      yardstick,
      unit: 'ms',
    },
    { name: 'and on to the login page, the first usable screen', value: login, yardstick, unit: 'ms' },
  ];
}
