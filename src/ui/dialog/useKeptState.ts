import { createContext, useCallback, useContext, useState } from 'react';

/** What was filled into a dialog since it opened, by the field's name. */
export const FilledIn = createContext<Map<string, unknown> | null>(null);

/**
 * `useState` for what the user fills into a dialog: it is still there when another screen or a notice has covered the
 * dialog, whose content is made anew then. Each opening starts fresh.
 */
export function useKeptState<Value>(field: string, start: Value): [Value, (next: Value) => void] {
  const filledIn = useContext(FilledIn);
  const [value, setValue] = useState(() => (filledIn?.has(field) ? (filledIn.get(field) as Value) : start));
  const keep = useCallback(
    (next: Value) => {
      filledIn?.set(field, next);
      setValue(() => next);
    },
    [filledIn, field],
  );
  return [value, keep];
}
