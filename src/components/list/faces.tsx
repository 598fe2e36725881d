/*
 * Gives lists their views for loading, for having no rows and for a failed load. Three of them
 * fill the list's area and share one centred layout; the fourth is a slim strip for the foot of a
 * list that already has rows. They keep no state: the list picks one and handles the retry.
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
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { ReactButton } from '../ReactButton';
import { colors, gradients, radii, textStyles } from '../theme';

/**
 * Applied after the shared layout, so it can override the padding or the growth.
 */
interface FaceProps {
  style?: StyleProp<ViewStyle>;
}

export function LoadingFace({ style }: FaceProps) {
  return (
    <View testID="loading-face" style={[styles.face, style]}>
      <ActivityIndicator color={colors.main} />
      <Text style={styles.text}>{tranlationText('正在加载中...')}</Text>
    </View>
  );
}

/**
 * Translates its text, so pass it untranslated. The picture is the number that require gives for a
 * bundled image.
 */
export function EmptyFace({
  text = '这里还什么都没有',
  picture,
  style,
}: FaceProps & { text?: string; picture?: number }) {
  return (
    <View style={[styles.face, style]}>
      <Image
        source={picture ?? require('@assets/img/list/empty.png')}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text style={styles.text}>{tranlationText(text)}</Text>
    </View>
  );
}

/**
 * Repeated taps are not held back, so onRetry may be called while an earlier retry is still
 * running.
 */
export function FailedFace({
  onRetry,
  retryText = '重试',
  style,
}: FaceProps & { onRetry: () => void; retryText?: string }) {
  return (
    <View style={[styles.face, style]}>
      <Image source={require('@assets/img/list/failed.png')} style={styles.picture} />
      <Text style={styles.text}>{tranlationText('加载失败，请稍后再试')}</Text>
      <ReactButton colorsArray={gradients.main} noRepeatTime={0} style={styles.button} onPress={onRetry}>
        <Text style={textStyles.button}>{tranlationText(retryText)}</Text>
      </ReactButton>
    </View>
  );
}

/**
 * The whole strip is the button. It has no tap guard either, so onRetry must bear repeated calls.
 */
export function FailedFooter({ onRetry }: { onRetry: () => void }) {
  return (
    <Pressable accessibilityRole="button" style={styles.footer} onPress={onRetry}>
      <Text style={styles.footerText}>{tranlationText('加载失败，点击重试')}</Text>
    </Pressable>
  );
}

/**
 * A face grows to fill free space but may be taller than it, so its button isn't squeezed. The
 * footer's height is a plain 40, not scaled to the screen.
 */
const styles = StyleSheet.create({
  face: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: scaleSizeW(80) },
  picture: { width: scaleSizeW(320), height: scaleSizeW(260) },
  text: { ...textStyles.body, marginTop: scaleSizeW(20), textAlign: 'center', color: colors.quiet },
  button: {
    marginTop: scaleSizeW(32),
    minWidth: scaleSizeW(240),
    paddingHorizontal: scaleSizeW(40),
    height: scaleSizeW(72),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  footer: { height: 40, alignItems: 'center', justifyContent: 'center' },
  footerText: { fontSize: 14, color: colors.deep },
});
