import type { HostCallback, HostModules } from '@/core/platform/hostTypes';
import { showDialog } from '../ui/dialog';

/** Kits that answer "not installed" once, when they are asked next. */
const notInstalled = new Set<string>();

/** The same account each time, so that the second sign-in finds the first one's user. */
const codeOf = (kit: string) => `stand-in-${kit.toLowerCase()}`;

function askUser(kit: string): Promise<boolean> {
  return new Promise((resolve) => {
    const refuseAndRemove = () => {
      notInstalled.add(kit);
      resolve(false);
    };
    showDialog(`${kit} 登录`, `允许使用你的 ${kit} 账号登录吗？`, [
      { label: '同意', main: true, run: () => resolve(true) },
      { label: '拒绝', run: () => resolve(false) },
      ...(kit === '微信' || kit === 'QQ' ? [{ label: '下次当作未安装', run: refuseAndRemove }] : []),
    ]);
  });
}

async function authorise(kit: string): Promise<string> {
  if (!(await askUser(kit))) throw new Error('cancelled');
  return codeOf(kit);
}

/** A kit that the host itself drives. */
export function hostLogin(kit: string) {
  return async (callback: HostCallback): Promise<void> => {
    if (await askUser(kit)) callback(null, JSON.stringify({ token: { tokenString: codeOf(kit) } }));
    else callback({ code: 1, message: 'cancelled' });
  };
}

const isInstalled = (kit: string) => async () => !notInstalled.delete(kit);

export const WeChatKit: HostModules['WeChatKit'] = {
  registerApp: async () => true,
  isInstalled: isInstalled('微信'),
  sendAuthRequest: async () => ({ code: await authorise('微信') }),
};

export const QQKit: HostModules['QQKit'] = {
  isInstalled: isInstalled('QQ'),
  login: async () => ({
    access_token: await authorise('QQ'),
    expires_in: 7_776_000,
    oauth_consumer_key: 'stand-in',
    openid: codeOf('QQ'),
  }),
};

let facebookToken: string | null = null;

export const FacebookKit: HostModules['FacebookKit'] = {
  logOut() {
    facebookToken = null;
  },
  async login() {
    facebookToken = (await askUser('Facebook')) ? codeOf('Facebook') : null;
    return { isCancelled: facebookToken === null };
  },
  currentAccessToken: async () => facebookToken,
};
