import type { AnyRequest } from '@/actions/apiTypes';
import type { StoreAction } from './actions';
import type { slices } from './slices';

export type { ActionOf, ActionType, Answered, PayloadOf, Refused, StoreAction } from './actions';

export type RootState = { readonly [Key in keyof typeof slices]: ReturnType<(typeof slices)[Key]> };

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
