/*
 * Sends a login request and a plain action through a store with the logger, then searches all that
 * console.log got. Each value that must stay hidden contains the word "secret", so one search
 * finds a leak.
 */
import { callAnyApi } from '@/core/api/callApi';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { createTestStore, installHost, installHttp, ming } from '@/testing';
import { logger } from './logger';

test('it prints actions and what they changed, but no password and no token', async () => {
  installHost();
  installHttp(() => ({ json: { code: 1000, data: { ...ming, token: { access_token: 'secret-1' } } } }));
  const print = jest.spyOn(console, 'log').mockImplementation(() => {});
  const { dispatch, actions } = createTestStore({}, [apiMiddleware, logger]);
  // The note holds the characters that end a JSON string and object, so masking a request key must
  // not stop there.
  const body = { phone: '912', password: 'secret-2', note: '"},' };
  await new Promise<void>((done) => {
    dispatch(
      callAnyApi({
        api: '/login?token=secret-3',
        body,
        success: 'LOGGED_IN',
        loading: true,
        done: () => done(),
      }),
    );
  });
  dispatch({ type: 'user_info', data: ming, token: 'secret-4' });

  const printed = JSON.stringify(print.mock.calls);
  print.mockRestore();
  for (const text of ['REQUEST_BEGIN', '/login', 'LOGGED_IN', '小明', 'lastRequest', '912']) {
    expect(printed).toContain(text);
  }
  expect(printed).not.toContain('secret');
  // Masking works on a copy: the action itself keeps the real password.
  expect(actions.find(({ type }) => type === 'LOGGED_IN')?.payload.body.password).toBe('secret-2');
});
