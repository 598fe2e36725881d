import {
  onShareMessage,
  openFamilyInfo,
  rnEnterNativeRoom,
  sendMessageToNative,
} from '@/core/host/rnToNativeUtils';
import { FOREIGN_PAGE, NavigationManager } from '@/core/routing/linkRouter';
import type { AppDispatch } from '@/core/store/types';
import { queryFriends, seenWithin } from '@/socialData/localDatabase';
import type { SignedInUser } from '@/socialData/serverUser';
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

/** A frame that a page has made itself may have no address. */
const isForeign = (pageAddress = ''): boolean => !isOwnPage(pageAddress);

/** What the link router is told about the page that asks for a link. */
export const linkSourceOf = (pageAddress?: string): string => (isForeign(pageAddress) ? FOREIGN_PAGE : '');

/** What every page of the service may ask, wherever the app shows it. Views add actions of their own. */
export const commonPageActions: { readonly [action: string]: PageAction } = {
  showUserInfo: ({ params }, { openScreen }) => openScreen('PersonalInfo', { userId: params?.user_id || '' }),

  SHOW_YOURSELF: (request) => sendMessageToNative(JSON.stringify({ ...request, type: 'RN_Native' })),

  ACTION_SHOW_FAMILY_INFO: ({ params }) => {
    if (params?.group_id) openFamilyInfo(params.group_id);
  },

  enterAudioRoom: ({ params }) => {
    if (params) rnEnterNativeRoom(params.roomId ?? '', '', params.roomType);
  },

  openShareModal: (request) => sendMessageToNative(JSON.stringify(request)),

  ACTION_SHARE_APP: (_request, { user }) => onShareMessage(user?.name || ''),

  ACTION_APP_GO_TO: ({ params }, { dispatch, user, pageAddress }) => {
    if (params?.url && typeof params.url === 'string')
      NavigationManager.navigationTool(null, params.url, dispatch, user, linkSourceOf(pageAddress));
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
