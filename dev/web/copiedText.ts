/**
 * The form for a post looks for a copied link when it opens. A browser would ask whether it may, but tells a page by
 * itself what is pasted there. So the form learns the first link that is pasted; Firefox tells it a moment too late.
 */
export function readCopiedTextWhenPasted(): void {
  if (!navigator.clipboard) return;
  navigator.clipboard.readText = () =>
    new Promise((resolve) => {
      const listening = new AbortController();
      document.addEventListener(
        'paste',
        ({ clipboardData }) => {
          const text = clipboardData?.getData('text/plain');
          if (!text?.includes('://')) return;
          listening.abort();
          resolve(text);
        },
        { capture: true, signal: listening.signal },
      );
    });
}
