import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);
const [, babel] = Object.values(require('../../e2e/jest.config.js').transform)[0];

require.extensions['.ts'] = (module, file) =>
  module._compile(require('@babel/core').transformFileSync(file, babel).code, file);

export const routeNames = Object.keys(require('../../src/navigation/screens.ts').screens);

/** The tour's table, which knows parameters that each route can be opened with. */
export const tourStops = readdirSync(new URL('../../e2e/tour/stops', import.meta.url)).flatMap(
  (file) => require(`../../e2e/tour/stops/${file}`).default,
);
