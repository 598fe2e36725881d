import { useState } from 'react';

export interface Closable {
  close(): void;
}

/** The rows of one list, of which at most one is open. */
export interface SwipeGroup {
  noteOpen(row: Closable): void;
  close(): void;
}

function createSwipeGroup(): SwipeGroup {
  let open: Closable | undefined;
  return {
    noteOpen(row) {
      if (open !== row) open?.close();
      open = row;
    },
    close() {
      open?.close();
      open = undefined;
    },
  };
}

export const useSwipeGroup = (): SwipeGroup => useState(createSwipeGroup)[0];
