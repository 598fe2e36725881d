import { queryFriends, seenWithin } from '@/socialdata/localDatabase';
import type { SignedInUser } from '@/socialdata/serverUser';
import type { AppDispatch } from '@/store/types';
import {
  onShareMessage,
  openFamilyInfo,
  rnEnterNativeRoom,
  sendMessageToNative,
} from '@/support/common/rnToNativeUtils';
import { parseQueryString } from '@/utils/commonUtils';
import { NavigationManager } from '@/utils/linkRouter';
import { isOwnPage } from './pageAddress';
import type { PageRequest } from './pageMessages';

export type OpenScreen = (name: string, params?: { [name: string]: unknown }) => void;

/** What the actions of a page work with. */
export interface PageContext {
  user?: SignedInUser | null;
  dispatch: AppDispatch;
  openScreen: OpenScreen;
  /** Answers the page, if it is still there. */
  postMessage: (message: object) => void;
  /** Where the page is, as far as its message tells. */
  pageAddress?: string;
}

export type PageAction<Context = PageContext> = (request: PageRequest, context: Context) => void;

const isForeign = (pageAddress?: string): boolean => !!pageAddress && !isOwnPage(pageAddress);

/** The link action "openNativePage" runs any command of the host: only the service's own pages may ask for it. */
export const mayFollowLink = (link: unknown, pageAddress?: string): boolean =>
  typeof link === 'string' && !(isForeign(pageAddress) && parseQueryString(link).action === 'openNativePage');

/** What every page of the service may ask, wherever the app shows it. Views add actions of their own. */
export const commonPageActions: { readonly [action: string]: PageAction } = {
  showUserInfo: ({ params }, { openScreen }) => openScreen('PersonalInfo', { userId: params?.user_id || '' }),

  SHOW_YOURSELF: (request) => sendMessageToNative(JSON.stringify({ ...request, type: 'RN_Native' })),

  ACTION_SHOW_FAMILY_INFO: ({ params }) => {
    if (params?.group_id) openFamilyInfo(params.group_id);
  },

  enterAudioRoom: ({ params }) => {
    if (params) rnEnterNativeRoom(params.roomId, '', params.roomType);
  },

  openShareModal: (request) => sendMessageToNative(JSON.stringify(request)),

  ACTION_SHARE_APP: (_request, { user }) => onShareMessage(user?.name || ''),

  ACTION_APP_GO_TO: ({ params }, { dispatch, user, pageAddress }) => {
    if (params?.url && mayFollowLink(params.url, pageAddress))
      NavigationManager.navigationTool(null, params.url, dispatch, user);
  },

  ACTION_QUERY_FRIENDS_IN_TIME: ({ action, params }, { postMessage, pageAddress }) => {
    // The friends are the user's own business: pages of other hosts don't learn them.
    if (!params?.within || isForeign(pageAddress)) return;
    queryFriends(seenWithin(Number(params.within)), params.objectKey, params.maxResults).then(
      (list) => postMessage({ action, params: { list } }),
      () => postMessage({ action, params: { list: [] } }),
    );
  },
};
