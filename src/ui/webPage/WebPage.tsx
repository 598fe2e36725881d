import { type ReactNode, useImperativeHandle, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { isWebAddress } from '@/core/api/ownHost';
import { tranlationText } from '@/core/language/tranlation';
import { WebView } from '@/core/platform/webView';
import type { WebViewHandle, WebViewProps } from '@/core/platform/webViewTypes';
import { ACTIVEOPACITY, WINDOW_WIDTH } from '@/core/utils/sizes';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { Spinner } from '@/ui/controls/Spinner';
import { useAppEvent } from '@/ui/hooks/useHostMessage';
import { GREY_COLOR_3, PURPLE_COLOR_4 } from '@/ui/theme/theme';
import { isOwnPage } from './pageAddress';

export type { WebMessageEvent, WebNavigationState, WebViewHandle } from '@/core/platform/webViewTypes';

interface WebPageProps extends Omit<WebViewProps, 'loading' | 'error' | 'noApps' | 'closesItself'> {
  /** For pages that close themselves: the way out while the page loads, and when it did not. */
  onClose?: () => void;
}

/** A web page with a spinner while it loads, and a picture that loads it again when it failed. */
export function WebPage({ ref, onClose, ...rest }: WebPageProps) {
  const view = useRef<WebViewHandle>(null);
  useImperativeHandle(ref, () => ({
    postMessage: (text) => view.current?.postMessage(text),
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
  }));
  // A link of the host's own scheme would come back as the host's, with the token. This holds for the life of the
  // view, since iOS reports the next address while the foreign page still runs.
  const [wentAbroad, setWentAbroad] = useState(false);
  const close = onClose && (
    <Text accessibilityRole="button" onPress={onClose} style={styles.close}>
      {tranlationText('关闭')}
    </Text>
  );
  return (
    <WebView
      {...rest}
      ref={view}
      noApps={wentAbroad || !isOwnPage(rest.url)}
      closesItself={Boolean(onClose)}
      onNavigationStateChange={(state) => {
        if (state.url && isWebAddress(state.url) && !isOwnPage(state.url)) setWentAbroad(true);
        rest.onNavigationStateChange?.(state);
      }}
      loading={
        rest.plain ? (
          <Spinner />
        ) : (
          <View style={styles.face}>
            <ActivityIndicator size="large" color="orange" />
            {close}
          </View>
        )
      }
      error={
        <ErrorFace onRetry={() => view.current?.reload()} style={rest.plain && styles.greyField}>
          {close}
        </ErrorFace>
      }
    />
  );
}

function ErrorFace(props: { onRetry: () => void; style: StyleProp<ViewStyle>; children: ReactNode }) {
  useAppEvent('NETWORK_RETURN', props.onRetry);
  const { row, words } = rowAndWords(Boolean(props.children), {
    accessibilityRole: 'button',
    accessibilityLabel: tranlationText('重新加载'),
  });
  return (
    <TouchableOpacity
      {...row}
      testID="web-page-error"
      activeOpacity={ACTIVEOPACITY}
      onPress={props.onRetry}
      style={[styles.face, styles.error, props.style]}
    >
      <View {...words}>
        <Image source={errorPicture} resizeMode="contain" style={styles.picture} />
      </View>
      {props.children}
    </TouchableOpacity>
  );
}

const errorPicture = require('@assets/img/icon_webview_error.png');

const styles = StyleSheet.create({
  face: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  error: { backgroundColor: '#fff' },
  greyField: { backgroundColor: GREY_COLOR_3 },
  // With a ground of its own: a page that loads may lie over anything.
  close: {
    marginTop: 24,
    paddingVertical: 12,
    paddingHorizontal: 28,
    borderRadius: 22,
    overflow: 'hidden',
    backgroundColor: '#fff',
    fontSize: 16,
    color: PURPLE_COLOR_4,
  },
  picture: { width: WINDOW_WIDTH / 2 - 40, height: WINDOW_WIDTH / 2 - 60 },
});
