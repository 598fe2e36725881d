/** A page of a list that the server counts by `skip` and `limit`. A first page skips null. */
export type PageAsked = { skip?: number | null; limit?: number };

/** What the answer tells of such a page beside its rows. */
export interface PageCounts {
  skip?: number;
  limit?: number;
  total?: number;
}
