/*
 * Builds the requests of a post's page as sources for paging: one for the post, one for each list
 * that pages by offset, and one for the author's songs. A source sends nothing itself; it returns
 * call options, or null when there is nothing to ask. Answers go to the store by action type, and
 * the next page is worked out from what the store then holds under the page key. The author's
 * songs depend on the post, so that has to load first.
 */
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { CallApiOptions, RequestOptions } from '@/core/api/callApi';
import { failureText } from '@/core/api/failureText';
import { showToast } from '@/core/host/rnToNativeUtils';
import type { RootState } from '@/core/store/types';
import { detailLists } from '@/features/square/state/detailLists';
import { posterOf } from '@/features/square/state/postKinds';
import type { ListCursor } from '@/features/square/state/records';
import type { PageSource } from '@/ui/list/usePaging';

export interface DetailPlace {
  pageKey: string;
  /** Missing when a link names no post. */
  postId?: string;
}

type DetailPath =
  | typeof apiPaths.API_MOMENT_GET_DETAIL
  | typeof apiPaths.API_COMMENT_POST_LIST
  | typeof apiPaths.API_MOMENT_LIKE_LIST
  | typeof apiPaths.API_FEED_GIFT_LIST
  | typeof apiPaths.API_FEED_VIEWS_LIST
  | typeof apiPaths.API_MOMENT_LIST_USER;

/**
 * Page size sent with the list requests, and the step to the next offset when the store holds no
 * limit.
 */
const limit = 10;

/**
 * Undefined until the store has an entry for this page, so callers must allow for that.
 */
export const pageOf = ({ momentDetail }: RootState, pageKey: string) => momentDetail.get(pageKey);

/**
 * Without a post id there is no request. The page key goes along in `others`, so that the answer
 * can be matched to the page that asked.
 */
const ask = ({ pageKey, postId }: DetailPlace, request: CallApiOptions<DetailPath>): CallApiOptions | null =>
  postId ? { ...request, method: 'GET', others: { pageKey } } : null;

const handleFetchError: RequestOptions['fail'] = (failure) => showToast(failureText(failure));

/** `onFail` hears whether the service itself refused; without its word nothing is known about the post. */
export const postSource = (place: DetailPlace, onFail: (isRefused: boolean) => void): PageSource => ({
  first: () =>
    ask(place, {
      api: apiPaths.API_MOMENT_GET_DETAIL,
      body: { post_id: place.postId, comment_limit: 0, comment_feedback_limit: 0 },
      success: actionType.UPDATE_MOMENT_DETAIL_HEADER_DATA,
      fail: (failure) => {
        showToast(failureText(failure));
        // A failure that carries a code counts as the service's refusal; one without a code, or no
        // failure object at all, doesn't.
        onFail(failure?.code !== undefined);
      },
    }),
});

type ListRequest = (postId: string | undefined, skip: number | null) => CallApiOptions<DetailPath>;

/**
 * Typed over the keys of detailLists, so a list added there fails to compile until it has a
 * request here.
 */
const requests: Record<keyof typeof detailLists, ListRequest> = {
  comments: (post_id, skip) => ({
    api: apiPaths.API_COMMENT_POST_LIST,
    success: actionType.UPDATE_MOMENT_COMMENTS,
    body: { post_id, with_feedback: true, comment_feedback_limit: 3, limit, skip },
  }),
  // This endpoint takes the post's id as content_id, unlike the other three.
  likes: (content_id, skip) => ({
    api: apiPaths.API_MOMENT_LIKE_LIST,
    success: actionType.UPDATE_MOMENT_LIKES,
    body: { content_id, limit, skip },
  }),
  gifts: (post_id, skip) => ({
    api: apiPaths.API_FEED_GIFT_LIST,
    success: actionType.UPDATE_MOMENT_GIFTS,
    body: { post_id, limit, skip },
  }),
  views: (post_id, skip) => ({
    api: apiPaths.API_FEED_VIEWS_LIST,
    success: actionType.UPDATE_MOMENT_VIEWS,
    body: { post_id, limit, skip },
  }),
};

/** A list that pages by offset. */
export function listSource(kind: keyof typeof requests, place: DetailPlace): PageSource {
  const fields = detailLists[kind];
  const from = (skip: number | null) =>
    ask(place, { ...requests[kind](place.postId, skip), fail: handleFetchError });
  return {
    rows: (state) => pageOf(state, place.pageKey)?.[fields.list],
    first: () => from(null),
    next: (state) => {
      const page = pageOf(state, place.pageKey);
      // Stops when the list has reached its end, and also when the store has no page yet to
      // continue from.
      if (!page || page[fields.noMore]) return null;
      // With a stored skip of 20 and limit of 10 the next request asks from 30; with neither
      // stored, from 10. `||` also replaces a limit of 0, which would otherwise ask for the same
      // offset again and again.
      return from(Number(page[fields.skip] ?? 0) + Number(page[fields.limit] || limit));
    },
  };
}

/** The author's other songs, which page by the server's cursor. */
export function worksSource(place: DetailPlace): PageSource {
  const after = (state: RootState, from: ListCursor) => {
    const post = pageOf(state, place.pageKey)?.moment;
    // Read from the store each time, since the place knows only the post's id. Until the post has
    // arrived with a poster, the result is null and no request goes out.
    const user_id = post && posterOf(post)?.user_id;
    if (!user_id) return null;
    return ask(place, {
      api: apiPaths.API_MOMENT_LIST_USER,
      body: { user_id, from, limit, comment_limit: 1, comment_sort_type: 1, feed_type: 2 },
      success: actionType.UPDATE_MOMENT_USER_AUDIOS,
      fail: handleFetchError,
    });
  };
  return {
    first: (state) => after(state, null),
    next: (state) => {
      const page = pageOf(state, place.pageKey);
      // `== null` covers a cursor that is null or undefined. Passing null on would ask for the
      // first page again, as `first` does.
      return page?.audiosMomentListTo == null || page.audioNoMoreData
        ? null
        : after(state, page.audiosMomentListTo);
    },
  };
}
