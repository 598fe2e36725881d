import { type ReactNode, useState } from 'react';
import { Provider, useAppStore } from '@/core/store/connect';
import { forgetAnswers } from '@/core/store/forgetAnswers';
import type { AppStore, RootState } from '@/core/store/types';
import { reloadHomeData } from '@/features/home/state/homeLoads';
import { loadConfiguration } from '@/shell/app/onlineLoads';
import { useMount } from '@/ui/hooks/useMount';
import { DrawingGuard } from '@/ui/page/DrawingGuard';
import { FailedScreen } from './FailedScreen';

/**
 * A page that fails leaves the others, and the way back, as they are.
 * Drawn again, it may fail on the same stored answer before it can ask for a new one. So a reload first draws it
 * on trial, to learn which slices it reads; if that fails, these forget their answers and the page starts afresh.
 * What only the start of the app loads is asked for again too: it may be the cause, or among the forgotten.
 */
export function ScreenGuard({ children }: { children: ReactNode }) {
  const store = useAppStore();
  const [trial, setTrial] = useState<ReturnType<typeof noteReads>>();
  const startAfresh = () => {
    store.dispatch(forgetAnswers([...(trial?.read ?? [])]));
    store.dispatch(loadConfiguration());
    store.dispatch(reloadHomeData());
    setTrial(undefined);
  };
  return (
    <DrawingGuard
      key={trial ? 'trial' : 'plain'}
      fallback={() =>
        trial ? <AtOnce action={startAfresh} /> : <FailedScreen retry={() => setTrial(noteReads(store))} />
      }
    >
      {trial ? <Provider store={trial.store}>{children}</Provider> : children}
    </DrawingGuard>
  );
}

function AtOnce({ action }: { action: () => void }) {
  useMount(action);
  return null;
}

function noteReads(store: AppStore) {
  const read = new Set<PropertyKey>();
  const noting: ProxyHandler<RootState> = {
    get(state, slice) {
      read.add(slice);
      return Reflect.get(state, slice);
    },
  };
  const views = new WeakMap<RootState, RootState>();
  const getState = () => {
    const state = store.getState();
    const view = views.get(state) ?? new Proxy(state, noting);
    views.set(state, view);
    return view;
  };
  return { read, store: { ...store, getState } };
}
