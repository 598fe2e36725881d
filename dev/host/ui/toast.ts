import { element, hostLayer } from './element';

let shown: HTMLElement | undefined;

/** One at a time, as on a phone. */
export function showToast(message: string, time: number): void {
  shown?.remove();
  const toast = element('div', { className: 'toast', role: 'status' }, String(message));
  shown = toast;
  hostLayer().append(toast);
  setTimeout(() => toast.remove(), time);
}
