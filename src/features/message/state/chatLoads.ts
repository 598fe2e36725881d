/*
 * Asks the server for what the message page shows beside its friends: the conversation list, the
 * family chat, followed hosts, feedback and a count of birthday events. The loads go through
 * `runRefresh` or `refresh` under a fixed name, while the check for a left family is a plain call.
 * Where an answer could arrive after a change of user, `watchSignIn` is called before the request,
 * and the answer asks it again before it touches the store.
 */
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { SUCCESS } from '@/constants/resultCodes';
import { askForUser } from '@/core/api/askForUser';
import { type RefreshWork, refresh, runRefresh } from '@/core/api/refresh';
import { simpleApi } from '@/core/api/simpleApi';
import { watchSignIn } from '@/core/store/signIn';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import type { AppThunk, RootState } from '@/core/store/types';
import { getChatFromServer } from '@/socialData/chatSync';
import { needGetMessageFromServer, refreshChats } from '@/socialData/conversationStore';
import { deleteFamilyChat, type ServerFamilyChat, watchFamilyChat } from '@/socialData/familyChatStore';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_GROUP_HISTORY_NEW]: { data: { group_info?: ServerFamilyChat } | null };
  }
}

/** Downloads the whole conversation list, once for each sign-in. The list then shows as many pages as before. */
export const downloadChats = (): AppThunk => (dispatch, getState) => {
  // Taken before the download starts, so that the answer can be held against the user who asked
  // for it.
  const isSameUser = watchSignIn(getState);
  const download = (end: (isAnswered: boolean) => void) => {
    // With the flag already down there is nothing to fetch, and the work still has to end, as
    // answered.
    if (!getState().chatReducer.needGetFromServer) return end(true);
    getChatFromServer(dispatch, (ok) => {
      if (isSameUser()) {
        // The flag falls after a successful answer alone, so a failed download is tried again by
        // the next call. The list is refreshed either way.
        if (ok) dispatch(needGetMessageFromServer(false));
        dispatch(refreshChats());
      }
      // Outside the check on purpose: the refresh has to end even when the user has changed
      // meanwhile.
      end(ok);
    });
  };
  dispatch(runRefresh('chats', download, null));
};

export const loadFamilyChat =
  (onAnswer?: () => void): AppThunk =>
  (dispatch) => {
    const ask: RefreshWork = (done, isNewest) => {
      // Called before the request goes out. The function it returns turns the answer's summary
      // into what is dispatched.
      const takeSummary = watchFamilyChat();
      dispatch(
        askForUser({
          api: apiPaths.API_GET_GROUP_HISTORY_NEW,
          method: 'GET',
          body: {},
          success: ({ data }) => {
            // Runs for an overtaken answer too; only the store waits for `isNewest`. With `data`
            // null the summary is passed on as undefined.
            onAnswer?.();
            if (isNewest()) dispatch(takeSummary(data?.group_info));
          },
          done,
        }),
      );
    };
    dispatch(runRefresh('family chat', ask));
  };

/** Unread messages of a family that the user has left could never be read. */
export const dropChatOfLeftFamily = (): AppThunk => (dispatch, getState) => {
  const isSameUser = watchSignIn(getState);
  simpleApi.get(
    apiPaths.GROUP_INFO,
    (code, _message, data) => {
      const unread = getState().familyChatReducer.data?.unreadNumber;
      // A failed answer has no group either, so the code is checked first. With 0 unread, or no
      // family chat held, nothing is deleted.
      if (code === SUCCESS && !data?.group && unread && isSameUser()) dispatch(deleteFamilyChat());
    },
    () => {},
  );
};

export const loadFollowedHosts = (): AppThunk =>
  refresh('followed hosts', {
    api: apiPaths.API_GET_FOLLOW_FM_HOST,
    method: 'GET',
    body: { skip: null, limit: 10 },
    success: actionType.UPDATE_FOLLOW_FM_HOST_LIST,
  });

/** Only where the server keeps the feedback conversation. */
export const loadFeedback = (): AppThunk => (dispatch, getState) => {
  if (!getState().checkRegisterReducer.useFeedbackSystem) return;
  dispatch(
    refresh(
      'feedback',
      {
        api: apiPaths.API_CHAT_SYSTEM_FEEDBACK,
        method: 'GET',
        body: {},
        success: actionType.GET_FEEDBACK,
      },
      ({ feedback }) => feedback.feedbackData,
    ),
  );
};

export const showsBirthdays = (state: RootState): boolean => isSwitchedOn(state, 'open_birth_event');

export const countBirthdayEvents = (): AppThunk =>
  refresh('birthdays', {
    api: apiPaths.API_ACTIVITY_OPERATOR,
    method: 'GET',
    body: { type: 'birthday', action: 'unread_event_count' },
    success: newActionTypes.GET_BIRTHDAY_UNREAD_EVENT_COUNT,
  });
