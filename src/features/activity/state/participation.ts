/*
 * Lets the user join or leave an activity, offer help with it and open chats with the people
 * involved, and works out which page of activities or applicants comes next. The page getters read
 * the store, and the list functions turn a page number into request options for the caller to
 * dispatch. Joining and signing up go through callOnce under a key that holds the activity's id.
 * Signing up dispatches its store change from its own callback, with the offer that was sent as
 * payload, and then reports to the caller.
 */
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { type CallApiOptions, callApi } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { checkNotifyAuthority, openChatMessage } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import type { AppThunk, RootState } from '@/core/store/types';
import { squareExtraActionTypes } from '@/features/square/state/records';
import type { Activity, RecruitUserModel } from './Activity';
import type { OneActivity } from './activityAnswers';

declare global {
  interface Endpoints {
    [apiPaths.API_NOTIFY_SIGN_UP_RECRUIT]: {
      body: OneActivity & RecruitOffer;
      data: { jump_chat?: number | boolean; chat_msg?: string } | null;
    };
    [apiPaths.API_BLOCK_IS_BLOCK]: {
      body: { target_user_id: string };
      data: { block_status?: number | boolean } | null;
    };
  }
  interface Actions {
    [squareExtraActionTypes.UPDATE_SIGN_UP_RECRUIT]: { payload: { body: OneActivity & RecruitOffer } };
  }
}

/**
 * Page 2 of 3 gives 3, and page 3 of 3 gives null. A page or total that is null or 0 gives null as
 * well, so null can also mean that nothing has been loaded yet.
 */
export const pageAfter = (page: number | null, pages: number | null) =>
  page && pages && page < pages ? page + 1 : null;

export const nextActivityPage = ({ activity }: RootState) =>
  pageAfter(activity.activityPage, activity.activityPages);

export const nextApplicantPage = ({ activity }: RootState) =>
  pageAfter(activity.recruitUserPage, activity.recruitUserPages);

export const getActivityList = (page: number): CallApiOptions => ({
  api: apiPaths.API_NOTIFY_GET_ACTIVITY_LIST,
  method: 'GET',
  body: { page, limit: 10 },
  success: actionType.UPDATE_NOTIFY_GET_ACTIVITY_LIST,
});

export const getApplicants = (activity_id: string, page: number): CallApiOptions => ({
  api: apiPaths.API_NOTIFY_FROM_USER_RECRUIT,
  method: 'GET',
  body: { activity_id, limit: 10, page },
  success: squareExtraActionTypes.UPDATE_NOTIFY_FROM_USER_RECRUIT,
});

export const isOwnActivity = ({ cur_type }: Activity) => cur_type === 'release';

/**
 * The comparison is strict: a missing manageable_recruit_status gives no right to manage, 0 does.
 */
export const mayManageRecruit = (activity: Activity) =>
  isOwnActivity(activity) || activity.manageable_recruit_status === 0;

export const isRecruiting = ({ recruit_info }: Activity) => Boolean(recruit_info?.status);

/**
 * An empty string falls through to the next name, which ?? would not do.
 */
export const titleOf = ({ theme, activity_type, name }: Activity) => theme || activity_type || name;

/**
 * Drops the first time_vaild entries: with 2, what is left begins at index 2. Without time_vaild
 * nothing is dropped, and without beginTimeDisplay the result is undefined.
 */
export const timesAhead = ({ beginTimeDisplay, time_vaild }: Activity) => beginTimeDisplay?.slice(time_vaild);

/** Joins an activity, or leaves it. */
export const toggleParticipation = ({ _id, is_join }: Activity) =>
  callOnce(`join activity:${_id}`, {
    api: apiPaths.API_NOTIFY_FROM_USER_APPLY_OR_CANCEL,
    body: { activity_id: _id, type: is_join ? 'cancel' : 'apply' },
    success: actionType.UPDATE_NOTIFY_APPLY_STATUS,
  });

/** `toggleParticipation` in the square. An activity's reminder is a notification, so joining tells when those are off. */
export const joinActivity =
  (activity: Activity): AppThunk =>
  (dispatch) => {
    // The activity is the one from before the tap, so is_join true means the user has just left
    // and needs no reminder. A falsy result of the dispatch ends it here too.
    if (!dispatch(toggleParticipation(activity)) || activity.is_join) return;
    checkNotifyAuthority((error, isEnabled) => {
      // If the check itself fails, the setting is unknown and the user is told nothing.
      if (!error && !isEnabled) toast('您当前未开推送通知，将有可能收不到我们的推送消息');
    });
  };

export interface RecruitOffer {
  /** A key of `recruitMap`. */
  type: string;
  comment: string;
}

/**
 * Exported so that others can name the same callOnce key; build it here rather than by hand, or
 * the two may drift apart.
 */
export const signUpTarget = (activityId: string | null | undefined) => `sign up:${activityId}`;

/**
 * Offers help with an activity. The server may want the user to tell the organiser: then `onSignedUp` gets what
 * opens their chat.
 */
export const signUpRecruit =
  (
    { _id, from_user_info: organiser }: Activity,
    offer: RecruitOffer,
    onSignedUp: (openChat: (() => void) | null) => void,
  ): AppThunk =>
  (dispatch) => {
    // One object serves both the request and the later action, so the store records exactly what
    // was sent.
    const body = { activity_id: _id, ...offer };
    dispatch(
      callOnce(signUpTarget(_id), {
        api: apiPaths.API_NOTIFY_SIGN_UP_RECRUIT,
        body,
        success: ({ data }, isInFront) => {
          // The store changes before onSignedUp runs, so the caller's callback already finds the
          // offer recorded.
          dispatch({ type: squareExtraActionTypes.UPDATE_SIGN_UP_RECRUIT, payload: { body } });
          // The caller hears of a success even when there is no chat to open: null means the
          // server wants none, the organiser is unknown, or the user has moved on.
          if (!data?.jump_chat || !organiser || !isInFront()) return onSignedUp(null);
          const { image, user_id: id, name } = organiser;
          // Nothing opens yet; the caller decides when to run this function.
          onSignedUp(() => openChatMessage({ image, id, name }, tranlationText(data.chat_msg)));
        },
      }),
    );
  };

/** Opens the chat with an applicant, unless one of the two has blocked the other. */
export const chatWithApplicant = ({ user_id: id, image, sex }: RecruitUserModel, name: string) =>
  callApi({
    api: apiPaths.API_BLOCK_IS_BLOCK,
    method: 'GET',
    body: { target_user_id: id },
    success: ({ data, message }, isInFront) => {
      // An answer without data counts as a refusal, so its message is shown instead of a chat.
      // That toast does not depend on isInFront, but opening the chat does.
      if (!data || data.block_status) toast(message);
      else if (isInFront()) openChatMessage({ image, id, sex: sex ?? 0, name, conversation_id: '' });
    },
  });
