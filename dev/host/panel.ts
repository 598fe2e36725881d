import type { BridgeOptions, HostEvents, HostPushes } from '@/core/platform/hostTypes';
import { emit, push } from './events';
import { examples } from './examples';
import { type LogEntry, log, watchLog } from './log';
import { element, hostLayer } from './ui/element';
import { showToast } from './ui/toast';

const SHOWN_ENTRIES = 60;

let panel: HTMLElement | undefined;

/** Ctrl+` opens and closes the panel; `?panel` in the address adds a button for it. */
export function preparePanel(): void {
  addEventListener('keydown', (event) => {
    if (event.ctrlKey && event.code === 'Backquote') togglePanel();
  });
  if (new URLSearchParams(location.search).has('panel')) {
    hostLayer().append(
      element('button', { className: 'opener', title: 'Host panel', onclick: togglePanel }, '⇄'),
    );
  }
}

function togglePanel(): void {
  if (panel) {
    panel.remove();
    panel = undefined;
    watchLog(undefined);
    return;
  }
  const list = element('div', { className: 'log' }, ...log.slice(-SHOWN_ENTRIES).reverse().map(drawEntry));
  watchLog((entry) => {
    list.prepend(drawEntry(entry));
    if (list.childElementCount > SHOWN_ENTRIES) list.lastElementChild?.remove();
  });
  panel = element(
    'div',
    { className: 'panel' },
    element(
      'header',
      {},
      element('b', {}, 'Host: what the app asked'),
      element('button', { onclick: togglePanel, ariaLabel: 'Close' }, '×'),
    ),
    list,
    ...sender(),
  );
  hostLayer().append(panel);
}

function drawEntry({ name, data }: LogEntry): HTMLElement {
  return element(
    'details',
    {},
    element('summary', {}, name),
    element('pre', {}, JSON.stringify(data, null, 1)),
  );
}

/** The examples and a text to change them in before they are sent. */
function sender(): HTMLElement[] {
  const text = element('textarea', { spellcheck: false, ariaLabel: 'Event' });
  const choice = element(
    'select',
    { ariaLabel: 'Example' },
    ...examples.map(({ title }) => element('option', {}, title)),
  );
  const load = () => {
    const { title: _title, ...content } = examples[choice.selectedIndex];
    text.value = JSON.stringify(content, null, 1);
  };
  choice.onchange = load;
  load();
  const send = element('button', { className: 'send', onclick: () => sendExample(text.value) }, 'Send');
  return [element('header', {}, choice, send), text];
}

type Sendable =
  | { action: keyof HostPushes; params?: never; options?: BridgeOptions }
  | { action?: undefined; event: keyof HostEvents; payload: never };

function sendExample(json: string): void {
  let example: Sendable;
  try {
    example = JSON.parse(json);
  } catch {
    showToast('That is no JSON', 1500);
    return;
  }
  if (example.action) push(example.action, example.params, example.options);
  else emit(example.event, example.payload);
}
