import { openServicePage } from '@/core/host/openServicePage';

/** Has the host open the page that sells the VIP membership. */
export function openVipPage(): void {
  openServicePage('/hl/app/vip?hideBack=true&show_close=1&push=1');
}
