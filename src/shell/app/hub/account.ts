import { showRemindTourist } from '@/core/routing/navigation';
import { reset } from '@/core/routing/navigationService';
import { logout } from '@/core/store/logout';
import { updateBindedEmail } from '@/core/store/state/appActions';
import { whenIdle } from '@/core/utils/whenIdle';
import { hasAccount, isSignedIn, userIdOf } from '@/socialData/state/selectors';
import { getUserInfo, updateVoiceIntroduce } from '@/socialData/state/userActions';
import type { HubTable } from './types';

/** 2: the service still has to review the recording. */
const UNDER_REVIEW = 2;

export const accountRows: HubTable = {
  ACTION_UPDATE_USERINFO: {
    when: ({ state }) => isSignedIn(state),
    run({ dispatch, getState }) {
      whenIdle(() => {
        if (isSignedIn(getState())) dispatch(getUserInfo(userIdOf(getState())));
      });
    },
  },
  ACTION_UPDATE_BINDEDEMAIL: {
    when: ({ hasParams }) => hasParams,
    run: ({ dispatch, params }) => dispatch(updateBindedEmail(params, false)),
  },
  ACTION_DELETE_RECORD_SUCCESS: {
    run: ({ dispatch }) => dispatch(updateVoiceIntroduce({ data: null })),
  },
  ACTION_UPLOAD_RECORD_SUCCESS: {
    run: ({ dispatch, params }) =>
      dispatch(updateVoiceIntroduce({ data: { ...params, status: UNDER_REVIEW } })),
  },
  ACTION_GO_LOGIN: {
    when: ({ state }) => state.userInfoReducer.isTourist,
    run: () => showRemindTourist('', false),
  },
  ACTION_APP_CANCEL_ACCOUNT: {
    when: ({ state }) => hasAccount(state),
    run: ({ dispatch, state }) => logout(state.userInfoReducer.data, reset, dispatch),
  },
};
