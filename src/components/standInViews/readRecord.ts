import type { ServerRecord } from '@/platform/hostTypes';
import { parseJson } from '@/utils/parseJson';

/** The record in a JSON text that was made for a host's view, or nothing when there is none. */
export const readRecord = (text: string | null | undefined): ServerRecord | undefined =>
  text ? parseJson(text) : undefined;
