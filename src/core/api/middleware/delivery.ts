import type { OnAnyResponse } from '@/core/api/apiTypes';
import type { ApiResponse } from '@/core/api/callApi';
import type { ApiRequest } from './request';

/** Passes an action on to what follows this middleware. */
export type Next = <Action extends { type: string }>(action: Action) => unknown;

/** Hands a response to an action type or a function. */
export function deliver(
  { action, isInFront }: ApiRequest,
  target: string | OnAnyResponse,
  response: ApiResponse,
  next: Next,
): void {
  if (typeof target === 'string') next({ ...action, type: target, response });
  else target(response, isInFront);
}

export function deliverFresh(request: ApiRequest, response: ApiResponse, next: Next): void {
  const { success, others, successHandleSecond } = request.options;
  deliver(request, success, { ...response, others }, next);
  if (typeof success === 'string') successHandleSecond?.();
}
