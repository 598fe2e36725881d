import type { CallApiOptions } from '@/core/api/callApi';
import type { RootState } from '@/core/store/types';
import type { PageSource } from './usePaging';

export const PAGE_SIZE = 10;

/** What a slice has kept of the last answer. */
interface LastPage {
  skip?: number | null;
  limit?: number | null;
  noMoreData?: boolean;
}

/** Generic, so that the compiler keeps `api`, `body` and `success` together. */
function pageOf<Request extends CallApiOptions>(request: Request, skip: number | null): Request {
  return { ...request, method: 'GET', body: { skip, limit: PAGE_SIZE, ...request.body } };
}

/** The pages of a list that the server counts by `skip` and `limit`; without `lastPage` there is only the first. */
export function skipPages(
  request: CallApiOptions,
  lastPage?: (state: RootState) => LastPage | undefined,
): PageSource {
  const page = (skip: number | null) => pageOf(request, skip);
  return {
    first: () => page(null),
    next: (state) => {
      const last = lastPage?.(state);
      return last && !last.noMoreData ? page(Number(last.skip ?? 0) + Number(last.limit || PAGE_SIZE)) : null;
    },
  };
}

/** What every request for a page of posts asks for. */
export const POST_PAGE = { limit: PAGE_SIZE, comment_limit: 3, comment_sort_type: 1 };
