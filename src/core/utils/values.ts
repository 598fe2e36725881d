/** An object with fields: neither null nor a list. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A text from outside; a number becomes one, anything else is empty. */
export const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** The texts of a list from outside, without the empty ones. */
export const textsOf = (value: unknown): string[] =>
  Array.isArray(value) ? value.map(textOf).filter((text) => text !== '') : [];

export const digitsOf = (text: string): string => text.replace(/[^0-9]/g, '');

/** A route's flag: a screen hands over `true`, a link the text "true". */
export const isTrue = (flag: unknown): boolean => String(flag) === 'true';

/** Where the bounds cross, as those of an empty list's indexes do, `least` holds. */
export const clamp = (value: number, least: number, most: number): number =>
  Math.max(least, Math.min(value, most));

/** The words of whatever was thrown. */
export const errorText = (error: unknown): string => (error instanceof Error ? error.message : String(error));
