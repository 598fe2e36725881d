/** A phone marks no text under a drag, and in a browser a tab whose text is being marked doesn't turn. */
export function keepDragsFromText(): void {
  window.addEventListener(
    'selectstart',
    (event) => {
      const place = event.target as Node;
      const element = place instanceof Element ? place : place.parentElement;
      if (!element || element.matches('input, textarea')) return;
      // Set by `selectable`.
      if (getComputedStyle(element).userSelect === 'text') return;
      event.preventDefault();
      // As a press would do here, it ends what was marked before.
      getSelection()?.removeAllRanges();
    },
    { capture: true },
  );
}
