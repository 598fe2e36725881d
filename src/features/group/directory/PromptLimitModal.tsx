import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { SplitButtons } from '@/ui/dialog/SplitButtons';
import { TcModal, type TcModalProps } from '@/ui/dialog/TcModal';
import { colors, gradients, radii, shadows, textStyles } from '@/ui/theme/theme';

export const USUAL_CONDITIONS = '1.玩家等级达到20级\n2.消耗500钻石';

interface PromptLimitModalProps extends Pick<TcModalProps, 'visible' | 'onClose' | 'onAnimationEnd'> {
  message?: string;
  onPress?: () => void;
}

/** What it takes to found a family. */
export function PromptLimitModal({ message = USUAL_CONDITIONS, onPress, ...frame }: PromptLimitModalProps) {
  return (
    <TcModal {...frame} haveMask={false} wrapStyle={styles.veil}>
      <View style={styles.box}>
        <Text style={styles.title}>{tranlationText('创建家族')}</Text>
        <View style={styles.middle}>
          <Text style={styles.message}>{tranlationText(message)}</Text>
        </View>
        <SplitButtons
          confirmColors={gradients.gold}
          confirmTextColor={colors.onGold}
          onCancel={frame.onClose}
          onConfirm={onPress}
        />
      </View>
    </TcModal>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  box: {
    ...shadows.floating,
    width: scaleSizeW(600),
    minHeight: scaleSizeW(372),
    borderRadius: radii.card,
    backgroundColor: colors.card,
    overflow: 'hidden',
  },
  title: { ...textStyles.title, marginTop: scaleSizeW(44), textAlign: 'center' },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: scaleSizeW(30) },
  message: { ...textStyles.body, lineHeight: scaleSizeW(60) },
});
