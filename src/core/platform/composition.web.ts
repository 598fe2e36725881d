/** There is one at a time in a page. */
let isComposing = false;
document.addEventListener('compositionstart', () => (isComposing = true), true);
document.addEventListener('compositionend', () => (isComposing = false), true);

export const mayBeComposed = (_text: string): boolean => isComposing;

export function watchCompositionEnd(listener: () => void): () => void {
  document.addEventListener('compositionend', listener);
  return () => document.removeEventListener('compositionend', listener);
}
