import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { showToast } from '@/core/host/rnToNativeUtils';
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

/** Each answer replaces the warning before it; one that brings no dialog takes the dialog down. */
const warn: Handler<
  SystemMessageState,
  typeof actionType.GET_SERVER_WARING | typeof actionType.GET_GAME_WARING
> = (state, { response }) => {
  const data = response?.data;
  if (data?.text && data.type === 'dialog') {
    return state.set('message', systemMessage({ ...data, visible: true }));
  }
  if (data?.text) {
    try {
      showToast(data.text);
    } catch {
      // a toast that cannot be shown must not keep the dialog up
    }
  }
  return state.set('message', none);
};

export const systemMessageReducer = createReducer<SystemMessageState>(SystemMessageState(), {
  [actionType.GET_SERVER_WARING]: warn,
  [actionType.GET_GAME_WARING]: warn,
  [actionType.CLOSE_WARING_MESSAGE]: (state) => state.set('message', none),
});
