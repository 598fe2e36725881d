/*
 * Builds the requests for the square's tabs, for a topic's posts and for the recommendations
 * around them. For a tab or topic, a caller reads the cursor from the state with `tabCursor` or
 * `topicCursor` and hands it to the function that builds the request. The tab or page key travels
 * in `others`, so that the answer can be put where it belongs. `deleteRecommendSubItem` stands
 * apart: it changes the state first and tells the server afterwards.
 */
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { type CallApiOptions, callApi } from '@/core/api/callApi';
import { refresh } from '@/core/api/refresh';
import type { Answered, AppThunk, RootState } from '@/core/store/types';
import type { TabExtras } from './postAnswers';
import {
  feedDataType,
  type ListCursor,
  momentListType,
  type SquareRecommend,
  type SquareTab,
  type SubjectFields,
  type SubjectTab,
  type TabFeedPath,
} from './records';
import { deleteSquareRecommendSubItem } from './squareActions';

declare global {
  interface Endpoints {
    [apiPaths.API_FEED_SUBJECT_LIST_RECOMMEND]: { body: { skip: number }; data: Subjects | null };
    [apiPaths.API_SUBJECT_VIEWED_LIST]: {
      body: { skip: number | null; limit: number };
      data: { viewedSubjects?: Partial<SubjectFields>[] } | null;
    };
    [apiPaths.API_FEED_LIST_SUBJECT_CARD_DEL]: { body: { _id: string | null; subject_id: string | null } };
    [apiPaths.API_FEED_LIST_USER_CARD_DEL]: { body: { _id: string | null; user_id: string | null } };
  }
  interface Actions {
    [actionType.UPDATE_SUBJECT_VIEWED_LIST]: Answered<typeof apiPaths.API_SUBJECT_VIEWED_LIST>;
    [actionType.UPDATE_SQUARE_SUBJECT_RECOMMEND_LIST]: Answered<
      typeof apiPaths.API_FEED_SUBJECT_LIST_RECOMMEND
    >;
    /** The recommended topics may come along, beside `data`. */
    [actionType.UPDATE_SQUARE_FEED_LIST]: Answered<TabFeedPath> & { response: { subjects?: Subjects } };
  }
}

type Subjects = { datas?: Partial<SubjectFields>[] };

/** Null asks for a first page. */
export type Cursor = ListCursor;

const LAST_VIDEOS = 20;
const silent = () => {};

/**
 * A first page is kept short: null asks for 10 posts, a cursor for 30.
 */
const pageBody = (from: Cursor) => ({ from, limit: from ? 30 : 10, comment_limit: 3, comment_sort_type: 1 });

/**
 * The field's name is made from the tab's type: type `x` keeps its rows in `xList` and its cursor
 * in `xListTo`. A new type needs both fields in the square's state.
 */
export const tabRows = ({ square }: RootState, { type }: SquareTab) => square.get(`${type}List`);

/** Of the next page; null at the end. */
export const tabCursor = ({ square }: RootState, { type }: SquareTab): Cursor =>
  square.get(`${type}ListTo`) || null;

/**
 * The order of the spreads matters: a tab's `extraParams` override the common fields, and what
 * `extrasOf` works out from the state overrides both.
 */
export const getFeedListData = (
  state: RootState,
  tab: SquareTab,
  from: Cursor,
): CallApiOptions<TabFeedPath> => ({
  api: tab.api,
  method: 'GET',
  body: { ...pageBody(from), apiver: state.app.rnsv, ...tab.extraParams, ...extrasOf(state, tab, from) },
  others: tab,
  success: actionType.UPDATE_SQUARE_FEED_LIST,
});

function extrasOf(state: RootState, tab: SquareTab, from: Cursor): TabExtras {
  const { square } = state;
  switch (tab.type) {
    case momentListType.aiRecommend:
      return { is_ai: true };
    case momentListType.recommend:
      // Only a first page is flagged; later ones follow the cursor.
      return from ? {} : { recommend: true };
    case momentListType.goodVoice:
      // The chosen index points into the list of sort orders; null is sent when nothing stands
      // there.
      return { use_sort: square.get('feedType2SortArray')[square.get('audioSortIndex')]?.type ?? null };
    case momentListType.video: {
      // The ids of the last 20 rows held, or none for a first page. With 50 rows held these are
      // rows 31 to 50.
      const lastIds =
        (from &&
          tabRows(state, tab)
            ?.takeLast(LAST_VIDEOS)
            .map(({ _id }) => _id)
            .toArray()) ||
        [];
      // The held sort type is used for later pages only; a first page, or one without a held type,
      // sends 1. `last_ids` names the videos already watched, then those last listed, and
      // `from_id` is the last of the listed ones.
      return {
        list_sort_type: (from && square.get('videoListSortType')) || 1,
        last_ids: [...(square.get('viewedVideoIds') ?? []), ...lastIds],
        from_id: lastIds.at(-1) ?? '',
      };
    }
    default:
      return {};
  }
}

/**
 * Requests and lookups must both use this key: `getSubjectTopPostList` sends it along as
 * `pageKey`, and `topicPage` reads the state with it.
 */
const pageKeyOf = (topic: SubjectTab) => momentListType.subject + topic._id;

export const topicPage = (state: RootState, topic: SubjectTab) =>
  state.momentCommonList.get(pageKeyOf(topic));

/**
 * Null when the topic has no page yet, when its page is at the end, or when that page holds no
 * cursor. Passed on as `from`, null asks for a first page again, so a caller that wants the next
 * one has to check for it.
 */
export function topicCursor(state: RootState, topic: SubjectTab): Cursor {
  const page = topicPage(state, topic);
  return (page && !page.noMoreData && page.to) || null;
}

export const getSubjectTopPostList = (topic: SubjectTab, from: Cursor): CallApiOptions => ({
  api: apiPaths.API_SUBJECT_TOP_POST_LIST,
  method: 'GET',
  body: { ...pageBody(from), subject_id: topic._id },
  others: { pageKey: pageKeyOf(topic) },
  success: actionType.UPDATE_SUBJECT_MOMENT_LIST,
});

/**
 * `as const` keeps `method` the literal 'GET' instead of any string. A null `skip` asks for a
 * first page.
 */
const firstTen = { method: 'GET', body: { skip: null, limit: 10 } } as const;

export const geSubjectSubscribeList = () =>
  refresh('followed topics', {
    ...firstTen,
    api: apiPaths.API_SUBJECT_SUBSCRIBE_LIST,
    success: actionType.UPDATE_SUBJECT_SUBSCRIBE_LIST,
  });

export const geSubjectViewedList = () =>
  refresh('viewed topics', {
    ...firstTen,
    api: apiPaths.API_SUBJECT_VIEWED_LIST,
    success: actionType.UPDATE_SUBJECT_VIEWED_LIST,
  });

/**
 * Unlike the two topic lists, this one passes its own `fail`, which does nothing.
 */
export const getRecommendUser = () =>
  refresh('recommended people', {
    api: apiPaths.API_FEED_USERLIST_RECOMMENDS,
    method: 'GET',
    body: { limit: 10 },
    success: actionType.UPDATE_FEED_USERLIST_RECOMMENDS_10,
    fail: silent,
  });

/** Takes a person or a topic out of a card at once. The server knows of cards only, not of the follow tab's users. */
export const deleteRecommendSubItem =
  (entryId: string | null, card?: SquareRecommend): AppThunk =>
  (dispatch) => {
    // Null stands for a user of the follow tab, who belongs to no card.
    const postType = card?.feed_data_type ?? null;
    // Runs before the request and does not wait for it. Success and failure are both ignored
    // below, so an entry stays away even if the server could not be told.
    dispatch(deleteSquareRecommendSubItem({ post_id: card?._id ?? null, subItemId: entryId, postType }));
    if (!card) return;
    // Topics and people have separate paths and name the entry differently; a card of any type but
    // hashtag is treated as one of people.
    const request =
      postType === feedDataType.hashtag
        ? { api: apiPaths.API_FEED_LIST_SUBJECT_CARD_DEL, body: { _id: card._id, subject_id: entryId } }
        : { api: apiPaths.API_FEED_LIST_USER_CARD_DEL, body: { _id: card._id, user_id: entryId } };
    dispatch(callApi({ ...request, method: 'GET', success: silent, fail: silent }));
  };
