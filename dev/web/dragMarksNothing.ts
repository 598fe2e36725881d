/** Whether its text was made `selectable`. Only the style sheet tells: by its computed style, Safari lets all be marked. */
const isSelectable = (element: Element) =>
  [...document.styleSheets].some(({ cssRules }) =>
    [...cssRules].some(
      (rule) =>
        rule instanceof CSSStyleRule &&
        rule.style.webkitUserSelect === 'text' &&
        element.closest(rule.selectorText),
    ),
  );

/** A phone marks no text under a drag, and in a browser a tab whose text is being marked doesn't turn. */
export function keepDragsFromText(): void {
  window.addEventListener(
    'selectstart',
    (event) => {
      const place = event.target as Node;
      const element = place instanceof Element ? place : place.parentElement;
      if (!element || element.matches('input, textarea') || isSelectable(element)) return;
      event.preventDefault();
      // As a press would do here, it ends what was marked before.
      getSelection()?.removeAllRanges();
    },
    { capture: true },
  );
}
