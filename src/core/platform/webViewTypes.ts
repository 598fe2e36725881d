import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** Sends a text to the page as a message event. */
  postMessage(text: string): void;
  reload(): void;
  goBack(): void;
}

/** A text that the page has posted. */
export interface WebMessageEvent {
  nativeEvent: {
    data?: string;
    /** The page's address, or at least its beginning. */
    url?: string;
  };
}

export interface WebNavigationState {
  url?: string;
  title?: string;
  canGoBack: boolean;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  url: string;
  /** Browsers can't send them. */
  headers?: Record<string, string>;
  /** For pages of strangers: no script of ours, no channel into the app, no insecure content, no other apps. */
  plain?: boolean;
  /** The page starts no other apps, as a `plain` one never does. */
  noApps?: boolean;
  /** The page draws the only way out of itself: with an HTTP status of 4xx it has failed too, not only with a 5xx. */
  closesItself?: boolean;
  /** Videos play inside the page, not in the full screen of iOS. */
  allowsInlineMediaPlayback?: boolean;
  onMessage?: (event: WebMessageEvent) => void;
  onLoadEnd?: () => void;
  onNavigationStateChange?: (state: WebNavigationState) => void;
  /** Over the page while it loads. */
  loading: ReactElement;
  /** In place of a page that did not load or, unless it is `plain`, came with a server's error. */
  error: ReactElement;
  style?: StyleProp<ViewStyle>;
}
