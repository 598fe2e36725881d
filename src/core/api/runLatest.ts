import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk } from '@/core/store/types';
import { runOnce, workOf } from './runOnce';

/**
 * `runOnce` for work whose newest call counts: one that comes during a run is not dropped, but follows it. Of several
 * only the last does, and none once the sign-in has changed.
 */
export const runLatest =
  (target: string, work: (end: () => void) => void): AppThunk =>
  (dispatch, getState) => {
    if (dispatch(runOnce(target, work))) return;
    const isSameUser = watchSignIn(getState);
    const run = workOf(getState).runs.get(target);
    if (run) {
      run.next = () => {
        if (isSameUser()) dispatch(runLatest(target, work));
      };
    }
  };
