import type { RefObject } from 'react';
import type { PostActions, PostListHandle } from '../shared/actions/types';

/**
 * - `fill`: ask for the first page if there are no rows.
 * - `reload`: go to the top and ask for the first page, also when there are rows.
 * - `toTop`: only go to the top.
 */
export type VisitTask = 'fill' | 'reload' | 'toTop';

/** What the page that is shown is asked to do. An object, so that the same task can be given again. */
export interface Visit {
  task: VisitTask;
}

export interface PageProps {
  /** Null for the pages that are not shown. */
  visit: Visit | null;
  actions: PostActions;
  /** The list that is shown puts itself here. */
  shownList: RefObject<PostListHandle | null>;
}
