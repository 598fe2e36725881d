import { join } from 'node:path';
import { root } from './console.mjs';

/** Node's arguments and environment for the browser build that journeys and the tour run against. */
export const browserBuild = {
  args: [join(root, 'node_modules/expo/bin/cli'), 'export', '-p', 'web', '--output-dir', 'build/web'],
  env: { EXPO_NO_TELEMETRY: '1' },
};
