import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { actionCreator } from '@/core/store/actionCreator';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_VOCABULARY_ADD]: { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [actionType.CHECK_WORD_UNDERCOVER]: { payload: WordChoice };
    [actionType.CHECK_WORD_DRAW]: { payload: WordChoice };
  }
}

/** `resetCheck` clears the choice, whatever the id. */
export interface WordChoice {
  classId: string;
  resetCheck?: boolean;
}

export const checkWordUndercover = (payload: WordChoice) =>
  actionCreator({ type: actionType.CHECK_WORD_UNDERCOVER, payload });

export const checkWordDraw = (payload: WordChoice) =>
  actionCreator({ type: actionType.CHECK_WORD_DRAW, payload });

export const getWordList = (body: { type: 'undercover' | 'draw' }) =>
  callApi({ api: apiPaths.API_GET_VOCABULARY_CLASS_LIST, body, success: actionType.UPDATE_WORDS });

export const apiWordUpload = (body: object, success: () => void) =>
  callApi({ api: apiPaths.API_GET_VOCABULARY_ADD, body, success });
