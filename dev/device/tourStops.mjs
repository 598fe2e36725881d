import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);
const [, babel] = Object.values(require('../../e2e/jest.config.js').transform)[0];

require.extensions['.ts'] = (module, file) =>
  module._compile(require('@babel/core').transformFileSync(file, babel).code, file);

export const routeNames = Object.keys(require('../../src/shell/navigation/screens.ts').screens);

export const { allStops, stopsNamed } = require('../../e2e/tour/allStops.ts');

/** The tour's table, which knows parameters that each route can be opened with. */
export const tourStops = allStops.map(({ stop }) => stop);
