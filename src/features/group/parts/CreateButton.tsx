import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { pressGuard } from '@/core/utils/press';
import { PillButton } from '@/ui/controls/PillButton';
import { colors, gradients, shadows } from '@/ui/theme/theme';

/** "创建家族", under the app's guard against double taps. The style gives it its size. */
export function CreateButton({ onPress, style }: { onPress: () => void; style: StyleProp<ViewStyle> }) {
  return (
    <PillButton
      text="创建家族"
      colors={gradients.gold}
      onPress={() => pressGuard.onPress(onPress)}
      style={[styles.button, style]}
      textStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  button: { ...shadows.floating, alignSelf: 'center' },
  text: { color: colors.onGold },
});
