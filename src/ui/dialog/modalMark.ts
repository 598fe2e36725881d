import { hideRNModal } from '@/core/store/state/appActions';
import type { AppThunk } from '@/core/store/types';

/** Takes the mark of the current modal away, unless another dialog has it by now. */
export function releaseModalMark(name: string): AppThunk {
  return (dispatch, getState) => {
    if (getState().app.currentModal === name) dispatch(hideRNModal());
  };
}
