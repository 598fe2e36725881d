import { spawn } from 'node:child_process';
import { join } from 'node:path';

export const root = join(__dirname, '../..');

/** See "Trouble on order" in dev/service/README.md. */
interface Trouble {
  path: string;
  [how: string]: unknown;
}

interface LoggedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  body: Record<string, unknown>;
  unknown?: true;
}

export type Service = ReturnType<typeof steer>;

/** Starts the stand-in service with the browser build on a free port. */
export function startService(): Promise<Service> {
  const web = process.env.WEB_BUILD || join(root, 'build/web');
  const child = spawn(process.execPath, [join(root, 'dev/service/server.mjs'), '--port', '0', '--web', web]);
  return new Promise((resolve, reject) => {
    let output = '';
    const read = (chunk: Buffer) => {
      output += chunk;
      const [address] = /http:\/\/127\.0\.0\.1:\d+/.exec(output) ?? [];
      if (address) resolve(steer(address, () => child.kill()));
    };
    child.stdout.on('data', read);
    child.stderr.on('data', read);
    child.once('exit', () => reject(new Error(`The stand-in service ended:\n${output}`)));
  });
}

function steer(address: string, stop: () => void) {
  async function ask<Data>(method: string, path: string, body?: object): Promise<Data> {
    // The service drops idle connections, and a busy machine would then reuse a dead one.
    const headers = { 'Content-Type': 'application/json', Connection: 'close' };
    const answer = await fetch(address + path, { method, headers, body: body && JSON.stringify(body) });
    return (await answer.json()).data;
  }
  return {
    address,
    stop,
    ask,
    /** Makes a path slow, failing or unreadable, or lets it answer other data. */
    trouble: (order: Trouble) => ask<void>('POST', '/__dev/trouble', order),
    /** Lays fields over the app's configuration. */
    configure: (fields: object) => ask<void>('POST', '/__dev/config', fields),
    endTrouble: () => ask<void>('DELETE', '/__dev/trouble'),
    /** What the app has asked, oldest first; all of it, or what went to one path. */
    requests: async (path?: string) =>
      (await ask<LoggedRequest[]>('GET', '/__dev/log')).filter((entry) => !path || entry.path === path),
    async reset() {
      await ask('POST', '/__dev/reset');
      await ask('DELETE', '/__dev/trouble');
      await ask('DELETE', '/__dev/log');
    },
  };
}
