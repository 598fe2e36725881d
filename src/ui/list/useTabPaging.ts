import { useEffect } from 'react';
import { useEvent } from '@/ui/hooks/useEvent';
import { type Paging, type PagingOptions, usePaging } from './usePaging';

interface TabState {
  isShown: boolean;
  isEmpty: boolean;
  /** How a tab that shows without rows asks again. */
  refill?: 'reload' | 'refresh';
}

/** The pages of a tab's list: asked for when the tab first shows, and again whenever it shows without rows. */
export function useTabPaging({
  isShown,
  isEmpty,
  refill = 'reload',
  ...source
}: Omit<PagingOptions, 'auto'> & TabState): Paging {
  const paging = usePaging({ ...source, auto: isShown });
  const onShow = useEvent(() => {
    if (isEmpty && paging.loaded && !paging.busy) paging[refill]();
  });
  useEffect(() => {
    if (isShown) onShow();
  }, [isShown]);
  return paging;
}
