/*
 * Keeps the list of anonymous themes that the server last sent. An answer passes through
 * readAnswer and readRows, and its rows replace the list as a whole. Logging out has no handler
 * here, so the themes outlive the session.
 */
import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';

declare global {
  interface Endpoints {
    [apiPaths.API_ANONYMOUS_LIST]: { data: { anonymouses?: AnonymousTheme[] } | null };
  }
  interface Actions {
    [actionType.UPDATE_ANONYMOUS_SOURCE]: Answered<typeof apiPaths.API_ANONYMOUS_LIST>;
  }
}

/** A theme of anonymous rooms, as the server sends it. */
export interface AnonymousTheme {
  _id: string;
  /** sent when a room of the theme is entered */
  child_type: string;
  cover: string;
  name?: string;
  list_cover?: string;
}

export interface AnonymousSourceFields {
  anonymousList: readonly AnonymousTheme[];
}

const AnonymousSourceState = Record<AnonymousSourceFields>({ anonymousList: [] }, 'AnonymousSourceState');

export const anonymousSourceReducer = createReducer<RecordOf<AnonymousSourceFields>>(AnonymousSourceState(), {
  [actionType.UPDATE_ANONYMOUS_SOURCE]: (state, action) => {
    const themes = readRows(readAnswer(action).data?.anonymouses);
    // An empty array is truthy, so an answer with no themes empties the list, whereas an answer
    // without a list leaves the state as it was.
    return themes ? state.set('anonymousList', themes) : state;
  },
});
