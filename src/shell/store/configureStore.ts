import { applyMiddleware, createStore, type Middleware } from 'redux';
import { combineSlices } from '@/core/store/combineSlices';
import { FORGET_ANSWERS, withoutAnswers } from '@/core/store/forgetAnswers';
import type { AppStore, RootState } from '@/core/store/types';
import { slices } from './slices';

export const { rootReducer, start: startState } = combineSlices(slices);

const reducer: typeof rootReducer = (state, action) =>
  state && action.type === FORGET_ANSWERS && Array.isArray(action.payload)
    ? withoutAnswers(state, startState(), action.payload)
    : rootReducer(state, action);

/** An action that is a function gets the store's dispatch and state instead of being passed on. */
const thunk: Middleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) =>
    typeof action === 'function' ? action(dispatch, getState) : next(action);

/** The store over all slices. `middlewares` follow the thunks, in their order. */
export function createAppStore(given: Partial<RootState> = {}, middlewares: Middleware[] = []): AppStore {
  return createStore(
    reducer,
    startState(given),
    applyMiddleware(thunk, ...middlewares),
  ) as unknown as AppStore;
}
