/*
 * Keeps who the user blocks and who blocks the user, each list with a version number beside it.
 * Lists and versions arrive in separate actions, so a version can change while its list stays as
 * it was. Two handler factories serve both directions and differ only in the field they write.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { createReducer } from '@/core/store/createReducer';

declare global {
  interface Actions {
    [actionType.BLOCL_LIST]: UsersTold;
    [actionType.BLOCL_LIST_VERSION]: VersionTold;
    [actionType.BLOCL_BE_LIST]: UsersTold;
    [actionType.BLOCL_BE_VERSION]: VersionTold;
  }
}

type UsersTold = { payload?: { data?: { users?: readonly ServerRecord[] } } };
type VersionTold = { payload?: { data?: { version?: number } } };

export interface BlockFields {
  /** Users whom the user blocks. */
  blockList: List<ServerRecord>;
  blockVersion: number;
  /** Users who block the user. */
  blockBeList: List<ServerRecord>;
  beBlockVersion: number;
}

const BlockState = Record<BlockFields>(
  { blockList: List(), blockVersion: 0, blockBeList: List(), beBlockVersion: 0 },
  'BlockState',
);

export type BlockState = RecordOf<BlockFields>;

/**
 * An answer with a missing or empty list returns the same state object, so the list already held
 * stays.
 */
const takeUsers =
  (key: 'blockList' | 'blockBeList') =>
  (state: BlockState, { payload }: UsersTold) => {
    const users = payload?.data?.users;
    return users?.length ? state.set(key, List(users)) : state;
  };

/**
 * A missing version and version 0 both leave the held number alone; 0 is also the value before any
 * version was told.
 */
const takeVersion =
  (key: 'blockVersion' | 'beBlockVersion') =>
  (state: BlockState, { payload }: VersionTold) => {
    const version = payload?.data?.version;
    return version ? state.set(key, version) : state;
  };

export const blockReducer = createReducer<BlockState>(BlockState(), {
  [actionType.BLOCL_LIST]: takeUsers('blockList'),
  [actionType.BLOCL_LIST_VERSION]: takeVersion('blockVersion'),
  [actionType.BLOCL_BE_LIST]: takeUsers('blockBeList'),
  [actionType.BLOCL_BE_VERSION]: takeVersion('beBlockVersion'),
  // A fresh record drops both lists and both versions, so the next user starts with none of them.
  [actionType.USER_LOGOUT]: () => BlockState(),
});
