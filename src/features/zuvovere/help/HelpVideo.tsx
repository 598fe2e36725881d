/*
 * Shows the `/blog` page of the API's host in a web view, with a spinner while it loads and a
 * picture to tap for another try when it fails. The buttons for back and reload sit in the
 * parent's header, so both actions are handed out through `ref`.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { simpleApi } from '@/core/api/simpleApi';
import { tranlationText } from '@/core/language/tranlation';
import { WebView } from '@/core/platform/webView';
import type { WebViewHandle } from '@/core/platform/webViewTypes';
import { scaleSizeW } from '@/core/utils/screen';
import { webPageEnd } from '@/core/utils/sizes';
import { Spinner } from '@/ui/controls/Spinner';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { CachedImage } from '@/ui/pictures/CachedImage';

export interface HelpVideoHandle {
  /** One web page back; from the first one, out of the screen. */
  onPressLeft(): void;
  /**
   * Does nothing while no web view is mounted.
   */
  reload(): void;
}

/** The server's video guide. It gets no token, and nobody listens to it. */
export function HelpVideo({ ref }: { ref?: Ref<HelpVideoHandle> }) {
  const closeSelf = useCloseSelf();
  const view = useRef<WebViewHandle>(null);
  // A ref is enough, as the value is read only when back is pressed. It starts false, so a press
  // before the first navigation leaves the screen.
  const canGoBack = useRef(false);
  const reload = () => view.current?.reload();
  // Without a dependency list the handle is renewed at each render, so it holds the current
  // `closeSelf`.
  useImperativeHandle(ref, () => ({
    reload,
    onPressLeft: () => (canGoBack.current && view.current ? view.current.goBack() : closeSelf()),
  }));

  return (
    <View style={[styles.page, webPageEnd]}>
      <WebView
        ref={view}
        url={`${simpleApi.getHost()}/blog`}
        onNavigationStateChange={(state) => {
          // Without this, back would leave the screen however many pages deep the user is.
          canGoBack.current = state.canGoBack;
        }}
        style={styles.page}
        loading={<Spinner size="large" />}
        error={
          <View style={styles.failed}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={tranlationText('重试')}
              onPress={reload}
            >
              <CachedImage
                source={require('@assets/img/icon_webview_error.png')}
                resizeMode="contain"
                style={styles.picture}
              />
            </TouchableOpacity>
          </View>
        }
      />
    </View>
  );
}

/**
 * `failed` fills the page with an opaque colour, so the failed web page does not show behind the
 * picture.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F7F7F7' },
  failed: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F7F7F7',
  },
  picture: { width: scaleSizeW(350), height: scaleSizeW(350) },
});
