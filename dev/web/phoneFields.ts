/** The signs beside a field that empty it or open its history, by the beginnings of their labels. */
const fieldSigns = ['清', '历史', '歷史'].map((word) => `input ~ button[aria-label^="${word}"]`).join();

/**
 * Fields of several lines behave as on a phone: without a height they follow their text, and the caret starts behind it.
 * And Tab, which a phone hasn't, leads past the signs that empty a field or open its history.
 */
export function mimicPhoneFields(): void {
  const style = document.createElement('style');
  style.textContent = 'textarea { field-sizing: content }';
  document.head.append(style);

  const visited = new WeakSet<HTMLTextAreaElement>();
  document.addEventListener('focusin', ({ target }) => {
    if (!(target instanceof HTMLTextAreaElement) || visited.has(target)) return;
    visited.add(target);
    // A tap places the caret afterwards.
    if (target.selectionEnd === 0) target.setSelectionRange(target.value.length, target.value.length);
  });

  const passSigns = ({ key }: KeyboardEvent) => {
    if (key !== 'Tab') return;
    for (const sign of document.querySelectorAll<HTMLElement>(fieldSigns)) sign.tabIndex = -1;
  };
  document.addEventListener('keydown', passSigns, { capture: true });
}
