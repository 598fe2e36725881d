import { type ChildProcess, spawn } from 'node:child_process';
import { request } from 'node:http';
import { type HttpCall, type HttpReply, installHttp } from './http';

/**
 * Runs the stand-in service for the tests of a file and connects the app's requests to it. `origin` is its
 * address once the tests run.
 */
export function useService(): { origin: string; requests: HttpCall[] } {
  const service = { origin: '', requests: [] as HttpCall[] };
  let process: ChildProcess;
  beforeAll(async () => {
    process = spawn(globalThis.process.execPath, ['dev/service/server.mjs', '--port', '0', '--quiet'], {
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    service.origin = await new Promise<string>((found) => {
      process.stdout!.on('data', (text) => found(/http:\S+/.exec(String(text))![0]));
    });
    service.requests = installHttp(carry);
  });
  afterAll(async () => {
    const ended = new Promise((done) => process.once('close', done));
    process.kill('SIGKILL');
    await ended;
  });
  return service;
}

/** Carries a request as a device does, with header values in UTF-8. */
function carry({ url, method, headers, body }: HttpCall): Promise<HttpReply> {
  return new Promise((resolve) => {
    const texts = Object.entries(headers).map(([name, text]) => [name, Buffer.from(text).toString('latin1')]);
    const sent = request(url, { method, headers: Object.fromEntries(texts), agent: false }, (answer) => {
      const parts: Buffer[] = [];
      answer.on('data', (part) => parts.push(part));
      answer.on('end', () => resolve({ status: answer.statusCode, text: Buffer.concat(parts).toString() }));
    });
    sent.on('error', () => resolve('offline'));
    sent.end(body && JSON.stringify(body));
  });
}
