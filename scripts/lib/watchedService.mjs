import { spawn } from 'node:child_process';
import { watch } from 'node:fs';
import { join } from 'node:path';
import { root } from './console.mjs';

const folder = join(root, 'dev/service');

/** Runs the stand-in service, and starts it again whenever its files change. Answers how to end it. */
export function runWatchedService(port) {
  let service;
  const start = () => {
    service = spawn(process.execPath, [join(folder, 'server.mjs'), '--port', String(port)], {
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  };
  const restart = () => {
    console.log('The stand-in service starts again with your changes. What was done in it is forgotten.');
    // One that a mistake has ended already won't end again.
    if (service.exitCode !== null) return start();
    service.once('exit', start).kill();
  };
  let soon;
  const watcher = watch(folder, { recursive: true }, () => {
    clearTimeout(soon);
    soon = setTimeout(restart, 200);
  });
  start();
  return () => {
    watcher.close();
    clearTimeout(soon);
    service.removeListener('exit', start).kill();
  };
}
