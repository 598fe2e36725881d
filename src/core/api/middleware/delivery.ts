import type { ApiResponse } from '@/core/api/callApi';
import type { ApiRequest } from './request';

/** Passes an action on to what follows this middleware. */
export type Next = <Action extends { type: string }>(action: Action) => unknown;

/** Hands a response to an action type or a function. */
export function deliver(
  { action }: ApiRequest,
  target: string | ((response: ApiResponse) => void),
  response: ApiResponse,
  next: Next,
): void {
  if (typeof target === 'string') next({ ...action, type: target, response });
  else target(response);
}

export function deliverFresh(request: ApiRequest, response: ApiResponse, next: Next): void {
  const { success, others, successHandleSecond } = request.options;
  deliver(request, success, { ...response, others }, next);
  if (typeof success === 'string') successHandleSecond?.();
}
