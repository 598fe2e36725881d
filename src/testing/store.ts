import type { AppDispatch, AppStore, RootState } from '@/core/store/types';
import { createAppStore } from '@/shell/store/configureStore';

/** Tests also send what no sound caller would. */
export type TestAction = { type: string; [field: string]: any };

export interface TestStore extends AppStore {
  dispatch: AppDispatch & ((action: TestAction) => void);
  /** Every action that reached the reducers, in order. */
  readonly actions: TestAction[];
}

/** The whole store with its real reducers, without the request middleware unless it is given. */
export function createTestStore(
  state: Partial<RootState> = {},
  middlewares: Parameters<typeof createAppStore>[1] = [],
): TestStore {
  const actions: TestAction[] = [];
  const record = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    if (!action) return action;
    actions.push(action as TestAction);
    return next(action);
  };
  return { ...createAppStore(state, [...middlewares, record]), actions } as TestStore;
}
