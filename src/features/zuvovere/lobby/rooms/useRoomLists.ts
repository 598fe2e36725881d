import { useRef } from 'react';
import { useAppStore } from '@/core/store/connect';
import { isWithin } from '@/core/utils/isWithin';
import { useEvent } from '@/ui/hooks/useEvent';
import { useWhileVisible } from '@/ui/hooks/useScreenVisible';
import { usePaging } from '@/ui/list/usePaging';
import { shownGroups } from '../../state/boards';
import { getHigRecommendRoomList, getObserverList, pageAfter } from '../../state/lobbyRequests';

export const RECOMMEND_TAB = 0;
export const QUICK_GAME_TAB = 1;
const WATCH_TAB = 2;

const REFRESH_INTERVAL = 60_000;
const WATCH_LIST_LIFE = 30_000;

/** When the lobby's two lists of rooms load. `onNothingToRecommend`: the first load left its tab empty. */
export function useRoomLists(onNothingToRecommend: () => void) {
  const store = useAppStore();
  const isFirstFetchRecommend = useRef(true);
  const lastFetchWatch = useRef(0);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  const afterRecommendLoad = () => {
    if (!isFirstFetchRecommend.current) return;
    isFirstFetchRecommend.current = false;
    const { watchOthers, zuvovereReducer } = store.getState();
    const hasModes = zuvovereReducer.wolfRecommendModes.some((mode) => shownGroups(mode).length > 0);
    if (!hasModes && watchOthers.recommendRoomData.dataList.isEmpty()) onNothingToRecommend();
  };

  const recommend = usePaging({
    auto: false,
    first: () => ({ ...getHigRecommendRoomList(1), done: afterRecommendLoad }),
    next: (state) => pageAfter(state.watchOthers.recommendRoomData, getHigRecommendRoomList),
  });
  const observer = usePaging({
    auto: false,
    first: () => getObserverList(1),
    next: (state) => pageAfter(state.watchOthers.observerRoomData, getObserverList),
  });

  const tick = useEvent(() => {
    if (!recommend.refreshing && !observer.refreshing) recommend.reload();
  });
  const stopTimer = () => clearInterval(timer.current);
  const startTimer = () => {
    stopTimer();
    recommend.reload();
    timer.current = setInterval(tick, REFRESH_INTERVAL);
  };

  // Each return to the lobby reloads, whichever tab shows.
  useWhileVisible(() => {
    startTimer();
    return stopTimer;
  });

  const onTabShown = (index: number) => {
    if (index === RECOMMEND_TAB) startTimer();
    else stopTimer();
    if (index === WATCH_TAB && !isWithin(WATCH_LIST_LIFE, lastFetchWatch.current)) {
      lastFetchWatch.current = Date.now();
      observer.reload();
    }
  };

  return { recommend, observer, onTabShown };
}
