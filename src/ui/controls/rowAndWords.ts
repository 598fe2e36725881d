import type { PressableProps } from 'react-native';
import { isIOS } from '@/core/platform/system';

type Spoken = Pick<PressableProps, 'accessibilityLabel' | 'accessibilityRole' | 'aria-checked'>;

/**
 * Lets a screen reader reach the buttons inside a row that can be tapped itself. `row` goes to the row, `words` to a view
 * inside that holds no button.
 *
 * On iOS nothing can be reached inside a view that is one element. So the row is none there, and its words are: a double
 * tap on them touches their middle, and so the row. Texts alone would not do: iOS touches where they first stood, also
 * after the list has moved.
 */
export function rowAndWords(holdsButtons: boolean, spoken: Spoken = {}) {
  return holdsButtons && isIOS()
    ? { row: { accessible: false }, words: { accessible: true, ...spoken } }
    : { row: spoken, words: {} };
}
