import { useEffect, useRef } from 'react';
import type { OperationsPopPage } from '@/core/store/state/popUps';
import { useEvent } from '@/ui/hooks/useEvent';

/**
 * Collects the pages that were shown and hands them over once, after the pop-up was closed: when it has gone, or
 * when the next dialog pushes it aside. Without a closing nothing is reported, since the pages come up again.
 */
export function usePopReport(visible: boolean, report: (popIds: unknown[]) => void) {
  const shown = useRef<unknown[]>([]).current;
  const latest = useRef({ visible, report });
  latest.current = { visible, report };

  const record = (page?: OperationsPopPage) => {
    if (page?.need_finish && !shown.includes(page.pop_id)) shown.push(page.pop_id);
  };
  const hand = useEvent(() => {
    if (shown.length > 0) latest.current.report(shown.splice(0));
  });
  useEffect(
    () => () => {
      if (!latest.current.visible) hand();
    },
    [],
  );
  return { record, hand };
}
