/*
 * Draws the gold button for creating a family; what a press does is left to the caller.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { ReactButton } from '@/components/ReactButton';
import { gradients, radii, shadows, textStyles } from '@/components/theme';
import { pressGuard } from '@/utils/press';
import { tranlationText } from '@/utils/tranlation';

/** "创建家族", under the app's guard against double taps. The style gives it its size. */
export function CreateButton({ onPress, style }: { onPress: () => void; style: StyleProp<ViewStyle> }) {
  // `style` follows the button's own styles, so it can override alignment and radius as well as
  // set the size.
  return (
    <ReactButton
      colorsArray={gradients.gold}
      gradientDirection="maindiagonal"
      noRepeatTime={0}
      onPress={() => pressGuard.onPress(onPress)}
      style={[styles.button, style]}
    >
      <Text style={styles.text}>{tranlationText('创建家族')}</Text>
    </ReactButton>
  );
}

/**
 * `color` stands after the spread of the shared text style, so it wins over a colour set there;
 * the order matters.
 */
const styles = StyleSheet.create({
  button: {
    ...shadows.floating,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  text: { ...textStyles.button, color: '#5E3508' },
});
