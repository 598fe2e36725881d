// The app in a browser, against the stand-in service and the stand-in host.
import { spawn } from 'node:child_process';
import { parseArgs } from 'node:util';
import { fail, root } from './lib/console.mjs';
import { freePorts, isTaken } from './lib/ports.mjs';
import { runWatchedService } from './lib/watchedService.mjs';

const { values } = parseArgs({
  options: { port: { type: 'string', default: '8080' }, service: { type: 'string', default: '8090' } },
});
const port = Number(values.port);
const servicePort = Number(values.service);

/** Names both ports at once: whoever is in the way usually has both. */
async function adviceFor(taken) {
  const [freePort, freeServicePort] = await freePorts([port + 1, servicePort + 1]);
  const others = `npm start -- --port ${freePort} --service ${freeServicePort}`;
  return `Port ${taken} is taken. End what uses it, or choose others: ${others}`;
}

for (const each of [port, servicePort]) {
  if (await isTaken(each)) fail(await adviceFor(each));
}

const service = runWatchedService(servicePort);
let bundler;
let ending = false;
function end(code) {
  if (ending) return;
  ending = true;
  bundler?.kill('SIGTERM');
  service.end();
  process.exit(code);
}
process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));
process.on('SIGHUP', () => end(0));
// npm hands a SIGTERM to its shell only: what that has started would live on and hold both ports.
const parent = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid !== parent && end(0), 1000).unref();

// Of two that start at the same time, the one whose service comes late ends here.
if (!(await service.hasPort)) fail(await adviceFor(servicePort));

bundler = spawn(
  process.execPath,
  [`${root}/node_modules/expo/bin/cli`, 'start', '--localhost', '--port', String(port)],
  {
    cwd: root,
    stdio: ['ignore', 'pipe', 'pipe'],
    env: {
      ...process.env,
      EXPO_PUBLIC_SERVICE: `http://127.0.0.1:${servicePort}`,
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      // Keeps the bundler from fetching a debugger for phones, 115 MB.
      RNDT_DEV: '1',
      BROWSER: 'none',
      // Else it announces the app in the local network, and macOS asks whether the terminal may.
      EXPO_UNSTABLE_BONJOUR: '0',
    },
  },
);

let log = '';
let ready = false;
const show = (chunk) => {
  log = (log + chunk).slice(-4000);
  if (ready) process.stdout.write(chunk);
};
bundler.stdout.on('data', show);
bundler.stderr.on('data', show);
bundler.on('exit', async (code) => {
  if (ending) return;
  const why = (await isTaken(port))
    ? `\n${await adviceFor(port)}`
    : `${log}\nThe browser build ended (${code}). The lines above say why.`;
  console.error(why);
  end(1);
});

const address = `http://localhost:${port}`;
console.log('Building the app for the browser ...');
while (!ending) {
  const page = await fetch(address).catch(() => null);
  if (page?.ok) {
    // Asking for the bundle now makes the first look at the page quick.
    const [, bundle] = /<script src="([^"]+)"/.exec(await page.text()) ?? [];
    const built = bundle ? await fetch(new URL(bundle, address)).catch(() => null) : null;
    if (built && !built.ok) console.error((await built.text()).slice(0, 2000));
    break;
  }
  await new Promise((again) => setTimeout(again, 300));
}
ready = true;
console.log(
  `\n  The app is at ${address}\n\n  Accounts and passwords: dev/service/README.md. Ctrl-C ends everything.\n`,
);
