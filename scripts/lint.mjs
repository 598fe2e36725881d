// Lint and format, then the rule for imports, whatever the first has found.
import { node } from './lib/steps.mjs';

const found = [['node_modules/@biomejs/biome/bin/biome', 'check', '.'], ['scripts/checkImports.mjs']].map(
  (args) => node(args),
);
process.exit(Math.max(...found));
