import type { DOMAttributes, SyntheticEvent } from 'react';

/**
 * In a browser the pager is asked before its pages, and takes a swipe whose first move is a long one. It listens on
 * the document, so sideways moves stop here. Gesture handlers follow pointer events, which pass.
 */
export function ownSwipes(): DOMAttributes<Element> {
  let start = { x: 0, y: 0 };
  const keep = (event: SyntheticEvent, at?: { clientX: number; clientY: number }) => {
    if (at && Math.abs(at.clientX - start.x) > Math.abs(at.clientY - start.y)) event.stopPropagation();
  };
  return {
    onPointerDown: ({ clientX, clientY }) => {
      start = { x: clientX, y: clientY };
    },
    onMouseMove: (event) => event.buttons > 0 && keep(event, event),
    onTouchMove: (event) => keep(event, event.touches[0]),
  };
}
