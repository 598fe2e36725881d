import { hostCalls, standInForHost } from '@/core/platform/host';
import type { HostCallback } from '@/core/platform/hostTypes';
import { installHost, setPlatform } from '@/testing';
import { thirdLogiManager } from './thirdLogiManager';

const answer =
  (error: unknown, result?: unknown) =>
  (...args: any[]) =>
    args.at(-1)(error, result);
const androidToken = answer(null, JSON.stringify({ token: { tokenString: 't' } }));

async function authorise(loginType: string) {
  const onAuthorised = jest.fn();
  thirdLogiManager(loginType, onAuthorised);
  await new Promise(setImmediate);
  return onAuthorised.mock.calls.map(([credential]) => credential);
}

const qqAnswer = { access_token: 'a', expires_in: 1, oauth_consumer_key: 'k', openid: 'o' };
const refuse = () => Promise.reject(new Error('no'));
const isInstalled = async () => true;
const isMissing = async () => false;

type Outcome = { credential?: object; toast?: string };
type Case = [name: string, type: string, modules: object, outcome: Outcome];

const onAndroid: Case[] = [
  [
    'WeChat',
    'we_chat_login',
    { WeChatKit: { isInstalled, sendAuthRequest: async () => ({ code: 'c', country: 'x' }) } },
    { credential: { code: 'c' } },
  ],
  [
    'WeChat is missing',
    'we_chat_login',
    { WeChatKit: { isInstalled: isMissing } },
    { toast: '未安装微信或版本过低' },
  ],
  ['WeChat refused', 'we_chat_login', { WeChatKit: { isInstalled, sendAuthRequest: refuse } }, {}],
  [
    'QQ',
    'qq_login',
    { QQKit: { isInstalled, login: async () => ({ ...qqAnswer, more: 1 }) } },
    { credential: qqAnswer },
  ],
  ['QQ can not tell', 'qq_login', { QQKit: { isInstalled: refuse } }, { toast: '未安装QQ或版本过低' }],
  ['QQ refused', 'qq_login', { QQKit: { isInstalled, login: refuse } }, {}],
  [
    'Facebook',
    'facebook_login',
    {
      FacebookKit: {
        logOut() {},
        login: async () => ({ isCancelled: false }),
        currentAccessToken: async () => 'f',
      },
    },
    { credential: { code: 'f' } },
  ],
  [
    'Facebook cancelled',
    'facebook_login',
    {
      FacebookKit: {
        logOut() {},
        login: async () => ({ isCancelled: true }),
        currentAccessToken: async () => 'old',
      },
    },
    {},
  ],
  [
    'Facebook failed',
    'facebook_login',
    { FacebookKit: { logOut() {}, login: refuse } },
    { toast: '授权失败,请检查您的Facebook是否可用' },
  ],
  [
    'Google',
    'google_login',
    { NativeJSModule: { googleLogin: androidToken } },
    { credential: { code: 't' } },
  ],
  ['Google on an old host', 'google_login', { NativeJSModule: {} }, { toast: '方法不可用' }],
  [
    'Line failed',
    'line_login',
    { NativeJSModule: { lineLogin: answer({ code: 2000 }) } },
    { toast: '授权失败,请检查您的Line账号是否可用' },
  ],
  [
    'Huawei',
    'huawei_login',
    { NativeJSModule: { huaweiLogin: androidToken } },
    { credential: { code: 't' } },
  ],
  ['Huawei without a token', 'huawei_login', { NativeJSModule: { huaweiLogin: answer(null, '{}') } }, {}],
  ['Apple', 'apple_id_login', { AppleLoginManager: { login: answer(null, { user: 'a' }) } }, {}],
];

const token = { tokenString: 't', userID: 'u' };
const onIOS: Case[] = [
  [
    'WeChat',
    'we_chat_login',
    {
      WeChatKit: { isInstalled },
      WeixinLoginManager: { sendAuthRequest: answer({ errCode: 0, code: 'c' }) },
    },
    { credential: { code: 'c' } },
  ],
  [
    'WeChat closed',
    'we_chat_login',
    {
      WeChatKit: { isInstalled },
      WeixinLoginManager: { sendAuthRequest: answer({ errCode: -2, errStr: '取消' }) },
    },
    {},
  ],
  [
    'WeChat failed',
    'we_chat_login',
    {
      WeChatKit: { isInstalled },
      WeixinLoginManager: { sendAuthRequest: answer({ errCode: -4, errStr: '被拒绝' }) },
    },
    { toast: '被拒绝' },
  ],
  [
    'Facebook',
    'facebook_login',
    { FacebookLoginManager: { logOut() {}, login: answer(null, { token }) } },
    { credential: { ...token, code: 't' } },
  ],
  [
    'Google',
    'google_login',
    { GoogleLoginManager: { login: answer(null, { token: { idToken: 'i' } }) } },
    { credential: { code: 'i' } },
  ],
  ['Google closed', 'google_login', { GoogleLoginManager: { login: answer({ code: 2000 }) } }, {}],
  [
    'Line failed',
    'line_login',
    { LineLoginManager: { login: answer({ code: 1 }) } },
    { toast: '授权失败,请检查您的Line账号是否可用' },
  ],
  [
    'Apple',
    'apple_id_login',
    { AppleLoginManager: { login: answer(null, { user: 'a' }) } },
    { credential: { user: 'a' } },
  ],
  ['Huawei', 'huawei_login', {}, { toast: '方法不可用' }],
];

describe.each([
  ['android' as const, onAndroid],
  ['ios' as const, onIOS],
])('on %s', (platform, cases) => {
  test.each(cases)('%s', async (_name, type, modules, { credential, toast }) => {
    setPlatform(platform);
    const host = installHost();
    const { NativeJSModule, ...kits } = modules as { NativeJSModule?: { [call: string]: HostCallback } };
    // The messages still go to the recording host.
    const { sendMessageToNative } = hostCalls()!;
    if (NativeJSModule) standInForHost({ NativeJSModule: { ...NativeJSModule, sendMessageToNative } as any });
    standInForHost(kits);

    expect(await authorise(type)).toEqual(credential ? [credential] : []);
    expect(host.toasts()).toEqual(toast ? [toast] : []);
  });
});

test('a way to sign in without a kit is authorised at once, and counted like the others', () => {
  setPlatform('android');
  const host = installHost();
  const onAuthorised = jest.fn();
  thirdLogiManager('guest_login', onAuthorised);
  expect(onAuthorised.mock.calls).toEqual([[{}]]);
  expect(host.calls).toEqual([{ name: 'uMengReport', args: ['guest_login'] }]);
});
