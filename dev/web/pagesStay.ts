/**
 * What lies beside the window, such as the next tab's page, is there for the Tab key and for the browser's search. They
 * would pull it in, and no tap could push it back.
 */
export function keepPagesInPlace(): void {
  const keep = ({ target }: Event) => {
    // Lists that only go down are left alone: the assignment would end a scroll under way.
    if (!(target instanceof Element) || target.scrollLeft === 0) return;
    if (getComputedStyle(target).overflowX === 'hidden') target.scrollLeft = 0;
  };
  window.addEventListener('scroll', keep, { capture: true });

  // A page of tasks stays loaded below the window. Tab would enter it, and pull all else out of sight.
  const style = document.createElement('style');
  style.textContent =
    '[data-testid="task-page"][aria-hidden="true"] { visibility: hidden; transition: visibility 0s 0.3s }';
  document.head.append(style);
}
