import { type Ref, useImperativeHandle, useState } from 'react';
import { Constant } from '@/constants/constant';

/** What screens call when an animated decoration goes out of sight and comes back. */
export interface PlayHandle {
  /** "pause" or "resume", of `Constant`. */
  setAction(status: string): void;
}

/** Whether a decoration plays; the screen changes it through the reference. */
export function usePlayStatus(ref?: Ref<PlayHandle>): string {
  const [status, setAction] = useState<string>(Constant.RESUME);
  useImperativeHandle(ref, () => ({ setAction }), []);
  return status;
}
