/**
 * Draws the pictures of the app and its icon font.
 *
 *   node draw.mjs                 all of them
 *   node draw.mjs tabbar login    only pictures whose name contains one of these texts
 *   node draw.mjs --sheet FILE    also a sheet with everything just drawn, to look at
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const here = dirname(fileURLToPath(import.meta.url));

if (!existsSync(join(here, 'node_modules', 'sharp'))) {
  console.log('Installing the drawing tools ...');
  const done = spawnSync('npm ci', { cwd: here, stdio: 'inherit', shell: true });
  if (done.status !== 0) process.exit(done.status ?? 1);
}

const { run } = await import('./render.mjs');
await run(process.argv.slice(2));
