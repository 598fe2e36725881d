import { simpleApi } from '@/core/api/simpleApi';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { later, push } from '../events';
import { showSheet } from '../ui/dialog';
import { element } from '../ui/element';
import { showToast } from '../ui/toast';
import { giftPicture, gifts, type HostGift, rareGifts } from './giftPictures';

const SEND_TIME = 500;
const SUCCESS = 1000;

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

/** A post's totals after one more gift. */
declare global {
  interface Endpoints {
    '/host/gift': { body: { post_id: string; gift_type: string } };
  }
}

const addGift = (post_id: string, gift_type: string) =>
  new Promise((resolve) =>
    simpleApi.post(
      '/host/gift',
      { post_id, gift_type },
      (_code, _message, totals) => resolve(totals),
      () => resolve(undefined),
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
  const answer = async (code: number) => {
    const gift = { gift_type: chosen.type, gift_name: chosen.gift_name };
    const isForPost = code === SUCCESS && outcome === 'ACTION_SQUARE_SEND_GIFT_END';
    push(outcome, {
      ...params,
      ...gift,
      code,
      ...(isForPost && { gifts: await addGift(String(params.post_id), chosen.type) }),
    });
  };
  const send = () => {
    callback?.();
    later(() => {
      showToast(`送出了${chosen.gift_name}`, 1200);
      answer(SUCCESS);
    }, SEND_TIME);
  };
  const name = params.user_name || params.name;
  showSheet(
    name ? `送给 ${name}` : '送礼物',
    [grid],
    [
      { label: '赠送', main: true, run: send },
      { label: '余额不足时', run: () => answer(1011) },
      { label: '取消' },
    ],
  );
}
