/*
 * Guards the shared name tables against slips in their values: empty ones, an action type claimed
 * by two names, and spellings that differ from their names.
 */
import { actionType, legacyActionTypes, newActionTypes } from './actionTypes';
import { analyticsEvents } from './analyticsEvents';
import { apiPaths } from './apiPaths';
import { Constant } from './constant';
import { sceneNames, storageKeys } from './storageKeys';

test.each(
  Object.entries({
    actionType,
    legacyActionTypes,
    newActionTypes,
    Constant,
    apiPaths,
    analyticsEvents,
    storageKeys,
    sceneNames,
  }),
)('%s has no empty value', (_name, table) => {
  // Zero passes, as `YOUTUBE_DISPLAYMODE` needs; comparing with an empty list makes a failure
  // print the offending pairs.
  expect(Object.entries(table).filter(([, value]) => value === undefined || value === '')).toEqual([]);
});

test('every action type belongs to one name', () => {
  const names = new Map<string, string>();
  for (const table of [actionType, legacyActionTypes, newActionTypes]) {
    for (const [name, type] of Object.entries(table)) {
      // A type not seen before compares the name with itself and passes; a repeat, even from
      // another table, must carry the same name.
      expect(names.get(type) ?? name).toBe(name);
      names.set(type, name);
    }
  }
});

test('names whose value is not what one would guess', () => {
  // Both lists pair up by position, so a name added here needs its literal value at the same place
  // below.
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
