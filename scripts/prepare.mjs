// Installs what the other commands need. Plain Node.js: it runs before anything is installed.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { cpSync, existsSync, readFileSync, writeFileSync } from 'node:fs';
import { findChromium, installChromium } from './lib/chromium.mjs';
import { fail, root } from './lib/console.mjs';

const MARK = `${root}/node_modules/.installed-from`;

function installPackages() {
  const wanted = createHash('sha256')
    .update(readFileSync(`${root}/package-lock.json`))
    .digest('hex');
  const hasTools = existsSync(`${root}/node_modules/typescript`);
  if (hasTools && existsSync(MARK) && readFileSync(MARK, 'utf8') === wanted) return;
  console.log('Installing packages (about a minute the first time) ...');
  // `ci` would empty the folder first, under whatever is using it.
  const command = existsSync(`${root}/node_modules`) ? 'install' : 'ci';
  // With NODE_ENV=production npm leaves the tools out. On Windows only a shell finds npm.
  const { status } = spawnSync(`npm ${command} --include=dev --no-fund --no-audit --loglevel=error`, {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
    shell: true,
  });
  if (status !== 0) fail('The packages could not be installed. Check the network and run the command again.');
  writeFileSync(MARK, wanted);
}

/** The page shows the host's launch screen before any script, so its pictures need fixed addresses. */
function copyLaunchPictures() {
  for (const shape of ['4_3', '16_9', '2_1'])
    cpSync(`${root}/assets/img/launcher${shape}.jpg`, `${root}/public/launch/${shape}.jpg`);
}

const oldest = JSON.parse(readFileSync(`${root}/package.json`, 'utf8')).engines.node.replace('>=', '');
if (process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0) {
  fail(`This needs Node.js ${oldest} or newer; here is ${process.version}.`);
}
installPackages();
copyLaunchPictures();
if (process.argv.includes('--browser') && !findChromium()) installChromium();
