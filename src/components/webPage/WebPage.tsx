/*
 * Wraps the platform's web view with the app's own loading and error views. The props pass
 * through, and the plain flag among them also picks the small spinner and the grey error
 * background. The error view and the caller's handle both work through one inner reference to the
 * web view.
 */
import { useImperativeHandle, useRef } from 'react';
import { ActivityIndicator, Image, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { WebView } from '@/platform/webView';
import type { WebViewHandle, WebViewProps } from '@/platform/webViewTypes';
import { ACTIVEOPACITY, GREY_COLOR_3, PURPLE_COLOR_4, WINDOW_WIDTH } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';
import { Spinner } from '../Spinner';

export type { WebMessageEvent, WebNavigationState, WebViewHandle } from '@/platform/webViewTypes';

/**
 * The loading and error views are left out because this component supplies them.
 */
interface WebPageProps extends Omit<WebViewProps, 'loading' | 'error'> {
  /** For pages that close themselves: the way out when the page did not load. */
  onClose?: () => void;
}

/** A web page with a spinner while it loads, and a picture that loads it again when it failed. */
export function WebPage({ ref, onClose, ...rest }: WebPageProps) {
  // An own reference is needed since the retry tap must reach the view even when the caller passes
  // no ref.
  const view = useRef<WebViewHandle>(null);
  // The methods look up the view at the time of the call, and do nothing while none is mounted.
  useImperativeHandle(ref, () => ({
    postMessage: (text) => view.current?.postMessage(text),
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
  }));
  // The spread comes first, so the props set below it win. In the error view the close text
  // handles its own tap, which therefore does not reload the page as well.
  return (
    <WebView
      {...rest}
      ref={view}
      loading={
        rest.plain ? (
          <Spinner />
        ) : (
          <ActivityIndicator size="large" color="orange" style={StyleSheet.absoluteFill} />
        )
      }
      error={
        <TouchableOpacity
          testID="web-page-error"
          accessibilityRole="button"
          activeOpacity={ACTIVEOPACITY}
          onPress={() => view.current?.reload()}
          style={[StyleSheet.absoluteFill, styles.error, rest.plain && styles.greyField]}
        >
          <Image source={errorPicture} resizeMode="contain" style={styles.picture} />
          {onClose ? (
            <Text accessibilityRole="button" onPress={onClose} style={styles.close}>
              {tranlationText('关闭')}
            </Text>
          ) : null}
        </TouchableOpacity>
      }
    />
  );
}

const errorPicture = require('@assets/img/icon_webview_error.png');

/**
 * The error picture follows the window: a width of 400 gives 160 by 140.
 */
const styles = StyleSheet.create({
  error: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  greyField: { backgroundColor: GREY_COLOR_3 },
  close: { marginTop: 24, padding: 12, fontSize: 16, color: PURPLE_COLOR_4 },
  picture: { width: WINDOW_WIDTH / 2 - 40, height: WINDOW_WIDTH / 2 - 60 },
});
