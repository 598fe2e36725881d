/*
 * Tells the type checker what the requests for topics send and what their answers carry, and ties
 * the answer actions to their endpoints. The declarations merge into the global `Endpoints` and
 * `Actions`, from which the reducer's handlers get their types. Nothing here exists at run time,
 * so the shape of an answer still has to be checked when it is read.
 */
import type { actionType } from '@/constants/actionTypes';
import type { apiPaths } from '@/constants/apiPaths';
import type { Answered } from '@/core/store/types';
import type { PageAsked, PageCounts } from './countedPages';
import type { SubjectFields, SubjectTabFields } from './records';

declare global {
  interface Endpoints {
    [apiPaths.API_SUBJECT_TOP_SUBJECT_LIST]: {
      body: PageAsked & { subject_id: string };
      data: (SubjectPage & { topSubjects?: Partial<SubjectTabFields>[] }) | null;
      /**
       * The tab that asked; the reducer builds the keys of the page's entries from its `_id`.
       */
      others: SubjectTabFields;
    };
    [apiPaths.API_SUBJECT_SUBSCRIBE_LIST]: {
      body: PageAsked;
      data: (PageCounts & { subscribedSubjects?: ServerSubject[] }) | null;
    };
    [apiPaths.API_SEARCH_SUBJECT]: { body: { keyword: string }; data: { subjects?: ServerSubject[] } | null };
    /**
     * The rows lie one level deeper than those of the official topics below.
     */
    [apiPaths.API_FEED_SUBJECT_LIST_HOT]: { data: { data?: ServerSubject[] } | null };
    [apiPaths.API_FEED_SUBJECT_LIST_OFFICIAL]: { data: ServerSubject[] | null };
  }
  interface Actions {
    [actionType.UPDATE_SUBJECT_LIST]: Answered<typeof apiPaths.API_FEED_SUBJECT_LIST_NORMAL>;
    [actionType.UPDATE_SUBJECT_TOP_LIST]: Answered<typeof apiPaths.API_SUBJECT_TOP_SUBJECT_LIST>;
    [actionType.UPDATE_SUBJECT_SUBSCRIBE_LIST]: Answered<typeof apiPaths.API_SUBJECT_SUBSCRIBE_LIST>;
    [actionType.UPDATE_SEARCH_SUBJECT_LIST]: Answered<typeof apiPaths.API_SEARCH_SUBJECT>;
    [actionType.UPDATE_HOT_SUBJECT_LIST]: Answered<typeof apiPaths.API_FEED_SUBJECT_LIST_HOT>;
    [actionType.UPDATE_OFFICIAL_SUBJECT_LIST]: Answered<typeof apiPaths.API_FEED_SUBJECT_LIST_OFFICIAL>;
  }
}

/**
 * Any field may be absent, which is why the search fills in a missing `status` itself.
 */
export type ServerSubject = Partial<SubjectFields>;

interface SubjectPage extends PageCounts {
  datas?: ServerSubject[];
}
