/*
 * Checks what becomes of answers that arrive for a sign-in that has expired, been banned, been
 * replaced or ended. Each test builds a signed-in store with a fixed server answer, sends requests
 * through callAnyApi and calls settle before it looks at the state and at what the recording host
 * received. A new host is installed before each test, so messages don't carry over; the iOS cases
 * and the one with several requests install their own to control its answers.
 */
import { callAnyApi } from '@/core/api/callApi';
import { userInfo } from '@/socialData/state/userActions';
import { hua, installHost, ok, onEmptyPhone, type RecordingHost, setPlatform } from '@/testing';
import { signedInStore } from '@/testing/requests';

let host: RecordingHost;

/**
 * Even with 0 ms the async variant lets pending promises run, which the answers need in order to
 * reach the store.
 */
const settle = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

onEmptyPhone();
beforeEach(() => {
  host = installHost();
});

describe('an expired sign-in', () => {
  const expired = () => ({ json: { code: 1004, message: '请重新登录' } });

  test('on Android: the host is told and the user asked, once', async () => {
    const { dispatch, types, getState } = signedInStore(expired);
    const targets = { success: jest.fn(), fail: jest.fn(), done: jest.fn() };
    dispatch(callAnyApi({ api: '/x', ...targets }));
    await settle();
    // The second request goes out after the first expiry has been dealt with, and must not tell
    // the host or the user again.
    dispatch(callAnyApi({ api: '/y', ...targets }));
    await settle();
    expect(host.messages).toEqual([{ action: 'ACTION_TOKEN_INVALID', params: {}, type: 'RN_Native' }]);
    expect(types().filter((type) => type === 'SHOW_APP_TOKEN_CANCELLATION')).toHaveLength(1);
    expect(getState().app.remindTokenCancellationMessage).toBe('请重新登录');
    expect(targets.success).not.toHaveBeenCalled();
    expect(targets.fail).not.toHaveBeenCalled();
    // Neither success nor fail hears of an expired sign-in, but done runs for both requests, so a
    // caller can still end its waiting there.
    expect(targets.done).toHaveBeenCalledTimes(2);
  });

  test.each([
    ['{"allow":true}', true],
    ['{"allow":false}', false],
    ['', false],
  ])('on iOS the host decides whether a dialog may open: %s', async (answer, opens) => {
    setPlatform('ios');
    // The host answers through a callback with JSON text as the second argument.
    host = installHost({ checkReactModalAllowed: (_options, callback) => callback(null, answer) });
    const { dispatch, getState } = signedInStore(expired);
    dispatch(callAnyApi({ api: '/x', success: 'X' }));
    await settle();
    expect(host.calls).toMatchObject([
      { name: 'checkReactModalAllowed', args: ['{"force":true}', expect.anything()] },
    ]);
    expect(getState().app.remindTokenCancellationModalVisible).toBe(opens);
    // The toast comes in all three cases; the host's answer decides just about the dialog.
    expect(host.toasts()).toEqual(['请重新登录']);
  });

  test.each(['android', 'ios'] as const)('on %s requests under way tell of it once', async (platform) => {
    setPlatform(platform);
    const answers: (() => void)[] = [];
    host = installHost({
      // Answers are held back, so that all three requests have expired before the host replies to
      // any question. That is the moment at which several notices could slip through.
      checkReactModalAllowed: (_options, callback) => answers.push(() => callback(null, '{"allow":false}')),
    });
    const { dispatch } = signedInStore(expired);
    for (const api of ['/a', '/b', '/c']) dispatch(callAnyApi({ api, success: 'X' }));
    await settle();
    for (const answer of answers) answer();
    await settle();
    // Android tells the host and iOS shows a toast, as the tests above have it, so the sum of both
    // must be one on either platform.
    expect([...host.sent('ACTION_TOKEN_INVALID'), ...host.toasts()]).toHaveLength(1);
  });

  test('one that has been replaced since expires nothing', async () => {
    const { dispatch, getState } = signedInStore(expired);
    dispatch(callAnyApi({ api: '/x', success: 'X' }));
    // The new sign-in lands before settle delivers the answer, which therefore speaks of a token
    // no longer in use.
    dispatch(userInfo({ ...hua, token: { access_token: hua.token } }, true));
    await settle();
    expect(getState().app.remindTokenCancellationModalVisible).toBe(false);
    expect(host.sent('ACTION_TOKEN_INVALID')).toEqual([]);
  });

  test('without a user nobody is asked', async () => {
    const { dispatch, getState } = signedInStore(expired);
    // Here the sign-out comes before the request, so there is no sign-in left that could expire.
    dispatch({ type: 'USER_LOGOUT' });
    dispatch(callAnyApi({ api: '/x', success: 'X' }));
    await settle();
    expect(getState().app.remindTokenCancellationModalVisible).toBe(false);
    expect(host.messages).toEqual([]);
  });
});

test('a banned user sees why', async () => {
  const { dispatch, getState } = signedInStore(() => ({ json: { code: 1301, message: '账号已封禁' } }));
  dispatch(callAnyApi({ api: '/x', success: 'X', fail: 'FAILED' }));
  await settle();
  expect(getState().app).toMatchObject({
    remindBanCancellationModalVisible: true,
    remindBanCancellationMessage: '账号已封禁',
  });
});

test('what arrives after a sign-out reaches neither the next user nor a toast', async () => {
  // One request succeeds and the other fails, so that both ways an answer can take are covered.
  const { dispatch, actions, getState } = signedInStore(({ url }) =>
    url.endsWith('/gold') ? ok({ gold: 5 }) : { json: { code: 1005, message: '余额不足' } },
  );
  const done = jest.fn();
  for (const api of ['/gold', '/gift']) dispatch(callAnyApi({ api, success: 'GOT', loading: true, done }));
  // Must stand between the requests and settle: both are under way when the user leaves.
  dispatch({ type: 'USER_LOGOUT' });
  await settle();
  expect(actions.filter(({ type }) => type === 'GOT')).toEqual([]);
  expect(host.toasts()).toEqual([]);
  expect(done).toHaveBeenCalledTimes(2);
  // The two requests were counted as loading; unless they are counted down after the sign-out too,
  // the next user would start with a loading state that never ends.
  expect(getState().loading.count).toBe(0);
});
