import { spawn } from 'node:child_process';
import { watch } from 'node:fs';
import { join } from 'node:path';
import { PassThrough } from 'node:stream';
import { root } from './console.mjs';
import { isTaken } from './ports.mjs';

const folder = join(root, 'dev/service');

/**
 * Runs the stand-in service, and starts it again whenever its files change. `end` ends it; `hasPort` becomes false when
 * another program was quicker to take the port, else true.
 */
export function runWatchedService(port) {
  const run = (...output) =>
    spawn(process.execPath, [join(folder, 'server.mjs'), '--port', String(port)], {
      stdio: ['ignore', ...output],
    });
  let service = run('pipe', 'pipe');
  const start = () => {
    service = run('ignore', 'inherit');
  };

  async function awaitPort({ stdout, stderr }) {
    // Held back: the service would name its own option for another port.
    const complaints = stderr.pipe(new PassThrough());
    await new Promise((begun) => {
      stdout.once('data', begun);
      service.once('exit', begun);
    });
    if (service.exitCode !== null && (await isTaken(port))) return false;
    complaints.pipe(process.stderr);
    return true;
  }

  const restart = () => {
    console.log('The stand-in service starts again with your changes. What was done in it is forgotten.');
    // One that a mistake has ended already won't end again.
    if (service.exitCode !== null) return start();
    service.once('exit', start).kill();
  };
  let soon;
  const watcher = watch(folder, { recursive: true }, (_event, name) => {
    // The Finder writes it when somebody looks into a folder.
    if (name?.endsWith('.DS_Store')) return;
    clearTimeout(soon);
    soon = setTimeout(restart, 200);
  });
  return {
    hasPort: awaitPort(service),
    end() {
      watcher.close();
      clearTimeout(soon);
      service.removeListener('exit', start).kill();
    },
  };
}
