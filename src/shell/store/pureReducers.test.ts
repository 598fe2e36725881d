/*
 * Dispatches every action type that the slices handle to one store, then checks what left it: no
 * write through DB.put, and no host message but one kind.
 */
import { legacyActionTypes } from '@/constants/actionTypes';
import { DB } from '@/core/storage';
import { createTestStore, installHost, settled } from '@/testing';
import { slices } from './slices';

/** Something for each action that the host or the storage hears of. */
const payload = { theme: 'starry', version: 1, keyId: 'me', param: { item: { _id: 'post' } } };
/**
 * These two types get a list as payload instead of the common object.
 */
const lists: { [type: string]: readonly string[] | undefined } = {
  [legacyActionTypes.ACTION_REMARK_REMOVE]: ['friend'],
  [legacyActionTypes.ACTION_INTOP_REMOVE]: ['friend'],
};

test('reducers tell neither the host nor the storage anything, but for the table of room types', async () => {
  const host = installHost();
  const put = jest.spyOn(DB, 'put');
  const store = createTestStore();
  for (const type of Object.values(slices).flatMap(({ handlers }) => Object.keys(handlers))) {
    store.dispatch({ type, payload: lists[type] ?? payload, data: {} });
  }
  // Effects may start later than the dispatch, so they get time before the checks.
  await settled();
  expect(put).not.toHaveBeenCalled();
  // Sets ignore repeats, but the message must come at least once.
  expect(new Set(host.messages.map(({ action }) => action))).toEqual(new Set(['UPDATE_ALL_ZUVOVERE_TYPES']));
});
