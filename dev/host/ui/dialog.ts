import { element, hostLayer } from './element';

export interface Choice {
  label: string;
  main?: boolean;
  run?: () => void;
}

const note = '模拟宿主 · stand-in host';

/** Asks for one of a few choices in the middle of the screen. */
export function showDialog(title: string, text: string, choices: readonly Choice[]): void {
  const shade = element('div', { className: 'shade' });
  shade.append(
    element(
      'div',
      { className: 'dialog', role: 'dialog' },
      element('h2', {}, title),
      text && element('p', {}, text),
      choiceButtons(choices, () => shade.remove()),
      element('p', { className: 'note' }, note),
    ),
  );
  hostLayer().append(shade);
}

/** Slides content up from the bottom. A tap beside it closes it. */
export function showSheet(title: string, content: readonly Node[], choices: readonly Choice[]): void {
  const shade = element('div', { className: 'shade' });
  shade.onclick = ({ target }) => {
    if (target === shade) shade.remove();
  };
  shade.append(
    element(
      'div',
      { className: 'sheet', role: 'dialog' },
      element('h2', {}, title),
      ...content,
      choiceButtons(choices, () => shade.remove()),
      element('p', { className: 'note' }, note),
    ),
  );
  hostLayer().append(shade);
}

function choiceButtons(choices: readonly Choice[], close: () => void): HTMLElement {
  return element(
    'div',
    { className: 'buttons' },
    ...choices.map(({ label, main, run }) =>
      element(
        'button',
        {
          className: main ? 'button main' : 'button',
          onclick: () => {
            close();
            run?.();
          },
        },
        label,
      ),
    ),
  );
}
