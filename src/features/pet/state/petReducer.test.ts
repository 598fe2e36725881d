/*
 * Drives the pet reducer through a real test store, mostly by feeding it server answers, and reads
 * the fields that screens would read. The helpers below wrap an answer together with the request
 * body, because the reducer needs both: page, tab, kind of dress and pet id come from the request.
 * Each test plays a longer sequence in which later steps build on earlier ones, so the order of
 * lines inside a test matters. The last two tests cover rows with null fields and odd answers.
 */
import { actionType } from '@/constants/actionTypes';
import { createTestStore, installHost } from '@/testing';
import { sendOddAnswers } from '@/testing/oddAnswers';
import { success } from '@/testing/posts';
import { PetInfo } from './PetInfo';
import {
  changePetActive,
  changePetChecked,
  restPetGiftDetail,
  setPetCommonModalData,
  updateMyEnablePet,
  updatePetActiveCount,
  updatePetState,
  updateSelectPet,
  updateShopPetType,
} from './petActions';
import { petActionTypes as types } from './petActionTypes';
import { petGiftUsersReducer } from './petGiftUsersReducer';
import { petReducer } from './petReducer';

const host = installHost();
let store: ReturnType<typeof createTestStore>;
// A fresh store for each test, so no list or picked pet carries over.
beforeEach(() => {
  store = createTestStore();
});
/**
 * Some fields, such as `pet_cardProducts`, get their names at run time from a tab, so the field
 * name is cast and the result is untyped.
 */
const read = (field: string): any => store.getState().pet.get(field as never);
const ids = (field: string) =>
  read(field)
    .map(({ _id }: { _id: string }) => _id)
    .join(' ');
/**
 * `body` stands for the request that led to the answer `data`.
 */
const take = (type: string, body: object, data?: unknown) => store.dispatch(success(type, data, { body }));
const pets = (...names: string[]) => names.map((_id) => ({ _id, active: { count: 5 } }));

test('a pet keeps the parts that the server sends, and drops what it does not know', () => {
  expect(PetInfo({}).equals(PetInfo())).toBe(true);
  // A sent part replaces the default one whole: `active` loses its `max`, while the unsent `level`
  // keeps its 10000. A null is kept as sent, and the unknown `ownerImg` is dropped.
  const sent = PetInfo({ _id: 'p', ownerImg: 'x', active: { count: 5 }, image: null } as object);
  expect([sent.active.max, sent.level.max, sent.image, 'ownerImg' in sent]).toEqual([
    undefined,
    10000,
    null,
    false,
  ]);
});

test('the user looks through the pets, shows another one, feeds it and lets one go', () => {
  const [a, b, c] = pets('a', 'b', 'c');
  // The shown pet b moves to the front. A `max_count` of 0 is not taken over, so `maxCount` reads
  // 10.
  take(types.GET_PET_OPT_LIST, { page: 0 }, { pets: [a, { ...b, enable: true }, c], limit: 3, max_count: 0 });
  expect([ids('petList'), read('petListNoMore'), read('maxCount')]).toEqual(['b a c', false, 10]);
  // Pages can overlap: c comes a second time and is not added again. Two rows under a limit of 3
  // do not end the list here; the empty page 2 does.
  take(types.GET_PET_OPT_LIST, { page: 1 }, { pets: pets('c', 'd'), limit: 3, page: 1, current_count: 4 });
  expect([ids('petList'), read('petListNoMore'), read('petListPage')]).toEqual(['b a c d', false, 1]);
  take(types.GET_PET_OPT_LIST, { page: 2 }, { pets: [], limit: 3, page: 2 });
  expect([ids('petList'), read('petListNoMore')]).toEqual(['b a c d', true]);

  store.dispatch(changePetActive({ pet_id: 'c', userId: 7 }));
  expect(host.sent('ACTION_REMOVE_PET')).toEqual([{ containerId: 'Home-7', petId: 'b' }]);
  // Exactly one pet may be shown, so b must lose its flag when c gets it.
  expect(read('petList').filter(({ enable }: PetInfo) => enable).size).toBe(1);
  expect(read('myEnablePet')).toMatchObject({ _id: 'c', enable: true });

  // The opened pet is a copy apart from the list, here with its own `max` of 60.
  store.dispatch(updateSelectPet({ data: { _id: 'c', active: { count: 1, max: 60 } } }));
  store.dispatch(updatePetActiveCount({ pet_id: 'c', count: 9 }));
  // The server sent only `count` for this pet, so the update fills in the default `max` of 100.
  // The opened pet keeps its 60, which shows that only `count` is replaced.
  expect(read('petList').get(2).active.toObject()).toEqual({ count: 9, max: 100 });
  expect(read('selectPet').active.toObject()).toEqual({ count: 9, max: 60 });

  // An edited profile has to reach both the opened pet and its entry in the list.
  store.dispatch(updateSelectPet({ data: { _id: 'c', profile: { name: '团子' } }, onlychangeProfile: true }));
  expect([read('selectPet'), read('petList').get(2)].map(({ profile }) => profile.name)).toEqual([
    '团子',
    '团子',
  ]);

  store.dispatch(
    updatePetState({ pet_id: 'a', state: 'give_uping', data: { profile: { give_up_left: 5 } } }),
  );
  expect(read('petList').get(1)).toMatchObject({ state: 'give_uping', profile: { give_up_left: 5 } });
  store.dispatch(updatePetState({ pet_id: 'a', force: true }));
  expect(ids('petList')).toBe('b c d');

  // For a pet that is not in the list, the very same state object must come back, so nothing that
  // compares by identity sees a change.
  const before = store.getState().pet;
  for (const action of [
    updatePetState({ pet_id: 'gone', force: true }),
    updatePetActiveCount({ pet_id: 'gone', count: 1 }),
  ]) {
    store.dispatch(action);
    expect(store.getState().pet).toBe(before);
  }
  store.dispatch(changePetActive({ data: null, userId: 7 }));
  expect(read('myEnablePet')).toBeNull();
});

test('one pet is picked at a time, and only grown ones tell whether a card can be fused', () => {
  // The same two pets leave `hasPetFused` false when hatching ones were asked for, and set it when
  // the request says `hatching: false`.
  take(types.GET_PET_OPT_FUSE_LIST, { page: 0, hatching: true }, { pets: pets('a', 'b'), limit: 2, page: 0 });
  expect(read('hasPetFused')).toBe(false);
  take(
    types.GET_PET_OPT_FUSE_LIST,
    { page: 0, hatching: false },
    { pets: pets('a', 'b'), limit: 2, page: 0 },
  );
  expect(read('hasPetFused')).toBe(true);
  const picked = () =>
    read('petFuseList')
      .map(({ checked }: PetInfo) => checked)
      .toArray();
  store.dispatch(changePetChecked({ pet_id: 'a' }));
  // Picking b unpicks a, and an empty id below unpicks b as well.
  store.dispatch(changePetChecked({ pet_id: 'b' }));
  expect(picked()).toEqual([false, true]);
  store.dispatch(changePetChecked({ pet_id: '' }));
  expect(picked()).toEqual([false, false]);
});

test('the first entry of each day shows its date, over all pages, and names come from the users', () => {
  // Entries are taken only for the opened pet, so one has to be open before any page arrives.
  store.dispatch(updateSelectPet({ data: { _id: 'p' } }));
  // Months count from 0, so 4 is May. The times are local, as are the dates that the reducer
  // derives from them.
  const at = (day: number, hour: number, user_id = 'u') => ({
    time: new Date(2024, 4, day, hour).getTime(),
    user_id,
  });
  const load = (page: number, logs: object[], pet_id = 'p') =>
    take(
      types.GET_PET_OPT_LOG,
      { pet_id, type: 'action', page },
      { logs, page, limit: 3, users: [{ _id: 'u', name: '阿花', image: 'h.png' }] },
    );
  load(0, [at(3, 20), at(3, 8, 'gone'), at(2, 9)]);
  load(1, [at(2, 8), at(1, 8)]);
  // This late answer belongs to a pet that is no longer open. Were it taken, its page 0 would
  // replace the five entries checked below.
  load(0, [at(9, 9)], 'another pet, closed since');
  const rows = read('petActionList').toArray();
  // The second entry of 3 May shares its date with the first, and the 8 o'clock entry of 2 May
  // opens page 1 but its date was already shown on page 0. Both therefore show none.
  expect(rows.map(({ formatTime, showTime }: any) => (showTime ? formatTime : ''))).toEqual([
    '2024-05-03',
    '',
    '2024-05-02',
    '',
    '2024-05-01',
  ]);
  // "gone" is not among the sent users, so that entry gets an empty name instead of failing.
  expect(rows.slice(0, 2).map(({ user_name }: any) => user_name)).toEqual(['阿花', '']);
  expect(read('petGrowList').size).toBe(0);

  // Only the first row is a gift with a kind; the second lacks the kind and the third is food.
  // Page 1 thus adds nothing, yet the list is not marked as ended, since the page did have rows.
  const logs = [{ type: 'gift', child_type: 'rose' }, { type: 'gift' }, { type: 'feed', child_type: 'dim' }];
  take(types.GET_PET_OPT_GIFT_DETAIL, { page: 0 }, { logs, page: 0 });
  take(types.GET_PET_OPT_GIFT_DETAIL, { page: 1 }, { logs: logs.slice(1), page: 1 });
  expect([read('petGiftDetailList').size, read('petGiftDetailListNoMore')]).toEqual([1, false]);
  store.dispatch(restPetGiftDetail());
  expect([read('petGiftDetailList').size, read('petGiftDetailListPage')]).toEqual([0, 0]);
});

test('the store has a list for each tab, which starts anew and goes at sign-out', () => {
  const load = (body: object, data?: unknown) => take(types.GET_PET_DECOR_SKIN_SHOP, body, data);
  load({}, [{ title: '宠物卡', type: 'pet_card' }]);
  // An empty answer leaves the tabs as they were.
  load({}, []);
  expect(
    read('petShopTabs')
      .map(({ title }: any) => title)
      .toArray(),
  ).toEqual(['宠物卡']);
  load({ type: 'category' }, [{ title: '猫', pet_type: 'pet_egg_cat' }]);
  expect(read('petTypes').size).toBe(1);

  // The category of the request wins over that of the row: "x" is stored as "egg".
  const page = (page: number) => ({ type: 'pet_card', page, category: 'egg' });
  load(page(0), [{ _id: '1', category: 'x' }]);
  load(page(1), [{ _id: '2' }]);
  // The empty page ends the list, and the page number stays at 1, the last one that had products.
  load(page(2), []);
  expect([ids('pet_cardProducts'), read('pet_cardProductsPage'), read('pet_cardProductsNoMore')]).toEqual([
    '1 2',
    1,
    true,
  ]);
  expect(read('pet_cardProducts').get(0)).toMatchObject({ category: 'egg', wealth_type: 'dim' });
  // Page 0 replaces the old products and lifts the end mark, so paging can begin again.
  load(page(0), [{ _id: '3' }]);
  expect([ids('pet_cardProducts'), read('pet_cardProductsNoMore')]).toEqual(['3', false]);
  store.dispatch(updateShopPetType({ tab: 'pet_card', pet_type: 'pet_egg_dog' }));
  expect(read('pet_card_check_pet')).toBe('pet_egg_dog');

  store.dispatch({ type: actionType.USER_LOGOUT });
  // The fields made for a tab vanish altogether, while the tabs return to their defaults instead
  // of becoming undefined.
  expect([read('pet_cardProducts'), read('pet_card_check_pet')]).toEqual([undefined, undefined]);
  expect(read('petShopTabs').get(0).title).toBe('套装');
});

test('items, level gifts, dress and dialogs', () => {
  const food = (skin_type: string, count?: number) => ({ skin_type, count });
  // Of two rows of the same kind the later one counts, so meat is 4, neither 3 nor 7. The
  // experience card is no food and is skipped, and gold stays 0.
  take(types.GET_PET_DECOR_PACK_LIST, {}, [food('dim', 3), food('pet_func_exp_card', 9), food('dim', 4)]);
  expect(read('petMoney').toObject()).toEqual({ dim: 4, gold: 0 });
  // A gift that was already claimed does not count as one waiting.
  take(types.GET_PET_DECOR_LEVEL_GIFTS, {}, { gifts: [{ level: 2, state: 'finished' }] });
  expect(read('havePetLevelGift')).toBe(false);
  // The list is named after the `main_type` of the request, "hat" giving `hatList`. A null
  // `loaded` becomes an empty list.
  take(types.UPDATE_PET_DRESS_LIST, { main_type: 'hat' }, { list: [{ _id: 'h' }], loaded: null });
  expect([ids('hatList'), read('dressActiveList').size]).toEqual(['h', 0]);
  store.dispatch(setPetCommonModalData({ visible: true }));
  expect(read('petCommonModalDate')).toMatchObject({ visible: true, confirmMessage: '救治' });
  store.dispatch(updateMyEnablePet({ data: { _id: 'p' } }));
  // An empty payload clears the pet that the line before has set.
  store.dispatch(updateMyEnablePet(null));
  expect(read('myEnablePet')).toBeNull();
});

// Each row gives the field to read, the action, the request's `type`, the answer and what the
// first entry must hold. A null or an object where text belongs has to end up as the record's
// default, for example a `count` of 1 for a log.
test.each([
  ['pet_cardProducts', types.GET_PET_DECOR_SKIN_SHOP, 'pet_card', [{ price: null }], { price: 0 }],
  ['petLevelGifts', types.GET_PET_DECOR_LEVEL_GIFTS, '', { gifts: [{ level: null }] }, { level: 0 }],
  ['dressActiveList', types.UPDATE_PET_DRESS_LIST, '', { loaded: [{ level: null }] }, { level: 0 }],
  ['hatList', types.UPDATE_PET_DRESS_LIST, '', { list: [{ level: null }] }, { level: 0 }],
  ['petGrowList', types.GET_PET_OPT_LOG, 'grow_up', { logs: [{ count: null }] }, { count: 1 }],
  ['petActionList', types.GET_PET_OPT_LOG, 'action', { logs: [{ child_type: {} }] }, { child_type: '' }],
  [
    'petGiftDetailList',
    types.GET_PET_OPT_GIFT_DETAIL,
    '',
    { logs: [{ type: 'gift', child_type: 'rose', count: null }] },
    { count: 1 },
  ],
])(
  'a row of %s holds nothing that would read "null" or "[object Object]"',
  (list, action, type, data, held) => {
    // One body serves all cases: `main_type` matters for the dress lists, `type` for the store and
    // the logs.
    take(action, { type, main_type: 'hat', page: 0 }, data);
    expect(read(list).get(0)).toMatchObject(held);
  },
);

test('whatever the server answers, nothing breaks', () => {
  const lists = ['data', 'pets', 'eggs', 'logs', 'users', 'gifts', 'list', 'loaded'];
  // The bodies steer the reducer into different branches: no details at all, a later page of a log
  // or a dress list, and the first page of a store tab.
  const bodies = [{}, { page: 1, type: 'action', main_type: 'hat' }, { page: 0, type: 'pet_card' }];
  // The reducers are handed over directly, without a store around them.
  sendOddAnswers(petReducer, lists, bodies);
  sendOddAnswers(petGiftUsersReducer, ['list']);
});
