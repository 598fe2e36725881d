import { type AppStore, createAppStore } from '@/store/configureStore';
import type { RootState, StoreAction } from '@/store/types';

export interface TestStore extends AppStore {
  /** Every action that reached the reducers, in order. */
  readonly actions: StoreAction[];
}

/** The whole store with its real reducers, without the request middleware unless it is given. */
export function createTestStore(
  state: Partial<RootState> = {},
  middlewares: Parameters<typeof createAppStore>[1] = [],
): TestStore {
  const actions: StoreAction[] = [];
  const record = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    if (!action) return action;
    actions.push(action as StoreAction);
    return next(action);
  };
  return { ...createAppStore(state, [...middlewares, record]), actions };
}
