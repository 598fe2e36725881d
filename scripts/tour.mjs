// Opens every screen in Chromium, in each of its faces, and keeps the screenshots to look at.
//   npm run tour -- [feature | feature/Stop ...] [--faces full,empty] [--width 320] [--locale zh-Hant-TW] [--out FOLDER]
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { root } from './lib/console.mjs';
import { namedIn, refuseUnknown } from './lib/names.mjs';
import { jestInChromium, prepare } from './lib/steps.mjs';

const text = { type: 'string' };
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { faces: text, width: text, locale: text, out: text },
});
const out = resolve(values.out ?? join(root, 'test-results/tour'));
const tour = {
  names: positionals,
  faces: values.faces?.split(','),
  width: Number(values.width) || undefined,
  out,
};

const featureOf = (name) => name.split('/')[0];
refuseUnknown(
  positionals.map(featureOf),
  namedIn('e2e/tour/stops').map(({ name }) => name),
);
prepare('--browser');

// The stops' own names can be read only with the packages there.
const { stopsNamed } = await import('../dev/device/tourStops.mjs');
for (const name of positionals.filter((each) => stopsNamed([each]).length === 0)) {
  const ids = stopsNamed([featureOf(name)]).map(({ id }) => id);
  refuseUnknown([name], ids);
}

const status = await jestInChromium(['-c', 'e2e/tour/jest.config.js', '--noStackTrace'], {
  LOCALE: values.locale,
  TOUR: JSON.stringify(tour),
});
console.log(`Screenshots and contact sheets: ${out}`);
process.exit(status);
