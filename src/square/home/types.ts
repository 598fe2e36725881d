import type { RefObject } from 'react';
import type { PostActions, PostListHandle } from '../shared/actions/types';

/** What the page that is shown is asked to do; each new object is a new request. The other pages get null. */
export interface Visit {
  /** Go to the top and, with `load`, ask for the first page, also when there are rows. */
  force: boolean;
  load: boolean;
}

export interface PageProps {
  visit: Visit | null;
  actions: PostActions;
  /** The list that is shown puts itself here. */
  shownList: RefObject<PostListHandle | null>;
}
