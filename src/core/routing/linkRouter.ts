import { isWebAddress, mayGetToken } from '@/core/api/ownHost';
import { toast } from '@/core/host/toast';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { updateShareToSquareData } from '@/core/store/state/appActions';
import { handeNotifyConfig } from '@/core/store/state/configActions';
import type { PendingLink } from '@/core/store/state/configReducer';
import type { AppDispatch } from '@/core/store/types';
import { parseQueryString } from '@/core/utils/commonUtils';
import { type LinkContext, type LinkUser, linkActions, type ScreenOpener } from './linkActions';
import { sendLinkCommand } from './linkEnvelope';
import { push, showRemindTourist } from './navigation';

/** The `source` of a link that a page outside the service asks for. */
export const FOREIGN_PAGE = 'foreignPage';

/** A home screen is up, so that links may run. */
let initPageReady = false;

/**
 * Turns in-app links into a screen, a tab, a web page or a command to the host. A link is a text whose
 * query says what to do: "action=showUserInfo&user_id=7". Links come from the server, from web pages and from
 * notifications, so none may raise, and none may choose who sees the access token.
 */
export const NavigationManager = {
  /**
   * Routes one link. `kind` is 1 for an in-app action and 2 for a web page; without it the link says so.
   * A link waits in the store until a home screen is up, unless it carries "needLogin=false".
   */
  navigationTool(
    kind: number | string | null | undefined,
    link: string | null | undefined,
    dispatch?: AppDispatch | null,
    user?: LinkUser | null,
    source = '',
    openScreen?: ScreenOpener | null,
    popData: ServerRecord = {},
    allParams: ServerRecord = {},
  ): void {
    try {
      const query = parseQueryString(link);
      if (dispatch) {
        const waits = query.needLogin !== 'false' && !initPageReady;
        dispatch(handeNotifyConfig(waits ? { type: kind, url: link, source, popData, allParams } : null));
        if (waits) return;
      }
      if (query.disableTourists === 'true' && user?.isTourist) return;

      const effectiveKind =
        typeof kind === 'number' && kind !== 0
          ? kind
          : Number.parseInt(query.jump_type || query.type || '1', 10);
      const isForeign = source === FOREIGN_PAGE;
      const context: LinkContext = { query, dispatch, user, openScreen, popData, allParams, isForeign };
      if (effectiveKind === 1) {
        linkActions.get(query.action ?? '')?.(context);
      } else if (effectiveKind === 2 && link) {
        openWebPage(link, context);
      }
    } catch {
      // a broken link does nothing
    }
  },

  /** A home screen is up: runs the link that waited for it. */
  checkHandeNotifyMessage(
    pending: PendingLink | null | undefined,
    dispatch?: AppDispatch | null,
    user?: LinkUser | null,
  ): void {
    initPageReady = true;
    if (!pending) return;
    const { type, url, source, popData, allParams } = pending;
    NavigationManager.navigationTool(type, url, dispatch, user, source, null, popData, allParams);
  },

  /** After a sign-out links wait for the next home screen. */
  resetInitStatus(): void {
    initPageReady = false;
  },

  sendMessageToNative: sendLinkCommand,

  /** Opens the post composer with what the host shares; a tourist signs in first and the content waits. */
  handelShareToSquare(
    isTourist = true,
    dispatch?: AppDispatch | null,
    shareParams?: ServerRecord | null,
  ): void {
    if (!dispatch || !shareParams) {
      toast('分享到广场参数错误');
    } else if (isTourist) {
      showRemindTourist();
    } else {
      push('PushMoment', { shareParams, isShareToSquare: true });
      dispatch(updateShareToSquareData());
    }
  },
};

function openWebPage(url: string, { query, isForeign }: LinkContext): void {
  // The host's view may be able to load a local file, or one of the host's own links.
  if (isForeign && !isWebAddress(url)) return;
  sendLinkCommand(
    {
      url,
      needToken: !isForeign && mayGetToken(url),
      noTitleBar: query.noTitleBar === 'true',
      webType: query.webType || 'normal',
    },
    'ACTION_OPEN_WEBVIEW',
  );
}
