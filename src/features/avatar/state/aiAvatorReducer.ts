/*
 * Stores the server's answers about avatars, couple photos and invitations, and applies the user's
 * own removals and hiding. Two handler factories, `takePage` and `takeConfig`, serve several lists
 * by being given field names, while the lists that come whole have handlers of their own. Since
 * screens poll, the handlers hand back the held objects wherever the content is equal, and an
 * answer that brings nothing new leaves the state itself the same object.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { readAnswer, readRows } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import { changeAt, indexBy } from '@/core/store/listIndex';
import { recordList } from '@/core/store/recordList';
import type { Answered } from '@/core/store/types';
import { AIAvatorConfig, AIAvatorStyle, AiAvator } from './AiAvator';
import { appendPage, keepUnchanged, refreshFirstPage, removePictures, toCouplePicture } from './pictureList';

/** Four fields beside a list, as its last full page told them. */
type Paging<List extends string, NoMore extends string> = {
  /**
   * For `aiAvatorList` this gives `aiAvatorListSkip`, `aiAvatorListLimit` and `aiAvatorListTotal`.
   * `takePage` builds the same names at run time, so a list it serves must share its name with its
   * paging fields.
   */
  [Field in `${List}${'Skip' | 'Limit' | 'Total'}`]: number;
} & { [Field in NoMore]: boolean };

/** The names with "Cp" are about pictures of the user with a partner. */
export interface AiAvatorStateFields
  extends Paging<'aiAvatorList', 'noMoreAiAvator'>,
    Paging<'generateHistory', 'noMoreGenerateHistory'>,
    Paging<'aiCpAvatorList', 'noMoreAiCpAvator'>,
    Paging<'cpGenerateHistory', 'noMoreCpGenerateHistory'>,
    Paging<'aiCpAvatorInvite', 'noMoreAiCpAvatorInvite'> {
  aiAvatorList: List<AiAvator>;
  generateHistory: List<AiAvator>;
  aiAvatorStyleList: List<AIAvatorStyle>;
  aiAvatorConfig: AIAvatorConfig;
  /** Complete, like the invitations: their paging fields never change. */
  aiCpAvatorList: List<AiAvator>;
  cpGenerateHistory: List<AiAvator>;
  aiCpAvatorStyleList: List<AIAvatorStyle>;
  aiCpAvatorConfig: AIAvatorConfig;
  aiCpAvatorInviteList: List<AiAvator>;
}

const AiAvatorState = Record<AiAvatorStateFields>(
  {
    aiAvatorList: List(),
    noMoreAiAvator: false,
    aiAvatorListSkip: 0,
    aiAvatorListLimit: 30,
    aiAvatorListTotal: 0,
    generateHistory: List(),
    noMoreGenerateHistory: false,
    generateHistorySkip: 0,
    generateHistoryLimit: 30,
    generateHistoryTotal: 0,
    aiAvatorStyleList: List(),
    aiAvatorConfig: AIAvatorConfig(),
    aiCpAvatorList: List(),
    noMoreAiCpAvator: false,
    aiCpAvatorListSkip: 0,
    aiCpAvatorListLimit: 30,
    aiCpAvatorListTotal: 0,
    cpGenerateHistory: List(),
    noMoreCpGenerateHistory: false,
    cpGenerateHistorySkip: 0,
    cpGenerateHistoryLimit: 30,
    cpGenerateHistoryTotal: 0,
    aiCpAvatorStyleList: List(),
    aiCpAvatorConfig: AIAvatorConfig(),
    aiCpAvatorInviteList: List(),
    noMoreAiCpAvatorInvite: false,
    aiCpAvatorInviteSkip: 0,
    aiCpAvatorInviteLimit: 30,
    aiCpAvatorInviteTotal: 0,
  },
  'AiAvatorState',
);
type AiAvatorState = RecordOf<AiAvatorStateFields>;
/**
 * The initial state and the state after logout are this one object.
 */
const start = AiAvatorState();

/**
 * Takes a page in one of three ways: a poll renews the head of the list, a request with a `skip`
 * appends, and one without replaces. Only the last two go on to the paging fields.
 */
const takePage =
  (
    name: 'aiAvatorList' | 'generateHistory' | 'cpGenerateHistory',
    noMore: 'noMoreAiAvator' | 'noMoreGenerateHistory' | 'noMoreCpGenerateHistory',
  ) =>
  (state: AiAvatorState, action: Answered<'/activity/operator#ai_list'>) => {
    const { body, data, others } = readAnswer(action);
    const held = state[name];
    const fresh = readRows(data?.records)?.map((row) => AiAvator(row));
    // Returning here keeps the paging of the last full load; a poll of the first page would
    // otherwise set `skip` back to 0 while later pages are held. With nothing held, a poll falls
    // through and acts as a first load.
    if (others.refreshFirstPage === true && held.size > 0) {
      return fresh ? state.set(name, refreshFirstPage(held, fresh)) : state;
    }
    let list = held;
    // `skip` 0 or none means the first page, which replaces the list. Missing records leave the
    // list alone, unlike an empty array, which empties it on a first page.
    if (fresh) list = body.skip ? appendPage(held, fresh) : keepUnchanged(held, fresh);
    const next = state.set(name, list);
    const pages = data?.pagination;
    if (!pages) return next;
    // An empty page ends the list even below its total: with 28 held of 60, the total alone would
    // leave it open. `skip` falls back with `??` because 0 is a real position, `limit` with `||`
    // because a page size of 0 is not usable.
    return next.merge({
      [noMore]: pages.total <= list.size || fresh?.length === 0,
      [`${name}Skip`]: pages.skip ?? body.skip ?? 0,
      [`${name}Limit`]: pages.limit || state[`${name}Limit`],
      [`${name}Total`]: pages.total,
    });
  };

/**
 * Allowance and styles may come in separate answers, so each is replaced only if it is present.
 * Fields that `stats` leaves out take the record's defaults, not the values held before.
 */
const takeConfig =
  (
    configName: 'aiAvatorConfig' | 'aiCpAvatorConfig',
    stylesName: 'aiAvatorStyleList' | 'aiCpAvatorStyleList',
  ) =>
  (state: AiAvatorState, action: Answered<'/activity/operator#ai_config'>) => {
    const { data } = readAnswer(action);
    let next = state;
    if (data?.stats) {
      const config = AIAvatorConfig(data.stats);
      // Compared as JSON because `free_usage_info` can be a plain object, which Immutable's
      // `equals` compares by reference; each answer would then look like a change.
      if (JSON.stringify(config) !== JSON.stringify(state[configName])) next = next.set(configName, config);
    }
    if (!data?.supports) return next;
    const styles = recordList(data.supports, AIAvatorStyle);
    // Style fields are declared as strings, so `equals` compares them by value.
    return styles.equals(state[stylesName]) ? next : next.set(stylesName, styles);
  };

const positionsById = indexBy<AiAvator>(({ _id }) => _id);

/** Pictures that the server makes from the user's photos. */
export const aiAvatorReducer = createReducer<AiAvatorState>(start, {
  [newActionTypes.UPDATE_AI_AVATAR_CONFIG]: takeConfig('aiAvatorConfig', 'aiAvatorStyleList'),
  [newActionTypes.UPDATE_AI_CP_AVATAR_CONFIG]: takeConfig('aiCpAvatorConfig', 'aiCpAvatorStyleList'),
  [newActionTypes.UPDATE_AI_AVATAR_LIST]: takePage('aiAvatorList', 'noMoreAiAvator'),
  [newActionTypes.UPDATE_AI_AVATAR_GENERATE_HISTORY]: takePage('generateHistory', 'noMoreGenerateHistory'),
  [newActionTypes.UPDATE_AI_CP_AVATAR_GENERATE_HISTORY]: takePage(
    'cpGenerateHistory',
    'noMoreCpGenerateHistory',
  ),
  // The answer is the whole list, so missing records empty it. `toCouplePicture` adds the two
  // addresses that the picture viewer needs.
  [newActionTypes.UPDATE_AI_CP_AVATAR_LIST]: (state, action) => {
    const rows = readRows(readAnswer(action).data?.records) ?? [];
    return state.update('aiCpAvatorList', (held) => keepUnchanged(held, rows.map(toCouplePicture)));
  },
  // Invitations arrive under `orders`. Without that field the held ones stay.
  [newActionTypes.UPDATE_AI_CP_AVATOR_INVITE_LIST]: (state, action) => {
    const rows = readRows(readAnswer(action).data?.orders);
    if (!rows) return state;
    return state.update('aiCpAvatorInviteList', (held) =>
      keepUnchanged(
        held,
        rows.map((row) => AiAvator(row)),
      ),
    );
  },
  [newActionTypes.REMOVE_AI_AVATORS]: (state, { payload }) => {
    const aiAvatorList = removePictures(state.aiAvatorList, payload?.order_ids);
    // The server's later pictures move up by as many, and so does the start of the next page.
    const removed = state.aiAvatorList.size - aiAvatorList.size;
    // `skip` may fall below 0: two pictures removed after the first page give -2, and with the
    // limit of 30 the next page starts at 28.
    return state.merge({ aiAvatorList, aiAvatorListSkip: state.aiAvatorListSkip - removed });
  },
  // This list has no next page, so there is no `skip` to move.
  [newActionTypes.REMOVE_AI_CP_AVATORS]: (state, { payload }) =>
    state.update('aiCpAvatorList', (held) => removePictures(held, payload?.order_ids)),
  [newActionTypes.REMOVE_AI_CP_AVATOR_INVITE]: (state, { payload }) =>
    payload?.order_id
      ? state.update('aiCpAvatorInviteList', (held) => removePictures(held, [payload.order_id]))
      : state,
  // Changes the first picture with this id at most. An absent or empty id is looked up as null and
  // not as "", which is the `_id` of a record made without one.
  [newActionTypes.UPDATE_AI_CP_AVATOR_HIDE_STATUS]: (state, { payload }) =>
    state.update('aiCpAvatorList', (held) =>
      changeAt(held, positionsById(held, payload?.order_id || null).slice(0, 1), (picture) =>
        picture.set('hide', payload.hide_status),
      ),
    ),
  [actionType.USER_LOGOUT]: () => start,
});
