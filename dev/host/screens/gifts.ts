import { simpleApi } from '@/core/api/simpleApi';
import type { GiftEnd, ServerRecord } from '@/core/platform/hostTypes';
import { later, push } from '../events';
import { showSheet } from '../ui/dialog';
import { element } from '../ui/element';
import { showToast } from '../ui/toast';
import { giftPicture, gifts, type HostGift, rareGifts } from './giftPictures';

const SEND_TIME = 500;
const SUCCESS = 1000;
const BALANCE_TOO_LOW = 1011;
const SERVICE_FAILED = 500;

export function sendGiftList(): void {
  push('ACTION_APP_SUPPORT_GIFTS', {
    datas: [...gifts, ...rareGifts].map((gift) => ({
      type: gift.type,
      gift_name: gift.gift_name,
      gift_image: giftPicture(gift),
    })),
  });
}

export function describeGift(type: string): string {
  const gift = gifts.find((entry) => entry.type === type);
  return JSON.stringify(gift ? { gift_image: giftPicture(gift) } : { gift_image: 'local' });
}

declare global {
  interface Endpoints {
    '/host/gift': { body: { post_id?: string; gift_type: string }; data: GiftEnd['gifts'] };
  }
}

type Payment = Pick<GiftEnd, 'code' | 'gifts'>;

/** Pays a gift. `gifts` are the new totals of the post that it is for. */
const payGift = (gift_type: string, post_id?: string) =>
  new Promise<Payment>((resolve) =>
    simpleApi.post(
      '/host/gift',
      { post_id, gift_type },
      (code, _message, totals) => resolve(post_id ? { code, gifts: totals } : { code }),
      () => resolve({ code: SERVICE_FAILED }),
    ),
  );

/** The outcome brings back the parameters, those of the performance trace among them. */
export function openGiftPanel(
  outcome: 'ACTION_SQUARE_SEND_GIFT_END' | 'ACTION_NATIVE_SEND_GIFT_END',
  params: ServerRecord,
  callback?: (...result: unknown[]) => void,
): void {
  let chosen: HostGift = gifts[0];
  const grid = element('div', { className: 'grid' });
  for (const gift of gifts) {
    const button = element(
      'button',
      { className: gift === chosen ? 'gift chosen' : 'gift' },
      element('img', { src: giftPicture(gift), alt: '' }),
      gift.gift_name,
    );
    button.onclick = () => {
      chosen = gift;
      grid.querySelector('.chosen')?.classList.remove('chosen');
      button.classList.add('chosen');
    };
    grid.append(button);
  }
  const answer = (result: Payment) =>
    push(outcome, { ...params, gift_type: chosen.type, gift_name: chosen.gift_name, ...result });
  const send = () => {
    callback?.();
    later(async () => {
      const post = outcome === 'ACTION_SQUARE_SEND_GIFT_END' ? String(params.post_id) : undefined;
      const result = await payGift(chosen.type, post);
      showToast(result.code === SUCCESS ? `送出了${chosen.gift_name}` : '礼物没有送出', 1200);
      answer(result);
    }, SEND_TIME);
  };
  const name = params.user_name || params.name;
  showSheet(
    name ? `送给 ${name}` : '送礼物',
    [grid],
    [
      { label: '赠送', main: true, run: send },
      { label: '余额不足时', run: () => answer({ code: BALANCE_TOO_LOW }) },
      { label: '取消' },
    ],
  );
}
