/*
 * Keeps the lists of topics and works out the next state for answers of the server, local edits
 * and the logout. For paged lists the `skip` of the request decides: without one the list starts
 * anew, with one the new rows follow those held. The state is one flat immutable map, where the
 * entries of the tabs lie beside the fixed fields. That is why the logout goes back to `start`
 * instead of clearing fields by name, which would leave the tabs' entries behind.
 */
import { Map as ImmutableMap, List } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { freeText } from '@/core/api/queryText';
import { isLastPage, readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import type { ActionOf } from '@/core/store/types';
import { arrivedSubjects } from './arrivedFeedItems';
import type { PageAsked } from './countedPages';
import { type Subject, SubjectTab } from './records';
import { builtInSubjectTabs } from './squareTabs';
import type { ServerSubject } from './subjectAnswers';

export interface SubjcetFields {
  subjectList: List<Subject>;
  /**
   * `skip` and `limit` come from the last answer that had rows; they are null before the first and
   * when an answer leaves them out.
   */
  skip: number | null;
  limit: number | null;
  noMoreData: boolean;
  searchSubjectList: List<Subject>;
  /** The last search found a topic of exactly this name. */
  hashtagMatch: boolean;
  hotSubjectList: List<Subject>;
  officialSubjectList: List<Subject>;
  /** the tabs of the featured topics */
  subjectTabs: List<SubjectTab>;
  /** the topics that the user follows */
  subjectSubscribeList: List<Subject>;
  subjectSubscribeSkip: number | null;
  subjectSubscribeLimit: number | null;
  subjectSubscribeNoMoreData: boolean;
  /** the topics that the user looked at lately */
  subjectViewedList: List<Subject>;
  /** Viewed topics can be removed now. */
  clearingViewedList: boolean;
}

/**
 * The part before the ending may be empty, so a plain "subjectList" matches as well.
 */
type TabKey<Ending extends string> = `${string}${Ending}`;

/**
 * All lists of topics. Beside the fields, each tab of the featured topics that has loaded has four entries
 * that begin with its id: "0000subjectList", "0000skip", "0000limit" and "0000noMoreData".
 */
export interface SubjcetState extends ImmutableMap<string, unknown> {
  /**
   * Must stay the first overload: TypeScript takes the first that fits, and the ones below would
   * type the plain fields as possibly undefined.
   */
  get<Key extends keyof SubjcetFields>(key: Key): SubjcetFields[Key];
  get(key: TabKey<'subjectList'>): List<Subject> | undefined;
  get(key: TabKey<'skip'> | TabKey<'limit'>): number | null | undefined;
  get(key: TabKey<'noMoreData'>): boolean | undefined;
}

/**
 * The topics begin with four tabs: the one for everything, then the first three of the four
 * built-in ones.
 */
const start = ImmutableMap<string, unknown>(
  Object.entries({
    subjectList: List(),
    skip: null,
    limit: null,
    noMoreData: false,
    searchSubjectList: List(),
    hashtagMatch: false,
    hotSubjectList: List(),
    officialSubjectList: List(),
    subjectTabs: builtInSubjectTabs.take(3).unshift(SubjectTab({ _id: '0000', name: '全部', is_all: true })),
    subjectSubscribeList: List(),
    subjectSubscribeSkip: null,
    subjectSubscribeLimit: null,
    subjectSubscribeNoMoreData: false,
    subjectViewedList: List(),
    clearingViewedList: false,
  } satisfies SubjcetFields),
) as SubjcetState;

/**
 * The merge is shallow: a list given here replaces the held one and isn't joined to it, so callers
 * do the joining first. Fields that aren't given stay.
 */
const change = (state: SubjcetState, fields: Partial<SubjcetFields>) => state.merge(fields) as SubjcetState;

/**
 * The loose comparison covers null and undefined. A `skip` of 0 counts as a following page.
 */
const isFirstPage = ({ skip }: PageAsked) => skip == null;

function takePlainList(
  state: SubjcetState,
  action: ActionOf<typeof actionType.UPDATE_SUBJECT_LIST>,
): SubjcetState {
  const { body, data } = readAnswer(action);
  // The rows held are dropped for a first page even when the answer brings none, so a failed
  // reload leaves an empty list. A failed later page keeps the rows, and also `skip` and `limit`,
  // so the same page can be asked for again.
  const held = isFirstPage(body) ? List<Subject>() : state.get('subjectList');
  const subjects = readRows(data?.datas);
  if (!data || !subjects) return state.set('subjectList', held);
  const subjectList = held.concat(arrivedSubjects(subjects));
  const { skip = null, limit = null, total } = data;
  // The size given to `isLastPage` includes the new rows: with 20 held and 10 arrived it is 30.
  return change(state, {
    subjectList,
    skip,
    limit,
    noMoreData: isLastPage(total, subjectList.size, subjects),
  });
}

/**
 * `others` holds the tab that the request was made for, so answers that arrive out of order still
 * land in the entries of their own tab. Unlike the plain list, an answer without data changes
 * nothing here, not even for a first page.
 */
function takeFeaturedPage(
  state: SubjcetState,
  action: ActionOf<typeof actionType.UPDATE_SUBJECT_TOP_LIST>,
): SubjcetState {
  const { body, data, others } = readAnswer(action);
  const id = others._id;
  if (!data || !id) return state;
  // A tab that hasn't loaded has no entry yet, hence the empty list at the end.
  const held = (!isFirstPage(body) && state.get(`${id}subjectList`)) || List<Subject>();
  const subjects = readRows(data.datas);
  const tabs = readRows(data.topSubjects);
  // Spreading undefined, null or 0 adds no keys. So an answer without rows leaves the tab's paging
  // entries alone, and a missing or empty list of tabs doesn't replace the tabs on show.
  return change(state, {
    [`${id}subjectList`]: subjects ? held.concat(arrivedSubjects(subjects)) : held,
    ...(subjects && {
      [`${id}noMoreData`]: subjects.length === 0,
      [`${id}skip`]: data.skip ?? null,
      [`${id}limit`]: data.limit ?? null,
    }),
    ...(tabs?.length && { subjectTabs: List(tabs.map((tab) => SubjectTab(tab))) }),
  });
}

/** A topic of exactly the searched name comes first. */
function takeSearch(
  state: SubjcetState,
  action: ActionOf<typeof actionType.UPDATE_SEARCH_SUBJECT_LIST>,
): SubjcetState {
  const { body, data } = readAnswer(action);
  const subjects = readRows(data?.subjects);
  // The earlier results stay, but they say nothing about the new keyword, so the match is taken
  // back.
  if (!subjects) return state.set('hashtagMatch', false);
  const found = arrivedSubjects(subjects.map((subject) => ({ ...subject, status: subject.status ?? 1 })));
  // `searchSubject` sends the keyword after `freeText`, and `body.keyword` is that sent form. A
  // name is therefore compared both as it is and after the same treatment.
  const match = found.findIndex(
    ({ name }) => name === body.keyword || freeText(String(name)) === body.keyword,
  );
  // No match gives -1, and a match at 0 is already in front. A match at 3 moves to 0, and the rows
  // from 0 to 2 each go down by one.
  return change(state, {
    hashtagMatch: match >= 0,
    searchSubjectList: match > 0 ? found.delete(match).unshift(found.get(match)!) : found,
  });
}

function takeSubscribed(
  state: SubjcetState,
  action: ActionOf<typeof actionType.UPDATE_SUBJECT_SUBSCRIBE_LIST>,
): SubjcetState {
  const { body, data } = readAnswer(action);
  const held = isFirstPage(body) ? List<Subject>() : state.get('subjectSubscribeList');
  const subjects = readRows(data?.subscribedSubjects);
  // As with the plain list, a first page without rows empties the list and a later one keeps it.
  if (!data || !subjects) return state.set('subjectSubscribeList', held);
  // No total is used here: the end is known only when a page arrives with no rows.
  return change(state, {
    subjectSubscribeList: held.concat(arrivedSubjects(subjects)),
    subjectSubscribeNoMoreData: subjects.length === 0,
    subjectSubscribeSkip: data.skip ?? null,
    subjectSubscribeLimit: data.limit ?? null,
  });
}

/** Without viewed topics there is nothing to remove. */
const setViewed = (state: SubjcetState, subjectViewedList: List<Subject>) =>
  change(state, {
    subjectViewedList,
    clearingViewedList: !subjectViewedList.isEmpty() && state.get('clearingViewedList'),
  });

/**
 * For lists that arrive in one piece: the rows replace the old ones, and an answer without rows
 * keeps what is there.
 */
function takeWhole(
  state: SubjcetState,
  field: 'hotSubjectList' | 'officialSubjectList',
  list?: ServerSubject[] | null,
) {
  const subjects = readRows(list);
  return subjects ? state.set(field, arrivedSubjects(subjects)) : state;
}

export const subjcetReducer = createReducer<SubjcetState>(start, {
  [actionType.UPDATE_SUBJECT_LIST]: takePlainList,
  [actionType.UPDATE_SUBJECT_TOP_LIST]: takeFeaturedPage,
  [actionType.UPDATE_SEARCH_SUBJECT_LIST]: takeSearch,
  [actionType.UPDATE_HOT_SUBJECT_LIST]: (state, action) =>
    takeWhole(state, 'hotSubjectList', readAnswer(action).data?.data),
  [actionType.UPDATE_OFFICIAL_SUBJECT_LIST]: (state, action) =>
    takeWhole(state, 'officialSubjectList', readAnswer(action).data),
  [actionType.UPDATE_SUBJECT_SUBSCRIBE_LIST]: takeSubscribed,
  // Without rows this stores an empty list, which through `setViewed` also ends the removing.
  [actionType.UPDATE_SUBJECT_VIEWED_LIST]: (state, action) =>
    setViewed(state, arrivedSubjects(readRows(readAnswer(action).data?.viewedSubjects) ?? [])),

  [actionType.CLEAR_SEARCH_SUBJECT_LIST]: (state) =>
    state.set('searchSubjectList', state.get('searchSubjectList').clear()),
  [actionType.REMOVE_SUBJECT_VIEWED]: (state, { payload }) => {
    const viewed = state.get('subjectViewedList');
    // A missing id must not reach the search, and ends like an unknown one: the state stays the
    // same object.
    const position = payload?.id ? viewed.findIndex(({ _id }) => _id === payload.id) : -1;
    // Goes through `setViewed` so that removing the last viewed topic also switches
    // `clearingViewedList` off.
    return position < 0 ? state : setViewed(state, viewed.delete(position));
  },
  [actionType.UPDATE_CLEARING_SUBJCET_VIEWED_STAUTS]: (state, { payload }) =>
    state.set('clearingViewedList', payload?.cleaing ?? false),

  /** Every topic says whether the user follows it: only the tabs are everybody's. */
  [actionType.USER_LOGOUT]: (state) => change(start, { subjectTabs: state.get('subjectTabs') }),
});
