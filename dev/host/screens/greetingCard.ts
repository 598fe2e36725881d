import { SUCCESS } from '@/constants/resultCodes';
import { simpleApi } from '@/core/api/simpleApi';
import type { HostMessages, HostPushes } from '@/core/platform/hostTypes';
import { formatDate } from '@/core/utils/dateUtils';
import { push } from '../events';
import { showDialog } from '../ui/dialog';
import { showToast } from '../ui/toast';

declare global {
  interface Endpoints {
    '/host/birthday_card': { body: HostPushes['ACTION_SET_BLESS_CONFIG_SUCCESS'] };
  }
}

/** The real host takes the payment and lets the user choose the hour of delivery. */
export function sendGreetingCard({ user, bless_config }: HostMessages['ACTION_SET_BLESS_CONFIG']): void {
  const card = {
    event_id: user.event_id ?? '',
    theme_type: bless_config.type,
    send_time_str: formatDate(user.birthday_time || Date.now(), 'yyyy-MM-dd 09:00'),
  };
  const refuse = () => showToast('贺卡没有送出', 1200);
  const send = () =>
    simpleApi.post(
      '/host/birthday_card',
      card,
      (code) => (code === SUCCESS ? push('ACTION_SET_BLESS_CONFIG_SUCCESS', card) : refuse()),
      refuse,
    );
  showDialog('生日祝福', `把「${bless_config.name}」送给 ${user.name}`, [
    { label: '取消' },
    { label: '确认赠送', main: true, run: send },
  ]);
}
