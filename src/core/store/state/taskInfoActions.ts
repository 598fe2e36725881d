import { legacyActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { refreshFrom } from '@/core/api/refresh';
import type { AppThunk } from '@/core/store/types';
import type { NewbieTasks } from './taskInfoReducer';

declare global {
  interface Endpoints {
    [apiPaths.TASK_INFO]: { data: NewbieTasks | null };
  }
  interface Actions {
    [legacyActionTypes.TASK_INFO]: { code: number; message?: string; data?: NewbieTasks | null };
    [legacyActionTypes.RESET_TASK_INFO]: {};
  }
}

/** Loads the newbie tasks; when that fails the store keeps those it has. */
export const taskInfo = (): AppThunk => (dispatch) => {
  dispatch(
    refreshFrom(apiPaths.TASK_INFO, (code, message, data) => {
      if (code === SUCCESS) dispatch({ type: legacyActionTypes.TASK_INFO, code, message, data });
    }),
  );
};

export const resetTaskInfo = (): AppThunk => (dispatch) => {
  dispatch({ type: legacyActionTypes.RESET_TASK_INFO });
};
