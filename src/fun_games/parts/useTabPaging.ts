import { useEffect, useState } from 'react';
import { useEvent } from '@/hooks/useEvent';
import { type PageSource, type Paging, usePaging } from '@/hooks/usePaging';

interface TabState {
  isShown: boolean;
  isEmpty: boolean;
  /** The rows of an earlier visit are shown as they are, and paged on from. */
  keepsRows: boolean;
}

/** The pages of a tab's list: asked for when the tab first shows, and again whenever it shows without rows. */
export function useTabPaging(source: PageSource, { isShown, isEmpty, keepsRows }: TabState): Paging {
  const [isHeld] = useState(keepsRows && !isEmpty);
  const paging = usePaging({ ...source, isHeld, auto: isShown });
  const onShow = useEvent(() => {
    if (isEmpty && paging.loaded && !paging.busy) paging.reload();
  });
  useEffect(() => {
    if (isShown) onShow();
  }, [isShown]);
  return paging;
}
