/** Fields of several lines behave as on a phone: without a height they follow their text, and the caret starts behind it. */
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
}
