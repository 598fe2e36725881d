import type { AppDispatch, StoreAction } from '@/core/store/types';
import type { AnyRequest, IsInFront } from './apiTypes';

/** Hands a request's outcome to its target as the store would, for code that has put its own in between. */
export function handTo<Outcome>(
  dispatch: AppDispatch,
  request: AnyRequest,
  target: string | ((outcome: Outcome, isInFront: IsInFront) => void),
  field: 'response' | 'error',
  outcome: Outcome,
  isInFront: IsInFront,
): void {
  // That the action type fits the endpoint was checked where the request was written.
  if (typeof target === 'string')
    dispatch({ type: target, payload: request, [field]: outcome } as StoreAction);
  else target(outcome, isInFront);
}
