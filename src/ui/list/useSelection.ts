import { useCallback, useState } from 'react';

const nothing: ReadonlySet<string> = new Set();

/** The ticked rows of a list, by id, in the order in which they were ticked. `toggle` and `clear` never change. */
export function useSelection() {
  const [ids, setIds] = useState(nothing);
  const toggle = useCallback((id: string) => {
    setIds((ticked) => {
      const next = new Set(ticked);
      if (!next.delete(id)) next.add(id);
      return next;
    });
  }, []);
  const clear = useCallback(() => setIds(nothing), []);
  return { ids, toggle, clear };
}
