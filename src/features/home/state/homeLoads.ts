/*
 * Decides which requests go out when a home opens, when it is left and when the user returns to
 * it. Opening sends the full set, with the account's part behind `hasAccount`; a return sends a
 * small set each time and a larger one when the caller finds the last too old. Requests are
 * dispatched one after another without waiting, and their answers reach the screens through the
 * store. The home style mainly decides what the menu home leaves out or asks for less often.
 */
import { analyticsEvents } from '@/constants/analyticsEvents';
import { onApplyPermission } from '@/core/host/rnToNativeUtils';
import type { LinkUser } from '@/core/routing/linkActions';
import { NavigationManager } from '@/core/routing/linkRouter';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import { checkOpenRegister } from '@/core/store/state/appConfigActions';
import { taskInfo } from '@/core/store/state/taskInfoActions';
import type { AppThunk } from '@/core/store/types';
import { apiChampionshipsConfig, apiHigTypes } from '@/features/funGames/state/gameStartActions';
import { countBirthdayEvents, loadFeedback } from '@/features/message/state/chatLoads';
import { loadFriendRequests } from '@/features/message/state/loadFriendRequests';
import { updateMyEnablePet } from '@/features/pet/state/petActions';
import { getPetDecorAllTypes, getPetOptInfo, getPetProductAllTypes } from '@/features/pet/state/petRequests';
import { getOperaList } from '@/features/square/state/operaListActions';
import { updateSquareActivityTabIndex } from '@/features/square/state/squareActions';
import { updateHasShowAudioRemmendBtn } from '@/features/square/state/squareMediaActions';
import {
  updateWolfDisplayConfig,
  updateWolfRecommendConfig,
  updateZuvovereData,
} from '@/features/zuvovere/state/lobbyRequests';
import { initZuvovereData } from '@/features/zuvovere/state/zuvovereActions';
import { loadUnreadConversations } from '@/socialData/chatSync';
import { loadFirstFriends } from '@/socialData/friendDownload';
import { fetchFriendStatus } from '@/socialData/state/friendStatusActions';
import { updateGroupReq } from '@/socialData/state/groupActions';
import { hasAccount, userIdOf } from '@/socialData/state/selectors';
import { getUserInfo } from '@/socialData/state/userActions';
import { refreshNewMemberState, refreshUserBackState } from '@/socialData/state/welcomeActions';
import { getAnnouncements } from './announcementActions';
import { checkBindEmail } from './homeNotices';
import * as requests from './homeRequests';
import { readStored } from './readStored';

export type HomeStyle = 'classic' | 'tabbed' | 'menu';

/**
 * The menu home asks for four rooms. The other styles send an empty body and leave the number to
 * the server.
 */
const roomQuery = (style: HomeStyle) => (style === 'menu' ? { audioCount: 4 } : {});

/** Everything that a user's session starts with; nothing waits for anything. `checkAccount` leads to the prompts. */
export const initHomeData =
  (style: HomeStyle, checkAccount: () => void): AppThunk =>
  (dispatch, getState) => {
    // The built-in room types must not take the place of the server's.
    if (!getState().zuvovereReducer.wolfDataUpdateSuccess) dispatch(initZuvovereData());
    // This thunk runs again when a tourist signs in, and the registration data that is already
    // there is then kept.
    if (!getState().checkRegisterReducer.data) dispatch(checkOpenRegister());
    // Tourists skip this part at first; it is the reason for running the whole thunk once more
    // after their sign-in.
    if (hasAccount(getState())) {
      checkAccount();
      dispatch(loadAccountData(style));
    }
    // Stands outside the account check, so tourists on the classic and tabbed homes ask for it
    // too.
    if (style !== 'menu') dispatch(requests.getRecommendUserConfig());
  };

const loadSquareSettings = (): AppThunk => (dispatch) => {
  dispatch(requests.getConfigSquare());
  dispatch(requests.geSquareSubjectTopConfig());
  dispatch(requests.getSquarePerimssions());
};

const loadAccountData =
  (style: HomeStyle): AppThunk =>
  (dispatch, getState) => {
    // Read once, before any request goes out: the pet below is the one known at this moment, not
    // one from the answer to `getUserInfo`.
    const user = getState().userInfoReducer.data;
    const userId = userIdOf(getState());
    dispatch(loadSquareSettings());
    dispatch(getOperaList());
    dispatch(requests.getSquareRecommend());
    dispatch(requests.getAudioRecommend(roomQuery(style)));
    dispatch(fetchFriendStatus());
    dispatch(getUserInfo(userId, true, user));
    dispatch(loadFriendRequests());
    // Without a pet, the tabbed and menu homes clear the enabled pet, while the classic home
    // leaves the store's value alone until `refreshHomeData` runs.
    if (user?.pet?.id) dispatch(getPetOptInfo(user.pet.id));
    else if (style !== 'classic') dispatch(updateMyEnablePet(null));
    dispatch(taskInfo());
    dispatch(requests.updateShopDots());
    dispatch(loadFirstFriends());
    dispatch(loadFeedback());
    dispatch(loadUnreadConversations());
    // Takes `dispatch` itself instead of returning an action, so it must not be wrapped like its
    // neighbours.
    updateGroupReq(dispatch);
    dispatch(requests.getConfigChatList());
    if (isSwitchedOn(getState(), 'open_birth_event')) dispatch(countBirthdayEvents());
    dispatch(
      readStored<string | number>('lastTabIndex', (index) => {
        // Compares with null because 0 is a valid index: a stored 0 must still select the first
        // tab, which a plain truth test would skip.
        if (index !== null) dispatch(updateSquareActivityTabIndex(index));
      }),
    );
    onApplyPermission();
    // The menu home leaves announcements out here and in `refreshHomeData`; a change to one
    // belongs in the other as well.
    if (style !== 'menu') dispatch(getAnnouncements());
    dispatch(requests.apiShowWebPush());
    dispatch(checkBindEmail());
    dispatch(requests.getXiuXianInfo());
    dispatch(requests.updateWorldBattleRedDots(userId));
  };

/** The catalogues of the pets and of the zuvovere lobby, for tourists too. */
export const loadCatalogues = (): AppThunk => (dispatch) => {
  dispatch(getPetDecorAllTypes());
  dispatch(getPetProductAllTypes());
  dispatch(updateZuvovereData());
  dispatch(updateWolfDisplayConfig());
  dispatch(updateWolfRecommendConfig());
};

/**
 * Runs when a home loses focus. Each request has its own success flag, so if the display
 * configuration alone is still missing, only that one is sent again; once both flags are set, this
 * costs nothing.
 */
export const retryZuvovereData = (): AppThunk => (dispatch, getState) => {
  const { wolfDataUpdateSuccess, wolfCreateBoardUpdateSuccess } = getState().zuvovereReducer;
  if (!wolfDataUpdateSuccess) dispatch(updateZuvovereData());
  if (!wolfCreateBoardUpdateSuccess) dispatch(updateWolfDisplayConfig());
};

/** The hint at the square's music button is due until the device has shown it. */
export const restoreAudioHint = (): AppThunk => (dispatch) =>
  dispatch(
    readStored('hasShowRemmendBtn', (shown) => {
      // Only a missing value counts. Anything stored, even false, means that the hint was shown,
      // and the store then stays as it is.
      if (shown === null) dispatch(updateHasShowAudioRemmendBtn({ status: false }));
    }),
  );

/** From now on links run at once; the one that waited, and content that the host shared, get their turn. */
export const openWaitingLinks =
  (user: LinkUser | null): AppThunk =>
  (dispatch, getState) => {
    // The user comes from the caller, who took it before the delay; the notification data is read
    // now.
    NavigationManager.checkHandeNotifyMessage(getState().configReducer.handleNotifyData, dispatch, user);
    // Read after the call above, which holds `dispatch` and may have changed the state.
    const { app, userInfoReducer } = getState();
    if (app.shareSquareData)
      NavigationManager.handelShareToSquare(userInfoReducer.isTourist, dispatch, app.shareSquareData);
  };

/** At every return to a home. The task states can only take their buttons away here. */
export const refreshPresence =
  (style: HomeStyle): AppThunk =>
  (dispatch, getState) => {
    if (!hasAccount(getState())) return;
    const { newbieGuideShowLevel, userBackActivityShowLevel } = getState().app;
    // The menu home fetches this in `refreshHomeData` instead, so there it follows the slower
    // rhythm of that thunk and not each return.
    if (style !== 'menu') dispatch(fetchFriendStatus());
    if (newbieGuideShowLevel) dispatch(refreshNewMemberState());
    // Here -1 is the level that stops the request, while 0 still sends it; for the newbie guide
    // above, 0 is what stops it.
    if (userBackActivityShowLevel !== -1) dispatch(refreshUserBackState());
  };

/** At a return after more than a minute. */
export const refreshHomeData =
  (style: HomeStyle): AppThunk =>
  (dispatch, getState) => {
    // Posts and rooms come before the account check because tourists see them refreshed too.
    dispatch(requests.getSquareRecommend());
    dispatch(requests.getAudioRecommend(roomQuery(style)));
    if (style !== 'menu') dispatch(getAnnouncements());
    if (!hasAccount(getState())) return;
    if (style === 'menu') dispatch(fetchFriendStatus());
    dispatch(getOperaList());
    // Taken from the pet state, not from the user's data as at the opening, so a pet enabled in
    // the meantime is the one refreshed. With none, the enabled pet is cleared.
    const petId = getState().pet.get('myEnablePet')?._id;
    if (petId) dispatch(getPetOptInfo(petId));
    else dispatch(updateMyEnablePet(null));
    dispatch(requests.updateWorldBattleRedDots(userIdOf(getState())));
  };

/** The answers that a home asks for when it opens, for itself and for other screens; without its prompts and reports. */
export const reloadHomeData = (): AppThunk => (dispatch, getState) => {
  // The tabbed home passes as 'classic' here. That is enough, since `refreshHomeData` only tells
  // 'menu' from the rest.
  const isMenu = getState().app.appHomeStyle === analyticsEvents.APP_TAB_STYLE_V3;
  dispatch(refreshHomeData(isMenu ? 'menu' : 'classic'));
  dispatch(loadCatalogues());
  dispatch(apiHigTypes());
  dispatch(apiChampionshipsConfig());
  // Tourists stop here, with the posts, rooms, catalogues and game lists already requested.
  if (!hasAccount(getState())) return;
  const petId = getState().userInfoReducer.data?.pet?.id;
  if (petId) dispatch(getPetOptInfo(petId));
  dispatch(getUserInfo(userIdOf(getState())));
  dispatch(loadSquareSettings());
  dispatch(loadFriendRequests());
  dispatch(requests.getXiuXianInfo());
  dispatch(requests.getRecommendUserConfig());
};
