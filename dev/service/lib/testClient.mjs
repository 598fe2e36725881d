/*
 * Registers hooks that start a service once, reset it before each test and close it at the end,
 * and returns helpers for requests to it. `base` is set in the `before` hook, so the helpers work
 * only from then on.
 */
import { after, before, beforeEach } from 'node:test';
import { accounts } from '../data/accounts.mjs';
import { startService } from '../server.mjs';

/** A service of its own for a file of tests, fresh for each, and the requests of the ordinary account. */
export function useService() {
  let service;
  let base;

  before(async () => {
    // Port 0 lets the system choose a free port.
    service = await startService({ port: 0, quiet: true });
    base = `http://127.0.0.1:${service.port}`;
  });
  beforeEach(() => fetch(`${base}/__dev/reset`, { method: 'POST' }));
  after(() => service.close());

  async function ask(method, path, fields = {}, token = accounts.ordinary.token) {
    // GET carries the fields in its query, POST as JSON.
    const query = method === 'GET' ? `?${new URLSearchParams(fields)}` : '';
    const response = await fetch(base + path + query, {
      method,
      headers: { 'x-access-token': token, 'content-type': 'application/json' },
      body: method === 'POST' ? JSON.stringify(fields) : undefined,
    });
    return response.json();
  }
  return {
    ask,
    load: (path) => fetch(base + path),
    get: async (...request) => (await ask('GET', ...request)).data,
    post: async (...request) => (await ask('POST', ...request)).data,
  };
}
