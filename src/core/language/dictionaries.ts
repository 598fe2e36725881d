/** A megabyte: only readers of traditional Chinese load them. */
export const dictionaries = (): typeof import('opencc-js/cn2t') => require('opencc-js/cn2t');

/** The app starts when it is done. */
export async function prepareDictionaries(): Promise<void> {}
