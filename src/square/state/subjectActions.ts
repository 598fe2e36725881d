/*
 * Builds the plain actions that clear the topic search, remove one viewed topic and report the
 * clearing of viewed topics; the changes themselves happen in the reducers.
 */
import { actionCreator } from '@/actions/actionCreator';
import { actionType } from '@/constants/actionTypes';

export const clearSearchSubjectList = (payload?: object) =>
  actionCreator({ type: actionType.CLEAR_SEARCH_SUBJECT_LIST, payload });

export const removeSubjectViewed = (payload: { id: string }) =>
  actionCreator({ type: actionType.REMOVE_SUBJECT_VIEWED, payload });

/**
 * The flag is spelled `cleaing` in the payload, and a reader must use the same spelling.
 */
export const updateClearingViewedStatus = (payload: { cleaing?: boolean }) =>
  actionCreator({ type: actionType.UPDATE_CLEARING_SUBJCET_VIEWED_STAUTS, payload });
