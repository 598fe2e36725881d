// @ts-nocheck: its actions and answers have no types yet

import { List } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { type Answer, givenFields, readAnswer, readRows } from '@/core/store/answers';
import { createReducer, type Handler } from '@/core/store/createReducer';
import { changeAt, indexBy } from '@/core/store/listIndex';
import { recordList } from '@/core/store/recordList';
import type { Answered } from '@/core/store/types';
import { PetCommonModalData } from './PetCommonModalData';
import { PetActive, PetInfo, type PetInfoFields, PetProfile } from './PetInfo';
import { appendDatedLogs, appendGiftLogs, type PetLog, type PetLogFields } from './PetLog';
import { petActionTypes } from './petActionTypes';
import { PetEggInfo, PetLevelGiftInfo, PetMoneyInfo, PetProductInfo, PetTab, PetType } from './petItems';
import { type PetState, startOfPets } from './petState';

declare global {
  interface Endpoints {
    [apiPaths.API_PET_OPT_GIFT_DETAIL]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_PET_OPT_LOG]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_PET_DECOR_LEVEL_GIFTS]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_PET_OPT_LIST]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_PET_EGG_OPT_LIST]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_PET_DECOR_PACK]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_PET_DECOR_SKIN_SHOP]: { body: Todo; data: Todo; others: Todo };
    [apiPaths.API_PET_DECOR_ALL_MAIN_TYPES]: { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [petActionTypes.GET_PET_OPT_GIFT_DETAIL]: Answered<typeof apiPaths.API_PET_OPT_GIFT_DETAIL>;
    [petActionTypes.GET_PET_OPT_LOG]: Answered<typeof apiPaths.API_PET_OPT_LOG>;
    [petActionTypes.GET_PET_DECOR_LEVEL_GIFTS]: Answered<typeof apiPaths.API_PET_DECOR_LEVEL_GIFTS>;
    [petActionTypes.GET_PET_OPT_FUSE_LIST]: Answered<typeof apiPaths.API_PET_OPT_LIST>;
    [petActionTypes.GET_PET_OPT_LIST]: Answered<typeof apiPaths.API_PET_OPT_LIST>;
    [petActionTypes.GET_PET_EGG_LIST]: Answered<typeof apiPaths.API_PET_EGG_OPT_LIST>;
    [petActionTypes.GET_PET_DECOR_ALL_MAIN_TYPES]: Answered<typeof apiPaths.API_PET_DECOR_ALL_MAIN_TYPES>;
    [petActionTypes.GET_PET_DECOR_SKIN_SHOP]: Answered<typeof apiPaths.API_PET_DECOR_SKIN_SHOP>;
    [petActionTypes.GET_PET_DECOR_PACK_LIST]: Answered<typeof apiPaths.API_PET_DECOR_PACK>;
  }
}

const positionsById = indexBy<PetInfo>(({ _id }) => _id);
const findPet = (pets: List<PetInfo>, id: string) => positionsById(pets, id || null).slice(0, 1);

/** A list has the fields `name`Page, counted from 0, and `name`NoMore beside it. */
const empty = (state: PetState, name: string): PetState =>
  state.set(name, List()).set(`${name}Page`, 0).set(`${name}NoMore`, false);

function takePage<Entry, Row>(
  state: PetState,
  name: string,
  { body, data }: Answer,
  rows: readonly Row[] | null,
  add: (held: List<Entry>, rows: readonly Row[]) => List<Entry>,
): PetState {
  const isFirst = !(body.page > 0);
  const held = isFirst ? List<Entry>() : (state.get(name) as List<Entry>);
  const next = state.set(name, add(held, rows ?? [])).set(`${name}Page`, data?.page ?? 0);
  return rows
    ? next.set(`${name}NoMore`, rows.length === 0 || (isFirst && rows.length < (data.limit ?? 0)))
    : next;
}

function addPets(held: List<PetInfo>, rows: readonly Partial<PetInfoFields>[]): List<PetInfo> {
  const pets = rows.map((row) => PetInfo(row));
  const shown = pets.filter(({ enable }) => enable === true).reverse();
  const others = pets.filter(({ enable }) => enable !== true);
  return shown.length > 0 ? List([...shown, ...held, ...others]) : held.concat(others);
}

/** The user has opened another pet since this was asked. */
function isForAnotherPet(state: PetState, { body }: Answer): boolean {
  const { _id } = state.get('selectPet');
  return Boolean(_id && body.pet_id && body.pet_id !== _id);
}

function takeLogs(state: PetState, answer: Answer): PetState {
  const name = ({ action: 'petActionList', grow_up: 'petGrowList' } as const)[answer.body.type as string];
  if (!name || isForAnotherPet(state, answer)) return state;
  const rows = readRows(answer.data?.logs);
  return takePage<PetLog, Partial<PetLogFields>>(state, name, answer, rows, (held, logs) =>
    appendDatedLogs(held, logs, answer.data?.users),
  );
}

/** The store answers its tabs, its kinds of pet and a tab's products at one address. */
function takeStore(state: PetState, { body, data }: Answer): PetState {
  const rows = readRows(data) ?? [];
  if (!body.type) return rows.length > 0 ? state.set('petShopTabs', recordList(rows, PetTab)) : state;
  if (body.type === 'category') {
    return rows.length > 0 ? state.set('petTypes', recordList(rows, PetType)) : state;
  }
  const name = `${body.type}Products`;
  const held = (body.page > 0 && (state.get(name) as List<PetProductInfo>)) || List<PetProductInfo>();
  const { category } = body;
  const next = state
    .set(name, held.concat(rows.map((row) => PetProductInfo({ ...givenFields(row), category }))))
    .set(`${name}PetType`, body.pet_type)
    .set(`${name}NoMore`, rows.length === 0);
  return rows.length > 0 ? next.set(`${name}Page`, body.page) : next;
}

const selectPet: Handler<PetState> = (state, { payload }) => {
  const { data, onlychangeProfile, unResetLog } = payload ?? {};
  if (!data) return state;
  if (onlychangeProfile) {
    if (!data.profile) return state;
    const profile = PetProfile(data.profile);
    return state
      .update('selectPet', (pet) => (pet._id === data._id ? pet.set('profile', profile) : pet))
      .update('petList', (pets) =>
        changeAt(pets, findPet(pets, data._id), (pet) => pet.set('profile', profile)),
      );
  }
  const next = state.set('selectPet', PetInfo(data));
  return unResetLog ? next : empty(empty(next, 'petActionList'), 'petGrowList');
};

const changeState: Handler<PetState> = (state, { payload }) => {
  const { pet_id, force, data, skinMap, state: petState } = payload ?? {};
  const pets = state.get('petList');
  const positions = findPet(pets, pet_id);
  if (positions.length === 0) return state;
  if (force) {
    return state
      .set('petList', pets.delete(positions[0]!))
      .update('currentCount', (count) => Math.max(0, count - 1));
  }
  const change = (pet: PetInfo) =>
    pet.merge({
      state: petState,
      skinMap: skinMap ?? {},
      profile: data?.profile ? PetProfile(data.profile) : pet.profile,
    });
  return state.set('petList', changeAt(pets, positions, change));
};

const changeStamina: Handler<PetState> = (state, { payload }) => {
  const { pet_id, count } = payload ?? {};
  const pets = state.get('petList');
  const positions = findPet(pets, pet_id);
  if (positions.length === 0) return state;
  const feed = (pet: PetInfo) =>
    pet.set('active', PetActive({ count: count ?? 0, max: pet.active?.max ?? 100 }));
  return state
    .set('petList', changeAt(pets, positions, feed))
    .update('selectPet', (pet) => (pet._id === pet_id ? feed(pet) : pet));
};

const pick: Handler<PetState> = (state, { payload }) =>
  state.update('petFuseList', (pets) => {
    const picked = pets.findIndex(({ checked }) => checked === true);
    const cleared = changeAt(pets, picked < 0 ? [] : [picked], (pet) => pet.set('checked', false));
    return changeAt(cleared, findPet(cleared, payload?.pet_id), (pet) => pet.set('checked', true));
  });

/** The host takes the old pet off the home screen before that draws the new one. */
const showPet: Handler<PetState> = (state, { payload }) => {
  const { pet_id, userId } = payload ?? {};
  let pets = state.get('petList');
  const shown = pets.findIndex(({ enable }) => enable === true);
  if (shown >= 0) {
    if (userId) {
      const petId = pets.get(shown)!._id;
      sendMessage({ action: 'ACTION_REMOVE_PET', params: { containerId: `Home-${userId}`, petId } });
    }
    pets = changeAt(pets, [shown], (pet) => pet.set('enable', false));
  }
  const positions = findPet(pets, pet_id);
  pets = changeAt(pets, positions, (pet) => pet.set('enable', true));
  return state.set('petList', pets).set('myEnablePet', pets.get(positions[0] ?? pets.size) ?? null);
};

const takePack: Handler<PetState> = (state, action) => {
  const items = recordList(readAnswer(action).data, PetProductInfo);
  const owned = (kind: string) => items.findLast(({ skin_type }) => skin_type === kind)?.count || 0;
  return state
    .set('petPackList', items)
    .set('petMoney', PetMoneyInfo({ dim: owned('dim'), gold: owned('gold') }));
};

/** The signed-in user's pets, the pet that is looked at, and the pet store. */
export const petReducer = createReducer<PetState>(startOfPets, {
  [petActionTypes.GET_PET_OPT_LIST]: (state, action) => {
    const answer = readAnswer(action);
    const { data } = answer;
    const next = takePage(state, 'petList', answer, readRows(data?.pets), addPets);
    if (!data) return next;
    return next.set('maxCount', data.max_count || 10).set('currentCount', data.current_count ?? 0);
  },
  [petActionTypes.GET_PET_OPT_FUSE_LIST]: (state, action) => {
    const answer = readAnswer(action);
    const next = takePage(state, 'petFuseList', answer, readRows(answer.data?.pets), addPets);
    return answer.body.hatching === false ? next.set('hasPetFused', next.get('petFuseList').size > 0) : next;
  },
  [petActionTypes.GET_PET_EGG_LIST]: (state, action) =>
    state.set('eggList', recordList(readAnswer(action).data?.eggs, PetEggInfo)),
  [petActionTypes.UPDATE_SELECT_PET]: selectPet,
  [petActionTypes.UPDATE_PET_OPT_STATE]: changeState,
  [petActionTypes.UPDATE_PET_OPT_ACTIVE]: changeStamina,
  [petActionTypes.CHECKED_PET_OPT]: pick,
  [petActionTypes.ACTIVE_PET_OPT]: showPet,
  [petActionTypes.GET_PET_OPT_LOG]: (state, action) => takeLogs(state, readAnswer(action)),
  [petActionTypes.GET_PET_OPT_GIFT_DETAIL]: (state, action) => {
    const { body, data } = readAnswer(action);
    const rows = readRows(data?.logs);
    const held: List<PetLog> = body.page > 0 ? state.get('petGiftDetailList') : List();
    const next = state
      .set('petGiftDetailList', appendGiftLogs(held, rows ?? [], data?.users))
      .set('petGiftDetailListPage', data?.page ?? 0);
    return rows ? next.set('petGiftDetailListNoMore', rows.length === 0) : next;
  },
  [petActionTypes.RESET_PET_OPT_GIFT_DETAIL]: (state) => empty(state, 'petGiftDetailList'),
  [petActionTypes.SET_FEED_MODAL_VISIBLE]: (state, { payload }) =>
    state.set('feedPetModalVisible', payload?.visible ?? false),
  [petActionTypes.SET_PET_MODAL_COMMON_DATA]: (state, { payload }) =>
    payload ? state.set('petCommonModalDate', PetCommonModalData(payload)) : state,
  [petActionTypes.UPDATE_MY_ENABLE_PET]: (state, { payload }) =>
    state.set('myEnablePet', payload?.data ? PetInfo(payload.data) : null),
  [petActionTypes.UPDATE_PET_DRESS_LIST]: (state, action) => {
    const { body, data } = readAnswer(action);
    if (!body.main_type) return state;
    return state
      .set(`${body.main_type}List`, recordList(data?.list, PetProductInfo))
      .set('dressActiveList', recordList(data?.loaded, PetProductInfo));
  },
  [petActionTypes.GET_PET_DECOR_ALL_MAIN_TYPES]: (state, action) => {
    const tabs = recordList(readAnswer(action).data, PetTab);
    return tabs.size > 0 ? state.set('petDressTabs', tabs) : state;
  },
  [petActionTypes.GET_PET_DECOR_SKIN_SHOP]: (state, action) => takeStore(state, readAnswer(action)),
  [petActionTypes.UPDATE_SHOP_PET_TYPE]: (state, { payload }) =>
    payload?.tab ? state.set(`${payload.tab}_check_pet`, payload.pet_type) : state,
  [petActionTypes.GET_PET_DECOR_PACK_LIST]: takePack,
  [petActionTypes.UPDATE_PET_MONEY]: (state, { payload }) =>
    payload?.money ? state.set('petMoney', PetMoneyInfo(payload.money)) : state,
  [petActionTypes.GET_PET_DECOR_LEVEL_GIFTS]: (state, action) => {
    const answer = readAnswer(action);
    if (isForAnotherPet(state, answer)) return state;
    const gifts = recordList(answer.data?.gifts, (row) => PetLevelGiftInfo(givenFields(row)));
    return state.set('petLevelGifts', gifts).set(
      'havePetLevelGift',
      gifts.some(({ state }) => state === 'complete'),
    );
  },
  [actionType.USER_LOGOUT]: () => startOfPets,
});
