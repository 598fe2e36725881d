import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { storageKeys } from '@/constants/storageKeys';
import { callApi, type ResponseOf } from '@/core/api/callApi';
import { refresh } from '@/core/api/refresh';
import { DB } from '@/core/storage';
import { watchSignIn } from '@/core/store/signIn';
import {
  showNewbieGuide,
  showUserBack,
  updateNewbieGuideFinishCount,
  updateUserBackFinishInfo,
} from '@/core/store/state/appActions';
import type { AppThunk } from '@/core/store/types';
import type { SignedInUser } from '@/socialData/serverUser';

/** Levels of the app slice: 5 resets what was shown before. */
const RESET = 5;
const BUTTON = 1;
const PAGE = 3;

/** Shows the newbie task to users who are in it: its page once on each device, then its button. */
export function getNewMemberState(uid: SignedInUser['uid']): AppThunk {
  return (dispatch, getState) => {
    const isSameUser = watchSignIn(getState);
    const show = async () => {
      const key = `${storageKeys.NEW_GUIDE}${uid}`;
      const wasShown = await DB.get(key);
      if (!isSameUser()) return;
      dispatch(showNewbieGuide(RESET));
      dispatch(showNewbieGuide(wasShown ? BUTTON : PAGE));
      if (!wasShown) await DB.put(key, 'true');
    };
    dispatch(
      callApi({
        api: apiPaths.API_TASK_NEW_MEMBER_STATE,
        method: 'GET',
        success: ({ data }) => {
          if (data?.state !== 'on_going' || !data.display || !isSameUser()) return;
          dispatch(updateNewbieGuideFinishCount(data.complete_count));
          // A device that can't read its storage shows no guide.
          show().catch(() => {});
        },
      }),
    );
  };
}

/** Shows the activity for users who were away for long. */
export function getUserBackState(): AppThunk {
  return (dispatch, getState) => {
    const isSameUser = watchSignIn(getState);
    dispatch(
      callApi({
        api: apiPaths.API_ACTIVITY_OPERATOR,
        method: 'GET',
        body: { type: 'userback_activity', action: 'comeback_status' },
        success: ({ data }: ResponseOf<'/activity/operator#comeback_status'>) => {
          if (!isSameUser()) return;
          if (data?.status) {
            dispatch(showUserBack(RESET));
            dispatch(showUserBack(BUTTON));
          }
          dispatch(updateUserBackFinishInfo(data));
        },
      }),
    );
  };
}

/** Brings the count of finished newbie tasks up to date; opens nothing. */
export const refreshNewMemberState = () =>
  refresh('newbie tasks', {
    api: apiPaths.API_TASK_NEW_MEMBER_STATE,
    method: 'GET',
    success: actionType.UPDATE_SHOW_NEWBIE_GUIDE_FINISH_COUNT,
  });

/** Brings the rewards of a user who came back up to date; opens nothing. */
export const refreshUserBackState = () =>
  refresh('comeback rewards', {
    api: apiPaths.API_ACTIVITY_OPERATOR,
    method: 'GET',
    body: { type: 'userback_activity', action: 'comeback_status' },
    success: actionType.UPDATE_SHOW_USER_BACK_FINISH_INFO,
  });
