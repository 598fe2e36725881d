import type { ServerRecord } from '@/platform/hostTypes';
/** The record in a JSON text that was made for a host's view, or nothing when there is none. */
export function readRecord(text: string | null | undefined): ServerRecord | undefined {
  if (!text) return undefined;
  try {
    const value = JSON.parse(text);
    return value !== null && typeof value === 'object' ? value : undefined;
  } catch {
    return undefined;
  }
}
