import assert from 'node:assert/strict';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, beforeEach, test } from 'node:test';
import { accounts, touristToken } from './data/accounts.mjs';
import { startService } from './server.mjs';

let service;
let base;
let webRoot;

before(async () => {
  webRoot = await mkdtemp(join(tmpdir(), 'service-'));
  await mkdir(join(webRoot, 'build'));
  await writeFile(join(webRoot, 'secret.txt'), 'not for the web');
  await writeFile(join(webRoot, 'build', 'index.html'), '<!doctype html>start');
  await writeFile(join(webRoot, 'build', 'sql.wasm'), 'wasm');
  service = await startService({ port: 0, quiet: true, webRoot: join(webRoot, 'build') });
  base = `http://127.0.0.1:${service.port}`;
});
beforeEach(async () => {
  await call('POST /__dev/reset');
  await call('DELETE /__dev/trouble');
});
after(async () => {
  await service.close();
  await rm(webRoot, { recursive: true });
});

async function call(name, body, token = '') {
  const [method, path] = name.split(' ');
  const response = await fetch(base + path, {
    method,
    headers: { 'x-access-token': token, 'content-type': 'application/json' },
    body: method === 'POST' ? JSON.stringify(body ?? {}) : undefined,
  });
  return response.json();
}

const login = (account, extra) =>
  call('POST /account/login_v2', { phone: `+886${account.phone}`, password: account.password, ...extra });

test('what a user does is there on the next request, until the data are put back', async () => {
  assert.equal((await login({ ...accounts.new, password: 'wrong' })).code, 1001);
  const { data: user } = await login(accounts.new);
  assert.equal(user.is_new_user, true);
  const token = user.token.access_token;

  await call('POST /account/changeProfile', { name: '小鱼', gender: 2 }, token);
  const { data: changed } = await call(`GET /user/info?user_id=${user.id}`, null, token);
  assert.deepEqual([changed.name, changed.sex, changed.is_new_user], ['小鱼', 2, false]);

  await call('POST /__dev/reset');
  assert.equal((await call('GET /user/info', null, token)).data.name, user.name);
  assert.equal((await call('GET /user/info', null, 'unknown')).code, 1004);
});

test('Line signs in once its captcha is passed', async () => {
  assert.equal((await call('POST /auth/line', { code: 'x' })).code, 1001);
  const { data } = await call('POST /auth/line', { code: 'x', captcha_result: 'passed' });
  assert.ok(data.token.access_token);
});

test('a new phone registers, signs in, and recovers its password', async () => {
  const phone = '+886987654321';
  assert.equal((await call(`GET /account/regCode_v2?phone=${phone}`)).code, 1000);
  assert.notEqual((await call(`GET /account/verify?phone=${phone}&code=000000`)).code, 1000);
  const fields = {
    phone,
    code: '123456',
    password: 'abc123',
    name: '新人',
    gender: 1,
    avatar: '/img/avatar/x.svg',
  };
  const { data: user } = await call('POST /account/register', fields);
  assert.equal((await call('GET /user/info', null, user.token.access_token)).data.name, '新人');
  const { pets } = (await call('POST /pet/opt/list', {}, user.token.access_token)).data;
  assert.deepEqual(
    [user.game.level, user.feed_datas.follower_count, user.is_anchor, pets],
    [0, 0, false, []],
  );
  assert.notEqual((await call('POST /account/register', fields)).code, 1000);

  await call('POST /account/changePassword', { phone, code: '123456', password: 'new456' });
  assert.notEqual((await call('POST /account/login_v2', { phone, password: 'abc123' })).code, 1000);
  assert.equal((await call('POST /account/login_v2', { phone, password: 'new456' })).data.id, user.id);
});

test('accounts ask for a gesture password, a captcha, or are banned', async () => {
  const did = 'device-1';
  const asked = await login(accounts.gesture, { did });
  assert.deepEqual([asked.code, asked.data.times, asked.data.total], [1002, 0, 5]);
  const wrong = await login(accounts.gesture, { did, gesturePassword: '123' });
  assert.deepEqual([wrong.code, wrong.data.times], [1012, 1]);
  const pattern = { did, gesturePassword: accounts.gesture.pattern, isWhiteDid: true };
  assert.equal((await login(accounts.gesture, pattern)).code, 1000);
  assert.equal((await login(accounts.gesture, { did })).code, 1000, 'the device is trusted now');

  const { code, data } = await login(accounts.captcha);
  assert.equal(code, 5302);
  assert.ok(data.captchaId);
  assert.equal((await login(accounts.captcha, { captcha_result: 'passed' })).code, 1000);
  assert.equal((await login(accounts.banned)).code, 1301);
});

test('the heavy account downloads whole, page by page', async () => {
  const { token } = accounts.heavy;
  const friends = new Set();
  for (let page = 0, pages = 1; page < pages; page++) {
    const { data } = await call(`GET /friend/pageList?page=${page}&limit=50`, null, token);
    pages = data.total_page;
    for (const { id } of data.list) friends.add(id);
  }
  assert.equal(friends.size, 5000);

  const conversations = new Set();
  let next = { p2p_skip: 0, crowd_skip: 0, total: 1 };
  for (let page = 0; page < Math.ceil(next.total / 30); page++) {
    const query = `p2p_skip=${next.p2p_skip}&crowd_skip=${next.crowd_skip}&limit=30`;
    next = (await call(`GET /chat_system/chat/list_v2?${query}`, null, token)).data;
    for (const { cov_id } of next.datas) conversations.add(cov_id);
  }
  assert.equal(conversations.size, 2000);
});

test('accepting a request makes a friend and a newer friend list', async () => {
  const { token } = accounts.ordinary;
  const version = async () => (await call('GET /friend/version', null, token)).data.version;
  const earlier = await version();
  const [request] = (await call('GET /friend/requestList?server_time=0&page=0', null, token)).data.list;
  await call('POST /friend/accept', { friend_id: request.id }, token);
  assert.ok((await version()) > earlier);
  const { data } = await call(`GET /user/info?user_id=${request.id}`, null, token);
  assert.equal(data.is_friend, true);
  assert.match(data.status, /^1:\d+/);
  await call(`GET /friend/delete?friend_id=${request.id}`, null, token);
  assert.equal((await call(`GET /user/info?user_id=${request.id}`, null, token)).data.is_friend, false);
});

test('a tourist has a token that works and nothing of his own', async () => {
  assert.deepEqual((await call('GET /friend/pageList?page=0', null, touristToken)).data.list, []);
  assert.deepEqual((await call('GET /chat_system/chat/list_v2', null, touristToken)).data.datas, []);
});

test('addresses as the app joins them are understood', async () => {
  for (const path of ['/config?platform=android', '/config?platform=android?', '/config?']) {
    assert.equal((await call(`GET ${path}`)).data.display.theme, 'normal', path);
  }
  const { data } = await call(
    'GET /activity/operator??type=userback_activity&action=comeback_status',
    null,
    accounts.ordinary.token,
  );
  assert.equal(data.status, false);
});

test('trouble comes as ordered and ends', async () => {
  const order = (trouble) => call('POST /__dev/trouble', { path: '/config', ...trouble });
  const get = () => fetch(`${base}/config`);

  await order({ code: 1008, message: '钻石不足', times: 1 });
  assert.deepEqual(await (await get()).json(), { code: 1008, message: '钻石不足' });
  assert.equal((await (await get()).json()).code, 1000);

  await order({ status: 503, message: '维护中' });
  const down = await get();
  assert.deepEqual([down.status, (await down.json()).message], [503, '维护中']);
  await order({ raw: '<html>' });
  assert.equal(await (await get()).text(), '<html>');
  await order({ drop: true });
  await assert.rejects(get());

  await order({ delay: 120 });
  const started = Date.now();
  assert.equal((await (await get()).json()).code, 1000);
  assert.ok(Date.now() - started >= 115);
});

test("trouble reaches uploads, but none of the service's other own addresses", async () => {
  await call('POST /__dev/trouble', { path: '/__dev/*', status: 503 });
  const upload = () => fetch(`${base}/__dev/upload`, { method: 'POST', body: 'picture' });
  assert.equal((await upload()).status, 503);
  await call('DELETE /__dev/trouble');
  assert.equal((await upload()).status, 200);
});

test('an unknown path fails clearly, and the log keeps no secrets', async () => {
  const answer = await call('GET /no/such/path');
  assert.notEqual(answer.code, 1000);
  assert.match(answer.message, /\/no\/such\/path/);
  await login(accounts.ordinary);
  const { data } = await call('GET /__dev/log');
  assert.ok(data.some(({ path, unknown }) => path === '/no/such/path' && unknown));
  assert.ok(!JSON.stringify(data).includes(accounts.ordinary.password));
});

test('pictures of the data and the browser build come from the same port', async () => {
  const { data } = await login(accounts.ordinary);
  const picture = await fetch(data.image);
  assert.equal(picture.headers.get('content-type'), 'image/svg+xml');
  assert.match(await picture.text(), /^<svg /);
  assert.match(await (await fetch(`${base}/`)).text(), /start/);
  assert.equal((await fetch(`${base}/sql.wasm`)).headers.get('content-type'), 'application/wasm');
  assert.doesNotMatch(await (await fetch(`${base}/..%2fsecret.txt`)).text(), /not for the web/);
  await assert.rejects(startService({ port: service.port }), /Port \d+ is taken/);
});
