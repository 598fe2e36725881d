// The journeys of features in Chromium; all of them without a name.
//   npm run journeys -- [feature ...] [Jest's options]
import { jestArguments, namedIn } from './lib/names.mjs';
import { jestInChromium, prepare } from './lib/steps.mjs';

const args = jestArguments(process.argv.slice(2), namedIn('e2e/journeys'));
prepare('--browser');
const status = await jestInChromium(['-c', 'e2e/jest.config.js', ...args]);
if (status !== 0) console.log('Screenshots of failed journeys are in test-results/.');
process.exit(status);
