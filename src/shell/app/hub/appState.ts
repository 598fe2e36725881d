import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { showToast } from '@/core/host/rnToNativeUtils';
import {
  changeAppEnterStatus,
  changeEnterChampionshipStatus,
  changeEnterRoomStatus,
  changeRNViewAppearStatus,
  showNewbieGuide,
  updatePropsSolarId,
} from '@/core/store/state/appActions';
import { MomentNavData } from '@/core/store/state/configActions';
import { checkNotifyAuthority } from '@/core/store/state/notifyAuthority';
import { isDialog } from '@/core/store/state/systemMessageReducer';
import { isWithin } from '@/core/utils/isWithin';
import { iconBadgeNumber } from '@/features/message/state/unreadCounts';
import { musicPlayer } from '@/features/square/shared/music';
import { refreshChats } from '@/socialData/conversationStore';
import { downloadFriends } from '@/socialData/friendDownload';
import { hasAccount, isSignedIn, userIdOf } from '@/socialData/state/selectors';
import { getUserInfo } from '@/socialData/state/userActions';
import { integerFrom } from '@/socialData/values';
import { updateAdjust, updateAdjustV2, updateShareConfig } from '../startUpActions';
import { answerHost } from './answerHost';
import type { HubEvent, HubTable, HubTools } from './types';

const WEB_PUSH_INTERVAL = 60_000;

const screensAppear = {
  run(event: HubEvent) {
    const { dispatch, state } = event;
    dispatch(changeRNViewAppearStatus(true));
    // Messages that came meanwhile were only written to the device.
    dispatch(refreshChats());
    if (isSignedIn(state)) askForWebPush(event);
  },
};

const screensDisappear = {
  run: ({ dispatch }: HubEvent) => dispatch(changeRNViewAppearStatus(false)),
};

/** Lets the service push what it keeps for a user who looks at the app's screens. */
function askForWebPush({ dispatch, memory }: HubTools): void {
  if (isWithin(WEB_PUSH_INTERVAL, memory.webPushAskedAt)) return;
  dispatch(
    callApi({
      api: '/get_show_web_push',
      method: 'GET',
      body: {},
      success: () => {
        memory.webPushAskedAt = Date.now();
      },
    }),
  );
}

/** The user left a room of the host: the record may have changed there, and the service may have a warning. */
export function onLeaveRoom({ dispatch, getState }: HubTools): void {
  const state = getState();
  if (state.app.enterRoomStatus === 0) return;
  dispatch(changeEnterRoomStatus(0));
  if (!hasAccount(state)) return;
  dispatch(getUserInfo(userIdOf(state)));
  dispatch(
    callApi({
      api: apiPaths.GET_SEVER_MESSAGE,
      method: 'GET',
      success: (response) => {
        const warning = response.data;
        if (warning?.text && !isDialog(warning)) showToast(warning.text);
        dispatch({ type: actionType.GET_SERVER_WARING, response });
      },
    }),
  );
}

export const appStateRows: HubTable = {
  ACTION_RN_VIEW_DIDAPPEAR: screensAppear,
  ACTION_REACT_NATIVE_ON_TOP: screensAppear,
  ACTION_RN_VIEW_DIDDISAPPEAR: screensDisappear,
  ACTION_REACT_NATIVE_LEAVE_TOP: screensDisappear,

  ACTION_APP_ENTER_FOREGROUND: {
    run({ dispatch }) {
      dispatch(changeAppEnterStatus(1));
      checkNotifyAuthority(dispatch);
    },
  },
  ACTION_APP_ENTER_BACKGROUND: {
    run({ dispatch, getState }) {
      dispatch(changeAppEnterStatus(0));
      // Messages that came under a screen of the host count too.
      dispatch(refreshChats());
      answerHost('UPDATE_ICON_BADGE_NUMBER', { number: iconBadgeNumber(getState()) });
      musicPlayer().stopPlayMusic();
    },
  },

  ENTER_ROOM_SUCCESS: {
    run(event) {
      const { dispatch, state } = event;
      dispatch(MomentNavData(null));
      dispatch(changeEnterRoomStatus(1));
      const { synFriendCount, isSyncingFriends } = state.friendReducer;
      if (synFriendCount === 0 && !isSyncingFriends && hasAccount(state)) event.dispatch(downloadFriends());
    },
  },
  LEAVE_AUDIO_ROOM: { run: onLeaveRoom },
  UPDATE_ENTER_CHAMPIONSHIP_STATUS: {
    when: ({ hasParams }) => hasParams,
    run: ({ dispatch, params }) => dispatch(changeEnterChampionshipStatus(integerFrom(params.status))),
  },

  ACTION_NEWBIE_GUIDE_STATUS: {
    needs: ['status'],
    run({ dispatch, params }) {
      dispatch(showNewbieGuide(5));
      dispatch(showNewbieGuide(params.status === 'open' ? 1 : 0));
    },
  },

  ACTION_UPDATE_SOLAR_ID: {
    needs: ['solar_id'],
    run: ({ dispatch, params }) => dispatch(updatePropsSolarId(params.solar_id)),
  },
  GPS_ADID_ACTION: {
    needs: ['gps_adid'],
    run: ({ dispatch, params }) => dispatch(updateAdjust({ key: 'gps_adid', value: params.gps_adid })),
  },
  ACTION_UPDATE_ADJUST_DATA: {
    when: ({ hasParams }) => hasParams,
    run: ({ dispatch, params }) => dispatch(updateAdjustV2(params)),
  },
  ACTION_SHARE_JUMP_TYPES: {
    when: ({ hasParams }) => hasParams,
    run: ({ dispatch, params }) => dispatch(updateShareConfig(params)),
  },
};
