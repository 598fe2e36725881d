// @ts-nocheck: its actions and answers have no types yet

import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { createReducer, type Handler } from '@/core/store/createReducer';

declare global {
  interface Actions {
    [actionType.BLOCL_LIST]: { payload?: Todo; response?: Todo; data?: Todo };
    [actionType.BLOCL_LIST_VERSION]: { payload?: Todo; response?: Todo; data?: Todo };
    [actionType.BLOCL_BE_LIST]: { payload?: Todo; response?: Todo; data?: Todo };
    [actionType.BLOCL_BE_VERSION]: { payload?: Todo; response?: Todo; data?: Todo };
  }
}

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

const takeUsers =
  (key: 'blockList' | 'blockBeList'): Handler<BlockState> =>
  (state, { payload }) => {
    const users = payload?.data?.users;
    return users?.length > 0 ? state.set(key, List(users)) : state;
  };

const takeVersion =
  (key: 'blockVersion' | 'beBlockVersion'): Handler<BlockState> =>
  (state, { payload }) => {
    const version = payload?.data?.version;
    return version ? state.set(key, version) : state;
  };

export const blockReducer = createReducer<BlockState>(BlockState(), {
  [actionType.BLOCL_LIST]: takeUsers('blockList'),
  [actionType.BLOCL_LIST_VERSION]: takeVersion('blockVersion'),
  [actionType.BLOCL_BE_LIST]: takeUsers('blockBeList'),
  [actionType.BLOCL_BE_VERSION]: takeVersion('beBlockVersion'),
  [actionType.USER_LOGOUT]: () => BlockState(),
});
