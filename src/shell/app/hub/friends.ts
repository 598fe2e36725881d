import { apiPaths } from '@/constants/apiPaths';
import { HOUR } from '@/constants/time';
import { callApi } from '@/core/api/callApi';
import type { ListedFriend } from '@/core/platform/hostTypes';
import { isWithin } from '@/core/utils/isWithin';
import { textOf, textsOf } from '@/core/utils/values';
import { downloadFriends } from '@/socialData/friendDownload';
import * as localDatabase from '@/socialData/localDatabase';
import * as friendActions from '@/socialData/state/friendActions';
import { hasAccount, isSignedIn, shownFriendPage } from '@/socialData/state/selectors';
import { storeRemark } from '@/socialData/state/storeRemark';
import { integerFrom } from '@/socialData/values';
import { answerHost } from './answerHost';
import type { HubEvent, HubTable } from './types';

/** Ended friendships and blocked users alike. */
const forgetFriend = {
  needs: ['user_id'],
  when: ({ state }: HubEvent) => isSignedIn(state),
  run({ params: { user_id }, state, dispatch }: HubEvent<{ user_id: string }>) {
    dispatch(friendActions.deleteFriendData(user_id, shownFriendPage(state)));
    dispatch(friendActions.removeRemarks([user_id]));
    dispatch(friendActions.removeInTops([user_id]));
  },
} as const;

export const friendRows: HubTable = {
  ACTION_UPDATE_FRIEND_REMARK: {
    needs: ['friend_id'],
    run: ({ params, dispatch }) => dispatch(storeRemark(params.friend_id, textOf(params.remark))),
  },

  ACTION_DELETE_FRIEND: forgetFriend,
  black_list_add: forgetFriend,

  ACTION_REQUEST_FRIENDS_LIST: {
    when: ({ state, options }) => isSignedIn(state) && options.needcallback === true,
    run({ dispatch }) {
      let list: ListedFriend[] = [];
      dispatch(
        callApi({
          api: apiPaths.API_INIT_FRIEND,
          method: 'GET',
          body: { withInfo: 1, limit: 200 },
          success: ({ data }) => {
            list = data?.list ?? [];
          },
          fail: () => {},
          // The host waits for an answer whatever becomes of the request.
          done: () => answerHost('ACTION_REQUEST_FRIENDS_LIST', { list }),
        }),
      );
    },
  },

  ACTION_ALL_FRIENDS_LIST: {
    when: ({ state }) => isSignedIn(state),
    async run(event) {
      const answer = (list: ListedFriend[]) => answerHost('ACTION_ALL_FRIENDS_LIST', { list });
      const friends = await localDatabase.getAllFriends().catch(() => []);
      if (friends.length > 0 || event.getState().friendReducer.isSyncingFriends) answer(friends);
      else event.dispatch(downloadFriends((loaded) => answer(loaded ?? [])));
    },
  },

  FRIENDLY_USER_REQUEST: {
    when: ({ state }) => isSignedIn(state),
    async run({ params }) {
      const result = await localDatabase.friendlyUserRequest(textsOf(params.userIds));
      answerHost('FRIENDLY_USER_REQUEST', { result });
    },
  },

  ACTION_QUERY_FRIENDS_IN_TIME: {
    when: ({ params }) => Number(params.within) > 0,
    async run({ params: { within, objectKey, maxResults } }) {
      const list = await localDatabase
        .queryFriends(localDatabase.seenWithin(Number(within)), textsOf(objectKey), maxResults)
        .catch(() => []);
      answerHost('ACTION_QUERY_FRIENDS_IN_TIME', { list });
    },
  },

  ACTION_GET_FRIEND_SORT_PET_HOME_LV: {
    when: ({ state }) => hasAccount(state),
    async run({ params, getState }) {
      const page = integerFrom(params.page) || 1;
      const limit = integerFrom(params.limit) || 10;
      const friends = await localDatabase.getFriendSortPetHomeLv(page, limit).catch(() => []);
      answerHost('ACTION_GET_FRIEND_SORT_PET_HOME_LV', {
        list: friends.map(({ uid, name, image, id, petHomeLv, remark }) => ({
          uid,
          name,
          image,
          id,
          petHomeLv,
          remark: remark || '',
        })),
        page,
        limit,
        syncingFriends: getState().friendReducer.isSyncingFriends,
      });
    },
  },

  ACTION_SYNC_PET_HOME_LV: {
    when({ state, memory }) {
      const { isSyncingFriends, synFriendCount } = state.friendReducer;
      const isDue = synFriendCount === 0 || !isWithin(HOUR, memory.petHomeSyncedAt);
      return hasAccount(state) && !isSyncingFriends && isDue;
    },
    run({ dispatch, memory, state }) {
      if (state.friendReducer.synFriendCount === 0) memory.petHomeSyncedAt = 0;
      dispatch(
        downloadFriends((friends) => {
          if (friends) memory.petHomeSyncedAt = Date.now();
        }),
      );
    },
  },
};
