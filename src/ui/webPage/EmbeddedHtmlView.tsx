import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { requireGetParam } from '@/core/api/queryText';
import { simpleApi } from '@/core/api/simpleApi';
import { onStatistics } from '@/core/host/rnToNativeUtils';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { useAppDispatch } from '@/core/store/connect';
import { showNewbieGuide } from '@/core/store/state/appActions';
import { touristLoginResetAppUI } from '@/core/store/state/configActions';
import type { SignedInUser } from '@/socialData/serverUser';
import { getUserInfo } from '@/socialData/state/userActions';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { commonPageActions, type OpenScreen, type PageAction, type PageContext } from './pageActions';
import { fullPageAddress, identityNames, isOwnPage } from './pageAddress';
import { readPageRequest } from './pageMessages';
import { type WebMessageEvent, WebPage, type WebViewHandle } from './WebPage';

export interface EmbeddedHtmlViewHandle {
  postMessage(message: unknown): void;
  _onReloadButton(): void;
  /** Whether the page that shows now, after any links followed, may be told the access token. */
  showsOwnPage(): boolean;
}

export interface EmbeddedHtmlViewProps {
  ref?: Ref<EmbeddedHtmlViewHandle>;
  /** In full, or a path on the API server. Later changes count only with `needRefreshUrl`. */
  url: string;
  userInfo?: SignedInUser | null;
  navigate?: OpenScreen;
  headers?: Record<string, string>;
  /** Further entries of the address, for `needRefreshUrl`. */
  params?: { [name: string]: unknown };
  /** Loads the page anew when `params` or the user's token change. */
  needRefreshUrl?: boolean;
  /** The screen to come back to after a sign-in that the page asks for. */
  currentPageKey?: string;
  onClose?: (params?: ServerRecord) => void;
  /** Takes all messages of the page; the actions below are then not served. */
  onMessage?: (event: WebMessageEvent) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the page inside, which is at least 200 points high without it. */
  pageStyle?: StyleProp<ViewStyle>;
}

const NAVIGATION_INTERVAL = 1000;

/** A page of the service inside a screen of the app. */
export function EmbeddedHtmlView(props: EmbeddedHtmlViewProps) {
  const { ref, url, userInfo, navigate, headers, params, needRefreshUrl = false } = props;
  const dispatch = useAppDispatch();
  const [address] = useState(() => firstAddress(url, tokenOf(userInfo)));
  const view = useRef<WebViewHandle>(null);
  const shownAddress = useRef(address);
  const openScreen = useThrottle<OpenScreen>((...screen) => navigate?.(...screen), NAVIGATION_INTERVAL);

  const postMessage = (message: unknown) => {
    if (message) view.current?.postMessage(JSON.stringify(message));
  };
  useImperativeHandle(ref, () => ({
    postMessage,
    _onReloadButton: () => view.current?.reload(),
    showsOwnPage: () => isOwnPage(shownAddress.current),
  }));

  const serve = ({ nativeEvent }: WebMessageEvent) => {
    const request = readPageRequest(nativeEvent.data);
    if (!request || !Object.hasOwn(actions, request.action)) return;
    actions[request.action]?.(request, {
      user: userInfo,
      dispatch,
      openScreen,
      postMessage,
      pageAddress: nativeEvent.url,
      onClose: props.onClose,
      currentPageKey: props.currentPageKey,
    });
  };
  return (
    <View style={[styles.box, props.containerStyle]}>
      <WebPage
        ref={view}
        url={needRefreshUrl ? refreshedAddress(address, params, tokenOf(userInfo)) : address}
        headers={headers}
        onMessage={props.onMessage ?? serve}
        onNavigationStateChange={(state) => {
          if (state.url) shownAddress.current = state.url;
        }}
        onClose={props.onClose && (() => props.onClose?.(undefined))}
        style={[styles.page, needsLayer() && styles.layer, props.pageStyle]}
      />
    </View>
  );
}

interface EmbeddedContext extends PageContext {
  onClose?: (params?: ServerRecord) => void;
  currentPageKey?: string;
}

const actions: { readonly [action: string]: PageAction<EmbeddedContext> } = {
  ...commonPageActions,

  ACTION_APP_GO_TO: (request, context) => {
    if (!request.params?.url) return;
    if (request.params.type === 'new_user_guid') context.dispatch(showNewbieGuide(1));
    commonPageActions.ACTION_APP_GO_TO?.(request, context);
  },

  ACTION_UPDATE_USERINFO: (_request, { dispatch, user }) => {
    const isTourist = tokenOf(user) === apiPaths.DEFAULT_ACCESS_TOKEN;
    if (user?.id && !isTourist) dispatch(getUserInfo(user.id));
  },

  ACTION_CLOSE_VIEW: ({ params }, { onClose }) => onClose?.(params),

  ACTION_GO_LOGIN: ({ params }, { openScreen, dispatch, currentPageKey }) => {
    if (params?.type !== 'register' && params?.type !== 'phone') return;
    openScreen('SplashLogin');
    dispatch(touristLoginResetAppUI({ resetApp: false, currentPageKey }));
  },

  ACTION_JS_REPORT_UMENG: ({ params }) => {
    if (params?.reportKey) onStatistics(params.reportKey);
  },
};

const tokenOf = (user?: SignedInUser | null): string => user?.token?.access_token || '';

function firstAddress(url: string, token: string): string {
  const base = fullPageAddress(url);
  const headers = simpleApi.getHeaders() ?? {};
  const entries: { [name: string]: unknown } = {};
  for (const name of identityNames) entries[name] = headers[name] ?? '';
  if (isOwnPage(base)) entries.access_token = token;
  return base + requireGetParam(entries, url.includes('?') ? '&' : '?');
}

function refreshedAddress(address: string, params: { [name: string]: unknown } | undefined, token: string) {
  const own = isOwnPage(address) ? `&access_token=${token}` : '';
  return address + requireGetParam(params, '&') + own;
}

/** Android from 6 on and iOS draw the page over its neighbours unless it has a layer of its own. */
const needsLayer = () => isIOS() || (Platform.OS === 'android' && Number(Platform.Version) >= 23);

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden', backgroundColor: 'transparent' },
  page: { flex: 1, minHeight: 200, backgroundColor: 'transparent' },
  layer: { opacity: 0.99 },
});
