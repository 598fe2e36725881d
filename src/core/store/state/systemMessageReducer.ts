import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import type { Answered } from '@/core/store/types';
import { createReducer, type Handler } from '../createReducer';

declare global {
  interface Endpoints {
    [apiPaths.GET_SEVER_MESSAGE]: { data: ServerWarning | null };
  }
  interface Actions {
    [actionType.GET_SERVER_WARING]: Answered<typeof apiPaths.GET_SEVER_MESSAGE>;
  }
}

export interface SystemMessageFields {
  visible: boolean;
  title: string;
  /** "dialog" for a warning that is shown as one */
  type: string;
  text: string;
  id: number;
  time: number;
}

export type ServerWarning = Partial<Omit<SystemMessageFields, 'visible'>>;

/** A warning of the server. */
export const systemMessage = Record<SystemMessageFields>(
  { visible: false, title: '', type: '', text: '', id: 0, time: 0 },
  'systemMessage',
);

const none = systemMessage();

const SystemMessageState = Record<{ message: RecordOf<SystemMessageFields> }>(
  { message: none },
  'SystemMessageState',
);
type SystemMessageState = ReturnType<typeof SystemMessageState>;

/** Whether the warning is shown as a dialog; one that isn't is a toast. */
export const isDialog = (warning: ServerWarning | null | undefined): boolean =>
  Boolean(warning?.text) && warning?.type === 'dialog';

/** Each answer replaces the warning before it; one that brings no dialog takes the dialog down. */
const warn: Handler<
  SystemMessageState,
  typeof actionType.GET_SERVER_WARING | typeof actionType.GET_GAME_WARING
> = (state, { response }) => {
  const data = response?.data;
  return state.set('message', isDialog(data) ? systemMessage({ ...data, visible: true }) : none);
};

export const systemMessageReducer = createReducer<SystemMessageState>(SystemMessageState(), {
  [actionType.GET_SERVER_WARING]: warn,
  [actionType.GET_GAME_WARING]: warn,
  [actionType.CLOSE_WARING_MESSAGE]: (state) => state.set('message', none),
});
