import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { useEvent } from '@/ui/hooks/useEvent';
import { useOnSignIn } from '@/ui/hooks/useOnSignIn';
import { createPager, type PagerControls, type PageSource, type PagingStatus } from './pager';

export type { PageSource } from './pager';

export interface PagingOptions extends PageSource {
  /** What the list is filtered by: when it changes, the list starts again from its first page. */
  key?: string | number | null;
  /** False asks for nothing by itself, as for a tab that has not been shown yet. */
  auto?: boolean;
}

export type Paging = PagingStatus & PagerControls;

/**
 * Asks for a list's pages: one at a time, none before this visit's first, and none reaches its target once a
 * refresh, another `key` or the closing of the screen has overtaken it. What a tourist has loaded comes again once
 * they have signed in, but for a list that they have read far down. The rows are the caller's to keep.
 */
export function usePaging({ key, auto = true, ...source }: PagingOptions): Paging {
  const store = useAppStore();
  const getSource = useEvent(() => source);
  const [pager] = useState(() => createPager(store, getSource));
  const status = useSyncExternalStore(pager.subscribe, pager.getStatus);
  const hasNoNext = useAppSelector((state) => status.loaded && !source.next?.(state));

  useEffect(() => pager.open(), [pager, key]);
  useEffect(() => {
    if (auto) pager.start();
  }, [pager, key, auto]);
  useOnSignIn(() => {
    if (auto || status.loaded || status.failed) pager.renew();
  });

  return useMemo(
    () => ({ ...status, ended: status.ended || hasNoNext, ...pager.controls }),
    [status, hasNoNext, pager],
  );
}
