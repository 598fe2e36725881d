import { useEffect, useRef } from 'react';
import type { PlayHandle } from '@/components/usePlayStatus';
import { Constant } from '@/constants/constant';
import { useScreenVisible } from '@/hooks/useScreenVisible';

/** Give `ref` to an animated decoration: it stands still while its screen is out of sight. */
export function usePlayWhileVisible() {
  const ref = useRef<PlayHandle>(null);
  const visible = useScreenVisible();
  useEffect(() => ref.current?.setAction(visible ? Constant.RESUME : Constant.PAUSE), [visible]);
  return { ref, visible };
}
