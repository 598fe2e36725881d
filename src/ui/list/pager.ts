import type { AnyRequest, IsInFront } from '@/core/api/apiTypes';
import { type CallApiOptions, callAnyApi } from '@/core/api/callApi';
import { handTo } from '@/core/api/handTo';
import type { AppDispatch, RootState } from '@/core/store/types';
import { isSameValue } from '@/core/utils/isSameValue';
import { hasAccount } from '@/socialData/state/selectors';
import { followLosses } from './lostRows';
import type { Rows } from './rows';

export interface PageSource {
  /** The request for the first page; null when there is nothing to ask, which leaves the list empty. */
  first: (state: RootState) => CallApiOptions | null;
  /**
   * The request for the next page, null after the last one. Called often, so it only describes. It reads the
   * cursor from `state`: an answer that leaves the request as it was has brought nothing, and ends the list too.
   */
  next?: (state: RootState) => CallApiOptions | null;
  /** The rows held, where some can go or come in between: no next page then leaves a gap. */
  rows?: (state: RootState) => Rows<unknown> | undefined;
  /** Milliseconds after a next page in which no further one is asked for. */
  hold?: number;
  /** The rows of an earlier visit count as this one's first page: it is not asked for at the start. */
  isHeld?: boolean;
}

export interface PagingStatus {
  /** This visit's first page has neither arrived nor failed. */
  loading: boolean;
  /** This visit's first page has arrived. */
  loaded: boolean;
  /** The first page is on its way because of `refresh`. */
  refreshing: boolean;
  loadingMore: boolean;
  /** A request or the hold after it keeps `loadMore` from asking. */
  busy: boolean;
  /** Which request failed, if the latest one did. */
  failed: 'first' | 'next' | null;
  ended: boolean;
}

/** Where the reader stands, in points. */
interface Place {
  readonly offset: number;
  readonly visible: number;
}

/** They never change: hand them on as they are. */
export interface PagerControls {
  /** The first page again, with the pull indicator. */
  refresh: () => void;
  /** The first page again, quietly. */
  reload: () => void;
  loadMore: () => void;
  /** Asks again for what failed. */
  retry: () => void;
  /** `PagedList` hands in a place that it keeps up to date. */
  followReader?: (place: Place) => void;
}

interface Store {
  dispatch: AppDispatch;
  getState: () => RootState;
}

const atRest = { refreshing: false, loadingMore: false, busy: false };
const unasked: PagingStatus = { ...atRest, loading: true, loaded: false, failed: null, ended: false };

/** The rules of `usePaging`, apart from React. */
export function createPager(store: Store, getSource: () => PageSource) {
  let status = unasked;
  /** Counts first pages; what was asked in an earlier round is overtaken. */
  let round = 0;
  let isClosed = false;
  /** The latest page is a further one that a tourist has asked for. */
  let hasTouristReadOn = false;
  let reader: Place = { offset: 0, visible: 0 };
  let holdTimer: ReturnType<typeof setTimeout> | undefined;
  const listeners = new Set<() => void>();
  const losses = followLosses(() => getSource().rows?.(store.getState()));

  const update = (change: Partial<PagingStatus>) => {
    status = { ...status, ...change };
    for (const listener of listeners) listener();
  };
  const overtake = () => {
    round += 1;
    clearTimeout(holdTimer);
    hasTouristReadOn = false;
  };
  const comesAgain = ({ api, body }: AnyRequest) => {
    const next = getSource().next?.(store.getState());
    return next?.api === api && isSameValue(next.body, body);
  };
  /** `askAgain` is called in place of `onEnd` when rows went meanwhile. */
  const send = (
    options: AnyRequest,
    askAgain: () => void,
    onEnd: (page: { isLast: boolean } | null) => void,
  ) => {
    const askedIn = round;
    let isOutdated = false;
    const take = (change: () => void) => {
      isOutdated = !losses.take(change);
    };
    const end = (hasArrived: boolean) => {
      if (isOutdated) askAgain();
      else onEnd(hasArrived ? { isLast: comesAgain(options) } : null);
    };
    store.dispatch(callAnyApi(whileCurrent(options, store.dispatch, () => askedIn === round, take, end)));
  };

  const loadFirst = (refreshing: boolean) => {
    if (isClosed) return;
    overtake();
    const options = getSource().first(store.getState());
    if (!options) return update({ ...unasked, loading: false, ended: true });
    losses.begin(options);
    update({ refreshing, loading: !status.loaded, loadingMore: false, busy: true, failed: null });
    send(
      options,
      () => loadFirst(refreshing),
      (page) =>
        update({
          ...atRest,
          loading: false,
          ...(page ? { loaded: true, ended: page.isLast } : { failed: 'first' }),
        }),
    );
  };

  const loadMore = () => {
    if (!status.loaded || status.busy || status.ended) return;
    const { next, hold = 0 } = getSource();
    const options = next?.(store.getState());
    if (!options) return;
    update({ loadingMore: true, busy: true, failed: null });
    const asked = losses.lead(options);
    const askAgain = () => {
      update({ loadingMore: false, busy: false });
      loadMore();
    };
    send(asked, askAgain, (page) => {
      if (page) hasTouristReadOn = !hasAccount(store.getState());
      const holds = page !== null && hold > 0;
      // A page that was led back repeats rows, and may leave the next request as it was.
      const ended = Boolean(page?.isLast) && asked === options;
      update({ loadingMore: false, busy: holds, ...(page ? { ended } : { failed: 'next' }) });
      if (holds) holdTimer = setTimeout(() => update({ busy: false }), hold);
    });
  };

  const controls: PagerControls = {
    refresh: () => loadFirst(true),
    reload: () => loadFirst(status.refreshing),
    loadMore,
    retry: () => (status.failed === 'next' ? loadMore() : loadFirst(status.refreshing)),
    followReader: (place) => {
      reader = place;
    },
  };

  return {
    controls,
    getStatus: () => status,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    start: () => {
      if (status.loaded || status.busy) return;
      losses.look();
      if (getSource().isHeld) update({ loading: false, loaded: true });
      else loadFirst(false);
    },
    /**
     * The first page again for a reader who has signed in. A tourist far down in later pages would lose their place;
     * of another account nothing is left to read.
     */
    renew: () => {
      if (hasTouristReadOn && reader.offset > reader.visible) hasTouristReadOn = false;
      else controls.reload();
    },
    /** Answers the function that closes it: a late answer that wants the list again then asks for nothing. */
    open: () => {
      isClosed = false;
      return () => {
        isClosed = true;
        overtake();
        update(unasked);
      };
    },
  };
}

/** The same request, whose targets hear of it only while it is current. `onEnd` learns whether it was answered. */
function whileCurrent(
  options: AnyRequest,
  dispatch: AppDispatch,
  isCurrent: () => boolean,
  take: (change: () => void) => void,
  onEnd: (hasArrived: boolean) => void,
): AnyRequest {
  const { success, fail, handleError, checkoutNet } = options;
  let hasArrived = false;
  let hasEnded = false;

  const end = () => {
    if (isCurrent() && !hasEnded) onEnd(hasArrived);
    hasEnded = true;
  };
  const handOn =
    <Value>(target: string | ((value: Value, isInFront: IsInFront) => void), field: 'response' | 'error') =>
    (value: Value, isInFront: IsInFront) => {
      if (isCurrent()) handTo(dispatch, options, target, field, value, isInFront);
    };

  return {
    written: options,
    ...options,
    success: (response, isInFront) => {
      if (!isCurrent()) return;
      take(() => handOn(success, 'response')(response, isInFront));
      hasArrived = true;
      if (typeof success === 'string') options.successHandleSecond?.();
    },
    fail: fail && handOn(fail, 'error'),
    handleError: handleError && handOn(handleError, 'response'),
    checkoutNet:
      checkoutNet &&
      (() => {
        end();
        checkoutNet();
      }),
    done: (isAnswered) => {
      end();
      if (isCurrent()) options.done?.(isAnswered);
    },
  };
}
