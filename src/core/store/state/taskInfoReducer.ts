import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '../createReducer';

export interface TaskInfoFields {
  code: number;
  /** The newbie tasks as the server describes them; a `complete` above 0 puts a dot on their entry. */
  data: { complete: number; [field: string]: unknown } | null;
}

const TaskInfoState = Record<TaskInfoFields>({ code: 0, data: { complete: 0 } }, 'TaskInfoState');
const start = TaskInfoState();

export const taskInfoReducer = createReducer<RecordOf<TaskInfoFields>>(start, {
  [actionType.TASK_INFO]: (state, action) => state.set('data', action.data ?? null),
  [actionType.RESET_TASK_INFO]: (state) => state.set('data', null),
  [actionType.USER_LOGOUT]: () => start,
});
