import type { AppThunk, RootState } from '@/core/store/types';
import { isSameValue } from '@/core/utils/isSameValue';
import type { AnyRequest, OnAnyResponse } from './apiTypes';
import { type CallApiOptions, callAnyApi } from './callApi';
import { runLatest } from './runLatest';
import { workOf } from './runOnce';

/** `success` runs for each save that the server takes, also one that has been overtaken. */
type SaveOptions = Pick<AnyRequest, 'api' | 'method' | 'body'> & { success: OnAnyResponse };

/** What was last saved for each target, for each store. */
const latest = new WeakMap<() => RootState, Map<string, unknown>>();

/**
 * `runLatest` for a form whose next save replaces the last; a second tap on the same one sends nothing. `onSaved` runs
 * only when the server holds what was saved last.
 */
export function callLatest(
  target: string,
  request: CallApiOptions & SaveOptions,
  onSaved: () => void,
): AppThunk {
  const options: SaveOptions = request;
  return (dispatch, getState) => {
    const bodies = latest.get(getState) ?? new Map<string, unknown>();
    latest.set(getState, bodies);
    const running = () => workOf(getState).runs.get(target);
    if (running() && isSameValue(bodies.get(target), options.body)) return;
    bodies.set(target, options.body);
    const success: OnAnyResponse = (response, isInFront) => {
      options.success(response, isInFront);
      if (!running()?.next) onSaved();
    };
    dispatch(runLatest(target, (done) => dispatch(callAnyApi({ ...options, success, done }))));
  };
}
