import { push } from '../events';
import { element, hostLayer } from './element';

let open = 0;

export interface HostPage {
  close: () => void;
  readonly isOpen: boolean;
}

/** Covers the app with a page of the host, and tells the app when it is covered and when it shows again. */
export function showPage(
  title: string,
  content: readonly Node[],
  { look = '', onClose }: { look?: string; onClose?: () => void } = {},
): HostPage {
  const close = () => {
    if (!page.isConnected) return;
    page.remove();
    onClose?.();
    open -= 1;
    if (open === 0) push('ACTION_RN_VIEW_DIDAPPEAR');
  };
  const bar = element(
    'div',
    { className: 'bar' },
    element('button', { className: 'back', ariaLabel: '返回', onclick: close }, '‹'),
    element('b', {}, title),
    element('span', { className: 'mark' }, '模拟 stand-in'),
  );
  const page = element('section', { className: `page ${look}`, ariaLabel: title }, bar, ...content);
  hostLayer().append(page);
  open += 1;
  if (open === 1) push('ACTION_RN_VIEW_DIDDISAPPEAR');
  return {
    close,
    get isOpen() {
      return page.isConnected;
    },
  };
}
