import { useLayoutEffect } from 'react';
import { useAppDispatch } from '@/core/store/connect';
import { showRNModal } from '@/core/store/state/appActions';
import { releaseModalMark } from './modalMark';
import { useIsCovered } from './useIsCovered';

/**
 * Holds the store's mark of the current dialog while `visible` on the screen in front, and no longer than its owner
 * is mounted. It is taken before anything is painted, so that of two dialogs that wait only one is seen.
 */
export function useModalMark(name: string, visible: boolean): void {
  const dispatch = useAppDispatch();
  const holds = !useIsCovered(visible) && visible;
  useLayoutEffect(() => {
    if (!holds) return;
    dispatch(showRNModal(name));
    return () => dispatch(releaseModalMark(name));
  }, [holds, name]);
}
