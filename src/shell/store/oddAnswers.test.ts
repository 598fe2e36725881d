/*
 * Gives malformed answers to every action type that a group of slices handles and expects no
 * reducer to throw. The types come from the slices' own handlers, so a handler added to one of
 * these slices is tested without a change here.
 */
import { createTestStore, installHost } from '@/testing';
import { slices } from './slices';

const keys = [
  'homeUI',
  'zuvovereReducer',
  'watchOthers',
  'recommendUserReducer',
  'recreationReducer',
  'voiceMainReducer',
  'audioMainData',
  'voiceRoomReducer',
  'roomOwnedReducer',
  'roomUsersReducer',
  'customMessage',
  'avatorHistoryReducer',
  'familyGroupReducer',
  'testList',
  'security',
  'appTheme',
] as const;
/**
 * A Set, because slices may handle the same type.
 */
const types = [...new Set(keys.flatMap((key) => Object.keys(slices[key].handlers)))];

const lists = ['rooms', 'datas', 'groups', 'details', 'list', 'roles', 'avatars', 'did_list', 'matchRecord'];
const holding = (value: unknown) => ({
  zuvovere_list: value,
  zuvovere_room_types: value,
  ...Object.fromEntries(lists.map((name) => [name, value])),
});
/**
 * The same data stands in the response and on the action itself, for handlers that read either
 * place.
 */
const answer = (data: unknown, body = {}) => ({
  response: { code: 1000, data },
  payload: { api: '/some', body },
  key: 'chat',
  roomId: '1',
  data,
});
const oddRows = [null, 7, {}, { users: null, datas: null, cover: null, type: 'star_groups' }];

beforeEach(() => installHost());

test.each([
  ['nothing at all', {}],
  ['no data', { payload: {}, response: { code: 1000 } }],
  ['null for data', answer(null, { page: 2, skip: 10 })],
  ['null for every list', answer(holding(null), { page: 1 })],
  ['a text for every list', answer(holding('x'))],
  ['an array for data', answer(oddRows)],
  ['odd rows', answer(holding(oddRows), { page: 2, skip: 10 })],
])('the slices of rooms, families, the lobby and the settings read %s', (_name, action) => {
  // Without types the loops below would pass without testing anything.
  expect(types.length).toBeGreaterThan(50);
  const store = createTestStore();
  // The store is kept, so the second round meets whatever state the odd answers of the first one
  // left.
  for (const round of [1, 2]) {
    for (const type of types) expect(() => store.dispatch({ ...action, type, round })).not.toThrow();
  }
});
