import { simpleApi } from '@/core/api/simpleApi';
import { emit } from '../events';
import { avatar, element } from '../ui/element';
import { showPage } from '../ui/page';
import { waysOn } from './waysOn';

declare global {
  interface Endpoints {
    '/host/family': { data: { name?: string; image?: string; desc?: string } | null };
  }
}

/** Somebody or something of the app, as far as the app named it. */
export interface CardContent {
  title: string;
  name?: string | null;
  image?: string | null;
  text?: string;
}

/** Stands for a page that only the real host can draw. */
export function openCard({ title, name, image, text }: CardContent): void {
  const card = element(
    'div',
    { className: 'card' },
    image !== undefined && avatar(image ?? undefined, 88),
    element('h2', {}, name || title),
    element('p', {}, text || '这个页面由原生应用显示'),
  );
  const page = showPage(title, [
    element('div', { className: 'body' }, card),
    element(
      'div',
      { className: 'foot buttons' },
      ...waysOn(title, () => page.close()),
      element('button', { className: 'button main', onclick: () => page.close() }, '完成'),
    ),
  ]);
}

export function openFamily(id: string): void {
  const title = '家族主页';
  simpleApi.get(
    `/host/family?id=${encodeURIComponent(id)}`,
    (_code, _message, family) =>
      openCard({ title, name: family?.name, image: family?.image, text: family?.desc }),
    () => openCard({ title }),
  );
}

/** A web page; the app is told when the user comes back from it. */
export function openWebPage(url: string, title = '网页'): void {
  const frame = element('iframe', { src: url, title });
  frame.style.cssText = 'flex:1;border:0;width:100%;background:#fff';
  const ways = waysOn(new URL(url, location.href).pathname, () => page.close());
  const foot = ways.length > 0 ? [element('div', { className: 'foot buttons' }, ...ways)] : [];
  const page = showPage(title, [frame, ...foot], { onClose: () => emit('EVENT_USER_LEAVE_FROM_WEB', {}) });
}
