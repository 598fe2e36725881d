/*
 * Keeps the state of the square: the posts and cards of each tab, the tabs themselves, and
 * settings from the server and the device. A page is built into items by arrivedFeedItems and
 * stored under keys made from the tab's type. Later changes to a post go through changeLists,
 * which visits the loaded list of each current tab, because copies of one post can stand in
 * several. Posts are built with the userId held at that moment, so the viewer has to be known
 * before pages come in. Logout starts anew but carries over the fields named in `lasting`.
 */
import { Map as ImmutableMap, type Set as ImmutableSet, List } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { tranlationText } from '@/core/language/tranlation';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer, type HandlerMap } from '@/core/store/createReducer';
import { append, changeAt } from '@/core/store/listIndex';
import type { ActionOf } from '@/core/store/types';
import { arrivedFeedItems, arrivedSubjects } from './arrivedFeedItems';
import { arrivedPost } from './arrivedPost';
import { ignoreListUpdates } from './ignoreListUpdates';
import { refreshPost, takeFollow } from './postChanges';
import {
  changeCard,
  changePost,
  changePostsOfAuthor,
  type FeedItem,
  findPost,
  removePost,
} from './postLists';
import {
  type ChangeCopies,
  cardUpdates,
  dropComment,
  postUpdates,
  takeLatest,
  takeNewComment,
} from './postUpdates';
import {
  type CardEntry,
  feedDataType,
  isMoment,
  isRecommendUser,
  type ListCursor,
  type Moment,
  momentListType,
  type SquareRecommend,
  SquareTab,
  type Subject,
  SubjectTab,
  squareExtraActionTypes,
} from './records';
import { builtInSubjectTabs, builtInTabs, withAiTab } from './squareTabs';
import { type ViewerFields, viewerOf, viewerStart, viewerUpdates } from './viewerFields';

export interface SortOption {
  title: string;
  /** 1 the newest first, 2 the recommended first */
  type: number;
}

export interface SquareFields extends ViewerFields {
  squareTabs: List<SquareTab>;
  /** The tab on which the square opens. */
  activityTab: number;
  /**
   * While this is true, a tab index remembered on the device is not taken over.
   */
  isNewUser: boolean;
  squareSubjectTabs: List<SubjectTab>;
  subjectRecommendList: List<Subject>;
  /** how the audio tab can be sorted, in the order shown */
  feedType2SortArray: readonly SortOption[];
  audioSortIndex: number;
  /** what a moderator may ask for: "post_set_qc", "comment_set_qc", "delete_comment", "delete_post" */
  feedMPermissions: List<string>;
  /**
   * Kept in the state because a later configuration replaces the tabs and has to know whether the
   * extra one belongs there.
   */
  isAdmin: boolean;
  internalTestVoravu: boolean;
  canPushYoutubeVideo: boolean;
  /** ids of pinned posts that the user doesn't want to see again; null until they are loaded */
  ignoreRecommendList: ImmutableSet<string> | null;
  /** the videos last watched in the host's player */
  viewedVideoIds: readonly string[] | null;
}

/**
 * The square. Beside the fields, each tab that has loaded has three entries that begin with its type:
 * "recommendList", "recommendListTo" (the cursor of the next page) and "recommendListSortType".
 */
export interface SquareState extends ImmutableMap<string, unknown> {
  /**
   * TypeScript tries these overloads from top to bottom. "subjectRecommendList" also fits the
   * `List` pattern below, so the named fields have to come first to keep their own types.
   */
  get<Key extends keyof SquareFields>(key: Key): SquareFields[Key];
  get(key: `${string}ListTo`): ListCursor | undefined;
  get(key: `${string}ListSortType`): number | null | undefined;
  get(key: `${string}List`): List<FeedItem> | undefined;
}

/**
 * "recommend" becomes "recommendList". `as const` keeps the template type, without which `get`
 * could not pick the overload for lists.
 */
const listKey = (tabType: string) => `${tabType}List` as const;

/**
 * A function and not a constant, so the title is translated when the option is made and not when
 * the module loads.
 */
const newestFirst = (): SortOption => ({ title: tranlationText('最新'), type: 1 });
const recommendedFirst = (): SortOption => ({ title: tranlationText('推荐'), type: 2 });

/**
 * Called anew for each fresh state. `satisfies SquareFields` makes the compiler demand a start
 * value for every field, which the cast at the end would otherwise hide. The map is shallow:
 * feedType2SortArray stays a plain array.
 */
const start = () =>
  ImmutableMap<string, unknown>(
    Object.entries({
      ...viewerStart,
      squareTabs: builtInTabs,
      activityTab: 1,
      isNewUser: false,
      squareSubjectTabs: builtInSubjectTabs,
      subjectRecommendList: List(),
      feedType2SortArray: [recommendedFirst(), newestFirst()],
      audioSortIndex: 0,
      feedMPermissions: List(),
      isAdmin: false,
      internalTestVoravu: false,
      canPushYoutubeVideo: false,
      ignoreRecommendList: null,
      viewedVideoIds: null,
    } satisfies SquareFields),
  ) as SquareState;

/** The tabs that the square has now. The server may name a type twice. */
const tabTypes = (state: SquareState) => new Set(state.get('squareTabs').map(({ type }) => type));

/** A post that stands in one of the tabs. */
export function postInTabs(state: SquareState, id: string): Moment | undefined {
  // Goes in the order of the tabs and stops at the first hit; a card found under this id is passed
  // over, as it is no post.
  for (const type of tabTypes(state)) {
    const post = findPost(state.get(listKey(type)) ?? List<FeedItem>(), id);
    if (post && isMoment(post)) return post;
  }
  return undefined;
}

/**
 * Runs `change` over the list of each tab that has loaded; a tab without a list gets no entry.
 * When `change` hands back the same list every time, the same state object comes back, so a change
 * for an unknown post stays invisible to subscribers. `change` must therefore return its argument
 * when it finds nothing.
 */
function changeLists(
  state: SquareState,
  change: (list: List<FeedItem>, tabType: string) => List<FeedItem>,
): SquareState {
  const types = tabTypes(state);
  return state.withMutations((next) => {
    for (const type of types) {
      const list = state.get(listKey(type));
      if (list) next.set(listKey(type), change(list, type));
    }
  });
}

const changeCopies: ChangeCopies<SquareState> = (state, id, change) =>
  changeLists(state, (list) => changePost(list, id, change));

/** Songs carry no cards. */
const changeCopiesWithCards: ChangeCopies<SquareState> = (state, id, change) =>
  changeLists(state, (list, type) =>
    type === momentListType.goodVoice ? list : changePost(list, id, change),
  );

const removeCopies = (state: SquareState, id: unknown) => changeLists(state, (list) => removePost(list, id));

/**
 * Spreading the old qc keeps its other keys: { by: 'x' } becomes { by: 'x', status: 1 }. A qc of
 * null spreads to nothing and leaves just the status.
 */
const setQuality = (status: number) => (state: SquareState, action: { payload: { post_id: string } }) =>
  changeCopies(state, action.payload?.post_id, (post) => post.set('qc', { ...post.qc, status }));

function takePage(
  state: SquareState,
  action: ActionOf<typeof actionType.UPDATE_SQUARE_FEED_LIST>,
): SquareState {
  const { body, data, others } = readAnswer(action);
  const { type } = others;
  // Without data or without a tab type there is no key to store under, so the state stays as it
  // is.
  if (!data || !type) return state;
  // A request without `from` asked for the first page and begins with an empty list, which is how
  // a refresh drops the old posts. Any other value, 0 included, continues the list held, or an
  // empty one if the tab has none yet.
  const held = (body.from != null && state.get(listKey(type))) || List<FeedItem>();
  const items = arrivedFeedItems(readRows(data.datas) ?? [], {
    tabType: type,
    viewerId: state.get('userId'),
    now: data.now,
  });
  // The topics travel beside the page in the response, not inside its data.
  const subjects = readRows(action.response.subjects?.datas);
  return state.withMutations((next) => {
    // List, cursor and sort type are written together, so that the next request continues from the
    // end of this very list. A page without a sort type sets null, even if the page before had
    // one.
    next.set(`${type}List`, append(held, items));
    next.set(`${type}ListTo`, data.to);
    next.set(`${type}ListSortType`, data.list_sort_type ?? null);
    if (subjects) next.set('subjectRecommendList', arrivedSubjects(subjects));
  });
}

function takeConfig(
  state: SquareState,
  action: ActionOf<typeof actionType.UPDATE_SQUARE_CONFIG>,
): SquareState {
  const data = readAnswer(action).data ?? {};
  const tabs = readRows(data.squareTabs);
  return state.withMutations((next) => {
    // An answer that leaves out one of these two switches turns it off; the fields below keep
    // their value instead.
    next.set('internalTestVoravu', data.voravu_open ?? false);
    next.set('canPushYoutubeVideo', data.open_youtube_video ?? false);
    // An empty list would leave the square without tabs, so it is not taken over. As the new list
    // replaces the old one, withAiTab has to run again with the isAdmin held here.
    if (tabs?.length)
      next.set('squareTabs', withAiTab(List(tabs.map((tab) => SquareTab(tab))), state.get('isAdmin')));
    // Needs both: the server's tab counts when this same answer says that the user is new.
    if (data.isNewUser === true && data.activityTab != null) next.set('activityTab', data.activityTab);
    if (data.isNewUser != null) next.set('isNewUser', data.isNewUser);
  });
}

function takeSortOptions(
  state: SquareState,
  { payload }: ActionOf<typeof actionType.UPDATE_APP_CONFIG>,
): SquareState {
  // A missing or empty setting keeps the order held so far.
  const order = payload?.feed?.feed_type_2_sort;
  if (!order) return state;
  // '2,1' gives the recommended first, then the newest; '1' gives just the newest. Unknown pieces
  // fall out, so '3' gives an empty array. String() lets a setting that comes as a number be split
  // as well.
  const options = String(order)
    .split(',')
    .flatMap((piece) => (piece === '1' ? [newestFirst()] : piece === '2' ? [recommendedFirst()] : []));
  return state.set('feedType2SortArray', options);
}

function takeEdit(
  state: SquareState,
  { payload }: ActionOf<typeof actionType.UPDATE_ONE_MOMENT_DETAILS>,
): SquareState {
  const { item, newPost, now } = payload ?? {};
  if (!newPost) return state;
  // `newPost` may come without a kind; a missing one, or 0, counts as normal.
  const feed_data_type = newPost.feed_data_type || feedDataType.normal;
  const edited = arrivedPost(newPost, { viewerId: state.get('userId'), now }, { feed_data_type });
  // The copies are found by the id of `item`, the post as it was, and each is replaced as a whole
  // by the one post built above.
  return changeCopies(state, item?._id, () => edited);
}

/**
 * Applies takeFollow to the author's posts in every loaded tab but the follow tab, and to the
 * user's entry in the card named by feedId. With followId 'u1' and feedId 'card' both change;
 * without a feedId the cards stay as they are.
 */
function toggleFollow(
  state: SquareState,
  { payload }: ActionOf<typeof actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS>,
): SquareState {
  const { followId, feedId } = payload ?? {};
  return changeLists(state, (list, type) => {
    if (type === momentListType.follow) return list;
    const posts = changePostsOfAuthor(list, followId, takeFollow(payload));
    // Works on the result of the line above, so that both changes end up in the same list. Entries
    // that are not users pass through unchanged.
    return changeCard(posts, feedDataType.people, feedId, (card) =>
      changeCardEntry(card, followId, (users, position) =>
        changeAt(users, [position], (user) => (isRecommendUser(user) ? takeFollow(payload)(user) : user)),
      ),
    );
  });
}

/**
 * Finds an entry by its _id and hands its position to `change`, which may replace or delete it. A
 * card without data, or without that entry, comes back as the same object, which lets changeLists
 * see that nothing happened.
 */
function changeCardEntry(
  card: SquareRecommend,
  id: unknown,
  change: (entries: List<CardEntry>, position: number) => List<CardEntry>,
): SquareRecommend {
  const entries = card.data;
  const position = entries?.findIndex(({ _id }) => _id === id) ?? -1;
  return !entries || position < 0 ? card : card.set('data', change(entries, position));
}

const posts: HandlerMap<SquareState> = {
  ...postUpdates(changeCopies),
  ...cardUpdates(changeCopiesWithCards),
  [actionType.UPDATE_SQUARE_MOMENT_POPULAR]: (state, { payload }) =>
    changeCopies(state, payload?.post_id, (post) => post.set('gifts', payload.gifts)),
  [actionType.DELETE_ONE_MOMENT]: (state, { payload }) => removeCopies(state, payload?.item?._id),
  // The value 5 takes the post out of the lists; with another value the state stays as it is.
  [actionType.UPDATE_ONE_MOMENT_SHOWED_TO]: (state, { payload }) =>
    payload?.showed_to === 5 ? removeCopies(state, payload.item?._id) : state,
  [actionType.UPDATE_ONE_MOMENT_DETAILS]: takeEdit,
  [actionType.UPDATE_MOMENT_COMMENT_LIKE_COUNT]: takeNewComment(changeCopies, viewerOf),
  [actionType.DELETE_MOMENT_REPLY]: dropComment(changeCopies),
  [actionType.UPDATE_ONE_SQUARE_MOMENT_INFO]: takeLatest(changeCopies, refreshPost),
  [actionType.UPDATE_SQUARE_CONCERN_ONE_STATUS]: toggleFollow,
  // The card has to match in kind as well as in id: postType is compared with the card's
  // feed_data_type. A card that loses its last entry stays in the list, empty.
  [actionType.DELETE_SQUARE_RECOMMEND_SUB_ITEM]: (state, { payload }) =>
    changeLists(state, (list) =>
      changeCard(list, payload?.postType, payload?.post_id, (card) =>
        changeCardEntry(card, payload.subItemId, (entries, position) => entries.delete(position)),
      ),
    ),

  // Pins and unpins with one action: the text '1' gives set_top 1, anything else 0. Either way the
  // timeout mark is cleared.
  [actionType.UPDATE_FEED_SET_TOP]: (state, { payload }) =>
    changeCopies(state, payload?.post_id, (post) =>
      post.merge({ set_top: payload.intop === '1' ? 1 : 0, set_top_timeout: false }),
    ),
  [actionType.CANCEL_FEED_SET_TOP]: (state, { payload }) =>
    changeCopies(state, payload?.post_id, (post: Moment) => post.set('set_top', 0)),
  [actionType.UPDATE_FEED_SET_QC]: setQuality(1),
  [actionType.CANCEL_FEED_SET_QC]: setQuality(-1),
};

/** The server's configuration and this device's settings. */
const lasting: readonly (keyof SquareFields)[] = [
  'squareTabs',
  'activityTab',
  'squareSubjectTabs',
  'feedType2SortArray',
  'isAdmin',
  'ignoreRecommendList',
];

/**
 * Three groups of handlers are spread in before the rest. If an action type stood in two of them,
 * the later one would silently replace the earlier, so each type must be handled in one place.
 */
export const squareReducer = createReducer<SquareState>(start, {
  ...viewerUpdates,
  ...posts,
  ...ignoreListUpdates,

  [actionType.UPDATE_SQUARE_FEED_LIST]: takePage,
  [actionType.UPDATE_SQUARE_SUBJECT_RECOMMEND_LIST]: (state, action) => {
    const subjects = readRows(readAnswer(action).data?.datas);
    // Tests whether there are rows, not how many, unlike the tabs below, which need at least one.
    return subjects ? state.set('subjectRecommendList', arrivedSubjects(subjects)) : state;
  },

  [legacyActionTypes.ADMINISTRATOR]: (state, { administrator }) => {
    const isAdmin = Boolean(administrator);
    // The flag is stored along with the changed tabs, because takeConfig reads it when the server
    // sends new ones. The same flag can arrive repeatedly without the tab being added twice.
    return state.set('isAdmin', isAdmin).set('squareTabs', withAiTab(state.get('squareTabs'), isAdmin));
  },
  [actionType.UPDATE_SQUARE_CONFIG]: takeConfig,
  [actionType.UPDATE_SQUARE_SUBJECT_TOP_CONFIG]: (state, action) => {
    const tabs = readRows(readAnswer(action).data);
    return tabs?.length ? state.set('squareSubjectTabs', List(tabs.map((tab) => SubjectTab(tab)))) : state;
  },
  [actionType.UPDATE_FEED_M_PERMISSIONS]: (state, action) => {
    const { data } = readAnswer(action);
    // An answer without an array empties the permissions, so none are held over from an earlier
    // answer.
    return state.set('feedMPermissions', List(Array.isArray(data) ? data : []));
  },
  /** The index comes from the device's storage, as text or as a number. */
  [actionType.UPDATE_SQUARE_CONFIG_ACTIVITY_TAB]: (state, { payload }) => {
    // '2' gives 2, and a missing index becomes the text "undefined" and then NaN, which leaves the
    // tab as it was.
    const index = Number.parseInt(String(payload?.index), 10);
    return state.get('isNewUser') || Number.isNaN(index) ? state : state.set('activityTab', index);
  },
  [actionType.UPDATE_APP_CONFIG]: takeSortOptions,
  // Switches between 0 and 1; the payload plays no part.
  [actionType.UPDATE_SQUARE_AUDIO_SORT_INDEX]: (state) =>
    state.update('audioSortIndex', (index) => (index === 0 ? 1 : 0)),
  [squareExtraActionTypes.UPDATE_VIEWED_VIDEO_IDS]: (state, { payload }) =>
    state.set('viewedVideoIds', payload?.last_ids ?? []),

  /** The next account must not find this one's posts, topics, marks and permissions. */
  [actionType.USER_LOGOUT]: (state) =>
    lasting.reduce((next, field) => next.set(field, state.get(field)), start()),
});
