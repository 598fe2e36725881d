import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk, RootState } from '@/core/store/types';
import { isSameValue } from '@/core/utils/isSameValue';
import type { AnyRequest, OnAnyResponse } from './apiTypes';
import type { CallApiOptions } from './callApi';
import { callAnyOnce } from './callOnce';

interface Save {
  body: unknown;
  send: () => void;
  onSaved: () => void;
}

/** `success` runs for each save that the server takes, also one that has been overtaken. */
type SaveOptions = Pick<AnyRequest, 'api' | 'method' | 'body'> & { success: OnAnyResponse };

/** The latest save of each target with a request under way, for each store. */
const latest = new WeakMap<() => RootState, Map<string, Save>>();

/**
 * `callOnce` for a form whose next save replaces the last: one with another body is not dropped, but sent when
 * the running one is over. `onSaved` runs only when the server holds what was saved last.
 */
export function callLatest(
  target: string,
  request: CallApiOptions & SaveOptions,
  onSaved: () => void,
): AppThunk {
  const options: SaveOptions = request;
  return (dispatch, getState) => {
    const saves = latest.get(getState) ?? new Map<string, Save>();
    latest.set(getState, saves);
    const isSameUser = watchSignIn(getState);
    const isLatest = () => isSameValue(saves.get(target)?.body, options.body);
    const success: OnAnyResponse = (response, isInFront) => {
      options.success(response, isInFront);
      if (isLatest()) saves.get(target)?.onSaved();
    };
    const done = () => {
      if (isLatest()) saves.delete(target);
      else saves.get(target)?.send();
    };
    const send = () => {
      if (isSameUser()) dispatch(callAnyOnce(target, { ...options, success, done }));
    };
    saves.set(target, { body: options.body, send, onSaved });
    send();
  };
}
