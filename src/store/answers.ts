import type { StoreAction } from '@/store/types';

export interface Answer {
  /** what was asked */
  body: { [field: string]: any };
  /** null when the answer has none */
  data: any;
  /** what the request gave along */
  others: { [field: string]: any };
}

/** The success action of a request, safe to read whatever the server left out. */
export function readAnswer({ payload, response }: StoreAction): Answer {
  return {
    body: payload?.body ?? {},
    data: response?.data || null,
    others: response?.others ?? payload?.others ?? {},
  };
}

/** The rows of an answer's list; null when there is no list. */
export function readRows(list: unknown): any[] | null {
  if (!Array.isArray(list)) return null;
  return list.every(isRow) ? list : list.filter(isRow);
}

const isRow = (row: unknown) => typeof row === 'object' && row !== null;

/** A row without the fields that are null, so that a record made of it has its own defaults there. */
export function givenFields<Row extends object>(row: Row): Partial<Row> {
  const given: Partial<Row> = { ...row };
  for (const field in given) if (given[field] === null) delete given[field];
  return given;
}

/** A server that counts nothing has no more to give once it sends no rows. */
export function isLastPage(total: number | null | undefined, held: number, rows: readonly any[]): boolean {
  return total == null ? rows.length === 0 : total <= held;
}
