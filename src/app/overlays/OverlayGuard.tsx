import { type ReactNode, useEffect } from 'react';
import { DrawingGuard } from '@/components/DrawingGuard';
import { useAppStore } from '@/store/connect';

/** Data that stay broken cost at most one failed drawing in this time, in milliseconds. */
const PAUSE = 200;

/** An overlay that fails to draw shows nothing, and is tried again when the store has heard something new. */
export function OverlayGuard({ children }: { children: ReactNode }) {
  return <DrawingGuard fallback={(retry) => <AwaitNews onNews={retry} />}>{children}</DrawingGuard>;
}

function AwaitNews({ onNews }: { onNews: () => void }) {
  const store = useAppStore();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const unsubscribe = store.subscribe(() => {
      timer ??= setTimeout(onNews, PAUSE);
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [onNews]);
  return null;
}
