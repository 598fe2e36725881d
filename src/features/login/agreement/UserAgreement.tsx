import { useRef } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { simpleApi } from '@/core/api/simpleApi';
import { tranlationText } from '@/core/language/tranlation';
import { WebView } from '@/core/platform/webView';
import type { WebViewHandle } from '@/core/platform/webViewTypes';
import { WINDOW_WIDTH, webPageEnd } from '@/core/utils/sizes';
import { Spinner } from '@/ui/controls/Spinner';
import { PageHeader } from '@/ui/page/PageHeader';
import { colors } from '@/ui/theme/theme';

declare global {
  interface RouteParams {
    UserAgreement: undefined;
  }
}

/** The service's user agreement, for links that name this page. */
export default function UserAgreement() {
  const page = useRef<WebViewHandle>(null);
  return (
    <View style={[styles.screen, webPageEnd]}>
      <PageHeader title={tranlationText('用户协议')} />
      <WebView
        ref={page}
        url={simpleApi.getHost() + apiPaths.API_USER_AGREEMENT}
        style={styles.page}
        loading={<Spinner size="large" color={colors.main} />}
        error={
          <View style={styles.error}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={tranlationText('重新加载')}
              onPress={() => page.current?.reload()}
            >
              <Image
                source={require('@assets/img/icon_webview_error.png')}
                resizeMode="contain"
                style={styles.picture}
              />
            </Pressable>
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  page: { flex: 1 },
  error: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  picture: { width: WINDOW_WIDTH / 3, height: WINDOW_WIDTH / 3 },
});
