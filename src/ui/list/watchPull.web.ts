/** A move shorter than this is still a tap. */
const SLOP = 8;

type Point = { clientX: number; clientY: number };

/**
 * Reports a downward drag, by finger or mouse, that began while the frame's scroll view was at its top.
 * Answers the function that stops watching.
 */
export function watchPull(
  frame: HTMLElement,
  onMove: (distance: number) => void,
  onRelease: (distance: number) => void,
): () => void {
  let start: Point | null = null;
  /** Null until the drag has turned out to be a pull. */
  let distance: number | null = null;
  let hasJustPulled = false;

  const begin = (point: Point | undefined) => {
    hasJustPulled = false;
    const isAtTop = (frame.firstElementChild?.scrollTop ?? 0) <= 0;
    start = point && isAtTop ? { clientX: point.clientX, clientY: point.clientY } : null;
  };
  const move = (point: Point | undefined, event: Event) => {
    if (!start || !point) return;
    const down = point.clientY - start.clientY;
    const aside = Math.abs(point.clientX - start.clientX);
    if (distance === null) {
      if (Math.max(Math.abs(down), aside) < SLOP) return;
      if (down < aside) {
        start = null;
        return;
      }
    }
    if (event.cancelable) event.preventDefault();
    distance = Math.max(0, down - SLOP);
    onMove(distance);
  };
  const end = (isCancelled: boolean) => {
    hasJustPulled = distance !== null;
    if (distance !== null) onRelease(isCancelled ? 0 : distance);
    start = null;
    distance = null;
  };
  const keepFromBrowser = (event: Event) => {
    if (start) event.preventDefault();
  };
  // The mouse that ends a pull would also tap the row under it.
  const swallowClick = (event: Event) => {
    if (hasJustPulled) event.stopPropagation();
    hasJustPulled = false;
  };

  const watching = new AbortController();
  const options = { signal: watching.signal, capture: true, passive: false };
  frame.addEventListener('touchstart', (event) => begin(event.touches[0]), options);
  frame.addEventListener('touchmove', (event) => move(event.touches[0], event), options);
  frame.addEventListener('touchend', () => end(false), options);
  frame.addEventListener('touchcancel', () => end(true), options);
  frame.addEventListener('mousedown', (event) => begin(event.button === 0 ? event : undefined), options);
  window.addEventListener('mousemove', (event) => move(event, event), options);
  window.addEventListener('mouseup', () => end(false), options);
  frame.addEventListener('dragstart', keepFromBrowser, options);
  frame.addEventListener('click', swallowClick, options);
  return () => watching.abort();
}
