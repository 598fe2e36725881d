/** In a browser the mouse button would take the focus from a field, for whatever has no use for it. */
export const keepFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };
