/*
 * Keeps the post detail pages that are open, one record per page key, beside the signed-in user's
 * id. A page starts from the tapped post or from whichever answer comes first; the header, the
 * lists and the author's songs then fill in their own parts. One post can stand in several pages
 * and in their song lists, so the shared post updates go through changeCopies, which reaches both
 * places. Changes to a single comment go through changeComments instead.
 */
import { isList, List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer, type HandlerMap } from '@/core/store/createReducer';
import { append } from '@/core/store/listIndex';
import type { ActionOf, Answered } from '@/core/store/types';
import { stringJudgeFold } from '@/core/utils/formatUtils';
import { arrivedPost, checkedPost, isAuthor, isPinOver } from './arrivedPost';
import {
  type DetailList,
  type DetailListFields,
  detailLists,
  type ListAnswer,
  noDetailLists,
  takeListPage,
} from './detailLists';
import { changePages, type PageMap, pageMap } from './pageMap';
import { countComments, removeReply, takeFollow, toggleLike } from './postChanges';
import { changePost, changePosts, changePostsOfAuthor, removePost } from './postLists';
import { type ChangeCopies, postUpdates, takeVisibility } from './postUpdates';
import {
  formateAddonData,
  isMoment,
  type ListCursor,
  Moment,
  momentListType,
  type ServerTime,
} from './records';
import { viewerIdUpdates } from './viewerFields';

interface DetailPageFields extends DetailListFields {
  /** The open post: a copy that shares nothing with the list it was opened from. */
  moment: Moment | null;
  /** other songs of the post's author */
  audiosList: List<Moment>;
  /**
   * Set by an empty answer, or while fewer than AUDIOS_PAGE songs are held.
   */
  audioNoMoreData: boolean;
  audiosMomentListTo: ListCursor;
  audiosMomentListNow: ServerTime;
}

const DetailPage = Record<DetailPageFields>(
  {
    moment: null,
    ...noDetailLists,
    audiosList: List(),
    audioNoMoreData: false,
    audiosMomentListTo: null,
    audiosMomentListNow: null,
  },
  'MomentDetailPage',
);
export type DetailPage = RecordOf<DetailPageFields>;

/** The post detail pages that are open. */
export type MomentDetailState = PageMap<{ userId: string }, DetailPage>;

const { details } = momentListType;
const AUDIOS_PAGE = 10;

/**
 * An answer may come before the post itself, so a missing page reads as an empty one. Nothing is
 * stored until the caller sets it.
 */
const pageOf = (state: MomentDetailState, pageKey: string) => state.get(pageKey) ?? DetailPage();

/**
 * The null check matters: a page without a post yields undefined as its id, which an undefined id
 * would match, and change would then be called with no post.
 */
const changePagesOfPost = (
  state: MomentDetailState,
  id: unknown,
  change: (page: DetailPage, post: Moment) => DetailPage,
): MomentDetailState =>
  id == null
    ? state
    : changePages(state, (page) => (page.moment?._id === id ? change(page, page.moment) : page));

const changeAudios = (state: MomentDetailState, change: (audios: List<Moment>) => List<Moment>) =>
  changePages(state, (page) => page.update('audiosList', change));

/**
 * The second step starts from the result of the first, so a post that is open in one page and
 * listed as a song in another changes in both.
 */
const changeCopies: ChangeCopies<MomentDetailState> = (state, id, change) => {
  const next = changePagesOfPost(state, id, (page, post) => page.set('moment', change(post)));
  return changeAudios(next, (audios) => changePost(audios, id, change));
};

const changeComments = (state: MomentDetailState, id: unknown, change: (comment: Moment) => Moment) =>
  changePages(state, (page) => page.set('commentsList', changePosts(page.commentsList, id, change)));

/** The script engine of phones has no `structuredClone`. */
function deepCopy<Value>(value: Value): Value {
  // Lists and arrays must be handled before the prototype test below, which would hand them back
  // uncopied.
  if (isList(value)) return value.map(deepCopy) as Value;
  if (Array.isArray(value)) return value.map(deepCopy) as Value;
  // Primitives, functions and instances of classes, such as an immutable Record, are returned as
  // they are and stay shared.
  if (value === null || typeof value !== 'object' || Object.getPrototypeOf(value) !== Object.prototype) {
    return value;
  }
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, deepCopy(inner)])) as Value;
}

/** Shows the post that was tapped, with its comment previews, until the server answers. */
function openPost(
  state: MomentDetailState,
  { payload }: ActionOf<typeof actionType.UPDATE_MOMENT_DETAIL_DATA>,
): MomentDetailState {
  const { item, pageKey } = payload ?? {};
  if (!item || !pageKey) return state;
  // A Record is turned into a plain object first, since deepCopy would return it untouched. The
  // nested objects and arrays are then copied with it.
  const fields = deepCopy(isMoment(item) ? item.toObject() : item);
  const page = pageOf(state, pageKey);
  // Previews need a positive count: with a count of 0 the list starts empty even if rows came
  // along.
  const previews =
    fields.comments && fields.comments.count > 0 ? (readRows(fields.comments.datas) ?? []) : [];
  const comments = detailLists.comments.build(previews, { page, userId: state.get('userId') });
  // The merge replaces the post and the comments but keeps the other lists of a page that is
  // already open. The list type comes after the copied fields, so it wins over the one the post
  // had where it was tapped.
  return state.set(
    pageKey,
    page.merge({ moment: Moment({ ...fields, momentListType: details }), commentsList: List(comments) }),
  );
}

function takeHeader(
  state: MomentDetailState,
  action: Answered<typeof apiPaths.API_MOMENT_GET_DETAIL>,
): MomentDetailState {
  const { data, others } = readAnswer(action);
  const post = data?.post && checkedPost(data.post);
  if (!post || !others.pageKey) return state;
  const page = pageOf(state, others.pageKey);
  // The record is built anew from the answer, so isMaster is carried over by hand: once the page's
  // post has it, a later header does not take it away. The add-on fields are spread last and
  // override those of the same name.
  const moment = Moment({
    ...post,
    momentListType: details,
    isMaster: isAuthor(post, state.get('userId')) || page.moment?.isMaster === true,
    concerned: post.is_followed,
    set_top_timeout: isPinOver(post, data.now),
    needFold: stringJudgeFold(post.text),
    ...formateAddonData(post.addon_data),
  });
  return state.set(others.pageKey, page.set('moment', moment));
}

/**
 * Sent ties the kind of list to the answer that fits it. The skip of the request, not of the
 * answer, is passed on to tell which page of the list arrived.
 */
function takeList<Sent>(
  state: MomentDetailState,
  kind: DetailList<Sent>,
  { body, data, others }: ListAnswer<Sent>,
): MomentDetailState {
  if (!data || !others.pageKey) return state;
  const page = pageOf(state, others.pageKey);
  const userId = state.get('userId');
  return state.set(others.pageKey, takeListPage(kind, { page, userId, data, skip: body.skip }));
}

function takeAudios(
  state: MomentDetailState,
  action: Answered<typeof apiPaths.API_MOMENT_LIST_USER>,
): MomentDetailState {
  const { body, data, others } = readAnswer(action);
  if (!data || !others.pageKey) return state;
  const page = pageOf(state, others.pageKey);
  // A request without a from asks for the first page, so its answer replaces the songs held; any
  // other continues them.
  const held = body.from == null ? List<Moment>() : page.audiosList;
  const posts = readRows(data.datas);
  // Without readable rows the cursor, the time and the end flag keep their values, and a first
  // page leaves an empty list.
  if (!posts) return state.set(others.pageKey, page.set('audiosList', held));
  const userId = state.get('userId');
  // The open post is left out of its author's other songs, so fewer songs may be added than
  // arrived.
  const audiosList = append(
    held,
    posts
      .filter(({ _id }) => _id !== page.moment?._id)
      .map(checkedPost)
      .map((post) =>
        Moment({
          ...post,
          momentListType: details,
          isMaster: isAuthor(post, userId),
          needFold: stringJudgeFold(post.text),
          set_top_timeout: isPinOver(post, data.now),
        }),
      ),
  );
  // The end is judged on the whole list after the open post is dropped: 10 songs without it leave
  // the flag false, 9 set it.
  return state.set(
    others.pageKey,
    page.merge({
      audiosList,
      audioNoMoreData: posts.length === 0 || audiosList.size < AUDIOS_PAGE,
      audiosMomentListTo: data.to,
      audiosMomentListNow: data.now,
    }),
  );
}

const comments: HandlerMap<MomentDetailState> = {
  /** The page on which the comment was written counts it; the others load it with their comments. */
  [actionType.UPDATE_MOMENT_COMMENT_LIKE_COUNT]: (state, { payload }) => {
    const id = payload?.item?._id;
    if (!id || !payload.pageKey) return state;
    const page = state.get(payload.pageKey);
    // Passes only if the named page is open and still shows the post that was commented on.
    if (page?.moment?._id !== id) return state;
    return state.set(payload.pageKey, page.set('moment', countComments(page.moment, 1)));
  },
  // Every open page of the post counts one less, whether or not it had loaded the deleted comment.
  [actionType.DELETE_MOMENT_REPLY]: (state, action) => {
    const { body, others } = readAnswer(action);
    return changePagesOfPost(state, others._id, (page, post) =>
      page.merge({
        commentsList: removePost(page.commentsList, body.comment_id),
        moment: countComments(post, -1),
      }),
    );
  },
  // Here others._id is the comment that holds the reply, so the search runs through the comment
  // lists and the post's own count stays.
  [actionType.DELETE_MOMENT_REPLY_REPLY]: (state, action) => {
    const { body, others } = readAnswer(action);
    return changeComments(state, others._id, (comment) => removeReply(comment, body.comment_id));
  },
  [actionType.UPDATE_COMMENT_PRAISE_STATUS]: (state, { payload }) =>
    changeComments(state, payload?.data?.item?._id, toggleLike),
};

/**
 * The user's id lies in the same map as the pages, so userId cannot serve as a page key.
 */
const start: MomentDetailState = pageMap({ userId: '' });

/**
 * Of two entries for one action type the later one wins, so the spreads from other modules come
 * before the handlers that must take precedence over them.
 */
export const momentDetailReducer = createReducer<MomentDetailState>(start, {
  ...viewerIdUpdates,

  [actionType.UPDATE_MOMENT_DETAIL_DATA]: openPost,
  [actionType.UPDATE_MOMENT_DETAIL_HEADER_DATA]: takeHeader,
  [actionType.UPDATE_MOMENT_COMMENTS]: (state, action) =>
    takeList(state, detailLists.comments, readAnswer(action)),
  [actionType.UPDATE_MOMENT_LIKES]: (state, action) => takeList(state, detailLists.likes, readAnswer(action)),
  [actionType.UPDATE_MOMENT_GIFTS]: (state, action) => takeList(state, detailLists.gifts, readAnswer(action)),
  [actionType.UPDATE_MOMENT_VIEWS]: (state, action) => takeList(state, detailLists.views, readAnswer(action)),
  [actionType.UPDATE_MOMENT_USER_AUDIOS]: takeAudios,
  [actionType.CLEAR_MOMENT_DETAIL_DATA]: (state, { payload }) => state.delete(payload?.pageKey),

  ...postUpdates(changeCopies),
  ...comments,
  [actionType.UPDATE_ONE_MOMENT_SHOWED_TO]: takeVisibility(changeCopies),
  // The edited post takes the place of each copy whole; the copy held before is not read.
  [actionType.UPDATE_ONE_MOMENT_DETAILS]: (state, { payload }) => {
    const { item, newPost, now } = payload ?? {};
    if (!newPost) return state;
    const viewerId = state.get('userId');
    return changeCopies(state, item?._id, () =>
      arrivedPost(newPost, { viewerId, now }, { momentListType: details }),
    );
  },
  // Only the song lists lose the post. A page that is open on it keeps it until that page is
  // cleared.
  [actionType.DELETE_ONE_MOMENT]: (state, { payload }) =>
    changeAudios(state, (audios) => removePost(audios, payload?.item?._id)),
  [actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS]: (state, { payload }) => {
    if (!payload?.followId) return state;
    const follow = takeFollow(payload);
    // A page may have no post yet, and a post no poster; both are passed over.
    const next = changePages(state, (page) => {
      const { moment } = page;
      return moment?.poster && moment.poster.user_id === payload.followId
        ? page.set('moment', follow(moment))
        : page;
    });
    // The same follow function serves the open posts and the songs, so both show the same state.
    return changeAudios(next, (audios) => changePostsOfAuthor(audios, payload.followId, follow));
  },
  [actionType.USER_LOGOUT]: () => start,
});
