import { fromJS } from 'immutable';
/** The store's requests against the stand-in service, over a real connection. */
import type { AnyRequest } from '@/core/api/apiTypes';
import { callAnyApi } from '@/core/api/callApi';
import { createTestStore, installHost, setPlatform } from '@/testing';
import { useService } from '@/testing/service';
import { apiMiddleware } from './apiMiddleware';

const service = useService();

test('sign in, then meet slow, broken, unreadable, refused and expired answers', async () => {
  setPlatform('android');
  const host = installHost();
  const { dispatch, getState } = createTestStore(
    { props: fromJS({ host: service.origin, channel: '官方' }) as any },
    [apiMiddleware],
  );
  const ask = (options: Omit<AnyRequest, 'success'>) =>
    new Promise<any>((resolve) => {
      let answer: any;
      const keep = (given: unknown) => {
        answer = given;
      };
      dispatch(callAnyApi({ success: keep, fail: keep, ...options, done: () => resolve(answer) }));
    });
  const trouble = (order: object) =>
    ask({ api: '/__dev/trouble', body: { path: '/user/info', times: 1, ...order } });
  const askForUser = (options = {}) => ask({ api: '/user/info', method: 'GET', ...options });

  const login = { phone: '912000001', password: 'wrong' };
  expect(await ask({ api: '/account/login_v2', body: login })).toMatchObject({ name: 'CoustomError' });
  const { data } = await ask({ api: '/account/login_v2', body: { ...login, password: 'hello123' } });
  dispatch({ type: 'user_info', data, token: data.token.access_token });
  expect(await askForUser()).toMatchObject({ code: 1000, data: { uid: 100001 } });

  await trouble({ delay: 300 });
  expect(await askForUser({ timeout: 50 })).toMatchObject({ message: '网络请求超时' });
  await trouble({ drop: true });
  expect(await askForUser()).toMatchObject({ message: '当前网络不可用，请联网后重试' });
  await trouble({ raw: '<html>' });
  expect(await askForUser()).toMatchObject({ message: '请求出错' });
  await trouble({ status: 500, message: '服务器忙' });
  expect(await askForUser()).toMatchObject({ message: '服务器忙' });
  await trouble({ code: 1004, message: '登录已失效' });
  expect(await askForUser()).toBeUndefined();
  expect(getState().app.remindTokenCancellationMessage).toBe('登录已失效');
  expect(host.sent('ACTION_TOKEN_INVALID')).toHaveLength(1);
});
