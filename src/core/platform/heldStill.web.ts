/** A browser would scroll the page or mark text under the finger. */
export const heldStill = { touchAction: 'none', userSelect: 'none' };
