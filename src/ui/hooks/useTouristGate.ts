import { useCallback } from 'react';
import { showRemindTourist } from '@/core/routing/navigation';
import { useAppStore } from '@/core/store/connect';

/** `withAccount(action)` runs the action; a tourist gets the login screen instead. The store is read at the tap. */
export function useTouristGate(): (action: () => void) => void {
  const store = useAppStore();
  return useCallback(
    (action) => (store.getState().userInfoReducer.isTourist ? showRemindTourist() : action()),
    [store],
  );
}
