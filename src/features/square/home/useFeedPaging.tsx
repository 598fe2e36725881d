import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import type { CallApiOptions } from '@/core/api/apiTypes';
import { answeredWhile } from '@/core/api/askForUser';
import { useAppStore } from '@/core/store/connect';
import { signInNumber } from '@/core/store/signIn';
import type { RootState } from '@/core/store/types';
import type { Cursor } from '@/features/square/state/feedRequests';
import { useEvent } from '@/ui/hooks/useEvent';
import { FailedFace } from '@/ui/list/faces';
import { type PageSource, type Paging, usePaging } from '@/ui/list/usePaging';
import { PaddingBottomTab } from '@/ui/page/PaddingBottomTab';
import { LoadMore, type LoadMoreState, loadMoreStates } from '../shared/LoadMore';
import type { Visit } from './types';

interface FeedSource {
  /** Names the list among the square's. */
  name: string;
  visit: Visit | null;
  hasRows: boolean;
  /** The request for a page; its `success` is an action type. */
  request: (state: RootState, from: Cursor) => CallApiOptions;
  cursor: (state: RootState) => Cursor;
  /** For a list that pages by number: see `PageSource`. */
  rows?: PageSource['rows'];
  /** A cursor is good only under the sort order that brought it. */
  sortOrder?: number;
  /** Loads what comes along with a first page. */
  onFirstPage?: () => void;
  scrollToTop: () => void;
  /** A visit reloads without the pull indicator. */
  isQuiet?: boolean;
}

/** List → the sign-in that its first page was asked for. */
const loadedFor = new Map<string, number>();

/**
 * The paging of one of the square's lists, as properties of that list. Rows outlive the screen, so a visit
 * loads only a list that has none, or whose rows a tourist has left.
 */
export function useFeedPaging({
  name,
  visit,
  hasRows,
  request,
  cursor,
  rows,
  sortOrder,
  onFirstPage,
  scrollToTop,
  isQuiet,
}: FeedSource) {
  const store = useAppStore();
  const [heldOrder, setHeldOrder] = useState(sortOrder);
  const noteFirstPage = useEvent((signIn: number) => {
    setHeldOrder(sortOrder);
    loadedFor.set(name, signIn);
  });
  const pager = usePaging({
    auto: hasRows,
    isHeld: loadedFor.get(name) === signInNumber(),
    rows,
    first: (state) => {
      onFirstPage?.();
      const signIn = signInNumber();
      return { ...request(state, null), successHandleSecond: () => noteFirstPage(signIn) };
    },
    next: (state) => {
      const from = cursor(state);
      if (from === null) return null;
      const asked = request(state, from);
      // The square can be open twice, and the other one may have moved the list on meanwhile.
      const isAwaited = () => cursor(store.getState()) === from;
      return { ...asked, success: answeredWhile(isAwaited, asked, store.dispatch).success };
    },
  });

  const [showsPull, setShowsPull] = useState(false);
  useFocusEffect(useCallback(() => () => setShowsPull(false), []));
  const refresh = useEvent(() => {
    setShowsPull(true);
    pager.refresh();
  });

  const handleInitRefresh = useEvent(({ task }: Visit) => {
    if (task !== 'fill' && hasRows) scrollToTop();
    if (hasRows ? task !== 'reload' : task === 'toTop' || pager.busy) return;
    if (hasRows && !isQuiet) refresh();
    else pager.reload();
  });
  useEffect(() => {
    if (visit) handleInitRefresh(visit);
  }, [visit]);

  const isReordered = heldOrder !== sortOrder;
  const paging = useMemo(
    () => (pager.failed && hasRows ? waitingForTap(pager, isReordered) : pager),
    [pager, hasRows, isReordered],
  );
  const footerState = pager.loadingMore ? 'loading' : pager.ended && hasRows ? 'noMore' : 'hide';
  return {
    testID: `square-${name}`,
    paging,
    refreshing: pager.refreshing && showsPull,
    onRefresh: refresh,
    footer: <Footer state={loadMoreStates[footerState]} />,
    failedFooter: <Footer state={loadMoreStates.tip} onRetry={paging.retry} />,
    failedFace: <FailedFace retryText="点击加载更多" onRetry={pager.retry} />,
  };
}

/**
 * After a failure only a tap asks again: for the next page, also after a refresh, while the cursor is good. The list
 * picks its footer by `failed` and `loaded`, so they say here what the tap asks for, not what happened.
 */
function waitingForTap(pager: Paging, isReordered: boolean): Paging {
  const waiting = { ...pager, loadMore: () => {} };
  if (isReordered) return { ...waiting, loaded: false };
  return pager.loaded && !pager.ended ? { ...waiting, failed: 'next', retry: pager.loadMore } : waiting;
}

function Footer({ state, onRetry }: { state: LoadMoreState; onRetry?: () => void }) {
  return (
    <>
      <LoadMore state={state} loadAnim onRetry={onRetry} />
      <PaddingBottomTab />
    </>
  );
}
