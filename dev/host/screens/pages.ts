import { emit } from '../events';
import { avatar, element } from '../ui/element';
import { showPage } from '../ui/page';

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
    image !== undefined && avatar(image, 88),
    element('h2', {}, name || title),
    element('p', {}, text || '这个页面由原生应用显示'),
  );
  const page = showPage(title, [
    element('div', { className: 'body' }, card),
    element(
      'div',
      { className: 'foot' },
      element('button', { className: 'button main', onclick: () => page.close() }, '完成'),
    ),
  ]);
}

/** A web page; the app is told when the user comes back from it. */
export function openWebPage(url: string, title = '网页'): void {
  const frame = element('iframe', { src: url, title });
  frame.style.cssText = 'flex:1;border:0;width:100%;background:#fff';
  showPage(title, [frame], { onClose: () => emit('EVENT_USER_LEAVE_FROM_WEB', {}) });
}
