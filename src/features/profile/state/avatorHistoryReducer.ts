import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { Answered } from '@/core/store/types';

declare global {
  interface Endpoints {
    [apiPaths.API_AVATOR_HISTORY]: {
      body: { user_id: string };
      data: { avatars?: Partial<AvatorFields>[] } | null;
    };
  }
  interface Actions {
    [actionType.UPDATE_AVATAR_HISTORY]: Answered<typeof apiPaths.API_AVATOR_HISTORY>;
  }
}

export interface AvatorFields {
  url: string;
  /** sent back when the picture becomes the avatar again */
  image_id: string;
  /** carries the selection mark */
  current: boolean;
}

/** A picture that the user had as avatar. */
export const Avator = Record<AvatorFields>({ url: '', image_id: '', current: false }, 'Avator');
export type Avator = RecordOf<AvatorFields>;

export interface AvatorHistoryFields {
  avatorHistoryList: List<Avator>;
  /** The chosen picture's place. It stays when the marks go. */
  currentIndex: number;
  /** A new object at each choice, of the same picture too: the profile editor takes it from here. */
  lastChoice: { url: string; image_id: string } | null;
}

const AvatorHistoryState = Record<AvatorHistoryFields>(
  { avatorHistoryList: List(), currentIndex: 0, lastChoice: null },
  'AvatorHistoryState',
);
const start = AvatorHistoryState();

export const avatorHistoryReducer = createReducer<RecordOf<AvatorHistoryFields>>(start, {
  [actionType.UPDATE_AVATAR_HISTORY]: (state, { response }) => {
    const avators = readRows(response?.data?.avatars)?.map((avator) => Avator(avator));
    if (!avators) return state;
    const list = List(avators);
    return state.set(
      'avatorHistoryList',
      state.currentIndex < list.size ? list.setIn([state.currentIndex, 'current'], true) : list,
    );
  },
  [actionType.SELECT_AVATAR_HISTORY]: (state, { payload }) => {
    if (!payload) return state;
    const list = state.avatorHistoryList.map((avator) =>
      avator.set('current', !!payload.id && avator.image_id === payload.id),
    );
    const index = list.findLastIndex(({ current }) => current);
    const chosen = list.findLast(({ current }) => current);
    const marked = state.merge({ avatorHistoryList: list, ...(chosen && { currentIndex: index }) });
    const { id, url = chosen?.url } = payload;
    return url ? marked.set('lastChoice', { url, image_id: id }) : marked;
  },
  [actionType.SELECT_AVATAR_CURRENT_INDEX]: (state, { payload }) =>
    payload ? state.set('currentIndex', payload.index) : state,
  [actionType.USER_LOGOUT]: () => start,
});
