/*
 * Translates a text, then shows it as a native toast.
 */
import { showToast } from '@/support/common/rnToNativeUtils';
import { tranlationText } from '@/utils/tranlation';

export const toast = (text: string) => showToast(tranlationText(text));
