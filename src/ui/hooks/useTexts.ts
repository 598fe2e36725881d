import { useRef } from 'react';

/** What is typed into a form, and for each field the listener that keeps it. Typing draws nothing. */
export function useTexts<Field extends string>(start: Record<Field, string>) {
  const texts = useRef(start).current;
  const keep = (field: Field) => (text: string) => {
    texts[field] = text;
  };
  return [texts, keep] as const;
}
