import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { SquareMessageCountFields } from './records';

declare global {
  interface Actions {
    [actionType.UPDATA_MESSAGE_COUNT]: { payload: { param: { data?: unknown } } };
    [actionType.READ_MESSAGE_COUNT]: { payload: { param: Partial<SquareMessageCountFields> } };
  }
}

/** `param` is the whole answer of the request for the counts. */
export const updateMessageCount = (param: { data?: unknown }) =>
  actionCreator({ type: actionType.UPDATA_MESSAGE_COUNT, payload: { param } });

/** The user opened the notices of the counter with this `id`. */
export const readMessageCount = (param: Partial<SquareMessageCountFields>) =>
  actionCreator({ type: actionType.READ_MESSAGE_COUNT, payload: { param } });
