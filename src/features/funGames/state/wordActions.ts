/*
 * Creates the actions by which a user chooses a word category for one of two games, and the calls
 * that load the categories and send in proposed words. The choices are settled in the store
 * without a request, while the other two go to the server.
 */
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { refresh } from '@/core/api/refresh';
import { actionCreator } from '@/core/store/actionCreator';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_VOCABULARY_ADD]: { body: WordProposal };
  }
  interface Actions {
    [actionType.CHECK_WORD_UNDERCOVER]: { payload: WordChoice };
    [actionType.CHECK_WORD_DRAW]: { payload: WordChoice };
  }
}

export type WordGame = 'undercover' | 'draw';

/**
 * A proposal carries either a list of words or a single word with its description, besides the
 * category it belongs to.
 */
type WordProposal = { classId: string; uid?: number | string; type: WordGame } & (
  | { undercoverWords: readonly string[] }
  | { word?: string; wordDes?: string }
);

/** `resetCheck` clears the choice, whatever the id. */
export interface WordChoice {
  classId: string;
  resetCheck?: boolean;
}

export const checkWordUndercover = (payload: WordChoice) =>
  actionCreator({ type: actionType.CHECK_WORD_UNDERCOVER, payload });

export const checkWordDraw = (payload: WordChoice) =>
  actionCreator({ type: actionType.CHECK_WORD_DRAW, payload });

/**
 * The game is part of the name given to `refresh`, so `words undercover` and `words draw` stay
 * apart.
 */
export const getWordList = (body: { type: WordGame }) =>
  refresh(`words ${body.type}`, {
    api: apiPaths.API_GET_VOCABULARY_CLASS_LIST,
    body,
    success: actionType.UPDATE_WORDS,
  });

export const apiWordUpload = (body: WordProposal, success: () => void) =>
  callApi({ api: apiPaths.API_GET_VOCABULARY_ADD, body, loading: true, success });
