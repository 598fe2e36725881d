import { useRef, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/core/routing/routes';
import { onPress } from '@/core/utils/press';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { EmptyFace } from '@/ui/list/faces';
import { Page } from '@/ui/page/Page';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { usePageEvents } from '@/ui/webPage/usePageEvents';
import { type WebNavigationState, WebPage, type WebViewHandle } from '@/ui/webPage/WebPage';

declare global {
  interface RouteParams {
    SquareHtml: { url: string };
  }
}

/** Any other scheme, a script's too, becomes a harmless part of the address. */
const addressOf = (url: string) => (/^https?:\/\//i.test(url) ? url : `http://${url}`);

/** A link out of a post: the page gets no token and no channel into the app. */
export default function SquareHtml({ route }: ScreenProps<'SquareHtml'>) {
  const url = route.params?.url;
  const page = useRef<WebViewHandle>(null);
  const canGoBack = useRef(false);
  const [title, setTitle] = useState('网页链接');
  const close = useCloseSelf();

  usePageEvents(
    (message) => page.current?.postMessage(JSON.stringify(message)),
    () => {},
  );
  // A video in the full screen leaves the status bar hidden.
  useMount(() => () => StatusBar.setHidden(false));

  const follow = (state: WebNavigationState) => {
    canGoBack.current = state.canGoBack;
    if (state.title && !state.title.includes('http')) setTitle(state.title);
  };

  return (
    <Page
      title={title}
      rightIcon={iconGlyphs.reload}
      onPressRight={() => page.current?.reload()}
      onPressLeft={() => (canGoBack.current ? page.current?.goBack() : onPress(close))}
    >
      {url && typeof url === 'string' ? (
        <WebPage ref={page} plain url={addressOf(url)} onNavigationStateChange={follow} style={styles.page} />
      ) : (
        <EmptyFace />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
