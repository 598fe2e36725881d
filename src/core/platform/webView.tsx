import { useImperativeHandle, useRef, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { type WebViewProps as NativeProps, WebView as NativeWebView } from 'react-native-webview';
import { isErrorStatus } from './pageStatus';
import { isIOS } from './system';
import type { WebViewProps } from './webViewTypes';

/** Pages post with the ordinary call of their window; this carries it to the app. */
const forwardPosts = `window.postMessage = function (message) {
  window.ReactNativeWebView.postMessage(String(message));
};
true;`;

/** What a web view loads by itself. Any other address would go to the system, which starts an app for it. */
const staysInView = /^(https?|about|data|blob):/i;

/** The system's own apps take these, and do nothing before the user has confirmed it. */
const asksUser = /^(tel|mailto|sms):/i;

const openOutside = (url: string) => void Linking.openURL(url).catch(() => {});

/** Keeps a page from starting other apps, the host's own link scheme among them. */
const startsNoApps = (): NativeProps => ({
  // The library hands the system whatever this list lacks, without asking.
  originWhitelist: ['*'],
  onShouldStartLoadWithRequest: ({ url }) => {
    if (asksUser.test(url)) openOutside(url);
    return staysInView.test(url);
  },
  // Android hands over every address of a new window; iOS asks for it like for any other.
  onOpenWindow: isIOS()
    ? undefined
    : ({ nativeEvent: { targetUrl } }) => {
        if (/^https?:/i.test(targetUrl) || asksUser.test(targetUrl)) openOutside(targetUrl);
      },
});

/** Shows a page that talks with the app. */
export function WebView(props: WebViewProps) {
  const { ref, url, headers, loading, error, plain, noApps, closesItself, onMessage, style, ...rest } = props;
  const view = useRef<NativeWebView>(null);
  const [failedUrl, setFailedUrl] = useState<string>();
  const hasFailed = failedUrl === url;
  if (failedUrl && !hasFailed) setFailedUrl(undefined);
  const fail = () => setFailedUrl(url);
  useImperativeHandle(
    ref,
    () => ({
      postMessage: (text) => view.current?.postMessage(text),
      reload: () => {
        setFailedUrl(undefined);
        view.current?.reload();
      },
      goBack: () => {
        setFailedUrl(undefined);
        view.current?.goBack();
      },
    }),
    [],
  );
  return (
    <View style={styles.box}>
      <NativeWebView
        {...rest}
        {...((plain || noApps) && startsNoApps())}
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
        onError={fail}
        onHttpError={({ nativeEvent }) => {
          if (isErrorStatus(nativeEvent.statusCode, { plain, closesItself })) fail();
        }}
        // The library's face knows no HTTP errors, and leaves Android's own error page in sight.
        renderError={() => <View />}
        style={[style, hasFailed && styles.hidden]}
      />
      {hasFailed ? error : null}
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1 }, hidden: { opacity: 0 } });
