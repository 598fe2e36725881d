/*
 * Keeps the personal pages, each with the posts of one user, beside the signed-in user's data. An
 * answer enters through takePage, which opens a page or continues its list and marks whether it is
 * the user's own. Later changes to a post go through changeCopies to the lists of all pages, since
 * the same post may stand in more than one. Pins and covers touch only own pages, and a follow
 * only the pages of the user concerned.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import { append } from '@/core/store/listIndex';
import type { ActionOf, Answered } from '@/core/store/types';
import { arrivedPost } from './arrivedPost';
import { type CoverFields, changeCover, coversOf, noCovers } from './pageCovers';
import { changePages, type PageMap, pageMap } from './pageMap';
import { refreshPostAndFavorites, takeFollow, type Viewer } from './postChanges';
import { changePost, findPost, removePost } from './postLists';
import {
  type ChangeCopies,
  dropComment,
  postUpdates,
  takeLatest,
  takeNewComment,
  takeVisibility,
} from './postUpdates';
import { type ListCursor, type Moment, Poster, type ServerTime } from './records';
import type { UserAction } from './viewerFields';

declare global {
  interface Actions {
    [actionType.UPDATE_ADMIN_MOMENT_COVER_IMAGE]: Answered<
      typeof apiPaths.API_UPDATE_MOMENT_BACKGOUNDIMAGE | typeof apiPaths.API_UPDATE_MOMENT_BACKGOUNDIMAGE_USE
    >;
    [actionType.UPDATE_SQUARE_PERSONAL_LIST]: Answered<typeof apiPaths.API_MOMENT_LIST_SELF>;
    [actionType.UPDATE_SQUARE_OTHER_USER_LIST]: Answered<typeof apiPaths.API_MOMENT_LIST_USER>;
  }
}

interface PersonalPageFields extends CoverFields {
  personalMomentList: List<Moment>;
  /** where the next page begins */
  personalMomentListTo: ListCursor;
  /** Null until the first answer: only then can the page say that it is empty. */
  personalMomentListNow: ServerTime;
  /**
   * Set by an empty answer alone; a short page does not end the list.
   */
  noMoreData: boolean;
  is_followed: boolean | null;
  /** what the page's follow button shows */
  concerned: boolean | null;
  /** whose page it is */
  poster: Poster | null;
  /** the signed-in user's own page */
  isMaster: boolean;
}

const PersonalPage = Record<PersonalPageFields>(
  {
    personalMomentList: List(),
    personalMomentListTo: null,
    personalMomentListNow: null,
    noMoreData: false,
    is_followed: null,
    concerned: null,
    poster: null,
    isMaster: false,
    ...noCovers,
  },
  'PersonalMomentPage',
);
export type PersonalPage = RecordOf<PersonalPageFields>;

type MomentFields = { userInfo: Partial<Viewer> | null };

/** Pages with the posts of one user. */
export type MomentState = PageMap<MomentFields, PersonalPage>;

/**
 * Missing fields become empty strings, so callers get a complete Viewer even before anyone has
 * signed in.
 */
const viewerOf = (state: MomentState): Viewer => {
  const { id = '', name = '', image = '' } = state.get('userInfo') ?? {};
  return { id, name, image };
};

const changeLists = (state: MomentState, change: (list: List<Moment>) => List<Moment>) =>
  changePages(state, (page) => page.set('personalMomentList', change(page.personalMomentList)));

const changeCopies: ChangeCopies<MomentState> = (state, id, change) =>
  changeLists(state, (list) => changePost(list, id, change));

function takePage(
  state: MomentState,
  action: Answered<typeof apiPaths.API_MOMENT_LIST_SELF | typeof apiPaths.API_MOMENT_LIST_USER>,
  isOwnPage: boolean,
): MomentState {
  const { body, data, others } = readAnswer(action);
  const key = others.pageKey;
  const isFirst = body.from == null;
  // Only the answer to a first page may create a page. One that asked for more and arrives after
  // the page was closed finds nothing here and is dropped.
  const page = key && (state.get(key) ?? (isFirst ? PersonalPage() : undefined));
  if (!data || !key || !page) return state;

  const posts = readRows(data.datas);
  const user = state.get('userInfo');
  // The own page takes its poster from the signed-in user, whose id is stored under another name
  // than a Poster's. On other pages the poster counts only if the rows could be read; otherwise
  // the one held stays.
  const poster = isOwnPage ? user && { ...user, _id: user.id } : posts && data.poster;
  const arrived = (posts ?? []).map((post) => arrivedPost(post, { viewerId: user?.id, now: data.now }));
  // A first page starts from an empty list and so replaces old posts, while later ones are
  // appended. With unreadable rows noMoreData keeps its value, and covers are touched only if the
  // answer brings them. isMaster, once true, stays true.
  return state.set(
    key,
    page.merge({
      personalMomentList: append(isFirst ? List<Moment>() : page.personalMomentList, arrived),
      personalMomentListTo: data.to,
      personalMomentListNow: data.now,
      noMoreData: posts ? posts.length === 0 : page.noMoreData,
      is_followed: data.is_followed,
      concerned: data.is_followed,
      poster: poster ? Poster(poster) : page.poster,
      isMaster: isOwnPage || page.isMaster,
      ...(data.bgImgs && coversOf(data.bgImgs)),
    }),
  );
}

/** A post that its author pins goes to the front; an unpinned one waits for the page to load again. */
function pinOwnPost(
  state: MomentState,
  { payload }: ActionOf<typeof actionType.UPDATE_FEED_SELF_SET_TOP>,
): MomentState {
  const { postId, status } = payload ?? {};
  return changePages(state, (page) => {
    const list = page.personalMomentList;
    // Only own pages are searched, so the same post on a page that is not marked as own keeps its
    // place.
    const post = page.isMaster ? findPost(list, postId) : undefined;
    if (!post) return page;
    const marked = post.set('self_top', status || 0);
    // The post is removed before it is put in front, or it would be listed twice: pinning 2 in 0,
    // 1, 2, 3 gives 2, 0, 1, 3. With status 0 only the mark changes.
    const next = status ? removePost(list, postId).unshift(marked) : changePost(list, postId, () => marked);
    return page.set('personalMomentList', next);
  });
}

function takeUser(state: MomentState, { data }: UserAction): MomentState {
  // An action without data leaves the known user in place.
  return data ? state.set('userInfo', data) : state;
}

const start = pageMap<MomentFields, PersonalPage>({ userInfo: null });

export const momentReducer = createReducer<MomentState>(start, {
  [legacyActionTypes.USER_INFO]: takeUser,
  [legacyActionTypes.UPDATE_USER_INFO]: takeUser,

  [actionType.UPDATE_SQUARE_PERSONAL_LIST]: (state, action) => takePage(state, action, true),
  [actionType.UPDATE_SQUARE_OTHER_USER_LIST]: (state, action) => takePage(state, action, false),
  // Only the page goes; the user's data lies under its own key in the same map and stays.
  [actionType.CLEAR_MOMENT_DATA]: (state, { payload }) => state.delete(payload?.pageKey),
  [actionType.UPDATE_FEED_SELF_SET_TOP]: pinOwnPost,
  [actionType.UPDATE_ADMIN_MOMENT_COVER_IMAGE]: (state, action) => {
    // The new cover is read from what was sent, not from the answer, whose data is not used.
    const { body } = readAnswer(action);
    return changePages(state, (page) => (page.isMaster ? page.merge(changeCover(page, body)) : page));
  },

  ...postUpdates(changeCopies),
  // The post leaves the lists of all pages, not just the one on which it was deleted.
  [actionType.DELETE_ONE_MOMENT]: (state, { payload }) =>
    changeLists(state, (list) => removePost(list, payload?.item?._id)),
  [actionType.UPDATE_ONE_MOMENT_SHOWED_TO]: takeVisibility(changeCopies),
  [actionType.UPDATE_ONE_MOMENT_DETAILS]: (state, { payload }) => {
    const { item, newPost, now } = payload ?? {};
    if (!newPost) return state;
    // Built once for all lists, unlike the update of single fields, because the result does not
    // depend on the copy it replaces.
    const edited = arrivedPost(newPost, { viewerId: viewerOf(state).id, now });
    return changeCopies(state, item?._id, () => edited);
  },
  [actionType.UPDATE_MOMENT_COMMENT_LIKE_COUNT]: takeNewComment(changeCopies, viewerOf),
  [actionType.DELETE_MOMENT_REPLY]: dropComment(changeCopies),
  [actionType.UPDATE_ONE_SQUARE_MOMENT_INFO]: takeLatest(changeCopies, refreshPostAndFavorites),
  // A concerned of null means that the page has no follow state, as on the user's own page, so
  // there is nothing to flip. The function from takeFollow is applied to the page itself here, not
  // to its posts.
  [actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS]: (state, { payload }) =>
    changePages(state, (page) =>
      page.poster && page.poster._id === payload?.followId && page.concerned !== null
        ? takeFollow(payload)(page)
        : page,
    ),
  // Goes back to the initial state, which drops the pages together with the user's data.
  [actionType.USER_LOGOUT]: () => start,
});
