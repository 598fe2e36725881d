import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import type { ServerRecord } from '@/core/platform/hostTypes';
import type { Answered } from '@/core/store/types';
import { readRows } from '../answers';
import { createReducer } from '../createReducer';

declare global {
  interface Endpoints {
    [apiPaths.API_ANNOUCEMENT_LIST]: { body: Todo; data: Todo; others: Todo };
  }
  interface Actions {
    [actionType.ANNOUNCEMENT_LIST]: Answered<typeof apiPaths.API_ANNOUCEMENT_LIST>;
  }
}

export interface AnnouncementFields {
  announcementList: List<ServerRecord>;
  /** The whole answer; its `version` tells whether the user has seen it. */
  announcementData: (ServerRecord & { version?: number }) | null;
}

const AnnouncementState = Record<AnnouncementFields>(
  { announcementList: List(), announcementData: null },
  'AnnouncementState',
);

export const announcementReducer = createReducer<RecordOf<AnnouncementFields>>(AnnouncementState(), {
  [actionType.ANNOUNCEMENT_LIST]: (state, { response }) => {
    const data = response?.data;
    return data
      ? state.merge({ announcementList: List(readRows(data.docs) ?? []), announcementData: data })
      : state;
  },
});
