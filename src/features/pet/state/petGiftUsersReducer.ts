/*
 * Holds the friends to whom a gift can go, the search result among them and the picked one. An
 * answer fills both lists with the same ordered friends; a search then narrows only the shown list
 * and always starts from the full one, so that a shorter text can bring friends back. The picked
 * id is stored apart from both lists, so neither a search nor a new answer clears it.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import { recordList } from '@/core/store/recordList';
import type { Answered } from '@/core/store/types';
import type { ServerFriend } from '@/socialData/localDatabase';
import { FriendInfo, isPlayingVoice, readRoomStatus } from './FriendInfo';
import { petActionTypes } from './petActionTypes';

declare global {
  interface Endpoints {
    [apiPaths.API_INIT_FRIEND]: {
      body: { limit: number; withInfo?: 1 };
      data: { list?: ServerFriend[] } | null;
    };
  }
  interface Actions {
    [actionType.PET_SEND_GIFT_USERS]: Answered<typeof apiPaths.API_INIT_FRIEND>;
  }
}

export interface PetGiftUsersFields {
  /** who fits the search text */
  petSendGiftUsers: List<FriendInfo>;
  /** all online friends, those in voice rooms first */
  originalPetUsers: List<FriendInfo>;
  /** "" for none */
  selectedId: string;
}

const PetGiftUsersState = Record<PetGiftUsersFields>(
  { petSendGiftUsers: List(), originalPetUsers: List(), selectedId: '' },
  'PetGiftUsersState',
);
/**
 * Sign-out returns to this same record; sharing it is fine because records are immutable.
 */
const start = PetGiftUsersState();

/** The friends to whom the user can give a gift in a pet's name. */
export const petGiftUsersReducer = createReducer<RecordOf<PetGiftUsersFields>>(start, {
  [actionType.PET_SEND_GIFT_USERS]: (state, action) => {
    const friends = recordList(readAnswer(action).data?.list, (row) =>
      FriendInfo({ ...row, roomStatus: readRoomStatus(row.status) }),
    );
    // Two filters keep the server's order within each group: A, B, C, D with C and D in voice
    // rooms becomes C, D, A, B.
    const ordered = friends.filter(isPlayingVoice).concat(friends.filterNot(isPlayingVoice));
    return state.merge({ petSendGiftUsers: ordered, originalPetUsers: ordered });
  },
  [petActionTypes.SEARCH_USER_FORM_NAME]: (state, { payload }) => {
    // The match is on part of the name or remark and minds upper and lower case. Either may be
    // null, hence the optional calls.
    const text = payload?.name;
    const all = state.originalPetUsers;
    return state.set(
      'petSendGiftUsers',
      text ? all.filter(({ name, remark }) => name?.includes(text) || remark?.includes(text)) : all,
    );
  },
  [petActionTypes.UPDATE_SELECTED_USER]: (state, { payload }) => state.set('selectedId', payload?.id || ''),
  [actionType.USER_LOGOUT]: () => start,
});
