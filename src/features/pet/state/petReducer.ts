/*
 * Turns request answers and screen actions into the next pet state, an immutable map that starts
 * as `startOfPets`. For a paged answer, `before` keeps or drops the rows held, the new rows are
 * added, and the page and end marks are set beside the list. One pet can be held in `petList`,
 * `selectPet` and `myEnablePet` at once, so a handler that changes a pet must choose which copies
 * to touch. Logs and level gifts asked for a pet other than `selectPet` are dropped. Store and
 * dress-up tabs live under field names built from the tab's type.
 */
import { List } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import type { PetInfoFields } from '@/core/platform/hostTypes';
import { type Answer, givenFields, readAnswer, readRows } from '@/core/store/answers';
import { createReducer, type Handler } from '@/core/store/createReducer';
import { changeAt, indexBy } from '@/core/store/listIndex';
import { getNamed, setNamed } from '@/core/store/namedFields';
import { recordList } from '@/core/store/recordList';
import { PetCommonModalData } from './PetCommonModalData';
import { PetActive, PetInfo, PetProfile } from './PetInfo';
import { appendDatedLogs, appendGiftLogs } from './PetLog';
import { petActionTypes } from './petActionTypes';
import {
  PetEggInfo,
  PetLevelGiftInfo,
  PetMoneyInfo,
  PetProductInfo,
  type PetProductInfoFields,
  PetTab,
  PetType,
} from './petItems';
import { type PagedName, type PetState, startOfPets } from './petState';

const positionsById = indexBy<PetInfo>(({ _id }) => _id);
/**
 * Gives a list of no or one position, the form that `changeAt` takes, so callers can pass it on
 * without a check of their own.
 */
const findPet = (pets: List<PetInfo>, id?: string) => positionsById(pets, id || null).slice(0, 1);

type PetsAnswer = Answer<typeof apiPaths.API_PET_OPT_LIST>;
type LogsAnswer = Answer<typeof apiPaths.API_PET_OPT_LOG>;

/**
 * The three fields go back together: a list emptied without its page and end mark would make the
 * next load start in the middle or not at all.
 */
const empty = (state: PetState, name: PagedName): PetState =>
  state.set(name, List<never>()).set(`${name}Page`, 0).set(`${name}NoMore`, false);

/** What comes before a page: nothing before the first. */
const before = <Entry>(held: List<Entry>, page = 0) => (page > 0 ? held : List<Entry>());

function markPage(
  state: PetState,
  name: PagedName,
  { body, data }: PetsAnswer | LogsAnswer,
  rows: readonly object[] | null,
): PetState {
  // The page the server names wins over the page asked for; with neither, it is 0.
  const next = state.set(`${name}Page`, data?.page ?? body.page ?? 0);
  // An empty page ends the list, and so does a first page below the limit: 12 rows of 30 on page 0
  // set the mark, but 12 rows on page 1 do not, and the empty page after it does. Without a limit
  // in the answer only an empty page counts. When `rows` is null the earlier mark stays.
  return rows
    ? next.set(`${name}NoMore`, rows.length === 0 || (!body.page && rows.length < (data?.limit ?? 0)))
    : next;
}

/** A page that was asked for again repeats some. */
function addPets(held: List<PetInfo>, rows: readonly Partial<PetInfoFields>[]): List<PetInfo> {
  // A row whose pet is already held is dropped, so the held record keeps its fields. Newer values
  // get in through page 0, where `held` is empty.
  const pets = rows.filter(({ _id }) => findPet(held, _id).length === 0).map((row) => PetInfo(row));
  // Shown pets go to the front in reverse order, the others to the end: held [A] with rows B, C
  // (shown), D (shown) gives [D, C, A, B].
  const shown = pets.filter(({ enable }) => enable === true).reverse();
  const others = pets.filter(({ enable }) => enable !== true);
  return shown.length > 0 ? List([...shown, ...held, ...others]) : held.concat(others);
}

function takePets(state: PetState, name: 'petList' | 'petFuseList', answer: PetsAnswer): PetState {
  const rows = readRows(answer.data?.pets);
  // The requested page decides whether earlier pets stay, so a reload of page 0 replaces the list
  // instead of adding to it.
  const pets = addPets(before(state.get(name), answer.body.page), rows ?? []);
  return markPage(state.set(name, pets), name, answer, rows);
}

/** The user has opened another pet since this was asked. */
function isForAnotherPet(state: PetState, { pet_id }: { pet_id?: string }): boolean {
  const { _id } = state.get('selectPet');
  // Both ids must be there and differ. With no pet selected, or a request that names none, the
  // answer is let through.
  return Boolean(_id && pet_id && pet_id !== _id);
}

const toProduct = (row: Partial<PetProductInfoFields>) => PetProductInfo(givenFields(row));

const logNames = { action: 'petActionList', grow_up: 'petGrowList' } as const;

function takeLogs(state: PetState, answer: LogsAnswer): PetState {
  const { body, data } = answer;
  const name = body.type && logNames[body.type];
  // Without a type there is no list to fill. The pet is checked here too, because a slow answer
  // would otherwise put one pet's logs under another.
  if (!name || isForAnotherPet(state, body)) return state;
  const rows = readRows(data?.logs);
  const logs = appendDatedLogs(before(state.get(name), body.page), rows ?? [], data?.users);
  return markPage(state.set(name, logs), name, answer, rows);
}

/** The store answers its tabs, its kinds of pet and a tab's products at one address. */
function takeStore(
  state: PetState,
  { body, data }: Answer<typeof apiPaths.API_PET_DECOR_SKIN_SHOP>,
): PetState {
  const rows = readRows(data) ?? [];
  // A request without a type asked for the tabs. An empty answer leaves the tabs as they are, so
  // the one from `startOfPets` remains to be shown.
  if (!body.type) return rows.length > 0 ? state.set('petShopTabs', recordList(rows, PetTab)) : state;
  if (body.type === 'category') {
    return rows.length > 0 ? state.set('petTypes', recordList(rows, PetType)) : state;
  }
  // The type "pet_decor_suit" fills "pet_decor_suitProducts" and the fields that begin with that
  // name, which `petSelectors` reads.
  const name = `${body.type}Products`;
  const held = before(getNamed(state, name, List<PetProductInfo>()), body.page);
  // The category comes from the request and is written after the row's own fields, so it wins. The
  // purchase dialog tells decorations from other products by it.
  const { category } = body;
  // An empty page sets the end mark but leaves the page number at the last page that had rows. The
  // kind of pet is stored beside the products so that `productsOf` can tell whether they fit the
  // kind now picked.
  return setNamed(state, {
    [name]: held.concat(rows.map((row) => toProduct({ ...row, category }))),
    [`${name}PetType`]: body.pet_type,
    [`${name}NoMore`]: rows.length === 0,
    ...(rows.length > 0 && { [`${name}Page`]: body.page }),
  });
}

const selectPet: Handler<PetState, typeof petActionTypes.UPDATE_SELECT_PET> = (state, { payload }) => {
  const { data, onlychangeProfile, unResetLog } = payload ?? {};
  if (!data) return state;
  // In this mode nothing but the profile changes, in the open pet and in its entry in the list.
  // The open pet is compared by id, as the user may have moved on to another.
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
  // The logs held belong to the pet that was open before, so both lists start anew unless the
  // caller asks to keep them.
  return unResetLog ? next : empty(empty(next, 'petActionList'), 'petGrowList');
};

const changeState: Handler<PetState, typeof petActionTypes.UPDATE_PET_OPT_STATE> = (state, { payload }) => {
  const { pet_id, force, data, skinMap, state: petState } = payload ?? {};
  const pets = state.get('petList');
  const positions = findPet(pets, pet_id);
  // An unknown pet ends it here, so `currentCount` drops only when a pet really leaves the list,
  // and `positions[0]` exists below.
  if (positions.length === 0) return state;
  if (force) {
    return state
      .set('petList', pets.delete(positions[0]!))
      .update('currentCount', (count) => Math.max(0, count - 1));
  }
  // A missing `skinMap` clears the one held, whereas a missing profile keeps the pet's own.
  const change = (pet: PetInfo) =>
    pet.merge({
      state: petState,
      skinMap: skinMap ?? {},
      profile: data?.profile ? PetProfile(data.profile) : pet.profile,
    });
  return state.set('petList', changeAt(pets, positions, change));
};

const changeStamina: Handler<PetState, typeof petActionTypes.UPDATE_PET_OPT_ACTIVE> = (
  state,
  { payload },
) => {
  const { pet_id, count } = payload ?? {};
  const pets = state.get('petList');
  const positions = findPet(pets, pet_id);
  if (positions.length === 0) return state;
  // `count` is the new total, not an amount to add. The maximum is kept: a count of 40 for a pet
  // without `active` gives 40 of 100.
  const feed = (pet: PetInfo) =>
    pet.set('active', PetActive({ count: count ?? 0, max: pet.active?.max ?? 100 }));
  // The list and the open pet are separate copies, so both are fed. A pet missing from `petList`
  // was turned away above, even if it is the open one.
  return state
    .set('petList', changeAt(pets, positions, feed))
    .update('selectPet', (pet) => (pet._id === pet_id ? feed(pet) : pet));
};

const pick: Handler<PetState, typeof petActionTypes.CHECKED_PET_OPT> = (state, { payload }) =>
  state.update('petFuseList', (pets) => {
    // The old mark is cleared before the new one is set, which keeps at most one pet checked.
    // Picking the checked pet again leaves it checked.
    const picked = pets.findIndex(({ checked }) => checked === true);
    const cleared = changeAt(pets, picked < 0 ? [] : [picked], (pet) => pet.set('checked', false));
    return changeAt(cleared, findPet(cleared, payload?.pet_id), (pet) => pet.set('checked', true));
  });

const showPet: Handler<PetState, typeof petActionTypes.ACTIVE_PET_OPT> = (state, { payload }) => {
  const pet_id = payload?.pet_id;
  let pets = state.get('petList');
  const shown = pets.findIndex(({ enable }) => enable === true);
  // Hiding comes before showing, so naming the pet that is already shown ends with it shown.
  if (shown >= 0) pets = changeAt(pets, [shown], (pet) => pet.set('enable', false));
  const positions = findPet(pets, pet_id);
  pets = changeAt(pets, positions, (pet) => pet.set('enable', true));
  // Read from the changed list, so the copy carries `enable: true`. For an unknown id the index is
  // the list's size, one past the end: with 3 pets `get(3)` finds nothing and the result is null.
  return state.set('petList', pets).set('myEnablePet', pets.get(positions[0] ?? pets.size) ?? null);
};

const takePack: Handler<PetState, typeof petActionTypes.GET_PET_DECOR_PACK_LIST> = (state, action) => {
  const items = recordList(readAnswer(action).data, toProduct);
  // Balances arrive as rows of the pack. The last row of a kind counts, and a kind without a row
  // is 0: gold rows of 5 and then 3 give 3.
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
    const next = takePets(state, 'petList', answer);
    if (!data) return next;
    // A `max_count` of 0 turns into 10, while a `current_count` of 0 stays 0.
    return next.set('maxCount', data.max_count || 10).set('currentCount', data.current_count ?? 0);
  },
  [petActionTypes.GET_PET_OPT_FUSE_LIST]: (state, action) => {
    const answer = readAnswer(action);
    const next = takePets(state, 'petFuseList', answer);
    // Only a request with `hatching: false` settles this; the picker's other requests leave the
    // flag alone.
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
    const held = before(state.get('petGiftDetailList'), body.page);
    const next = state
      .set('petGiftDetailList', appendGiftLogs(held, rows ?? [], data?.users))
      .set('petGiftDetailListPage', data?.page ?? body.page ?? 0);
    // Only an empty page ends this list; unlike in `markPage`, a short first page does not.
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
    // The type "pet_decor_suit" fills "pet_decor_suitList". `dressActiveList` is one field for all
    // tabs, so each such answer replaces it.
    return setNamed(state, { [`${body.main_type}List`]: recordList(data?.list, toProduct) }).set(
      'dressActiveList',
      recordList(data?.loaded, toProduct),
    );
  },
  [petActionTypes.GET_PET_DECOR_ALL_MAIN_TYPES]: (state, action) => {
    const tabs = recordList(readAnswer(action).data, PetTab);
    return tabs.size > 0 ? state.set('petDressTabs', tabs) : state;
  },
  [petActionTypes.GET_PET_DECOR_SKIN_SHOP]: (state, action) => takeStore(state, readAnswer(action)),
  // Changes only the kind picked. The products held stay, but `productsOf` hides them until those
  // for the new kind arrive.
  [petActionTypes.UPDATE_SHOP_PET_TYPE]: (state, { payload }) =>
    payload?.tab ? setNamed(state, { [`${payload.tab}_check_pet`]: payload.pet_type }) : state,
  [petActionTypes.GET_PET_DECOR_PACK_LIST]: takePack,
  [petActionTypes.UPDATE_PET_MONEY]: (state, { payload }) =>
    payload?.money ? state.set('petMoney', PetMoneyInfo(payload.money)) : state,
  [petActionTypes.GET_PET_DECOR_LEVEL_GIFTS]: (state, action) => {
    const answer = readAnswer(action);
    if (isForAnotherPet(state, answer.body)) return state;
    const gifts = recordList(answer.data?.gifts, (row) => PetLevelGiftInfo(givenFields(row)));
    // Inside `some`, `state` is the gift's own field and hides the slice of the same name.
    return state.set('petLevelGifts', gifts).set(
      'havePetLevelGift',
      gifts.some(({ state }) => state === 'complete'),
    );
  },
  [actionType.USER_LOGOUT]: () => startOfPets,
});
