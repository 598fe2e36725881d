import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { isIOS } from './system';
import type { WebViewProps } from './webViewTypes';

/** Pages post with the ordinary call of their window; this carries it to the app. */
const forwardPosts = `window.postMessage = function (message) {
  window.ReactNativeWebView.postMessage(String(message));
};
true;`;

/** Shows a page that talks with the app. */
export function WebView({ ref, url, headers, loading, error, plain, onMessage, ...rest }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(
    ref,
    () => ({
      postMessage: (text) => view.current?.postMessage(text),
      reload: () => view.current?.reload(),
      goBack: () => view.current?.goBack(),
    }),
    [],
  );
  return (
    <NativeWebView
      {...rest}
      ref={view}
      source={{ uri: url, headers }}
      injectedJavaScript={plain ? undefined : forwardPosts}
      // Without a listener the page would have no channel.
      onMessage={plain ? undefined : (event) => onMessage?.(event)}
      javaScriptEnabled
      domStorageEnabled
      mediaPlaybackRequiresUserAction={false}
      // Android has no such setting, and its view fails on a rate that is a text.
      decelerationRate={isIOS() ? 'normal' : undefined}
      // Own pages show pictures of hosts without a certificate.
      mixedContentMode={plain ? 'never' : 'always'}
      startInLoadingState
      renderLoading={() => loading}
      renderError={() => error}
    />
  );
}
