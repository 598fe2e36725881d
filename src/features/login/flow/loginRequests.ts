import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { deviceIdentity } from '@/core/store/state/deviceIdentity';
import type { RootState } from '@/core/store/types';
import type { Credential } from '../shared/kits/thirdLogiManager';

declare global {
  interface Endpoints {
    '/auth/qq/callback': { body: Todo; data: Todo; others: Todo };
    '/auth/weixin/callback': { body: Todo; data: Todo; others: Todo };
    '/auth/apple': { body: Todo; data: Todo; others: Todo };
    '/auth/huawei/callback': { body: Todo; data: Todo; others: Todo };
    '/auth/facebook': { body: Todo; data: Todo; others: Todo };
    '/auth/google/callback': { body: Todo; data: Todo; others: Todo };
    '/auth/line': { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_CAPTCHA_ID_LOGIN]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_CAPTCHA_PHONE_LOGIN]: { body: Todo; data: Todo; others: Todo };
  }
}

export interface LoginRequest {
  api: string;
  method: 'GET' | 'POST';
  body: { [field: string]: unknown };
}

type Fields = { [field: string]: unknown };

interface KitEndpoint {
  api: string;
  method?: 'GET';
  /** In the order of merging: of two fields with one name the later one is sent. */
  body: (credential: Credential, adjust: Fields) => Fields;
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

const adjustOf = ({ adjust }: RootState): Fields => adjust.adjustData.toJS();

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
  const body: Fields = {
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
