import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { AppThunk } from '@/core/store/types';
import { useEvent } from '@/ui/hooks/useEvent';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { usePolling } from '@/ui/hooks/useScreenVisible';
import { type Paging, usePaging } from '@/ui/list/usePaging';
import type { PictureKind, PictureList } from '../state/pictureKinds';
import { firstPageRequest, nextPageRequest, pollFirstPage } from '../state/pictureRequests';

const POLL_INTERVAL = 10_000;

/**
 * A list of orders that finish by themselves: loaded at opening and on coming back, and polled in between.
 * `companions` go out before every first page.
 */
export function usePolledList(kind: PictureKind, list: PictureList, companions: readonly AppThunk[] = []) {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(list.rowsOf);
  const [isPullOver, setPullOver] = useState(false);
  const askCompanions = () => {
    for (const request of companions) dispatch(request);
  };
  const pager = usePaging({
    first: (state) => {
      askCompanions();
      return firstPageRequest(kind, list, state);
    },
    next: (state) => nextPageRequest(kind, list, state),
  });

  const poll = () => {
    if (pager.refreshing) setPullOver(true);
    // Only a first page of the pager's own lets it go on to the next ones.
    if (pager.failed === 'first' && !pager.loaded) return pager.reload();
    askCompanions();
    dispatch(pollFirstPage(kind, list));
  };
  usePolling(poll, POLL_INTERVAL);
  useOnRefocus(pager.reload);

  const refresh = useEvent(() => {
    setPullOver(false);
    pager.refresh();
  });
  const paging: Paging = { ...pager, refresh, refreshing: pager.refreshing && !isPullOver };
  return { rows, paging };
}
