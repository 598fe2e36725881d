import { useState } from 'react';

/** A value of the store that the page may run ahead of, until the store changes it. */
export function useOverride<Value>(stored: Value): [Value, (value: Value) => void] {
  const [value, setValue] = useState(stored);
  const [seen, setSeen] = useState(stored);
  if (seen !== stored) {
    setSeen(stored);
    setValue(stored);
  }
  return [value, setValue];
}
