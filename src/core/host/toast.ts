import { tranlationText } from '@/core/language/tranlation';
import { showToast } from './rnToNativeUtils';

/** A toast in the reader's language. `showToast` shows a text as it is. */
export const toast = (text: string | null | undefined): void => showToast(tranlationText(text));
