import { useMemo } from 'react';
import { useEvent } from '@/ui/hooks/useEvent';
import type { Paging } from './usePaging';

interface LocalPages {
  ended: boolean;
  showMore: () => void;
  refresh?: () => void;
  refreshing?: boolean;
  /** The device holds no rows yet, and they are on their way or did not come. */
  loading?: boolean;
  failed?: boolean;
}

/** `Paging` for a list whose rows are on the device already: a page is there at once. */
export function useLocalPaging(pages: LocalPages): Paging {
  const { ended, refreshing = false, loading = false, failed = false } = pages;
  const refresh = useEvent(() => pages.refresh?.());
  const loadMore = useEvent(() => {
    if (!ended) pages.showMore();
  });
  return useMemo(
    () => ({
      ended,
      refreshing,
      loading,
      loaded: true,
      loadingMore: false,
      busy: false,
      failed: failed ? 'first' : null,
      refresh,
      reload: refresh,
      retry: refresh,
      loadMore,
    }),
    [ended, refreshing, loading, failed, refresh, loadMore],
  );
}
