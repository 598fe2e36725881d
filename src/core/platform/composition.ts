/** Bopomofo with its tones, or pinyin: small letters that don't go on with a Latin text, and iOS's thin blanks in them. */
const spelling = /[\u3105-\u312f\u31a0-\u31bf\u02c7\u02ca\u02cb\u02d9]$|(?<![A-Za-z] ?)[a-z'\u2006]{1,40}$/;

/**
 * Whether the end of a text may be a word that is still being composed. A phone doesn't tell, so what may yet become a
 * character counts.
 */
export const mayBeComposed = (text: string): boolean => spelling.test(text.slice(-42));

/** Tells the end of a composition, where it is known. */
export const watchCompositionEnd = (_listener: () => void): (() => void) | undefined => undefined;
