/*
 * Turns what arrives over the host's global socket into store updates and server requests. A
 * message enters through socketRows, and the type in its payload picks one handler from pushes.
 * Handlers that wait for storage or for an answer take watchSignIn before the wait, so that they
 * can drop a result when the user has changed meanwhile. The two connection rows only note in the
 * store whether the socket is up.
 */
import { lobalSocketStatus, updateOperationsPopInfo, updateRolePopInfo } from '@/actions/appState';
import { callApi } from '@/actions/callApi';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { storageKeys } from '@/constants/storageKeys';
import { updateriendRequestServerTime } from '@/message/state/friendRequestActions';
import { type SquareNotice, updateSquareMessage } from '@/socialdata/conversationStore';
import { updateGroupChatFromSystem } from '@/socialdata/familyChatStore';
import { getFeedCountParams, insertFriend } from '@/socialdata/localDatabase';
import { watchSignIn } from '@/socialdata/signIn';
import { insertData } from '@/socialdata/state/friendActions';
import { updateGroupInfo, updateGroupReq } from '@/socialdata/state/userActions';
import { updateMessageCount } from '@/square/state/messageCountActions';
import { simpleApi } from '@/utils/simpleApi';
import { DB } from '@/utils/storage';
import { checkOpenRegister } from '../appConfigActions';
import type { HubEvent, HubTable, HubTools } from './types';
import { isRecord, isSignedIn, shownConversations, shownFriendPage, textOf, userIdOf } from './values';

/**
 * A handler may be async as well; its result is not awaited, so pushes that arrive close together
 * can overlap.
 */
type Push = (event: HubEvent, payload: Record<string, any>) => void;

/** What the service pushes over the host's global socket. */
const pushes: { readonly [type: string]: Push | undefined } = {
  [Constant.TYPE_REC_FRIEND_REQ]: loadFriendRequests,

  // The count is compared as text: '-1' matches, the number -1 does not.
  [Constant.TYPE_REC_GROUP_JOIN_REQ]({ dispatch }, { req_count }) {
    updateGroupReq(dispatch);
    // The user is no administrator of the family any more.
    if (req_count === '-1') dispatch(updateGroupInfo());
  },

  [Constant.TYPE_GROUP_JOIN_REQ_CHANGE]({ dispatch, state, getState }, { status }) {
    // Only the text '3' leads on; any other status changes nothing.
    if (status !== '3') return;
    // Has to be taken before the request goes out, since it stands for the user who is signed in
    // at this moment.
    const isSameUser = watchSignIn(getState);
    dispatch(updateGroupInfo());
    dispatch(
      callApi({
        api: apiPaths.API_GET_GROUP_HISTORY_NEW,
        method: 'GET',
        body: {},
        success: ({ data }) => {
          // An answer without group_info is dropped, and so is one that arrives after the user has
          // changed.
          if (data?.group_info && isSameUser()) {
            dispatch(updateGroupChatFromSystem(data.group_info, shownConversations(state)));
          }
        },
      }),
    );
  },

  [Constant.TYPE_ROLE_POP]({ dispatch }, payload) {
    dispatch(updateRolePopInfo({ data: payload }));
  },

  [Constant.TYPE_RECOMMEND_POP]({ dispatch }, payload) {
    // Anything but an array counts as an empty list, which also sets can_show to false.
    const pop_list = Array.isArray(payload.pop_list) ? payload.pop_list : [];
    // The time of arrival marks a push as new even if its list equals the one before.
    const operations_id = Date.now();
    dispatch(updateOperationsPopInfo({ data: { pop_list, can_show: pop_list.length > 0, operations_id } }));
  },

  [Constant.TYPE_FEED_NOTIFY_ADD]: countFeedNotices,
  [Constant.TYPE_ADD_ACCEPT_FRIEND]: addFriend,

  [Constant.TYPE_SYSTEM_OPERATION]({ dispatch }) {
    dispatch(checkOpenRegister());
  },
};

/**
 * Asks for the friend requests with the server time that was last stored for this user.
 */
async function loadFriendRequests({ dispatch, getState, state }: HubEvent): Promise<void> {
  const isSameUser = watchSignIn(getState);
  // A failed read counts as nothing stored, so the request still goes out, with time 0.
  const seen = await DB.get(storageKeys.REQUEST_FRIEND_SERVER_DATA).catch(() => null);
  // The state came with the event and may belong to a user who has left during the read.
  if (!isSameUser()) return;
  // The stored record is keyed by user id: { 7: { serverTime: 1200 } } gives 1200 for user 7 and 0
  // for user 8.
  const serverTime: number = seen?.[userIdOf(state)]?.serverTime ?? 0;
  dispatch(updateriendRequestServerTime({ serverTime }));
  dispatch(
    callApi({
      api: apiPaths.API_FRIEND_REQUEST_LIST,
      method: 'GET',
      body: { server_time: serverTime },
      success: actionType.UPDATE_FRIEND_REQUEST,
    }),
  );
}

/**
 * The user is checked twice, after the local read and again when the answer comes, because either
 * wait is long enough for a sign-out.
 */
async function countFeedNotices(event: HubEvent): Promise<void> {
  const { dispatch, getState } = event;
  const isSameUser = watchSignIn(getState);
  const body = await getFeedCountParams();
  if (!isSameUser()) return;
  dispatch(
    callApi({
      api: apiPaths.API_FEED_NOTI_COUNT,
      method: 'GET',
      body,
      success: (response) => {
        if (isSameUser()) onGetFeedNotifySuccess(event, response);
      },
    }),
  );
}

/**
 * The row of the conversation list that each type of notice belongs to. A type without an entry
 * gets no row.
 */
const noticeRows: { readonly [type: string]: string | undefined } = {
  1: Constant.SQUARE_MESSAGE_LIKE_ID,
  2: Constant.SQUARE_MESSAGE_COMMENTED_ID,
  3: Constant.SQUARE_MESSAGE_FOLLWOER_ID,
  4: Constant.SQUARE_MESSAGE_AT_ID,
};

/** Takes the counts of unseen feed notices into the feed and into the conversation list. */
export function onGetFeedNotifySuccess({ dispatch, getState }: HubTools, response: { data?: any }): void {
  // The feed gets the response even when it holds no counts; only the conversation list is left
  // alone then.
  dispatch(updateMessageCount(response));
  const counts: unknown[] = Array.isArray(response.data) ? response.data : [];
  if (counts.length === 0) return;
  // Unusable entries fall out here: of [{ type: 1 }, { type: 9 }, null] only the first becomes a
  // notice, under the id for likes.
  const notices = counts.flatMap((count): SquareNotice[] => {
    const id = isRecord(count) && noticeRows[count.type];
    // The id stands after the spread so that it replaces one that the count may bring along.
    return id ? [{ ...(count as object), id }] : [];
  });
  dispatch(updateSquareMessage(notices, shownConversations(getState())));
}

/** Somebody accepted the user's request, or the user theirs. */
function addFriend({ dispatch, getState }: HubEvent, { user_id }: Record<string, any>): void {
  // A number is accepted too, 42 as '42'; an id of any other kind ends the handler on the next
  // line.
  const id = textOf(user_id);
  if (!id) return;
  const isSameUser = watchSignIn(getState);
  simpleApi.get(
    `${apiPaths.API_GET_USER_INFO}?user_id=${encodeURIComponent(id)}`,
    (code, _message, user) => {
      if (code !== 1000 || !user || !isSameUser()) return;
      // The page to show is worked out in the callback, from the state at that time and not from
      // the one at the push.
      insertFriend(user, () => dispatch(insertData(shownFriendPage(getState()))));
    },
    () => {},
  );
}

export const socketRows: HubTable = {
  ACTION_RECEIVE_MSG_FROM_GLOBAL_SOCKET: {
    when: ({ state, params }) => isSignedIn(state) && params.type === Constant.TYPE_NOTIFY_SERVER,
    run(event) {
      const payload = isRecord(event.params.payload) ? event.params.payload : { type: '' };
      // A numeric type becomes text, so 5 and '5' find the same handler.
      const type = textOf(payload.type);
      // Looks at own keys only: a type such as 'toString' would otherwise find the method that
      // every object inherits, and call it.
      if (Object.hasOwn(pushes, type)) pushes[type]?.(event, payload);
    },
  },
  ACTION_GLOBAL_SOCKET_CONNECTION: { run: ({ dispatch }) => dispatch(lobalSocketStatus(true)) },
  ACTION_GLOBAL_SOCKET_DISCONNECT: { run: ({ dispatch }) => dispatch(lobalSocketStatus(false)) },
};
