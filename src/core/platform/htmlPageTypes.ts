import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface HtmlPageHandle {
  /** Reaches the page as a message event of its window or, on Android, of its document. */
  postMessage(text: string): void;
}

export interface HtmlPageProps {
  ref?: Ref<HtmlPageHandle>;
  html: string;
  /** Where the page believes to be. */
  baseUrl: string;
  /** The page posts texts with `ReactNativeWebView.postMessage` of its window, or to its parent where there is none. */
  onMessage: (text: string) => void;
  onLoadEnd: () => void;
  style?: StyleProp<ViewStyle>;
}
