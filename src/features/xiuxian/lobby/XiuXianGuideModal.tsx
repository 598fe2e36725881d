import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { storageKeys } from '@/constants/storageKeys';
import { WebView } from '@/core/platform/webView';
import { DB } from '@/core/storage';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { TcModal } from '@/ui/dialog/TcModal';
import { Plate } from '../parts/Plate';

interface XiuXianGuideModalProps {
  visible: boolean;
  htmlUrl: string;
  onClose: () => void;
  /** After the dialog has gone. */
  onAnimationEnd?: () => void;
}

/** The page that plays the era's clip. */
export function XiuXianGuideModal({ visible, htmlUrl, onClose, onAnimationEnd }: XiuXianGuideModalProps) {
  const markWhenGone = (shown: boolean) => {
    if (shown) return;
    DB.put(storageKeys.XIU_XIAN_VIDEO_GUIDE, 'showed').catch(() => {});
    onAnimationEnd?.();
  };
  return (
    <TcModal visible={visible} onClose={onClose} onAnimationEnd={markWhenGone} style={styles.window}>
      <WebView
        url={htmlUrl}
        allowsInlineMediaPlayback
        loading={
          <View style={styles.loading}>
            <ActivityIndicator size="large" color="#999999" />
          </View>
        }
        error={<View />}
        style={styles.page}
      />
      <Plate
        source={require('@assets/img/xiuxian/guide_close.png')}
        size={[100]}
        label="关闭"
        onPress={onClose}
        style={[styles.close, { top: NAV_PADDING }]}
      />
    </TcModal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignSelf: 'stretch' },
  page: { flex: 1, backgroundColor: 'transparent' },
  loading: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  close: { position: 'absolute', right: scaleSizeW(10) },
});
