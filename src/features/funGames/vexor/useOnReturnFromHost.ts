import { useEffect } from 'react';
import { useAppStore } from '@/core/store/connect';
import { useEvent } from '@/ui/hooks/useEvent';

/** Runs when a screen of the host, such as a room or a chat, no longer covers the app. Redraws nothing. */
export function useOnReturnFromHost(action: () => void): void {
  const store = useAppStore();
  const onReturn = useEvent(action);
  useEffect(() => {
    let wasOnTop = store.getState().app.rnViewAppear;
    return store.subscribe(() => {
      const { rnViewAppear } = store.getState().app;
      const hasReturned = rnViewAppear && !wasOnTop;
      wasOnTop = rnViewAppear;
      if (hasReturned) onReturn();
    });
  }, []);
}
