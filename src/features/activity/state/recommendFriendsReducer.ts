/*
 * Holds what the app knows about people to get to know: the day's deck, the users already liked,
 * the user's own settings and the row of users above the follow tab. These parts change
 * separately, but logging out resets them together. Server answers pass through readAnswer and
 * readRows, and an answer without a usable list leaves the list already held in place. The deck
 * grows by appending, so an index into it stays valid across refills; the liked list is paged and
 * starts over when a request begins at 0.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { isLastPage, readAnswer, readRows } from '@/core/store/answers';
import { createReducer, type Handler } from '@/core/store/createReducer';
import { append, changeAt, indexBy } from '@/core/store/listIndex';
import { recordList } from '@/core/store/recordList';
import type { Answered } from '@/core/store/types';
import type { PageAsked, PageCounts } from '@/features/square/state/countedPages';
import { takeFollow } from '@/features/square/state/postChanges';
import { type FansFields, RecommendUser, type RecommendUserFields } from '@/features/square/state/records';
import { isFriend } from '@/socialData/localDatabase';
import {
  type DeckRow,
  RecommendUserConfig,
  type RecommendUserConfigFields,
  toDeckUser,
} from './recommendRecords';

declare global {
  interface Endpoints {
    [apiPaths.API_TODAY_RECOMMENDED_USER]: {
      /** `count` cards are dealt today, of which `iter` have been swiped. */
      data: { userInfoList?: DeckRow[]; count?: number; iter?: number } | null;
    };
    [apiPaths.API_GET_LIKE_RECOMMEND_USER_LIST]: {
      body: { start: number; limit: number };
      data: { userInfoList?: Partial<RecommendUserFields>[]; total?: number } | null;
    };
    [apiPaths.API_REMOVE_LIKE_RECOMMEND_USER]: { body: { likeId: string } };
    [apiPaths.API_OPEN_RECOMMEND_USER_INFO]: { data: ConfigAnswer };
    [apiPaths.API_GET_RECOMMEND_USER_INFO]: { data: ConfigAnswer };
    [apiPaths.API_SET_RECOMMEND_USER_INFO_PUBLIC]: { body: { value: boolean }; data: ConfigAnswer };
    [apiPaths.API_FEED_USERLIST_RECOMMENDS]: {
      body: PageAsked;
      data: (PageCounts & { datas?: Partial<FansFields & RecommendUserFields>[] }) | null;
    };
  }
  interface Actions {
    [newActionTypes.UPDATE_RECOMMEND_TODAY_USER_LIST]: Answered<typeof apiPaths.API_TODAY_RECOMMENDED_USER>;
    [newActionTypes.GET_LIKE_RECOMMEND_USER_LIST]: Answered<typeof apiPaths.API_GET_LIKE_RECOMMEND_USER_LIST>;
    [newActionTypes.REMOVE_LIKE_RECOMMEND_USER]: Answered<typeof apiPaths.API_REMOVE_LIKE_RECOMMEND_USER>;
    [newActionTypes.UPDATE_RECOMMEND_USER_CONFIG]: Answered<
      | typeof apiPaths.API_OPEN_RECOMMEND_USER_INFO
      | typeof apiPaths.API_GET_RECOMMEND_USER_INFO
      | typeof apiPaths.API_SET_RECOMMEND_USER_INFO_PUBLIC
    >;
    [actionType.UPDATE_FEED_USERLIST_RECOMMENDS_10]: Answered<typeof apiPaths.API_FEED_USERLIST_RECOMMENDS>;
  }
}

/**
 * Fields may be missing or the whole answer null; RecommendUserConfig fills in the rest.
 */
type ConfigAnswer = Partial<RecommendUserConfigFields> | null;

export interface RecommendFriendsFields {
  /** The day's cards as fetched so far, without the user's friends; swiped ones stay. */
  recommendNewUserList: List<RecommendUser>;
  /** index of the card on top */
  cardIndex: number;
  /** how many of the day's cards had been swiped when the list was first filled */
  cardIter: number;
  /** the day's cards, friends included */
  realRecommendSize: number;
  /**
   * Grows page by page, in the order the server sent the users.
   */
  recommendLikeUserList: List<RecommendUser>;
  /** where the last page of liked users began */
  recommendLikeStart: number;
  /**
   * Goes back to false when a first page shows that more users exist.
   */
  recommendLikeNoMore: boolean;
  recommendUserConfig: RecommendUserConfig;
  /** at the head of the square's follow tab */
  recommendUser10: List<RecommendUser>;
}

const RecommendFriendsState = Record<RecommendFriendsFields>(
  {
    recommendNewUserList: List(),
    cardIndex: 0,
    cardIter: 0,
    realRecommendSize: 0,
    recommendLikeUserList: List(),
    recommendLikeStart: 0,
    recommendLikeNoMore: false,
    recommendUserConfig: RecommendUserConfig(),
    recommendUser10: List(),
  },
  'RecommendFriendsState',
);
type RecommendFriendsState = RecordOf<RecommendFriendsFields>;
/**
 * One shared record serves as both the initial state and the state after logout, so the two are
 * identical by reference.
 */
const start = RecommendFriendsState();

/**
 * The two lists are searched by different ids: liked users by _id, because likeId holds that one,
 * and those of the follow tab by id, which followId refers to.
 */
const liked = indexBy<RecommendUser>(({ _id }) => _id);
const recommended = indexBy<RecommendUser>(({ id }) => id);

const fillDeck: Handler<RecommendFriendsState, typeof newActionTypes.UPDATE_RECOMMEND_TODAY_USER_LIST> = (
  state,
  action,
) => {
  const { data } = readAnswer(action);
  const rows = readRows(data?.userInfoList);
  // Without rows the counts are ignored too, so cardIter and realRecommendSize keep matching the
  // deck.
  if (!data || !rows) return state;
  const count = data.count ?? 0;
  const iter = data.iter ?? 0;
  const deck = state.recommendNewUserList;
  // Refills overlap, and each brings the cards that have not been swiped yet.
  const dealt = new Set(deck.map(({ _id }) => _id));
  // If the deck holds a and b and the answer brings b and c, c alone is added. The set covers the
  // deck as it was before this answer, and friendship is checked at this moment: someone who
  // becomes a friend later keeps the card.
  const strangers = rows.filter(({ _id }) => !dealt.has(_id) && !isFriend(_id)).map(toDeckUser);
  // The first filled deck fixes cardIter: 5 of 20 gives 5, 20 of 20 gives 19, and 0 of 0 stays 0
  // rather than becoming -1. While the deck is empty, for instance because the day's users so far
  // were friends, the next answer sets it again. The count is taken from each usable answer, and
  // cardIndex is left alone.
  return state.merge({
    // A deck that is used up still shows its last card's number.
    cardIter: deck.size > 0 ? state.cardIter : iter > 0 && iter === count ? count - 1 : iter,
    recommendNewUserList: deck.concat(strangers),
    realRecommendSize: count,
  });
};

const takeLiked: Handler<RecommendFriendsState, typeof newActionTypes.GET_LIKE_RECOMMEND_USER_LIST> = (
  state,
  action,
) => {
  const { body, data } = readAnswer(action);
  const rows = readRows(data?.userInfoList);
  // The start comes from the request, so a reload from 0 drops the former users instead of adding
  // to them.
  const held = body.start === 0 ? start.recommendLikeUserList : state.recommendLikeUserList;
  const users = append(
    held,
    (rows ?? []).map((row) => RecommendUser(row)),
  );
  // A failed page keeps the users and leaves recommendLikeNoMore false, so paging can go on.
  // Otherwise the end is judged by the users held after appending: with a total of 3, two users
  // leave it false and a third makes it true.
  return state.merge({
    recommendLikeUserList: rows ? users : state.recommendLikeUserList,
    recommendLikeStart: body.start,
    recommendLikeNoMore: rows !== null && isLastPage(data?.total, users.size, rows),
  });
};

/** People to get to know. */
export const recommendFriendsReducer = createReducer<RecommendFriendsState>(start, {
  [newActionTypes.UPDATE_RECOMMEND_TODAY_USER_LIST]: fillDeck,
  // A missing payload puts the first card on top.
  [newActionTypes.SELECTED_RECOMMEND_USER_IDS]: (state, { payload }) =>
    state.set('cardIndex', payload?.cardIndex ?? 0),
  // Built anew rather than merged, so a field the answer leaves out returns to its default (status
  // 2, public true) instead of keeping its former value.
  [newActionTypes.UPDATE_RECOMMEND_USER_CONFIG]: (state, action) =>
    state.set('recommendUserConfig', RecommendUserConfig(readAnswer(action).data ?? {})),
  [newActionTypes.GET_LIKE_RECOMMEND_USER_LIST]: takeLiked,
  [newActionTypes.REMOVE_LIKE_RECOMMEND_USER]: (state, action) => {
    const list = state.recommendLikeUserList;
    // A missing or empty likeId becomes null for the lookup, and the first position found is used.
    const position = liked(list, readAnswer(action).body.likeId || null)[0];
    // Position 0 is a valid hit, hence the comparison with undefined instead of a truth test. A
    // user who is no longer listed leaves the state untouched.
    return position === undefined ? state : state.set('recommendLikeUserList', list.delete(position));
  },
  [actionType.UPDATE_FEED_USERLIST_RECOMMENDS_10]: (state, action) => {
    const { data } = readAnswer(action);
    // An empty datas passes this test and clears the row; a missing one keeps it.
    if (!data?.datas) return state;
    return state.set(
      'recommendUser10',
      recordList(data.datas, (row) => RecommendUser({ ...row, concerned: false })),
    );
  },
  /** The users at the head of the follow tab stand in no card. */
  [actionType.DELETE_SQUARE_RECOMMEND_SUB_ITEM]: (state, { payload }) =>
    payload?.postType === null
      ? state.update('recommendUser10', (users) => users.filter(({ id }) => id !== payload.subItemId))
      : state,
  // Changes the matching user in place, so the row keeps its order and nobody leaves it on being
  // followed.
  [actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS]: (state, { payload }) =>
    state.update('recommendUser10', (users) =>
      changeAt(users, recommended(users, payload?.followId), takeFollow(payload)),
    ),
  // Empties the deck as well, so the next user's first deal sets cardIter afresh.
  [actionType.USER_LOGOUT]: () => start,
});
