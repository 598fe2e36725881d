import { languageCodes, localeRegion } from './localeRegion';

let loaded: typeof import('opencc-js/cn2t');

export const dictionaries = () => loaded;

/** They are a file of their own. Without it texts stay simplified. */
export async function prepareDictionaries(): Promise<void> {
  if (localeRegion() === languageCodes.LANGUAGE_ZH) return;
  try {
    loaded = await import('opencc-js/cn2t');
  } catch {}
}
