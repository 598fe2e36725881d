import type { AnyRequest } from '@/core/api/apiTypes';
import type { StoreAction } from './actions';

export type { ActionOf, ActionType, Answered, PayloadOf, Refused, StoreAction } from './actions';

declare global {
  /** The state of each slice, by its name. The shell's table of slices fills it. */
  interface SliceStates {}
}

export type RootState = { readonly [Key in keyof SliceStates]: SliceStates[Key] };

export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

/** Creators that only act (navigate, close a database) return nothing; the store drops that silently. */
export interface AppDispatch {
  <Result>(thunk: AppThunk<Result>): Result;
  // biome-ignore lint/suspicious/noConfusingVoidType: the empty result of an acting creator
  (action: StoreAction | CallApiAction | null | undefined | void): void;
}

export type CallApiAction = {
  type: 'CALL_API';
  payload: AnyRequest;
};

export interface AppStore {
  dispatch: AppDispatch;
  getState: () => RootState;
  subscribe: (listener: () => void) => () => void;
}
