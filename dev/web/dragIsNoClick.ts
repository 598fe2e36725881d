/** A pointer that moves further, in pixels, swipes or drags. */
export const DRAG = 8;

/** A browser reports a swipe with the mouse as a click on what moved along with it; a phone doesn't. */
export function swallowClicksAfterDrags(): void {
  let start = { x: 0, y: 0 };
  let hasDragged = false;
  const first = { capture: true };
  window.addEventListener(
    'pointerdown',
    ({ clientX, clientY }) => {
      start = { x: clientX, y: clientY };
      hasDragged = false;
    },
    first,
  );
  window.addEventListener(
    'pointermove',
    ({ buttons, clientX, clientY }) => {
      hasDragged ||= buttons > 0 && Math.hypot(clientX - start.x, clientY - start.y) > DRAG;
    },
    first,
  );
  window.addEventListener(
    'click',
    (event) => {
      // A click by the keyboard counts no presses.
      if (hasDragged && event.detail > 0) event.stopPropagation();
    },
    first,
  );
}
