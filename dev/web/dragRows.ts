import { DRAG } from './dragIsNoClick';

const isRow = (element: HTMLElement) =>
  element.scrollWidth > element.clientWidth && getComputedStyle(element).overflowX === 'auto';

function rowAround(target: EventTarget | null): HTMLElement | null {
  let element = target as HTMLElement | null;
  while (element && !isRow(element)) element = element.parentElement;
  return element;
}

/** A mouse drags what goes on sideways, as a finger does. Else the tab around it would turn, and only a wheel reach its end. */
export function dragRowsByMouse(): void {
  let row: HTMLElement | null = null;
  let start = { x: 0, y: 0, scrollLeft: 0 };
  let isDragged = false;
  const first = { capture: true };
  window.addEventListener(
    'mousedown',
    ({ target, clientX, clientY }) => {
      if (row) row.style.userSelect = '';
      row = rowAround(target);
      start = { x: clientX, y: clientY, scrollLeft: row?.scrollLeft ?? 0 };
      isDragged = false;
    },
    first,
  );
  window.addEventListener(
    'mousemove',
    (event) => {
      if (!row || event.buttons === 0) return;
      const aside = event.clientX - start.x;
      const down = event.clientY - start.y;
      if (!isDragged) {
        if (Math.hypot(aside, down) <= DRAG) return;
        // What begins up or down is none of the row's.
        if (Math.abs(aside) < Math.abs(down)) {
          row = null;
          return;
        }
        isDragged = true;
        // Else Firefox scrolls the row by itself while the pointer is beside it, as for marking text.
        row.style.userSelect = 'none';
      }
      row.scrollLeft = start.scrollLeft - aside;
      event.stopPropagation();
    },
    first,
  );
}
