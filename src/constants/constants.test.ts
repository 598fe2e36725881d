import { actionType, legacyActionTypes, newActionTypes } from './actionTypes';
import { analyticsEvents } from './analyticsEvents';
import { apiPaths } from './apiPaths';
import { Constant } from './constant';
import { sceneNames, storageKeys } from './storageKeys';

test.each([
  ['actionType', actionType, 434, 281],
  ['legacyActionTypes', legacyActionTypes, 204, 11],
  ['newActionTypes', newActionTypes, 119, 119],
  ['Constant', Constant, 295, 134],
  ['apiPaths', apiPaths, 310, 0],
  ['analyticsEvents', analyticsEvents, 147, 5],
  ['storageKeys', storageKeys, 49, 43],
  ['sceneNames', sceneNames, 36, 0],
])('%s is complete', (_name, table, size, sameAsName) => {
  const entries = Object.entries(table);
  expect(entries.length).toBeGreaterThanOrEqual(size);
  expect(entries.filter(([name, value]) => name === value).length).toBeGreaterThanOrEqual(sameAsName);
  expect(entries.filter(([, value]) => value === undefined || value === '')).toEqual([]);
});

test('every action type belongs to one name', () => {
  const names = new Map<string, string>();
  for (const table of [actionType, legacyActionTypes, newActionTypes]) {
    for (const [name, type] of Object.entries(table)) {
      expect(names.get(type) ?? name).toBe(name);
      names.set(type, name);
    }
  }
  expect(names.size).toBe(607);
});

test('names whose value is not what one would guess', () => {
  expect([
    legacyActionTypes.ACCEPT_FRIEND_REQUEST,
    actionType.ACCEPT_FRIEND_REQUEST,
    actionType.RECREATION_KTV_DATA,
    legacyActionTypes.ACTION_UPDATE_INTOP,
    legacyActionTypes.UPDATE_AUDIO_MAIN_TABS,
    actionType.SHARE_CONFIG_DATA,
    Constant.ACTION_ENTER_ROOM,
    Constant.ACTION_LOACL_MUSIC_UPLOAD_STATUS,
    storageKeys.COUNTRY_DATA,
  ]).toEqual([
    'accept_friend_request',
    'ACCEPT_FRIEND_REQUEST',
    'recreation_ktv_data',
    'action_update_inTop',
    'AUDIO_MAIN_TABS',
    'SHARE_CONFIG',
    'enterRoom',
    'ACTION_LOCAL_MUSIC_UPLOAD_STATUS',
    'country_data',
  ]);
});
