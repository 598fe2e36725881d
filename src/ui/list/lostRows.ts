import type { AnyRequest } from '@/core/api/apiTypes';
import { isRecord } from '@/core/utils/values';
import { countOf, type Rows, rowAt, usualId } from './rows';

const idsOf = (rows: Rows<unknown>) =>
  Array.from({ length: countOf(rows) }, (_, at) => usualId(rowAt(rows, at)));

/**
 * Follows how many rows went from a list since its last page came. The server's later rows have moved up by as many:
 * the next page begins that much earlier, or it would pass over them.
 */
export function followLosses(readRows: () => Rows<unknown> | undefined) {
  let known: Rows<unknown> | undefined;
  let lost = 0;
  let lostWhenAsked = 0;
  /** Most lists count from 1; the request for the first page tells. */
  let firstPage = 1;
  /** For a list whose requests name no limit: as many as came first. */
  let pageSize = 0;

  const look = () => {
    const rows = readRows();
    if (rows === known) return;
    const left = new Set(idsOf(rows ?? []));
    lost += idsOf(known ?? []).filter((id) => !left.has(id)).length;
    known = rows;
  };
  const numberIn = (body: unknown, name: 'skip' | 'page' | 'limit') =>
    isRecord(body) && typeof body[name] === 'number' ? body[name] : undefined;

  return {
    look,

    /** Notes a request for the first page. */
    begin({ body }: AnyRequest): void {
      look();
      lost = 0;
      lostWhenAsked = 0;
      firstPage = numberIn(body, 'page') ?? 0;
      pageSize = 0;
    },

    /** The request for the next page, led back by what was lost. One by number may then repeat rows. */
    lead(request: AnyRequest): AnyRequest {
      look();
      lostWhenAsked = lost;
      if (lost === 0) return request;
      const { body } = request;
      const skip = numberIn(body, 'skip');
      if (skip !== undefined) return { ...request, body: { ...body, skip: Math.max(0, skip - lost) } };
      const page = numberIn(body, 'page');
      if (page === undefined) return request;
      const pages = Math.ceil(lost / (numberIn(body, 'limit') || pageSize || 1));
      return { ...request, body: { ...body, page: Math.max(firstPage, page - pages) } };
    },

    /** False, and no change, when rows went while the page was on its way: it may still hold them, or leave a gap. */
    take(change: () => void): boolean {
      look();
      if (lost !== lostWhenAsked) return false;
      change();
      known = readRows();
      lost = 0;
      lostWhenAsked = 0;
      pageSize ||= countOf(known ?? []);
      return true;
    },
  };
}
