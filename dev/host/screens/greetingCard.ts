import type { HostMessages } from '@/platform/hostTypes';
import { formatDate } from '@/utils/dateUtils';
import { push } from '../events';
import { showDialog } from '../ui/dialog';

/** The real host takes the payment and lets the user choose the hour of delivery. */
export function sendGreetingCard({ user, bless_config }: HostMessages['ACTION_SET_BLESS_CONFIG']): void {
  const send = () =>
    push('ACTION_SET_BLESS_CONFIG_SUCCESS', {
      event_id: user.event_id ?? '',
      theme_type: bless_config.type,
      send_time_str: formatDate(user.birthday_time || Date.now(), 'yyyy-MM-dd 09:00'),
    });
  showDialog('生日祝福', `把「${bless_config.name}」送给 ${user.name}`, [
    { label: '取消' },
    { label: '确认赠送', main: true, run: send },
  ]);
}
