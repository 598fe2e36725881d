/** Of page headers, whose texts are white. The host is told it too. */
export const THEME_COLOR = '#8F86FF';
