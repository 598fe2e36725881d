/*
 * Keeps one slice of the app's store: the game's room types, roles, board settings and type locks,
 * along with two prompts and a list of match records. Built-in room types and roles enter through
 * the same helpers as the server's, `takeRoomTypes` and `byCamp`, so both sources end up in the
 * same shape. An answer that lacks its data leaves the catalogue as it was, so the built-in copies
 * stay in use until a usable answer comes. Handlers return new records, but taking room types also
 * writes to a table outside the store.
 */
import { Map as ImmutableMap, List, OrderedMap, Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { tranlationText } from '@/core/language/tranlation';
import { readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import { recordList } from '@/core/store/recordList';
import type { Answered } from '@/core/store/types';
import { keepSame } from '@/core/utils/isSameValue';
import { setZuvovereTypes } from '@/core/utils/roomTypes';
import { builtInCreateBoard } from './builtInCreateBoard';
import { builtInZuvovereRoles } from './builtInZuvovereRoles';
import { builtInZuvovereRoomTypes } from './builtInZuvovereRoomTypes';
import type {
  CreateBoard,
  RecommendMode,
  RoleSection,
  TypeLock,
  ZuvovereRole,
  ZuvovereRoomType,
} from './catalogue';
import { type RocketMatchFields, RocketMatchMode } from './RocketMatchMode';

declare global {
  interface Endpoints {
    '/rocket/operator/getMatchRecord': { data: { matchRecord?: Partial<RocketMatchFields>[] } | null };
    /** An answer counts only with `zuvovere_list`, whose entries nobody reads. */
    '/wolf/display/data': {
      data: { zuvovere_list?: unknown[]; zuvovere_room_types?: ZuvovereRoomType[] } | null;
    };
    '/wolf/role/data': { data: { roles?: ZuvovereRole[] } | null };
    '/zuvovere_display_config': { data: { [board: string]: CreateBoard } | null };
    '/zuvovere_recommend_config': { data: RecommendMode[] | null };
    /**
     * The key is the literal type of the constant. `apiPaths` is imported as a type only, so
     * nothing of that module is loaded on account of this line.
     */
    [apiPaths.API_LOCK_TYPE_CONFIG]: { data: { [roomType: string]: TypeLock } | null };
  }
  // Ties each action to the endpoint whose answer it carries, so that the handlers below read
  // `response.data` in the shape declared above.
  interface Actions {
    [newActionTypes.GET_ROCKET_HISTORY]: Answered<'/rocket/operator/getMatchRecord'>;
    [actionType.UPDATE_ZUVOVERE_DATA]: Answered<'/wolf/display/data'>;
    [actionType.UPDATE_ZUVOVERE_ROLES]: Answered<'/wolf/role/data'>;
    [newActionTypes.ACTION_UPDATE_WOLF_DISPLAY_CONFIG]: Answered<'/zuvovere_display_config'>;
    [newActionTypes.ACTION_UPDATE_WOLF_RECOMMEND_CONFIG]: Answered<'/zuvovere_recommend_config'>;
    [actionType.ZUVOVERE_LOCK_TYPE_CONFIG]: Answered<typeof apiPaths.API_LOCK_TYPE_CONFIG>;
  }
}

export interface NewbieGuideState {
  visible: boolean;
  /** how often the user has closed the button */
  closeCount: number;
}

export interface LoginPromptState {
  visible: boolean;
  /** empty for the text of the prompt itself */
  message: string;
}

export interface ZuvovereFields {
  /** by camp */
  zuvovereRoles: List<RoleSection>;
  /** by level, or level, "_" and child type */
  allZuvovere: ImmutableMap<string, ZuvovereRoomType>;
  /**
   * Room types whose mode is "pair_6_10", in the order in which they were received.
   */
  creatableFastList: List<ZuvovereRoomType>;
  /**
   * The same for the mode "pair_12".
   */
  creatableRecreationList: List<ZuvovereRoomType>;
  /**
   * Starts as the built-in boards and is later replaced as a whole, not merged board by board.
   */
  wolfCreateBoard: OrderedMap<string, CreateBoard>;
  /** The server's copies have arrived in this run; home screens ask until they have. */
  wolfCreateBoardUpdateSuccess: boolean;
  /**
   * Set by a counted answer for the room types only; loading the built-in ones leaves it false.
   */
  wolfDataUpdateSuccess: boolean;
  wolfRecommendModes: List<RecommendMode>;
  /** by room type */
  lockTypeConfig: ImmutableMap<string, TypeLock>;
  zuvovereGameNewbieGuide: NewbieGuideState;
  goLoginVisibleData: LoginPromptState;
  rocketMatchList: List<RocketMatchMode>;
}

const noGuide: NewbieGuideState = { visible: false, closeCount: 0 };

const ZuvovereState = Record<ZuvovereFields>(
  {
    zuvovereRoles: List(),
    allZuvovere: ImmutableMap(),
    creatableFastList: List(),
    creatableRecreationList: List(),
    wolfCreateBoard: builtInCreateBoard,
    wolfCreateBoardUpdateSuccess: false,
    wolfDataUpdateSuccess: false,
    wolfRecommendModes: List(),
    lockTypeConfig: ImmutableMap(),
    zuvovereGameNewbieGuide: noGuide,
    goLoginVisibleData: { visible: false, message: '' },
    rocketMatchList: List(),
  },
  'ZuvovereState',
);
export type ZuvovereState = RecordOf<ZuvovereFields>;

/**
 * The order here is the order of the sections, whatever the order of the roles. A role whose camp
 * is not listed appears in no section.
 */
const camps = [
  { camp: 'zuvovere', title: '狼人阵营' },
  { camp: 'good', title: '好人阵营' },
  { camp: 'third', title: '第三方阵营' },
];

/**
 * Groups the roles for a sectioned list. Roles of "good", "zuvovere" and "good" again give two
 * sections: first "zuvovere" with one role, then "good" with two, in their received order.
 */
function byCamp(roles: readonly ZuvovereRole[]): List<RoleSection> {
  const sections = camps.map(({ camp, title }) => ({
    title,
    data: roles.filter((role) => role.camp === camp),
  }));
  // A camp without roles gets no section, so no title stands over an empty list.
  return List(sections.filter(({ data }) => data.length > 0));
}

/** Replaces the room types here and in the app's own table and the host's: selectors look there while the store changes. */
function takeRoomTypes(state: ZuvovereState, roomTypes: readonly ZuvovereRoomType[]): ZuvovereState {
  // Names are translated here, before they are stored, so the map, both lists and the outside
  // table hold the same translated objects.
  const translated = roomTypes.map((type) => ({ ...type, name: tranlationText(type.name) }));
  // A type with level "a" and child type "b" is filed under "a_b", one without a child type under
  // "a". When two types share a key, the later one wins in the map, while the two lists can still
  // hold both.
  const allZuvovere = ImmutableMap<string, ZuvovereRoomType>(
    translated.map((type) => [type.child_type ? `${type.level}_${type.child_type}` : type.level, type]),
  );
  // This must come before the new state is returned, or a selector running on that state would
  // find the previous types in the outside table. It gets a plain object with the same keys.
  setZuvovereTypes(allZuvovere.toObject());
  // One merge changes the map and both lists together, so they never describe different
  // catalogues. A type with any other mode is found in `allZuvovere` alone.
  return state.merge({
    allZuvovere: keepSame(state.allZuvovere, allZuvovere),
    creatableFastList: List(translated.filter(({ mode }) => mode === 'pair_6_10')),
    creatableRecreationList: List(translated.filter(({ mode }) => mode === 'pair_12')),
  });
}

/** The catalogue of the game, what the lobby offers, and the prompts around it. */
export const zuvovereReducer = createReducer<ZuvovereState>(ZuvovereState(), {
  // Room types and roles are replaced together, and neither success flag is touched, so the home
  // screens still ask the server.
  [actionType.INIT_ZUVOVERE_DATA]: (state) =>
    takeRoomTypes(state, builtInZuvovereRoomTypes).set('zuvovereRoles', byCamp(builtInZuvovereRoles)),
  [actionType.UPDATE_ZUVOVERE_DATA]: (state, { response }) => {
    const roomTypes = readRows(response?.data?.zuvovere_room_types);
    // Both parts are required: without usable room types or without `zuvovere_list`, the held
    // types and the flag stay as they are. An empty `zuvovere_list` is enough.
    if (!roomTypes || !response.data?.zuvovere_list) return state;
    return takeRoomTypes(state, roomTypes).set('wolfDataUpdateSuccess', true);
  },
  [actionType.UPDATE_ZUVOVERE_ROLES]: (state, { response }) => {
    const roles = readRows(response?.data?.roles);
    // Without usable rows the roles already held stay, such as the built-in ones.
    return roles ? state.set('zuvovereRoles', byCamp(roles)) : state;
  },
  // Boards sent as null are dropped. An empty object still counts as an answer: it leaves no
  // boards at all and sets the flag, whereas null data changes nothing.
  [newActionTypes.ACTION_UPDATE_WOLF_DISPLAY_CONFIG]: (state, { response }) =>
    response?.data
      ? state.merge({
          wolfCreateBoard: OrderedMap(Object.entries(response.data).filter(([, board]) => board)),
          wolfCreateBoardUpdateSuccess: true,
        })
      : state,
  // Unlike the room types and roles, an answer without rows is taken as an empty list here.
  [newActionTypes.ACTION_UPDATE_WOLF_RECOMMEND_CONFIG]: (state, { response }) =>
    state.update('wolfRecommendModes', (held) => keepSame(held, List(readRows(response?.data) ?? []))),
  // The new locks replace the whole map, so a room type absent from the answer loses its lock
  // entry.
  [actionType.ZUVOVERE_LOCK_TYPE_CONFIG]: (state, { response }) =>
    response?.data ? state.set('lockTypeConfig', ImmutableMap(Object.entries(response.data))) : state,
  // The payload is stored as it comes, so it has to carry both `visible` and `closeCount`; a part
  // would not be filled up from the old value.
  [actionType.ZUVOVERE_GAME_NEWBIE_GUIDE]: (state, { payload }) =>
    state.set('zuvovereGameNewbieGuide', payload),
  // The closing prompt keeps its text until it is gone.
  [actionType.ZUVOVERE_LOGIN_VISIVLE]: (state, { payload }) =>
    state.update('goLoginVisibleData', (shown) =>
      payload?.visible || payload?.message ? payload : { visible: false, message: shown.message },
    ),
  [newActionTypes.GET_ROCKET_HISTORY]: (state, { response }) =>
    state.set('rocketMatchList', recordList(response?.data?.matchRecord, RocketMatchMode)),
  // Removing a field from a record brings back its default, here the empty list. The catalogue and
  // its success flags survive the sign-out.
  [actionType.USER_LOGOUT]: (state) =>
    state.set('zuvovereGameNewbieGuide', noGuide).remove('rocketMatchList'),
});
