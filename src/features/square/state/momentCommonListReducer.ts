/*
 * Keeps a page of posts for each screen, by page key, next to the viewer's fields in the same map.
 * An answer with posts finds or starts its page, has the posts turned into the held form, and is
 * appended to the old rows or takes their place. Changes to a single post run through changeLists
 * instead, which visits the pages so that copies of a post in several lists are changed together.
 * The viewer's id should be in the state before posts arrive, because arrivedPosts reads it while
 * converting them.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { isLastPage, readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { ActionOf, Answered } from '@/core/store/types';
import { arrivedPost } from './arrivedPost';
import { changePages, type PageMap, pageMap } from './pageMap';
import { refreshPostAndFavorites, takeFollow, toggleFavorite } from './postChanges';
import { appendPosts, changePost, changePostsOfAuthor, findPost, removePost } from './postLists';
import { type ChangeCopies, dropComment, postUpdates, takeLatest, takeNewComment } from './postUpdates';
import {
  type ListCursor,
  type Moment,
  momentListType,
  type ServerPost,
  type ServerTime,
  Subject,
} from './records';
import { type ViewerFields, viewerOf, viewerStart, viewerUpdates } from './viewerFields';

declare global {
  interface Endpoints {
    [apiPaths.API_REMOVE_FAVORITE]: { body: { post_id: string | null } };
  }
  interface Actions {
    [actionType.UPDATE_ONE_SQUARE_MOMENT_INFO]: Answered<typeof apiPaths.API_MOMENT_GET_DETAIL>;
    [actionType.UPDATE_HOT_MOMENT_LIST]: Answered<typeof apiPaths.API_FEED_HOT_RECOMMEND_LIST>;
    [actionType.UPDATE_SUBJECT_MOMENT_LIST]: Answered<
      typeof apiPaths.API_FEED_SUBJECT_POST_LIST | typeof apiPaths.API_SUBJECT_TOP_POST_LIST
    >;
    [actionType.UPDATE_FAVORITE_MOMENT_LIST]: Answered<typeof apiPaths.API_GET_FAVORITE_LIST>;
    [actionType.REMOVE_ONE_FAVORITE_MOMENT]: Answered<typeof apiPaths.API_REMOVE_FAVORITE>;
  }
}

/**
 * Serves three kinds of list at once; fields that a kind doesn't fill keep the record's defaults.
 */
interface CommonPageFields {
  momentList: List<Moment>;
  noMoreData: boolean;
  /** of the last page of hot posts or favourites */
  skip: number | null;
  total: number | null;
  /** where the next page of a topic begins */
  to: ListCursor;
  now: ServerTime;
  /** the topic of a topic's page */
  subject: Subject | null;
}

const CommonPage = Record<CommonPageFields>(
  { momentList: List(), noMoreData: false, skip: null, total: null, to: null, now: null, subject: null },
  'CommonMomentPage',
);
type CommonPage = RecordOf<CommonPageFields>;

/** Hot posts, the posts of topics and favourites. The square's own topics stand under "subject" and their id. */
export type MomentCommonListState = PageMap<ViewerFields, CommonPage>;

const start: MomentCommonListState = pageMap(viewerStart);

/**
 * The viewer's fields share the map with the pages, so changes go through changePages rather than
 * a plain map over the state.
 */
const changeLists = (state: MomentCommonListState, change: (list: List<Moment>) => List<Moment>) =>
  changePages(state, (page) => page.set('momentList', change(page.momentList)));

const changeCopies: ChangeCopies<MomentCommonListState> = (state, id, change) =>
  changeLists(state, (list) => changePost(list, id, change));

const removeCopies = (state: MomentCommonListState, id: unknown) =>
  changeLists(state, (list) => removePost(list, id));

/** The page that an answer continues: an empty one for a first page, none when its screen has closed. */
function continuedPage(
  state: MomentCommonListState,
  pageKey: string,
  skip?: number | null,
): CommonPage | undefined {
  // A further page continues only what is still held. Once CLEAR_COMMON_MOMENT_PAGE_DATA has
  // removed the page, a late answer for skip 10 finds nothing, and the callers drop it instead of
  // bringing the page back without its first posts.
  if (skip && skip > 0) return state.get(pageKey);
  // null, undefined and 0 mean a first page: the old posts go, while the page's other fields stay
  // until the caller merges new ones.
  return (state.get(pageKey) ?? CommonPage()).set('momentList', List());
}

function arrivedPosts(
  state: MomentCommonListState,
  posts: readonly ServerPost[],
  now: ServerTime,
  listType?: string,
) {
  const viewerId = state.get('userId');
  // The kind of list is written onto a post only when given, so no undefined key is passed on;
  // changeFavorite reads it later.
  return posts.map((post) =>
    arrivedPost(
      post,
      { viewerId, now },
      { concerned: post.is_followed, ...(listType && { momentListType: listType }) },
    ),
  );
}

function takeHotPosts(
  state: MomentCommonListState,
  action: ActionOf<typeof actionType.UPDATE_HOT_MOMENT_LIST>,
): MomentCommonListState {
  const { body, data, others } = readAnswer(action);
  const posts = readRows(data?.datas);
  // Unreadable rows leave everything as it was, unlike an empty array, which ends the list.
  if (!data || !posts || !others.pageKey) return state;
  const page = continuedPage(state, others.pageKey, body.skip);
  if (!page) return state;
  return state.set(
    others.pageKey,
    page.merge({
      momentList: appendPosts(page.momentList, arrivedPosts(state, posts, data.now)),
      noMoreData: posts.length === 0,
      skip: data.skip,
      total: data.total,
    }),
  );
}

function takeFavorites(
  state: MomentCommonListState,
  action: ActionOf<typeof actionType.UPDATE_FAVORITE_MOMENT_LIST>,
): MomentCommonListState {
  const { body, data, others } = readAnswer(action);
  if (!data || !others.pageKey) return state;
  const page = continuedPage(state, others.pageKey, body.skip);
  if (!page) return state;
  // Here unreadable rows count as none, and the end is judged from the total and the length after
  // appending.
  const posts = readRows(data.posts) ?? [];
  const momentList = appendPosts(
    page.momentList,
    arrivedPosts(state, posts, data.now, momentListType.favorite),
  );
  return state.set(
    others.pageKey,
    page.merge({
      momentList,
      noMoreData: isLastPage(data.total, momentList.size, posts),
      skip: data.skip,
      total: data.total,
    }),
  );
}

function takeSubjectPosts(
  state: MomentCommonListState,
  action: ActionOf<typeof actionType.UPDATE_SUBJECT_MOMENT_LIST>,
): MomentCommonListState {
  const { body, data, others } = readAnswer(action);
  if (!data || !others.pageKey) return state;
  // Unlike hot posts and favourites, a topic's page is created for a further answer too, and it
  // pages by the cursor in from rather than by skip.
  let page = state.get(others.pageKey) ?? CommonPage();
  const posts = readRows(data.postData?.datas);
  if (data.postData && posts) {
    const { to, now } = data.postData;
    const held = body.from == null ? List<Moment>() : page.momentList;
    const momentList = appendPosts(held, arrivedPosts(state, posts, now));
    page = page.merge({ momentList, noMoreData: posts.length === 0, to, now });
  } else {
    // An answer without posts ends the paging but keeps those held; the subject below is still
    // taken.
    page = page.set('noMoreData', true);
  }
  const { subject, isSubscribe } = data;
  if (subject) page = page.set('subject', Subject({ ...subject, id: subject._id, isSubscribe }));
  return state.set(others.pageKey, page);
}

/** In a list of favourites, a post that is none any more goes. */
function changeFavorite(
  state: MomentCommonListState,
  { payload }: ActionOf<typeof actionType.UPDATE_ONE_MOMENT_FAVORITE>,
): MomentCommonListState {
  const { item, momentListType: sentFrom } = payload?.data ?? {};
  return changeLists(state, (list) => {
    const held = findPost(list, item?._id);
    if (!held) return list;
    const isFavoriteList = [held.momentListType, sentFrom].includes(momentListType.favorite);
    // is_favorite is the mark before this change: true means that it is being taken back, so a
    // list of favourites loses the row, while elsewhere the mark just flips.
    return held.is_favorite && isFavoriteList
      ? removePost(list, item._id)
      : changePost(list, item._id, toggleFavorite);
  });
}

function toggleSubscription(subject: Subject): Subject {
  const isSubscribe = !subject.isSubscribe;
  // A missing count is taken as 0 and the result never falls below 0: null becomes 1 on
  // subscribing, and 0 stays 0 on leaving.
  const subscribeCount = Math.max((subject.subscribeCount ?? 0) + (isSubscribe ? 1 : -1), 0);
  return subject.merge({ isSubscribe, subscribeCount });
}

/**
 * A handler written out below the spreads would replace a spread one for the same action, so the
 * order of the entries matters.
 */
export const momentCommonListReducer = createReducer<MomentCommonListState>(start, {
  ...viewerUpdates,
  ...postUpdates(changeCopies),

  [actionType.UPDATE_HOT_MOMENT_LIST]: takeHotPosts,
  [actionType.UPDATE_FAVORITE_MOMENT_LIST]: takeFavorites,
  [actionType.UPDATE_SUBJECT_MOMENT_LIST]: takeSubjectPosts,
  [actionType.CLEAR_COMMON_MOMENT_PAGE_DATA]: (state, { payload }) => state.delete(payload?.pageKey),

  [actionType.UPDATE_ONE_MOMENT_FAVORITE]: changeFavorite,
  [actionType.DELETE_ONE_MOMENT]: (state, { payload }) => removeCopies(state, payload?.item?._id),
  // The id is taken from the request's body, so the answer needn't name the post.
  [actionType.REMOVE_ONE_FAVORITE_MOMENT]: (state, action) =>
    removeCopies(state, readAnswer(action).body.post_id),
  [actionType.UPDATE_ONE_MOMENT_SHOWED_TO]: (state, { payload }) => removeCopies(state, payload?.item?._id),
  [actionType.UPDATE_ONE_MOMENT_DETAILS]: (state, { payload }) => {
    const { item, newPost, now } = payload ?? {};
    if (!newPost) return state;
    // Converted once and put whole in place of each copy; nothing of the old copy is merged in.
    const [edited] = arrivedPosts(state, [newPost], now);
    return changeCopies(state, item?._id, () => edited);
  },
  [actionType.UPDATE_MOMENT_COMMENT_LIKE_COUNT]: takeNewComment(changeCopies, viewerOf),
  [actionType.DELETE_MOMENT_REPLY]: dropComment(changeCopies),
  [actionType.UPDATE_ONE_SQUARE_MOMENT_INFO]: takeLatest(changeCopies, refreshPostAndFavorites),
  [actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS]: (state, { payload }) =>
    changeLists(state, (list) => changePostsOfAuthor(list, payload?.followId, takeFollow(payload))),
  // followId is a topic's id here. Pages of other topics, and pages without one, are returned
  // unchanged.
  [actionType.UPDATE_SQUARE_SUBJECT_CONCERN_ONE_STATUS]: (state, { payload }) =>
    changePages(state, (page) =>
      page.subject && page.subject._id === payload?.followId
        ? page.set('subject', toggleSubscription(page.subject))
        : page,
    ),

  /** The next account must not find this one's posts and marks. */
  [actionType.USER_LOGOUT]: () => start,
});
