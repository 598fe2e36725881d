/*
 * Draws what a list shows when it has no rows to show or could not get more: loading, empty or
 * failed, plus a failed footer. The failed face is the empty one with its own text, picture and a
 * retry button. Both failed views call `onRetry` on a tap and also on the `NETWORK_RETURN` event,
 * so they need no state of their own.
 */
import {
  ActivityIndicator,
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { useAppEvent } from '@/ui/hooks/useHostMessage';
import { colors, textStyles } from '@/ui/theme/theme';

interface FaceProps {
  /** Light texts and button, for a page in strong colours. */
  onDark?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function LoadingFace({ onDark, style }: FaceProps) {
  return (
    <View testID="loading-face" style={[styles.face, style]}>
      <ActivityIndicator color={onDark ? colors.onMain : colors.main} />
      <Text style={[styles.text, onDark && styles.light]}>{tranlationText('正在加载中...')}</Text>
    </View>
  );
}

interface EmptyFaceProps extends FaceProps {
  /** Texts are translated here. */
  text?: string;
  /**
   * A bundled image as `require` returns it, not an address; without one the empty picture is
   * drawn.
   */
  picture?: number;
  /** A button under the text. */
  action?: { text: string; onPress: () => void };
}

/**
 * `action` is spread into the button before `style`, so its text and handler go there unchanged.
 */
export function EmptyFace({ text = '这里还什么都没有', picture, action, onDark, style }: EmptyFaceProps) {
  return (
    <View style={[styles.face, style]}>
      <Image
        source={picture ?? require('@assets/img/list/empty.png')}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text style={[styles.text, onDark && styles.light]}>{tranlationText(text)}</Text>
      {action ? <PillButton size="medium" quiet={onDark} {...action} style={styles.button} /> : null}
    </View>
  );
}

/** It also tries again by itself when the network returns, as the footer does. */
export function FailedFace({
  onRetry,
  retryText = '重试',
  ...face
}: FaceProps & { onRetry: () => void; retryText?: string }) {
  useAppEvent('NETWORK_RETURN', onRetry);
  // `face` carries only `onDark` and `style`; text, picture and action come after it and are fixed
  // here.
  return (
    <EmptyFace
      {...face}
      text="加载失败，请稍后再试"
      picture={require('@assets/img/list/failed.png')}
      action={{ text: retryText, onPress: onRetry }}
    />
  );
}

export function FailedFooter({ onRetry }: { onRetry: () => void }) {
  // `onRetry` can come from the event as well as from a press, so it must not count on a press
  // having happened.
  useAppEvent('NETWORK_RETURN', onRetry);
  return (
    <Pressable accessibilityRole="button" style={styles.footer} onPress={onRetry}>
      <Text style={styles.footerText}>{tranlationText('加载失败，点击重试')}</Text>
    </Pressable>
  );
}

/**
 * `face` grows into the height its container leaves over, which is what centres its content there.
 * `light` has to follow `text` in a style array to replace its colour.
 */
const styles = StyleSheet.create({
  face: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: scaleSizeW(80) },
  picture: { width: scaleSizeW(320), height: scaleSizeW(260) },
  text: { ...textStyles.body, marginTop: scaleSizeW(20), textAlign: 'center', color: colors.quiet },
  light: { color: colors.onMain },
  button: { marginTop: scaleSizeW(32), minWidth: scaleSizeW(240) },
  footer: { height: 40, alignItems: 'center', justifyContent: 'center' },
  footerText: { fontSize: 14, color: colors.deep },
});
