/** Pinyin or Bopomofo of a few characters, with the signs that part its syllables. It has no capital letter. */
const spelling = /(?:^|[^A-Za-z])[a-z'\u2006\u02c7\u02ca\u02cb\u02d9\u3105-\u312f\u31a0-\u31bf]{1,40}$/;

/**
 * Whether the end of a text may be a word that is still being composed. A phone doesn't tell, so letters count that may
 * yet become a character.
 */
export const mayBeComposed = (text: string): boolean => spelling.test(text.slice(-42));

/** Tells the end of a composition, where it is known. */
export const watchCompositionEnd = (_listener: () => void): (() => void) | undefined => undefined;
