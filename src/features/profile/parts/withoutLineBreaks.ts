/**
 * Deletes CR and LF without putting in a space: "a\r\nb" becomes "ab".
 */
export const withoutLineBreaks = (text: string): string => text.replace(/[\r\n]/g, '');
