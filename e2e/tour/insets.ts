/** Runs in the page: the texts that lie under the notch or the home indicator, and can't be scrolled clear of it. */
export function findCoveredTexts(): string[] {
  const { top, bottom } = window.standInHost.insets;

  /** Where a text's middle comes to rest with all around it scrolled to that end; NaN where it is cut off then. */
  function restingPlace(text: Text, end: 'top' | 'bottom'): number {
    const range = document.createRange();
    range.selectNode(text);
    const lines = [...range.getClientRects()];
    const line = end === 'top' ? lines[0] : lines.at(-1);
    let y = line ? line.y + line.height / 2 : Number.NaN;
    for (let box = text.parentElement; box; box = box.parentElement) {
      const { overflowY } = getComputedStyle(box);
      if (overflowY === 'visible') continue;
      if (overflowY !== 'hidden')
        y += box.scrollTop - (end === 'top' ? 0 : box.scrollHeight - box.clientHeight);
      const frame = box.getBoundingClientRect();
      if (y < frame.top || y > frame.bottom) return Number.NaN;
    }
    return y;
  }

  const covered: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let text = texts.nextNode(); text instanceof Text; text = texts.nextNode()) {
    const isDrawn = text.parentElement?.checkVisibility({ opacityProperty: true, visibilityProperty: true });
    if (!isDrawn) continue;
    if (restingPlace(text, 'top') < top) covered.push(`under the notch: "${text.data}"`);
    if (restingPlace(text, 'bottom') > innerHeight - bottom)
      covered.push(`under the home indicator: "${text.data}"`);
  }
  return covered;
}
