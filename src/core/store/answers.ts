import type { BodyOf, DataOf, Endpoint, OthersOf } from '@/core/api/endpoints';
import type { Answered } from './actions';

export interface Answer<Name extends Endpoint> {
  /** what was asked */
  body: Partial<BodyOf<Name>>;
  /** null when the answer has none */
  data: NonNullable<DataOf<Name>> | null;
  /** what the request gave along */
  others: Partial<OthersOf<Name>>;
}

/** The success action of a request, safe to read whatever the server left out. */
export function readAnswer<Name extends Endpoint>({ payload, response }: Answered<Name>): Answer<Name> {
  return {
    body: payload?.body ?? {},
    data: response?.data || null,
    others: response?.others ?? payload?.others ?? {},
  };
}

/** The rows of an answer's list; null when there is no list. */
export function readRows<Row>(list: readonly Row[] | null | undefined): Row[] | null {
  if (!Array.isArray(list)) return null;
  return list.every(isRow) ? list : list.filter(isRow);
}

const isRow = (row: unknown): boolean => typeof row === 'object' && row !== null;

/** A row without the fields that are null, so that a record made of it has its own defaults there. */
export function givenFields<Row extends object>(row: Row): Partial<Row> {
  const given: Partial<Row> = { ...row };
  for (const field in given) if (given[field] === null) delete given[field];
  return given;
}

/** A page without rows is the last, whatever the server has counted. */
export function isLastPage(
  total: number | null | undefined,
  held: number,
  rows: readonly unknown[],
): boolean {
  return rows.length === 0 || (total != null && total <= held);
}
