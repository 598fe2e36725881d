import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import type { ScreenProps } from '@/core/routing/routes';
import { DB } from '@/core/storage';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { isTrue } from '@/core/utils/values';
import { useEvent } from '@/ui/hooks/useEvent';
import { followPage, initialPageOf, type SquarePage, squarePages, touristPage } from './squarePages';
import type { VisitTask } from './types';

/** The square's pages, the one that is shown, and what that one is asked to do. */
export function useCurrentPage({ route, navigation }: ScreenProps<'Square'>) {
  const store = useAppStore();
  const tabs = useAppSelector(({ square }) => square.get('squareTabs'));
  const showActivity = useAppSelector(({ activity }) => activity.showActivity);
  const isTourist = useAppSelector(({ userInfoReducer }) => Boolean(userInfoReducer.isTourist));
  const pages = useMemo(() => squarePages(tabs, showActivity), [tabs, showActivity]);
  const { initialPage, forcedSwitch } = route.params ?? {};

  const placeAt = (index: number, task: VisitTask = 'fill') => ({
    index,
    key: pages[index]?.key,
    visit: { task },
  });
  const [place, setPlace] = useState(() =>
    placeAt(initialPageOf(pages, store.getState().square.get('activityTab'), initialPage)),
  );
  const index = isTourist ? touristPage(pages) : followPage(pages, place);
  if (index !== place.index || pages[index]?.key !== place.key) setPlace(placeAt(index));
  const goToPage = useEvent((next: number, task?: VisitTask) => setPlace(placeAt(next, task)));

  // The page that the route names at the opening has been taken above.
  const isOpening = useRef(true);
  const obeyRoute = useEvent((asked: number) => {
    const page = pages[asked];
    const isForced = isTrue(forcedSwitch) || page?.tab === null;
    if (page && isForced && !isTourist && (!isOpening.current || asked === index)) {
      goToPage(asked, 'reload');
    }
    navigation.setParams({ initialPage: undefined, forcedSwitch: undefined });
  });
  useFocusEffect(
    useCallback(() => {
      if (initialPage !== undefined) obeyRoute(Number(initialPage));
      isOpening.current = false;
    }, [initialPage]),
  );

  usePlateReport(pages[index]);
  useLastTabIndex(index);
  return { pages, index, visit: place.visit, isTourist, goToPage };
}

/** One report for each stretch of time on a page. */
function usePlateReport(page: SquarePage | undefined): void {
  const plate_name = page?.title;
  useFocusEffect(
    useCallback(() => {
      const since = Date.now();
      return () =>
        shushuReport(analyticsEvents.EVENT_SQUARE_PLATE_VIEW, {
          plate_name,
          duration: (Date.now() - since) / 1000,
        });
    }, [plate_name]),
  );
}

/** The next start of the app opens the square on this page. */
function useLastTabIndex(index: number): void {
  const stored = useRef(index);
  useEffect(() => {
    if (stored.current === index) return;
    stored.current = index;
    DB.put('lastTabIndex', String(index)).catch(() => {});
  }, [index]);
}
