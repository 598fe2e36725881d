import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { HtmlPageProps } from './htmlPageTypes';

/** Runs a page that the app has written itself; one that does not load stays empty. */
export function HtmlPage({ ref, html, baseUrl, onMessage, onLoadEnd, style }: HtmlPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ postMessage: (text) => view.current?.postMessage(text) }), []);
  return (
    <WebView
      ref={view}
      source={{ html, baseUrl }}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onLoadEnd={onLoadEnd}
      javaScriptEnabled
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      mixedContentMode="never"
      renderError={() => <View />}
      style={style}
    />
  );
}
