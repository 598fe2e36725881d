import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { SUCCESS } from '@/constants/resultCodes';
import { simpleApi } from '@/core/api/simpleApi';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { watchSignIn } from '@/core/store/signIn';
import { lobalSocketStatus, updateOperationsPopInfo, updateRolePopInfo } from '@/core/store/state/appActions';
import { checkOpenRegister } from '@/core/store/state/appConfigActions';
import type { AppThunk } from '@/core/store/types';
import { isRecord, textOf } from '@/core/utils/values';
import { loadFamilyChat } from '@/features/message/state/chatLoads';
import { loadFriendRequests } from '@/features/message/state/loadFriendRequests';
import { refreshFeedNotices } from '@/features/square/state/countFeedNotices';
import { insertFriend, watchFriendRemoval } from '@/socialData/localDatabase';
import { insertData } from '@/socialData/state/friendActions';
import { hasAccount, isSignedIn, shownFriendPage } from '@/socialData/state/selectors';
import { updateGroupInfo, updateGroupReq } from '@/socialData/state/userActions';
import type { HubEvent, HubTable } from './types';

type Push = (event: HubEvent, payload: ServerRecord) => void;

/** What the service pushes over the host's global socket. */
const pushes: { readonly [type: string]: Push | undefined } = {
  [Constant.TYPE_REC_FRIEND_REQ]: ({ dispatch }) => dispatch(loadFriendRequests()),

  [Constant.TYPE_REC_GROUP_JOIN_REQ]({ dispatch }, { req_count }) {
    updateGroupReq(dispatch);
    // The user is no administrator of the family any more.
    if (req_count === '-1') dispatch(updateGroupInfo());
  },

  [Constant.TYPE_GROUP_JOIN_REQ_CHANGE]({ dispatch }, { status }) {
    if (status !== '3') return;
    dispatch(updateGroupInfo());
    dispatch(loadFamilyChat());
  },

  [Constant.TYPE_ROLE_POP]({ dispatch }, payload) {
    dispatch(updateRolePopInfo({ data: payload }));
  },

  [Constant.TYPE_RECOMMEND_POP]({ dispatch }, payload) {
    const pop_list = Array.isArray(payload.pop_list) ? payload.pop_list.filter(isRecord) : [];
    const operations_id = Date.now();
    dispatch(updateOperationsPopInfo({ data: { pop_list, can_show: pop_list.length > 0, operations_id } }));
  },

  [Constant.TYPE_FEED_NOTIFY_ADD]: ({ dispatch }) => dispatch(refreshFeedNotices()),
  [Constant.TYPE_ADD_ACCEPT_FRIEND]: addFriend,

  [Constant.TYPE_SYSTEM_OPERATION]({ dispatch }) {
    dispatch(checkOpenRegister());
  },
};

/** Somebody accepted the user's request, or the user theirs. */
function addFriend({ dispatch, getState }: HubEvent, { user_id }: ServerRecord): void {
  const id = textOf(user_id);
  if (!id) return;
  const isSameUser = watchSignIn(getState);
  const isRemoved = watchFriendRemoval(id);
  simpleApi.get(
    `${apiPaths.API_GET_USER_INFO}?user_id=${encodeURIComponent(id)}`,
    (code, _message, user) => {
      if (code !== SUCCESS || !user || !isSameUser() || isRemoved()) return;
      insertFriend(user, () => dispatch(insertData(shownFriendPage(getState()))));
    },
    () => {},
  );
}

/** What the service announces only once, and may have announced while there was no connection. */
const loadMissedPushes = (): AppThunk => (dispatch) => {
  dispatch(loadFriendRequests());
  dispatch(refreshFeedNotices());
  updateGroupReq(dispatch);
};

export const socketRows: HubTable = {
  ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET: {
    when: ({ state, params }) => isSignedIn(state) && params.type === Constant.TYPE_NOTIFY_SERVER,
    run(event) {
      const payload = isRecord(event.params.payload) ? event.params.payload : { type: '' };
      const type = textOf(payload.type);
      if (Object.hasOwn(pushes, type)) pushes[type]?.(event, payload);
    },
  },
  ACTION_GLOBAL_SOCKET_CONNECTION: {
    run({ dispatch, state }) {
      dispatch(lobalSocketStatus(true));
      if (!state.app.lobalSocketConnection && hasAccount(state)) dispatch(loadMissedPushes());
    },
  },
  ACTION_GLOBAL_SOCKET_DISCONNECT: { run: ({ dispatch }) => dispatch(lobalSocketStatus(false)) },
};
