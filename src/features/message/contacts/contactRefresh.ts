import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { askForUser } from '@/core/api/askForUser';
import { runOnce } from '@/core/api/runOnce';
import { simpleApi } from '@/core/api/simpleApi';
import { showToast } from '@/core/host/rnToNativeUtils';
import { readRows } from '@/core/store/answers';
import { signInNumber, watchSignIn } from '@/core/store/signIn';
import type { AppStore } from '@/core/store/types';
import { isWithin } from '@/core/utils/isWithin';
import { hasLocalFriends, type ServerFriend, updateFriendStatus } from '@/socialData/localDatabase';
import {
  isRefreshFriend,
  setFriendApiUpdateTime,
  synchronizationFriendList,
  updateGameStatus,
} from '@/socialData/state/friendActions';
import { createFriendLoads } from '../state/friendLoads';
import { loadFriendRequests } from '../state/loadFriendRequests';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_ALL_FRIEND_STATUS]: { body: { q: StatusPage['q'] }; data: StatusPage | null };
  }
}

/** Neither the requests nor the statuses are asked for again so soon after their last answer. */
const REST = 5000;
const LAST_ONLINE_INTERVAL = 60_000;

interface StatusPage {
  list?: ServerFriend[];
  /** where the next page begins; only the server reads it */
  q?: unknown;
  has_more?: boolean;
}

/** Decides when the contacts page asks the server for what. */
export function createContactRefresh({ dispatch, getState }: AppStore, onDownload: (ok: boolean) => void) {
  const loads = createFriendLoads(dispatch, LAST_ONLINE_INTERVAL);
  let requestsTime = 0;
  let statusTime = 0;

  const download = () => loads.download(onDownload);
  const endPull = () => dispatch(isRefreshFriend(false));
  const loadTags = () =>
    dispatch(
      askForUser({
        api: apiPaths.API_GET_FRIEND_GETTAGS,
        method: 'GET',
        success: newActionTypes.SET_FRIEND_TAG_MAP,
      }),
    );

  function loadRequests() {
    if (isWithin(REST, requestsTime)) return;
    dispatch(
      loadFriendRequests(() => {
        requestsTime = Date.now();
      }),
    );
  }

  /** Answers null for a failure. */
  const askStatusPage = (q: unknown, tellsFailure: boolean) =>
    new Promise<StatusPage | null>((resolve) =>
      dispatch(
        askForUser({
          api: apiPaths.API_GET_ALL_FRIEND_STATUS,
          body: { q },
          success: ({ data }) => resolve({ ...data, list: readRows(data?.list) ?? [] }),
          fail: ({ message }) => tellsFailure && message && showToast(message),
          done: () => resolve(null),
        }),
      ),
    );

  function writeStatuses(entries: ServerFriend[], isFirstPage: boolean, isLastPage: boolean) {
    if (entries.length === 0) return;
    const show = () => {
      dispatch(updateGameStatus());
      if (isLastPage) loads.refreshLastOnline();
    };
    updateFriendStatus(entries, show, isFirstPage);
  }

  /** The first page shows at once and sets everybody else offline; the others are written together. */
  async function loadStatuses(end: () => void) {
    const isSameUser = watchSignIn(getState);
    let page = await askStatusPage({}, true);
    if (page) {
      writeStatuses(page.list ?? [], true, !page.has_more);
      dispatch(setFriendApiUpdateTime({ data: Date.now() }));
    }
    endPull();
    const later: ServerFriend[] = [];
    while (page?.has_more) {
      page = await askStatusPage(page.q, false);
      later.push(...(page?.list ?? []));
    }
    if (isSameUser()) writeStatuses(later, false, true);
    statusTime = Date.now();
    end();
  }

  function refreshStatuses() {
    const isDue = !isWithin(REST, statusTime);
    const hasBegun = isDue && dispatch(runOnce(`friend statuses:${signInNumber()}`, loadStatuses));
    if (!hasBegun) endPull();
  }

  function checkFriendVersion(otherwise: () => unknown) {
    simpleApi.get(
      apiPaths.FRIEND_VERSION,
      (code, _message, data) =>
        code === SUCCESS && getState().configReducer.friendVersion < (data?.version ?? 0)
          ? download()
          : otherwise(),
      otherwise,
    );
  }

  return {
    download,
    loadTags,

    /** The page is shown for the first time, or requests were accepted. */
    async update(isFirstShow: boolean) {
      loadRequests();
      const isComplete = getState().friendReducer.synFriendCount > 0 && (await hasLocalFriends());
      if (!isComplete) return download();
      dispatch(synchronizationFriendList());
      // The device knows a new friend only if the push about them has arrived.
      if (!isFirstShow) checkFriendVersion(() => {});
    },

    pull() {
      dispatch(isRefreshFriend());
      loadRequests();
      checkFriendVersion(refreshStatuses);
      loadTags();
    },
  };
}
