import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { formRow } from './formRow';

/** Marks the row of the field that is being typed in. The form's own listeners are called too. */
export function useFocusLook({ onFocus, onBlur }: TextInputProps = {}) {
  const [hasFocus, setFocus] = useState(false);
  return {
    rowStyle: hasFocus && formRow.focused,
    listeners: {
      onFocus: (event) => {
        setFocus(true);
        onFocus?.(event);
      },
      onBlur: (event) => {
        setFocus(false);
        onBlur?.(event);
      },
    } satisfies TextInputProps,
  };
}
