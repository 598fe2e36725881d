import type { UnknownAction } from 'redux';
import type { CallApiOptions } from '@/actions/callApi';
import type { slices } from './slices';

/**
 * What the reducers get. Older actions carry their data at the top level, newer ones in `payload`;
 * the outcome of a request arrives as `response` or `error`, with the request's options in `payload`.
 */
export interface StoreAction extends UnknownAction {
  type: string;
  payload?: any;
  response?: any;
  error?: any;
  [field: string]: any;
}

export type RootState = { readonly [Key in keyof typeof slices]: ReturnType<(typeof slices)[Key]> };

export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

/** Creators that only act (navigate, close a database) return nothing; the store drops that silently. */
export interface AppDispatch {
  <Result>(thunk: AppThunk<Result>): Result;
  (action: CallApiAction): void;
  // biome-ignore lint/suspicious/noConfusingVoidType: the empty result of an acting creator
  <Action extends StoreAction | null | undefined | void>(action: Action): Action;
}

export interface CallApiAction {
  type: 'CALL_API';
  payload: CallApiOptions;
}
