import { useEffect } from 'react';
import { useEvent } from '@/ui/hooks/useEvent';

export type VisibleRows = ReturnType<typeof createVisibleRows>;

/** Which rows of a list the user can see. Cards listen for themselves, so that scrolling draws no list again. */
export function createVisibleRows() {
  let indexes: ReadonlySet<number> = new Set();
  let isInView = false;
  const listeners = new Set<() => void>();
  const tell = () => {
    for (const listener of listeners) listener();
  };
  return {
    has: (index: number) => isInView && indexes.has(index),
    setRows(rows: readonly { index: number }[]) {
      indexes = new Set(rows.map(({ index }) => index));
      tell();
    },
    setListInView(next: boolean) {
      isInView = next;
      tell();
    },
    watch(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** Tells a card at once, and at each change, whether it can be seen. Another `room` may bring new moving parts. */
export function useRowVisibility(
  rows: VisibleRows,
  index: number,
  room: object,
  onChange: (visible: boolean) => void,
): void {
  const tell = useEvent(onChange);
  useEffect(() => {
    let told: boolean | undefined;
    const follow = () => {
      if (told === rows.has(index)) return;
      told = rows.has(index);
      tell(told);
    };
    follow();
    return rows.watch(follow);
  }, [rows, index, room]);
}
