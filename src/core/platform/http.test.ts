import { Platform } from 'react-native';
import { buildConfig } from '@/constants/buildConfig';
import { type HttpReply, installHttp } from '@/testing';
import { startRequest } from './http';

const ask = (headers = {}) => startRequest({ url: 'https://api.test/x', method: 'GET', headers });
const unanswered = () => new Promise<HttpReply>(() => {});

test.each([
  ['ios', '官方\r\nx: 1', '官方 x: 1'],
  ['ios', undefined, ''],
  ['web', '官方', Buffer.from('官方').toString('latin1')],
  ['web', 'plain 100%', 'plain 100%'],
])('on %s the header value %j is sent as %j', async (system, value, sent) => {
  const before = Platform.OS;
  Platform.OS = system as any;
  const calls = installHttp(() => ({ text: 'body', status: 418 }));
  expect(await ask({ channel: value }).answer).toEqual({ status: 418, text: 'body' });
  expect(calls[0]!.headers).toEqual({ channel: sent });
  Platform.OS = before;
});

test('every way to get no answer fails with the same message', async () => {
  const failure = new TypeError('Network request failed');
  installHttp(() => 'offline');
  await expect(ask().answer).rejects.toEqual(failure);

  installHttp(unanswered);
  const { answer, cancel } = ask();
  cancel();
  await expect(answer).rejects.toEqual(failure);

  // The app's own limit is a timer, and may rest.
  XMLHttpRequest.prototype.send = function () {
    if (this.timeout > buildConfig.HTTP_TIMEOUT) this.ontimeout?.({} as ProgressEvent);
  };
  await expect(ask().answer).rejects.toEqual(failure);

  XMLHttpRequest.prototype.open = () => {
    throw new SyntaxError('bad address');
  };
  await expect(ask().answer).rejects.toEqual(failure);

  Reflect.deleteProperty(globalThis, 'XMLHttpRequest');
  await expect(ask().answer).rejects.toEqual(failure);
});
