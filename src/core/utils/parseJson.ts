import { isRecord } from './values';

/** The object in a JSON text from outside; undefined for anything else. The caller still checks its fields. */
export function parseJson<Fields extends object = Record<string, unknown>>(
  text: unknown,
): Partial<Fields> | undefined {
  if (!text) return undefined;
  try {
    const value: unknown = JSON.parse(String(text));
    return isRecord(value) ? (value as Partial<Fields>) : undefined;
  } catch {
    return undefined;
  }
}

/** The list in a JSON text from outside; undefined for anything else. */
export function parseJsonList(text: unknown): unknown[] | undefined {
  try {
    const value: unknown = JSON.parse(String(text));
    return Array.isArray(value) ? value : undefined;
  } catch {
    return undefined;
  }
}
