import { useImperativeHandle, useRef } from 'react';
import { ActivityIndicator, Image, StyleSheet, TouchableOpacity } from 'react-native';
import { WebView } from '@/platform/webView';
import type { WebViewHandle, WebViewProps } from '@/platform/webViewTypes';
import { ACTIVEOPACITY, WINDOW_WIDTH } from '@/utils/styleConstants';

export type { WebMessageEvent, WebNavigationState, WebViewHandle } from '@/platform/webViewTypes';

/** A web page with a spinner while it loads, and a picture that loads it again when it failed. */
export function WebPage({ ref, ...rest }: Omit<WebViewProps, 'loading' | 'error'>) {
  const view = useRef<WebViewHandle>(null);
  useImperativeHandle(ref, () => ({
    postMessage: (text) => view.current?.postMessage(text),
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
  }));
  return (
    <WebView
      {...rest}
      ref={view}
      loading={<ActivityIndicator size="large" color="orange" style={StyleSheet.absoluteFill} />}
      error={
        <TouchableOpacity
          testID="web-page-error"
          accessibilityRole="button"
          activeOpacity={ACTIVEOPACITY}
          onPress={() => view.current?.reload()}
          style={[StyleSheet.absoluteFill, styles.error]}
        >
          <Image source={errorPicture} resizeMode="contain" style={styles.picture} />
        </TouchableOpacity>
      }
    />
  );
}

const errorPicture = require('@assets/img/icon_webview_error.png');

const styles = StyleSheet.create({
  error: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  picture: { width: WINDOW_WIDTH / 2 - 40, height: WINDOW_WIDTH / 2 - 60 },
});
