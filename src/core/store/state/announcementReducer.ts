/*
 * Reduces the server's announcement list into state in two forms: the rows as an immutable List,
 * and the whole answer beside it, which still carries `version`. The global declarations tie the
 * endpoint's answer to the action, so `response` in the reducer is typed by the path.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import type { Answered } from '@/core/store/types';
import { readRows } from '../answers';
import { createReducer } from '../createReducer';

declare global {
  interface Endpoints {
    [apiPaths.API_ANNOUCEMENT_LIST]: { data: Announcements | null };
  }
  interface Actions {
    [actionType.ANNOUNCEMENT_LIST]: Answered<typeof apiPaths.API_ANNOUCEMENT_LIST>;
  }
}

export interface Announcement {
  /** A picture card; without it a text card. */
  img?: string;
  type?: number;
  jump_url?: string;
  custom_style?: { title?: string; title_color?: string; message?: string; message_color?: string };
}

interface Announcements {
  docs?: Announcement[];
  /** Tells whether the user has seen them. */
  version?: number;
}

export interface AnnouncementFields {
  announcementList: List<Announcement>;
  announcementData: Announcements | null;
}

const AnnouncementState = Record<AnnouncementFields>(
  { announcementList: List(), announcementData: null },
  'AnnouncementState',
);

export const announcementReducer = createReducer<RecordOf<AnnouncementFields>>(AnnouncementState(), {
  [actionType.ANNOUNCEMENT_LIST]: (state, { response }) => {
    const data = response?.data;
    // An answer without data returns the same state, so the last list stays. Data without rows
    // does count: { version: 3 } empties the list and becomes `announcementData`.
    return data
      ? state.merge({ announcementList: List(readRows(data.docs) ?? []), announcementData: data })
      : state;
  },
});
