import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import type { Question } from '@/core/api/apiTypes';
import type { AdjustFields } from '@/core/store/state/adjustReducer';
import { deviceIdentity } from '@/core/store/state/deviceIdentity';
import type { RootState } from '@/core/store/types';
import type { SignedInUser } from '@/socialData/serverUser';
import type { Credential } from '../shared/kits/thirdLogiManager';

declare global {
  interface Endpoints {
    '/auth/qq/callback': KitLogin;
    '/auth/weixin/callback': KitLogin;
    '/auth/apple': KitLogin;
    '/auth/huawei/callback': KitLogin;
    '/auth/facebook': KitLogin;
    '/auth/google/callback': KitLogin;
    '/auth/line': KitLogin;
    [apiPaths.API_CAPTCHA_ID_LOGIN]: AccountLogin;
    [apiPaths.API_CAPTCHA_PHONE_LOGIN]: AccountLogin;
  }
}

interface KitLogin {
  body: Credential & Partial<AdjustFields> & { captcha_result?: string };
  data: SignedInUser | null;
}

interface AccountLogin {
  body: AccountLoginParams &
    AdjustFields & { did: string; did_name: string; captcha_result?: string; engine?: string };
  data: SignedInUser | null;
}

type KitPath =
  `/auth/${'qq' | 'weixin' | 'huawei' | 'google'}/callback` | '/auth/apple' | '/auth/facebook' | '/auth/line';
type AccountPath = typeof apiPaths.API_CAPTCHA_ID_LOGIN | typeof apiPaths.API_CAPTCHA_PHONE_LOGIN;

export type LoginPath = KitPath | AccountPath;
export type LoginRequest = Question<LoginPath> & { method: 'GET' | 'POST' };

interface KitEndpoint {
  api: KitPath;
  method?: 'GET';
  /** In the order of merging: of two fields with one name the later one is sent. */
  body: (credential: Credential, adjust: AdjustFields) => KitLogin['body'];
}

const withIdToken: KitEndpoint['body'] = (credential, adjust) => ({
  id_token: credential.code,
  ...adjust,
  ...credential,
});

const kitEndpoints: { [loginType: string]: KitEndpoint | undefined } = {
  [Constant.QQ_LOGIN]: {
    api: '/auth/qq/callback',
    body: (credential, adjust) => ({ ...credential, ...adjust }),
  },
  [Constant.WE_CHAT_LOGIN]: {
    api: '/auth/weixin/callback',
    method: 'GET',
    body: (credential, adjust) => ({ code: credential.code, ...adjust, ...credential }),
  },
  [Constant.APPLE_ID_LOGIN]: {
    api: '/auth/apple',
    body: (credential, adjust) => ({ ...credential, ...adjust }),
  },
  [Constant.HUAWEI_LOGIN]: {
    api: '/auth/huawei/callback',
    body: (credential, adjust) => ({ ...adjust, ...credential }),
  },
  [Constant.FACEBOOK_LOGIN]: {
    api: '/auth/facebook',
    body: (credential, adjust) => ({ access_token: credential.code, ...adjust, ...credential }),
  },
  [Constant.GOOGLE_LOGIN]: { api: '/auth/google/callback', body: withIdToken },
  [Constant.LINE_LOGIN]: { api: '/auth/line', body: withIdToken },
};

const adjustOf = ({ adjust }: RootState): AdjustFields => adjust.adjustData.toObject();

/** The login with what an outside kit answered; none for a type that has no kit. */
export function kitLogin(
  state: RootState,
  type: string,
  credential: Credential,
  captchaResult = '',
): LoginRequest | undefined {
  const endpoint = kitEndpoints[type];
  if (!endpoint) return undefined;
  const body = endpoint.body(credential, adjustOf(state));
  if (captchaResult) body.captcha_result = captchaResult;
  return { api: endpoint.api, method: endpoint.method ?? 'POST', body };
}

export interface AccountLoginParams {
  /** The full number: "+", the dial code and the number as typed. */
  phone?: string;
  uid?: string | number;
  password: string;
  /** Added by the steps that the server asked for. */
  validate?: string;
  validateEngine?: string;
  gesturePassword?: string;
  isWhiteDid?: boolean;
  loginType?: string;
}

/** The login of a phone number or an account ID. */
export function accountLogin(
  state: RootState,
  type: string,
  params: AccountLoginParams,
  captchaResult = '',
  engine = '',
): LoginRequest {
  const body: AccountLogin['body'] = {
    ...deviceIdentity(state),
    isWhiteDid: Boolean(params.isWhiteDid),
    ...adjustOf(state),
    ...params,
  };
  if (captchaResult) body.captcha_result = captchaResult;
  if (engine) body.engine = engine;
  const api = type === Constant.ID_LOGIN ? apiPaths.API_CAPTCHA_ID_LOGIN : apiPaths.API_CAPTCHA_PHONE_LOGIN;
  return { api, method: 'POST', body };
}
