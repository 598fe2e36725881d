import { useEffect } from 'react';
import { useEvent } from '@/hooks/useEvent';
import { type PageSource, type Paging, usePaging } from '@/hooks/usePaging';

/** A tab asks for nothing before it is shown, and again each time that it is shown empty. */
export function useTabPaging(isShown: boolean, isEmpty: boolean, source: PageSource): Paging {
  const paging = usePaging({ ...source, auto: isShown });
  const refill = useEvent(() => {
    if (isEmpty && paging.loaded && !paging.busy) paging.refresh();
  });
  useEffect(() => {
    if (isShown) refill();
  }, [isShown]);
  return paging;
}
