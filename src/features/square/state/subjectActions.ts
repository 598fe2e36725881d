/*
 * Describes the search for topics by keyword and creates the actions that edit the topic lists
 * without a request. The search is only a description of a call; its answer reaches the reducer
 * under the `success` type.
 */
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { CallApiOptions } from '@/core/api/callApi';
import { freeText } from '@/core/api/queryText';
import { actionCreator } from '@/core/store/actionCreator';

declare global {
  interface Actions {
    [actionType.CLEAR_SEARCH_SUBJECT_LIST]: {};
    [actionType.REMOVE_SUBJECT_VIEWED]: { payload: { id: string } };
    [actionType.UPDATE_CLEARING_SUBJCET_VIEWED_STAUTS]: { payload: { cleaing?: boolean } };
  }
}

/**
 * Not applied by `searchSubject`, which sends whatever keyword it gets.
 */
export const SHORTEST_KEYWORD = 2;

/**
 * The reducer compares topic names with the keyword as sent here, so a change to this treatment
 * has to be made there too.
 */
export const searchSubject = (keyword: string): CallApiOptions => ({
  api: apiPaths.API_SEARCH_SUBJECT,
  method: 'GET',
  body: { keyword: freeText(keyword) },
  success: actionType.UPDATE_SEARCH_SUBJECT_LIST,
});

export const clearSearchSubjectList = () => actionCreator({ type: actionType.CLEAR_SEARCH_SUBJECT_LIST });

export const removeSubjectViewed = (payload: { id: string }) =>
  actionCreator({ type: actionType.REMOVE_SUBJECT_VIEWED, payload });

export const updateClearingViewedStatus = (payload: { cleaing?: boolean }) =>
  actionCreator({ type: actionType.UPDATE_CLEARING_SUBJCET_VIEWED_STAUTS, payload });
