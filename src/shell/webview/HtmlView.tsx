import { useRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { NavigationManager } from '@/core/routing/linkRouter';
import { navigateByLink } from '@/core/routing/navigationService';
import type { ScreenNavigation } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_HEIGHT, NAV_PADDING, webPageEnd } from '@/core/utils/sizes';
import { isTrue } from '@/core/utils/values';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { KeyboardRoom } from '@/ui/page/KeyboardRoom';
import { PageHeader } from '@/ui/page/PageHeader';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { COLOR_1F1F1F, COLOR_FFFFFF } from '@/ui/theme/theme';
import { readPageRequest } from '@/ui/webPage/pageMessages';
import { usePageEvents } from '@/ui/webPage/usePageEvents';
import {
  type WebMessageEvent,
  type WebNavigationState,
  WebPage,
  type WebViewHandle,
} from '@/ui/webPage/WebPage';
import { htmlViewActions, type PageFrame, type RightButton } from './htmlViewActions';
import { pageUrlOf, titleInUrl } from './pageUrl';
import { RightButtons } from './RightButtons';

declare global {
  interface RouteParams {
    HtmlView: HtmlViewParams;
  }
}

export interface HtmlViewParams {
  /** In full, or a path on the API server. */
  url: string;
  /** False keeps the access token from the page in any case. */
  needToken?: boolean;
  /** A floating back button stands in for the header. */
  noTitleBar?: boolean;
  hideBack?: boolean;
  /** Ground of the header; "transparent" lays it over the page, without a title. */
  titleColor?: string;
  /** On Android, fills the place of the status bar while there is no header. */
  statusBarColor?: string;
  from?: string;
}

interface Props {
  route: { params?: HtmlViewParams };
  navigation: ScreenNavigation;
}

const DARK_TEXT = '#362305';
const reloadButton: RightButton = { type: 'reload', icon: iconGlyphs.reload };

/** A web page of the service as a screen of the app. */
export default function HtmlView({ route, navigation }: Props) {
  const { url = '', needToken = true, titleColor, statusBarColor, from } = route.params ?? {};
  const noTitleBar = isTrue(route.params?.noTitleBar);
  const hideBack = isTrue(route.params?.hideBack);
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ userInfoReducer }) => userInfoReducer.data);
  const isDark = useAppSelector(({ appTheme }) => appTheme.profileMode === Constant.DARK);

  const [address] = useState(() => pageUrlOf(url, String(needToken) !== 'false'));
  const [title, setTitle] = useState(() => titleInUrl(address));
  const [isHeaderHidden, setHeaderHidden] = useState(false);
  const [backColor, setBackColor] = useState('#555555');
  const [rightButtons, setRightButtons] = useState([reloadButton]);
  const [hasLoaded, setHasLoaded] = useState(false);

  const view = useRef<WebViewHandle>(null);
  const back = useRef({ inPage: false, closes: false, isBlocked: false }).current;

  const closeSelf = useCloseSelf();
  const close = () => onPress(closeSelf);
  const goBack = () => {
    if (back.inPage && !back.closes && view.current) view.current.goBack();
    else close();
  };
  const postMessage = (message: object) => view.current?.postMessage(JSON.stringify(message));

  const frame: PageFrame = {
    close,
    closeOnBack: () => {
      back.closes = true;
    },
    blockBackKey: () => {
      back.isBlocked = true;
    },
    hideHeader: () => setHeaderHidden(true),
    setBackColor,
    setRightButtons: (buttons) => setRightButtons([...buttons, reloadButton]),
  };

  usePageEvents(postMessage, () => {
    back.isBlocked = false;
  });

  useMount(() => {
    // Any other value would bring the gesture to Android too, where it takes drags from the page.
    if (from === Constant.GAME_TYPE_GAME_HALL) navigation.setOptions({ gestureEnabled: false });
  });
  useBackKey(() => {
    if (!back.isBlocked) goBack();
    return true;
  });

  const serve = ({ nativeEvent }: WebMessageEvent) => {
    const request = readPageRequest(nativeEvent.data);
    if (!request || !Object.hasOwn(htmlViewActions, request.action)) return;
    htmlViewActions[request.action]?.(request, {
      user,
      dispatch,
      openScreen: navigateByLink,
      postMessage,
      pageAddress: nativeEvent.url,
      frame,
    });
  };

  const follow = (state: WebNavigationState) => {
    back.inPage = state.canGoBack;
    // Pages without a title of their own report their address, or nothing.
    if (state.title && !state.title.includes('http')) setTitle(state.title);
  };

  const pressRight = ({ type, goto, source }: RightButton) => {
    if (type === 'reload') view.current?.reload();
    else if (goto) NavigationManager.navigationTool(null, goto, dispatch, user, source, navigateByLink);
  };

  const isTransparent = titleColor === 'transparent';
  const headerColor = isTransparent ? DARK_TEXT : '#fff';
  const hasHeader = !noTitleBar && !isHeaderHidden;
  const hasFloatingBack = noTitleBar && !hideBack;
  const needsStatusBar = !isIOS() && !hasHeader && !!statusBarColor;
  return (
    <View style={[styles.page, !hasLoaded && { backgroundColor: isDark ? COLOR_1F1F1F : COLOR_FFFFFF }]}>
      {hasHeader ? (
        <PageHeader
          title={isTransparent ? undefined : title}
          onPressLeft={goBack}
          containerStyle={isTransparent ? styles.overPage : titleColor && { backgroundColor: titleColor }}
          themeTextStyle={{ color: headerColor }}
          rightComponent={() => (
            <RightButtons buttons={rightButtons} color={headerColor} onPress={pressRight} />
          )}
        />
      ) : null}
      {/* On iOS the web view makes room itself. */}
      <KeyboardRoom enabled={!isIOS()}>
        <View style={[styles.web, webPageEnd, needsStatusBar && statusBarPlace(statusBarColor)]}>
          <WebPage
            ref={view}
            url={address}
            onMessage={serve}
            onLoadEnd={() => {
              setHasLoaded(true);
              postMessage({ action: 'onLoadEnd' });
            }}
            onNavigationStateChange={follow}
            // A page that draws its own way back has none when it fails to load.
            onClose={hasHeader || hasFloatingBack ? undefined : close}
            style={styles.page}
          />
        </View>
      </KeyboardRoom>
      {hasFloatingBack ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={tranlationText('返回')}
          onPress={goBack}
          style={[styles.back, { height: NAV_HEIGHT, paddingTop: NAV_PADDING }]}
        >
          {isHeaderHidden ? null : (
            <Text style={[styles.backGlyph, { color: backColor }]}>{iconGlyphs.back}</Text>
          )}
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const statusBarPlace = (backgroundColor: string): ViewStyle => ({ backgroundColor, paddingTop: NAV_PADDING });

const styles = StyleSheet.create({
  page: { flex: 1 },
  web: { flex: 1, overflow: 'hidden' },
  overPage: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: scaleSizeW(750),
    zIndex: 1,
    backgroundColor: 'transparent',
  },
  back: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: scaleSizeW(88),
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  backGlyph: { fontFamily: 'iconfont', fontSize: setSpText(36) },
});
