import { Constant } from '@/constants/constant';
import { onErrorReport, onStatistics } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { hostModule } from '@/core/platform/host';
import type { HostCallback, HostError, KitToken, ServerRecord } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';

/** What the service needs to sign the user in; each kit has fields of its own. */
export type Credential = ServerRecord & { code?: string };

/** Answers nothing when the user cancelled, or when the reason has been told. */
type Kit = () => Promise<Credential | undefined>;

const tell = (text: string): undefined => void toast(text);
const refused = (name: string) => tell(`授权失败,请检查您的${name}账号是否可用`);

/** Both platforms' managers end with this code when the user only closed the kit. */
const CLOSED = 2000;
const isClosed = (error: HostError) => typeof error === 'object' && error?.code === CLOSED;

const answerOf = <Result>(ask: (callback: HostCallback<Result>) => void) =>
  new Promise<{ error: HostError; result?: Result }>((resolve) => {
    ask((error, result) => resolve({ error, result }));
  });

const withCode = (code: string | null | undefined) => (code ? { code } : undefined);

const weChat: Kit = async () => {
  const kit = hostModule('WeChatKit');
  if (!(await kit?.isInstalled?.())) return tell('未安装微信或版本过低');
  if (!isIOS()) return withCode((await kit?.sendAuthRequest?.('snsapi_userinfo', '123'))?.code);

  const { errCode, code, errStr } = await new Promise<{ errCode?: number; code?: string; errStr?: string }>(
    (resolve) => hostModule('WeixinLoginManager')?.sendAuthRequest?.('snsapi_userinfo', '123', resolve),
  );
  if (errCode === 0 && code) return { code };
  return errCode !== -2 && errStr ? tell(errStr) : undefined;
};

const qq: Kit = async () => {
  const kit = hostModule('QQKit');
  const isInstalled = await kit?.isInstalled?.().catch(() => false);
  if (!isInstalled) return tell('未安装QQ或版本过低');
  const answer = await kit?.login?.('get_simple_userinfo');
  if (!answer) return undefined;
  const { access_token, expires_in, oauth_consumer_key, openid } = answer;
  return { access_token, expires_in, oauth_consumer_key, openid };
};

/** Logged out first, so that another account can be chosen. */
const facebook: Kit = async () => {
  if (isIOS()) {
    const kit = hostModule('FacebookLoginManager');
    kit?.logOut?.();
    const { error, result } = await answerOf<KitToken>((callback) => kit?.login?.('facebook', callback));
    if (error) return isClosed(error) ? undefined : refused('Facebook');
    const token = result?.token;
    return token?.tokenString ? { ...token, code: token.tokenString } : undefined;
  }
  try {
    const kit = hostModule('FacebookKit');
    kit?.logOut?.();
    const answer = await kit?.login?.(['public_profile']);
    return answer?.isCancelled ? undefined : withCode(await kit?.currentAccessToken?.());
  } catch (error) {
    onErrorReport('Facebook获取授权失败----->', error);
    return tell('授权失败,请检查您的Facebook是否可用');
  }
};

/** A kit that Android's host drives itself. */
async function androidLogin(method: 'googleLogin' | 'lineLogin' | 'huaweiLogin', name: string) {
  const host = isIOS() ? undefined : hostModule('NativeJSModule');
  if (!host?.[method]) return tell('方法不可用');
  const { error, result } = await answerOf<string>((callback) => host[method]?.(callback));
  return error ? refused(name) : withCode(JSON.parse(result ?? '{}')?.token?.tokenString);
}

const google: Kit = async () => {
  if (!isIOS()) return androidLogin('googleLogin', 'Google');
  const { error, result } = await answerOf<KitToken>((callback) =>
    hostModule('GoogleLoginManager')?.login?.('google', callback),
  );
  if (error) return isClosed(error) ? undefined : refused('Google');
  return withCode(result?.token?.idToken);
};

const line: Kit = async () => {
  if (!isIOS()) return androidLogin('lineLogin', 'Line');
  const { error, result } = await answerOf<KitToken>((callback) =>
    hostModule('LineLoginManager')?.login?.('line', callback),
  );
  if (error) return isClosed(error) ? undefined : refused('Line');
  return withCode(result?.token?.tokenString);
};

const apple: Kit = async () => {
  if (!isIOS()) return undefined;
  const { error, result } = await answerOf<ServerRecord>((callback) =>
    hostModule('AppleLoginManager')?.login?.('apple', callback),
  );
  return error ? (isClosed(error) ? undefined : refused('Apple')) : result;
};

const kits: { [loginType: string]: Kit | undefined } = {
  [Constant.WE_CHAT_LOGIN]: weChat,
  [Constant.QQ_LOGIN]: qq,
  [Constant.FACEBOOK_LOGIN]: facebook,
  [Constant.GOOGLE_LOGIN]: google,
  [Constant.LINE_LOGIN]: line,
  [Constant.APPLE_ID_LOGIN]: apple,
  [Constant.HUAWEI_LOGIN]: () => androidLogin('huaweiLogin', 'HUAWEI'),
};

/**
 * Asks an outside kit to authorise the user. `onAuthorised` gets what the service needs, or is never called:
 * the user has been told why, or has cancelled. Ways to sign in without a kit are authorised at once.
 */
export function thirdLogiManager(loginType: string, onAuthorised: (credential: Credential) => void): void {
  const kit = kits[loginType];
  if (kit)
    kit().then(
      (credential) => credential && onAuthorised(credential),
      () => {},
    );
  else onAuthorised({});
  onStatistics(loginType);
}
