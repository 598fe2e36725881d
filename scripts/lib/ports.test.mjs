import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import test from 'node:test';
import { root } from './console.mjs';
import { freePorts } from './ports.mjs';

async function takePort(context) {
  const server = createServer().listen(0, '127.0.0.1');
  context.after(() => server.close());
  await once(server, 'listening');
  return server.address().port;
}

test('free ports are neither taken nor the same', async (context) => {
  const taken = await takePort(context);
  const [first, second] = await freePorts([taken, taken]);
  assert.ok(taken < first && first < second);
});

test('a start beside another one names two other ports at once', async (context) => {
  const [port, service] = [await takePort(context), await takePort(context)];
  const args = ['scripts/start.mjs', '--port', port, '--service', service].map(String);
  const { status, stderr } = spawnSync(process.execPath, args, { cwd: root, encoding: 'utf8' });
  assert.equal(status, 1);
  const [, ...named] = /npm start -- --port (\d+) --service (\d+)/.exec(stderr).map(Number);
  assert.deepEqual(await freePorts(named), named);
});
