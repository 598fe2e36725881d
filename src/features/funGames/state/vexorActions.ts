/*
 * Builds the requests for the paged team and battle lists, and handles the official group: loading
 * it, counting its unread messages and entering its chat. The page builders are plain functions of
 * the state that return call options, or null when there is nothing to ask for. The group
 * functions share `sudBattleCrowdInfo` in the `higGame` slice, so `getVexorCrowd` has to be
 * answered before there is a group to count or enter.
 */
import { newActionTypes } from '@/constants/actionTypes';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import { type CallApiOptions, callApi } from '@/core/api/callApi';
import { refresh } from '@/core/api/refresh';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import type { AppThunk, RootState } from '@/core/store/types';
import { readMessageData } from '@/socialData/conversationStore';

declare global {
  interface Endpoints {
    [apiPaths.API_CLEAR_UNREAD_TARGET_CROWD]: { body: { crowd_id: string } };
  }
}

/** The names of the two lists in the slice. */
export type VexorList = 'vexorTeamList' | 'vexorBattleList';

const sources = {
  vexorTeamList: {
    api: '/room/hig/sud_battle/team/list',
    success: newActionTypes.ACTION_UPDATE_VEXOR_TEAM_LIST,
  },
  vexorBattleList: {
    api: '/room/hig/sud_battle/room/list',
    success: newActionTypes.ACTION_UPDATE_VEXOR_BATTLE_LIST,
  },
} as const;

/**
 * The list name also picks the page size: `vexorTeamList` reads `vexorTeamListSize`.
 */
export const getVexorPage = ({ higGame }: RootState, list: VexorList, page: number): CallApiOptions => ({
  ...sources[list],
  method: 'GET',
  body: { page, size: higGame[`${list}Size`], game_type: analyticsEvents.MODULE_VEXOR },
});

/**
 * Goes on from the last page held: with page 2 in the slice it asks for page 3. An empty list
 * gives null, because its first page is not asked for here.
 */
export function getNextVexorPage(state: RootState, list: VexorList): CallApiOptions | null {
  const { higGame } = state;
  const hasEnded = list === 'vexorTeamList' ? higGame.noMoreVexorTeamList : higGame.noMoreVexorBattleList;
  return hasEnded || higGame[list].isEmpty() ? null : getVexorPage(state, list, higGame[`${list}Page`] + 1);
}

/** Asks for the official group, where the configuration names one. */
export const getVexorCrowd = (): AppThunk => (dispatch, getState) => {
  const crowd_id = getState().checkRegisterReducer.data?.sud_battle_crowd_id;
  if (!crowd_id) return;
  dispatch(
    refresh('official group', {
      api: '/crowd_chat/crowd_info_v2',
      method: 'GET',
      body: { crowd_id },
      success: newActionTypes.ACTION_UPDATE_VEXOR_CROWD_INFO,
    }),
  );
};

/** The group's conversation on this device. */
export function crowdConversationOf({ higGame, chatReducer }: RootState) {
  const id = higGame.sudBattleCrowdInfo?.conversation_id;
  // Without an id the search is skipped, so a conversation that lacks an id of its own cannot
  // match.
  return id ? chatReducer.data?.list.find(({ conversation_id }) => conversation_id === id) : undefined;
}

/**
 * A count above zero from the conversation on the device comes first. Otherwise the server's count
 * is used, but for members only: 120 unread gives 120 to a member and 0 to anybody else.
 */
export function crowdUnreadOf(state: RootState): number {
  const crowd = state.higGame.sudBattleCrowdInfo;
  return crowdConversationOf(state)?.unreadNumber || (crowd?.is_member && crowd.unread_count) || 0;
}

/** Marks the group's messages as read, and has the host open its chat. */
export const enterVexorCrowd = (): AppThunk => (dispatch, getState) => {
  const crowd = getState().higGame.sudBattleCrowdInfo;
  if (!crowd) return;
  if (crowdUnreadOf(getState()) > 0) {
    dispatch(
      callApi({
        api: apiPaths.API_CLEAR_UNREAD_TARGET_CROWD,
        body: { crowd_id: crowd.conversation_id },
        // Nothing waits for the answer, as the conversation on the device is marked as read in the
        // same step, just below.
        success: () => {},
      }),
    );
    dispatch(readMessageData(crowd.conversation_id));
  }
  sendMessage({ action: 'ACTION_ENTER_CROWD', params: crowd, type: 'RN_Native' });
};
