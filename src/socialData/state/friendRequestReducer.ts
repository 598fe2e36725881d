import { Map as ImmutableMap, List, Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import { appendNew } from '@/core/store/listIndex';
import type { Answered } from '@/core/store/types';

declare global {
  interface Endpoints {
    [apiPaths.API_GET_FRIEND_GETTAGS]: { data: FriendTags | null };
    [apiPaths.API_FRIEND_REQUEST_LIST]: {
      body: { server_time?: number; page?: number };
      data: RequestPage | null;
      others: { refreshFirstPage: boolean };
    };
  }
  interface Actions {
    [newActionTypes.SET_FRIEND_TAG_MAP]: Answered<typeof apiPaths.API_GET_FRIEND_GETTAGS>;
    [actionType.UPDATE_FRIEND_REQUEST]: Answered<typeof apiPaths.API_FRIEND_REQUEST_LIST>;
  }
}

type FriendTag = { tag_type: number | string };
type TagLook = { tag_name: string; tag_colors: string[] };

interface FriendTags {
  tagMap?: { [userId: string]: readonly FriendTag[] };
  tagConfig?: { [tagType: string]: TagLook };
}

interface RequestPage {
  list?: Partial<FriendRequestUserFields>[];
  page?: number;
  total_page?: number;
  update_count?: number;
  /** in milliseconds */
  server_time?: number;
}

export interface FriendRequestUserFields {
  id: string;
  image: string;
  name: string;
  sex: number;
  signature: string;
  /** "pending", or "accept" once accepted */
  status: string;
  uid: string;
}

/** Somebody who asks to be the user's friend. */
export const FriendRequestUser = Record<FriendRequestUserFields>(
  { id: '', image: '', name: '', sex: 1, signature: '', status: '', uid: '' },
  'FriendRequestUser',
);

export type FriendRequestUser = RecordOf<FriendRequestUserFields>;

export interface FriendRequestFields {
  /** The pages fetched so far, the newest request first. */
  requetList: List<FriendRequestUser>;
  /** Counted from 0. */
  page: number;
  totalPage: number;
  isNoMore: boolean;
  serverTime: number;
  /** New requests since the user last looked. */
  updateCount: number;
  /** Several requests can be chosen at once. */
  openCheck: boolean;
  /** User id → what connects that user with the signed-in one. */
  friendTagMap: ImmutableMap<string, readonly FriendTag[]>;
  /** Tag type → how such a tag looks. */
  configTag: ImmutableMap<string, TagLook>;
}

const FriendRequestState = Record<FriendRequestFields>(
  {
    requetList: List(),
    page: 0,
    totalPage: 0,
    isNoMore: false,
    serverTime: 0,
    updateCount: 0,
    openCheck: false,
    friendTagMap: ImmutableMap(),
    configTag: ImmutableMap(),
  },
  'FriendRequestState',
);

export type FriendRequestState = RecordOf<FriendRequestFields>;

function refuse(state: FriendRequestState, ids: readonly string[]): FriendRequestState {
  const refused = new Set(ids);
  const rest = state.requetList.filterNot(({ id }) => refused.has(id));
  return rest.size === state.requetList.size ? state : state.set('requetList', rest);
}

function accept(state: FriendRequestState, ids: readonly string[]): FriendRequestState {
  const accepted = new Set(ids);
  return state.update('requetList', (list) =>
    list.reduce(
      (next, user, at) => (accepted.has(user.id) ? next.set(at, user.set('status', 'accept')) : next),
      list,
    ),
  );
}

const idOf = ({ id }: FriendRequestUser) => id;

/**
 * Puts a first page before the later requests; nothing when a gap might be between them. Whoever asks again moves up
 * from far down, so only the page's last row tells where it ends: unless that has moved itself, and passed others.
 */
function refreshFirstPage(held: List<FriendRequestUser>, fresh: readonly FriendRequestUser[]) {
  const ids = new Set(fresh.map(idOf));
  const isRepeated = ({ id }: FriendRequestUser) => ids.has(id);
  const end = held.findIndex(({ id }) => id === fresh.at(-1)?.id);
  if (end < 0 || !held.take(end).every(isRepeated)) return null;
  return List(fresh).concat(held.skip(end + 1).filterNot(isRepeated));
}

function takePage(
  state: FriendRequestState,
  action: Answered<typeof apiPaths.API_FRIEND_REQUEST_LIST>,
): FriendRequestState {
  const { body, data, others } = readAnswer(action);
  if (!data) return state;
  const users = (readRows(data.list) ?? []).map((user) => FriendRequestUser(user));
  const counts = { totalPage: data.total_page, updateCount: data.update_count ?? 0 };
  const renewed = others.refreshFirstPage && refreshFirstPage(state.requetList, users);
  if (renewed) return state.merge({ ...counts, requetList: renewed });
  return state.merge({
    ...counts,
    requetList: (body.page ?? 0) > 0 ? appendNew(state.requetList, users, idOf) : List(users),
    page: data.page,
    isNoMore: data.total_page === data.page || data.total_page === 1,
  });
}

export const friendRequestReducer = createReducer<FriendRequestState>(FriendRequestState(), {
  [actionType.UPDATE_FRIEND_REQUEST]: takePage,
  [actionType.REFUSE_FRIEND_REQUEST]: (state, { payload }) => refuse(state, [payload.id]),
  [actionType.REFUSE_FRIENDS_REQUEST]: (state, { payload }) => refuse(state, payload.ids ?? []),
  [actionType.ACCEPT_FRIEND_REQUEST]: (state, { payload }) => accept(state, [payload.id]),
  [actionType.ACCEPT_FRIEND_LIST_REQUEST]: (state, { payload }) => accept(state, payload.ids ?? []),
  [actionType.RESET_FRIEND_REQUEST]: (state) =>
    state.merge({ page: 0, totalPage: 0, isNoMore: false, requetList: List() }),
  [actionType.UPDATE_FRIEND_REQUEST_SERVER_TIME]: (state, { payload }) => {
    if (!payload?.serverTime) return state;
    const next = state.set('serverTime', payload.serverTime);
    return payload.resetCount === true ? next.set('updateCount', 0) : next;
  },
  [actionType.OPEN_CHECKBOX_CONFIG]: (state, { payload }) => state.set('openCheck', payload.openCheck),
  [newActionTypes.SET_FRIEND_TAG_MAP]: (state, { response }) =>
    state.merge({
      friendTagMap: ImmutableMap<string, readonly FriendTag[]>(response?.data?.tagMap ?? {}),
      configTag: ImmutableMap<string, TagLook>(response?.data?.tagConfig ?? {}),
    }),
  [actionType.USER_LOGOUT]: () => FriendRequestState(),
});
