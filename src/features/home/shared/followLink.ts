import { NavigationManager } from '@/core/routing/linkRouter';
import type { AppThunk } from '@/core/store/types';

/** Hands a link of the server to the link router; `kind` is 1 for an action, 2 for a web page, else the link's own. */
export const followLink =
  (kind: number | string | undefined, link: string | undefined): AppThunk =>
  (dispatch, getState) => {
    if (link) NavigationManager.navigationTool(kind, link, dispatch, getState().userInfoReducer.data);
  };
