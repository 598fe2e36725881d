import { tranlationText } from '@/core/language/tranlation';
import type { VipInfo } from '@/socialData/serverUser';

/** The days of a gift card come after those that were bought. */
export function vipTimeLeft({ left_days, gift_card_left_days = 0 }: VipInfo): string {
  const gifted = gift_card_left_days > 0 ? `+${gift_card_left_days}` : '';
  if (left_days) return tranlationText('(%1$s天后到期)').replace('%1$s', left_days + gifted);
  return tranlationText(gifted ? `(今天到期${gifted}天)` : '(今天到期)');
}
