/*
 * Adds the activity endpoints and the actions that carry their answers to the global `Endpoints`
 * and `Actions` maps. An endpoint entry types the request body and, where the answer is used, its
 * data; an action entry points to its endpoint through `Answered`. That is how the reducer gets
 * typed `body` and `data` from an action type alone. Nothing here exists at run time.
 */
import type { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import type { Answered } from '@/core/store/types';
import type { squareExtraActionTypes } from '@/features/square/state/records';
import type { ActivityFields, ActivityModelFields, ActivityRow, RecruitUserModelFields } from './Activity';

/**
 * The imports make this a module, so the interfaces have to be reopened globally to merge with the
 * shared ones.
 */
declare global {
  interface Endpoints {
    /**
     * The reducer files the answer to `get_type` 2 under `myParticipateList` and the others under
     * `myActivityList`.
     */
    [apiPaths.API_NOTIFY_FROM_USER_LIST]: {
      body: PageAsked & { get_type: 1 | 2 | 3 };
      data: Page<ActivityRow> | null;
    };
    [apiPaths.API_NOTIFY_MODEL_LIST]: { data: Partial<ActivityModelFields>[] | null };
    /**
     * No `data`: the reducer removes the activity by the id in the request.
     */
    [apiPaths.API_NOTIFY_FROM_USER_DELETE]: { body: OneActivity };
    [apiPaths.API_NOTIFY_FROM_USER_UPDATE_IN_ROOM]: {
      body: OneActivity & Pick<ActivityFields, 'room_id' | 'in_room'>;
    };
    [apiPaths.API_NOTIFY_GET_ACTIVITY_LIST]: { body: PageAsked; data: GroupedPage | null };
    [apiPaths.API_NOTIFY_FROM_USER_RECRUIT]: {
      body: PageAsked & OneActivity;
      data: Page<Partial<RecruitUserModelFields>> | null;
    };
    /**
     * `type` in the request is also what tells the reducer whether to count up or down.
     */
    [apiPaths.API_NOTIFY_FROM_USER_APPLY_OR_CANCEL]: { body: OneActivity & { type: 'apply' | 'cancel' } };
  }
  interface Actions {
    [actionType.UPDATE_NOTIFY_GET_ACTIVITY_LIST]: Answered<typeof apiPaths.API_NOTIFY_GET_ACTIVITY_LIST>;
    [actionType.UPDATE_NOTIFY_FROM_USER_LIST]: Answered<typeof apiPaths.API_NOTIFY_FROM_USER_LIST>;
    [squareExtraActionTypes.UPDATE_NOTIFY_FROM_USER_RECRUIT]: Answered<
      typeof apiPaths.API_NOTIFY_FROM_USER_RECRUIT
    >;
    [actionType.UPDATE_NOTIFY_APPLY_STATUS]: Answered<typeof apiPaths.API_NOTIFY_FROM_USER_APPLY_OR_CANCEL>;
    [actionType.DELETE_NOTIFY_FROM_USER]: Answered<typeof apiPaths.API_NOTIFY_FROM_USER_DELETE>;
    [actionType.UPDATE_NOTIFY_MODEL_LIST]: Answered<typeof apiPaths.API_NOTIFY_MODEL_LIST>;
    [actionType.UPDATE_NOTIFY_FROM_USER_IN_ROOM]: Answered<
      typeof apiPaths.API_NOTIFY_FROM_USER_UPDATE_IN_ROOM
    >;
  }
}

/**
 * The id can be null, as `_id` is in an activity that has none.
 */
export type OneActivity = { activity_id: ActivityFields['_id'] };

/** The first page is 1. */
type PageAsked = { page: number; limit: number };

/**
 * All optional, so a reader has to cope with an answer that leaves counts out.
 */
export interface PageCounts {
  total?: number;
  page?: number;
  pages?: number;
  limit?: number;
}

interface Page<Row> extends PageCounts {
  docs?: Row[];
}

/** The server groups the square's activities, each group under a name of its own. */
interface GroupedPage extends PageCounts {
  /**
   * The counts share the object with the groups, so the index type has to admit numbers. A reader
   * must check for an array before it takes a value as a group.
   */
  [group: string]: ActivityRow[] | number | undefined;
}
