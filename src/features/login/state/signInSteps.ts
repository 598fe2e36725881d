import { actionType, newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { refresh } from '@/core/api/refresh';
import { initUserInfoToNative, onSetLocation } from '@/core/host/rnToNativeUtils';
import { takeServerStyle } from '@/core/store/state/appActions';
import { location } from '@/core/store/state/configActions';
import type { Answered, AppThunk, Refused } from '@/core/store/types';
import { getChatData } from '@/socialData/conversationStore';
import { getFamilyChat } from '@/socialData/familyChatStore';
import { initRealmManager } from '@/socialData/localDatabase';
import type { SignedInUser } from '@/socialData/serverUser';
import { restoreDrafts } from '@/socialData/state/draftMessageActions';
import { initFriendRealm } from '@/socialData/state/friendActions';
import { showFriendMarks } from '@/socialData/state/showFriendMarks';

declare global {
  interface Endpoints {
    '/app_style_operator/getAppStyle': { data: { styleKey?: string } | null };
  }
  interface Actions {
    /** Both the answer and the failure. */
    [newActionTypes.ACTION_GET_APP_STYLE_KEY]: Partial<
      Answered<'/app_style_operator/getAppStyle'> & Refused<'/app_style_operator/getAppStyle'>
    >;
  }
}

/** Steps that every sign-in of an account takes, also one that is restored at start. */

/** Takes up what the device keeps for the user: drafts, friends and conversations. */
export const openLocalData =
  (user: SignedInUser): AppThunk =>
  (dispatch) => {
    dispatch(restoreDrafts(user.id));
    initRealmManager(user.id, (database) => {
      if (!database) return;
      dispatch(getChatData(user.id, database));
      dispatch(getFamilyChat(user.id, database, false, user.group));
      dispatch(initFriendRealm(database));
      dispatch(showFriendMarks());
    });
  };

/** Signs the user in to the host's services, in the region of their record. */
export const introduceToHost =
  (user: SignedInUser): AppThunk =>
  (dispatch) => {
    const { id, name, sex, image, uid, token, avatar_box, card_effect, lc = '' } = user;
    initUserInfoToNative(id, name, sex, image, token?.access_token ?? '', uid, !!user.is_new_user, {
      avatar_box: avatar_box || {},
      card_effect: card_effect || {},
    });
    onSetLocation(lc);
    dispatch(location(lc));
  };

/** The home style that the server chose for the user, unless one was chosen on this device. */
export const loadAppStyle = (): AppThunk => (dispatch, getState) => {
  if (getState().app.isLocalAppHomeStyle) return;
  dispatch(
    callApi({
      api: '/app_style_operator/getAppStyle',
      method: 'GET',
      body: {},
      success: (response) => dispatch(takeServerStyle({ response })),
      fail: () => dispatch(takeServerStyle({})),
    }),
  );
};

/** What the home screens show beside their own content. */
export const loadHomeConfig = () =>
  refresh('home layout', {
    api: apiPaths.API_GET_HOME_UI_CONFIG,
    method: 'GET',
    body: {},
    success: actionType.GET_HOME_UI_DATA,
    fail: () => {},
  });
