import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fail } from './console.mjs';

/** The shell comes first: it opens no window for each page, and runs the tour in far less time. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome.exe',
];
/** Where Windows keeps programs; they are not on its path. */
const WINDOWS_FOLDERS = ['ProgramFiles', 'ProgramFiles(x86)', 'LocalAppData'].flatMap(
  (name) => process.env[name] ?? [],
);
const PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  ...WINDOWS_FOLDERS.map((folder) => join(folder, 'Google/Chrome/Application/chrome.exe')),
  // Every Windows has it.
  ...WINDOWS_FOLDERS.map((folder) => join(folder, 'Microsoft/Edge/Application/msedge.exe')),
];
const NEEDED = 'The tests drive Chromium. Install it, or name its program in CHROMIUM_PATH.';

export function findChromium() {
  const given = process.env.CHROMIUM_PATH;
  if (given) {
    if (existsSync(given)) return given;
    fail(`CHROMIUM_PATH names ${given}, which does not exist.`);
  }
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [...onPath, ...PLACES].find((path) => existsSync(path));
}

/** Installs Debian's Chromium and a Chinese font where that is possible; elsewhere says what to do. */
export function installChromium() {
  const debian = existsSync('/etc/debian_version') && existsSync('/usr/bin/apt-get');
  if (!debian || process.getuid?.() !== 0) fail(NEEDED);
  console.log('Installing Chromium and a Chinese font ...');
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const apt = (...args) =>
    spawnSync('apt-get', ['-qq', ...args], { env, stdio: ['ignore', 'ignore', 'inherit'] });
  apt('update');
  const { status } = apt('install', '-y', 'chromium-headless-shell', 'fonts-noto-cjk');
  if (status !== 0 || !findChromium()) fail(`Chromium could not be installed. ${NEEDED}`);
}
