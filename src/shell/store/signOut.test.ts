/*
 * Fills a slice with values that differ from its start, signs out and compares what is left with a
 * table of outcomes. Each key of the table is one test: usedSlice makes the state before, the
 * store starts with it, and USER_LOGOUT is the single action in between. Whole lists of fields are
 * compared, so a field that starts or stops being cleared fails the test of its slice until the
 * table says so.
 */
import {
  Map as ImmutableMap,
  Set as ImmutableSet,
  is,
  isList,
  isMap,
  isRecord,
  isSet,
  List,
  type RecordOf,
} from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { RootState } from '@/core/store/types';
import { createTestStore, installHost } from '@/testing';
import { startState } from './configureStore';

/**
 * The names that an outcome may list. An immutable Map has no fixed fields, so any string passes
 * there; for records and plain objects a misspelt field does not compile.
 */
type FieldOf<State> =
  State extends ImmutableMap<any, any>
    ? string
    : State extends RecordOf<infer Fields>
      ? keyof Fields
      : keyof State;
/**
 * `clears` names exactly the fields that change and `keeps` exactly those that stay, so either one
 * settles the other fields too. The shorter list can be chosen for each slice.
 */
type Outcome<State> =
  'reset' | 'kept' | { clears: ReadonlyArray<FieldOf<State>> } | { keeps: ReadonlyArray<FieldOf<State>> };

/**
 * What the next account finds of each slice. What is the user's own goes; what the server tells everybody, and what
 * belongs to the device, may stay. A list whose rows say "liked" or "followed" is the user's own.
 */
const atSignOut: { readonly [Key in keyof RootState]: Outcome<RootState[Key]> } = {
  // the app as a whole
  sceneReducer: 'kept',
  checkRegisterReducer: 'kept',
  configReducer: { clears: ['friendVersion', 'resetAppUIConfig'] },
  taskInfoReducer: 'reset',
  giftManifestReducer: { clears: ['giftPlayMap'] },
  rankingReducer: 'reset',
  operaReducer: 'reset',
  htmlReducer: 'reset',
  net: 'kept',
  props: 'kept',
  customAction: 'kept',
  loading: 'kept',
  announcement: 'kept',
  adjust: 'kept',
  systemMessage: 'kept',
  app: {
    clears: [
      'newbieGuideShowLevel',
      'newbieGuideHadFinishCount',
      'userBindedEmail',
      'userBackActivityShowLevel',
      'userBackHadFinishCount',
      'rolePopInfo',
      'miBaoState',
      'storeGiftState',
      'operationsPopInfo',
      'shareSquareData',
      'setPasswordVisible',
      'searchModalVisible',
    ],
  },

  // the user, friends and messages
  userInfoReducer: 'reset',
  friendReducer: 'reset',
  friendStatusDataReducer: 'reset',
  friendOnlineReducer: 'reset',
  friendRequest: 'reset',
  chatReducer: 'reset',
  familyChatReducer: 'reset',
  draftMessage: 'reset',
  feedback: 'reset',
  groupReq: 'reset',
  block: 'reset',
  searchLocalFriend: 'reset',
  customMessage: 'kept',

  // login, profile and settings
  login: { clears: ['loginDevice'] },
  registerReducer: 'reset',
  countryListReducer: 'kept',
  avatorHistoryReducer: 'reset',
  security: 'reset',
  appTheme: { clears: ['noruVersion', 'noruLocalVersion', 'noruIcons'] },
  testList: 'kept',

  // home, lobby and rooms
  homeUI: 'kept',
  zuvovereReducer: { clears: ['zuvovereGameNewbieGuide', 'rocketMatchList'] },
  watchOthers: 'kept',
  recommendUserReducer: 'reset',
  recreationReducer: 'reset',
  voiceMainReducer: 'reset',
  audioMainData: { clears: ['enteredHistorys'] },
  voiceRoomReducer: { clears: ['dataCollectList', 'dataCollectPage', 'isNoMoreCollect'] },
  roomOwnedReducer: 'reset',
  roomUsersReducer: 'reset',
  familyGroupReducer: 'kept',

  // the feed
  square: {
    keeps: [
      'squareTabs',
      'activityTab',
      'squareSubjectTabs',
      'feedType2SortArray',
      'isAdmin',
      'ignoreRecommendList',
    ],
  },
  momentCommonList: 'reset',
  moment: 'reset',
  momentDetail: 'reset',
  momentReply: 'reset',
  fansList: 'reset',
  concernList: 'reset',
  followChanges: 'reset',
  moreFollow: 'reset',
  newUserRecommend: 'reset',
  squareMessage: 'reset',
  squareMessageLike: 'reset',
  squareMessageReply: 'reset',
  squareMessageAt: 'reset',
  squareMessageFollow: 'reset',
  squareHomeRecommend: 'reset',
  squareCommon: 'reset',
  squareMedia: {
    clears: [
      'currentMoment',
      'loadedMoment',
      'visibleYoutubePlay',
      'youtubeData',
      'audioInfo',
      'floatBtnStatus',
      'stopAudioPlay',
      'stopAudioPlayTimestamp',
    ],
  },
  subjcet: { keeps: ['subjectTabs'] },
  pushMoment: { clears: ['selectedSubject', 'updateMoment'] },
  shareConfig: 'kept',
  uploadMusic: 'reset',
  locations: 'kept',
  squareRemind: 'reset',

  // pets, games, activities, avatars and events
  pet: 'reset',
  users: 'reset',
  xiuxian: 'reset',
  myFight: 'kept',
  words: 'kept',
  higGame: {
    clears: [
      'championshipSelfInfoMap',
      'ticketsList',
      'ticketsListLimit',
      'ticketsListSkip',
      'noMoreTickets',
      'recordList',
      'recordListLimit',
      'recordListSkip',
      'noMoreRecords',
      'recordUserInfos',
      'recordUserInfoMaps',
      'sudBattleCrowdInfo',
    ],
  },
  activity: { keeps: ['recruitMap'] },
  anonymousSource: 'kept',
  recommendUser: 'reset',
  aiAvator: 'reset',
  birthday: 'reset',
  eUniverse: 'reset',
  rank: 'kept',
};

type Fields = { [field: string]: unknown };

/** Entries that slices without fixed fields get while they are used. */
const grown: Fields = { recommendList: null, recommendListTo: null, recommendListSortType: null };

/**
 * Opens the outer level only. Nested lists, maps and records stay immutable, so that `used` can
 * tell their kind and `is` can compare them by value.
 */
const fieldsOf = (slice: any): Fields =>
  isRecord(slice) || isMap(slice) ? (slice.toObject() as Fields) : slice;

/** Another value of the same kind. */
function used(value: unknown): unknown {
  // Immutable values are told apart before the checks by typeof, which would see them as mere
  // objects. A record keeps its fields and has each of them changed in turn, down through nested
  // records.
  if (isRecord(value)) return value.merge(usedFields(value));
  if (isList(value)) return List(['used']);
  if (isSet(value)) return ImmutableSet(['used']);
  if (isMap(value)) return ImmutableMap({ used: true });
  if (Array.isArray(value)) return ['used'];
  // For example 0 becomes 1, and below true becomes false and 'a' becomes 'aused'.
  if (typeof value === 'number') return value + 1;
  if (typeof value === 'boolean') return !value;
  // Whatever is left, such as null, undefined or a plain object, becomes an object, so a field
  // that starts empty is filled too.
  return typeof value === 'string' ? `${value}used` : { used: true };
}

const usedFields = (slice: unknown): Fields =>
  Object.fromEntries(Object.entries(fieldsOf(slice)).map(([field, value]) => [field, used(value)]));

function usedSlice(start: unknown) {
  // `used` would replace a whole map and lose the names of its entries, so a map slice is changed
  // entry by entry. The grown entries are null at first and become `{ used: true }`, which lets
  // the test see whether they go.
  if (isMap(start)) return start.merge(usedFields({ ...fieldsOf(start), ...grown }));
  // A plain slice also goes field by field, since `used` would turn it into `{ used: true }`.
  return isRecord(start) ? used(start) : usedFields(start);
}

beforeEach(() => installHost());

test.each(Object.keys(atSignOut) as Array<keyof RootState>)('the slice %s at sign-out', (key) => {
  const outcome: Outcome<any> = atSignOut[key];
  const start = startState()[key];
  const before = usedSlice(start);
  // Only the slice under test is given a used state.
  const store = createTestStore({ [key]: before });
  store.dispatch({ type: actionType.USER_LOGOUT, payload: {} });
  const after = store.getState()[key];

  // `is` compares immutable values by content. A plain object equals only itself, so such a slice
  // has to return to the very object that startState gives.
  if (outcome === 'reset') expect(is(after, start)).toBe(true);
  // Stricter than equal content: the reducer must hand back the same object.
  if (outcome === 'kept') expect(after).toBe(before);
  if (typeof outcome === 'string') return;
  const left = fieldsOf(after);
  // Splits the fields into those that still hold their used value and those that do not. For
  // configReducer the second list must be friendVersion and resetAppUIConfig. A field that is gone
  // reads as undefined and counts as cleared; the value that replaced a used one is not looked at.
  const [kept, cleared] = [true, false].map((isKept) =>
    Object.entries(fieldsOf(before)).flatMap(([field, value]) =>
      is(left[field], value) === isKept ? [field] : [],
    ),
  );
  // Sorted on both sides, because the order of fields in a state need not be that of the table.
  // The table's lists are readonly, so they are copied before sorting.
  if ('keeps' in outcome) expect(kept!.sort()).toEqual([...outcome.keeps].sort());
  else expect(cleared!.sort()).toEqual([...outcome.clears].sort());
});
