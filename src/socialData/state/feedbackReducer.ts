import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';
import { dateFrom } from '../values';

declare global {
  interface Endpoints {
    [apiPaths.API_CHAT_SYSTEM_FEEDBACK]: { data: { datas?: ServerFeedback[] } | null };
  }
  interface Actions {
    [actionType.GET_FEEDBACK]: Answered<typeof apiPaths.API_CHAT_SYSTEM_FEEDBACK>;
  }
}

interface ServerFeedback {
  name?: string;
  image?: string;
  last_msg_text?: string;
  last_msg_at?: string | number;
  unread_count?: number;
}

export interface FeedbackFields {
  id: string;
  name: string;
  sex: string;
  image: string;
  message_type: string;
  message: string;
  /** ISO 8601 text when the entry comes from the device's storage */
  time: Date | string | null;
  unreadNumber: number;
}

/** The conversation with the service's own people. */
export const Feedback = Record<FeedbackFields>(
  { id: '', name: '', sex: '0', image: '', message_type: '', message: '', time: null, unreadNumber: 0 },
  'Feedback',
);

const FeedbackState = Record<{ feedbackData: RecordOf<FeedbackFields> }>(
  { feedbackData: Feedback() },
  'FeedbackState',
);

export type FeedbackState = ReturnType<typeof FeedbackState>;

export const feedbackReducer = createReducer<FeedbackState>(FeedbackState(), {
  [actionType.GET_FEEDBACK]: (state, { response }) => {
    const found = response?.data?.datas?.[0];
    if (!found) return state;
    return state.set(
      'feedbackData',
      Feedback({
        name: found.name || '',
        image: found.image || '',
        message: found.last_msg_text || '',
        time: dateFrom(found.last_msg_at),
        unreadNumber: found.unread_count ?? 0,
      }),
    );
  },
  [actionType.GET_NEW_FEEDBACK]: (state, { payload }) =>
    payload ? state.set('feedbackData', Feedback(payload)) : state,
  [actionType.UPDATE_FEEDBACK]: (state, { payload }) =>
    state.set(
      'feedbackData',
      Feedback({
        name: payload.USER_NAME || '',
        image: payload.USER_ICON || '',
        message: payload.CHAT_MESSAGE,
        time: dateFrom(payload.CHAT_TIME) ?? new Date(),
        unreadNumber: state.feedbackData.unreadNumber + 1,
      }),
    ),
  [actionType.READ_FEEDBACK]: (state) => state.setIn(['feedbackData', 'unreadNumber'], 0),
  [actionType.USER_LOGOUT]: () => FeedbackState(),
});
