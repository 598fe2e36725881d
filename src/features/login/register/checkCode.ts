import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { simpleApi } from '@/core/api/simpleApi';
import { toast } from '@/core/host/toast';

declare global {
  interface Endpoints {
    [apiPaths.API_CHECK_VERIFY]: { body: { phone: string; code: string } };
  }
}

export const OFFLINE = '网络异常，请检查您的网络连接';

/** What would end a value of the query or begin another one. The "+" of a number stays: the server knows it so. */
const escapeValue = (text: string) => text.replace(/[&#%\s]/g, encodeURIComponent);

/** Has the server check the code of a text message, and tells why it is wrong. */
export function checkCode(phone: string, code: string, onEnd: (isRight: boolean) => void): void {
  const query = `phone=${escapeValue(phone)}&code=${escapeValue(code)}`;
  const refuse = (message = OFFLINE) => {
    onEnd(false);
    toast(message);
  };
  simpleApi.get(
    `${apiPaths.API_CHECK_VERIFY}?${query}`,
    (answer, message) => (answer === SUCCESS ? onEnd(true) : refuse(message || '验证码错误，请重新输入')),
    () => refuse(),
  );
}
