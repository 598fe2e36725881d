import { textOf } from '@/core/utils/values';
import { languageCodes, localeRegion } from './localeRegion';

/** Times and counts make endless different texts, so only the latest are kept. */
const MAX_SEEN = 2000;
const seen = new Map<string, string>();

let convert: ((text: string) => string) | undefined;

function loadConverter(): (text: string) => string {
  try {
    // The dictionaries take a megabyte: only readers of traditional Chinese load them.
    const { traditionalConverter } = require('./traditionalChinese') as typeof import('./traditionalChinese');
    return traditionalConverter({ hongKong: localeRegion() === languageCodes.LANGUAGE_ZH_HK });
  } catch {
    return (text) => text;
  }
}

/**
 * The text to show for a Chinese source text: simplified Chinese as it stands, traditional
 * Chinese where the device's language asks for it. Nothing given is an empty text.
 */
export function tranlationText(text: string | null | undefined): string {
  if (!text) return '';
  if (typeof text !== 'string') return textOf(text);
  if (localeRegion() === languageCodes.LANGUAGE_ZH) return text;
  const known = seen.get(text);
  if (known !== undefined) return known;
  convert ??= loadConverter();
  const shown = convert(text);
  if (seen.size >= MAX_SEEN) seen.delete(seen.keys().next().value as string);
  seen.set(text, shown);
  return shown;
}
