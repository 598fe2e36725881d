import { type Ref, useCallback, useImperativeHandle, useState } from 'react';
import { Constant } from '@/constants/constant';

/** What screens call when an animated decoration goes out of sight and comes back. */
export interface PlayHandle {
  /** "pause" or "resume", of `Constant`. */
  setAction(status: string): void;
}

export const playAction = (plays: boolean): string => (plays ? Constant.RESUME : Constant.PAUSE);

/** Whether a decoration plays; the screen changes it through the reference. */
export function usePlayStatus(ref?: Ref<PlayHandle>): string {
  const [status, setAction] = useState<string>(Constant.RESUME);
  useImperativeHandle(ref, () => ({ setAction }), []);
  return status;
}

/** A `ref` for a decoration, which pauses and resumes it. */
export function usePlayWhile(plays: boolean) {
  return useCallback((view: PlayHandle | null) => view?.setAction(playAction(plays)), [plays]);
}
