import { useCallback } from 'react';
import type { PlayHandle } from '@/components/usePlayStatus';
import { Constant } from '@/constants/constant';

/** A `ref` for a decoration of the host, which pauses and resumes it. */
export function usePlayWhile(plays: boolean) {
  return useCallback(
    (view: PlayHandle | null) => view?.setAction(plays ? Constant.RESUME : Constant.PAUSE),
    [plays],
  );
}
