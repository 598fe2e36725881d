import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '../createReducer';

export interface NewbieTasks {
  /** Above 0 it puts a dot on their entry. */
  complete?: number;
}

export interface TaskInfoFields {
  code: number;
  data: NewbieTasks | null;
}

const TaskInfoState = Record<TaskInfoFields>({ code: 0, data: { complete: 0 } }, 'TaskInfoState');
const start = TaskInfoState();

export const taskInfoReducer = createReducer<RecordOf<TaskInfoFields>>(start, {
  [actionType.TASK_INFO]: (state, action) => state.set('data', action.data ?? null),
  [actionType.RESET_TASK_INFO]: (state) => state.set('data', null),
  [actionType.USER_LOGOUT]: () => start,
});
