import { launchProps } from '../../web/launchProps';
import { push } from '../events';
import { signedInUser } from '../signedIn';
import { showDialog } from '../ui/dialog';

/** Offers a made-up address, and tells the service and the app when it is taken. */
export function bindEmail(): void {
  const { uid, token } = signedInUser() as { uid?: number; token?: string | { access_token: string } };
  const email = `${uid}@example.com`;
  const bind = async () => {
    await fetch(`${launchProps().host}/bind_email/bind`, {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        'x-access-token': (typeof token === 'string' ? token : token?.access_token) ?? '',
      },
      body: JSON.stringify({ email }),
    }).catch(() => {});
    push('ACTION_UPDATE_BINDEDEMAIL', { cur_email: email });
  };
  showDialog('绑定邮箱', email, [{ label: '完成绑定', main: true, run: bind }, { label: '暂不绑定' }]);
}
