/*
 * Keeps the planets on the sphere, the opened planet, its exploration box, residents, join
 * requests and two paged histories. Handlers unpack an answer with `readAnswer`, which also gives
 * back parts of the request, such as `skip` or `galaxy_id`, that decide where the data belongs. An
 * exploration takes two steps: the answer opens the box and notes its planet, and closing the box
 * marks that planet as explored if it is still the open one. Signing out puts back the initial
 * state.
 */
import { Map as ImmutableMap, List, Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { isLastPage, readAnswer, readRows } from '@/core/store/answers';
import { createReducer, type Handler } from '@/core/store/createReducer';
import { recordList } from '@/core/store/recordList';
import { keepSame } from '@/core/utils/isSameValue';
import { UserInfo } from '@/features/funGames/state/UserInfo';
import { appendRecords, choosePlanets, type Planet, PlanetUser } from './Planet';
import type { Find } from './universeAnswers';

interface PlanetInfo {
  _id?: string;
  is_explore?: boolean;
  refresh_time?: number;
  /** the server's clock, in milliseconds */
  system_time?: number;
}

export interface PlanetBox extends Find {
  visible: boolean;
}

export interface EUniverseFields {
  /** those on the sphere */
  planets: List<Planet>;
  /** Who occupied planets, as fetched so far. */
  universeRecord: List<Planet>;
  /**
   * Limit and skip are those of the last page answered, as the server reported them; the next page
   * starts at their sum.
   */
  universeRecordLimit: number;
  universeRecordSkip: number;
  universeRecordNoMore: boolean;
  /** the signed-in user's */
  myRecord: List<Planet>;
  myRecordLimit: number;
  myRecordSkip: number;
  myRecordNoMore: boolean;
  /** what the last exploration brought; shown while `visible` is set */
  planetBox: PlanetBox | null;
  /** the planet on which that box was found */
  planetBoxSource: string | null;
  /** treasures left today, and when there are new ones */
  remainderExploreCount: number;
  exploreRefreshTime: number;
  /** the planet opened last */
  onTapPlanetInfo: PlanetInfo | null;
  /** planets on whose join requests the user decides */
  galaxyIds: List<string>;
  /** planet → who lives there, for planets opened so far */
  starJoinListMap: ImmutableMap<string, List<PlanetUser>>;
  joinRequestList: List<PlanetUser>;
  /** names and pictures of residents and applicants */
  starJoinUserMap: ImmutableMap<string, UserInfo>;
  /** 0 the user may ask to live on the open planet, 4 has asked, -1 unknown */
  canJoinStatus: number;
}

const EUniverseState = Record<EUniverseFields>(
  {
    planets: List(),
    universeRecord: List(),
    universeRecordLimit: 10,
    universeRecordSkip: 0,
    universeRecordNoMore: false,
    myRecord: List(),
    myRecordLimit: 10,
    myRecordSkip: 0,
    myRecordNoMore: false,
    planetBox: null,
    planetBoxSource: null,
    remainderExploreCount: 0,
    exploreRefreshTime: 0,
    onTapPlanetInfo: null,
    galaxyIds: List(),
    starJoinListMap: ImmutableMap(),
    joinRequestList: List(),
    starJoinUserMap: ImmutableMap(),
    canJoinStatus: -1,
  },
  'EUniverseState',
);
type EUniverseState = RecordOf<EUniverseFields>;
/**
 * One shared instance serves as the initial state and as the state after signing out, so the two
 * are identical by reference.
 */
const start = EUniverseState();

type RecordsType =
  typeof newActionTypes.ACTION_GET_UNIVERSE_RECORD | typeof newActionTypes.ACTION_GET_MY_RECORD;

/**
 * Makes the same handler for both histories; `name` picks the list and, as a prefix, its NoMore,
 * Limit and Skip fields. Renaming one of these fields breaks the template keys below.
 */
const takeRecords =
  (name: 'universeRecord' | 'myRecord'): Handler<EUniverseState, RecordsType> =>
  (state, action) => {
    const { body, data } = readAnswer(action);
    const rows = readRows(data?.list) ?? [];
    // An empty or missing page ends the paging but leaves the records and the position as they
    // were, even when the first page was asked for again.
    if (!data || rows.length === 0) return state.set(`${name}NoMore`, true);
    // A request with skip 0 starts the list anew, and other pages are added to what is held. The
    // held records are passed along because whether a row shows its year and day depends on the
    // rows before it.
    const records = appendRecords(body.skip === 0 ? List() : state[name], rows);
    // With a total of 4 and pages of 2, the second page brings `records.size` to 4, and the list
    // is complete.
    return state.merge({
      [name]: records,
      [`${name}NoMore`]: isLastPage(data.total, records.size, rows),
      [`${name}Limit`]: data.limit,
      [`${name}Skip`]: data.skip,
    });
  };

const openPlanet: Handler<EUniverseState, typeof newActionTypes.ACTION_GET_PLANET_INFO> = (state, action) => {
  const { data } = readAnswer(action);
  // Without data only the open planet is cleared; the join status and the treasure counters keep
  // their values.
  if (!data) return state.set('onTapPlanetInfo', null);
  const { is_explore, refresh_time, system_time } = data;
  // A missing `can_join_status` arrives as undefined, for which the Record gives its default of
  // -1, unknown.
  return state.merge({
    remainderExploreCount: data.remainder_explore_count || 0,
    exploreRefreshTime: refresh_time || 0,
    canJoinStatus: data.can_join_status,
    onTapPlanetInfo: { _id: data.info?.star_info?._id, is_explore, refresh_time, system_time },
  });
};

/**
 * Marks the open planet as explored only if the box came from it. With a box from 'mars' and
 * 'venus' open, the box closes and 'venus' stays as it was. A box without a known source counts as
 * the open planet's, and with no planet open nothing is marked.
 */
const closeBox = (state: EUniverseState) => {
  const { onTapPlanetInfo: shown, planetBoxSource } = state;
  // The user may have opened another planet while the answer was on its way.
  const isExplored = shown !== null && (planetBoxSource === null || planetBoxSource === shown._id);
  return state.merge({
    planetBox: null,
    planetBoxSource: null,
    onTapPlanetInfo: isExplored ? { ...shown, is_explore: true } : shown,
  });
};

/** Planets that users occupy, explore and ask to live on. */
export const eUniverseReducer = createReducer<EUniverseState>(start, {
  [newActionTypes.ACTION_UPDATE_UNIVERSE_PLANETS]: (state, action) => {
    const { data } = readAnswer(action);
    const rows = readRows(data?.list);
    // Without a list the planets on the sphere stay, whereas the galaxy ids and the counters fall
    // back to empty and 0.
    return state.merge({
      galaxyIds: List(data?.galaxy_ids ?? []),
      remainderExploreCount: data?.remainder_explore_count || 0,
      exploreRefreshTime: data?.refresh_time || 0,
      planets: rows ? keepSame(state.planets, choosePlanets(rows)) : state.planets,
    });
  },
  [newActionTypes.ACTION_GET_PLANET_INFO]: openPlanet,
  [newActionTypes.ACTION_GET_PLANET_BOX]: (state, action) => {
    const { body, data } = readAnswer(action);
    // The box becomes visible even if the answer has no data, since spreading null adds nothing.
    // Its planet is taken from the request, for `closeBox` to compare later.
    return state.merge({
      remainderExploreCount: data?.remainder_explore_count || 0,
      planetBox: { ...data, visible: true },
      planetBoxSource: body.galaxy_id ?? null,
    });
  },
  [newActionTypes.ACTION_RESET_PLANET_BOX]: closeBox,
  [newActionTypes.ACTION_GET_PLANET_JOIN_LIST]: (state, action) => {
    const { body, data } = readAnswer(action);
    // A missing list is stored as an empty one, so a planet without residents differs from one
    // never opened. Without a planet id there is no key to store under, and the state stays.
    return body.galaxy_id
      ? state.setIn(['starJoinListMap', body.galaxy_id], recordList(data?.list, PlanetUser))
      : state;
  },
  [newActionTypes.ACTION_GET_PLANET_JOIN_USER_LIST]: (state, action) => {
    const users = readRows(readAnswer(action).data?.users) ?? [];
    // Users add up over the answers; a user who comes again replaces the entry held under that id.
    return state.update('starJoinUserMap', (held) =>
      held.merge(users.map((user): [string, UserInfo] => [user._id, UserInfo(user)])),
    );
  },
  [newActionTypes.ACTION_GET_PLANET_JOIN_REQUEST_LIST]: (state, action) =>
    state.set('joinRequestList', recordList(readAnswer(action).data?.list, PlanetUser)),
  [newActionTypes.ACTION_REMOVE_PLANET_JOIN_REQUEST]: (state, action) => {
    // The id comes from what was sent along with the request. Comparing sizes lets a repeated
    // removal return the same state object: after 'a' has gone, removing 'a' again changes
    // nothing.
    const id = readAnswer(action).others.remove_id;
    const left = state.joinRequestList.filterNot(({ _id }) => _id === id);
    return id && left.size < state.joinRequestList.size ? state.set('joinRequestList', left) : state;
  },
  [newActionTypes.ACTION_UPDATE_PLANET_JOIN_STATUS]: (state, { payload }) =>
    state.set('canJoinStatus', payload?.can_join_status),
  [newActionTypes.ACTION_GET_UNIVERSE_RECORD]: takeRecords('universeRecord'),
  [newActionTypes.ACTION_GET_MY_RECORD]: takeRecords('myRecord'),
  [actionType.USER_LOGOUT]: () => start,
});
